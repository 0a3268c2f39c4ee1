// The simulated backend's data. Records are maps by id, so that `PATCH /_sim/state` can change any single value.
import type { AlarmStateValue, DeviceAlarmReactions, UserLocationRole } from '#/core/enums';
import type { Fields } from '../router';

export type AlarmState = AlarmStateValue;
export type Role = UserLocationRole;
export type Change = { feature: string; stateName: string; value: unknown };
/**
 * Two levels of keys: the feature, then its state. The path 'smartplug.summationdelivered' thus
 * means `features.smartplug.states.summationdelivered`, where the value and its time are kept
 * together.
 */
export type Features = Record<string, { states: Record<string, { value: unknown; lastUpdated: string }> }>;

export type User = {
  id: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phone: string;
  phoneCountryCode: string;
  phonePrefix?: string;
  language: string;
  active: boolean;
  /**
   * Roles held by the account itself, such as TECHNICIAN; a role within a home is in that home's
   * `members`.
   */
  roles: Role[];
  keychainEnabled: boolean;
  /** Dashboard widgets by home id. */
  dashboard: Record<string, unknown>;
  notifications: Fields;
  phones: Record<string, Fields>;
};

export type Room = { id: string; name: string };
export type Floor = Room & { children: Room[] };
/**
 * The root of a tree of three levels: home, floors, rooms. All three carry ids, and a device's
 * `locationId` may name any of them, as 'villa', 'villa-floor-1' and 'villa-floor-1-room-3' do.
 */
export type Location = Room & {
  address: Fields;
  locationType: string;
  locationTypeCustom?: string | null;
  gatewayLocationInfo?: string | null;
  isCertifiedMode: boolean;
  organizationId?: string;
  amsOrganizationProfileId?: string;
  emsName?: string;
  children: Floor[];
};

/** A user's role and credentials in a home. */
export type Member = {
  role: Role;
  pin: string | null;
  tag: boolean;
  remainingPinAttempts: number;
  /** The user's PIN is rejected until this time. */
  suspendedUntil: string | null;
  /** The id of the resident's apartment owner. */
  apartmentResidentOwner?: string;
};
export type Guest = {
  id: string;
  name: string;
  validFrom: string;
  validTo: string;
  email?: string | null;
  phone?: string | null;
  phonePrefix?: string | null;
  updateStatus?: string;
  pin: string | null;
  tag: boolean;
};
/**
 * In the villa the map key is `deviceId:userId:type`, so a user has at most one access of each
 * type to a lock. `userId` may also be a guest's id, such as 'villa-guest-1'.
 */
export type Access = {
  deviceId: string;
  userId: string;
  type: string;
  partOfAlarmSystem: boolean;
  value?: string;
  /** The lock's master code, which cannot be deleted. */
  master?: true;
};

export type Device = {
  id: string;
  modelId: string;
  modelVendor: string;
  type: string;
  name: string;
  manualName: boolean;
  serialNumber: string;
  rootLocationId: string;
  locationId: string;
  gatewayId: string;
  /**
   * What the device is linked through: the gateway's id or another device's, such as a smart
   * plug's.
   */
  networkLinkDeviceId: string | null;
  createdAt: string;
  online: boolean;
  isAlarmDevice: boolean;
  alarmProfileAway: boolean;
  alarmProfileNight: boolean;
  alarmProfileStay: boolean;
  alarmReactionAway: DeviceAlarmReactions;
  alarmReactionNight: DeviceAlarmReactions;
  alarmReactionStay: DeviceAlarmReactions;
  amsService: boolean;
  doorAndWindowSensorsConnectedDeviceType?: string;
  smartplugConnectedDeviceType?: string;
  configProgressPercentage: number;
  settings: Fields;
  features: Features;
  /** Newest first. */
  history: { featureState: string; value: unknown; userName?: string; lastUpdated: string }[];
};

export type Gateway = {
  id: string;
  modelId: string;
  modelNumber: string;
  serialNumber: string;
  name: string;
  online: boolean;
  onlineUpdateSequence: number;
  features: Features;
  exitEntrySettings: Fields;
  mobileConnection: Fields;
  activity: { featureState: string; value: unknown; lastUpdated: string }[];
  log: Record<string, { id: string; eventtime: string; type: string; status: string; error?: { code: number } }>;
};

export type Rule = { id: string; ruleType: string; name: string; enabled: boolean } & Fields;
export type Group = { id: string; name: string; devices: string[]; features: Features };
export type Scene = {
  id: string;
  name: string;
  groupId: string;
  state: { id: string; feature: string; state: string; value: unknown }[];
};
export type Service = { name: string; status: string; data: Fields };
export type AccessPoint = {
  amsId: string;
  externalId: string;
  name: string;
  amsOrganizationProfileId: string;
} & Fields;
export type CareRule = { id: string; type: string; name: string; enabled: boolean; active: boolean } & Fields;
export type CareAlarm = { id: string; type: string; createdAt: string; resolved: boolean } & Fields;
export type Contact = { id: string; priority: number } & Fields;

export type Home = {
  location: Location;
  arcServiceStatus: 'enabled' | 'disabled' | 'optional';
  members: Record<string, Member>;
  /**
   * Null for a home without a gateway; code that adds activity or log lines has to check first.
   */
  gateway: Gateway | null;
  devices: Record<string, Device>;
  accesses: Record<string, Access>;
  rules: Record<string, Rule>;
  groups: Record<string, Group>;
  scenes: Record<string, Scene>;
  guests: Record<string, Guest>;
  guestHistory: Fields[];
  services: Record<string, Service>;
  accessPoints: Record<string, AccessPoint>;
  aubrelRules: Record<string, CareRule>;
  aubrelAlarms: Record<string, CareAlarm>;
  aubrelActivities: Fields[];
  arc: { codeWord: string; doorCode: string; contacts: Contact[] } | null;
};

export type Alarm = {
  state: AlarmState;
  timestamp: string;
  /** Newest first. */
  activities: ({ id: string; createdAt: string } & Fields)[];
};

export type Invitation = { id: string; locationId: string; email: string; role: string } & Fields;
export type Organization = { id: string; name: string; organizationNumber: string; country: string } & Fields;
export type HousingUnit = {
  id: string;
  name: string;
  organizationName: string;
  address: Fields;
  users: Record<string, { id: string; userRole: string; accessPointIds: string[] } & Fields>;
  accessPoints: Record<string, { id: string; name: string } & Fields>;
};
export type CommonDoor = {
  id: string;
  name: string;
  /** Ids of the users with access. */
  users: string[];
  online: boolean;
  accessDevice: { externalDeviceId: string; accessPointId: string };
} & Fields;
export type Delivery = {
  privateProfile: Fields | null;
  accessPoints: { amsAccessPointId: string }[];
  serviceAccesses: Record<string, { dorrantServiceAccessId: string; active: boolean } & Fields>;
};

export type State = {
  /** Counter for generated ids. */
  created: number;
  /** The exit delay in seconds. */
  exitTime: number;
  /** An access token's lifetime in seconds. */
  tokenLife: number;
  /**
   * Keyed by access token. Entries can share a `refresh` value, and using it removes them all.
   * `expires` is in milliseconds since 1970 although `tokenLife` is in seconds: a life of 3600
   * adds 3,600,000.
   */
  tokens: Record<string, { userId: string; refresh: string; expires: number }>;
  /** Valid tokens of the error-report service. */
  reportTokens: Record<string, boolean>;
  users: Record<string, User>;
  /** Accounts of the technicians' user pool, by e-mail address. */
  pool: Record<string, { userId: string; password: string; mustChange: boolean }>;
  homes: Record<string, Home>;
  alarm: Record<string, Alarm>;
  invitations: Record<string, Invitation>;
  organizations: Record<string, Organization>;
  /** The installing partner's settings. A new home takes its `arcServiceStatus`. */
  partner: {
    canPerformInstallation: boolean;
    hasMultiplePartners: boolean;
    arcServiceStatus: Home['arcServiceStatus'];
  };
  housingUnits: Record<string, HousingUnit>;
  commonDoors: Record<string, CommonDoor>;
  deliveries: Record<string, Delivery>;
};

/** Deep-merges objects, replaces everything else; null deletes the key. */
export function merge(into: Fields, changes: Fields) {
  // Changes `into` in place. With { a: { b: 1, c: 2 } } and the changes { a: { b: null } }, the
  // recursion deletes `b` and leaves { a: { c: 2 } }.
  for (const [key, value] of Object.entries(changes)) {
    // Inherited properties count as absent. Otherwise a key named `__proto__` would yield
    // `Object.prototype`, and merging into that would alter objects throughout the process.
    const old = Object.hasOwn(into, key) ? into[key] : undefined;
    // Null is tested first because it would otherwise be stored as a value. Deleting a key that
    // does not exist does nothing.
    if (value === null) delete into[key];
    else if (isMap(old) && isMap(value)) merge(old, value);
    else if (key !== '__proto__') into[key] = value;
  }
}
/**
 * Arrays are not maps, so a patch replaces a list whole: [1] over [1, 2] leaves [1]. `typeof null`
 * is 'object', hence the separate test.
 */
const isMap = (value: unknown): value is Fields => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Looks up an own property, so that an id like "constructor" finds nothing. */
export const entry = <T>(map: Record<string, T>, id: string): T | undefined =>
  Object.hasOwn(map, id) ? map[id] : undefined;

/**
 * One counter serves all kinds, so ids do not repeat as long as it grows: with `created` at 4, the
 * kind 'guest' gives 'guest-new-5'. The counter lives in the state and must be kept with its
 * records.
 */
export function newId(state: State, kind: string) {
  state.created += 1;
  return `${kind}-new-${state.created}`;
}

/**
 * In milliseconds, and shared by all states in the process; it is not reset along with a state.
 */
let last = 0;
/** A strictly increasing timestamp: the app keeps the later of two changes. */
export function now() {
  // Two calls in the same millisecond get, say, 1000 and 1001, and a clock set back does not lower
  // the result. Rapid calls can therefore run slightly ahead of the real time.
  last = Math.max(Date.now(), last + 1);
  return new Date(last).toISOString();
}
/**
 * A negative number gives a time in the future. This reads the clock directly and does not advance
 * `last`, so equal calls may return equal times.
 */
export const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
