import { randomFillSync } from 'node:crypto';
import { version } from 'react-native/package.json';
import type { Env } from '#/core/config/editions';
import { looks } from '#/core/config/looks';
import type { Stubs } from './nativeModules';
import type { Os } from './nativeSpecs';
import { size } from './screen';

const { width, height } = size;
const display = { width, height, scale: 3, fontScale: 1 };
const pixels = { ...display, width: width * display.scale, height: height * display.scale };
const noInsets = { top: 0, bottom: 0, left: 0, right: 0 };
const granted = { status: 'granted', granted: true };
const noop = () => {};
const [major, minor, patch] = version.split('.').map(Number);
const reactNativeVersion = { major, minor, patch };

/** Native animations finish at once, except for endless ones. */
const nativeAnimations = {
  startAnimatingNode(
    _id: number,
    _node: number,
    { iterations, toValue }: { iterations?: number; toValue?: number },
    onEnd: (result: object) => void,
  ) {
    if (iterations !== -1) setTimeout(onEnd, 16, { finished: true, value: toValue });
  },
};

/**
 * Return values of the native modules: a value, or a function that computes it. The modules themselves are generated
 * from the installed packages, so a new package needs a row only when a test reports that one of its functions
 * "has no stub". Properties without a row are null.
 */
export const stubsFor = (os: Os, edition: Env): Stubs => ({
  // React Native
  AppState: { getConstants: { initialAppState: 'active' } },
  DeviceInfo: {
    getConstants: {
      Dimensions:
        os === 'ios'
          ? { window: display, screen: display }
          : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: os === 'android',
    },
  },
  DialogManagerAndroid: {
    getConstants: {
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    },
  },
  I18nManager: { getConstants: { isRTL: false, doLeftAndRightSwapInRTL: true } },
  NativeAnimatedModule: nativeAnimations,
  NativeAnimatedTurboModule: nativeAnimations,
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: () => performance.now() },
  PlatformConstants: {
    getConstants: { reactNativeVersion, ...(os === 'ios' ? { osVersion: '19.0' } : { Version: 36, Release: '16' }) },
  },
  SourceCode: { getConstants: { scriptURL: 'file:///phone/app.bundle' } },
  StatusBarManager: { getConstants: { HEIGHT: 24 } },

  // Packages for React Native
  KeyboardController: {
    getConstants: { keyboardBorderRadius: 0 },
    viewPositionInWindow: async () => ({ x: 0, y: 0, ...size }),
  },
  ReactNativeBlobUtil: {
    getConstants: { CacheDir: '/phone/cache', DocumentDir: '/phone/documents' },
    cp: (_from: string, _to: string, onEnd: (error: null, copied: boolean) => void) => onEnd(null, true),
    unlink: (_path: string, onEnd: () => void) => onEnd(),
  },
  RNCSafeAreaContext: { getConstants: { initialWindowMetrics: { insets: noInsets, frame: { x: 0, y: 0, ...size } } } },
  RNGestureHandlerModule: { install: true },

  // Expo
  ExpoApplication: {
    applicationId: `com.example.${edition}`,
    applicationName: looks[edition].name,
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    androidId: 'this-phone',
    getIosIdForVendorAsync: 'this-phone',
  },
  ExpoAsset: { downloadAsync: (url: string) => url },
  ExpoCamera: {
    getCameraPermissionsAsync: granted,
    requestCameraPermissionsAsync: granted,
    pausePreview: noop,
    resumePreview: noop,
  },
  ExpoBackgroundNotificationTasksModule: { registerTaskAsync: null },
  ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => void randomFillSync(bytes) },
  ExpoDevice: { isDevice: true },
  ExpoFontLoader: { getLoadedFonts: [], loadAsync: noop },
  ExpoLocalization: {
    getLocales: [{ languageTag: 'en-GB', languageCode: 'en' }],
    getCalendars: [{ timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone }],
  },
  ExpoLocation: {
    requestForegroundPermissionsAsync: granted,
    getLastKnownPositionAsync: { coords: { latitude: 59.9127, longitude: 10.7461 } },
    reverseGeocodeAsync: [
      { street: 'Storgata', streetNumber: '1', postalCode: '0155', city: 'Oslo', isoCountryCode: 'NO' },
    ],
  },
  ExpoNetwork: { getNetworkStateAsync: { isConnected: true, isInternetReachable: true } },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: noop },
  ExpoNotificationPermissionsModule: { requestPermissionsAsync: granted },
  ExpoNotificationsEmitter: { getLastNotificationResponse: null },
  ExpoPushTokenManager: { getDevicePushTokenAsync: 'phone-push-token' },
  ExpoScreenOrientation: { lockAsync: noop },
  ExpoSplashScreen: { preventAutoHideAsync: true, hide: noop },
  ExpoTaskManager: { EVENT_NAME: 'TaskManager.executeTask', notifyTaskFinishedAsync: noop },
  FileSystem: { documentDirectory: 'file:///phone/documents/', info: { exists: false, isDirectory: null } },
  FileSystemDirectory: {
    create: noop,
    listAsRecords: [],
    validatePath: noop,
    uri(this: { constructorArgs: [string] }) {
      return this.constructorArgs[0];
    },
  },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: null },
});
