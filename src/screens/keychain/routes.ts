import type { BarrierType } from '#/core/enums';
import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';

/** An access point of a housing unit, or a common door of the keychain dashboard. */
export type AMSDeviceParams = {
  externalDeviceId: string;
  accessPointId: string;
  name: string;
  barrierType?: BarrierType;
  address?: Partial<Record<'street' | 'streetNumber' | 'postalCode' | 'city' | 'countryCode' | 'floor', string>>;
  locationRoomName?: string;
  organizationProfileName?: string;
};

declare module '#/core/navigation/routes' {
  interface Routes {
    UserManagement: undefined;
    HousingUnitDetails: { housingUnitId: string; message?: string | null };
    AccessPoints: { housingUnitId: string };
    AMSDevice: AMSDeviceParams;
    HousingUnitUser: { housingUnitId: string; userId?: string; isEditView?: boolean };
  }
}

export const UserManagementTab = onDemand(() => import('./UserManagement'), 'UserManagement');

export const KeychainScreens = {
  UserManagement: UserManagementTab,
  HousingUnitDetails: onDemand(() => import('./HousingUnitDetails'), 'HousingUnitDetails'),
  AccessPoints: onDemand(() => import('./AccessPoints'), 'AccessPoints'),
  AMSDevice: onDemand(() => import('./AMSDevice'), 'AMSDevice'),
  HousingUnitUser: onDemand(() => import('./HousingUnitUser'), 'HousingUnitUser'),
} satisfies RouteMap;
