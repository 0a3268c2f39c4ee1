import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** Changing a user's role. */
export type ChangePermissionState = Status;
export const initialState: ChangePermissionState = { loading: false, error: null };

const changePermission = area<unknown, ChangePermissionState>({ status: (slice) => slice });

export const changePermissionReducer = createReducer(initialState, (on) => {
  on.addMatcher(...changePermission.cases);
});

export const changePermissionSlice = defineSlice({ reducer: changePermissionReducer, saga: changePermission.saga });
