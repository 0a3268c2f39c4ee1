import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

const motionSensor = {
  icon: DeviceIcon.MOTION_SENSOR,
  category: DeviceCategory.SECURITY,
  screen: 'MotionSensor',
  widget: 'MotionSensor',
  hasQRCode: true,
  isConfigurableForAlarmMode: true,
} as const;

/** Motion sensors. */
export const motion: DeviceSchemas = {
  [DeviceModel.MOSZB130_MOTION_SENSOR_DEVELCO]: {
    ...motionSensor,
    i18nKey: 'develcoMotionSensor',
    image: 'develco-motion-sensor/image.png',
    settingsScreenRouteName: 'SettingsWithReactions',
    pairingInstruction: 'pairingInstructions.develcoMotionSensor',
    installationGuide: 'installationGuides.develcoMotionSensor',
    envBlacklist: [Env.ZIBB],
    variants: [{ modelId: DeviceModel.MOSZB151_MOTION_SENSOR_FULL_DEVELCO, isDuplicate: true }],
  },
  [DeviceModel.MOSZB140_MOTION_SENSOR_MINI_DEVELCO]: {
    ...motionSensor,
    i18nKey: 'develcoMotionSensorMini',
    image: 'develco-motion-sensor/image.png',
    settingsScreenRouteName: 'SettingsWithReactions',
    pairingInstruction: 'pairingInstructions.develcoMotionSensor',
    installationGuide: 'installationGuides.develcoMotionSensor',
    variants: [{ modelId: DeviceModel.MOSZB141_MOTION_SENSOR_MINI_DEVELCO, isDuplicate: true }],
  },
  [DeviceModel.MOSZB140_MOTION_SENSOR_MINI_FRIENT]: {
    ...motionSensor,
    i18nKey: 'frientMotionSensor',
    image: 'develco-motion-sensor/image.png',
    settingsScreenRouteName: 'SettingsWithReactions',
    pairingInstruction: 'pairingInstructions.develcoMotionSensor',
    installationGuide: 'installationGuides.develcoMotionSensor',
    variants: [
      { modelId: DeviceModel.MOSZB141_MOTION_SENSOR_MINI_FRIENT, isDuplicate: true },
      { modelId: DeviceModel.MOSZB150_MOTION_SENSOR_BASIC_FRIENT, isDuplicate: true },
      { modelId: DeviceModel.MOSZB151_MOTION_SENSOR_FULL_FRIENT, isDuplicate: true },
    ],
  },
  [DeviceModel.MOSZB153_MOTION_SENSOR_PET_DEVELCO]: {
    ...motionSensor,
    i18nKey: 'petMotionSensorDevelco',
    image: 'pet-motion-sensor/image.png',
    settingsScreenRouteName: 'PETMotionSensor',
    pairingInstruction: 'pairingInstructions.petMotionSensor',
    installationGuide: 'installationGuides.petMotionSensor',
    envBlacklist: [Env.ZIBB],
    variants: [
      { modelId: DeviceModel.MOSZB153_MOTION_SENSOR_PET_FRIENT },
      { modelId: DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_FRIENT, isDuplicate: true },
      { modelId: DeviceModel.MOSZB156_ALARM_MOTION_SENSOR_FRIENT, isDuplicate: true },
    ],
  },
  [DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX]: {
    i18nKey: 'climaxPetImmuneSensor',
    image: 'climax_motion_irp/image.png',
    icon: DeviceIcon.MOTION_SENSOR,
    category: DeviceCategory.SECURITY,
    screen: 'MotionIRP',
    widget: 'PetImmuneSensor',
    settingsScreenRouteName: 'SettingsWithReactions',
    pairingInstruction: 'pairingInstructions.climaxPetImmuneSensor',
    installationGuide: 'installationGuides.climaxPetImmuneSensor',
    envBlacklist: [Env.WENLO, Env.KETORIN, Env.OLSVANE, Env.ZIBB, Env.GROVANT, Env.HIVERD],
    isConfigurableForAlarmMode: true,
  },
};
