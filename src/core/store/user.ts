import { createAction, createReducer } from '@reduxjs/toolkit';
import {
  deleteCurrentUserRequest,
  getUserInformationsRequest,
  updateUserInformationsRequest,
} from '#/core/api/requests';
import { UserLocationRole } from '#/core/enums';
import { switchLanguage } from '#/core/i18n';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';

/** The signed-in user's profile. Further fields of the backend's record are stored too. */
export type UserData = {
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  phoneCountryCode?: string;
  phonePrefix?: string;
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
export const selectCurrentUserId = ({ user }: WithUser) => user.data.id;
export const selectIsTechnician = ({ user }: WithUser) => user.data.roles.includes(UserLocationRole.Technician);

export async function fetchProfile(): Promise<Partial<UserData>> {
  const { data } = await getUserInformationsRequest();
  const defaults: Record<string, unknown> = initialState.data;
  // A field that is null has been cleared.
  return Object.fromEntries(
    Object.entries({ roles: [], ...data }).map(([name, value]) => [name, value ?? defaults[name]]),
  );
}

const merge = ({ data }: UserState, fields: Partial<UserData>) => {
  Object.assign(data, fields);
};

// A response for a user who has signed out since is dropped.
const user = area<WithUser, UserState>({ status: (slice) => slice, selectSubject: (root) => root.user.data.id });

const SET_USER_DETAILS = 'User/SET_USER_DETAILS';
export const setUserDetails = createAction<Partial<UserData>>(SET_USER_DETAILS);

const FETCH_USER_DETAILS = 'User/FETCH_USER_DETAILS';
/** Also switches the app to the account's language. */
export const [fetchUserDetails, fetchUserDetailsSuccess, fetchUserDetailsFailure] = user.request(FETCH_USER_DETAILS, {
  read: true,
  call: async () => {
    const profile = await fetchProfile();
    await switchLanguage(profile.language);
    return profile;
  },
  reduce: merge,
});

const UPDATE_USER_DETAILS = 'User/UPDATE_USER_DETAILS';
/** A `language` among the fields also becomes the app's. */
export const [updateUserDetails, updateUserDetailsSuccess, updateUserDetailsFailure] = user.request(
  UPDATE_USER_DETAILS,
  {
    call: async (fields: Partial<UserData>) => {
      await updateUserInformationsRequest(fields);
      await switchLanguage(fields.language);
      return fields;
    },
    reduce: merge,
  },
);

const DELETE_ACCOUNT = 'User/DELETE_ACCOUNT';
/** A sign-out follows the success; see `screens/login/state/auth.ts`. */
export const [deleteAccount, deleteAccountSuccess, deleteAccountFailure] = user.request(DELETE_ACCOUNT, {
  call: async () => {
    await deleteCurrentUserRequest();
  },
});

const CLEAR_ERROR = 'User/CLEAR_ERROR';
export const clearError = user.clear(CLEAR_ERROR);

export const userErrors: ErrorSource = { select: ({ user }) => user.error, clear: clearError };

const userReducer = createReducer(initialState, (on) => {
  on.addCase(setUserDetails, (slice, { payload }) => {
    slice.loading = false;
    merge(slice, payload);
  });
  on.addMatcher(...user.cases);
});
const userSaga = user.saga;

export const userSlice = defineSlice({ reducer: userReducer, saga: userSaga });
