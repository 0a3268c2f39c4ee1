import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';
import { throwDoorLockError } from '#/homes/sharedActions';

export type DoorLockState = Status;
export const initialState: DoorLockState = { loading: false, error: null };

const doorLock = area<unknown, DoorLockState>({ status: (slice) => slice });

export const clearError = doorLock.clear('DoorLock/CLEAR_ERROR');

// Other screens show this error too: it reports any command that the gateway did not confirm.
doorLock.on(throwDoorLockError, (slice, { payload }) => {
  slice.loading = false;
  slice.error = payload;
});

export const doorLockReducer = createReducer(initialState, (on) => {
  on.addMatcher(...doorLock.cases);
});

export const doorLockSlice = defineSlice({ reducer: doorLockReducer, saga: doorLock.saga });
