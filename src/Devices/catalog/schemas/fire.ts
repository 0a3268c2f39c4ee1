/*
 * Describes how smoke and heat sensors appear in the app, one record per model family, with
 * sibling models attached as variants. The Develco entries give their Frient variant its own
 * i18nKey, so the two share a screen, widget and guides but not a name. The second FireAngel entry
 * is a full entry rather than a variant, since its picture and guides differ, and it uses recordOf
 * to point at the first one for its model record. Edition limits are set per entry: the Climax
 * detector names the editions it belongs to, while others name those to leave out, or set no
 * limit.
 */
import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

/**
 * Shares only the category, because icon, screen and widget vary between the entries: the five of
 * them use three different screens. In the entry that sets recordOf first, the spread comes second
 * and still overwrites nothing, as it brings no other field. A field added here would reach all
 * five entries unless they set it after the spread.
 */
const fireAlarm = { category: DeviceCategory.FIRE } as const;

/** Smoke and heat alarms. */
export const fire: DeviceSchemas = {
  [DeviceModel.SMSZB120_SMOKE_SENSOR_DEVELCO]: {
    ...fireAlarm,
    i18nKey: 'develcoSmokeSensor',
    image: 'develco-smoke-alarm/image.png',
    icon: DeviceIcon.SMOKE_SENSOR,
    screen: 'HeatSmokeSensor',
    widget: 'DevelcoTemperatureSensor',
    pairingInstruction: 'pairingInstructions.develcoSmokeSensor',
    installationGuide: 'installationGuides.develcoSmokeSensor',
    hasQRCode: true,
    variants: [{ modelId: DeviceModel.SMSZB120_SMOKE_SENSOR_FRIENT, i18nKey: 'frientSmokeSensor' }],
  },
  [DeviceModel.HESZB120_HEAT_SENSOR_DEVELCO]: {
    ...fireAlarm,
    i18nKey: 'develcoHeatSensor',
    image: 'develco-heat-alarm/image.png',
    icon: DeviceIcon.HEAT_SENSOR,
    screen: 'HeatSmokeSensor',
    widget: 'DevelcoTemperatureSensor',
    pairingInstruction: 'pairingInstructions.develcoHeatSensor',
    installationGuide: 'installationGuides.develcoHeatSensor',
    hasQRCode: true,
    envBlacklist: [Env.ZIBB],
    variants: [{ modelId: DeviceModel.HESZB120_HEAT_SENSOR_FRIENT, i18nKey: 'frientHeatSensor' }],
  },
  [DeviceModel.SD00000318TC_SMOKE_SENSOR_CLIMAX]: {
    ...fireAlarm,
    i18nKey: 'climaxSmokeDetector',
    image: 'climax-smoke-detector/image.jpg',
    icon: DeviceIcon.SMOKE_SENSOR,
    screen: 'ClimaxSmokeDetector',
    widget: 'PassiveAlarmDevice',
    envWhitelist: [Env.PELMORA, Env.QV, Env.SUVREL, Env.VARNIK, Env.DRENFAL],
    variants: [{ modelId: DeviceModel.SD00000302TC_SMOKE_SENSOR_CLIMAX, isDuplicate: true }],
  },
  [DeviceModel.SMOKE_SENSOR_FIREANGEL]: {
    ...fireAlarm,
    i18nKey: 'fireangelSmokeSensor',
    image: 'fireangel-smoke-sensor/image.png',
    icon: DeviceIcon.SMOKE_SENSOR,
    screen: 'PassiveBatteryDevice',
    widget: 'PassiveAlarmDevice',
    pairingInstruction: 'pairingInstructions.fireangelSmokeSensor',
    installationGuide: 'installationGuides.fireangelSmokeSensor',
    envBlacklist: [Env.AMBREVIK, Env.ZIBB],
  },
  [DeviceModel.SMOKE_SENSOR_FIREANGEL_SMF]: {
    recordOf: DeviceModel.SMOKE_SENSOR_FIREANGEL,
    ...fireAlarm,
    i18nKey: 'fireangelSmokeSensorSMF',
    image: 'fireangel-smoke-sensor/image2.png',
    icon: DeviceIcon.SMOKE_SENSOR,
    screen: 'PassiveBatteryDevice',
    widget: 'PassiveAlarmDevice',
    pairingInstruction: 'pairingInstructions.fireangelSmokeSensorSMF',
    installationGuide: 'installationGuides.fireangelSmokeSensorSMF',
    envBlacklist: [Env.AMBREVIK, Env.ZIBB],
  },
};
