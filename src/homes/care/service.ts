import type { SagaIterator } from 'redux-saga';
import { fetchAubrelActivityLogRequest, getLocationServices, updateServiceDataRequest } from '#/core/api/requests';
import { AvailableServices } from '#/core/enums';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import type { AubrelActivity, HomeRecord, LocationService } from '../records';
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

type Person = Partial<AubrelServiceData>;
const personIn = (services?: readonly LocationService[] | null): Person =>
  withoutNulls(services)?.find(({ name }) => name === AvailableServices.AUBREL)?.data ?? {};
const newestPerson = (locationId: string) =>
  getLocationServices(locationId).then(
    ({ data }) => personIn(data),
    () => ({}),
  );

export const UPDATE_AUBREL_SERVICE = 'Home/Services/UPDATE_AUBREL_SERVICE';
/** The request has all fields. Those that the change lacks are read first, as a relative may have changed them. */
export const [updateAubrelService, updateAubrelServiceSuccess, updateAubrelServiceFailure] = aubrel.request(
  UPDATE_AUBREL_SERVICE,
  {
    ...saveServiceData,
    *call({ locationId, ...change }: Person & { locationId: string }): SagaIterator<AubrelServiceData> {
      const shown = personIn((yield* select(selectLocations))[locationId]?.services);
      const person: Person = { ...shown, ...(yield* call(newestPerson, locationId)), ...change };
      const { userName = '', countryCode = '', phoneNumber = '' } = person;
      return yield* call(saveServiceData.call, { locationId, userName, countryCode, phoneNumber });
    },
  },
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
