import type { SagaIterator } from 'redux-saga';
import { fetchAubrelActivityLogRequest, updateServiceDataRequest } from '#/core/api/requests';
import { AvailableServices } from '#/core/enums';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import type { AubrelActivity, HomeRecord } from '../records';
import { selectLocations } from '../selectors';
import { aubrel } from './area';

/** The monitored person. `countryCode` belongs to the phone number, e.g. "NO". */
export type AubrelServiceData = { userName: string; countryCode: string; phoneNumber: string };

const saveServiceData = {
  subject: ({ locationId }: { locationId: string }) => locationId,
  call: async ({ locationId, ...data }: AubrelServiceData & { locationId: string }) => {
    await updateServiceDataRequest(locationId, AvailableServices.AUBREL, { data });
    return data;
  },
  reduce({ services }: HomeRecord, data: AubrelServiceData) {
    const service = services.find(({ name }) => name === AvailableServices.AUBREL);
    if (service) service.data = { ...service.data, ...data };
    else services.push({ name: AvailableServices.AUBREL, data });
  },
};
export const ENABLE_AUBREL_SERVICE = 'Home/Services/ENABLE_AUBREL_SERVICE';
export const [enableAubrelService, enableAubrelServiceSuccess, enableAubrelServiceFailure] = aubrel.request(
  ENABLE_AUBREL_SERVICE,
  saveServiceData,
);
export const UPDATE_AUBREL_SERVICE = 'Home/Services/UPDATE_AUBREL_SERVICE';
export const [updateAubrelService, updateAubrelServiceSuccess, updateAubrelServiceFailure] = aubrel.request(
  UPDATE_AUBREL_SERVICE,
  saveServiceData,
);

/** Fails the request if the home that should store the response is not loaded. */
export function* assertHomeLoaded(locationId: string): SagaIterator<void> {
  if (!(yield* select(selectLocations))[locationId]) throw LocalErrorCode.SAVED_ROOT_LOCATION_NOT_FOUND;
}

export const FETCH_AUBREL_ACTIVITY_LOG = 'Home/Aubrel/FETCH_AUBREL_ACTIVITY_LOG';
export const [fetchAubrelActivityLog, fetchAubrelActivityLogSuccess, fetchAubrelActivityLogFailure] = aubrel.request(
  FETCH_AUBREL_ACTIVITY_LOG,
  {
    read: true,
    subject: (locationId) => locationId,
    *call(locationId: string): SagaIterator<AubrelActivity[]> {
      const { data } = yield* call(fetchAubrelActivityLogRequest, locationId);
      yield* call(assertHomeLoaded, locationId);
      return withoutNulls(data);
    },
    reduce: (home, activities) => {
      home.aubrelActivities = activities;
    },
  },
);
