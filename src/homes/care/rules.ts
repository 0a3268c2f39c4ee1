import type { SagaIterator } from 'redux-saga';
import { createListed } from '#/core/api/createOnce';
import {
  createAubrelMovementRuleRequest,
  createAubrelRoomOccupancyRuleRequest,
  createAubrelTemperatureRuleRequest,
  deleteAubrelRuleRequest,
  fetchAubrelRuleRequest,
  fetchAubrelRulesRequest,
  toggleAubrelRuleTypeActiveRequest,
  updateAubrelMovementRuleRequest,
  updateAubrelRoomOccupancyRuleRequest,
  updateAubrelTemperatureRuleRequest,
} from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import { homeArea } from '../area';
import { changeEntry, dropEntry } from '../lists';
import { normalizeAubrelRule } from '../normalize';
import type { HomeRecord } from '../records';
import { selectRootId } from '../selectors';
import { aubrel } from './area';
import { assertHomeLoaded } from './service';

export const FETCH_AUBREL_RULES = 'Home/Aubrel/FETCH_AUBREL_RULES';
export const [fetchAubrelRules, fetchAubrelRulesSuccess, fetchAubrelRulesFailure] = aubrel.request(FETCH_AUBREL_RULES, {
  read: true,
  subject: (locationId) => locationId,
  latest: true,
  replay: () => [
    updateAubrelMovementRuleSuccess,
    updateAubrelTemperatureRuleSuccess,
    updateAubrelRoomOccupancyRuleSuccess,
    deleteAubrelRuleSuccess,
    toggleAubrelRuleTypeActiveSuccess,
  ],
  call: async (locationId: string) => (await fetchAubrelRulesRequest({ locationId })).data.map(normalizeAubrelRule),
  reduce: (home, rules) => {
    home.aubrelRules = rules;
  },
});

/** The rule is returned to the caller only; nothing is stored. */
export const aubrelRule = homeArea({ write() {} });
export const FETCH_AUBREL_RULE = 'Home/Aubrel/FETCH_AUBREL_RULE';
export const [fetchAubrelRule, fetchAubrelRuleSuccess, fetchAubrelRuleFailure] = aubrelRule.request(FETCH_AUBREL_RULE, {
  read: true,
  call: async (id: string) => normalizeAubrelRule((await fetchAubrelRuleRequest({ id })).data),
});

/** Does not update the store: refetch the list. */
const creation = <Rule extends { locationId: string }>(send: (rule: Rule) => Promise<{ data: unknown }>) => ({
  subject: ({ locationId }: Rule) => locationId,
  call: async (rule: Rule) => {
    await createListed(rule, send, (locationId) => fetchAubrelRulesRequest({ locationId }));
  },
});
export const CREATE_AUBREL_MOVEMENT_RULE = 'Home/Aubrel/CREATE_AUBREL_MOVEMENT_RULE';
export const [createAubrelMovementRule, createAubrelMovementRuleSuccess, createAubrelMovementRuleFailure] =
  aubrel.request(CREATE_AUBREL_MOVEMENT_RULE, creation(createAubrelMovementRuleRequest));
export const CREATE_AUBREL_TEMPERATURE_RULE = 'Home/Aubrel/CREATE_AUBREL_TEMPERATURE_RULE';
export const [createAubrelTemperatureRule, createAubrelTemperatureRuleSuccess, createAubrelTemperatureRuleFailure] =
  aubrel.request(CREATE_AUBREL_TEMPERATURE_RULE, creation(createAubrelTemperatureRuleRequest));
export const CREATE_AUBREL_ROOM_OCCUPANCY_RULE = 'Home/Aubrel/CREATE_AUBREL_ROOM_OCCUPANCY_RULE';
export const [
  createAubrelRoomOccupancyRule,
  createAubrelRoomOccupancyRuleSuccess,
  createAubrelRoomOccupancyRuleFailure,
] = aubrel.request(CREATE_AUBREL_ROOM_OCCUPANCY_RULE, creation(createAubrelRoomOccupancyRuleRequest));

const update = <Changes extends object>(send: (of: { id: string }, changes: Changes) => Promise<unknown>) => ({
  payload: (id: string, body: Changes) => ({ id, body }),
  call: async (change: { id: string; body: Changes }) => {
    await send({ id: change.id }, change.body);
    return change;
  },
  reduce: (home: HomeRecord, { id, body }: { id: string; body: Changes }) => changeEntry(home.aubrelRules, id, body),
});
export const UPDATE_AUBREL_MOVEMENT_RULE = 'Home/Aubrel/UPDATE_AUBREL_MOVEMENT_RULE';
export const [updateAubrelMovementRule, updateAubrelMovementRuleSuccess, updateAubrelMovementRuleFailure] =
  aubrel.request(UPDATE_AUBREL_MOVEMENT_RULE, update(updateAubrelMovementRuleRequest));
export const UPDATE_AUBREL_TEMPERATURE_RULE = 'Home/Aubrel/UPDATE_AUBREL_TEMPERATURE_RULE';
export const [updateAubrelTemperatureRule, updateAubrelTemperatureRuleSuccess, updateAubrelTemperatureRuleFailure] =
  aubrel.request(UPDATE_AUBREL_TEMPERATURE_RULE, update(updateAubrelTemperatureRuleRequest));
export const UPDATE_AUBREL_ROOM_OCCUPANCY_RULE = 'Home/Aubrel/UPDATE_AUBREL_ROOM_OCCUPANCY_RULE';
export const [
  updateAubrelRoomOccupancyRule,
  updateAubrelRoomOccupancyRuleSuccess,
  updateAubrelRoomOccupancyRuleFailure,
] = aubrel.request(UPDATE_AUBREL_ROOM_OCCUPANCY_RULE, update(updateAubrelRoomOccupancyRuleRequest));

export const DELETE_AUBREL_RULE = 'Home/Aubrel/DELETE_AUBREL_RULE';
export const [deleteAubrelRule, deleteAubrelRuleSuccess, deleteAubrelRuleFailure] = aubrel.request(DELETE_AUBREL_RULE, {
  call: async (id: string) => {
    await deleteAubrelRuleRequest({ id });
    return id;
  },
  reduce: (home, id) => dropEntry(home.aubrelRules, id),
});

type TypeSwitch = Parameters<typeof toggleAubrelRuleTypeActiveRequest>[0];
export const TOGGLE_AUBREL_RULE_TYPE_ACTIVE = 'Home/Aubrel/TOGGLE_AUBREL_RULE_TYPE_ACTIVE';
export const [toggleAubrelRuleTypeActive, toggleAubrelRuleTypeActiveSuccess, toggleAubrelRuleTypeActiveFailure] =
  aubrel.request(TOGGLE_AUBREL_RULE_TYPE_ACTIVE, {
    subject: ({ locationId }) => locationId,
    *call(change: TypeSwitch): SagaIterator<TypeSwitch> {
      yield* call(toggleAubrelRuleTypeActiveRequest, change);
      if (!(yield* select(selectRootId))) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
      yield* call(assertHomeLoaded, change.locationId);
      return change;
    },
    reduce: (home, { ruleTypes, active }) => {
      for (const rule of home.aubrelRules) if (ruleTypes.includes(rule.type)) rule.active = active;
    },
  });
