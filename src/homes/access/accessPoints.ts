import type { AmsAccessPoint } from '#/core/api/records';
import {
  createAmsAccessPointRequest,
  deleteAccessPointDeviceRequest,
  fetchAccessPointsRequest,
  fetchAmsDevicesRequest,
  updateAccessPointRequest,
} from '#/core/api/requests';
import { withoutNulls } from '#/core/utils/records';
import { homeArea } from '../area';
import { changeEntry } from '../lists';
import type { DeviceRecord } from '../records';

/** Access points of a building, which doors are bound to. */
export const ams = homeArea((homes) => homes.ams);
export const CLEAR_AMS_ERROR = 'Home/AMS/CLEAR_AMS_ERROR';
export const clearAmsError = ams.clear(CLEAR_AMS_ERROR);

export const FETCH_AMS_ACCESS_POINTS = 'Home/AMS/FETCH_AMS_ACCESS_POINTS';
export const [fetchAmsAccessPoints, fetchAmsAccessPointsSuccess, fetchAmsAccessPointsFailure] = ams.request(
  FETCH_AMS_ACCESS_POINTS,
  {
    read: true,
    subject: ({ locationId }) => locationId,
    latest: true,
    replay: () => [createAmsAccessPointSuccess, updateAmsAccessPointSuccess, deleteAmsAccessPointDeviceSuccess],
    call: async (of: Parameters<typeof fetchAccessPointsRequest>[0]) => ({
      locationId: of.locationId,
      accessPoints: withoutNulls((await fetchAccessPointsRequest(of)).data),
    }),
    reduce: ({ ams }, { accessPoints }) => {
      ams.accessPoints = accessPoints;
    },
  },
);

export const FETCH_AMS_DEVICES = 'Home/AMS/FETCH_AMS_DEVICES';
export const [fetchAmsDevices, fetchAmsDevicesSuccess, fetchAmsDevicesFailure] = ams.request(FETCH_AMS_DEVICES, {
  read: true,
  subject: (locationId) => locationId,
  call: async (locationId: string) => ({
    locationId,
    devices: withoutNulls((await fetchAmsDevicesRequest(locationId)).data),
  }),
  reduce: ({ ams }, { devices }) => {
    ams.devices = devices;
  },
});

/** The backend sends the flag with the home. Until then, a lock that residents use could be deleted unwarned. */
const markBound = (devices: DeviceRecord[], accessPoint?: AmsAccessPoint) =>
  changeEntry(devices, accessPoint?.device?.id ?? '', { amsService: true });

export const CREATE_AMS_ACCESS_POINT = 'Home/AMS/CREATE_AMS_ACCESS_POINT';
export const [createAmsAccessPoint, createAmsAccessPointSuccess, createAmsAccessPointFailure] = ams.request(
  CREATE_AMS_ACCESS_POINT,
  {
    payload: (locationId: string, payload: Parameters<typeof createAmsAccessPointRequest>[1]) => ({
      locationId,
      payload,
    }),
    subject: ({ locationId }) => locationId,
    call: async ({ locationId, payload }) => ({
      locationId,
      accessPoint: (await createAmsAccessPointRequest(locationId, payload)).data,
    }),
    reduce: ({ devices, ams }, { accessPoint }) => {
      markBound(devices, accessPoint);
      // A list fetched in the meantime may already contain the access point.
      ams.accessPoints = [...ams.accessPoints.filter(({ amsId }) => amsId !== accessPoint.amsId), accessPoint];
    },
  },
);

export const UPDATE_AMS_ACCESS_POINT = 'Home/AMS/UPDATE_AMS_ACCESS_POINT';
export const [updateAmsAccessPoint, updateAmsAccessPointSuccess, updateAmsAccessPointFailure] = ams.request(
  UPDATE_AMS_ACCESS_POINT,
  {
    payload: (locationId: string, amsId: string, payload: Parameters<typeof updateAccessPointRequest>[2]) => ({
      locationId,
      amsId,
      payload,
    }),
    subject: ({ locationId }) => locationId,
    call: async ({ locationId, amsId, payload }) => ({
      locationId,
      accessPoint: (await updateAccessPointRequest(amsId, locationId, payload)).data,
    }),
    // An update may be accepted with an empty body. The next fetch then brings the new record.
    reduce: ({ devices, ams }, { accessPoint }) => {
      markBound(devices, accessPoint);
      if (accessPoint)
        ams.accessPoints = ams.accessPoints.map((one) => (one.amsId === accessPoint.amsId ? accessPoint : one));
    },
  },
);

export const DELETE_AMS_ACCESS_POINT_DEVICE = 'Home/AMS/DELETE_AMS_ACCESS_POINT_DEVICE';
/** Unbinds the device; the access point itself is not deleted. */
export const [deleteAmsAccessPointDevice, deleteAmsAccessPointDeviceSuccess, deleteAmsAccessPointDeviceFailure] =
  ams.request(DELETE_AMS_ACCESS_POINT_DEVICE, {
    payload: (locationId: string, amsId: string, deviceId: string) => ({ locationId, amsId, deviceId }),
    subject: ({ locationId }) => locationId,
    call: async (binding) => {
      await deleteAccessPointDeviceRequest(binding.amsId, binding.locationId);
      return binding;
    },
    reduce: ({ devices, ams }, { amsId, deviceId }) => {
      changeEntry(devices, deviceId, { amsService: false });
      delete ams.accessPoints.find((one) => one.amsId === amsId)?.device;
    },
  });
