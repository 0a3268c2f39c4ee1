import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { login, removeTokens } from '#/core/api/client';
import { claimsOf } from '#/core/api/jwt';
import { disconnectUserAndDevice, getUserInformationsRequest, sendUserDeviceInfo } from '#/core/api/requests';
import { userPool } from '#/core/api/userPool';
import { handleError, LocalErrorCode } from '#/core/errors';
import { currentLanguage, switchLanguage } from '#/core/i18n';
import type { AppSliceState } from '#/core/store/app';
import { area, LOGOUT_SUCCESS, type Status } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import { storeData } from '#/core/utils/storage';
import { wsDisconnect } from '#/homes/socket';
import { bugReporter } from '#/platform/bugReporter';
import { cameraService } from '#/platform/cameraService';
import { deviceFacts } from '#/platform/deviceFacts';
import { runtime } from '#/platform/runtime';
import { profileOf, setUserDetails, updateUserDetails } from './user';

/** `cognitoError`: how a technician's sign-in failed, in the user pool's own words. */
export type AuthState = Status & { isAuthenticated: boolean; cognitoError: string | null };
export const initialState: AuthState = { isAuthenticated: false, error: null, cognitoError: null, loading: false };

const auth = area<unknown, AuthState>({ status: (slice) => slice });
const signedIn = (slice: AuthState) => {
  Object.assign(slice, { isAuthenticated: true, error: null, cognitoError: null });
};

const selectDeviceToken = ({ app }: { app: AppSliceState }) => app.deviceToken;

/** Without a push token nobody is warned of an alarm: that is no sign-in. */
function* registerPhone(): SagaIterator {
  if (yield* call(deviceFacts.isEmulator)) return;
  const deviceTokenId = yield* select(selectDeviceToken);
  if (!deviceTokenId) throw LocalErrorCode.UNABLE_TO_REGISTER_DEVICE;
  const uniqueDeviceId = yield* call(deviceFacts.uniqueId);
  yield* call(sendUserDeviceInfo, { uniqueDeviceId, deviceTokenId, platform: runtime.os });
}

/** `fresh`: after a sign-in the account takes the app's language over, at a start the app takes the account's. */
function* readUser(fresh: boolean): SagaIterator<void> {
  const { data } = yield* call(getUserInformationsRequest);
  const profile = profileOf(data);
  const { language } = currentLanguage();
  if (fresh) yield* call(registerPhone);
  else yield* call(switchLanguage, profile.language);
  yield put(setUserDetails(profile));
  if (fresh && profile.language !== language) yield put(updateUserDetails({ language }));

  const { email = '', firstName, lastName } = profile;
  bugReporter.identify(email, firstName && lastName ? `${firstName} ${lastName}` : email);
  bugReporter.setAttribute('Signed In', 'True');
}

export const FETCH_USER = 'Auth/FETCH_USER';
export const [fetchUser, fetchUserSuccess, fetchUserFailure] = auth.request(FETCH_USER, {
  payload: (fresh?: boolean) => fresh ?? false,
  call: readUser,
  reduce: signedIn,
});

export const SIGN_IN = 'Auth/SIGN_IN';
export const [signIn, signInSuccess, signInFailure] = auth.request(SIGN_IN, {
  payload: (email: string, password: string) => ({ email, password }),
  *call({ email, password }): SagaIterator<void> {
    const { access_token } = yield* call(login, email, password);
    yield* call(readUser, true);
    yield* call(storeData, 'email', claimsOf(access_token).email);
  },
  reduce: signedIn,
});

type SignOut = { disconnectDevice: boolean; error?: number };
export const LOGOUT = 'Auth/LOGOUT';
/** Without `disconnectDevice` the phone stays registered for push messages. `error` tells the user why. */
export const [logout, logoutSuccess, logoutFailure] = auth.request(LOGOUT, {
  payload: (disconnectDevice?: boolean, error?: number): SignOut => ({
    disconnectDevice: disconnectDevice ?? true,
    error,
  }),
  *call({ disconnectDevice, error }: SignOut): SagaIterator<number | null> {
    if (disconnectDevice && !(yield* call(deviceFacts.isEmulator))) {
      const uniqueDeviceId = yield* call(deviceFacts.uniqueId);
      yield* call(disconnectUserAndDevice, { uniqueDeviceId });
    }
    // Nobody waits for the user pool to hear of it.
    userPool.signOut();
    yield* call(removeTokens);
    yield* call(wsDisconnect);
    // From here on there is no way back: the next user would find this one's homes.
    yield* call(() => cameraService.logout().catch(handleError));
    bugReporter.logOut();
    bugReporter.setAttribute('Signed In', 'False');
    return error ?? null;
  },
  reduce: (slice, error) => {
    Object.assign(slice, initialState, { error });
  },
  types: { success: LOGOUT_SUCCESS },
});
export { LOGOUT_SUCCESS };

export const CLEAR_AUTH_ERROR = 'Auth/CLEAR_AUTH_ERROR';
export const clearAuthError = createAction(CLEAR_AUTH_ERROR);

export const authReducer = createReducer(initialState, (on) => {
  on.addCase(clearAuthError, (slice) => {
    Object.assign(slice, { error: null, cognitoError: null });
  });
  on.addMatcher(...auth.cases);
});
export const authSaga = auth.saga;

export const authSlice = defineSlice({ reducer: authReducer, saga: authSaga });
