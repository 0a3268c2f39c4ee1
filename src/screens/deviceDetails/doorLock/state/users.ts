import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';
import { fetchGuestUsersRequest, getDoorLockUsersRequest, getLocationUsersRequest } from '#/core/api/requests';
import { type DeviceAccessMethodType, UserLocationRole } from '#/core/enums';
import { LocalErrorCode } from '#/core/errors';
import { silently } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { findDevice } from '#/core/store/rootState';
import { withoutNulls } from '#/core/utils/records';
import { gatewayReturned } from '#/homes/gateway';
import { fetchGuestUsersSuccess } from '#/homes/guests';
import { selectRootId } from '#/homes/selectors';
import { patchUserAccess, removeUserAccess, setUserAccess, type UserAccess } from '#/homes/sharedActions';
import { eventsMissed, isDown } from '#/homes/socket';
import { awaitGatewayEvent, type DoorLockState, heldLock, requireLock, type WithDoorLock } from './areas';

/** A user or guest of the lock's home. Fields not listed here are stored too. */
type Person = {
  id: string;
  role?: UserLocationRole;
  firstName?: string;
  lastName?: string;
  /** Guests have one name, and a period of validity. */
  name?: string;
  validFrom?: string;
  validTo?: string;
  email?: string;
  phone?: string;
  hasAlarmPin?: boolean;
  hasDoorlockAccessDisarmLocation?: boolean;
};
export type DoorLockUser = Person & {
  accessTypes: DeviceAccessMethodType[];
  /** Using an access to this lock also disarms the home. */
  partOfAlarmSystem?: boolean;
};

export const isGuest = ({ role }: Person) => role === UserLocationRole.GuestUser;
export const selectDoorLockUser = ({ doorLock }: WithDoorLock, id: string) => userIn(doorLock, id);
const userIn = ({ users }: DoorLockState, id: string) => users.find((user) => user.id === id);

type Access = Omit<UserAccess, 'userId'>;
function grant(user: DoorLockUser, { type, partOfAlarmSystem }: Access) {
  if (type && !user.accessTypes.includes(type)) user.accessTypes.push(type);
  if (partOfAlarmSystem !== undefined) user.partOfAlarmSystem = partOfAlarmSystem;
}

function userOf(person: Person, accesses: Access[]) {
  const user: DoorLockUser = {
    hasDoorlockAccessDisarmLocation: false,
    ...person,
    accessTypes: [],
    partOfAlarmSystem: false,
  };
  for (const field of ['firstName', 'lastName', 'email', 'phone'] as const) if (!user[field]) delete user[field];
  for (const access of accesses) grant(user, access);
  return user;
}

/** Loads the users and guests of a home, by default the selected one, with their accesses to the held lock. */
export const [fetchUsers, fetchUsersSuccess] = heldLock.request('DoorLock/FETCH_USERS', {
  read: true,
  payload: (rootLocationId?: string) => rootLocationId,
  latest: true,
  replay: () => [setUserAccess, patchUserAccess, removeUserAccess, setUserEmail],
  *call(rootLocationId, deviceId): SagaIterator<DoorLockUser[]> {
    const homeId = rootLocationId ?? (yield* select(selectRootId));
    if (!homeId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
    const lockId = requireLock(deviceId);
    const [users, guests, accesses] = yield* call(() =>
      Promise.all([getLocationUsersRequest(homeId), fetchGuestUsersRequest(homeId), getDoorLockUsersRequest(lockId)]),
    );
    const accessesOf = ({ id }: Person) => accesses.data.filter(({ userId }) => userId === id);
    return withoutNulls([...users.data, ...guests.data]).map((person) => userOf(person, accessesOf(person)));
  },
  reduce: (slice, users) => {
    slice.users = users;
  },
});

function* readAgain(): SagaIterator {
  const { deviceId, users } = yield* select(({ doorLock }) => doorLock);
  const lock = yield* select(findDevice, deviceId ?? '');
  // In another home, the response would list that home's people.
  if (lock && users.length > 0) yield put(silently(fetchUsers(lock.rootLocationId)));
}
/** A phone that was put away while a lock took a new code has missed the event. */
heldLock.follow(eventsMissed, readAgain);
heldLock.follow(gatewayReturned, readAgain);
/** Some networks block the socket, which brings the events. */
heldLock.follow(awaitGatewayEvent, function* (): SagaIterator {
  while (true) {
    yield delay(3000);
    if (!(yield* select(({ doorLock }) => doorLock.gatewayEvent.pending))) return;
    if (isDown()) yield* readAgain();
  }
});

/** An event without a `deviceId` may be about any lock. */
export const concernsLock = (event: { deviceId?: unknown }, deviceId: string | null) =>
  !event.deviceId || event.deviceId === deviceId;

function onAccessEvent(
  event: typeof setUserAccess | typeof patchUserAccess | typeof removeUserAccess,
  change: (user: DoorLockUser, access: Access) => void,
) {
  heldLock.on(event, (slice, { payload }) => {
    if (!concernsLock(payload, slice.deviceId)) return;
    slice.loading = false;
    slice.error = null;
    const user = userIn(slice, payload.userId);
    if (user) change(user, payload);
  });
}
onAccessEvent(setUserAccess, grant);
onAccessEvent(patchUserAccess, (user, { partOfAlarmSystem }) => grant(user, { partOfAlarmSystem }));
onAccessEvent(removeUserAccess, (user, { type }) => {
  user.accessTypes = user.accessTypes.filter((other) => other !== type);
  if (user.accessTypes.length === 0) user.partOfAlarmSystem = false;
});

export const setUserEmail = createAction('DoorLock/SET_USER_EMAIL', (userId: string, email: string) => ({
  payload: { userId, email },
}));
heldLock.on(setUserEmail, (slice, { payload: { userId, email } }) => {
  const user = userIn(slice, userId);
  if (user) user.email = email;
});

/** Replaces the guests. One who is listed already keeps the stored accesses. */
const setGuests = createAction<DoorLockUser[]>('DoorLock/SET_GUESTS');
heldLock.on(setGuests, (slice, { payload }) => {
  const guests = payload.map((guest) => {
    const { accessTypes, partOfAlarmSystem } = userIn(slice, guest.id) ?? guest;
    return { ...guest, accessTypes, partOfAlarmSystem };
  });
  slice.users = [...slice.users.filter((user) => !isGuest(user)), ...guests];
});
heldLock.follow(fetchGuestUsersSuccess, function* ({ payload: { locationId, data }, meta }): SagaIterator {
  const lock = yield* select((root) => findDevice(root, root.doorLock.deviceId ?? ''));
  if (meta.outdated || lock?.rootLocationId !== locationId) return;
  // The home's copy includes the changes that were made during the fetch.
  const stored = yield* select(({ homes }) => homes.locations[locationId]?.guestAccess.users);
  const guests = (stored ?? data.map((guest) => ({ ...guest, doorAccesses: [] }))).map(({ doorAccesses, ...guest }) =>
    userOf(
      { ...guest, role: UserLocationRole.GuestUser },
      doorAccesses.filter(({ deviceId }) => deviceId === lock.id),
    ),
  );
  yield put(setGuests(guests));
});
