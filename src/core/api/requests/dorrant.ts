import type { DorrantServiceAccessType } from '#/core/enums';
import { get, patch, post, remove } from './send';

export type DorrantNames = { firstName: string; lastName: string };
export type DorrantContact = DorrantNames & { countryCode: string; phoneNumber: string };
export type DorrantPrivateProfile = DorrantContact & { profileId: string; email: string };
export type DorrantAddress = Partial<
  Record<'street' | 'streetNumber' | 'postalCode' | 'floor' | 'city' | 'countryCode' | 'timeZone', string>
>;
export type DorrantCommonDoor = {
  id: string;
  name: string;
  locationRoomName?: string;
  address?: { floor?: string | number | null };
};
type AccessFields = {
  customName: string;
  description: string;
  type: DorrantServiceAccessType;
  address?: DorrantAddress;
  contacts?: DorrantContact[];
};
export type DorrantServiceAccess = AccessFields & {
  dorrantServiceAccessId: string;
  active?: boolean;
  accessPointIdList?: string[];
};
export type DorrantInfo = {
  privateProfile?: DorrantPrivateProfile | null;
  accessPoints: { amsAccessPointId: string }[];
  serviceAccesses: DorrantServiceAccess[];
};

export type CommonDoorsBody = { commonDoors: { amsAccessPointId: string; enabled: boolean }[] };
/** `dorrantAccessPointsIds` is the record's `accessPointIdList`. */
export type NewServiceAccessBody = AccessFields & { dorrantAccessPointsIds: string[] };
/** An update replaces the whole record. */
export type ServiceAccessBody = NewServiceAccessBody & { active: boolean };

export const fetchDorrantRequest = get<[], DorrantInfo>('/dorrant/info');
/** The backend takes phone number and e-mail address from the account. */
export const createDorrantProfileRequest = post<[body: DorrantNames]>('/dorrant/profile');
export const updateDorrantProfileRequest = patch<[body: Partial<DorrantNames>]>('/dorrant/profile');
export const updateDorrantAccessPointsRequest = patch<[body: CommonDoorsBody]>('/dorrant/common-doors');
export const createDorrantServiceAccessRequest = post<[body: NewServiceAccessBody]>('/dorrant/service-access');
export const updateDorrantServiceAccessRequest =
  patch<[id: string, body: ServiceAccessBody]>('/dorrant/service-access/:id');
export const deleteDorrantServiceAccessRequest = remove<[id: string]>('/dorrant/service-access/:id');
