import { StyleSheet, View } from 'react-native';
import { Animation } from '#/components/Animation';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { type TextKey, useTexts } from '#/core/i18n';
import { useReducedMotion } from '#/platform/motion';
import { gatewayPendingAnimation, loadingAnimation } from './animations';

export type LoaderMode = 'hidden' | 'default' | 'gateway-pending';

/** This edition's animation for the "sending to gateway" overlay. */
const GatewayPendingAnimation = gatewayPendingAnimation(EditionConfig.env);

type Look = { animation: object; title: TextKey; message: TextKey };
const waiting: Look = {
  animation: loadingAnimation(Colors.openScanAnimation),
  title: 'loading',
  message: 'loaderMessage',
};
const looks: Record<LoaderMode, Look> = {
  hidden: waiting,
  default: waiting,
  'gateway-pending': {
    animation: GatewayPendingAnimation,
    title: 'sendingToGateway',
    message: 'sendingToGatewayMessage',
  },
};
const size = 0.6 * Metrics.screenWidth;

/** Loading overlay. Covers only its own screen and cannot be dismissed. */
export function LoaderOverlay({ mode = 'default' }: { mode?: LoaderMode }) {
  const t = useTexts();
  const reduceMotion = useReducedMotion();
  const { animation, title, message } = looks[mode];
  return (
    <Dialog visible={mode !== 'hidden'} inScreen dismissable={false} dim={0.3} label={`${t(title)}...`}>
      <View aria-hidden style={styles.animation}>
        <Animation source={animation} playing={!reduceMotion} size={size} />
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
  animation: { height: size, alignItems: 'center', justifyContent: 'center' },
  title: {
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '500',
    textAlign: 'center',
    marginBottom: Metrics.baseMargin,
  },
  message: { fontSize: 12, lineHeight: 16, textAlign: 'center', marginTop: Metrics.baseMargin },
});
