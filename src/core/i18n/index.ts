import { useSyncExternalStore } from 'react';
import { EditionConfig } from '#/core/config';
import type { Language } from '#/core/config/looks';
import { channel } from '#/platform/channel';
import { locale as platformLocale } from '#/platform/locale';
import { runtime } from '#/platform/runtime';
import { dateLocales, dayjs } from './dates';
import { fill, lookup, type TextKey, type TextOptions } from './lookup';
import { load, type Table, tagsFor } from './tables';

export { dayjs } from './dates';
export type { TextKey, TextOptions } from './lookup';
export { type TextRun, type TextTag, textRuns, withoutTags } from './runs';

export type Translate = (key: TextKey, options?: TextOptions) => string;
export type CurrentLanguage = {
  /** The app's language, as the edition lists it: "nb". */
  language: Language;
  /** With the phone's region: "nb-NO". */
  locale: string;
  /** A new function for each language, so that memoized output is recomputed. */
  t: Translate;
};

const subtag = (locale: string) => locale.split(/[-_]/)[0]?.toLowerCase() ?? '';

let tables: Table[] = [];
const createLanguage = (language: Language, locale: string): CurrentLanguage => ({
  language,
  locale,
  // A table of keys has none for a status that this version does not know.
  t: (key, options) => (typeof key === 'string' ? fill(lookup(tables, key) ?? key, options) : ''),
});
let current = createLanguage('en', runtime.locale ?? 'en');
const changes = channel();

/** Subscribes to language changes. Returns the unsubscribe function. */
export const onLanguageChange = changes.listen;

/** The locale's language if the edition offers it, else the edition's first. */
function offeredLanguage(locale: string) {
  const { languages } = EditionConfig;
  const wanted = subtag(locale);
  return languages.find((language) => language === wanted) ?? languages[0] ?? 'en';
}

let latest = 0;

/** Switches to the locale's language, or to the edition's first if it is not offered. */
export async function setLocale(locale: string = current.locale) {
  const callId = ++latest;
  const language = offeredLanguage(locale);
  const loaded = await load(tagsFor(language, EditionConfig.env));
  // A later call wins, even if its tables loaded sooner.
  if (callId !== latest) return;
  tables = loaded;
  dayjs.locale(dateLocales[language].name);
  platformLocale.setPageLanguage(language);
  current = createLanguage(language, current.locale.replace(/^[^-_]*/, language));
  changes.emit();
}

export const switchLanguage = async (language?: string | null) => {
  if (language) await setLocale(language);
};

/** Awaited before the first render, so that texts are available synchronously. */
export const initializeI18n = () => setLocale();

export const currentLanguage = () => current;

/** The current language and its `t`. Re-renders when the language changes. */
export const useLanguage = () => useSyncExternalStore(onLanguageChange, currentLanguage, currentLanguage);
export const useTexts = (): Translate => useLanguage().t;

/** For sagas and helpers. Components use `useTexts`: a call during render would be memoized and go stale. */
export const formatMessage: Translate = (key, options) => current.t(key, options);

/** For keys built at run time, such as an edition's own wording. */
export const translator = {
  exists: (key: string): key is TextKey => lookup(tables, key) !== undefined,
};
export { compareText } from './compareText';
