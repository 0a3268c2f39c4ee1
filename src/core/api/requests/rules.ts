import type { AlarmMode, AutomationRuleHeatingModes } from '#/core/enums';
import type { AutomationRule } from '../records';
import { get, patch, post, remove } from './send';

type Rule = {
  name: string;
  enabled: boolean;
  stopOnError: boolean;
  alarmMode?: AlarmMode;
  temperatureMode?: AutomationRuleHeatingModes;
  rules?: object[];
  [field: string]: unknown;
};

export const fetchRulesRequest = get<[locationId: string], AutomationRule[]>('/rule-engine/rules', {
  query: ['locationId'],
});
export const fetchRuleRequest = get<[id: string], AutomationRule>('/rule-engine/rules/:id');
export const createRuleRequest = post<[body: Rule & { locationId: string; ruleType: string }]>('/rule-engine/rules');
export const updateRuleRequest = patch<[id: string, changes: Partial<Rule>]>('/rule-engine/rules/:id');
export const deleteRuleRequest = remove<[id: string, signal?: AbortSignal]>('/rule-engine/rules/:id');
