// The `doorCode` slice: the signed-in user's own code on a lock. The lock's home need not be selected, so its events may
// not arrive: a change counts once the backend has accepted it, a deletion once the backend no longer lists the code.

import { createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay } from 'redux-saga/effects';
import {
  deleteDoorLockUserAccessRequest,
  getDoorLockUsersRequest,
  updateDoorLockUserAccessRequest,
} from '#/core/api/requests';
import { DeviceAccessMethodType } from '#/core/enums';
import { area, type Status, untilExecuted } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';

type DoorCodeState = Status & {
  /** By lock id: whether the user has a code on it. Absent until the backend has said so. */
  userHasAccess: Record<string, boolean | undefined>;
};
const initialState: DoorCodeState = { loading: false, error: null, userHasAccess: {} };

const doorCode = area<unknown, DoorCodeState>({ status: (slice) => slice, target: (slice) => slice });

function* ownCode() {
  const userId: string = yield* select(({ user }) => user.data.id);
  return { userId, type: DeviceAccessMethodType.PIN };
}

function* hasCode(deviceId: string): SagaIterator<boolean> {
  const own = yield* ownCode();
  const { data } = yield* call(getDoorLockUsersRequest, deviceId);
  return data.some(({ userId, type }) => userId === own.userId && type === own.type);
}

export const [fetchUserAccessStatus] = doorCode.request('DoorCode/FETCH_USER_ACCESS_STATUS', {
  read: true,
  subject: (deviceId) => deviceId,
  latest: true,
  types: { failure: 'DoorCode/FETCH_USER_ACCESS_STATUS_ERROR' },
  *call(deviceId: string): SagaIterator<{ deviceId: string; hasAccess: boolean }> {
    return { deviceId, hasAccess: yield* hasCode(deviceId) };
  },
  reduce: ({ userHasAccess }, { deviceId, hasAccess }) => {
    userHasAccess[deviceId] = hasAccess;
  },
});

export const [changeDoorCode] = doorCode.request('DoorCode/CHANGE_DOOR_CODE', {
  payload: (deviceId: string, value: string) => ({ deviceId, value }),
  *call({ deviceId, value }): SagaIterator<void> {
    yield* call(updateDoorLockUserAccessRequest, deviceId, { ...(yield* ownCode()), value });
  },
});

/** A failed read says nothing: the next one may succeed. */
function* isDeleted(deviceId: string): SagaIterator<boolean> {
  try {
    return !(yield* hasCode(deviceId));
  } catch {
    return false;
  }
}
export const [deleteDoorCode] = doorCode.request('DoorCode/DELETE_DOOR_CODE', {
  *call(deviceId: string): SagaIterator<string> {
    yield* call(deleteDoorLockUserAccessRequest, deviceId, yield* ownCode());
    yield* untilExecuted(function* () {
      while (!(yield* isDeleted(deviceId))) yield delay(1000);
    });
    return deviceId;
  },
  reduce: ({ userHasAccess }, deviceId) => {
    userHasAccess[deviceId] = false;
  },
});

const clearError = doorCode.clear('DoorCode/CLEAR_ERROR');
export const doorCodeErrors: ErrorSource = { select: (root) => root.doorCode.error, clear: clearError };

const doorCodeReducer = createReducer(initialState, (on) => {
  on.addMatcher(...doorCode.cases);
});

export const doorCodeSlice = defineSlice({ reducer: doorCodeReducer, saga: doorCode.saga });
