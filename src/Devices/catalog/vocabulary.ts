/** Glyphs of the icon font. */
export const DeviceIcon = {
  UNKNOWN_DEVICE: 'unknown-device',
  SMART_PLUG: 'smart-plug',
  SMART_CABLE: 'smart-cable',
  SMOKE_SENSOR: 'smoke-alarm',
  HEAT_SENSOR: 'heat-alarm',
  MOTION_SENSOR: 'motion-sensor',
  WINDOW_SENSOR: 'window-sensor',
  WATER_LEAK_SENSOR: 'flood-alarm',
  INDOOR_SIREN: 'indoor-siren',
  KEYPAD: 'remote-keypad',
  DOOR_LOCK: 'door-lock',
  SMART_BULB: 'smart-bulb',
  HUMIDITY_SENSOR: 'humidity-sensor',
  SMART_RELAY: 'smart-relay',
  AIR_QUALITY_SENSOR: 'air-quality-sensor',
  ELKO_THERMOSTAT: 'elko-thermostat',
  PANIC_BUTTON: 'panic-button',
  IO_MODULE: 'io-module-contained',
} as const;
export type DeviceIcon = (typeof DeviceIcon)[keyof typeof DeviceIcon];

export const DeviceCategory = {
  LEAK: 'LEAK',
  FIRE: 'FIRE',
  SECURITY: 'SECURITY',
  ENERGY: 'ENERGY',
  LIGHTNING: 'LIGHTNING',
} as const;
export type DeviceCategory = (typeof DeviceCategory)[keyof typeof DeviceCategory];

/** Gateway update states, as the backend names them. */
export const FirmwareUpdateStatus = {
  UNKNOWN: 'unknown',
  UPDATE_REQUESTED: 'update requested',
  UP_TO_DATE: 'up to date',
  CANNOT_START_MISSING_VERSION: 'cannot start missing version',
  UPDATE_REQUEST_FAILED: 'update request failed',
  PENDING: 'pending',
  DOWNLOADING: 'downloading',
  APPLYING: 'applying',
  COMPLETE: 'complete',
  VALIDATING: 'validating',
  FAILED: 'failed',
} as const;
export type FirmwareUpdateStatus = (typeof FirmwareUpdateStatus)[keyof typeof FirmwareUpdateStatus];

/** States that a scene compares when it is restored. */
export const supportedDeviceGroupStates = ['onoff', 'saturation', 'level', 'hue'] as const;

/** What device rules can switch. */
export const supportedDeviceRuleEngineActions = ['onoff', 'state'] as const;
export const supportedDeviceRuleEngineState = ['lock', 'onoff', 'output1'] as const;
