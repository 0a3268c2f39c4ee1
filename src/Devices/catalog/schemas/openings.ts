import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

const windowSensor = {
  icon: DeviceIcon.WINDOW_SENSOR,
  category: DeviceCategory.SECURITY,
  widget: 'WindowSensor',
  settingsScreenRouteName: 'SettingsWithReactions',
  isConfigurableForAlarmMode: true,
} as const;

/** Sensors on doors and windows. */
export const openings: DeviceSchemas = {
  [DeviceModel.WISZB120_WINDOW_SENSOR_DEVELCO]: {
    ...windowSensor,
    i18nKey: 'develcoWindowSensor',
    image: 'develco-window-sensor/image.png',
    screen: 'WindowSensor',
    pairingInstruction: 'pairingInstructions.develcoWindowSensor',
    installationGuide: 'installationGuides.develcoWindowSensor',
    hasQRCode: true,
    variants: [
      { modelId: DeviceModel.WISZB120_WINDOW_SENSOR_FRIENT, i18nKey: 'frientEntrySensorPro', isDuplicate: true },
      { modelId: DeviceModel.WISZB121_WINDOW_SENSOR_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.WISZB121_WINDOW_SENSOR_FRIENT, i18nKey: 'frientEntrySensor', isDuplicate: true },
      { modelId: DeviceModel.WISZB130_WINDOW_SENSOR_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.WISZB130_WINDOW_SENSOR_FRIENT },
      { modelId: DeviceModel.WISZB131_WINDOW_SENSOR_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.WISZB131_WINDOW_SENSOR_FRIENT, isDuplicate: true },
      { modelId: DeviceModel.WISZB132_WINDOW_ALARM_SENSOR_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.WISZB132_WINDOW_ALARM_SENSOR_FRIENT, isDuplicate: true },
      { modelId: DeviceModel.WISZB138_ALARM_ENTRY_SENSOR_FRIENT, isDuplicate: true },
    ],
  },
  [DeviceModel.DC00000302TC_DOOR_CONTACT_CLIMAX]: {
    ...windowSensor,
    i18nKey: 'climaxDoorContact',
    image: 'climax-door-contact/image.jpg',
    screen: 'ClimaxDoorContact',
    envWhitelist: [Env.PELMORA, Env.QV, Env.SUVREL, Env.DRENFAL, Env.VARNIK],
    variants: [{ modelId: DeviceModel.DC00000312TC_DOOR_CONTACT_CLIMAX, isDuplicate: true }],
  },
};
