import { applicationId } from 'expo-application';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** Values that are fixed before any other module loads. */
export type Runtime = {
  edition: string;
  os: 'ios' | 'android';
  /** The phone's preferred locale: "nb-NO". */
  locale: string | undefined;
  /** The simulator's URL, which replaces backend, user pool and error reports. Never set in a phone's release build. */
  api: string | undefined;
  /** Web only: overrides single settings of the edition. */
  settings: Record<string, unknown>;
};

const simulatorPort = __DEV__ ? process.env.EXPO_PUBLIC_SIMULATOR_PORT : undefined;

// The edition is read from the application id rather than from a build variable, which might not match the native
// project.
export const runtime: Runtime = {
  edition: applicationId?.split('.').at(-1) ?? '',
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  locale: getLocales()[0]?.languageTag,
  api: simulatorPort ? `http://localhost:${simulatorPort}` : undefined,
  settings: {},
};
