import type { CameraDevice, CameraService } from './cameraService';
import { facts } from './phone.web';

export * from './cameraEnums';

export const hasCameraSdk = () => facts.cameraKit;

const device = (deviceSerial: string, isEncrypt: boolean, ...names: string[]): CameraDevice => ({
  deviceSerial,
  isEncrypt,
  cameraInfo: names.map((cameraName, index) => ({ deviceSerial, cameraNo: index + 1, cameraName })),
});
const own = [device('C10000001', false, 'Driveway'), device('C10000002', true, 'Garden', 'Terrace')];
const shared = [device('C20000001', false, 'Cabin')];
export const demoDevice = (serial: string) => [...own, ...shared].find(({ deviceSerial }) => deviceSerial === serial);

let token: string | null = null;
const EXPIRED = 110001;
async function list(devices: CameraDevice[]) {
  if (!facts.cameraKit) return [];
  const code = facts.cameraServiceError ?? (token ? null : EXPIRED);
  if (code !== null) throw Object.assign(new Error('The camera service refuses'), { code });
  return devices;
}

export const cameraService: CameraService = {
  async setAccessToken(given) {
    token = given;
  },
  getAccessToken: async () => token,
  getDeviceInfo: async (deviceSerial) => demoDevice(deviceSerial),
  getDeviceList: () => list(own),
  getSharedDeviceList: () => list(shared),
  async logout() {
    token = null;
  },
};
