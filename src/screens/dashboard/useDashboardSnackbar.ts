import { type RouteProp, useRoute } from '@react-navigation/core';
import { useEffect } from 'react';
import { NavigationService, type Routes } from '#/core/navigation';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { type ErrorSource, useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { deviceErrors, homeErrors } from '#/homes/errorSources';
import { lockScreenErrors } from '#/screens/deviceDetails/doorLock/state';
import { installationErrors } from '#/screens/installation/state/areas';
import { arcErrors } from '#/screens/services/arc/state/areas';

const commonSources: ErrorSource[] = [
  homeErrors,
  deviceErrors,
  // Also holds the timeout of any command that the gateway did not confirm.
  lockScreenErrors,
  // An installation or a sign-up that fails ends on the dashboard, which reports it.
  { ...arcErrors, includeStored: true },
  { ...installationErrors, includeStored: true },
];

/**
 * The snackbar of either dashboard: its own `sources`, the common ones, and the route's `error` param. The header shows
 * a `readError`.
 */
export function useDashboardSnackbar(sources: readonly ErrorSource[], readError?: number) {
  const blacklist = readError === undefined ? undefined : [readError];
  const snackbar = useSnackbar([...commonSources, ...sources].map((source) => ({ ...source, blacklist })));
  const focused = useScreenFocused();
  const error = useRoute<RouteProp<Pick<Routes, 'Dashboard'>>>().params?.error;
  useEffect(() => {
    if (!focused || error === undefined) return;
    showError(error);
    NavigationService.setParams<'Dashboard'>({ error: undefined });
  }, [focused, error]);
  return snackbar;
}
