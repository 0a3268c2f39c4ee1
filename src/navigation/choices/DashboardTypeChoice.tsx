import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { OptionSelectionScreen } from '#/components/OptionSelectionScreen';
import { Metrics } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { startNewInstallation } from '#/screens/installation/flow';
import { selectCanPerformInstallation } from '#/screens/installation/state';
import { clearError, updateUserDetails } from '#/screens/login/user';
import { useHideSplash } from '../useHideSplash';

const texts = 'screens.dashboardTypeChoice';

/** The first screen of a customer with neither a home nor the keychain: install one, or enable the other. */
export function DashboardTypeChoice() {
  const t = useTexts();
  const canInstall = useAppSelector(selectCanPerformInstallation);
  const keychainEnabled = useAppSelector(({ user }) => user.data.keychainEnabled);
  const enable = useRequest();
  const snackbar = useSnackbar([{ select: ({ user }) => user.error, clear: clearError }]);
  useHideSplash();

  // Follows the user record rather than the request: the keychain may be enabled already.
  useEffect(() => {
    if (keychainEnabled) NavigationService.navigate('Dashboard');
  }, [keychainEnabled]);

  return (
    <OptionSelectionScreen
      {...snackbar}
      title={t(`${texts}.welcomeTile`, { appName: EditionConfig.APP_NAME })}
      description={t(`${texts}.welcomeDescription`)}
      buttons={[
        <Button
          key="install"
          testID="StartNewInstallationButton"
          accessibilityLabel="Start New Installation Button"
          mode="contained"
          dark
          labelStyle={styles.label}
          loading={enable.busy}
          disabled={!canInstall || enable.busy}
          onPress={startNewInstallation}
        >
          {t(`${texts}.newInstallation`)}
        </Button>,
        <Button
          key="keychain"
          testID="keychainApartmentBuildingButton"
          accessibilityLabel="Keychain apartment building button"
          mode="contained"
          labelStyle={styles.label}
          loading={enable.busy}
          disabled={enable.busy}
          onPress={() => enable.send(updateUserDetails({ keychainEnabled: true }))}
        >
          {t(`${texts}.keychainApartmentBuildings`)}
        </Button>,
      ]}
    />
  );
}

const styles = StyleSheet.create({ label: { marginHorizontal: Metrics.smallMargin, fontSize: 13 } });
