import { EditionConfig } from '#/core/config';
import { formatMessage, onLanguageChange, type Translate, translator } from '#/core/i18n';
import { provideModelNames } from '#/core/utils/modelNames';
import { tableOf } from '#/core/utils/records';
import { type DeviceModelRecord, deviceModelsById } from './lookups';
import type { DeviceSchema, GroupState, PresentedSchema } from './schema';
import { schemas } from './schemas';
import { type AdditionalSettingField, getAdditionalSettingsFields } from './settingFields';
import { DeviceVendor, vendorI18nKey } from './vendors';

export type DeviceCatalogEntry = Partial<DeviceModelRecord> &
  PresentedSchema & {
    availableGroupStates: readonly GroupState[];
    additionalSettingFields?: readonly AdditionalSettingField[];
    /** Components pass their own `t`, so that the name updates when the language changes. */
    getDisplayName: (t?: Translate) => string;
    /** Translated once, in the start-up language. */
    vendorDisplayName: string;
  };
export type DeviceCatalog = Readonly<Record<string, DeviceCatalogEntry | undefined>>;

type Edition = Pick<EditionConfig, 'env' | 'alarmEnabled' | 'doorAndWindowSensorsConnectedDeviceType'>;

const isOffered = ({ envWhitelist, envBlacklist }: DeviceSchema, { env }: Edition) =>
  (!envWhitelist || envWhitelist.includes(env)) && !envBlacklist?.includes(env);

const named = <Fields extends Partial<DeviceModelRecord> & PresentedSchema>(fields: Fields) => ({
  ...fields,
  getDisplayName: (t: Translate = formatMessage) => t(`devices.${fields.i18nKey}.displayName`),
  vendorDisplayName: formatMessage(`devices.vendorDisplayName.${vendorI18nKey[fields.vendor ?? DeviceVendor.UNKNOWN]}`),
});

/** Merge order: model record, schema, then the variant's record and own fields. */
function entriesOf(modelId: string, schema: DeviceSchema, edition: Edition): [string, DeviceCatalogEntry][] {
  const { variants = [], recordOf = modelId, settingsScreenRouteName, ...own } = schema;
  const record = deviceModelsById[recordOf];
  const shared = {
    availableGroupStates: [],
    ...record,
    ...own,
    // Reactions need the alarm; editions without it open the general settings.
    ...(settingsScreenRouteName &&
      (edition.alarmEnabled || settingsScreenRouteName !== 'SettingsWithReactions') && { settingsScreenRouteName }),
    additionalSettingFields: getAdditionalSettingsFields(record?.type, edition),
  };
  return [
    [modelId, named(shared)],
    ...variants.map(({ modelId: id, ...variant }): [string, DeviceCatalogEntry] => [
      id,
      named({ ...shared, ...deviceModelsById[id], ...variant }),
    ]),
  ];
}

/** The models that an edition offers. */
export const assembleCatalog = (edition: Edition): DeviceCatalog =>
  tableOf(
    Object.entries(schemas).flatMap(([modelId, schema]) =>
      isOffered(schema, edition) ? entriesOf(modelId, schema, edition) : [],
    ),
  );

/** The catalog entry of a device's model; undefined if this edition does not offer the model. */
export const deviceCatalog = assembleCatalog(EditionConfig);
provideModelNames((modelId) => {
  const i18nKey = deviceCatalog[modelId]?.i18nKey;
  return i18nKey && `devices.${i18nKey}.displayName`;
});

// Translations load after this module but before the first render. Vendor names are resolved once, then.
if (!translator.exists('devices.vendorDisplayName.unknown')) {
  const stop = onLanguageChange(() => {
    stop();
    Object.assign(deviceCatalog, assembleCatalog(EditionConfig));
  });
}

/** All offered models with their ids. */
export const catalogEntries = () => Object.entries(deviceCatalog) as [modelId: string, entry: DeviceCatalogEntry][];
