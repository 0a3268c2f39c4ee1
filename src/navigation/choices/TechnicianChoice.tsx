import { Button } from '#/components/Button';
import { OptionSelectionScreen } from '#/components/OptionSelectionScreen';
import { Colors } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { startNewInstallation } from '#/screens/installation/flow';
import { selectCanPerformInstallation } from '#/screens/installation/state/areas';
import { useHideSplash } from '../useHideSplash';

const texts = 'screens.dashboard.widgets';

/** A technician's first screen: install a new home, or service the existing ones. */
export function TechnicianChoice() {
  const t = useTexts();
  const canInstall = useAppSelector(selectCanPerformInstallation);
  useHideSplash();

  return (
    <OptionSelectionScreen
      title={t(`${texts}.welcomeTile.welcome`, { appName: EditionConfig.APP_NAME })}
      description={t(`${texts}.technicianTile.loggedInAsTechnician`)}
      buttons={[
        <Button
          key="install"
          testID="StartNewInstallationButton"
          accessibilityLabel="Start New Installation Button"
          mode="contained"
          dark
          disabled={!canInstall}
          onPress={startNewInstallation}
        >
          {t(`${texts}.welcomeTile.newInstallation`)}
        </Button>,
        <Button
          key="service"
          testID="ServiceButton"
          accessibilityLabel="Service Button"
          mode="contained"
          backgroundColor={Colors.secondary}
          dark={EditionConfig.technicianChoiceServiceButtonDarkTheme}
          onPress={() => NavigationService.navigate('Dashboard')}
        >
          {t(`${texts}.welcomeTile.service`)}
        </Button>,
      ]}
    />
  );
}
