import { getArcStatusRequest, getLocationServices, serviceOrderRequest } from '#/core/api/requests';
import { withoutNulls } from '#/core/utils/records';
import { home, homeArea } from '../area';
import type { HomesState } from '../state';

export * from './widgetIds';

export const FETCH_SERVICES = 'Home/Services/FETCH_SERVICES';
export const [fetchServices, fetchServicesSuccess, fetchServicesFailure] = home.request(FETCH_SERVICES, {
  read: true,
  about: (locationId) => locationId,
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
export const [makeServiceOrder, makeServiceOrderSuccess, makeServiceOrderFailure] = home.request(MAKE_SERVICE_ORDER, {
  payload: (locationId: string, body: object) => ({ locationId, body }),
  about: ({ locationId }) => locationId,
  call: async ({ locationId, body }) => {
    await serviceOrderRequest(locationId, body);
  },
});

/** The home's membership of the alarm receiving centre. */
export const arc = homeArea((homes) => homes.arc);
export const CLEAR_ARC_ERROR = 'Home/ARC/CLEAR_ARC_ERROR';
export const clearArcError = arc.clear(CLEAR_ARC_ERROR);

export const FETCH_ARC_STATUS = 'Home/ARC/FETCH_ARC_STATUS';
export const [fetchArcStatus, fetchArcStatusSuccess, fetchArcStatusFailure] = arc.request(FETCH_ARC_STATUS, {
  read: true,
  about: (locationId) => locationId,
  call: async (locationId: string) => ({ locationId, status: (await getArcStatusRequest(locationId)).data }),
  reduce: (home, { status }) => {
    home.arcMembershipStatus = status;
  },
});
/** The ARC status is the last step of the initial load, whether it succeeds or fails. */
const loaded = (homes: HomesState, { meta: { late } }: { meta: { late: boolean } }) => {
  if (!late) homes.initialHomeLoading = false;
};
arc.on(fetchArcStatusSuccess, loaded);
arc.on(fetchArcStatusFailure, loaded);
