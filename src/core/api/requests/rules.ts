import type { AutomationRule } from '../records';
import { get, getList, patch, post, remove } from './send';

export type NewRule = Omit<AutomationRule, 'id'> & { locationId: string };
export type RuleChanges = Partial<Omit<AutomationRule, 'id' | 'locationId' | 'ruleType'>>;

export const fetchRulesRequest = getList<[locationId: string], AutomationRule[]>('/rule-engine/rules', {
  query: ['locationId'],
});
export const fetchRuleRequest = get<[id: string], AutomationRule>('/rule-engine/rules/:id');
export const createRuleRequest = post<[body: NewRule]>('/rule-engine/rules');
export const updateRuleRequest = patch<[id: string, changes: RuleChanges]>('/rule-engine/rules/:id');
export const deleteRuleRequest = remove<[id: string, signal?: AbortSignal]>('/rule-engine/rules/:id');
