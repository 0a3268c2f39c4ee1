import type { BarrierType, HousingUnitUserRole, UserLocationRole } from '#/core/enums';
import type { DeviceRecord, LocationTree } from '../records';
import { get, getList, patch, post, remove } from './send';

type DoorAddress = {
  street?: string;
  streetNumber?: string;
  postalCode?: string;
  city?: string;
  countryCode?: string;
  /** Free text, not always a number. */
  floor?: string;
};
/** A door of the building, managed by the access management system (AMS). */
export type KeychainCommonDoor = {
  id: string;
  name: string;
  address: DoorAddress;
  locationRoomName?: string;
  barrierType: BarrierType;
  organizationProfileName?: string;
  /** The ids that a lock command needs. */
  accessDevice: { externalDeviceId: string; accessPointId: string };
};
type KeychainLocation = LocationTree & { userRole: UserLocationRole };
type KeychainDevice = DeviceRecord & { floor?: string; roomName?: string };
/** A device of one of the user's own locations. */
export type KeychainPrivateDoor = KeychainDevice & { location: KeychainLocation };
export type KeychainResponse = {
  commonDoors: KeychainCommonDoor[];
  locations: (KeychainLocation & { devices: KeychainDevice[] })[];
  amsExternalUserId?: string;
  hasAvailableHousingUnits: boolean;
};

export type HousingUnitAccessPoint = KeychainCommonDoor;
export type HousingUnitMember = {
  /** The id in the AMS. The signed-in user's is `amsExternalUserId`. */
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  /** The phone number's country, e.g. "NO". */
  countryCode: string;
  phoneNumber: string;
  userRole: HousingUnitUserRole;
  accessPointIds: string[];
};
export type NewHousingUnitMember = Omit<HousingUnitMember, 'id'>;
export type HousingUnitMemberChanges = { userRole: HousingUnitUserRole; accessPointIds?: string[] };
/** `users` and `accessPoints` are fetched separately. */
export type HousingUnit = {
  id: string;
  name: string;
  organizationName: string;
  address: DoorAddress;
  users?: HousingUnitMember[];
  accessPoints?: HousingUnitAccessPoint[];
};
export type KeychainLockBody = { lock: boolean; accessPointId: string };

export const fetchKeychainRequest = get<[], KeychainResponse>('/keychain', {
  needs: ({ commonDoors, locations }) => Array.isArray(commonDoors ?? locations),
});
export const lockKeychainDoorLockRequest = post<
  [externalDeviceId: string, body: KeychainLockBody, signal?: AbortSignal]
>('/devices/:externalDeviceId/keychain-lock');

const getHousingUnits = getList<[query: { userId: string; roles: readonly HousingUnitUserRole[] }], HousingUnit[]>(
  '/housing-units',
);
export const fetchHousingUnitsRequest = (userId: string, roles: readonly HousingUnitUserRole[]) =>
  getHousingUnits({ userId, roles });
export const fetchHousingUnitAccessPointsRequest = getList<
  [housingUnitId: string, amsExternalUserId: string],
  HousingUnitAccessPoint[]
>('/housing-units/:housingUnitId/access-points', { query: ['amsExternalUserId'] });

const members = '/housing-units/:housingUnitId/users';
export const fetchHousingUnitUsersRequest = getList<[housingUnitId: string], HousingUnitMember[]>(members);
export const createHousingUnitUserRequest = post<[housingUnitId: string, body: NewHousingUnitMember]>(members);
export const updateHousingUnitUserRequest = patch<
  [housingUnitId: string, userId: string, body: HousingUnitMemberChanges]
>(`${members}/:userId`);
export const deleteHousingUnitUserRequest = remove<[housingUnitId: string, userId: string]>(`${members}/:userId`);
