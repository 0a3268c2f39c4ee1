import type { SagaIterator } from 'redux-saga';
import { take, takeEvery } from 'redux-saga/effects';
import { formatMessage } from '#/core/i18n';
import { NavigationService, navigator, type RouteName } from '#/core/navigation';
import { select } from '#/core/store/effects';
import { selectCurrentUserId } from '#/core/store/user';
import { showSnackbar } from '#/core/utils/snackbar';
import { fetchRootLocationsFailure, fetchRootLocationsSuccess, selectedHomeLost } from '#/homes';
import { deleteLocationUser, deleteLocationUserFailure } from '#/screens/users/state/usersManagement';

/** Screens that belong to no home, and the first steps of an installation, which stay open below the later ones. */
const independent: readonly RouteName[] = [
  'TechnicianChoice',
  'DashboardTypeChoice',
  'UserProfile',
  'PartnerCode',
  'InstallationCountry',
  'SelectLocationType',
  'LocationHolderData',
  'LocationMap',
];

function closeScreens(voluntary: boolean) {
  const stack = navigator.current?.getRootState()?.routes[0]?.state?.routes ?? [];
  if (!stack.some(({ name }) => independent.includes(name as RouteName))) NavigationService.navigate('Dashboard');
  if (!voluntary) showSnackbar(formatMessage('errors.noAccessToLocation'));
}

/** Returns to the dashboard: a lost home's screens would stay empty, or send their forms to the next home. */
export function* leaveLostHome(): SagaIterator {
  // The socket reports a user's own leaving like a removal, and may do so before the response.
  let leaving = false;
  yield takeEvery(deleteLocationUser, function* ({ payload: { userId } }): SagaIterator {
    if (userId !== (yield* select(selectCurrentUserId))) return;
    leaving = true;
    yield take([deleteLocationUserFailure, fetchRootLocationsSuccess, fetchRootLocationsFailure]);
    leaving = false;
  });
  yield takeEvery(selectedHomeLost, () => closeScreens(leaving));
}
