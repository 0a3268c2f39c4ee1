import type { AutomationRule } from '#/homes/records';
import { findRuleDayOfWeekCondition, findRuleTimeTrigger, runsOn } from './readers';

/** The rules that run on `day`, earliest first, and those that are not bound to weekdays. */
export function rulesByDay(rules: readonly AutomationRule[], day: number) {
  const timed = rules.flatMap((rule) => {
    const time = findRuleTimeTrigger(rule);
    return time && runsOn(rule, day) ? [{ rule, time }] : [];
  });
  timed.sort((a, b) => a.time.hour - b.time.hour || a.time.minutes - b.time.minutes);
  return { timed, other: rules.filter((rule) => !findRuleDayOfWeekCondition(rule)) };
}
