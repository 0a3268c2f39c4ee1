// The steps that set up a home, shared by the completion and the sign-up for the alarm receiving centre. They read no
// gathered data from the slice, which a cancellation may empty meanwhile: the caller passes its own copy.
import type { Action } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { isPermanentError } from '#/core/api/http';
import {
  createGatewayRequest,
  createInvitationRequest,
  createLocationRequest,
  getHomeRequest,
  getLocationsRequest,
  getLocationUsersRequest,
  getSentInvitationsRequest,
  type LocationBody,
} from '#/core/api/requests';
import { getPrefixFormattedValue } from '#/core/countries/countryList';
import { UserLocationRole } from '#/core/enums';
import { getErrorCode, handleError, isSessionLost, LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import { hasValues } from '#/core/forms/values';
import { NavigationService } from '#/core/navigation';
import { silently } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import type { RootState } from '#/core/store/rootState';
import { withoutNulls } from '#/core/utils/records';
import { fetchHome } from '#/homes/locations/loading';
import { fetchRootLocations, switchRootLocation } from '#/homes/locations/selection';
import { selectRootId } from '#/homes/selectors';
import {
  clearInstallationData,
  type Holder,
  type InstallationAddress,
  type InstallationGateway,
  type InstallationState,
  installation,
  selectGatewayData,
  selectInstallation,
  toHolder,
} from './areas';

const placeOf = ({ street, number, zipCode }: Partial<InstallationAddress> = {}) => [street, number, zipCode].join();

/** A home like `body` that has got neither a gateway nor people since: the response to its creation was lost. */
async function findUnfinished({ name, address, locationType, organizationId, isCertifiedMode }: LocationBody) {
  const chosen = withoutNulls({ locationType, organizationId, isCertifiedMode });
  for (const { name: stored, locationId: id } of (await getLocationsRequest()).data) {
    if (stored !== name) continue;
    const [home, users, invitations] = await Promise.all([
      getHomeRequest(id),
      getLocationUsersRequest(id),
      getSentInvitationsRequest(id),
    ]);
    const { location, gateway } = withoutNulls(home.data);
    const untouched = !gateway && users.data.length < 2 && invitations.data.length === 0;
    const same =
      placeOf(location.address) === placeOf(address) && hasValues({ isCertifiedMode: false, ...location }, chosen);
    if (untouched && same) return id;
  }
  return undefined;
}

/** The homes that were to be created. An attempt without a response, or a cancelled one, may have left a home behind. */
const attempted = new Set<string>();

/** Resolves with the new location's id, or with that of the home which an earlier attempt has created. */
export async function createLocation(body: LocationBody) {
  const attempt = [body.name, placeOf(body.address), body.partnerCode].join();
  const existing = () => findUnfinished(body).catch(() => undefined);
  const earlier = attempted.has(attempt) ? await existing() : undefined;
  if (earlier) return earlier;
  attempted.add(attempt);
  try {
    return (await createLocationRequest(body)).data.id;
  } catch (reason) {
    const created = isPermanentError(reason) ? undefined : await existing();
    if (!created) throw reason;
    return created;
  }
}

/** Opens the holder form. Resolves with the holder and the role that the form named; rejects if the form is left. */
export const askForHolder = async (isAdmin?: boolean) =>
  toHolder(await NavigationService.requestLocationHolderData({ isAdmin }), isAdmin);

/**
 * With `mayHaveJoined`, for a home that existed before, a holder who is already a member is no failure, and one who is
 * already invited gets no second invitation, which nobody could revoke.
 */
export async function inviteHolder(locationId: string, holder: Partial<Holder>, { mayHaveJoined = false } = {}) {
  const { email, role = UserLocationRole.Owner } = holder;
  if (!email) throw LocalErrorCode.MISSING_LOCATION_HOLDER_EMAIL;
  const phonePrefix = getPrefixFormattedValue(holder.phoneCountryCode);
  const isInvited = () =>
    getSentInvitationsRequest(locationId)
      .then(({ data }) => data.some((sent) => sent.role === role && sent.email.toLowerCase() === email.toLowerCase()))
      .catch(() => false);
  if (mayHaveJoined && (await isInvited())) return;
  try {
    await createInvitationRequest({ ...holder, email, role, locationId, phonePrefix });
  } catch (reason) {
    const joined = mayHaveJoined && getErrorCode(reason) === RemoteErrorCode.USER_EXISTS_IN_LOCATION;
    // The response may have been lost.
    if (!joined && (isPermanentError(reason) || !(await isInvited()))) throw reason;
  }
}

async function registerGateway(locationId: string, gateway?: InstallationGateway) {
  if (gateway) await createGatewayRequest({ ...gateway, locationId });
}

export const [createGateway, createGatewaySuccess, createGatewayFailure] = installation.request(
  'Installation/CREATE_GATEWAY',
  {
    *call(locationId: string): SagaIterator<void> {
      yield* call(registerGateway, locationId, yield* select(selectGatewayData));
    },
    reduce: (slice) => {
      delete slice.gateway;
    },
  },
);

const selectIsOver = (root: RootState, { attempt }: InstallationState) => selectInstallation(root).attempt !== attempt;

/** Registers the gateway, if there is one. Never throws: a failure stays in `installation.error` for the dashboard. */
export function* createGatewaySaga(
  { payload: locationId }: ReturnType<typeof createGateway>,
  gathered: InstallationState,
): SagaIterator<void> {
  if (!gathered.gateway) return;
  let outcome: Action;
  try {
    yield* call(registerGateway, locationId, gathered.gateway);
    outcome = createGatewaySuccess();
  } catch (reason) {
    outcome = createGatewayFailure(yield* call(handleError, reason));
  }
  // Both change the slice, which may hold the next installation's data.
  if (!(yield* select(selectIsOver, gathered))) yield put(outcome);
}

/**
 * Whether the installation that had gathered this data was cancelled. Checked after each step: it then ends silently,
 * as the next one may have begun. What it has set up so far appears among the homes.
 */
export function* isCancelled(gathered: InstallationState): SagaIterator<boolean> {
  if (!(yield* select(selectIsOver, gathered))) return false;
  yield put(silently(fetchRootLocations()));
  const selected = yield* select(selectRootId);
  if (selected) yield put(silently(fetchHome(selected)));
  return true;
}

/**
 * Clears the gathered data, reloads the homes and switches to `locationId` if given, and opens the dashboard. After a
 * failure, call it with the code before the code is stored, so that the dashboard is the screen that shows it.
 */
export function* endInstallation({ locationId, error }: { locationId?: string; error?: number }): SagaIterator<void> {
  yield put(clearInstallationData());
  // The sign-out opens the sign-in screen, which the dashboard must not replace.
  if (isSessionLost(error) || isSessionLost((yield* select(selectInstallation)).error)) return;
  // Also without an id: the home may exist, though no response has told so.
  yield put(silently(fetchRootLocations()));
  if (locationId) yield put(switchRootLocation(locationId));
  NavigationService.navigate('Dashboard', error === undefined ? undefined : { error });
}
