// Builds devices with every feature and state of their type.
import { createHash } from 'node:crypto';
import catalog from '../data/devices.json';
import type { Fields } from '../router';
import { ago, type Device, type Features } from './state';

/**
 * One entry of the catalog. Its `type` selects the features, and `newDevice` turns the entry into
 * a device.
 */
export type Model = {
  id: string;
  /** The key by which the demo homes refer to the model. */
  key?: string;
  type: string;
  name: string;
  vendor: string;
  access?: string[];
  /**
   * Values that `reported` writes over the defaults of the type. An entry whose `group` is not a
   * feature of the type is ignored.
   */
  states?: { group: string; key: string; value: unknown }[];
  /** Represents its device type: other models of the type differ only in name and plug. */
  kind?: boolean;
};
/**
 * The names of the actions that a feature accepts and of the states that it reports. Groups find
 * the feature for an action through `actions`.
 */
export type Feature = { actions: string[]; states: string[] };

export const models: Model[] = catalog.models;
const types: Record<string, Record<string, Feature>> = catalog.types;
/**
 * An unknown type yields an empty object, so such a device gets no features instead of causing an
 * error.
 */
export const featuresOf = (type: string) => types[type] ?? {};
/**
 * Accepts either identifier and returns the first match, or undefined, which callers have to
 * handle before they install anything.
 */
export const modelOf = (idOrKey: string) => models.find(({ id, key }) => id === idOrKey || key === idOrKey);

/**
 * Types in this list or the next become alarm devices and take part in the alarm profiles; all
 * other types stay out of them.
 */
const zones = ['motion', 'motionIrp', 'window', 'door', 'windowAlarm', 'windowFrient', 'vibrationsensor'];
const technicalZones = ['heatsmoke', 'smoke', 'flood', 'iomodule'];
export const isLock = ({ type }: { type: string }) =>
  ['yaledoorman', 'danalock', 'grovant', 'grovantcode', 'idlock', 'grovantfinger'].includes(type);
/** Other locks need a door code to unlock only if their settings say so. */
export const alwaysNeedsCode = ({ type }: { type: string }) => type === 'yaledoorman';
/**
 * Matches any part of the type, so `smartplug` counts as a plug. The dashboard uses this test too,
 * to find powered devices.
 */
export const canJoinGroup = ({ type }: { type: string }) => /plug|bulb|dimmer/.test(type);

/** Default values by state name; any other state defaults to false. */
const defaults: Record<string, unknown> = {
  demand: 0,
  summationdelivered: 1_234_500,
  summationreceived: 0,
  consumptionsince: 1_226_100,
  autooff: 0,
  networklinkstrength: 82,
  networklinkrssi: -61,
  networklinkaddress: '0015BC001B000001',
  internaltemperature: 31,
  acfrequency: 50,
  voltage: 3,
  current: 1.2,
  activepower: 420,
  temperature: 21.4,
  humidity: 43,
  tolerancehumidity: 2,
  level: 80,
  colortemperature: 370,
  colorx: 0.45,
  colory: 0.41,
  hue: 32,
  saturation: 60,
  percentage: 86,
  quantity: 4,
  size: 3,
  ratedvoltage: 1.5,
  sensitivitylevel: 2,
  conflevel: 2,
  mf406: true,
  mf415: true,
  dc: true,
  usb: false,
  highthreshold: 2300,
  lowthreshold: 5,
  lowperiods: 10,
  voc: 120,
  minvoc: 0,
  maxvoc: 60_000,
  resolutionvoc: 1,
  exposurelimit: 2200,
  recommendation: 'Good',
  soundvolume: 1,
  autorelocktime: 7,
  lockmode: 1,
  language: 'en',
  LocalTemperature: 21.5,
  OccupiedHeatingSetpoint: 22,
  OccupiedCoolingSetpoint: 26,
  AbsMinHeatSetpointLimit: 5,
  AbsMaxHeatSetpointLimit: 35,
  ControlSequenceOfOperation: 2,
  SystemMode: 4,
  ontime: 0,
  offwaittime: 0,
  confontime: 0,
  confoffwaittime: 0,
  iasactivation: 'Disabled',
  currentscene: 0,
  currentgroup: 0,
};
/** Overrides by "feature.state". */
const special: Record<string, unknown> = {
  'smartplug.voltage': 231,
  'metering.voltage': 231,
  'metering.demand': 2350,
  'lock.state': true,
  'voc.level': 'Good',
};
/** Thermostats report these in hundredths of a degree. */
const hundredths = ['LocalTemperature', 'OccupiedHeatingSetpoint', 'OccupiedCoolingSetpoint'];

/**
 * The most specific value wins: first the plug below, then `special`, then `defaults`, then false.
 * For example, `voltage` is 231 under `metering` but 3 under a feature without an override.
 */
function defaultValue(type: string, feature: string, state: string) {
  // This plug has no switch, so it always draws power.
  if (type === 'dovral' && state === 'demand') return 42;
  // `??` rather than `||` keeps defaults such as 0 and the empty values from being passed over.
  const value = special[`${feature}.${state}`] ?? defaults[state] ?? false;
  // Scales only the listed thermostat states: 21.5 degrees is reported as 2150, and a heating
  // setpoint of 22 as 2200. The same states on another type stay in degrees.
  return type === 'thermostat' && hundredths.includes(state) && typeof value === 'number' ? value * 100 : value;
}

/**
 * Works in two passes: every state of the type gets a default, then the model's own values replace
 * some of them. All share one timestamp, 20 minutes back.
 */
function reported({ type, states = [] }: Model): Features {
  const lastUpdated = ago(20);
  const features: Features = {};
  for (const [feature, { states: names }] of Object.entries(featuresOf(type))) {
    const values = names.map((name) => [name, { value: defaultValue(type, feature, name), lastUpdated }]);
    features[feature] = { states: Object.fromEntries(values) };
  }
  // Must follow the first pass, which creates the features that this one looks up. A key that the
  // feature does not have yet is added.
  for (const { group, key, value } of states) {
    const feature = features[group];
    if (feature) feature.states[key] = { value, lastUpdated };
  }
  return features;
}

/**
 * IO modules start with an empty `iomodule` object, locks with a full set of lock settings, and
 * other devices with none.
 */
function settingsOf({ type }: Model): Fields {
  if (type === 'iomodule') return { iomodule: {} };
  if (!isLock({ type })) return {};
  return {
    language: 'en',
    volume: 'low',
    hingemode: false,
    autolock: true,
    awayMode: false,
    autorelock: true,
    pinRequiredUnlockRemote: false,
    masterpinmode: false,
  };
}

/** A stable 16-digit serial number derived from the id. */
export const serialNumber = (id: string) =>
  `0015BC${createHash('sha1').update(id).digest('hex').slice(0, 10).toUpperCase()}`;

export type Place = { rootLocationId: string; locationId: string; gatewayId: string };
/**
 * `own` is spread last and only at the top level, so a nested object such as `settings` or
 * `features` in it replaces the built one and is not merged with it.
 */
export function newDevice(id: string, model: Model, place: Place, own: Partial<Device> = {}): Device {
  const inProfiles = zones.includes(model.type);
  // Decides the profile flags below. A `window` sensor is in all three profiles; a `motion` sensor
  // is in the away profile only, since types that start with "motion" are taken out of night and
  // stay; a plug is in none.
  const isAlarmDevice = inProfiles || technicalZones.includes(model.type);
  return {
    id,
    modelId: model.id,
    modelVendor: model.vendor,
    type: model.type,
    name: model.name,
    manualName: false,
    serialNumber: serialNumber(id),
    ...place,
    networkLinkDeviceId: null,
    createdAt: ago(60 * 24 * 30),
    online: true,
    isAlarmDevice,
    alarmProfileAway: isAlarmDevice,
    alarmProfileNight: isAlarmDevice && !model.type.startsWith('motion'),
    alarmProfileStay: isAlarmDevice && !model.type.startsWith('motion'),
    alarmReactionAway: 'NORMAL',
    alarmReactionNight: 'NORMAL',
    alarmReactionStay: 'NORMAL',
    amsService: false,
    configProgressPercentage: 100,
    settings: settingsOf(model),
    features: reported(model),
    history: [],
    ...own,
  };
}

/** A device as access management lists it. */
export const showBindable = ({ id, modelId, name, manualName, locationId, rootLocationId, settings }: Device) => {
  // The access methods are not stored on the device but looked up by its model. An unknown model,
  // or one without any, gives an empty list.
  const accessMethodType = modelOf(modelId)?.access ?? [];
  return { id, modelId, name, manualName, locationId, rootLocationId, settings, accessMethodType };
};
