import type { HousingUnit, KeychainCommonDoor, KeychainPrivateDoor } from '#/core/api/requests';
import { area, type Status, type StatusOf } from '#/core/store/area';
import type { DashboardWidget } from '#/homes/records';

/** The two widget lists. The values are also their keys in the backend's dashboard document. */
export const KeychainWidgetType = { COMMON_DOORS: 'commonWidgets', PRIVATE_DOORS: 'privateWidgets' } as const;
export type KeychainWidgetType = (typeof KeychainWidgetType)[keyof typeof KeychainWidgetType];

export type KeychainState = {
  devices: Status & { privateDoors: KeychainPrivateDoor[]; commonDoors: KeychainCommonDoor[] };
  widgets: Record<KeychainWidgetType, DashboardWidget[]>;
  usersManagement: Status & { housingUnits: HousingUnit[] };
  /** The user's id in the access management system. */
  amsExternalUserId: string;
  hasAvailableHousingUnits: boolean;
  housingUnitUser: Status;
  commonDevice: { error: number | null };
  privateDevice: { error: number | null };
  /** A fetch is running and there are no widgets to show yet. */
  initialKeychainLoading: boolean;
  /** The error of the last fetch. */
  fetchError?: number;
  /** The keychain has been fetched in this session, so it must be kept up to date. */
  requested: boolean;
};

const idle: Status = { loading: false, error: null };
export const initialState: KeychainState = {
  devices: { ...idle, privateDoors: [], commonDoors: [] },
  widgets: { commonWidgets: [], privateWidgets: [] },
  usersManagement: { ...idle, housingUnits: [] },
  amsExternalUserId: '',
  hasAvailableHousingUnits: false,
  housingUnitUser: idle,
  commonDevice: { error: null },
  privateDevice: { error: null },
  initialKeychainLoading: false,
  requested: false,
};

// Every response belongs in the slice, whatever its request was about.
const keychainArea = (status: StatusOf<KeychainState>) =>
  area<unknown, KeychainState>({ status, target: (keychain) => keychain });

export const devices = keychainArea((keychain) => keychain.devices);
export const usersManagement = keychainArea((keychain) => keychain.usersManagement);
export const housingUnitUser = keychainArea((keychain) => keychain.housingUnitUser);
/** Lock commands share only an error: each button follows its own request. */
export const commonDevice = keychainArea({
  write({ commonDevice }, { error = commonDevice.error }) {
    commonDevice.error = error;
  },
});
