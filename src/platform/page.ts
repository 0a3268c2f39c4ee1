import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** What is settled before anything else loads: the edition, the phone it runs on and the phone's language. */
export type Page = {
  edition: string;
  os: 'ios' | 'android';
  /** The phone's preferred locale: "nb-NO". */
  locale: string | undefined;
  /** The backend's address, where the page chooses it. */
  api: string | undefined;
  /** Single settings of the edition that the page overrides. */
  settings: Record<string, string>;
};

// On phones the build settles it all: nothing can be chosen from outside.
export const page: Page = {
  edition: String(Constants.expoConfig?.extra?.edition ?? 'varnik'),
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  locale: getLocales()[0]?.languageTag,
  api: undefined,
  settings: {},
};
