import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';
import { throwDoorLockError } from '#/homes/sharedActions';

export const clearError = createAction('DoorLock/CLEAR_ERROR');

const idle: Status = { loading: false, error: null };

/** Holds only the error that other screens show: a command that the gateway did not confirm. */
export const doorLockReducer = createReducer(idle, (on) => {
  on.addCase(throwDoorLockError, (_, { payload }) => ({ loading: false, error: payload }));
  on.addCase(clearError, (doorLock) => {
    doorLock.error = null;
  });
});

export const doorLockSlice = defineSlice({ reducer: doorLockReducer });
