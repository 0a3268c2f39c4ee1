export const PredefinedRuleType = {
  DeviceOnOff: 'DEVICE_ON_OFF',
  DoorlockLockUnlock: 'DOORLOCK_LOCK_UNLOCK',
  IOModuleOpenClose: 'IO_MODULE_OPEN_CLOSE',
  AlarmOn: 'ALARM_ON',
  AlarmOff: 'ALARM_OFF',
  Temperature: 'TEMPERATURE',
} as const;
export type PredefinedRuleType = (typeof PredefinedRuleType)[keyof typeof PredefinedRuleType];

export const DEFAULT_TIME_TRIGGER_HOUR = 18;
export const DEFAULT_TIME_TRIGGER_MINUTES = 0;

// An IO module's pulse, in seconds.
export const DEFAULT_AUTOLOCK_ON_TIME_VALUE = 7;
export const AUTOLOCK_ON_TIME_MIN_VALUE = 1;
export const AUTOLOCK_ON_TIME_MAX_VALUE = 59;

// Degrees Celsius.
export const DEFAULT_RULE_TEMPERATURE = 20;
export const DEFAULT_RULE_TEMPERATURE_LIMIT_LOW = 0;
export const DEFAULT_RULE_TEMPERATURE_LIMIT_HIGH = 40;
export const SAVE_ENERGY_TEMPERATURE_DIFFERENCE = 1;
