import {
  ezvizSignInRequest,
  ezvizSignOutRequest,
  getServiceDataRequest,
  updateServiceDataRequest,
} from '#/core/api/requests';
import { AvailableServices, LocationServiceStatus } from '#/core/enums';
import { EzvizErrorCode, getErrorCode, RemoteErrorCode } from '#/core/errors';
import { type CameraDevice, cameraService } from '#/platform/cameraService';
import { files } from '#/platform/files';
import { homeArea } from '../area';
import type { EzvizDevice } from '../records';

/** Holds one preview image per camera, "SERIAL.jpg". */
export const EZVIZ_DIR = `${files.documents}/ezviz_previews`;

export const ezvizService = homeArea((homes) => homes.ezvizService);
/** A separate loading flag, so that saving a camera's record does not block the list. */
export const cameraCache = homeArea({
  write({ ezvizService }, { loading = ezvizService.updatingDeviceCache, error = ezvizService.error }) {
    Object.assign(ezvizService, { updatingDeviceCache: loading, error });
  },
});

export const CONNECT_EZVIZ_SERVICE = 'Home/Services/CONNECT_EZVIZ_SERVICE';
/** Takes the MD5 digest of the account's password. */
export const [connectEzvizService, connectEzvizServiceSuccess, connectEzvizServiceFailure] = ezvizService.request(
  CONNECT_EZVIZ_SERVICE,
  {
    payload: (locationId: string, email: string, password: string) => ({ locationId, email, password }),
    subject: ({ locationId }) => locationId,
    call: async (account) => {
      await ezvizSignInRequest(account);
    },
    // The dashboard's tile opens the list or the sign-in by this status.
    reduce: (home) => {
      const service = home.services.find(({ name }) => name === AvailableServices.CAMERA_EZVIZ);
      if (service) service.status = LocationServiceStatus.ENABLED;
    },
  },
);

/** The camera SDK rejects with its own numeric error codes. */
const throwSdkCode = ({ code }: { code?: unknown }) => {
  throw Number(code);
};
async function listCameras(token: string): Promise<CameraDevice[]> {
  await cameraService.setAccessToken(token);
  const own = await cameraService.getDeviceList().catch(throwSdkCode);
  return [...own, ...(await cameraService.getSharedDeviceList().catch(throwSdkCode))];
}

const sdkTimeout = 60_000;
function withTimeout<Result>(work: () => Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(fail, sdkTimeout, EzvizErrorCode.EZ_SDK_TIMEOUT);
  });
  return Promise.race([work(), late]).finally(() => clearTimeout(timer));
}

let queue: Promise<unknown> = Promise.resolve();
/** Serializes calls: the camera SDK holds one account's token at a time. One that hangs must not hold up the others. */
function enqueue<Result>(work: () => Promise<Result>) {
  const result = queue.then(() => withTimeout(work));
  queue = result.catch(() => {});
  return result;
}

type CameraRecord = { password: string };

export const FETCH_EZVIZ_DEVICES = 'Home/Services/FETCH_EZVIZ_DEVICES';
export const [fetchEzvizDevices, fetchEzvizDevicesSuccess, fetchEzvizDevicesFailure] = ezvizService.request(
  FETCH_EZVIZ_DEVICES,
  {
    read: true,
    subject: (locationId) => locationId,
    call: async (locationId: string) => {
      const { data } = await getServiceDataRequest(locationId, AvailableServices.CAMERA_EZVIZ);
      const { tokenData, ...records } = data;
      const cameras = await enqueue(() => listCameras(tokenData.accessToken));
      const devices: EzvizDevice[] = cameras.map((one) => ({ ...one, cache: records[one.deviceSerial] }));
      return { locationId, devices };
    },
    reduce: (home, { devices }) => {
      home.ezvizDevices = devices;
    },
  },
);

export const UPDATE_EZVIZ_DEVICE_CACHE = 'Home/Services/UPDATE_EZVIZ_DEVICE_CACHE';
export const [updateEzvizDeviceCache, updateEzvizDeviceCacheSuccess, updateEzvizDeviceCacheFailure] =
  cameraCache.request(UPDATE_EZVIZ_DEVICE_CACHE, {
    payload: (locationId: string, deviceSerial: string, cache: CameraRecord) => ({ locationId, deviceSerial, cache }),
    subject: ({ locationId }) => locationId,
    call: async (change) => {
      const { locationId, deviceSerial, cache } = change;
      await updateServiceDataRequest(locationId, AvailableServices.CAMERA_EZVIZ, { data: { [deviceSerial]: cache } });
      return change;
    },
    reduce: ({ ezvizDevices }, { deviceSerial, cache }) => {
      const camera = ezvizDevices.find((one) => one.deviceSerial === deviceSerial);
      if (camera) camera.cache = cache;
    },
  });

/** The home is signed out already, by somebody else or by an earlier attempt that failed later. */
function ignoreSignedOut(reason: unknown) {
  if (getErrorCode(reason) !== RemoteErrorCode.SERVICE_NOT_ENABLED_IN_LOCATION) throw reason;
}

export const DISCONNECT_EZVIZ_SERVICE = 'Home/Services/DISCONNECT_EZVIZ_SERVICE';
export const [disconnectEzvizService, disconnectEzvizServiceSuccess, disconnectEzvizServiceFailure] =
  ezvizService.request(DISCONNECT_EZVIZ_SERVICE, {
    subject: (locationId) => locationId,
    call: async (locationId: string) => {
      await ezvizSignOutRequest(locationId).catch(ignoreSignedOut);
      await enqueue(cameraService.logout);
      if (await files.exists(EZVIZ_DIR)) await files.remove(EZVIZ_DIR);
      return locationId;
    },
    reduce: (home) => {
      home.services = home.services.filter(({ name }) => name !== AvailableServices.CAMERA_EZVIZ);
      home.ezvizDevices = [];
    },
  });
