import { applicationId } from 'expo-application';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** Values that are fixed before any other module loads. */
export type Runtime = {
  edition: string;
  os: 'ios' | 'android';
  /** The phone's preferred locale: "nb-NO". */
  locale: string | undefined;
  /** Web only: overrides the backend's URL. */
  api: string | undefined;
  /** Web only: overrides single settings of the edition. */
  settings: Record<string, unknown>;
};

// On phones nothing can be overridden. The edition is read from the application id rather than from a build variable,
// which might not match the native project.
export const runtime: Runtime = {
  edition: applicationId?.split('.').at(-1) ?? '',
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  locale: getLocales()[0]?.languageTag,
  api: undefined,
  settings: {},
};
