import { getOrganizationRequest, updateOrganizationRequest } from '#/core/api/requests';
import { withoutNulls } from '#/core/utils/records';
import { homeArea } from '../area';

/** The organisation that owns a community's location. */
export const organization = homeArea((homes) => homes.organization);
export const CLEAR_ORGANIZATION_ERROR = 'Home/CLEAR_ORGANIZATION_ERROR';
export const clearOrganizationError = organization.clear(CLEAR_ORGANIZATION_ERROR);

export const FETCH_ORGANIZATION = 'Home/Locations/FETCH_ORGANIZATION';
export const [fetchOrganization, fetchOrganizationSuccess, fetchOrganizationFailure] = organization.request(
  FETCH_ORGANIZATION,
  {
    read: true,
    payload: (locationId: string, organizationId: string) => ({ locationId, organizationId }),
    subject: ({ locationId }) => locationId,
    call: async ({ locationId, organizationId }) => ({
      locationId,
      data: withoutNulls((await getOrganizationRequest(organizationId)).data),
    }),
    reduce: (home, { data }) => {
      home.organization = data;
    },
  },
);

export const UPDATE_ORGANIZATION = 'Home/Locations/UPDATE_ORGANIZATION';
export const [updateOrganization, updateOrganizationSuccess, updateOrganizationFailure] = organization.request(
  UPDATE_ORGANIZATION,
  {
    payload: (
      locationId: string,
      organizationId: string,
      requestPayload: Parameters<typeof updateOrganizationRequest>[1],
    ) => ({ locationId, organizationId, requestPayload }),
    subject: ({ locationId }) => locationId,
    call: async ({ locationId, organizationId, requestPayload: data }) => {
      await updateOrganizationRequest(organizationId, data);
      return { locationId, data };
    },
    reduce: (home, { data }) => {
      if (home.organization) Object.assign(home.organization, data);
    },
  },
);
