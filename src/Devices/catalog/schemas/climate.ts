import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { DeviceVendor } from '../vendors';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

/** Water, air and heating. */
export const climate: DeviceSchemas = {
  [DeviceModel.FLSZB110_WATER_LEAK_SENSOR_DEVELCO]: {
    i18nKey: 'develcoWaterLeakSensor',
    image: 'develco-flood-alarm/image.png',
    icon: DeviceIcon.WATER_LEAK_SENSOR,
    category: DeviceCategory.LEAK,
    screen: 'FloodSensor',
    widget: 'DevelcoTemperatureSensor',
    pairingInstruction: 'pairingInstructions.develcoWaterLeakSensor',
    installationGuide: 'installationGuides.develcoWaterLeakSensor',
    hasQRCode: true,
    envBlacklist: [Env.ZIBB],
    variants: [{ modelId: DeviceModel.FLSZB110_WATER_LEAK_SENSOR_FRIENT, i18nKey: 'frientWaterLeakSensor' }],
  },
  [DeviceModel.HMSZB110_HUMIDITY_SENSOR_DEVELCO]: {
    i18nKey: 'develcoHumiditySensor',
    image: 'develco-humidity-sensor/image.png',
    icon: DeviceIcon.HUMIDITY_SENSOR,
    category: DeviceCategory.LEAK,
    screen: 'HumiditySensor',
    widget: 'HumiditySensor',
    pairingInstruction: 'pairingInstructions.develcoHumiditySensor',
    installationGuide: 'installationGuides.develcoHumiditySensor',
    hasQRCode: true,
    envBlacklist: [Env.ZIBB],
    variants: [{ modelId: DeviceModel.HMSZB110_HUMIDITY_SENSOR_FRIENT, i18nKey: 'frientHumiditySensor' }],
  },
  [DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_DEVELCO]: {
    i18nKey: 'develcoAirQualitySensor',
    image: 'develco-air-quality-sensor/image.png',
    icon: DeviceIcon.AIR_QUALITY_SENSOR,
    category: DeviceCategory.LEAK,
    screen: 'AirQualitySensor',
    widget: 'AirQualitySensor',
    pairingInstruction: 'pairingInstructions.develcoAirQualitySensor',
    installationGuide: 'installationGuides.develcoAirQualitySensor',
    hasQRCode: true,
    envBlacklist: [Env.ZIBB],
    variants: [{ modelId: DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_FRIENT }],
  },
  [DeviceModel.ELKO_THERMOSTAT]: {
    i18nKey: 'develcoElkoThermostat',
    image: 'develco-elko-thermostat/image.jpg',
    icon: DeviceIcon.ELKO_THERMOSTAT,
    category: DeviceCategory.ENERGY,
    screen: 'ElkoThermostat',
    widget: 'ElkoThermostat',
    settingsScreenRouteName: 'ElkoThermostatSettings',
    pairingInstruction: 'pairingInstructions.develcoElkoThermostat',
    installationGuide: 'installationGuides.develcoElkoThermostat',
    envBlacklist: [Env.ZIBB, Env.USTREL, Env.HIVERD],
  },
  [DeviceModel.NAMRON_HEATING_PANEL_5401392]: {
    i18nKey: 'namronHeatingPanel',
    image: 'namron-heating-panel/image.jpg',
    icon: DeviceIcon.ELKO_THERMOSTAT,
    screen: 'NamronHeatingPanel',
    widget: 'NamronHeatingPanel',
    pairingInstruction: 'pairingInstructions.namronHeatingPanel',
    installationGuide: 'installationGuides.namronHeatingPanel',
    envBlacklist: [Env.HIVERD, Env.ZIBB, Env.BROSTAL],
    ruleEngineActions: [{ state: 'onoff', feature: 'heater', action: 'onoff' }],
    variants: [
      { modelId: DeviceModel.NAMRON_HEATING_PANEL_5401393, isDuplicate: true },
      { modelId: DeviceModel.NAMRON_HEATING_PANEL_5401394, isDuplicate: true },
      { modelId: DeviceModel.NAMRON_HEATING_PANEL_5401395, isDuplicate: true },
      {
        modelId: DeviceModel.NAMRON_HEATING_PANEL_5401392_2,
        vendor: DeviceVendor.NAMRON_BIG_LETTERS,
        isDuplicate: true,
      },
      {
        modelId: DeviceModel.NAMRON_HEATING_PANEL_5401393_2,
        vendor: DeviceVendor.NAMRON_BIG_LETTERS,
        isDuplicate: true,
      },
      {
        modelId: DeviceModel.NAMRON_HEATING_PANEL_5401394_2,
        vendor: DeviceVendor.NAMRON_BIG_LETTERS,
        isDuplicate: true,
      },
      {
        modelId: DeviceModel.NAMRON_HEATING_PANEL_5401395_2,
        vendor: DeviceVendor.NAMRON_BIG_LETTERS,
        isDuplicate: true,
      },
    ],
  },
};
