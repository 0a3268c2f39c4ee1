import { PixelRatio, StyleSheet, View } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { DoneAnimation } from '#/components/DoneAnimation';
import { FullScreen } from '#/components/FullScreen';
import { PrimaryStatusBar } from '#/components/StatusBar';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig, Env } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { handleAddDevicesPress } from '#/Devices/addDevice';

const texts = 'screens.installation.installationCompleted';
const openDashboard = () => NavigationService.navigate('Dashboard');

/** Replaces the alarm PIN screen at the end of an installation. */
export function InstallationComplete() {
  const t = useTexts();
  return (
    <FullScreen>
      <PrimaryStatusBar />
      <FullScreen.Header
        title={t(`${texts}.screenTitle`)}
        navigationIconName="close"
        onNavigationIconPress={openDashboard}
      />
      <View style={styles.body}>
        <Typography role="heading" style={styles.heading}>
          {t(`${texts}.header`)}
        </Typography>
        <DoneAnimation size={80 * PixelRatio.get()} />
        <Typography style={styles.instructions}>{t(`${texts}.instructions`)}</Typography>
      </View>
      <FullScreen.Footer>
        <BottomButtonsContainer>
          <Button mode="contained" onPress={openDashboard}>
            {t(`${texts}.dashboard`)}
          </Button>
          {EditionConfig.env !== Env.VARNIK && (
            <Button mode="contained" onPress={handleAddDevicesPress}>
              {t(`${texts}.addDevices`)}
            </Button>
          )}
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', padding: Metrics.baseMargin },
  heading: { fontSize: 24, lineHeight: 28, textAlign: 'center' },
  instructions: { maxWidth: 0.8 * Metrics.screenWidth, lineHeight: 20, textAlign: 'center' },
});
