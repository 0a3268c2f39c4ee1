import { AlarmStateValue, ArcMembershipStatus, UserLocationRole } from '#/core/enums';
import type { HomeRecord } from '#/homes/records';

/** An empty home record with the given fields. */
export const homeRecord = (id: string, fields: Partial<HomeRecord> = {}): HomeRecord => ({
  location: { id, name: id, children: [] },
  userRoleAtLocation: UserLocationRole.Owner,
  arcMembershipStatus: ArcMembershipStatus.NOT_REGISTERED,
  devices: [],
  alarm: { state: AlarmStateValue.DISARMED, lastUpdated: '1', iasZoneError: null, activities: [] },
  gateway: null,
  services: [],
  widgets: [],
  automation: { rules: [], groups: [], scenes: [] },
  aubrelRules: [],
  aubrelAlarms: [],
  aubrelActivities: [],
  guestAccess: { users: [], activityLogs: [] },
  ezvizDevices: [],
  ams: { accessPoints: [], devices: [] },
  organization: null,
  emptyLocationsVisible: false,
  ...fields,
});
