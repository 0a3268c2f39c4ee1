import { EditionConfig } from '#/core/config';
import { formatMessage, onLanguageChange, type Translate, translator } from '#/core/i18n';
import { provideModelNames } from '#/core/utils/modelNames';
import { type DeviceModelRecord, deviceModelsById } from './lookups';
import type { DeviceSchema, GroupState, PresentedSchema } from './schema';
import { schemas } from './schemas';
import { type AdditionalSettingField, getAdditionalSettingsFields } from './settingFields';
import { DeviceVendor, vendorI18nKey } from './vendors';

export type DeviceCatalogEntry = Partial<DeviceModelRecord> &
  PresentedSchema & {
    availableGroupStates: readonly GroupState[];
    additionalSettingFields?: readonly AdditionalSettingField[];
    /** A component hands in its own `t`, so that the name follows a switch of language. */
    getDisplayName: (t?: Translate) => string;
    /** In the language in which the app started. */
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

/** A model's schema lies over its record; a variant's record and own fields lie over both. */
function entriesOf(modelId: string, schema: DeviceSchema, edition: Edition): [string, DeviceCatalogEntry][] {
  const { variants = [], recordOf = modelId, ruleEngineActions, settingsScreenRouteName, ...own } = schema;
  const record = deviceModelsById[recordOf];
  const shared = {
    availableGroupStates: [],
    ...record,
    ...own,
    // Reactions are about the alarm: without it the general settings open.
    ...(settingsScreenRouteName &&
      (edition.alarmEnabled || settingsScreenRouteName !== 'SettingsWithReactions') && { settingsScreenRouteName }),
    ...(ruleEngineActions && {
      ruleEngineActions: ruleEngineActions.map(({ name, ...action }) =>
        name ? { ...action, name: formatMessage(name.key, { outletNumber: name.outletNumber }) } : action,
      ),
    }),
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
  Object.fromEntries(
    Object.entries(schemas).flatMap(([modelId, schema]) =>
      isOffered(schema, edition) ? entriesOf(modelId, schema, edition) : [],
    ),
  );

/** What the app knows of a device's model; nothing for a model that this edition does not offer. */
export const deviceCatalog = assembleCatalog(EditionConfig);
provideModelNames((modelId) => {
  const i18nKey = deviceCatalog[modelId]?.i18nKey;
  return i18nKey && `devices.${i18nKey}.displayName`;
});

// Texts load later than this module, yet before the first drawing: makers and sockets get their names then, for good.
if (!translator.exists('devices.vendorDisplayName.unknown')) {
  const stop = onLanguageChange(() => {
    stop();
    Object.assign(deviceCatalog, assembleCatalog(EditionConfig));
  });
}

/** All offered models with their ids. */
export const catalogEntries = () => Object.entries(deviceCatalog) as [modelId: string, entry: DeviceCatalogEntry][];
