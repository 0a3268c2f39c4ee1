import { createAction, createReducer } from '@reduxjs/toolkit';
import { type UserResponse, updateUserInformationsRequest } from '#/core/api/requests';
import type { UserLocationRole } from '#/core/enums';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** Whoever is signed in, with whatever else the backend tells of them. */
export type UserData = {
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  language: string;
  hasDoorlockAccess: boolean;
  hasAlarmPin: boolean;
  hasAlarmTag: boolean;
  hasDoorlockPin: boolean;
  hasDoorlockTag: boolean;
  hasDoorlockFingerprint: boolean;
  roles: UserLocationRole[];
  active: boolean;
  keychainEnabled: boolean;
  hasLocations: boolean;
};
export type UserState = Status & { data: UserData };
type WithUser = { user: UserState };

export const initialState: UserState = {
  loading: false,
  error: null,
  data: {
    id: '',
    firstName: '',
    lastName: '',
    email: '',
    phone: '',
    language: '',
    hasDoorlockAccess: false,
    hasAlarmPin: false,
    hasAlarmTag: false,
    hasDoorlockPin: false,
    hasDoorlockTag: false,
    hasDoorlockFingerprint: false,
    roles: [],
    active: true,
    keychainEnabled: false,
    hasLocations: false,
  },
};
export const selectUserData = ({ user }: WithUser) => user.data;

/** What the backend's record tells, in the app's terms. */
export const profileOf = ({ roles = [], ...profile }: Partial<UserResponse>) =>
  ({ ...profile, roles }) as Partial<UserData>;

// An answer for someone who has signed out since is nobody's.
const user = area<WithUser, UserState>({ status: (slice) => slice, about: (root) => root.user.data.id });

export const SET_USER_DETAILS = 'User/SET_USER_DETAILS';
export const setUserDetails = createAction<Partial<UserData>>(SET_USER_DETAILS);

export const UPDATE_USER_DETAILS = 'User/UPDATE_USER_DETAILS';
export const [updateUserDetails, updateUserDetailsSuccess, updateUserDetailsFailure] = user.request(
  UPDATE_USER_DETAILS,
  {
    call: async (fields: Partial<UserData>) => {
      await updateUserInformationsRequest(fields);
      return fields;
    },
    reduce: ({ data }, fields) => {
      Object.assign(data, fields);
    },
  },
);

export const CLEAR_ERROR = 'User/CLEAR_ERROR';
export const clearError = user.clear(CLEAR_ERROR);

export const userReducer = createReducer(initialState, (on) => {
  on.addCase(setUserDetails, (slice, { payload }) => {
    slice.loading = false;
    Object.assign(slice.data, payload);
  });
  on.addMatcher(...user.cases);
});
export const userSaga = user.saga;

export const userSlice = defineSlice({ reducer: userReducer, saga: userSaga });
