/** The alarm state of a home. */
export const AlarmStateValue = {
  DISARMED: 'DISARMED', // alarm off
  ARMED: 'ARMED', // armed; shown like armed away
  ARMED_AWAY: 'ARMED_AWAY', // armed in the away profile
  ARMED_NIGHT: 'ARMED_NIGHT', // armed in the night profile
  ARMED_STAY: 'ARMED_STAY', // armed in the stay profile (shown as partly armed)
  BREACHED: 'BREACHED', // alarm triggered
  ARM_PENDING: 'ARM_PENDING', // arming in the away profile under way
  ARM_NIGHT_PENDING: 'ARM_NIGHT_PENDING', // arming in the night profile under way
  ARM_STAY_PENDING: 'ARM_STAY_PENDING', // arming in the stay profile under way
  SABOTAGE_ARMED: 'SABOTAGE_ARMED', // sabotage while armed
  SABOTAGE_DISARMED: 'SABOTAGE_DISARMED', // sabotage while disarmed
  FIRE_DEACTIVATE_DISARM: 'FIRE_DEACTIVATE_DISARM', // fire state; no handling of its own
  MAINTENANCE: 'MAINTENANCE', // maintenance profile active
  UNKNOWN: 'UNKNOWN', // state not reported
  FIRETRIGGERED: 'FIRETRIGGERED', // fire state; no handling of its own
  FIRESTOP: 'FIRESTOP', // fire state; no handling of its own
} as const;
export type AlarmStateValue = (typeof AlarmStateValue)[keyof typeof AlarmStateValue];

/** The profiles in which the alarm is armed, each with its own settings and sounds. */
export const AlarmProfiles = {
  ARMED_AWAY: 'ARMED_AWAY',
  ARMED_NIGHT: 'ARMED_NIGHT',
  ARMED_STAY: 'ARMED_STAY',
  MAINTENANCE: 'MAINTENANCE',
} as const;
export type AlarmProfiles = (typeof AlarmProfiles)[keyof typeof AlarmProfiles];

/** The alarm mode that an automation rule sets. */
export const AlarmMode = {
  ArmedAway: 'ARMED_AWAY',
  ArmedNight: 'ARMED_NIGHT',
  ArmedStay: 'ARMED_STAY',
  Disarmed: 'DISARMED',
  Maintenance: 'MAINTENANCE',
} as const;
export type AlarmMode = (typeof AlarmMode)[keyof typeof AlarmMode];

/** An alarm in the activity list. The entry that ends it has the same type, prefixed with "RESTORE_". */
export const AlarmTypes = {
  BURGLARY: 'BURGLARY',
  FIRE: 'FIRE',
  SABOTAGE_ARMED: 'SABOTAGE_ARMED',
  SABOTAGE_DISARMED: 'SABOTAGE_DISARMED',
  FLOOD: 'FLOOD',
  GATEWAY_OFFLINE: 'GATEWAY_OFFLINE',
  DEVICE_OFFLINE: 'DEVICE_OFFLINE',
  GATEWAY_BATTERY_LOW: 'GATEWAY_BATTERY_LOW',
  GATEWAY_NO_POWER_SUPPLY: 'GATEWAY_NO_POWER_SUPPLY',
  POWER_FAILURE: 'POWER_FAILURE',
  OVERCURRENT: 'OVERCURRENT',
  OVERTEMPERATURE: 'OVERTEMPERATURE',
  LOWCONSUMPTION: 'LOWCONSUMPTION',
  HIGHCONSUMPTION: 'HIGHCONSUMPTION',
  PANIC: 'PANIC',
  GAS: 'GAS',
  ASSISTANCE: 'ASSISTANCE',
  GATEWAY_SABOTAGE: 'GATEWAY_SABOTAGE',
  BATTERY_LOW: 'BATTERY_LOW',
  SABOTAGE: 'SABOTAGE',
  LOCAL_ALARM: 'LOCAL_ALARM',
} as const;
export type AlarmTypes = (typeof AlarmTypes)[keyof typeof AlarmTypes];

/** What the gateway reports of itself in the activity list. */
export const GatewayAlarmValue = {
  GATEWAY_OFFLINE: 'GATEWAY_OFFLINE',
  GATEWAY_ONLINE: 'GATEWAY_ONLINE',
  GATEWAY_BATTERY_LOW: 'GATEWAY_BATTERY_LOW',
  RESTORE_GATEWAY_BATTERY_LOW: 'RESTORE_GATEWAY_BATTERY_LOW',
  GATEWAY_NO_POWER_SUPPLY: 'GATEWAY_NO_POWER_SUPPLY',
  RESTORE_GATEWAY_NO_POWER_SUPPLY: 'RESTORE_GATEWAY_NO_POWER_SUPPLY',
  GATEWAY_SABOTAGE: 'GATEWAY_SABOTAGE',
  GATEWAY_SABOTAGE_ARMED: 'GATEWAY_SABOTAGE_ARMED',
  GATEWAY_SABOTAGE_DISARMED: 'GATEWAY_SABOTAGE_DISARMED',
  RESTORE_GATEWAY_SABOTAGE: 'RESTORE_GATEWAY_SABOTAGE',
  RESTORE_GATEWAY_SABOTAGE_ARMED: 'RESTORE_GATEWAY_SABOTAGE_ARMED',
  RESTORE_GATEWAY_SABOTAGE_DISARMED: 'RESTORE_GATEWAY_SABOTAGE_DISARMED',
  LOCAL_ALARM: 'LOCAL_ALARM',
} as const;
export type GatewayAlarmValue = (typeof GatewayAlarmValue)[keyof typeof GatewayAlarmValue];

/** How a sensor reacts while the alarm is armed, in the order in which the settings offer them. */
export const DeviceAlarmReactions = {
  ENTRY_EXIT: 'ENTRY_EXIT', // entry delay when triggered while armed; exit delay after arming
  FOLLOWER: 'FOLLOWER', // delayed alarm if an entry/exit zone was triggered first, else an instant alarm
  NORMAL: 'NORMAL', // instant alarm when triggered while armed
} as const;
export type DeviceAlarmReactions = (typeof DeviceAlarmReactions)[keyof typeof DeviceAlarmReactions];

/** Siren sound levels, in the order in which the settings offer them. */
export const SirenSettings = {
  VeryHighLevelSound: 'VeryHighLevelSound',
  HighLevelSound: 'HighLevelSound',
  MediumLevelSound: 'MediumLevelSound',
  LowLevelSound: 'LowLevelSound',
  Off: 'Off',
} as const;
export type SirenSettings = (typeof SirenSettings)[keyof typeof SirenSettings];
