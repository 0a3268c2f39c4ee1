import { randomFillSync } from 'node:crypto';
import { version } from 'react-native/package.json';
import type { Answers } from './nativeModules';
import type { Os } from './nativeParts';
import { size } from './screen';

const { width, height } = size;
const display = { width, height, scale: 3, fontScale: 1 };
const noInsets = { top: 0, bottom: 0, left: 0, right: 0 };
const done = () => {};
const [major, minor, patch] = version.split('.').map(Number);
const reactNativeVersion = { major, minor, patch };

/**
 * What the phone's native modules answer. The modules themselves come from the installed packages, so a new package
 * needs a row only when a test says that one of its functions "has no answer": the answer itself, or a function that
 * gives it. Properties without a row are null.
 */
export const answersOf = (os: Os): Answers => ({
  // React Native
  AppState: { getConstants: { initialAppState: 'active' } },
  DeviceInfo: {
    getConstants: {
      Dimensions:
        os === 'ios'
          ? { window: display, screen: display }
          : { windowPhysicalPixels: display, screenPhysicalPixels: display },
      isEdgeToEdge: os === 'android',
    },
  },
  I18nManager: { getConstants: { isRTL: false, doLeftAndRightSwapInRTL: true } },
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: () => performance.now() },
  PlatformConstants: {
    getConstants: { reactNativeVersion, ...(os === 'ios' ? { osVersion: '19.0' } : { Version: 36, Release: '16' }) },
  },
  SourceCode: { getConstants: { scriptURL: 'file:///phone/app.bundle' } },
  StatusBarManager: { getConstants: { HEIGHT: 24 } },

  // Packages for React Native
  ReanimatedModule: { installTurboModule: false },
  RNCSafeAreaContext: { getConstants: { initialWindowMetrics: { insets: noInsets, frame: { x: 0, y: 0, ...size } } } },
  RNGestureHandlerModule: { install: true },

  // Expo
  ExpoApplication: {
    applicationId: 'com.example.varnik',
    applicationName: 'Varnik',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    androidId: 'this-phone',
    getIosIdForVendorAsync: 'this-phone',
  },
  ExpoAsset: { downloadAsync: (url: string) => url },
  ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => void randomFillSync(bytes) },
  ExpoDevice: { isDevice: true },
  ExpoFontLoader: { getLoadedFonts: [], loadAsync: done },
  ExpoLocalization: { getLocales: [{ languageTag: 'en-GB', languageCode: 'en' }] },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: done },
  ExpoNotificationPermissionsModule: { requestPermissionsAsync: { status: 'granted', granted: true } },
  ExpoPushTokenManager: { getDevicePushTokenAsync: 'phone-push-token' },
  ExpoScreenOrientation: { lockAsync: done },
  ExpoSplashScreen: { preventAutoHideAsync: true, hide: done },
  FileSystem: { documentDirectory: 'file:///phone/documents/' },
  FileSystemDirectory: {
    validatePath: done,
    uri(this: { made: [string] }) {
      return this.made[0];
    },
  },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: null },
});
