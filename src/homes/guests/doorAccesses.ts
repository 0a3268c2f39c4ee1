import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import {
  createDoorLockUserAccessRequest,
  deleteDoorLockUserAccessRequest,
  fetchUserDoorAccessesRequest,
  updateDoorLockUserAccessRequest,
} from '#/core/api/requests';
import { DeviceAccessMethodType } from '#/core/enums';
import { LocalErrorCode } from '#/core/errors';
import { select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import type { GuestUser, HomeRecord } from '../records';
import { patchUserAccess, removeUserAccess, setUserAccess, type UserAccess } from '../sharedActions';
import { guestOf, guestUsers } from './area';

/** An access as requests and events describe it. An update has no `type`: it applies to all accesses to the lock. */
type GuestAccess = UserAccess & { rootLocationId: string; deviceId: string };

const { PIN, TAG, FINGER } = DeviceAccessMethodType;
/** The access types that have a flag on the guest. */
const flags = [
  [PIN, 'hasDoorlockPin'],
  [TAG, 'hasDoorlockTag'],
  [FINGER, 'hasDoorlockFingerprint'],
] as const;
const disarms = ({ doorAccesses }: GuestUser) => doorAccesses.some(({ partOfAlarmSystem }) => partOfAlarmSystem);
const holds = ({ doorAccesses }: GuestUser, type: DeviceAccessMethodType) =>
  doorAccesses.some((access) => access.type === type);
/** The list of guests has only the flags. A flag without a stored access means that the accesses are unread or stale. */
const lacksAccesses = (guest: GuestUser) => flags.some(([type, flag]) => guest[flag] && !holds(guest, type));

/** Stores all of a guest's accesses, and the flags that follow from them. */
function storeAccesses(guest: GuestUser, doorAccesses: GuestUser['doorAccesses']) {
  guest.doorAccesses = doorAccesses;
  guest.hasDoorlockAccess = doorAccesses.length > 0;
  for (const [type, flag] of flags) guest[flag] = holds(guest, type);
  guest.hasDoorlockAccessDisarmLocation = disarms(guest);
}

function setAccess(home: HomeRecord | undefined, { userId, deviceId, type, partOfAlarmSystem }: UserAccess) {
  const guest = guestOf(home, userId);
  if (!home || !guest || !deviceId) return;
  const mayDisarmElsewhere = guest.hasDoorlockAccessDisarmLocation === true && lacksAccesses(guest);
  for (const [flagged, flag] of flags)
    if (type === flagged) Object.assign(guest, { hasDoorlockAccess: true, [flag]: true });
  const ofLock = guest.doorAccesses.filter((access) => access.deviceId === deviceId);
  if (partOfAlarmSystem !== undefined) for (const access of ofLock) access.partOfAlarmSystem = partOfAlarmSystem;
  if (type && !ofLock.some((access) => access.type === type)) {
    const locationId = home.location.id;
    guest.doorAccesses.push({ deviceId, type, partOfAlarmSystem: partOfAlarmSystem ?? false, locationId });
  }
  guest.hasDoorlockAccessDisarmLocation = mayDisarmElsewhere || disarms(guest);
}

function removeAccess(home: HomeRecord | undefined, { userId, deviceId, type }: UserAccess) {
  const guest = guestOf(home, userId);
  if (!guest) return;
  const rest = guest.doorAccesses.filter((access) => access.deviceId !== deviceId || access.type !== type);
  if (lacksAccesses(guest)) guest.doorAccesses = rest;
  else storeAccesses(guest, rest);
}

export const FETCH_GUEST_USER_DOOR_ACCESSES = 'Home/Users/FETCH_GUEST_USER_DOOR_ACCESSES';
export const [fetchGuestUserDoorAccesses, fetchGuestUserDoorAccessesSuccess, fetchGuestUserDoorAccessesFailure] =
  guestUsers.request(FETCH_GUEST_USER_DOOR_ACCESSES, {
    read: true,
    payload: (locationId: string, id: string) => ({ locationId, id }),
    subject: ({ locationId }) => locationId,
    replay: () => doorAccessChanges(),
    call: async ({ locationId, id }) => ({
      locationId,
      id,
      data: withoutNulls((await fetchUserDoorAccessesRequest(locationId, id)).data),
    }),
    reduce: (home, { id, data }) => {
      const guest = guestOf(home, id);
      if (guest) storeAccesses(guest, data);
    },
  });

/** Call before applying an event. Without all of the guest's accesses, the event alone cannot tell the new flags. */
function* fetchMissingAccesses({ userId, rootLocationId }: UserAccess): SagaIterator {
  const home = yield* select(({ homes }) => homes.locations[rootLocationId ?? homes.selectedRootId ?? '']);
  const guest = guestOf(home, userId);
  if (home && guest && lacksAccesses(guest)) yield put(fetchGuestUserDoorAccesses(home.location.id, userId));
}

const subject = ({ rootLocationId }: GuestAccess) => rootLocationId;
/** The request body: the access without its lock and home. */
function bodyOf<Access extends GuestAccess>({ deviceId, rootLocationId, ...body }: Access) {
  if (!rootLocationId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
  return body;
}

export const CREATE_GUEST_USER_DOOR_LOCK_ACCESS = 'Home/Users/CREATE_GUEST_USER_DOOR_LOCK_ACCESS';
export const [
  createGuestUserDoorLockAccess,
  createGuestUserDoorLockAccessSuccess,
  createGuestUserDoorLockAccessFailure,
] = guestUsers.request(CREATE_GUEST_USER_DOOR_LOCK_ACCESS, {
  subject,
  call: async (access: GuestAccess & { type: DeviceAccessMethodType; value: string }) => {
    await createDoorLockUserAccessRequest(access.deviceId, { ...bodyOf(access), sendEmailNotification: false });
    return access;
  },
  reduce: setAccess,
});
guestUsers.follow(createGuestUserDoorLockAccessSuccess, function* ({ payload: { value, ...access } }) {
  yield put(setUserAccess(access));
});

export const UPDATE_GUEST_USER_DOOR_LOCK_ACCESS = 'Home/Users/UPDATE_GUEST_USER_DOOR_LOCK_ACCESS';
export const [
  updateGuestUserDoorLockAccess,
  updateGuestUserDoorLockAccessSuccess,
  updateGuestUserDoorLockAccessFailure,
] = guestUsers.request(UPDATE_GUEST_USER_DOOR_LOCK_ACCESS, {
  subject,
  call: async (access: GuestAccess & { partOfAlarmSystem: boolean }) => {
    await updateDoorLockUserAccessRequest(access.deviceId, bodyOf(access));
    return access;
  },
  reduce: setAccess,
});
guestUsers.follow(updateGuestUserDoorLockAccessSuccess, function* ({ payload }) {
  yield put(patchUserAccess(payload));
});

export const DELETE_GUEST_USER_DOOR_LOCK_ACCESS = 'Home/Users/DELETE_GUEST_USER_DOOR_LOCK_ACCESS';
export const [
  deleteGuestUserDoorLockAccess,
  deleteGuestUserDoorLockAccessSuccess,
  deleteGuestUserDoorLockAccessFailure,
] = guestUsers.request(DELETE_GUEST_USER_DOOR_LOCK_ACCESS, {
  subject,
  call: async (access: GuestAccess & { type: DeviceAccessMethodType }) => {
    await deleteDoorLockUserAccessRequest(access.deviceId, bodyOf(access));
    return access;
  },
  reduce: removeAccess,
});
guestUsers.follow(deleteGuestUserDoorLockAccessSuccess, function* ({ payload }) {
  yield put(removeUserAccess(payload));
});

export const SET_GUEST_USER_DOOR_LOCK_ACCESS = 'Home/Users/SET__GUEST_USER_DOOR_LOCK_ACCESS';
export const setGuestUserDoorLockAccess = createAction<GuestAccess>(SET_GUEST_USER_DOOR_LOCK_ACCESS);
guestUsers.on(setGuestUserDoorLockAccess, (homes, { payload }) =>
  setAccess(homes.locations[payload.rootLocationId], payload),
);
export const REMOVE_GUEST_USER_DOOR_LOCK_ACCESS = 'Home/Users/REMOVE_GUEST_USER_DOOR_LOCK_ACCESS';
export const removeGuestUserDoorLockAccess = createAction<GuestAccess>(REMOVE_GUEST_USER_DOOR_LOCK_ACCESS);
guestUsers.on(removeGuestUserDoorLockAccess, (homes, { payload }) =>
  removeAccess(homes.locations[payload.rootLocationId], payload),
);

export const HANDLE_USER_ACCESS_CREATED = 'Home/Users/HANDLE_USER_ACCESS_CREATED';
export const handleUserAccessCreated = createAction<GuestAccess>(HANDLE_USER_ACCESS_CREATED);
guestUsers.follow(handleUserAccessCreated, function* ({ payload }) {
  yield* fetchMissingAccesses(payload);
  yield put(setUserAccess(payload));
  yield put(setGuestUserDoorLockAccess(payload));
});
export const HANDLE_USER_ACCESS_DELETED = 'Home/Users/HANDLE_USER_ACCESS_DELETED';
export const handleUserAccessDeleted = createAction<GuestAccess>(HANDLE_USER_ACCESS_DELETED);
guestUsers.follow(handleUserAccessDeleted, function* ({ payload }) {
  yield* fetchMissingAccesses(payload);
  yield put(removeUserAccess(payload));
  yield put(removeGuestUserDoorLockAccess(payload));
});
// The event of an updated access names no home: the socket follows the selected one.
guestUsers.on(patchUserAccess, (homes, { payload: { rootLocationId = homes.selectedRootId, type, ...access } }) =>
  setAccess(homes.locations[rootLocationId ?? ''], access),
);
guestUsers.follow(patchUserAccess, function* ({ payload }) {
  yield* fetchMissingAccesses(payload);
});

export const HANDLE_GUEST_USER_DOOR_TAG_ADDED = 'Home/Users/HANDLE_GUEST_USER_DOOR_TAG_ADDED';
export const handleGuestUserDoorTagAdded = createAction<UserAccess>(HANDLE_GUEST_USER_DOOR_TAG_ADDED);
guestUsers.on(handleGuestUserDoorTagAdded, (homes, { payload }) => {
  const { rootLocationId = homes.selectedRootId, type } = payload;
  if (type === TAG) setAccess(homes.locations[rootLocationId ?? ''], payload);
});
guestUsers.follow(setUserAccess, function* ({ payload }) {
  if (payload.type === TAG) yield put(handleGuestUserDoorTagAdded(payload));
});

/** The actions that change a guest's door accesses. */
export const doorAccessChanges = () => [
  createGuestUserDoorLockAccessSuccess,
  updateGuestUserDoorLockAccessSuccess,
  deleteGuestUserDoorLockAccessSuccess,
  setGuestUserDoorLockAccess,
  removeGuestUserDoorLockAccess,
  patchUserAccess,
  handleGuestUserDoorTagAdded,
];

export const SET_GUEST_USER_EMAIL = 'Home/Users/SET_GUEST_USER_EMAIL';
export const setGuestUserEmail = createAction(
  SET_GUEST_USER_EMAIL,
  (userId: string, email: string, rootLocationId: string) => ({ payload: { userId, email, rootLocationId } }),
);
guestUsers.on(setGuestUserEmail, (homes, { payload: { userId, email, rootLocationId } }) => {
  const guest = guestOf(homes.locations[rootLocationId], userId);
  if (guest) guest.email = email;
});
