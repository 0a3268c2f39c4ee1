/** The services of a location and of an account, by name. */
export const AvailableServices = {
  ALARM_SERVICE: 'ALARM_SERVICE',
  GUARD_SERVICE: 'GUARD_SERVICE',
  ENERGY_VISUALIZATION: 'ENERGY_VISUALIZATION',
  PHYSICAL_SERVICE_TBD: 'PHYSICAL_SERVICE_TBD',
  ELECTRONICAL_DOOR_LOCK: 'ELECTRONICAL_DOOR_LOCK',
  CAMERA_EZVIZ: 'CAMERA_EZVIZ',
  AMS_SERVICE: 'AMS_SERVICE',
  AUBREL: 'AUBREL',
  PRIVATE_PROFILES: 'PRIVATE_PROFILES',
} as const;
export type AvailableServices = (typeof AvailableServices)[keyof typeof AvailableServices];

export const LocationServiceStatus = {
  ORDERED: 'ORDERED',
  ENABLED: 'ENABLED',
} as const;
export type LocationServiceStatus = (typeof LocationServiceStatus)[keyof typeof LocationServiceStatus];

/** Whether the alarm receiving centre serves a location. `Enabled` makes membership mandatory. */
export const ArcStatus = {
  Enabled: 'enabled',
  Disabled: 'disabled',
  Optional: 'optional',
} as const;
export type ArcStatus = (typeof ArcStatus)[keyof typeof ArcStatus];

/** Whether the alarm receiving centre is available at an address. */
export const ArcServiceLevel = {
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  GUARD: 'GUARD',
  CALL: 'CALL',
} as const;
export type ArcServiceLevel = (typeof ArcServiceLevel)[keyof typeof ArcServiceLevel];

export const ArcMembershipStatus = {
  NOT_REGISTERED: 'NOT_REGISTERED',
  ACTIVE: 'ACTIVE',
} as const;
export type ArcMembershipStatus = (typeof ArcMembershipStatus)[keyof typeof ArcMembershipStatus];
