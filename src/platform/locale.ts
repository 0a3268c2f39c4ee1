import { getCalendars } from 'expo-localization';
import { page } from './page';

export type Locale = {
  /** The phone's preferred locale: "nb-NO". */
  preferred: string;
  /** "Europe/Oslo" */
  timeZone(): string;
};
export const locale: Locale = {
  preferred: page.locale ?? 'en',
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
};
