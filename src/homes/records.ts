import type { GatewayHistoryLogEntry } from '#/core/api/requests';
import type {
  AlarmProfiles,
  AlarmStateValue,
  ArcMembershipStatus,
  ArcStatus,
  AubrelAlarmAction,
  AubrelRuleType,
  AvailableServices,
  DeviceAccessMethodType,
  DeviceAlarmReactions,
  GuestUserHistoryActionType,
  LocationServiceStatus,
  LocationType,
  UpdateGuestUserAccessStatus,
  UserLocationRole,
} from '#/core/enums';

// The records of a home, as the backend sends them. Fields that are not named here are kept, too.

export type FeatureState = { value: unknown; lastUpdated?: string };
/** By feature name, then state name. */
export type Features = Record<string, { states: Record<string, FeatureState> }>;

export type RootLocation = {
  locationId: string;
  name: string;
  role: UserLocationRole;
  /** The signed-in user. */
  userId: string;
  companyId?: string;
  hasAlarmPin?: boolean;
};

export type Address = { zipCode?: string; countryCode?: string; [field: string]: unknown };
export type Room = { id: string; name: string };
/** The name is as a rule the floor's level, a whole number. */
export type Floor = Room & { children?: Room[] };
export type LocationTree = {
  id: string;
  name: string;
  address?: Address;
  locationType?: LocationType;
  /** With the type "OTHER". */
  locationTypeCustom?: string | null;
  gatewayLocationInfo?: string | null;
  isCertifiedMode?: boolean;
  organizationId?: string;
  amsOrganizationProfileId?: string;
  children?: Floor[];
};
/** A home, floor or room by itself. `parentId` is the floor of a room, and the home of a floor. */
export type LocationRecord = LocationTree & { parentId?: string; rootId?: string };

export type DeviceRecord = {
  id: string;
  modelId: string;
  modelVendor?: string;
  name?: string;
  /** The user gave the name; otherwise the model's is shown. */
  manualName?: boolean;
  serialNumber?: string;
  rootLocationId?: string;
  /** The room, or the home itself. */
  locationId?: string;
  gatewayId?: string;
  /** Through which it reaches the gateway. */
  networkLinkDeviceId?: string;
  online?: boolean;
  createdAt?: string;
  features?: Features;
  settings?: Record<string, unknown>;
  location?: { userRole?: UserLocationRole; locationType?: LocationType };
  isAlarmDevice?: boolean;
  alarmProfileAway?: boolean;
  alarmProfileNight?: boolean;
  alarmProfileStay?: boolean;
  alarmReactionAway?: DeviceAlarmReactions;
  alarmReactionNight?: DeviceAlarmReactions;
  alarmReactionStay?: DeviceAlarmReactions;
  /** Until the backend tells that it has changed the profiles or reactions. */
  alarmProfileChangePending?: boolean;
  /** Never shown to fall. */
  configProgressPercentage?: number;
  /** Bound to an access point. */
  amsService?: boolean;
};

/** What `mapActivities` makes of an entry of the alarm's log. */
export type AlarmActivity = { id: string; timestamp: string; message?: string; details?: string };
/** Why the alarm was not armed: devices in sabotage. */
export type IasZoneError = {
  code: number;
  details: Record<string, unknown>;
  requestData: { locationId: string; alarmProfile: AlarmProfiles; [field: string]: unknown };
};
export type AlarmRecord = {
  state: AlarmStateValue;
  /** Of the state. */
  timestamp?: string;
  lastUpdated: string;
  iasZoneError: IasZoneError | null;
  activities: AlarmActivity[];
  activitiesLastKey?: string;
};

export type GatewayActivityEntry = { featureState: string; value: string; lastUpdated: string };
export type GatewayRecord = {
  id: string;
  online?: boolean;
  /** Of the last online event that was accepted. */
  onlineUpdateSequence?: number;
  /** When the home was last loaded, or the last online event. */
  lastUpdated: string;
  modelId?: string;
  serialNumber?: string;
  features?: Features;
  activity: { data: GatewayActivityEntry[]; fetchedAll: boolean };
  events: GatewayHistoryLogEntry[];
  exitEntrySettings?: Record<string, unknown>;
  mobileConnection?: Record<string, unknown>;
  networks?: unknown;
};

export type LocationService = {
  name: AvailableServices;
  status: LocationServiceStatus;
  data?: Record<string, unknown> | null;
};
/** An entry of a home's dashboard; its kinds are the dashboard's own. */
export type DashboardWidget = { id: string; type: number; page: number; visible: boolean };

export type AutomationRule = {
  id: string;
  ruleType: string;
  name: string;
  enabled: boolean;
  rules?: unknown[];
  [field: string]: unknown;
};
export type DeviceGroup = { id: string; name: string; devices: string[]; features?: Features };
/** `pending` while the scene is being set. */
export type DeviceGroupScene = { id: string; groupId: string; name: string; pending: boolean };
export type Automation = {
  scenes: DeviceGroupScene[];
  rules: AutomationRule[];
  groups: DeviceGroup[];
  /** What can be in a group. */
  groupDevices?: DeviceRecord[];
};

export type DoorAccess = {
  deviceId: string;
  type: DeviceAccessMethodType;
  /** It also disarms the home. */
  partOfAlarmSystem: boolean;
  locationId: string;
};
export type GuestUser = {
  id: string;
  name: string;
  email?: string;
  phone?: string;
  /** A country, "NO". */
  phonePrefix?: string;
  validFrom: string;
  validTo: string;
  hasAlarmPin?: boolean;
  hasAlarmTag?: boolean;
  hasDoorlockAccess?: boolean;
  hasDoorlockPin?: boolean;
  hasDoorlockTag?: boolean;
  hasDoorlockFingerprint?: boolean;
  hasDoorlockAccessDisarmLocation?: boolean;
  /** While a change of the accesses is not carried out. */
  updateStatus?: UpdateGuestUserAccessStatus;
  doorAccesses: DoorAccess[];
};
export type GuestUserLogEntry = {
  timestamp: string;
  actionType: GuestUserHistoryActionType;
  guestUserName: string;
  actionPerformedUserName?: string;
};

/** A camera with what the app keeps about it: the code that opens its picture. */
export type EzvizDevice = { deviceSerial: string; cache?: { password: string }; [field: string]: unknown };
export type AmsAccessPoint = { amsId: string; name?: string; device?: { id: string } | null; [field: string]: unknown };
export type OwnerOrganization = { id: string; [field: string]: unknown };

export type AubrelRule = { id: string; type: AubrelRuleType; active: boolean; [field: string]: unknown };
export type AubrelAlarm = {
  id: string;
  createdAt: string;
  type: AubrelRuleType;
  userName: string;
  resolved: boolean;
  resolvedBy?: string | null;
  resolvedAt?: string | null;
  resolverId?: string;
  action?: AubrelAlarmAction;
  comment?: string;
  [field: string]: unknown;
};
export type AubrelActivity = { id: string; createdAt: string; userName: string; active: boolean };

export type HomeRecord = {
  location: LocationTree;
  userRoleAtLocation: UserLocationRole;
  arcServiceStatus?: ArcStatus;
  arcMembershipStatus: ArcMembershipStatus;
  devices: DeviceRecord[];
  alarm: AlarmRecord;
  remainingPinAttempts?: number;
  suspendedUntil?: string;
  gateway: GatewayRecord | null;
  services: LocationService[];
  widgets: DashboardWidget[];
  automation: Automation;
  aubrelRules: AubrelRule[];
  aubrelAlarms: AubrelAlarm[];
  aubrelActivities: AubrelActivity[];
  guestAccess: { users: GuestUser[]; activityLogs: GuestUserLogEntry[] };
  ezvizDevices: EzvizDevice[];
  ams: { accessPoints: AmsAccessPoint[]; devices: DeviceRecord[] };
  hasAmsAvailableDevices?: boolean;
  organization: OwnerOrganization | null;
  /** The list of rooms also shows floors without devices. */
  emptyLocationsVisible: boolean;
};
