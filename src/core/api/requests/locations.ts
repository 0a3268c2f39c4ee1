import { EditionConfig } from '#/core/config';
import type { AvailableServices, LocationServiceStatus, LocationType, UserLocationRole } from '#/core/enums';
import { get, type More, patch, post, put, remove } from './send';

export type LocationBody = {
  name?: string;
  parentId?: string;
  partnerCode?: string;
  locationType?: LocationType;
  locationTypeCustom?: string;
  isCertifiedMode?: boolean;
  gatewayLocationInfo?: string;
  address?: object;
  organizationId?: string;
  arcEnabled?: boolean;
};
export type LocationResponse = More & {
  id: string;
  parentId?: string;
  rootId?: string;
  name: string;
  children?: LocationResponse[];
};
export type RootLocationResponse = More & {
  locationId: string;
  name: string;
  role: UserLocationRole;
  userId: string;
  companyId: string;
  hasAlarmPin?: boolean;
};
export type LocationUser = More & {
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  phone?: string;
  phoneCountryCode?: string;
  role: UserLocationRole;
};
export type LocationServiceResponse = More & { name: AvailableServices; status: LocationServiceStatus; data?: unknown };

export const createLocationRequest = post<[body: LocationBody], LocationResponse>('/locations', {
  adds: { partnerId: EditionConfig.COMPANY_ID },
});
export const getLocationsRequest = get<[], RootLocationResponse[]>('/locations');
export const getLocationRequest = get<[id: string], LocationResponse>('/locations/:id');
export const updateLocationRequest = put<[id: string, body: LocationBody], LocationResponse>('/locations/:id');
export const deleteLocationRequest = remove<[id: string]>('/locations/:id');

export const getLocationUsersRequest = get<[id: string], LocationUser[]>('/locations/:id/users');
export const updateUserPermissionRequest = put<[locationId: string, userId: string, body: { role: UserLocationRole }]>(
  '/locations/:locationId/users/:userId',
);
/** Also removes a guest. */
export const deleteLocationUserRequest = remove<[locationId: string, userId: string]>(
  '/locations/:locationId/users/:userId',
);
export const fetchUserDoorAccessesRequest = get<[locationId: string, userId: string], unknown[]>(
  '/locations/:locationId/users/:userId/accesses',
);

export const getLocationServices = get<[id: string], LocationServiceResponse[]>('/locations/:id/services');
export const serviceOrderRequest = post<[locationId: string, order: object]>('/locations/:locationId/services/order');
export const getServiceDataRequest = get<[locationId: string, serviceName: AvailableServices]>(
  '/locations/:locationId/services/:serviceName/data',
);
/** The backend merges `data` into what it has. */
export const updateServiceDataRequest = patch<
  [locationId: string, serviceName: AvailableServices, body: { data: object }]
>('/locations/:locationId/services/:serviceName/data');
export const fetchGroupDevicesRequest = get<[id: string], unknown[]>('/locations/:id/group-devices');
