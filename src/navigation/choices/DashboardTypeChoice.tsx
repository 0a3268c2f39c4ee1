import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { OptionSelectionScreen } from '#/components/OptionSelectionScreen';
import { OptionButton } from '#/components/OptionSelectionScreen/OptionButton';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { silently } from '#/core/store/area';
import { sendRequests } from '#/core/store/area/sendRequests';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { fetchUserDetails, updateUserDetails, userErrors } from '#/core/store/user';
import { useAppStateChange } from '#/core/utils/hooks/effects';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { resultWithin } from '#/core/utils/resultWithin';
import { startNewInstallation } from '#/screens/installation/flow';
import { selectCanPerformInstallation } from '#/screens/installation/state/areas';
import { useHideSplash } from '../useHideSplash';

const texts = 'screens.dashboardTypeChoice';
/** The longest wait for the user record before an installation starts, in milliseconds. */
const PATIENCE = 3000;

/** The first screen of a customer with neither a home nor the keychain: install one, or enable the other. */
export function DashboardTypeChoice() {
  const t = useTexts();
  const canInstall = useAppSelector(selectCanPerformInstallation);
  const hasDashboard = useAppSelector(({ user: { data } }) => data.hasLocations || data.keychainEnabled);
  const enable = useRequest();
  const snackbar = useSnackbar([userErrors]);
  useHideSplash();

  // Follows the user record rather than the request: the keychain may be enabled already.
  useEffect(() => {
    if (hasDashboard) NavigationService.navigate('Dashboard');
  }, [hasDashboard]);

  // No event reaches a user without a home: an invitation may have been accepted, or a home been set up, since the
  // sign-in. An installation above this screen leads on by itself.
  const dispatch = useDispatch();
  const isFocused = useFocusCheck();
  useAppStateChange((status) => {
    if (status === 'active' && isFocused()) dispatch(silently(fetchUserDetails()));
  });

  // Not the request's own `busy`: one that hangs would lock the buttons for a minute after the return to this screen.
  const [checking, setChecking] = useState(false);
  async function installUnlessShared() {
    setChecking(true);
    const outcome = await resultWithin(PATIENCE, sendRequests(dispatch, silently(fetchUserDetails())));
    setChecking(false);
    if (isFocused() && !outcome?.result?.hasLocations) startNewInstallation();
  }
  const busy = enable.busy || checking;

  return (
    <OptionSelectionScreen
      {...snackbar}
      title={t(`${texts}.welcomeTile`, { appName: EditionConfig.APP_NAME })}
      description={t(`${texts}.welcomeDescription`)}
      buttons={[
        <OptionButton
          key="install"
          testID="StartNewInstallationButton"
          accessibilityLabel="Start New Installation Button"
          loading={busy}
          disabled={!canInstall || busy}
          onPress={installUnlessShared}
        >
          {t(`${texts}.newInstallation`)}
        </OptionButton>,
        <OptionButton
          key="keychain"
          testID="keychainApartmentBuildingButton"
          accessibilityLabel="Keychain apartment building button"
          loading={busy}
          disabled={busy}
          onPress={() => enable.send(updateUserDetails({ keychainEnabled: true }))}
        >
          {t(`${texts}.keychainApartmentBuildings`)}
        </OptionButton>,
      ]}
    />
  );
}
