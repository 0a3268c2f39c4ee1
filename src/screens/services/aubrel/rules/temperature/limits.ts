import { changedFields } from '#/core/forms/values';
import type { AubrelTemperatureRule, TemperatureLimits } from '#/homes';

const TEMPERATURE_ALERT_DEFAULT_DEGREES_LOWER = 0;
const TEMPERATURE_ALERT_DEFAULT_DEGREES_UPPER = 1;
export const TEMPERATURE_ALERT_MIN_DEGREES = -50;
export const TEMPERATURE_ALERT_MAX_DEGREES = 60;

export type Limits = {
  lowerLimitEnabled: boolean;
  lowerLimitValue: number;
  upperLimitEnabled: boolean;
  upperLimitValue: number;
};

const isSet = (limit?: number | null): limit is number => typeof limit === 'number';

/** "↓5 ↑25 ℃" */
export const formatLimits = ({ minTemperature: min, maxTemperature: max }: TemperatureLimits) =>
  [isSet(min) ? `↓${min}` : '', isSet(max) ? `↑${max}` : '', '℃'].join(' ');

/** A limit that is off starts one degree from the other. */
const getInitialTemperatureValues = ({ minTemperature: min, maxTemperature: max }: TemperatureLimits) => ({
  lowerLimit: min ?? (isSet(max) ? max - 1 : TEMPERATURE_ALERT_DEFAULT_DEGREES_LOWER),
  upperLimit: max ?? (isSet(min) ? min + 1 : TEMPERATURE_ALERT_DEFAULT_DEGREES_UPPER),
});

/** The form's values; without a rule, those of a new one. */
export function getInitialValues(rule?: Partial<AubrelTemperatureRule>) {
  const { lowerLimit, upperLimit } = getInitialTemperatureValues(rule ?? {});
  return {
    name: rule?.name ?? '',
    devices: rule?.devices ?? [],
    lowerLimitEnabled: !rule || isSet(rule.minTemperature),
    lowerLimitValue: lowerLimit,
    upperLimitEnabled: !rule || isSet(rule.maxTemperature),
    upperLimitValue: upperLimit,
  };
}

/** Sets one limit, and moves the other if needed to keep the lower one below the upper one. */
export const pickLimit = (limits: Limits, side: 'lower' | 'upper', degrees: number) =>
  side === 'lower'
    ? { lowerLimitValue: degrees, upperLimitValue: Math.max(limits.upperLimitValue, degrees + 1) }
    : { lowerLimitValue: Math.min(limits.lowerLimitValue, degrees - 1), upperLimitValue: degrees };

export const hasLimit = (limits: Limits) => limits.lowerLimitEnabled || limits.upperLimitEnabled;

/** `off` is the value of a limit that is off: undefined leaves it out of a creation, null removes it in an update. */
export const toTemperatures = <Off extends null | undefined>(limits: Limits, off: Off) => ({
  minTemperature: limits.lowerLimitEnabled ? limits.lowerLimitValue : off,
  maxTemperature: limits.upperLimitEnabled ? limits.upperLimitValue : off,
});

type RuleValues = ReturnType<typeof getInitialValues>;
const fieldsOf = ({ name, devices, ...limits }: RuleValues) => ({
  name,
  devices,
  limits: toTemperatures(limits, null),
});
/** The fields to send after an edit. Both limits go together, as each was chosen in view of the other. */
export function ruleChanges(stored: RuleValues, values: RuleValues) {
  const { limits, ...fields } = changedFields(fieldsOf(stored), fieldsOf(values));
  return { ...fields, ...limits };
}
