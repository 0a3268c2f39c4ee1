import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { select } from '#/core/store/effects';
import { findDevice } from '#/core/store/rootState';
import { heldLock, initialState, type WithDoorLock } from './areas';
import { fetchUsers } from './users';

export const selectDeviceId = ({ doorLock }: WithDoorLock) => doorLock.deviceId;

export type InitializeOptions = { fetchUsers?: boolean };

/** Makes the slice hold this lock. Drops everything that it held before, even for the same lock. */
export const initializeState = createAction(
  'DoorLock/INITIALIZE_STATE',
  (deviceId: string, options?: InitializeOptions) => ({ payload: { deviceId, ...options } }),
);
heldLock.on(initializeState, (slice, { payload: { deviceId } }) => {
  Object.assign(slice, initialState, { deviceId });
});
heldLock.follow(initializeState, function* ({ payload }): SagaIterator {
  if (payload.fetchUsers) yield put(fetchUsers((yield* select(findDevice, payload.deviceId))?.rootLocationId));
});
