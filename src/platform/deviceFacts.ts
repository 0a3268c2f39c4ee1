import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export type DeviceFacts = {
  /** Name, version and build number come from the native project. */
  applicationName: string;
  version: string;
  buildNumber: string;
  /** iOS only: the "VersionName" of the Expo config that was embedded when Xcode built the app. */
  versionName?: string;
  /** On Android the API level. */
  systemVersion: string;
  isEmulator(): Promise<boolean>;
  uniqueId(): Promise<string>;
};

async function uniqueId() {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const id = await Application.getIosIdForVendorAsync();
  if (!id) throw new Error('The phone has no id before it was unlocked');
  return id;
}

export const deviceFacts: DeviceFacts = {
  applicationName: Application.applicationName ?? '',
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  versionName: Platform.OS === 'ios' ? Constants.expoConfig?.ios?.infoPlist?.VersionName : undefined,
  systemVersion: String(Platform.Version),
  isEmulator: async () => !Device.isDevice,
  uniqueId,
};
