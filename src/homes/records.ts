import type {
  AmsAccessPoint,
  AmsAvailableDevice,
  AubrelActivity,
  AubrelAlarm,
  AubrelRule,
  AutomationRule,
  DashboardWidget,
  DeviceGroup,
  DeviceGroupScene,
  DeviceRecord,
  GatewayActivityEntry,
  GatewayResponse,
  GuestUser,
  GuestUserLogEntry,
  LocationService,
  LocationTree,
  OwnerOrganization,
} from '#/core/api/records';
import type { ArmAlarmPayload, GatewayEventLogEntry } from '#/core/api/requests';
import type { AlarmStateValue, ArcMembershipStatus, ArcStatus, UserLocationRole } from '#/core/enums';
import type { CameraDevice } from '#/platform/cameraService';

// A home as the store holds it: the backend's records plus what the app derives or loads separately.

export type * from '#/core/api/records';

/** An alarm log entry, formatted by `mapActivities`. */
export type AlarmActivity = { id: string; timestamp: string; message?: string; details?: string };
/** Why the alarm was not armed: devices in sabotage. */
export type IasZoneError = {
  code: number;
  details: Record<string, unknown>;
  requestData: Omit<ArmAlarmPayload, 'pin'>;
};
export type AlarmRecord = {
  state: AlarmStateValue;
  /** When `state` was set. */
  timestamp?: string;
  lastUpdated: string;
  iasZoneError: IasZoneError | null;
  activities: AlarmActivity[];
  activitiesLastKey?: string;
};

export type GatewayRecord = GatewayResponse & {
  /** Time of the last home fetch or online event. */
  lastUpdated: string;
  activity: { data: GatewayActivityEntry[]; fetchedAll: boolean };
  events: GatewayEventLogEntry[];
};

export type Automation = {
  scenes: DeviceGroupScene[];
  rules: AutomationRule[];
  groups: DeviceGroup[];
  /** Devices that can join a group. */
  groupDevices?: DeviceRecord[];
};

/** A camera. `cache.password` decrypts its stream. */
export type EzvizDevice = CameraDevice & { cache?: { password: string } };

export type HomeRecord = {
  location: LocationTree;
  userRoleAtLocation: UserLocationRole;
  arcServiceStatus?: ArcStatus;
  arcMembershipStatus: ArcMembershipStatus;
  /** `arcMembershipStatus` is the backend's, not the default. */
  arcStatusRead?: true;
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
  ams: { accessPoints: AmsAccessPoint[]; devices: AmsAvailableDevice[] };
  hasAmsAvailableDevices?: boolean;
  organization: OwnerOrganization | null;
  /** The list of rooms also shows floors without devices. */
  emptyLocationsVisible: boolean;
};
