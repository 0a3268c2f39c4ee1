import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { call as callEffect, delay, put, race, take } from 'redux-saga/effects';
import { requestTokens } from '#/core/api/client';
import { isPermanentError } from '#/core/api/http';
import { claimsOf } from '#/core/api/jwt';
import { changePasswordRequest, forgotPasswordRequest } from '#/core/api/requests';
import { signedIn } from '#/core/api/tokens';
import { expectSessionLoss, handleErrorSilently, LocalErrorCode } from '#/core/errors';
import { currentLanguage } from '#/core/i18n';
import { navigator } from '#/core/navigation';
import { selectDeviceToken, setDeviceToken } from '#/core/store/app';
import { area, LOGOUT_SUCCESS, type Status } from '#/core/store/area';
import { call, finishesWithin, select } from '#/core/store/effects';
import type { RootState } from '#/core/store/rootState';
import { defineSlice } from '#/core/store/slice';
import { deleteAccountSuccess } from '#/core/store/user';
import { backoff } from '#/core/utils/backoff';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { storeData } from '#/core/utils/storage';
import { completeNewPassword, signInAtPool, technicianFailure } from '../technicians';
import { unregisterPhone, updateRegistration } from './pushRegistration';
import { endSession, getUserSaga, startSession } from './session';

type AuthState = Status & {
  isAuthenticated: boolean;
  /** The user of a stored session is being fetched. */
  restoringSession: boolean;
  /** The user pool's name for the last failure of a technician's sign-in. */
  cognitoError: string | null;
};
export const initialState: AuthState = {
  isAuthenticated: false,
  restoringSession: false,
  error: null,
  cognitoError: null,
  loading: false,
};

export const selectAuthLoading = ({ auth }: RootState) => auth.loading;
const selectIsAuthenticated = ({ auth }: RootState) => auth.isAuthenticated;
export const selectRestoringSession = ({ auth }: RootState) => auth.restoringSession;

const auth = area<unknown, AuthState>({ status: (slice) => slice });
const authenticate = (slice: AuthState) => {
  Object.assign(slice, initialState, { isAuthenticated: true });
};

/** Fetches the user of a stored session. A request that hangs is given up; on a slow network, each attempt has longer. */
function* restoreSession(attempt: number): SagaIterator<void> {
  const { late } = yield race({ restored: callEffect(getUserSaga, false), late: delay(10_000 * (attempt + 1)) });
  if (late) throw LocalErrorCode.NO_INTERNET_CONNECTION;
}

const FETCH_USER = 'Auth/FETCH_USER';
export const [fetchUser, fetchUserSuccess, fetchUserFailure] = auth.request(FETCH_USER, {
  read: true,
  call: () => restoreSession(0),
  reduce: authenticate,
});
auth.on(fetchUser, (slice) => {
  // Still set if Android has recreated the activity: the app starts anew, but the store lives on.
  slice.isAuthenticated = false;
  slice.restoringSession = true;
});
auth.on(fetchUserFailure, (slice) => {
  slice.restoringSession = false;
});

const SIGN_IN = 'Auth/SIGN_IN';
const TECHNICIAN_SIGN_IN = 'Auth/TECHNICIAN_SIGN_IN';
const TECHNICIAN_RESET_PASSWORD = 'Auth/TECHNICIAN_RESET_PASSWORD';

/** Returns true if no further attempt is needed. */
function* repeatStart(attempt: number, pause: number): SagaIterator<boolean> {
  if (pause > 0) yield delay(pause);
  const { isAuthenticated, loading } = yield* select((root: RootState) => root.auth);
  if (isAuthenticated || !signedIn()) return true;
  // Do not interrupt a sign-in, a registration or a password reset.
  if (loading || navigator.current?.getCurrentRoute()?.name !== 'Login') return false;
  try {
    const { replaced } = yield race({
      restored: callEffect(restoreSession, attempt),
      replaced: take([SIGN_IN, TECHNICIAN_SIGN_IN, TECHNICIAN_RESET_PASSWORD]),
    });
    if (!replaced) yield put(fetchUserSuccess());
    return !replaced;
  } catch (reason) {
    // Ends a session that is over, which also ends this saga.
    yield* call(handleErrorSilently, reason);
    return isPermanentError(reason);
  }
}
/** Repeats a failed start at once, as the Internet is back. */
export const repeatFetchUser = createAction('Auth/REPEAT_FETCH_USER');
/**
 * A start without network ends on the sign-in form, though the session is good. Whoever opened the app for an alarm must
 * not have to type a password then, so the user is fetched again, silently, until somebody signs in.
 */
auth.follow(fetchUserFailure, function* (): SagaIterator {
  let pause = backoff(0);
  for (let attempt = 1; ; attempt += 1) {
    const { ended, online } = yield race({
      ended: callEffect(repeatStart, attempt, pause),
      // An attempt that was sent before may hang on a dead connection.
      online: take(repeatFetchUser.type),
    });
    if (ended) return;
    pause = online ? 0 : backoff(attempt);
  }
});

export const [signIn, signInSuccess, signInFailure] = auth.request(SIGN_IN, {
  payload: (email: string, password: string) => ({ email, password }),
  *call({ email, password }): SagaIterator<void> {
    const tokens = yield* call(requestTokens, email, password);
    yield* startSession({ refresh: null, ...tokens, pool: false });
    yield* call(storeData, 'email', claimsOf(tokens.access).email);
    yield* getUserSaga(true);
  },
  reduce: authenticate,
});

function* technicianSignInSaga({ email, password }: { email: string; password: string }): SagaIterator<void> {
  const { accessToken, refreshToken } = yield* call(signInAtPool, email, password);
  yield* startSession({ access: accessToken, refresh: refreshToken, pool: true });
  yield* getUserSaga(true);
}

export const [technicianSignIn, technicianSignInSuccess, technicianSignInFailure] = auth.request(TECHNICIAN_SIGN_IN, {
  payload: (email: string, password: string) => ({ email, password }),
  call: technicianSignInSaga,
  reduce: authenticate,
  failure: technicianFailure,
});

/** Replaces a technician's temporary password, then signs in with the new one. */
export const [technicianResetPassword, technicianResetPasswordSuccess, technicianResetPasswordFailure] = auth.request(
  TECHNICIAN_RESET_PASSWORD,
  {
    payload: (email: string, password: string, newPassword: string) => ({ email, password, newPassword }),
    *call({ email, password, newPassword }): SagaIterator<void> {
      yield* call(completeNewPassword, email, password, newPassword);
      yield* technicianSignInSaga({ email, password: newPassword });
    },
    reduce: authenticate,
    failure: technicianFailure,
  },
);

for (const failure of [technicianSignInFailure, technicianResetPasswordFailure]) {
  auth.on(failure, (slice, { payload: { cognitoError } }) => {
    slice.cognitoError = cognitoError;
    // The technicians' dialog shows the pool's errors; the sign-in screen must not show them again.
    if (cognitoError) slice.error = null;
  });
}

const RESET_PASSWORD = 'Auth/RESET_PASSWORD';
const RESET_PASSWORD_ERROR = 'Auth/RESET_PASSWORD_ERROR';
export const [resetPassword, resetPasswordSuccess, resetPasswordFailure] = auth.request(RESET_PASSWORD, {
  // `loading` blocks the sign-in form, to which the user may return before the response.
  quiet: true,
  call: async (email: string) => {
    await forgotPasswordRequest({ email, language: currentLanguage().language });
  },
  types: { failure: RESET_PASSWORD_ERROR },
});

const CHANGE_PASSWORD = 'Auth/CHANGE_PASSWORD';
export const [changePassword, changePasswordSuccess, changePasswordFailure] = auth.request(CHANGE_PASSWORD, {
  call: async ({ password, oldPassword }: { password: string; oldPassword: string }) => {
    await changePasswordRequest({ password, oldPassword });
  },
});

const LOGOUT = 'Auth/LOGOUT';
/** Without `disconnectDevice` the phone stays registered for push messages. `error` tells the user why. */
export const [logout, logoutSuccess, logoutFailure] = auth.request(LOGOUT, {
  payload: (disconnectDevice?: boolean, error?: number) => ({ disconnectDevice: disconnectDevice ?? true, error }),
  *call({ disconnectDevice, error }): SagaIterator<void> {
    if (disconnectDevice) yield* call(unregisterPhone);
    yield* endSession(error);
  },
  types: { success: LOGOUT_SUCCESS },
  // The sign-out cancels the other requests, which would never clear `loading`, and so block the sign-in form.
  reduce: (slice) => void Object.assign(slice, initialState),
});
export { LOGOUT_SUCCESS };

const unregisterTimeout = 3000;
auth.follow(deleteAccountSuccess, function* (): SagaIterator {
  // The account's tokens are void now, so unregistering is best effort.
  expectSessionLoss();
  yield* finishesWithin(unregisterTimeout, () => unregisterPhone().catch(() => {}));
  yield put(logout(false));
});

// The push token can arrive late or change. A sign-in may have failed before registering it, a sign-out after
// unregistering it.
for (const trigger of [
  setDeviceToken,
  fetchUserSuccess,
  signInSuccess,
  technicianSignInSuccess,
  technicianResetPasswordSuccess,
  logoutFailure,
]) {
  auth.follow(trigger, function* (): SagaIterator {
    for (let attempt = 0; yield* select(selectIsAuthenticated); attempt += 1) {
      if (yield* call(updateRegistration, yield* select(selectDeviceToken))) return;
      yield delay(backoff(attempt));
    }
  });
}

const CLEAR_AUTH_ERROR = 'Auth/CLEAR_AUTH_ERROR';
const clearAuthError = createAction(CLEAR_AUTH_ERROR);
auth.on(clearAuthError, (slice) => {
  Object.assign(slice, { error: null, cognitoError: null });
});

export const authErrors: ErrorSource = { select: ({ auth }) => auth.error, clear: clearAuthError };

const authReducer = createReducer(initialState, (on) => {
  on.addMatcher(...auth.cases);
});
const loginSaga = auth.saga;

export const authSlice = defineSlice({ reducer: authReducer, saga: loginSaga });
