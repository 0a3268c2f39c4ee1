import type { RouteName } from '#/core/navigation';
import type { PredefinedRuleType } from '#/homes/automation/ruleTypes';

const routes = {
  ALARM_ON: 'RulesAlarmOn',
  ALARM_OFF: 'RulesAlarmOff',
  DEVICE_ON_OFF: 'RulesDeviceEdit',
  DOORLOCK_LOCK_UNLOCK: 'RulesDoorLockEdit',
  IO_MODULE_OPEN_CLOSE: 'RulesIOModuleEdit',
  TEMPERATURE: 'RulesTemperatureEdit',
} as const satisfies Record<PredefinedRuleType, RouteName>;

/** The route that opens an existing rule, by rule type. The backend may send other types. */
export const predefinedRulesEditScreens: Partial<Record<string, (typeof routes)[keyof typeof routes]>> = routes;
