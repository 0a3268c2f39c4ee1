import { en } from '#/i18n/tables/en';

const namespaces = Object.entries(en).flatMap(([key, value]) => (typeof value === 'object' ? [key] : []));

const patterns = {
  // Case-insensitive, since buttons and headings show their text in capitals.
  'raw text key': new RegExp(`(^|[\\s("])(${namespaces.join('|')})\\.\\w`, 'i'),
  'unfilled placeholder': /%\{/,
  'untranslated room name': /\[default\]/i,
  'broken value': /\b(undefined|UNDEFINED|null|NULL|Invalid Date|INVALID DATE)\b|NaN|\[object Object\]/,
};

/** The faults in the texts and accessibility labels of a screen. */
export function textFaults(texts: string[]) {
  if (texts.length === 0) return ['the screen is blank'];
  return texts.flatMap((text) =>
    Object.entries(patterns).flatMap(([fault, pattern]) => (pattern.test(text) ? [`${fault}: "${text}"`] : [])),
  );
}
