import { createAction, type PayloadAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { createListed } from '#/core/api/createOnce';
import {
  createRuleRequest,
  deleteRuleRequest,
  fetchRuleRequest,
  fetchRulesRequest,
  updateRuleRequest,
} from '#/core/api/requests';
import { select } from '#/core/store/effects';
import { FETCH_HOME_SUCCESS } from '../area';
import { changeEntry, dropEntry, putEntry } from '../lists';
import type { HomeRecord } from '../records';
import { selectRule } from '../selectors';
import type { HomesState } from '../state';
import { automation } from './area';

const removeRule = ({ automation }: HomeRecord, id: string) => dropEntry(automation.rules, id);

export const HANDLE_AUTOMATION_RULE_DELETED = 'Home/Automation/HANDLE_AUTOMATION_RULE_DELETED';
export const handleAutomationRuleDeleted = createAction<{ locationId: string; id: string }>(
  HANDLE_AUTOMATION_RULE_DELETED,
);
automation.on(handleAutomationRuleDeleted, (homes, { payload: { locationId, id } }) => {
  const home = homes.locations[locationId];
  if (home) removeRule(home, id);
});

export const FETCH_RULES = 'Home/Automation/FETCH_RULES';
export const [fetchRules, fetchRulesSuccess, fetchRulesFailure] = automation.request(FETCH_RULES, {
  read: true,
  subject: (locationId) => locationId,
  latest: true,
  replay: () => [handleAutomationRuleDeleted, deleteRuleSuccess, updateRule, updateRuleSuccess, updateRuleFailure],
  call: async (locationId: string) => (await fetchRulesRequest(locationId)).data,
  reduce: (home, rules) => {
    home.automation.rules = rules;
  },
});

export const FETCH_RULE = 'Home/Automation/FETCH_RULE';
export const [fetchRule, fetchRuleSuccess, fetchRuleFailure] = automation.request(FETCH_RULE, {
  read: true,
  replay: () => [updateRuleSuccess],
  call: async (id: string) => (await fetchRuleRequest(id)).data,
  reduce: (home, rule) => changeEntry(home.automation.rules, rule.id, rule),
});

export const CREATE_RULE = 'Home/Automation/CREATE_RULE';
/** Does not update the store: refetch the list. */
export const [createRule, createRuleSuccess, createRuleFailure] = automation.request(CREATE_RULE, {
  subject: ({ locationId }) => locationId,
  call: async (rule: Parameters<typeof createRuleRequest>[0]) => {
    await createListed(rule, createRuleRequest, fetchRulesRequest);
  },
});

export const UPDATE_RULE = 'Home/Automation/UPDATE_RULE';
export const [updateRule, updateRuleSuccess, updateRuleFailure] = automation.request(UPDATE_RULE, {
  call: async (change: { id: string; body: Parameters<typeof updateRuleRequest>[1] }) => {
    await updateRuleRequest(change.id, change.body);
    return change;
  },
  reduce: (home, { id, body }) => changeEntry(home.automation.rules, id, body),
  failure: (error, { id }) => ({ error, id }),
});
automation.on(updateRule, ({ automation }, { payload: { id } }) => {
  automation.ruleLoading ??= [];
  putEntry(automation.ruleLoading, { id, loading: true });
});
const saved = ({ automation }: HomesState, { payload: { id } }: { payload: { id: string } }) =>
  changeEntry(automation.ruleLoading ?? [], id, { loading: false });
automation.on(updateRuleSuccess, saved);
automation.on(updateRuleFailure, saved);

export const DELETE_RULE = 'Home/Automation/DELETE_RULE';
export const [deleteRule, deleteRuleSuccess, deleteRuleFailure] = automation.request(DELETE_RULE, {
  call: async (id: string, _, { signal }) => {
    await deleteRuleRequest(id, signal);
    return id;
  },
  reduce: removeRule,
  confirmed: {
    by: {
      type: handleAutomationRuleDeleted.type,
      match: (action): action is PayloadAction<{ id?: string }> =>
        handleAutomationRuleDeleted.match(action) || action.type === FETCH_HOME_SUCCESS,
    },
    // The event may be missed: after a reload, the rule is gone.
    *test(event, id): SagaIterator<boolean> {
      return event.id ? event.id === id : !(yield* select(selectRule, id));
    },
  },
});
