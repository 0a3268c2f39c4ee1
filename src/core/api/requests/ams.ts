import type { BarrierType, DeviceAccessType } from '#/core/enums';
import type { AmsAccessPoint, AmsAddress, AmsAvailableDevice } from '../records';
import type { DorrantCommonDoor } from './dorrant';
import { get, getList, getOptional, type More, post, put, remove } from './send';

type AccessPointSettings = {
  deviceId?: string;
  name: string;
  description: string;
  commonDoor: boolean;
  accessType: DeviceAccessType;
  barrierType: BarrierType;
  address: AmsAddress;
  emsName?: string;
};
type AmsOrganization = { amsOrganizationProfileId: string; emsName?: string; name: string };

const atLocation = { query: ['locationId'] };

export const fetchAmsDevicesRequest = getList<[locationId: string], AmsAvailableDevice[]>(
  '/ams/available-devices',
  atLocation,
);
export const fetchAccessPointsRequest = getList<
  [of: { locationId: string; amsId?: string; amsOrganizationProfileId?: string }],
  AmsAccessPoint[]
>('/ams/access-points');
export const fetchAccessPointRequest = get<[accessPointId: string, locationId: string], AmsAccessPoint>(
  '/ams/access-points/:accessPointId',
  atLocation,
);
/** Responds with the access point, if it exists. */
export const checkAccessPointRequest = post<
  [of: { locationId: string; externalId: string; amsOrganizationProfileId?: string }],
  AmsAccessPoint | undefined
>('/ams/access-points/check', atLocation);
/** `amsId` is the organisation's profile. */
export const createAmsAccessPointRequest = post<
  [locationId: string, body: AccessPointSettings & { externalId: string; amsId?: string }],
  AmsAccessPoint
>('/ams/access-points', { ...atLocation, needs: 'amsId' });
export const updateAccessPointRequest = put<
  [
    accessPointId: string,
    locationId: string,
    body: Partial<AccessPointSettings> & { amsOrganizationProfileId?: string },
  ],
  AmsAccessPoint | undefined
>('/ams/access-points/:accessPointId', atLocation);
export const deleteAccessPointDeviceRequest = remove<[accessPointId: string, locationId: string]>(
  '/ams/access-points/:accessPointId',
  atLocation,
);

/** Without `organizationInfo` the organisation is unknown. */
export const getAmsOrganization = getOptional<
  [
    of: {
      locationId: string;
      organizationNumber?: string;
      country?: string;
      verificationCode?: string;
      emsToken?: string;
    },
    signal?: AbortSignal,
  ],
  { organizationInfo?: AmsOrganization } | undefined
>('/ams/organization');
export const createOrganizationProfileRequest = post<
  [body: { countryCode: string; organizationNumber: string }],
  { amsOrganizationProfileId: string; amsOrganizationProfileName: string }
>('/ams/organization/profile', { needs: 'amsOrganizationProfileId' });
/** Finds a user by phone number. */
export const fetchUserRequest = getOptional<
  [countryCode: string, phoneNumber: string],
  (More & { id: string }) | undefined
>('/ams/get-user', { query: ['countryCode', 'phoneNumber'] });
export const fetchAvailableAccessPointsRequest = getList<[], DorrantCommonDoor[]>('/ams/available-access-points');
