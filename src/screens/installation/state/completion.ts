import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { createInvitationRequest, type InvitationBody, type LocationBody } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { ArcMembershipStatus, ArcStatus, isCommunityType, UserLocationRole } from '#/core/enums';
import { getErrorCode, LocalErrorCode } from '#/core/errors';
import { NavigationService } from '#/core/navigation';
import { call, select } from '#/core/store/effects';
import { selectIsTechnician } from '#/core/store/user';
import type { HomeRecord } from '#/homes/records';
import { selectHome, selectRootId } from '#/homes/selectors';
import { clearInstallationData as clearArcInstallationData } from '#/screens/services/arc/state/areas';
import { isExitConfirmed } from '../flow';
import {
  type InstallationState,
  installation,
  selectArcStepEnabled,
  selectInstallation,
  selectLocationHolderData,
} from './areas';
import {
  askForHolder,
  createGateway,
  createGatewaySaga,
  createLocation,
  endInstallation,
  inviteHolder,
  isCancelled,
} from './sharedSteps';

type Completion = { isInstallationResumed: boolean; skipArc?: boolean };

const needsNoMembership = (home?: HomeRecord) =>
  home?.arcMembershipStatus === ArcMembershipStatus.ACTIVE || home?.arcServiceStatus === ArcStatus.Disabled;

const locationBody = ({ organization, location, isArcStepEnabled }: InstallationState): LocationBody => ({
  organizationId: isCommunityType(location.locationType) ? organization?.id : undefined,
  ...location,
  arcEnabled: isArcStepEnabled,
});

function* completeInstallationSaga({ isInstallationResumed: resumed, skipArc }: Completion): SagaIterator<void> {
  // A copy, as cancelling empties the slice.
  const gathered = yield* select(selectInstallation);
  const home = resumed ? yield* select(selectHome) : undefined;
  // A holder in the slice of a resumed installation was left by an abandoned one.
  const storedHolder = resumed ? undefined : yield* select(selectLocationHolderData);
  const selectedId = yield* select(selectRootId);
  // Another home may be selected before the user answers an open cancel question.
  if (yield* call(isExitConfirmed)) return;

  if ((yield* select(selectArcStepEnabled)) && !skipArc && !needsNoMembership(home)) {
    return NavigationService.navigate('ARC', { isInstallationFlow: true, isInstallationResumed: resumed });
  }

  let locationId: string | undefined;
  try {
    const id = resumed ? selectedId : yield* call(createLocation, locationBody(gathered));
    if (!id) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
    locationId = id;
    if (yield* isCancelled(gathered)) return;
    if (yield* select(selectIsTechnician)) {
      const type = resumed ? home?.location.locationType : gathered.location.locationType;
      const holder = storedHolder ?? (yield* call(askForHolder, isCommunityType(type)));
      yield* call(inviteHolder, id, holder, { mayHaveJoined: resumed });
      if (yield* isCancelled(gathered)) return;
    }
    yield* createGatewaySaga(createGateway(id), gathered);
  } catch (reason) {
    if (yield* isCancelled(gathered)) return;
    yield put(clearArcInstallationData());
    yield* endInstallation({ locationId: resumed ? undefined : locationId, error: getErrorCode(reason) });
    throw reason;
  }
  if (yield* isCancelled(gathered)) return;
  yield put(clearArcInstallationData());
  yield* endInstallation({ locationId });
}

/** Sets up the home and opens the dashboard, or hands over to the sign-up for the alarm receiving centre. */
export const [completeInstallation, completeInstallationSuccess, completeInstallationFailure] = installation.request(
  'Installation/COMPLETE_INSTALLATION',
  {
    payload: (isInstallationResumed: boolean = false, skipArc?: boolean): Completion => ({
      isInstallationResumed,
      ...(skipArc !== undefined && { skipArc }),
    }),
    // Once for each attempt: a cancelled completion that still runs does not hold up the next installation's.
    single: () => true,
    // The end of the saga clears the data, which starts a new attempt before the failure is stored.
    reportLate: true,
    call: completeInstallationSaga,
  },
);

/** Invites an owner outside a completion. */
export const [inviteLocationHolder, inviteLocationHolderSuccess, inviteLocationHolderFailure] = installation.request(
  'Installation/INVITE_LOCATION_HOLDER',
  {
    call: async (invitation: Omit<InvitationBody, 'role'>) => {
      const { COMPANY_ID: companyId } = EditionConfig;
      await createInvitationRequest({ ...invitation, role: UserLocationRole.Owner, companyId });
    },
  },
);
