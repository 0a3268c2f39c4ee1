// Requests of the sign-up, for an existing home or at the end of an installation.
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import {
  createArcRequest,
  getArcAvailabilityRequest,
  getLocationUsersRequest,
  getSentInvitationsRequest,
  getUserInformationsRequest,
  updateUserInformationsRequest,
} from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { getPrefixFormattedValue } from '#/core/countries/countryList';
import { ArcServiceLevel, UserLocationRole } from '#/core/enums';
import { getErrorCode, LocalErrorCode } from '#/core/errors';
import { NavigationService } from '#/core/navigation';
import { call, select } from '#/core/store/effects';
import { currentState, type RootState } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { selectCurrentLocationGateway, selectHome, selectRootId } from '#/homes/selectors';
import {
  type Holder,
  type InstallationState,
  selectInstallation,
  selectLocationHolderData,
} from '#/screens/installation/state/areas';
import {
  askForHolder,
  createGateway,
  createGatewaySaga,
  createLocation,
  endInstallation,
  inviteHolder,
  isCancelled,
} from '#/screens/installation/state/sharedSteps';
import { arc, assignSignUp, availability, clearInstallationData, selectInstallationPayload } from './areas';

function* readServiceLevel(_: unknown, locationId: string | null): SagaIterator<ArcServiceLevel> {
  if (!locationId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
  const address = (yield* select(selectHome))?.location.address;
  if (!address?.zipCode || !address.countryCode) throw LocalErrorCode.UNKNOWN_ERROR;
  const { countryCode, zipCode: postcode } = address;
  const companyId = EditionConfig.COMPANY_ID;
  return (yield* call(getArcAvailabilityRequest, { countryCode, postcode, locationId, companyId })).data;
}

/** Results in the service level at the selected home's address, which decides whether it can sign up. */
export const [startInstallation, startInstallationSuccess, startInstallationFailure] = arc.request(
  'ARC/START_INSTALLATION',
  { read: true, payload: () => undefined, call: readServiceLevel },
);

export const [fetchArcAvailability, fetchArcAvailabilitySuccess, fetchArcAvailabilityFailure] = availability.request(
  'ARC/FETCH_ARC_AVAILABILITY',
  {
    read: true,
    payload: () => undefined,
    call: readServiceLevel,
    reduce: (slice, level) => {
      slice.availability.value = level;
    },
  },
);
availability.on(fetchArcAvailabilityFailure, (slice) => {
  slice.availability.value = ArcServiceLevel.NOT_AVAILABLE;
});

export const selectSignUpSubject = (root: RootState, resumed: boolean) =>
  resumed ? selectRootId(root) : root.installation.attempt;

const findLocationOwner = ({ role }: { role?: string }) => role === UserLocationRole.Owner;

/** The e-mail address of the home's owner or invited owner. If there is neither, the holder is invited. */
async function ownerEmail(locationId: string, stored: Partial<Holder> | undefined) {
  let owner: { email?: string | null } | undefined =
    (await getLocationUsersRequest(locationId)).data.find(findLocationOwner) ??
    (await getSentInvitationsRequest(locationId)).data.find(findLocationOwner);
  if (!owner) {
    const holder = stored ?? (await askForHolder());
    await inviteHolder(locationId, holder);
    owner = holder;
  }
  if (!owner.email) throw LocalErrorCode.MISSING_LOCATION_HOLDER_EMAIL;
  return owner.email;
}

/** The user's own e-mail address. The centre needs a name and a phone number, so an incomplete profile is completed. */
async function ownEmail() {
  const { data } = await getUserInformationsRequest();
  const { email, firstName, lastName, phone, phonePrefix, phoneCountryCode } = data;
  if (firstName && lastName && phone && phonePrefix && phoneCountryCode) return email;
  // The form returns all that it is given, and the other fields of the response are not the user's to change.
  const initialValues = { email, firstName, lastName, phone, phoneCountryCode };
  const entered = await NavigationService.requestLocationHolderData({ initialValues, emailEditable: false });
  const { email: _email, ...changes } = entered;
  await updateUserInformationsRequest({ ...changes, phonePrefix: getPrefixFormattedValue(changes.phoneCountryCode) });
  return email;
}

async function createHome({ location }: InstallationState) {
  if (!location.name) throw LocalErrorCode.MISSING_LOCATION_NAME;
  return createLocation({ arcEnabled: true, ...location });
}

function* createArcSaga({ isInstallationResumed: resumed }: { isInstallationResumed: boolean }): SagaIterator<void> {
  // Copies, as cancelling empties both slices.
  const gathered = yield* select(selectInstallation);
  const membership = yield* select(selectInstallationPayload);
  // A holder in the slice of a resumed sign-up was left by an abandoned installation.
  const holder = resumed ? undefined : yield* select(selectLocationHolderData);
  const hasGateway = resumed && Boolean(yield* select(selectCurrentLocationGateway));

  let locationId: string | undefined;
  try {
    const id = resumed ? yield* select(selectRootId) : yield* call(createHome, gathered);
    if (!id) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
    locationId = id;
    if (yield* isCancelled(gathered)) return;
    yield put(assignSignUp(id));
    const email = (yield* select(selectIsTechnician)) ? yield* call(ownerEmail, id, holder) : yield* call(ownEmail);
    if (yield* isCancelled(gathered)) return;
    if (!hasGateway) yield* createGatewaySaga(createGateway(id), gathered);
    if (yield* isCancelled(gathered)) return;
    yield* call(createArcRequest, { ...membership, locationId: id, email });
  } catch (reason) {
    if (yield* isCancelled(gathered)) return;
    yield* endInstallation({ locationId: resumed ? undefined : locationId, error: getErrorCode(reason) });
    throw reason;
  }
  if (yield* isCancelled(gathered)) return;
  yield put(clearInstallationData());
  yield* endInstallation({ locationId });
}

/** Creates the membership, and first the home, its owner and its gateway where missing. Always ends on the dashboard. */
export const [createArc, createArcSuccess, createArcFailure] = arc.request('ARC/CREATE_ARC', {
  payload: (isInstallationResumed: boolean = false) => ({ isInstallationResumed }),
  // Once for each attempt, whichever home is selected. A cancelled creation does not hold up the next one.
  subject: () => String(currentState()?.installation.attempt),
  single: () => true,
  reportLate: true,
  call: createArcSaga,
});
