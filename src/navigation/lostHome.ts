import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';
import { formatMessage } from '#/core/i18n';
import { NavigationService, navigator, type RouteName } from '#/core/navigation';
import { showSnackbar } from '#/core/utils/snackbar';
import { selectedHomeLost } from '#/homes';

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

function closeScreens() {
  const stack = navigator.current?.getRootState()?.routes[0]?.state?.routes ?? [];
  if (stack.some(({ name }) => independent.includes(name as RouteName))) return;
  NavigationService.navigate('Dashboard');
  showSnackbar(formatMessage('errors.noAccessToLocation'));
}

/** Returns to the dashboard: a lost home's screens would stay empty, or send their forms to the next home. */
export function* leaveLostHome(): SagaIterator {
  yield takeEvery(selectedHomeLost, closeScreens);
}
