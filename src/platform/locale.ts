import { getCalendars } from 'expo-localization';

export type Locale = {
  /** "Europe/Oslo" */
  timeZone(): string;
  /** Tells the browser the page's language, for screen readers and hyphenation. Does nothing on phones. */
  setPageLanguage(language: string): void;
};
export const locale: Locale = {
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
  setPageLanguage() {},
};
