/** A device in the user's camera account, as the vendor's SDK lists it. */
export type CameraDevice = {
  deviceSerial: string;
  /** Playback needs the device's verification code. */
  isEncrypt: boolean;
  cameraInfo: { deviceSerial: string; cameraNo: number; cameraName: string }[];
};
/** The camera vendor's SDK. Its errors carry a numeric `code`. */
export type CameraService = {
  setAccessToken(token: string): Promise<void>;
  getDeviceList(): Promise<CameraDevice[]>;
  getSharedDeviceList(): Promise<CameraDevice[]>;
  logout(): Promise<void>;
};

async function missing(): Promise<never> {
  throw new Error('The camera service is not in this build');
}

// The vendor's SDK is licensed separately and is not in the native projects, so phones have no cameras yet. `logout`
// succeeds, since there is no session.
export const cameraService: CameraService = {
  setAccessToken: missing,
  getDeviceList: missing,
  getSharedDeviceList: missing,
  logout: async () => {},
};
