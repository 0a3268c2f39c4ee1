import type { DeviceAccessMethodType } from '#/core/enums';
import { tableOf } from '#/core/utils/records';
import { DeviceModel } from './deviceModel';
import type { DeviceTypeDefinition, FeatureSchema, ModelExtras } from './features';
import { type DeviceType, deviceTypes } from './models';
import { devicesWithAccessTypeIds, doorlockTypes } from './typeLists';
import type { DeviceVendor } from './vendors';

export type DeviceModelRecord = ModelExtras & {
  id: string;
  driver: 'develco';
  name: string;
  vendor: DeviceVendor;
  modelIdentifier: string;
  type: DeviceType;
  features: FeatureSchema;
};

const modelsOf = ([type, { features, models }]: [string, DeviceTypeDefinition]): DeviceModelRecord[] =>
  models.map(([id, modelIdentifier, name, vendor, extras]) => ({
    id,
    driver: 'develco',
    name,
    vendor,
    modelIdentifier,
    type: type as DeviceType,
    features,
    ...extras,
  }));

/** Every model, in the order of the types. */
export const deviceModels: readonly DeviceModelRecord[] = Object.entries(deviceTypes).flatMap(modelsOf);

/** For a duplicated id the last record wins. */
export const deviceModelsById: Readonly<Record<string, DeviceModelRecord | undefined>> = tableOf(
  deviceModels.map((model) => [model.id, model]),
);

/** Finds the model for a reported vendor and identifier. Patterns are unanchored; the first match wins. */
export const getModelId = (vendor: string, identifier: string) =>
  deviceModels.find(
    (model) => model.vendor === vendor && new RegExp(model.modelIdentifier.replace('*', '.*')).test(identifier),
  )?.id;

const typeOf = (modelId: string) => deviceModelsById[modelId]?.type;

/** By type: an IO module counts as a lock here. Screens ask the catalog entry's `isDoorLockDevice`. */
export const deviceIsDoorlock = (modelId: string) => doorlockTypes.some((type) => type === typeOf(modelId));
export const isIOModule = (modelId: string) => typeOf(modelId) === 'iomodule';
export const isDovral = (modelId: string) => modelId === DeviceModel.VKRX110_SMART_PLUG_DOVRAL;
export const hasLockModeSettings = (modelId: string) => modelId === DeviceModel.ID_LOCK;
export const isDeviceSupportAccessType = (modelId: string) => devicesWithAccessTypeIds.includes(modelId);

export const getMethodAccessTypes = (modelId: string): readonly DeviceAccessMethodType[] =>
  deviceModels.find((model) => model.id === modelId && model.accessMethodType)?.accessMethodType ?? [];

/** Whether the model has one of the named features. */
export const modelHasAlarm = (modelId: string, features: readonly string[]) =>
  deviceModels.some((model) => model.id === modelId && features.some((feature) => feature in model.features));
