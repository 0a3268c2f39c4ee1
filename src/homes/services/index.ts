import type { SagaIterator } from 'redux-saga';
import { getArcStatusRequest, getLocationServices, serviceOrderRequest } from '#/core/api/requests';
import type { ArcMembershipStatus } from '#/core/enums';
import { call } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { homeArea, mainArea } from '../area';
import { repeatedReads } from '../retry';

export * from './widgetIds';

export const FETCH_SERVICES = 'Home/Services/FETCH_SERVICES';
export const [fetchServices, fetchServicesSuccess, fetchServicesFailure] = mainArea.request(FETCH_SERVICES, {
  read: true,
  subject: (locationId) => locationId,
  latest: true,
  call: async (locationId: string) => ({
    locationId,
    services: withoutNulls((await getLocationServices(locationId)).data),
  }),
  reduce: (home, { services }) => {
    home.services = services;
  },
});

export const MAKE_SERVICE_ORDER = 'Home/Services/MAKE_SERVICE_ORDER';
export const [makeServiceOrder, makeServiceOrderSuccess, makeServiceOrderFailure] = mainArea.request(
  MAKE_SERVICE_ORDER,
  {
    payload: (locationId: string, body: object) => ({ locationId, body }),
    subject: ({ locationId }) => locationId,
    call: async ({ locationId, body }) => {
      await serviceOrderRequest(locationId, body);
    },
  },
);

/** The home's membership of the alarm receiving centre. */
export const arc = homeArea((homes) => homes.arc);
export const CLEAR_ARC_ERROR = 'Home/ARC/CLEAR_ARC_ERROR';
export const clearArcError = arc.clear(CLEAR_ARC_ERROR);

const read = repeatedReads((locationId) => fetchArcStatus(locationId), { once: true });
export const FETCH_ARC_STATUS = 'Home/ARC/FETCH_ARC_STATUS';
export const [fetchArcStatus, fetchArcStatusSuccess, fetchArcStatusFailure] = arc.request(FETCH_ARC_STATUS, {
  read: true,
  subject: (locationId: string) => locationId,
  call: (locationId, _, { silent }) =>
    read(locationId, silent, function* (): SagaIterator<{ locationId: string; status: ArcMembershipStatus }> {
      return { locationId, status: (yield* call(getArcStatusRequest, locationId)).data };
    }),
  reduce: (home, result) => {
    if (result) Object.assign(home, { arcMembershipStatus: result.status, arcStatusRead: true });
  },
});
