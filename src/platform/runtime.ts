import { applicationId } from 'expo-application';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** What is settled before anything else loads: the edition, the phone it runs on and the phone's language. */
export type Runtime = {
  edition: string;
  os: 'ios' | 'android';
  /** The phone's preferred locale: "nb-NO". */
  locale: string | undefined;
  /** The backend's address, where the page chooses it. */
  api: string | undefined;
  /** Single settings of the edition that the page overrides. */
  settings: Record<string, unknown>;
};

// On phones the native project settles it all: nothing can be chosen from outside. The edition is the last part of its
// id, since what a build script was told need not be what the project was made for.
export const runtime: Runtime = {
  edition: applicationId?.split('.').at(-1) ?? '',
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  locale: getLocales()[0]?.languageTag,
  api: undefined,
  settings: {},
};
