// The `usersManagement` slice: the users and invitations of one home, and the enrolment of alarm tags.

import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';
import { createOnce } from '#/core/api/createOnce';
import {
  createAlarmTagRequest,
  createInvitationRequest,
  deleteAlarmTagRequest,
  deleteInvitationRequest,
  deleteLocationUserRequest,
  fetchGuestUsersRequest,
  getLocationUsersRequest,
  getSentInvitationsRequest,
  type InvitationBody,
  type LocationUser,
  updateUserInvitationRequest,
} from '#/core/api/requests';
import type { UserLocationRole } from '#/core/enums';
import { LocalErrorCode } from '#/core/errors';
import { area, gatewayWaits, type Status, silently } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { withoutNulls } from '#/core/utils/records';
import { detailsOf } from '#/homes/errorDetails';
import { changeEntry, dropEntry } from '#/homes/lists';
import { fetchRootLocations } from '#/homes/locations';
import { selectRootId } from '#/homes/selectors';
import { setAlarmTag, throwAlarmTagInvalidError } from '#/homes/sharedActions';
import type { WithHomes } from '#/homes/state';

export { setAlarmTag, throwAlarmTagInvalidError };

/** `id` is the invitation's, `role` the one that the invitee will get. */
type LocationInvitation = LocationUser;

type UsersManagementState = Status & {
  /** A tag enrolment waits for the gateway. */
  pending: boolean;
  /** The home that `users` and `pendingUsers` were fetched for. */
  locationId: string | null;
  users: LocationUser[];
  pendingUsers: LocationInvitation[];
  /** Ids of the locks that only the user whose removal failed can open. */
  blockingDevices: string[] | null;
};
const transient = { loading: false, error: null, pending: false, blockingDevices: null };
export const initialState: UsersManagementState = { ...transient, locationId: null, users: [], pendingUsers: [] };

type ListName = 'users' | 'pendingUsers';
const nobody: LocationUser[] = [];
const selectList = (name: ListName) => (root: WithHomes & { usersManagement: UsersManagementState }) =>
  root.usersManagement.locationId === selectRootId(root) ? root.usersManagement[name] : nobody;
/** The selected home's users; empty while the slice holds another home's. */
export const selectLocationUsers = selectList('users');
export const selectPendingUsers = selectList('pendingUsers');

const awaitGatewayEvent = createAction('UsersManagement/AWAIT_GATEWAY_EVENT', (actionType: string) => ({
  payload: { actionType },
}));
const clearGatewayEvent = createAction('UsersManagement/CLEAR_GATEWAY_EVENT');
const throwError = createAction<number>('UsersManagement/THROW_ERROR');

const people = area<WithHomes, UsersManagementState>({
  status: (slice) => slice,
  selectSubject: selectRootId,
  gateway: gatewayWaits({ awaitGatewayEvent, clearGatewayEvent, throwError }),
});
people.on(awaitGatewayEvent, (slice) => {
  slice.pending = true;
});
people.on(clearGatewayEvent, (slice) => {
  slice.pending = false;
});
people.on(throwError, (slice, { payload }) => {
  slice.error = payload;
});

export const clearError = people.clear('UsersManagement/CLEAR_ERROR');
export const usersManagementErrors: ErrorSource = { select: (root) => root.usersManagement.error, clear: clearError };

export function requireHome(rootId: string | null) {
  if (!rootId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
  return rootId;
}

/** Declares the fetch of one list. A failure empties the list; a response for another home replaces both. */
function listRequest(
  type: string,
  name: ListName,
  fetch: typeof getLocationUsersRequest,
  replay: () => { type: string }[],
) {
  const [request, success, failure] = people.request<void, LocationUser[]>(type, {
    latest: true,
    replay,
    call: async (_, rootId) => withoutNulls((await fetch(requireHome(rootId))).data),
  });
  function store(slice: UsersManagementState, list: LocationUser[], meta: { subject: string | null; late: boolean }) {
    if (meta.late) return;
    if (slice.locationId !== meta.subject)
      Object.assign(slice, { locationId: meta.subject, users: [], pendingUsers: [] });
    slice[name] = list;
  }
  people.on(success, (slice, { payload, meta }) => store(slice, payload, meta));
  people.on(failure, (slice, { meta }) => store(slice, [], meta));
  return request;
}

export const getLocationUsers = listRequest(
  'UsersManagement/FETCH_LOCATION_USERS',
  'users',
  getLocationUsersRequest,
  () => [deleteLocationUserSuccess, updateLocationUserRole, setAlarmTag, deleteAlarmTagSuccess],
);
export const getPendingUsers = listRequest(
  'UsersManagement/FETCH_PENDING_USERS',
  'pendingUsers',
  getSentInvitationsRequest,
  () => [deleteInvitationSuccess],
);

export const [createEmailInvitation, createEmailInvitationSuccess] = people.request(
  'UsersManagement/CREATE_EMAIL_INVITATION',
  {
    *call(body: InvitationBody): SagaIterator<void> {
      // Somebody who has lost an earlier invitation is invited again, and must get a new one.
      const earlier = yield* select(selectPendingUsers);
      const isSent = ({ id, email, role }: LocationInvitation) =>
        email === body.email && role === body.role && !earlier.some((one) => one.id === id);
      yield* call(() =>
        createOnce<unknown>(
          body,
          () => createInvitationRequest(body),
          async () => (await getSentInvitationsRequest(body.locationId)).data.find(isSent),
        ),
      );
    },
  },
);
export const [updateUserInvitation, updateUserInvitationSuccess] = people.request(
  'UsersManagement/UPDATE_USER_INVITATION',
  {
    payload: (id: string, payload: Parameters<typeof updateUserInvitationRequest>[1]) => ({ id, payload }),
    call: async ({ id, payload }) => {
      await updateUserInvitationRequest(id, payload);
    },
  },
);
// Whoever has gone back to the list meanwhile would think that nobody was invited, or nothing changed.
for (const success of [createEmailInvitationSuccess, updateUserInvitationSuccess]) {
  people.follow(success, function* (): SagaIterator {
    yield put(silently(getPendingUsers()));
  });
}

export const [deleteInvitation, deleteInvitationSuccess, deleteInvitationFailure] = people.request(
  'UsersManagement/DELETE_INVITATION',
  {
    call: async (id: string) => {
      await deleteInvitationRequest(id);
      return id;
    },
    reduce: ({ pendingUsers }, id) => dropEntry(pendingUsers, id),
  },
);

export const [deleteLocationUser, deleteLocationUserSuccess, deleteLocationUserFailure] = people.request(
  'UsersManagement/DELETE_LOCATION_USER',
  {
    payload: (locationId: string, userId: string) => ({ locationId, userId }),
    subject: ({ locationId }) => locationId,
    call: async ({ locationId, userId }) => {
      await deleteLocationUserRequest(locationId, userId);
      return userId;
    },
    reduce: ({ users }, userId) => dropEntry(users, userId),
    failure: (error, _, reason) => ({
      error,
      blockingDevices: detailsOf<{ blockingDevices: string[] }>(reason).blockingDevices,
    }),
  },
);
people.on(deleteLocationUserFailure, (slice, { payload: { blockingDevices }, meta }) => {
  if (!meta.late) slice.blockingDevices = Array.isArray(blockingDevices) ? blockingDevices : null;
});
people.follow(deleteLocationUserSuccess, function* ({ payload: userId }): SagaIterator {
  // The user has left the home: select another one.
  if (userId === (yield* select(({ user }) => user.data.id))) yield put(fetchRootLocations());
});

/** The invitation may have been accepted, or another administrator quicker: show who is there now. */
function* readAgain(): SagaIterator {
  yield put(silently(getLocationUsers()));
  yield put(silently(getPendingUsers()));
}
people.follow(deleteInvitationFailure, readAgain);
people.follow(deleteLocationUserFailure, function* ({ payload: { blockingDevices } }): SagaIterator {
  if (!blockingDevices) yield* readAgain();
});

export const clearBlockingDevices = createAction('UsersManagement/CLEAR_BLOCKING_DEVICES');
const forgetBlockingDevices = (slice: UsersManagementState) => {
  slice.blockingDevices = null;
};
people.on(clearBlockingDevices, forgetBlockingDevices);
people.on(deleteLocationUser, forgetBlockingDevices);
// A silent reload leaves the dialog that lists the locks open.
people.on(getLocationUsers, (slice, { meta }) => {
  if (!meta.silent) forgetBlockingDevices(slice);
});

export const updateLocationUserRole = createAction(
  'UsersManagement/UPDATE_LOCATION_USER_ROLE',
  (userId: string, role: UserLocationRole) => ({ payload: { userId, role } }),
);
people.on(updateLocationUserRole, ({ users }, { payload: { userId, role } }) => changeEntry(users, userId, { role }));

const READ_INTERVAL = 4000;
/** A user or a guest of a home. */
type TagHolder = { locationId: string; userId: string };

/** Makes the keypad wait for a tag. Done only once the gateway has stored one for this person. */
export const [createAlarmTag] = people.request('UsersManagement/CREATE_ALARM_TAG', {
  call: async (holder: TagHolder, _, { signal }) => {
    await createAlarmTagRequest(holder, signal);
  },
  confirmed: {
    by: setAlarmTag,
    test: (event: TagHolder, { locationId, userId }) => event.userId === userId && event.locationId === locationId,
    rejected: { by: throwAlarmTagInvalidError, error: LocalErrorCode.ALARM_TAG_INVALID },
  },
});
/** The phone may sleep while its owner holds the tag to the keypad, and so miss the event. */
people.follow(createAlarmTag, function* ({ payload: holder }): SagaIterator {
  const fetchHolders = () =>
    Promise.all([getLocationUsersRequest(holder.locationId), fetchGuestUsersRequest(holder.locationId)]).catch(
      () => [],
    );
  while (true) {
    yield delay(READ_INTERVAL);
    if (!(yield* select(({ usersManagement }) => usersManagement.pending))) return;
    const lists = yield* call(fetchHolders);
    if (lists.some(({ data }) => data.some((person) => person?.id === holder.userId && person.hasAlarmTag)))
      yield put(setAlarmTag(holder));
  }
});
people.on(setAlarmTag, (slice, { payload: { locationId = slice.locationId, userId } }) => {
  if (locationId === slice.locationId) changeEntry(slice.users, userId, { hasAlarmTag: true });
});

export const [deleteAlarmTag, deleteAlarmTagSuccess, deleteAlarmTagFailure] = people.request(
  'UsersManagement/DELETE_ALARM_TAG',
  {
    call: async (holder: TagHolder) => {
      await deleteAlarmTagRequest(holder);
      return holder;
    },
    reduce: ({ users }, { userId }) => changeEntry(users, userId, { hasAlarmTag: false }),
  },
);
people.follow(deleteAlarmTagFailure, readAgain);

const usersManagementReducer = createReducer(initialState, (on) => {
  on.addMatcher(...people.cases);
});

export const usersManagementSlice = defineSlice({
  reducer: usersManagementReducer,
  saga: people.saga,
  resetTransientFlags: (stored) => ({ ...initialState, ...stored, ...transient }),
});
