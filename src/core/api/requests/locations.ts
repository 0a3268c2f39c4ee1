import { EditionConfig } from '#/core/config';
import type { AvailableServices, LocationType, UserLocationRole } from '#/core/enums';
import type { DeviceRecord, DoorAccess, LocationRecord, LocationService, RootLocation } from '../records';
import { get, getList, getOptionalList, isFilledText, type More, patch, post, put, remove } from './send';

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
export type LocationUser = More & {
  id: string;
  firstName?: string;
  lastName?: string;
  email: string;
  phone?: string;
  phoneCountryCode?: string;
  role: UserLocationRole;
  /** For a resident, the user id of the apartment's owner. */
  apartmentResidentOwner?: string;
  hasAlarmPin?: boolean;
  hasAlarmTag?: boolean;
  hasDoorlockAccess?: boolean;
  hasDoorlockPin?: boolean;
  hasDoorlockTag?: boolean;
  hasDoorlockFingerprint?: boolean;
};
/** The camera service's access token, and each camera's password by serial number. */
type CameraServiceData = { tokenData: { accessToken: string } } & { [serial: string]: { password: string } };

export const createLocationRequest = post<[body: LocationBody], LocationRecord>('/locations', {
  adds: { partnerId: EditionConfig.COMPANY_ID },
  needs: 'id',
});
export const getLocationsRequest = getList<[], RootLocation[]>('/locations');
export const getLocationRequest = get<[id: string], LocationRecord>('/locations/:id');
export const updateLocationRequest = put<[id: string, body: LocationBody], LocationRecord | undefined>(
  '/locations/:id',
);
export const deleteLocationRequest = remove<[id: string]>('/locations/:id');

export const getLocationUsersRequest = getList<[id: string], LocationUser[]>('/locations/:id/users');
export const updateUserPermissionRequest = put<[locationId: string, userId: string, body: { role: UserLocationRole }]>(
  '/locations/:locationId/users/:userId',
);
/** Also removes a guest. */
export const deleteLocationUserRequest = remove<[locationId: string, userId: string]>(
  '/locations/:locationId/users/:userId',
);
export const fetchUserDoorAccessesRequest = getList<[locationId: string, userId: string], DoorAccess[]>(
  '/locations/:locationId/users/:userId/accesses',
);

export const getLocationServices = getOptionalList<[id: string], LocationService[]>('/locations/:id/services');
export const serviceOrderRequest = post<[locationId: string, order: object]>('/locations/:locationId/services/order');
export const getServiceDataRequest = get<
  [locationId: string, serviceName: typeof AvailableServices.CAMERA_EZVIZ],
  CameraServiceData
>('/locations/:locationId/services/:serviceName/data', {
  needs: ({ tokenData }) => isFilledText(tokenData?.accessToken),
});
/** The backend merges `data` into the stored data. */
export const updateServiceDataRequest = patch<
  [locationId: string, serviceName: AvailableServices, body: { data: object }]
>('/locations/:locationId/services/:serviceName/data');
export const fetchGroupDevicesRequest = getList<[id: string], DeviceRecord[]>('/locations/:id/group-devices');
