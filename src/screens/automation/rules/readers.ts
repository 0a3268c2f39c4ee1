import { daysOfWeek } from '#/components/DaysSelection/days';
import { entriesOf } from '#/core/utils/records';
import type { AutomationRule, DayOfWeekCondition, DeviceCondition, TimeTrigger } from '#/homes/records';

type Rule = Pick<AutomationRule, 'rules'>;

const hasFields = (record: object, ...fields: string[]) =>
  fields.every((field) => Reflect.get(record, field) !== undefined && Reflect.get(record, field) !== null);

const isDayOfWeekCondition = (condition: object): condition is DayOfWeekCondition => hasFields(condition, 'days');
const isTimeTrigger = (trigger: object): trigger is TimeTrigger => hasFields(trigger, 'hour', 'minutes');
const isDeviceCondition = (condition: object): condition is DeviceCondition =>
  hasFields(condition, 'value', 'feature', 'state', 'deviceId', 'comparison');

// Rules are stored as the backend sends them, so any list may be null or hold nulls.
const conditionsOf = (rule?: Rule) => entriesOf(rule?.rules).flatMap(({ conditions }) => entriesOf(conditions));
const triggersOf = (rule?: Rule) => entriesOf(rule?.rules).flatMap(({ triggers }) => entriesOf(triggers));
/** The actions of all sub-rules, in order. */
export const actionsOf = (rule?: Rule) => entriesOf(rule?.rules).flatMap(({ actions }) => entriesOf(actions));

export const findRuleDayOfWeekCondition = (rule?: Rule) => conditionsOf(rule).find(isDayOfWeekCondition);
/** A temperature rule's sensor and set points. */
export const findRuleDeviceCondition = (rule?: Rule) => conditionsOf(rule).find(isDeviceCondition);
export const findRuleTimeTrigger = (rule?: Rule) => triggersOf(rule).find(isTimeTrigger);
export const findRuleIOModuleAction = (rule?: Rule) => actionsOf(rule).find(({ feature }) => feature === 'output1');
/** The first action that has door-lock settings, even empty ones. */
export const findRuleDoorLockAction = (rule?: Rule) => actionsOf(rule).find(({ doorlockSettings }) => doorlockSettings);

export const runsOn = (rule: Rule, day: number) => Boolean(findRuleDayOfWeekCondition(rule)?.days.includes(day));

/** The first weekday on which a rule runs, or Monday. */
export const findWeekdayWithRule = (rules: readonly Rule[] = []) =>
  daysOfWeek.find((day) => rules.some((rule) => runsOn(rule, day))) ?? 0;
