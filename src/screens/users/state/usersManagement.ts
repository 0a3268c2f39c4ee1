import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** A home's users and invitations. */
export type UsersManagementState = Status;
export const initialState: UsersManagementState = { loading: false, error: null };

const usersManagement = area<unknown, UsersManagementState>({ status: (slice) => slice });

export const usersManagementReducer = createReducer(initialState, (on) => {
  on.addMatcher(...usersManagement.cases);
});

export const usersManagementSlice = defineSlice({
  reducer: usersManagementReducer,
  saga: usersManagement.saga,
  resetTransientFlags: (stored) => ({ ...stored, loading: false, error: null }),
});
