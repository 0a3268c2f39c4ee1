import { expect, test } from 'vitest';
import { devicePictures } from '#/assets/devices';
import { IconFontGlyphTable } from '#/components/Icon/glyphs';
import { Env, editionConfig } from '#/core/config';
import { formatMessage, setLocale, translator } from '#/core/i18n';
import { getDeviceName } from '#/core/utils/formatters/devices';
import {
  assembleCatalog,
  DeviceModel,
  DeviceVendor,
  deviceCatalog,
  deviceIsDoorlock,
  deviceModelsById,
  getMethodAccessTypes,
  getModelId,
  modelHasAlarm,
} from '.';

const catalogOf = (env: Env) => assembleCatalog(editionConfig(env, 'ios'));

test('the catalog loads before the translations, and only device and outlet names follow a language change', async () => {
  const smokeAlarm = () => deviceCatalog[DeviceModel.SMSZB120_SMOKE_SENSOR_FRIENT];
  expect(smokeAlarm()?.widget).toBe('DevelcoTemperatureSensor');

  await setLocale('en-GB');
  const unknown = deviceCatalog[DeviceModel.UNKNOWN];
  const outlets = () =>
    deviceCatalog[DeviceModel.NAMRON_EXTENSION_CORD]?.ruleEngineActions?.map(
      ({ name }) => name && formatMessage(name.key, name),
    );
  expect([unknown?.getDisplayName(), unknown?.vendorDisplayName]).toEqual(['Unknown device', 'Unknown manufacturer']);
  expect(outlets()).toEqual(['Outlet 1', 'Outlet 2', 'Outlet 3', 'Outlet 4', 'Outlet 5 (USB)']);

  await setLocale('nb-NO');
  expect(unknown?.getDisplayName()).toBe('Ukjent enhet');
  // A device without a name is shown by its model's name.
  expect(getDeviceName('Smoke Alarm', DeviceModel.SMSZB120_SMOKE_SENSOR_FRIENT)).toBe('Røyksensor');
  expect(deviceCatalog[DeviceModel.UNKNOWN]?.vendorDisplayName).toBe('Unknown manufacturer');
  expect(outlets()?.[0]).not.toBe('Outlet 1');
  await setLocale('en');
});

test.each([
  [Env.VARNIK, 110],
  [Env.PELMORA, 116],
  [Env.QV, 116],
  [Env.DRENFAL, 111],
  [Env.SUVREL, 111],
  [Env.BROSTAL, 81],
  [Env.WENLO, 83],
  [Env.AMBREVIK, 102],
  [Env.KETORIN, 89],
  [Env.OLSVANE, 102],
  [Env.ZIBB, 28],
  [Env.USTREL, 96],
  [Env.GROVANT, 88],
  [Env.HIVERD, 62],
])('%s offers %i models, each with its icon, picture and texts', (env, count) => {
  const models = Object.entries(catalogOf(env));
  const faults = models.flatMap(([id, entry]) => {
    if (!entry) return [id];
    const keys = [
      `devices.${entry.i18nKey}.displayName`,
      ...(entry.additionalSettingFields ?? []).flatMap(({ label, items }) => [
        label,
        ...items.map((item) => item.label),
      ]),
    ];
    return [
      ...keys.filter((key) => !translator.exists(key)),
      ...(entry.vendorDisplayName.startsWith('devices.') ? [entry.vendorDisplayName] : []),
      ...(id === DeviceModel.UNKNOWN || entry.vendor ? [] : [`${id}: vendor, from a row in models/`]),
      ...(id === DeviceModel.UNKNOWN || (entry.icon && entry.icon in IconFontGlyphTable) ? [] : [`${id}: icon`]),
      ...(id === DeviceModel.UNKNOWN || (entry.image && devicePictures[entry.image]) ? [] : [`${id}: ${entry.image}`]),
    ];
  });
  expect(faults).toEqual([]);
  expect(models).toHaveLength(count);
});

test('an entry merges model, schema and variant in that order, and follows the edition', async () => {
  await setLocale('en');
  const varnik = catalogOf(Env.VARNIK);
  const hiverd = catalogOf(Env.HIVERD);
  const grovant = catalogOf(Env.GROVANT);
  expect(varnik[DeviceModel.SMSZB120_SMOKE_SENSOR_FRIENT]).toMatchObject({
    i18nKey: 'frientSmokeSensor',
    vendorDisplayName: 'frient',
    name: 'Intelligent Smoke Alarm',
    screen: 'HeatSmokeSensor',
  });
  // The second lock's vendor comes from its record, not from the schema.
  expect(varnik[DeviceModel.GROVANT_CODE_V2_CALBROK]?.vendorDisplayName).toBe('Grovant');
  expect(varnik[DeviceModel.GROVANT_CODE_V2_DATEK]?.vendorDisplayName).toBe('Calbrok Products');
  expect(grovant['tessvold-code-grovant']).toMatchObject({ vendorDisplayName: 'Grovant', type: 'grovantcode' });
  expect(grovant[DeviceModel.DANALOCK]).toBeUndefined();

  const windowSensor = DeviceModel.WISZB121_WINDOW_SENSOR_FRIENT;
  expect(varnik[windowSensor]?.additionalSettingFields?.[0]?.items).toHaveLength(7);
  expect(hiverd[windowSensor]?.additionalSettingFields).toBeUndefined();
  const alarmless = assembleCatalog({ ...editionConfig(Env.VARNIK, 'ios'), alarmEnabled: false });
  const settingsOf = (model: DeviceModel) =>
    [varnik, alarmless].map((catalog) => catalog[model]?.settingsScreenRouteName);
  expect(settingsOf(windowSensor)).toEqual(['SettingsWithReactions', undefined]);
  expect(settingsOf(DeviceModel.MOSZB153_MOTION_SENSOR_PET_FRIENT)).toEqual(['PETMotionSensor', 'PETMotionSensor']);
});

test.each([
  // An earlier wildcard wins over an exact match.
  [DeviceVendor.IKEA, 'TRADFRI bulb E27 WW clear 250lm', DeviceModel.IKEA_BULB_UNKNOWN_MODEL_W],
  [DeviceVendor.IKEA, 'TRADFRI bulb GU10 WW 400lm', DeviceModel.IKEA_BULB_GU10_WHITE_400_LUMEN],
  [DeviceVendor.IKEA, 'TRADFRI bulb E27 CWS opal 600lm', DeviceModel.IKEA_BULB_E27_COLOR_SPECTRUM_OPAL_600_LUMEN_2],
  // Only the first star is a wildcard, and patterns are unanchored.
  [DeviceVendor.OSRAM, 'Classic A60 RGB', '547a4a0a-8e62-416a-9c27-f85d063b9a9e'],
  [DeviceVendor.DEVELCO, 'SPLZB-1310', DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO],
  [DeviceVendor.FRIENT, 'SPLZB-131', DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_FRIENT],
  [DeviceVendor.CALBROK, 'GrovantCode903-7', DeviceModel.GROVANT_CODE_V2_CALBROK],
  [DeviceVendor.NAMRON, '5401392', DeviceModel.NAMRON_HEATING_PANEL_5401392],
  [DeviceVendor.NAMRON_BIG_LETTERS, '5401392', DeviceModel.NAMRON_HEATING_PANEL_5401392_2],
  ['FRIENT A/S', 'SPLZB-131', undefined],
  [DeviceVendor.DEVELCO, 'WISZB-137', undefined],
  [DeviceVendor.DEVELCO, '', undefined],
])('a device of "%s" that reports "%s" is model %s', (vendor, identifier, model) => {
  expect(getModelId(vendor, identifier)).toBe(model);
});

test('lookups by model id, also where an id has several records', () => {
  expect(deviceModelsById[DeviceModel.NAMRON_HEATING_PANEL_5401392]?.type).toBe('heater');
  // A push message may name any model.
  expect([deviceModelsById.constructor, deviceCatalog.constructor]).toEqual([undefined, undefined]);
  expect(modelHasAlarm(DeviceModel.SRAC00000302TC_SIREN_CLIMAX, ['alarm'])).toBe(true);
  expect(modelHasAlarm(DeviceModel.NAMRON_DIMMER, ['alarm'])).toBe(false);
  expect(getMethodAccessTypes(DeviceModel.ID_LOCK)).toEqual(['command', 'tag', 'pin']);
  expect(['no such model', DeviceModel.DANALOCK, DeviceModel.IOMZB110_IO_MODULE_FRIENT].map(deviceIsDoorlock)).toEqual([
    false,
    true,
    true,
  ]);
});
