/*
 * Reads reported states out of a device, group or gateway and turns raw readings into categories,
 * icon names and colours. The readers yield undefined when a part of the path is missing, and the
 * battery and VOC classifiers accept `unknown`, so a value from `stateValue` can go straight into
 * them and a missing one ends as the unknown category. The resulting VOC level is a key of
 * `vocStates`, which holds its colours and text keys. Nothing here keeps state between calls.
 */
import { DeviceStatus } from '#/core/enums';
import type { TextKey } from '#/core/i18n';
import { findDevice, type RootState } from '../store/rootState';
import { getLike } from './records';

/**
 * Every level is optional, so `stateOf` can walk it with optional chaining. `State` is inferred
 * from the owner passed in, which gives `stateValue` its precise value type.
 */
type WithStates<State> = { features?: Record<string, { states?: Record<string, State> } | undefined> | null };

/** One reported state of a device, group or gateway; undefined if any of them is missing. */
export const stateOf = <State>(owner: WithStates<State> | null | undefined, feature: string, name: string) =>
  owner?.features?.[feature]?.states?.[name];

/** The value of such a state. */
export const stateValue = <State extends { value?: unknown } | undefined>(
  owner: WithStates<State> | null | undefined,
  feature: string,
  name: string,
): NonNullable<State>['value'] | undefined => stateOf(owner, feature, name)?.value;

/** The values at dotted paths inside a device's features, such as "battery.states.low.value". */
export const getFeatures = (device: { features?: object } | null | undefined, paths: readonly string[] = []) =>
  paths.map((path) => getLike(device?.features, path.split('.')));

export const getDeviceModelById = (root: RootState, id: string) => findDevice(root, id)?.modelId;

export const BatteryState = { OK: 'ok', LOW: 'low', DEFECT: 'defect', UNKNOWN: 'unknown' } as const;
export type BatteryState = (typeof BatteryState)[keyof typeof BatteryState];

/**
 * A truthy `defect` wins over `low`, even when `low` is missing. Without a defect, only a real
 * boolean counts: `undefined` or the text "true" gives UNKNOWN instead of being read as low or OK.
 */
export function getBatteryState(low: unknown, defect?: unknown): BatteryState {
  if (defect) return BatteryState.DEFECT;
  if (typeof low !== 'boolean') return BatteryState.UNKNOWN;
  return low ? BatteryState.LOW : BatteryState.OK;
}

/**
 * Position n holds the icon for charges up to (n + 1) * 10, so the order matters. A charge of 41
 * rounds up to step 5 and takes index 4, "battery-50"; 0 is raised to step 1, "battery-10", and
 * anything above 90 gets "battery". NaN passes through the clamping, finds no entry and gives
 * "battery-unknown".
 */
const batteryIcons = [
  'battery-10',
  'battery-20',
  'battery-30',
  'battery-40',
  'battery-50',
  'battery-60',
  'battery-70',
  'battery-80',
  'battery-90',
  'battery',
] as const;
/** The Material icon for a charge in percent. */
export const getBatteryLevelIconName = (charge: number) =>
  batteryIcons[Math.min(Math.max(Math.ceil(charge / 10), 1), 10) - 1] ?? 'battery-unknown';

export const VOCLevel = {
  EXCELLENT: 'EXCELLENT',
  GOOD: 'GOOD',
  MODERATE: 'MODERATE',
  POOR: 'POOR',
  UNHEALTHY: 'UNHEALTHY',
  UNKNOWN: 'UNKNOWN',
} as const;
export type VOCLevel = (typeof VOCLevel)[keyof typeof VOCLevel];

/** Colours are theme names, texts are keys. */
export const vocStates = {
  EXCELLENT: {
    color: 'vocExcellent',
    label: 'screens.deviceDetails.vocStates.excellent.label',
    description: 'screens.deviceDetails.vocStates.excellent.description',
    labelColor: 'vocExcellentLabel',
  },
  GOOD: {
    color: 'vocGood',
    label: 'screens.deviceDetails.vocStates.good.label',
    description: 'screens.deviceDetails.vocStates.good.description',
    labelColor: 'vocGood',
  },
  MODERATE: {
    color: 'vocModerate',
    label: 'screens.deviceDetails.vocStates.moderate.label',
    description: 'screens.deviceDetails.vocStates.moderate.description',
    labelColor: 'vocModerateLabel',
  },
  POOR: {
    color: 'vocPoor',
    label: 'screens.deviceDetails.vocStates.poor.label',
    description: 'screens.deviceDetails.vocStates.poor.description',
    labelColor: 'vocPoor',
  },
  UNHEALTHY: {
    color: 'vocUnhealthy',
    label: 'screens.deviceDetails.vocStates.unhealthy.label',
    description: 'screens.deviceDetails.vocStates.unhealthy.description',
    labelColor: 'vocUnhealthyLabel',
  },
  UNKNOWN: {
    color: 'vocUnknown',
    label: 'screens.deviceDetails.vocStates.unknown',
    description: undefined,
    labelColor: 'vocUnknown',
  },
} as const satisfies Record<
  VOCLevel,
  { color: string; label: TextKey; description: TextKey | undefined; labelColor: string }
>;

/**
 * Lower bounds, highest first, because the search takes the first row that the reading reaches.
 * With the 0 row on top, every reading from 0 up would be EXCELLENT.
 */
const vocLimits = [
  [2200, VOCLevel.UNHEALTHY],
  [660, VOCLevel.POOR],
  [220, VOCLevel.MODERATE],
  [65, VOCLevel.GOOD],
  [0, VOCLevel.EXCELLENT],
] as const;
/**
 * Bounds are inclusive: 219 is GOOD and 220 is MODERATE. A negative number, NaN or a value that is
 * not a number matches no row and becomes UNKNOWN.
 */
export const getVocState = (reading: unknown): VOCLevel =>
  vocLimits.find(([limit]) => typeof reading === 'number' && reading >= limit)?.[1] ?? VOCLevel.UNKNOWN;

/** The theme colour for a device's icon. */
export function getDeviceIconColor<Color>(
  status: DeviceStatus | undefined,
  colors: Record<'online' | 'offline' | 'secondaryText', Color>,
) {
  // An absent status is coloured as online.
  const byStatus = { ONLINE: colors.online, OFFLINE: colors.offline, PENDING: colors.secondaryText };
  return byStatus[status ?? DeviceStatus.ONLINE];
}
