import { useSyncExternalStore } from 'react';
import { EditionConfig } from '#/core/config';
import { channel } from '#/platform/channel';
import { runtime } from '#/platform/runtime';
import { dateLocale, dayjs } from './dates';
import { fill, lookup, type TextKey, type TextOptions } from './lookup';
import { load, type Table, tagsFor } from './tables';

export { dayjs } from './dates';
export type { TextKey, TextOptions } from './lookup';
export { type TextRun, type TextTag, textRuns } from './runs';

export type Translate = (key: TextKey, options?: TextOptions) => string;
export type Language = {
  /** The app's language, as the edition lists it: "nb". */
  language: string;
  /** With the phone's region: "nb-NO". */
  locale: string;
  /** Its identity changes with the language, so that what was drawn with it is drawn again. */
  t: Translate;
};

const subtag = (locale: string) => locale.split(/[-_]/)[0]?.toLowerCase() ?? '';

let tables: Table[] = [];
const speaking = (language: string, locale: string): Language => ({
  language,
  locale,
  t: (key, options) => fill(lookup(tables, key) ?? key, options),
});
let current = speaking('en', runtime.locale ?? 'en');
const changes = channel();

/** Calls back at every change of language. Returns the function that ends it. */
export const onLanguageChange = changes.listen;

/** The language that the edition speaks to someone with this locale. */
function offeredLanguage(locale: string) {
  const { languages } = EditionConfig;
  const wanted = subtag(locale);
  return languages.includes(wanted) ? wanted : (languages[0] ?? 'en');
}

let latest = 0;

/** Turns the app to the language of a locale, or to the edition's first where it does not offer that one. */
export async function setLocale(locale: string = current.locale) {
  const turn = ++latest;
  const language = offeredLanguage(locale);
  const loaded = await load(tagsFor(language, EditionConfig.env));
  // A language picked meanwhile stays, however long this one took to load.
  if (turn !== latest) return;
  tables = loaded;
  dayjs.locale(dateLocale(language));
  current = speaking(language, current.locale.replace(/^[^-_]*/, language));
  changes.emit();
}

export const switchLanguage = async (language?: string | null) => {
  if (language) await setLocale(language);
};

/** Awaited before the first drawing: every text is there from then on. */
export const initializeI18n = () => setLocale();

export const currentLanguage = () => current;

/** For components: the language and its `t`, drawn again when it changes. */
export const useLanguage = () => useSyncExternalStore(onLanguageChange, currentLanguage, currentLanguage);
export const useTexts = (): Translate => useLanguage().t;

/** For sagas and helpers. A component that called this in a render would keep its first text: it uses `useTexts`. */
export const formatMessage: Translate = (key, options) => current.t(key, options);

/** For keys that are put together while the app runs, such as an edition's own wording. */
export const translator = {
  exists: (key: string): key is TextKey => lookup(tables, key) !== undefined,
};
