import { Image, StyleSheet, View } from 'react-native';
import { gatewayConnectedPicture } from '#/assets/devices';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { WizardButtons } from '#/components/Wizard';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { exitIcon } from '../flow';

const texts = 'screens.settings.gatewayInstructions';
/** In the order of the numbers in the picture. */
const cables = ['ethernetCable', 'powerCable'] as const;

export function GatewayInstructions({ route }: ScreenProps<'GatewayInstructions'>) {
  const t = useTexts();
  const { isInstallationResumed = false } = route.params ?? {};
  return (
    <FullScreen>
      <FullScreen.Header title={t(`${texts}.header`)} {...exitIcon} />
      <FullScreen.Body>
        <View style={styles.column}>
          <Typography role="heading" style={styles.title}>
            {t(`${texts}.title`)}
          </Typography>
          <Image aria-hidden source={gatewayConnectedPicture} style={styles.picture} />
          <View style={styles.legend}>
            {cables.map((cable, index) => (
              <View key={cable} style={styles.row}>
                <View style={styles.badge}>
                  <Typography style={styles.number}>{String(index + 1)}</Typography>
                </View>
                <Typography style={styles.cable}>{t(`${texts}.${cable}`)}</Typography>
              </View>
            ))}
          </View>
          <Typography colorVariant="secondaryText" style={styles.description}>
            {t(`${texts}.description`)}
          </Typography>
        </View>
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons
          back={isInstallationResumed ? false : undefined}
          onPress={() => NavigationService.navigate('ScanGatewayQRCode', { isInstallationResumed })}
        />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const ink = '#2b323c';
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Metrics.largeMargin, paddingTop: Metrics.smallMargin },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '500', textAlign: 'center' },
  picture: { width: 180, height: 180 },
  legend: { gap: Metrics.smallMargin, minWidth: 180, maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfLargeMargin },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 2,
    borderColor: '#d3d9e0',
  },
  number: { fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: ink },
  cable: { flexShrink: 1, fontSize: 16, lineHeight: 20 },
  description: { lineHeight: 20, textAlign: 'center' },
});
