/** What a door or window sensor guards, in the order in which its settings offer them. */
export const DoorAndWindowSensorsConnectedDeviceType = {
  Door: 'DOOR',
  Window: 'WINDOW',
  Refrigerator: 'REFRIGERATOR',
  Freezer: 'FREEZER',
  Armory: 'ARMORY',
  MedicineCabinet: 'MEDICINE_CABINET',
  Other: 'OTHER',
} as const;
export type DoorAndWindowSensorsConnectedDeviceType =
  (typeof DoorAndWindowSensorsConnectedDeviceType)[keyof typeof DoorAndWindowSensorsConnectedDeviceType];

/** What a smart plug powers, in the order in which its settings offer them. */
export const SmartplugConnectedDeviceTypes = {
  Refrigerator: 'Refrigerator',
  Freezer: 'Freezer',
  Other: 'Other',
} as const;
export type SmartplugConnectedDeviceTypes =
  (typeof SmartplugConnectedDeviceTypes)[keyof typeof SmartplugConnectedDeviceTypes];

/** The alarm zone of an IO module's input. A disabled one is no zone. */
export const IomoduleInputIasActivation = {
  Disabled: 'Disabled',
  MotionSensor: 'MotionSensor',
  ContactSwitch: 'ContactSwitch',
  FireSensor: 'FireSensor',
  WaterSensor: 'WaterSensor',
  GasSensor: 'GasSensor',
  PersonalEmergencyDevice: 'PersonalEmergencyDevice',
  VibrationMovementSensor: 'VibrationMovementSensor',
  GlassBreakSensor: 'GlassBreakSensor',
  SecurityRepeater: 'SecurityRepeater',
  MS0_AlarmStatus: 'MS0_AlarmStatus',
  MS1_Technical1: 'MS1_Technical1',
  MS2_Technical2: 'MS2_Technical2',
  MS3_Sabotage: 'MS3_Sabotage',
  MS4_ACFault: 'MS4_ACFault',
  MS5_LowBattery: 'MS5_LowBattery',
} as const;
export type IomoduleInputIasActivation = (typeof IomoduleInputIasActivation)[keyof typeof IomoduleInputIasActivation];

/** Decides the colour of a device's icon. */
export const DeviceStatus = {
  OFFLINE: 'OFFLINE',
  ONLINE: 'ONLINE',
  PENDING: 'PENDING',
} as const;
export type DeviceStatus = (typeof DeviceStatus)[keyof typeof DeviceStatus];
