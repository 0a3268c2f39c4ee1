/** A camera device of the user's account at the camera service, as the service's kit lists it. */
export type CameraDevice = {
  deviceSerial: string;
  /** Its video plays only with the device's verification code. */
  isEncrypt: boolean;
  cameraInfo: { deviceSerial: string; cameraNo: number; cameraName: string }[];
};
/** The camera vendor's kit. What it refuses carries the kit's numeric `code`. */
export type CameraService = {
  setAccessToken(token: string): Promise<void>;
  getDeviceList(): Promise<CameraDevice[]>;
  getSharedDeviceList(): Promise<CameraDevice[]>;
  logout(): Promise<void>;
};

async function missing(): Promise<never> {
  throw new Error('The camera service is not in this build');
}

// The vendor's kit comes into the native projects under its own licence; until then there are no cameras on phones.
// Signing out works all the same: nobody is signed in.
export const cameraService: CameraService = {
  setAccessToken: missing,
  getDeviceList: missing,
  getSharedDeviceList: missing,
  logout: async () => {},
};
