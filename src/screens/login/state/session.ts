// The steps that sign-in, start-up and sign-out are made of. `auth.ts` turns them into requests.
import type { SagaIterator, Task } from 'redux-saga';
import { delay, join, put, spawn } from 'redux-saga/effects';
import { getInstallationConfigRequest, getPartnerArcServiceStatusRequest } from '#/core/api/requests';
import { removeTokens, saveTokens, signedIn, type Tokens } from '#/core/api/tokens';
import { userPool } from '#/core/api/userPool';
import { EditionConfig } from '#/core/config';
import { UserLocationRole } from '#/core/enums';
import { getErrorCode, handleError, LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import { currentLanguage, switchLanguage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { selectDeviceToken } from '#/core/store/app';
import { call, finishesWithin, select } from '#/core/store/effects';
import { fetchProfile, selectUserData, setUserDetails, type UserData, updateUserDetails } from '#/core/store/user';
import { backoff } from '#/core/utils/backoff';
import { wsDisconnect } from '#/homes/socket';
import { bugReporter } from '#/platform/bugReporter';
import { cameraService } from '#/platform/cameraService';
import { push } from '#/platform/push';
import { setArcServiceStatus, storePartnerStatus } from '#/screens/installation/state/areas';
import { registerPhone } from './pushRegistration';

/** Makes the root reducer drop what an earlier session left in the store. */
export const SESSION_STARTED = 'Auth/SESSION_STARTED';

const cameraLogoutTimeout = 2000;

/** Replaces any earlier session: after a failed user fetch, someone else can sign in without a sign-out. */
export function* startSession(tokens: Tokens): SagaIterator<void> {
  if (!tokens.pool) userPool.signOut();
  wsDisconnect();
  removeTokens();
  yield put({ type: SESSION_STARTED });
  yield* call(saveTokens, tokens);
}

/** The navigator stack in which a user starts. */
function stackFor({ roles, hasLocations, keychainEnabled }: UserData) {
  if (roles.includes(UserLocationRole.Technician)) return 'TechnicianStack';
  const hasDashboard = hasLocations || keychainEnabled || !EditionConfig.keychainFeatureEnabled;
  return hasDashboard ? 'SignedInStack' : 'DashboardTypeChoiceStack';
}

function* loadProfile(freshSignIn: boolean): SagaIterator<Partial<UserData>> {
  const profile = yield* call(fetchProfile);
  if (freshSignIn) yield* call(registerPhone, yield* select(selectDeviceToken));
  else yield* call(switchLanguage, profile.language);
  return profile;
}

/** What an installation needs to know about the edition's partner. Resolves with its failure. */
function* loadPartnerStatus(): SagaIterator<{ reason: unknown } | undefined> {
  try {
    const { data: config } = yield* call(getInstallationConfigRequest, EditionConfig.COMPANY_ID);
    yield put(storePartnerStatus(config));
    if (config.hasMultiplePartners || !config.canPerformInstallation) return;
    const { data } = yield* call(getPartnerArcServiceStatusRequest, EditionConfig.COMPANY_ID);
    yield put(setArcServiceStatus(data.arcServiceStatus));
  } catch (reason) {
    return { reason };
  }
}

function* repeatPartnerStatus(first: Task): SagaIterator<void> {
  let failure: { reason: unknown } | undefined = yield join(first);
  for (let attempt = 0; failure && signedIn(); attempt += 1) {
    yield delay(backoff(attempt));
    failure = yield* loadPartnerStatus();
  }
}

/**
 * Loads the user and opens their stack. After a fresh sign-in the account takes the app's language; at a start the app
 * takes the account's.
 */
export function* getUserSaga(freshSignIn: boolean): SagaIterator<void> {
  try {
    const partnerStatus: Task = yield spawn(loadPartnerStatus);
    const profile = yield* loadProfile(freshSignIn);
    if (profile.hasLocations || profile.keychainEnabled) {
      // Whoever has an alarm or a door must reach it, even if nothing can be installed at the moment.
      yield spawn(repeatPartnerStatus, partnerStatus);
    } else {
      const failure: { reason: unknown } | undefined = yield join(partnerStatus);
      if (failure) throw failure.reason;
    }
    yield put(setUserDetails(profile));
  } catch (reason) {
    if (getErrorCode(reason) === RemoteErrorCode.TECHNICIAN_PARTNER_NO_ACCESS) yield* call(dropCredentials);
    throw reason;
  }
  const user = yield* select(selectUserData);
  const { language } = currentLanguage();
  if (freshSignIn && user.language !== language) yield put(updateUserDetails({ language }));

  const { email, firstName, lastName } = user;
  bugReporter.identify(email, firstName && lastName ? `${firstName} ${lastName}` : email);
  bugReporter.setAttribute('Signed In', 'True');
  NavigationService.navigate(stackFor(user));
}

/** Resolves false if the tokens are still in storage. */
function dropCredentials() {
  // Not awaited: the pool's session is dropped at once, and revoking it may take long.
  userPool.signOut();
  return removeTokens();
}

/** Must not fail or hang, or the next user would find this one's data. `error` is shown on the sign-in screen. */
export function* endSession(error?: number): SagaIterator<void> {
  NavigationService.navigate('Login', { error });
  wsDisconnect();
  push.dropWaiting();
  // The next start would sign in again with tokens that are left, so do not let that pass silently.
  if (!(yield* call(dropCredentials))) NavigationService.navigate('Login', { error: LocalErrorCode.UNKNOWN_ERROR });
  yield* finishesWithin(cameraLogoutTimeout, () => cameraService.logout().catch(handleError));
  bugReporter.logOut();
  bugReporter.setAttribute('Signed In', 'False');
}
