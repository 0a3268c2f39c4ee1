// Of a model's record in `models/`, the app reads only the type and the vendor. Nothing reads its features and extras: what
// a screen offers is in `schemas/`.
import type { DeviceAccessMethodType } from '#/core/enums';
import type { DeviceVendor } from './vendors';

type ParamDefinition = {
  type: 'boolean' | 'number' | 'string';
  validationType?: 'range';
  min?: number;
  max?: number;
  optional?: true;
};
export type ActionDefinition = {
  params: Readonly<Record<string, ParamDefinition>>;
  /** Not offered to users; sent only by the app or the backend. */
  private: boolean;
  /** The action that this one is an alias of, as "feature.action". */
  virtual?: string;
};
export type FeatureDefinition = {
  actions: Readonly<Record<string, ActionDefinition>>;
  states: readonly string[];
};
/** A device type's capabilities: the actions it accepts and the states it reports. */
export type FeatureSchema = Readonly<Record<string, FeatureDefinition>>;

type InitFeatureState = { group: string; key: string; value: number | boolean };
export type ModelExtras = {
  accessMethodType?: readonly DeviceAccessMethodType[];
  initFeatureStates?: readonly InitFeatureState[];
};
/** The first "*" in the identifier is a wildcard. */
type ModelRow = readonly [
  id: string,
  modelIdentifier: string,
  name: string,
  vendor: DeviceVendor,
  extras?: ModelExtras,
];
export type DeviceTypeDefinition = { features: FeatureSchema; models: readonly ModelRow[] };

const action = (value?: ParamDefinition, isPrivate = false): ActionDefinition => ({
  params: value ? { value } : {},
  private: isPrivate,
});
export const takes = {
  nothing: action(),
  boolean: action({ type: 'boolean' }),
  number: action({ type: 'number' }),
  text: action({ type: 'string' }),
  from: (min: number, max: number) => action({ type: 'number', validationType: 'range', min, max }),
};
export const hidden = {
  boolean: action({ type: 'boolean' }, true),
  number: action({ type: 'number' }, true),
  text: action({ type: 'string' }, true),
};

/** A read-only feature. */
export const reports = (...states: string[]): FeatureDefinition => ({ actions: {}, states });
export const diagnostic = reports('networklinkstrength', 'networklinkaddress');
export const temperature = reports('temperature');
