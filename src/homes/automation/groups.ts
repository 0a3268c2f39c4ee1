import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { createListed } from '#/core/api/createOnce';
import {
  createGroupRequest,
  deleteGroupRequest,
  fetchGroupDevicesRequest,
  fetchGroupRequest,
  fetchGroupsRequest,
  makeGroupActionRequest,
  updateGroupRequest,
} from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { withDeadline } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { changeEntry, dropEntry } from '../lists';
import { normalizeDevices, normalizeGroup } from '../normalize';
import type { FeatureState, HomeRecord } from '../records';
import { selectRootId } from '../selectors';
import { automation, resetRuleLoading } from './area';

function setState(
  home: HomeRecord | undefined,
  id: string,
  { feature, state, ...change }: { feature: string; state: string } & Partial<FeatureState>,
) {
  const group = home?.automation.groups.find((one) => one.id === id);
  if (!group) return;
  group.features ??= {};
  group.features[feature] ??= { states: {} };
  const { states } = group.features[feature];
  states[state] = Object.assign(states[state] ?? { value: undefined, lastUpdated: '' }, change);
}

export const SET_DEVICE_GROUP_STATE = 'Home/Automation/SET_DEVICE_GROUP_STATE';
export const setDeviceGroupState = createAction<
  { locationId: string; id: string; feature: string; state: string } & FeatureState
>(SET_DEVICE_GROUP_STATE);
automation.on(setDeviceGroupState, (homes, { payload: { locationId, id, feature, state, value, lastUpdated } }) =>
  setState(homes.locations[locationId], id, { feature, state, value, lastUpdated }),
);

export const FETCH_GROUPS = 'Home/Automation/FETCH_GROUPS';
export const [fetchGroups, fetchGroupsSuccess, fetchGroupsFailure] = automation.request(FETCH_GROUPS, {
  read: true,
  subject: (locationId) => locationId,
  latest: true,
  replay: () => [setDeviceGroupState, updateGroupSuccess, deleteGroupSuccess, makeGroupActionSuccess],
  call: async (locationId: string) => (await fetchGroupsRequest(locationId)).data.map(normalizeGroup),
  reduce: (home, groups) => {
    home.automation.groups = groups;
  },
});
automation.on(fetchGroupsSuccess, resetRuleLoading);

export const FETCH_GROUP = 'Home/Automation/FETCH_GROUP';
export const [fetchGroup, fetchGroupSuccess, fetchGroupFailure] = automation.request(FETCH_GROUP, {
  read: true,
  replay: () => [setDeviceGroupState, updateGroupSuccess, makeGroupActionSuccess],
  call: async (id: string) => normalizeGroup((await fetchGroupRequest(id)).data),
  reduce: (home, group) => changeEntry(home.automation.groups, group.id, group),
});

export const FETCH_GROUP_DEVICES = 'Home/Automation/FETCH_GROUP_DEVICES';
export const [fetchGroupDevices, fetchGroupDevicesSuccess, fetchGroupDevicesFailure] = automation.request(
  FETCH_GROUP_DEVICES,
  {
    read: true,
    subject: (locationId) => locationId,
    call: async (locationId: string) => normalizeDevices((await fetchGroupDevicesRequest(locationId)).data),
    reduce: (home, devices) => {
      home.automation.groupDevices = devices;
    },
  },
);

export const CREATE_GROUP = 'Home/Automation/CREATE_GROUP';
export const [createGroup, createGroupSuccess, createGroupFailure] = automation.request(CREATE_GROUP, {
  subject: ({ locationId }) => locationId,
  *call(group: { name: string; devices: string[]; locationId: string }): SagaIterator<void> {
    yield* call(() => createListed(group, createGroupRequest, fetchGroupsRequest));
    if (!(yield* select(selectRootId))) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
  },
});
automation.follow(createGroupSuccess, function* ({ meta: { subject } }) {
  if (subject) yield put(fetchGroups(subject));
});

export const UPDATE_GROUP = 'Home/Automation/UPDATE_GROUP';
export const [updateGroup, updateGroupSuccess, updateGroupFailure] = automation.request(UPDATE_GROUP, {
  call: async ({ id, body: changes }: { id: string; body: { name: string; devices?: string[] } }) => {
    // The request has all fields. Somebody else may have changed the members since they were shown.
    const devices = changes.devices ?? normalizeGroup((await fetchGroupRequest(id)).data).devices;
    const body = { ...changes, devices };
    await updateGroupRequest(id, body);
    return { id, body };
  },
  reduce: (home, { id, body }) => changeEntry(home.automation.groups, id, body),
});

export const DELETE_GROUP = 'Home/Automation/DELETE_GROUP';
export const [deleteGroup, deleteGroupSuccess, deleteGroupFailure] = automation.request(DELETE_GROUP, {
  call: async (id: string) => {
    await deleteGroupRequest(id);
    return id;
  },
  reduce: ({ automation }, id) => dropEntry(automation.groups, id),
});

export const MAKE_GROUP_ACTION = 'Home/Automation/MAKE_GROUP_ACTION';
type GroupCommand = { id: string; body: Parameters<typeof makeGroupActionRequest>[1] };
export const [makeGroupAction, makeGroupActionSuccess, makeGroupActionFailure] = automation.request(MAKE_GROUP_ACTION, {
  // A rocker does not show the group's state, so the user presses it again if nothing happens.
  repeatable: 1000,
  supersededBy({ id, body }, { type, payload }) {
    const later = payload as GroupCommand;
    return type === MAKE_GROUP_ACTION && later.id === id && later.body.action === body.action;
  },
  *call(command: GroupCommand): SagaIterator<GroupCommand> {
    yield* withDeadline((signal) => makeGroupActionRequest(command.id, command.body, signal));
    return command;
  },
  reduce: (home, { id, body: { feature, action: state, value } }) => setState(home, id, { feature, state, value }),
});
