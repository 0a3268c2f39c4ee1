// Writes to the held lock. The gateway confirms all but the scan; the confirmation stores a success text in `message`.
import { type Action, createAction, type PayloadAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import {
  createDoorLockUserAccessRequest,
  type DeviceAccessBody,
  deleteDoorLockUserAccessRequest,
  scanTagRequest,
  updateDoorLockSettingsRequest,
  updateDoorLockUserAccessRequest,
} from '#/core/api/requests';
import { formatMessage, type TextKey } from '#/core/i18n';
import { call, select } from '#/core/store/effects';
import { setDoorLockSetting } from '#/homes/devices';
import { setGuestUserEmail } from '#/homes/guests';
import { guestOf } from '#/homes/guests/area';
import { patchUserAccess, removeUserAccess, setUserAccess, type UserAccess } from '#/homes/sharedActions';
import { texts } from '../access/texts';
import { type DoorLockState, heldLock, requireLock } from './areas';
import { selectDeviceId } from './initialize';
import {
  concernsLock,
  type DoorLockUser,
  fetchUsers,
  fetchUsersSuccess,
  selectDoorLockUser,
  setUserEmail,
} from './users';

export const setMessage = createAction<string | null>('DoorLock/SET_MESSAGE');
heldLock.on(setMessage, (slice, { payload }) => {
  slice.message = payload;
});
function* showMessage(text: TextKey): SagaIterator {
  yield put(setMessage(formatMessage(text)));
}

function markSettings({ settingsPending }: DoorLockState, keys: string[], pending: boolean) {
  for (const key of keys) settingsPending[key] = pending;
}
/** A lock may refuse a switch by reporting its old value. It may report any other kind of value in another form. */
const contradicts = (reported: unknown, sent: unknown) =>
  typeof reported === 'boolean' && typeof sent === 'boolean' && reported !== sent;

export const [updateSettings, , updateSettingsFailure] = heldLock.request('DoorLock/UPDATE_SETTINGS', {
  call: async (values: Record<string, unknown>, deviceId, { signal }) => {
    await updateDoorLockSettingsRequest(requireLock(deviceId), values, signal);
    return Object.keys(values);
  },
  reduce: (slice, keys) => markSettings(slice, keys, false),
  failure: (error, values) => ({ error, fields: Object.keys(values) }),
  confirmed: {
    by: setDoorLockSetting,
    test: ({ settingName, value, ...event }, values, deviceId) =>
      concernsLock(event, deviceId) && settingName in values && !contradicts(value, values[settingName]),
    after: () => showMessage('savedChangesMessage'),
  },
});
heldLock.on(updateSettings, (slice, { payload }) => markSettings(slice, Object.keys(payload), true));
heldLock.on(updateSettingsFailure, (slice, { payload, meta }) => {
  if (!meta.late) markSettings(slice, payload.fields, false);
});

/** `rootLocationId` is the home of the user list. It is not sent. */
type InHome = { userId: string; rootLocationId: string };
type DoorLockAccessRequest = InHome & Partial<DeviceAccessBody> & { partOfAlarmSystem?: boolean };
/** The accesses that the app creates and deletes. */
type ManagedAccess = 'pin' | 'tag' | 'finger';

/** Compares lock, user and type, as far as the event and the request have them. */
const isSameAccess = (event: UserAccess, { userId, type }: DoorLockAccessRequest, deviceId: string | null) =>
  concernsLock(event, deviceId) && event.userId === userId && (!event.type || !type || event.type === type);

const holds = ({ accessTypes }: DoorLockUser, { type }: DoorLockAccessRequest) =>
  type !== undefined && accessTypes.includes(type);

/**
 * The lock's event confirms a write. A phone that was put away has missed it, but reads the users again on the return:
 * the write is also confirmed if they show its result.
 */
const confirmedBy = (
  event: typeof setUserAccess | typeof patchUserAccess | typeof removeUserAccess,
  isResult: (user: DoorLockUser, request: DoorLockAccessRequest) => boolean,
) => ({
  by: {
    type: event.type,
    match: (action: Action<string>): action is PayloadAction<UserAccess | DoorLockUser[]> =>
      event.match(action) || (fetchUsersSuccess.match(action) && action.meta.silent === true),
  },
  *test(
    payload: UserAccess | DoorLockUser[],
    request: DoorLockAccessRequest,
    deviceId: string | null,
  ): SagaIterator<boolean> {
    if (!Array.isArray(payload)) return isSameAccess(payload, request, deviceId);
    const user = yield* select(selectDoorLockUser, request.userId);
    // Another lock may be open by now.
    return user !== undefined && (yield* select(selectDeviceId)) === deviceId && isResult(user, request);
  },
});

/** The backend saves a guest's invitation address as that guest's e-mail address. */
function* storeGuestEmail({ userId, rootLocationId, notificationEmail }: DoorLockAccessRequest): SagaIterator<void> {
  const guest = yield* select(({ homes }) => guestOf(homes.locations[rootLocationId], userId));
  if (!guest || !notificationEmail) return;
  yield put(setGuestUserEmail(userId, notificationEmail, rootLocationId));
  yield put(setUserEmail(userId, notificationEmail));
}

export const [createUserAccess] = heldLock.request('DoorLock/CREATE_USER_ACCESS', {
  *call(request: InHome & DeviceAccessBody, deviceId, { signal }): SagaIterator<void> {
    const { rootLocationId, ...body } = request;
    yield* call(createDoorLockUserAccessRequest, requireLock(deviceId), body, signal);
    yield* storeGuestEmail(request);
  },
  confirmed: { ...confirmedBy(setUserAccess, holds), after: () => showMessage(`${texts}.doorCodeCreated`) },
});

/** Replaces a door code or, with `partOfAlarmSystem`, sets whether the user's accesses disarm the home. */
export const [updateUserAccess] = heldLock.request('DoorLock/UPDATE_USER_ACCESS', {
  *call(request: DoorLockAccessRequest, deviceId, { signal }): SagaIterator<void> {
    const { rootLocationId, ...body } = request;
    yield* call(updateDoorLockUserAccessRequest, requireLock(deviceId), body, signal);
    yield* storeGuestEmail(request);
  },
  confirmed: {
    // The users do not show a replaced code.
    ...confirmedBy(patchUserAccess, (user, request) => user.partOfAlarmSystem === request.partOfAlarmSystem),
    after: ({ partOfAlarmSystem }) =>
      showMessage(partOfAlarmSystem === undefined ? `${texts}.doorCodeUpdated` : `${texts}.changesSavedSuccessMessage`),
  },
});

const accessDeletedMessages: Record<ManagedAccess, TextKey> = {
  pin: `${texts}.doorCodeDeleted`,
  tag: `${texts}.keyTagDeleted`,
  finger: `${texts}.fingerprintDeleted`,
};
export const [deleteUserAccess, deleteUserAccessSuccess] = heldLock.request('DoorLock/DELETE_USER_ACCESS', {
  call: async ({ rootLocationId, ...body }: InHome & { type: ManagedAccess }, deviceId, { signal }) => {
    await deleteDoorLockUserAccessRequest(requireLock(deviceId), body, signal);
    return rootLocationId;
  },
  confirmed: {
    ...confirmedBy(removeUserAccess, (user, request) => !holds(user, request)),
    after: ({ type }) => showMessage(accessDeletedMessages[type]),
  },
});
heldLock.follow(deleteUserAccessSuccess, function* ({ payload: rootLocationId, meta }): SagaIterator {
  if (!meta.late) yield put(fetchUsers(rootLocationId));
});

type AccessScanRequest = { type: 'tag' | 'finger'; userId: string; sendEmailNotification: boolean };
/** Puts the lock into its scanning mode. The new access arrives as a socket event. */
export const [scanAccessMethod] = heldLock.request('DoorLock/SCAN_ACCESS_METHOD', {
  call: async (body: AccessScanRequest, deviceId) => void (await scanTagRequest(requireLock(deviceId), body)),
});
