import type {
  AlarmMode,
  ArcStatus,
  AubrelAlarmAction,
  AubrelRuleType,
  AutomationRuleHeatingModes,
  AvailableServices,
  BarrierType,
  DeviceAccessMethodType,
  DeviceAccessType,
  DeviceAlarmReactions,
  GuestUserHistoryActionType,
  LocationServiceStatus,
  LocationType,
  OrganizationCountryCode,
  UpdateGuestUserAccessStatus,
  UserLocationRole,
} from '#/core/enums';
import type { ExitEntrySettings, GatewayMobileConnection, GatewayNetworks } from './requests/gateways';

// A home's records as the backend sends them. Fields not listed here are stored too.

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
/** `name` is usually the floor's level, an integer. */
export type Floor = Room & { children?: Room[] };
export type LocationTree = {
  id: string;
  name: string;
  address?: Address;
  locationType?: LocationType;
  /** Set when `locationType` is "OTHER". */
  locationTypeCustom?: string | null;
  gatewayLocationInfo?: string | null;
  isCertifiedMode?: boolean;
  organizationId?: string;
  amsOrganizationProfileId?: string;
  /** The external management system that the profile belongs to. */
  emsName?: string;
  children?: Floor[];
};
/** A single home, floor or room. `parentId` is the floor of a room, and the home of a floor. */
export type LocationRecord = LocationTree & { parentId?: string; rootId?: string };

export type DeviceRecord = {
  id: string;
  modelId: string;
  modelVendor?: string;
  name?: string;
  /** The name was set by the user; otherwise the model's name is shown. */
  manualName?: boolean;
  serialNumber?: string;
  rootLocationId?: string;
  /** The room, or the home itself. */
  locationId?: string;
  gatewayId?: string;
  /** The device that relays this one to the gateway. */
  networkLinkDeviceId?: string;
  online?: boolean;
  createdAt?: string;
  features?: Features;
  settings?: { iomodule?: IOModuleDeviceSettings; [key: string]: unknown };
  location?: { userRole?: UserLocationRole; locationType?: LocationType };
  isAlarmDevice?: boolean;
  alarmProfileAway?: boolean;
  alarmProfileNight?: boolean;
  alarmProfileStay?: boolean;
  alarmReactionAway?: DeviceAlarmReactions;
  alarmReactionNight?: DeviceAlarmReactions;
  alarmReactionStay?: DeviceAlarmReactions;
  /** True until the backend confirms a change of the profiles or reactions. */
  alarmProfileChangePending?: boolean;
  /** Never decreases in the store. */
  configProgressPercentage?: number;
  /** Bound to an access point. */
  amsService?: boolean;
  /** What a door or window sensor is mounted on. */
  doorAndWindowSensorsConnectedDeviceType?: string;
  /** What is plugged into a Dovral plug. */
  smartplugConnectedDeviceType?: string;
};

/** An alarm log entry. The last of its alarm fields that is set determines its kind. */
export type AlarmLogEntry = {
  id: string;
  createdAt: string;
  userName?: string;
  deviceInfo?: {
    name?: string;
    /** The name was set by the user. */
    manualName?: boolean;
    modelId?: string;
    floorName?: string | number;
    locationName?: string;
  };
  fireAlarm?: boolean;
  floodAlarm?: boolean;
  gasAlarm?: boolean;
  powerFailure?: string;
  gatewayAlarm?: string;
  deviceAlarm?: string;
  burglaryAlarm?: string;
  panicAlarm?: unknown;
};

export type GatewayResponse = {
  id: string;
  online?: boolean;
  /** Sequence number of the last accepted online event. */
  onlineUpdateSequence?: number;
  modelId?: string;
  modelNumber?: string;
  serialNumber?: string;
  features?: Features;
  exitEntrySettings?: GatewayExitEntrySettings;
  mobileConnection?: GatewayMobileConnection;
  networks?: GatewayNetworks;
};
/** As stored: profiles and siren levels side by side. A request nests the profiles. */
export type GatewayExitEntrySettings = Omit<ExitEntrySettings, 'exitEntrySettings'> &
  NonNullable<ExitEntrySettings['exitEntrySettings']>;
export type GatewayActivityEntry = { featureState: string; value: boolean | number | string; lastUpdated: string };
export type LocationService = {
  name: AvailableServices;
  /** Absent on an entry that the app has just added, until the next fetch. */
  status?: LocationServiceStatus;
  data?: Record<string, unknown> | null;
};
/** A dashboard entry; `type` is a `WidgetType`. */
export type DashboardWidget = { id: string; type: number; page: number; visible: boolean };

/** `days` count from 0, Monday, and are in the order in which they were picked. */
export type DayOfWeekCondition = { days: number[] };
/** A time of day on the phone's clock. */
export type TimeTrigger = { hour: number; minutes: number };
export type DeviceTrigger = { deviceId: string; feature: string; state: string; value: number };
export type DeviceCondition = DeviceTrigger & {
  comparison: '>' | '<';
  /** The set point in save-energy mode. */
  alternativeValue?: number;
};
export type RuleAction = {
  deviceId: string;
  feature: string;
  state: string;
  value?: boolean;
  /** Marks a door lock's action, even when empty. A missing `autolock` leaves the lock's setting unchanged. */
  doorlockSettings?: { autolock?: boolean };
  /** The output's pulse, in seconds. */
  ioModuleSettings?: { autolockOnTimeEnabled?: boolean; autolockOnTimeValue?: number };
};
export type SubRule = {
  conditions?: (DayOfWeekCondition | DeviceCondition)[];
  triggers?: (TimeTrigger | DeviceTrigger)[];
  actions?: RuleAction[];
};
export type AutomationRule = {
  id: string;
  locationId?: string;
  /** A `PredefinedRuleType`, or a type that this app does not know. */
  ruleType: string;
  name: string;
  enabled: boolean;
  stopOnError?: boolean;
  alarmMode?: AlarmMode;
  temperatureMode?: AutomationRuleHeatingModes;
  rules?: SubRule[];
};
export type DeviceGroup = { id: string; name: string; devices: string[]; features?: Features };
export type DeviceGroupScene = {
  id: string;
  groupId: string;
  name: string;
  /** The device states that the backend recorded when the scene was saved. `id` is the device's. */
  state?: { id: string; feature: string; state: string; value: unknown }[];
  /** True while the scene is being applied. */
  pending: boolean;
};
export type DoorAccess = {
  deviceId: string;
  type: DeviceAccessMethodType;
  /** Using this access also disarms the home. */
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
  /** Set while a change of the guest's accesses is pending or has failed. */
  updateStatus?: UpdateGuestUserAccessStatus;
  doorAccesses: DoorAccess[];
};
export type GuestUserLogEntry = {
  timestamp: string;
  actionType: GuestUserHistoryActionType;
  guestUserName: string;
  actionPerformedUserName?: string;
};

/** A door lock or IO module that can be bound to an access point. */
export type AmsAvailableDevice = Pick<
  DeviceRecord,
  'id' | 'modelId' | 'name' | 'manualName' | 'locationId' | 'rootLocationId' | 'settings'
> & { accessMethodType?: DeviceAccessMethodType[] };
/** Latitude and longitude are decimal degrees. */
export type AmsAddress = Partial<
  Record<
    'street' | 'number' | 'zipCode' | 'city' | 'countryCode' | 'floor' | 'roomName' | 'latitude' | 'longitude',
    string
  >
>;
/** A door or gate in the access management system (AMS). */
export type AmsAccessPoint = {
  amsId: string;
  /** The access point's id in the external management system. */
  externalId?: string;
  name?: string;
  description?: string;
  device?: AmsAvailableDevice | null;
  accessType?: DeviceAccessType;
  barrierType?: BarrierType;
  commonDoor?: boolean;
  /** The methods that a device must support to be bound here. */
  accessMethodType?: DeviceAccessMethodType[];
  address?: AmsAddress;
  dorrantAccessPointId?: string | null;
};
export type OwnerOrganization = {
  id: string;
  name?: string;
  organizationNumber?: string;
  country?: OrganizationCountryCode;
  [field: string]: unknown;
};

/** `enabled` is the rule's own switch; `active` is set for all rules of a type together. */
type AubrelRuleOf<Type, Fields> = { id: string; type: Type; name: string; enabled: boolean; active: boolean } & Fields;
export type AubrelMovementFields = {
  /** Counted from 0, Monday, in the order in which they were picked. */
  daysOfWeek: number[];
  bedTime: TimeTrigger;
  wakeupTime: TimeTrigger;
  noMovementInMinutes: number;
  devices?: string[];
};
/** A limit that is off is omitted when creating a rule, and null when updating one. */
export type TemperatureLimits = { minTemperature?: number | null; maxTemperature?: number | null };
export type AubrelTemperatureFields = TemperatureLimits & { devices?: string[] };
export type AubrelRoomOccupancyFields = {
  roomOccupancyInMinutes: number;
  insideDevices?: string[];
  outsideDevices?: string[];
};
export type AubrelMovementRule = AubrelRuleOf<'MOVEMENT', AubrelMovementFields>;
export type AubrelTemperatureRule = AubrelRuleOf<'TEMPERATURE', AubrelTemperatureFields>;
export type AubrelRoomOccupancyRule = AubrelRuleOf<'ROOM_OCCUPANCY', AubrelRoomOccupancyFields>;
export type AubrelRule = AubrelMovementRule | AubrelTemperatureRule | AubrelRoomOccupancyRule;

export type AubrelAlarm = TemperatureLimits & {
  id: string;
  createdAt: string;
  type: AubrelRuleType;
  ruleId?: string;
  ruleName?: string;
  locationName?: string;
  userName?: string;
  phoneNumber?: string;
  countryCode?: string;
  resolved: boolean;
  resolvedBy?: string | null;
  resolvedAt?: string | null;
  resolverId?: string;
  action?: AubrelAlarmAction;
  comment?: string;
  temperatureReached?: number | null;
  noMovementInMinutes?: number | null;
  roomOccupancyInMinutes?: number | null;
  lastMovement?: string | null;
};
export type AubrelActivity = { id: string; createdAt: string; userName: string; active: boolean };

/** The response of `GET /home/:id`. Empty lists may be missing. */
export type HomeResponse = {
  location: LocationTree;
  userRoleAtLocation: UserLocationRole;
  arcServiceStatus?: ArcStatus;
  hasAmsAvailableDevices?: boolean;
  gateway?: GatewayResponse | null;
  devices?: DeviceRecord[];
  rules?: AutomationRule[];
  deviceGroups?: DeviceGroup[];
  scenes?: DeviceGroupScene[];
  aubrelRules?: AubrelRule[];
  aubrelAlarms?: AubrelAlarm[];
};

export type IOModuleButtonType = 'onoff' | 'lock' | 'openclose';
/** An IO module's `settings.iomodule`. A missing button type means "onoff", a missing reversal false. */
export type IOModuleDeviceSettings = Partial<
  Record<`inputName${1 | 2 | 3 | 4}` | `outputName${1 | 2}`, string> &
    Record<`outputButtonType${1 | 2}`, IOModuleButtonType> &
    Record<`outputReversal${1 | 2}`, boolean>
>;
