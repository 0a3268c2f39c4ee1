import { StyleSheet, View } from 'react-native';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { type TextKey, useTexts } from '#/core/i18n';
import { Animation } from '#/platform/Animation';
import { useReducedMotion } from '#/platform/motion';
import { gatewayPendingFilm, loadingFilm } from './films';

export type LoaderMode = 'hidden' | 'default' | 'gateway-pending';

/** What the built edition shows while its gateway is asked. */
export const GatewayPendingAnimation = gatewayPendingFilm(EditionConfig.env);

type Look = { film: object; title: TextKey; message: TextKey };
const waiting: Look = { film: loadingFilm(Colors.openScanAnimation), title: 'loading', message: 'loaderMessage' };
const looks: Record<LoaderMode, Look> = {
  hidden: waiting,
  default: waiting,
  'gateway-pending': {
    film: GatewayPendingAnimation,
    title: 'sendingToGateway',
    message: 'sendingToGatewayMessage',
  },
};
const size = 0.6 * Metrics.screenWidth;

/** Lies over a screen that waits, until the screen itself takes it away. */
export function LoaderOverlay({ mode = 'default' }: { mode?: LoaderMode }) {
  const t = useTexts();
  const still = useReducedMotion();
  const { film, title, message } = looks[mode];
  return (
    <Dialog visible={mode !== 'hidden'} inScreen dismissable={false} dim={0.3} label={`${t(title)}...`}>
      <View aria-hidden style={styles.film}>
        <Animation source={film} playing={!still} size={size} />
      </View>
      <Typography style={styles.title}>{`${t(title)}...`}</Typography>
      <Divider />
      <Typography colorVariant="secondaryText" style={styles.message}>
        {t(message)}
      </Typography>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  film: { height: size, alignItems: 'center', justifyContent: 'center' },
  title: {
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '500',
    textAlign: 'center',
    marginBottom: Metrics.baseMargin,
  },
  message: { fontSize: 12, lineHeight: 16, textAlign: 'center', marginTop: Metrics.baseMargin },
});
