import { expect, test } from 'vitest';
import type { Language } from '#/core/config/looks';
import { da } from './da';
import { daXGrovant } from './da-x-grovant';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { nb } from './nb';
import { sv } from './sv';

const tables: Record<Language | 'da-x-grovant', object> = { en, nb, sv, da, 'da-x-grovant': daXGrovant, de, fr, es };

/** Given texts that differ from the English one on purpose. */
const exceptions = [
  'nb updateApp.alert.forceUpdate.message',
  'nb devices.develcoWindowSensor.pairingInstruction.page2.description',
  'nb screens.aubrel.enableService.checkboxLabel',
  'da devices.yaleDoormanV2N.instruction.page0.checkInformationDescription',
  'da-x-grovant devices.yaleDoormanV2N.instruction.page0.checkInformationDescription',
];

function* leaves(node: object, path = ''): Generator<[key: string, text: string]> {
  for (const [name, value] of Object.entries(node)) {
    const key = path ? `${path}.${name}` : name;
    if (typeof value === 'string') yield [key, value];
    else yield* leaves(value, key);
  }
}
const english = new Map(leaves(en));
const placeholders = (text: string) => [...text.matchAll(/%\{(\w+)\}/g)].map(([, name]) => name);
const tags = (text: string) => [...text.matchAll(/<(\/?\w+)>/g)].map(([tag]) => tag).sort();
const closed = (text: string) => !/<\/?\w+>/.test(text.replace(/<(\w+)>[^<]+<\/\1>/g, ''));

function fault(key: string, text: string) {
  const original = english.get(key);
  if (original === undefined) return 'unknown key';
  if (!text.trim()) return 'empty';
  if (!closed(text)) return 'a tag is not closed';
  const [asked, given] = [placeholders(original), placeholders(text)];
  const wrong = given.find((name) => !asked.includes(name));
  if (wrong) return `nobody fills ${wrong}`;
  const lost = asked.find((name) => name !== 'modelName' && !given.includes(name));
  if (lost) return `${lost} is not shown`;
  if (tags(text).join() !== tags(original).join()) return 'other tags than the English text';
}

test.each(Object.entries(tables))('every text of %s fits its place', (tag, table) => {
  const faults = [...leaves(table)].flatMap(([key, text]) => {
    const found = fault(key, text);
    return found && !exceptions.includes(`${tag} ${key}`) ? [`${key}: ${found}`] : [];
  });
  expect(faults).toEqual([]);
});

test('the two complete tables are translated, not copied', () => {
  const sentence = (text: string) => (text.replace(/%\{\w+\}/g, '').match(/\p{Letter}{2,}/gu)?.length ?? 0) > 6;
  const copied = [...leaves(nb)].filter(([key, text]) => text === english.get(key) && sentence(text));
  expect(copied).toEqual([]);
});

/** One text under several names: whichever a screen or the phone asks for, people read the same. */
const alike = [
  ['read', 'acknowledged', 'overridden'].map(
    (status) => `screens.settings.gatewayDetails.eventLog.eventStatus.${status}`,
  ),
  ['AlwaysAndWhenInUse', 'Always', '', 'WhenInUse'].map(
    (when) => `ios.infoPlistStrings.NSLocation${when}UsageDescription`,
  ),
];

test.each(Object.entries(tables))('texts of %s that belong together agree', (_, table) => {
  const texts = new Map(leaves(table));
  const links = [...texts.keys()].filter((key) => key.endsWith('LinkWithTags'));
  expect(links.map((key) => texts.get(key))).toEqual(
    links.map((key) => `<link>${texts.get(key.replace('WithTags', ''))}</link>`),
  );
  for (const keys of alike) expect(new Set(keys.map((key) => texts.get(key))).size, keys[0]).toBe(1);
});
