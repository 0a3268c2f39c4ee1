import { NativeModules } from 'react-native';

export * from './cameraEnums';

export type Camera = { deviceSerial: string; cameraNo: number; cameraName: string };
/** A device in the user's camera account, as the vendor's SDK lists it. */
export type CameraDevice = {
  deviceSerial: string;
  /** Playback needs the device's verification code. */
  isEncrypt: boolean;
  cameraInfo: Camera[];
};
/** The camera vendor's SDK. Its errors carry a numeric `code`. */
export type CameraService = {
  setAccessToken(token: string): Promise<void>;
  getAccessToken(): Promise<string | null>;
  getDeviceList(): Promise<CameraDevice[]>;
  getSharedDeviceList(): Promise<CameraDevice[]>;
  getDeviceInfo(deviceSerial: string): Promise<CameraDevice | undefined>;
  logout(): Promise<void>;
};

const sdk: CameraService | null | undefined = NativeModules.EzvizModule;

/** The SDK is licensed separately, so a build may lack it. It then lists no devices, and nothing fails. */
export const hasCameraSdk = () => Boolean(sdk);

// `async`, since a native method without a result returns no promise.
export const cameraService: CameraService = {
  setAccessToken: async (token) => sdk?.setAccessToken(token),
  getAccessToken: async () => sdk?.getAccessToken() ?? null,
  getDeviceList: async () => sdk?.getDeviceList() ?? [],
  getSharedDeviceList: async () => sdk?.getSharedDeviceList() ?? [],
  getDeviceInfo: async (deviceSerial) => sdk?.getDeviceInfo(deviceSerial),
  logout: async () => sdk?.logout(),
};
