import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** Which events the user is notified of. */
export type NotificationPreferencesState = Status;
export const initialState: NotificationPreferencesState = { loading: false, error: null };

const notificationPreferences = area<unknown, NotificationPreferencesState>({ status: (slice) => slice });

export const notificationPreferencesReducer = createReducer(initialState, (on) => {
  on.addMatcher(...notificationPreferences.cases);
});

export const notificationPreferencesSlice = defineSlice({
  reducer: notificationPreferencesReducer,
  saga: notificationPreferences.saga,
});
