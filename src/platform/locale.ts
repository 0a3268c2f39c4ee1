import { getCalendars } from 'expo-localization';

export type Locale = {
  /** "Europe/Oslo" */
  timeZone(): string;
};
export const locale: Locale = {
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
};
