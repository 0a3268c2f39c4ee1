import { createReducer } from '@reduxjs/toolkit';
import { getUserPreferencesRequest, updateUserPreferencesRequest } from '#/core/api/requests';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';

/** Which events the user gets a push message for. `push` stands for arming and disarming. */
export type Preferences = Partial<
  Record<'push' | 'pushDoorLocked' | 'pushDoorUnlocked' | 'technicalAlarmDevices', boolean>
>;
type NotificationPreferencesState = Status & { preferences: Preferences };
const initialState: NotificationPreferencesState = {
  loading: false,
  error: null,
  preferences: { push: true, pushDoorLocked: true, pushDoorUnlocked: true, technicalAlarmDevices: true },
};

const notifications = area<unknown, NotificationPreferencesState>({ status: (slice) => slice });
const merge = ({ preferences }: NotificationPreferencesState, changes: Preferences) => {
  Object.assign(preferences, changes);
};

export const [getNotificationPreferences, getNotificationPreferencesSuccess, getNotificationPreferencesFailure] =
  notifications.request('Notifications/GET_NOTIFICATION_PREFERENCES', {
    read: true,
    call: async (): Promise<Preferences> => {
      const { push, pushDoorLocked, pushDoorUnlocked, technicalAlarmDevices } = (await getUserPreferencesRequest())
        .data;
      return { push, pushDoorLocked, pushDoorUnlocked, technicalAlarmDevices };
    },
    reduce: merge,
  });

export const [
  updateNotificationPreferences,
  updateNotificationPreferencesSuccess,
  updateNotificationPreferencesFailure,
] = notifications.request('Notifications/UPDATE_NOTIFICATION_PREFERENCES', {
  call: async (preferences: Preferences) => {
    await updateUserPreferencesRequest(preferences);
    return preferences;
  },
  reduce: merge,
});

const clearError = notifications.clear('Notifications/CLEAR_ERROR');
export const notificationPreferencesErrors: ErrorSource = {
  select: (root) => root.notificationPreferences.error,
  clear: clearError,
};

const notificationPreferencesReducer = createReducer(initialState, (on) => {
  on.addMatcher(...notifications.cases);
});
const notificationPreferencesSaga = notifications.saga;

export const notificationPreferencesSlice = defineSlice({
  reducer: notificationPreferencesReducer,
  saga: notificationPreferencesSaga,
});
