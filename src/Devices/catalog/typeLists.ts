// Only `doorlockTypes`, `motionTypes` and `windowTypes` have an effect. Nothing reads the other lists: what a model can do
// is in `schemas/`.
import { DeviceModel } from './deviceModel';
import type { DeviceType } from './models';

/** The types that count as door locks, the IO module among them. */
export const DoorlockTypes = {
  YALE: 'yaledoorman',
  DANALOCK: 'danalock',
  GROVANT: 'grovant',
  GROVANTCODE: 'grovantcode',
  IDLOCK: 'idlock',
  GROVANTFINGER: 'grovantfinger',
  IOMODULE: 'iomodule',
} as const;
export type DoorlockTypes = (typeof DoorlockTypes)[keyof typeof DoorlockTypes];

export const doorlockTypes: readonly DeviceType[] = Object.values(DoorlockTypes);
export const doorlockWithTagTypes: readonly DeviceType[] = ['yaledoorman', 'grovantcode', 'grovantfinger', 'idlock'];
export const doorlockWithScanTagTypes: readonly DeviceType[] = ['grovantcode', 'grovantfinger', 'idlock'];
export const demandDeviceTypes: readonly DeviceType[] = ['eminorwegianhan', 'smartplug'];
export const securityDeviceTypes: readonly DeviceType[] = [
  'motion',
  'motionIrp',
  'window',
  'door',
  'windowAlarm',
  'windowFrient',
];
export const alarmZoneDeviceTypes: readonly DeviceType[] = [
  ...securityDeviceTypes,
  'heatsmoke',
  'smoke',
  'flood',
  'iomodule',
];
export const allowArmingTypes: readonly DeviceType[] = [...securityDeviceTypes, 'iomodule'];
export const changeableTypeAlarmTypes: readonly DeviceType[] = ['iomodule'];
export const motionTypes: readonly DeviceType[] = ['motion', 'motionIrp'];
export const windowTypes: readonly DeviceType[] = ['window', 'door', 'windowAlarm', 'windowFrient'];
export const airqualityTypes: readonly DeviceType[] = ['airquality'];
export const assistanceAlarmTypes: readonly DeviceType[] = ['panicbutton'];
export const panicAlarmTypes: readonly DeviceType[] = [];
export const bulbTypes: readonly DeviceType[] = ['bulb', 'colorbulb', 'temperaturebulb', 'ikeacolorbulb'];
export const dimmerTypes: readonly DeviceType[] = ['dimmer'];

export const devicesWithAccessTypeIds: readonly string[] = [
  DeviceModel.ID_LOCK,
  DeviceModel.YALE_DOORMAN,
  DeviceModel.YALE_DOORMAN_YMZB100,
  DeviceModel.YALE_DOORMAN_L3,
  DeviceModel.YALE_DOORMAN_L3_NO_LOCK_MODULE,
  DeviceModel.GROVANT_CODE_V2_CALBROK,
  DeviceModel.GROVANT_CODE_TOUCH,
  DeviceModel.TESSVOLD_TOUCH,
  DeviceModel.TESSVOLD_CODE,
  DeviceModel.TESSVOLD_INDOOR,
  DeviceModel.TESSVOLD_ENTRANCE,
  DeviceModel.GROVANT_FINGER_TOUCH,
  DeviceModel.TESSVOLD_TOUCH_PRO,
  DeviceModel.DIOZB110_IO_MODULE_DEVELCO,
  DeviceModel.IOMZB110_IO_MODULE_DEVELCO,
  '867e15d1-c84d-4bdf-950f-b3075db6b117',
  DeviceModel.IOMZB110_IO_MODULE_FRIENT,
];
export const skipBatteryLowPushForDeviceModels: readonly string[] = [
  DeviceModel.MOSZB153_MOTION_SENSOR_PET_DEVELCO,
  DeviceModel.MOSZB153_MOTION_SENSOR_PET_FRIENT,
  DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_DEVELCO,
  DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_FRIENT,
  DeviceModel.MOSZB156_ALARM_MOTION_SENSOR_FRIENT,
];
export const skipConfigProgressForDeviceModels: readonly string[] = [
  DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO,
  DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_FRIENT,
  DeviceModel.SPLZB132_SMART_PLUG_MINI_FRENCH_DEVELCO,
  DeviceModel.SPLZB132_SMART_PLUG_MINI_FRENCH_FRIENT,
  DeviceModel.SPLZB134_SMART_PLUG_MINI_UK_DEVELCO,
  DeviceModel.SPLZB134_SMART_PLUG_MINI_UK_FRIENT,
  DeviceModel.SPLZB137_SMART_PLUG_MINI_DK_DEVELCO,
  DeviceModel.SPLZB137_SMART_PLUG_MINI_DK_FRIENT,
  DeviceModel.SMRZB143_SMART_CABLE_DEVELCO,
  DeviceModel.SMRZB143_SMART_CABLE_FRIENT,
  DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_DEVELCO,
  DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_FRIENT,
  DeviceModel.SMSZB120_SMOKE_SENSOR_DEVELCO,
  DeviceModel.SMSZB120_SMOKE_SENSOR_FRIENT,
  DeviceModel.HESZB120_HEAT_SENSOR_DEVELCO,
  DeviceModel.HESZB120_HEAT_SENSOR_FRIENT,
  DeviceModel.SMOKE_SENSOR_FIREANGEL,
  DeviceModel.MOSZB130_MOTION_SENSOR_DEVELCO,
  '3b415f79-651f-4360-b076-e1b04d2828ac',
  DeviceModel.MOSZB140_MOTION_SENSOR_MINI_DEVELCO,
  DeviceModel.MOSZB140_MOTION_SENSOR_MINI_FRIENT,
  DeviceModel.MOSZB141_MOTION_SENSOR_MINI_DEVELCO,
  DeviceModel.MOSZB141_MOTION_SENSOR_MINI_FRIENT,
  DeviceModel.MOSZB151_MOTION_SENSOR_FULL_FRIENT,
  DeviceModel.MOSZB150_MOTION_SENSOR_BASIC_FRIENT,
  DeviceModel.MOSZB151_MOTION_SENSOR_FULL_DEVELCO,
  DeviceModel.MOSZB153_MOTION_SENSOR_PET_DEVELCO,
  DeviceModel.MOSZB153_MOTION_SENSOR_PET_FRIENT,
  DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_DEVELCO,
  DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_FRIENT,
  DeviceModel.MOSZB156_ALARM_MOTION_SENSOR_FRIENT,
  DeviceModel.WISZB120_WINDOW_SENSOR_DEVELCO,
  DeviceModel.WISZB120_WINDOW_SENSOR_FRIENT,
  DeviceModel.WISZB121_WINDOW_SENSOR_DEVELCO,
  DeviceModel.WISZB121_WINDOW_SENSOR_FRIENT,
  DeviceModel.WISZB130_WINDOW_SENSOR_DEVELCO,
  DeviceModel.WISZB130_WINDOW_SENSOR_FRIENT,
  DeviceModel.WISZB131_WINDOW_SENSOR_FRIENT,
  DeviceModel.WISZB131_WINDOW_SENSOR_DEVELCO,
  DeviceModel.WISZB132_WINDOW_ALARM_SENSOR_FRIENT,
  DeviceModel.WISZB132_WINDOW_ALARM_SENSOR_DEVELCO,
  DeviceModel.WISZB138_ALARM_ENTRY_SENSOR_FRIENT,
  DeviceModel.FLSZB110_WATER_LEAK_SENSOR_DEVELCO,
  DeviceModel.FLSZB110_WATER_LEAK_SENSOR_FRIENT,
  DeviceModel.SIRZB110_SMART_SIREN_DEVELCO,
  DeviceModel.SIRZB110_SMART_SIREN_FRIENT,
  DeviceModel.SIRZB112_ALARM_SIREN_FRIENT,
  DeviceModel.KEPZB110_KEYPAD_DEVELCO,
  DeviceModel.KEPZB112_ALARM_KEYPAD_FRIENT,
  DeviceModel.HMSZB110_HUMIDITY_SENSOR_DEVELCO,
  DeviceModel.HMSZB110_HUMIDITY_SENSOR_FRIENT,
  DeviceModel.EMIZB132_EMI_NORWEGIAN_HAN_DEVELCO,
  DeviceModel.EMIZB132_EMI_NORWEGIAN_HAN_FRIENT,
  DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_DEVELCO,
  DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_FRIENT,
  DeviceModel.ELKO_THERMOSTAT,
  DeviceModel.PBTZB110_PANIC_BUTTON_DEVELCO,
  DeviceModel.PBTZB110_PANIC_BUTTON_FRIENT,
  DeviceModel.MULTI_BUTTON_DEVELCO,
  DeviceModel.SBTZB110_SMART_BUTTON_DEVELCO,
  DeviceModel.SBTZB110_SMART_BUTTON_FRIENT,
  DeviceModel.MBTZB110_SMART_BUTTON_DEVELCO,
  DeviceModel.MBTZB110_SMART_BUTTON_FRIENT,
  // One digit shorter than the intended keypad's id, so that keypad is not in this list.
  'd16a49dc-9ed4-49f0-a1f1-246eeec2f364',
];

/** Gateways that have a battery. */
export const gatewayModelsWithBattery: readonly string[] = ['VX40', 'VX41', 'VX43', 'VX46', 'LA47'];
