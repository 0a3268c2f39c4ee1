import { StyleSheet, View } from 'react-native';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';

export type GatewayOfflineMessageProps = {
  visible: boolean;
  /** A new gateway is installing its first update. */
  updating?: boolean;
  /** When the gateway was last seen. */
  timestamp?: Date | string | number;
};

const checks: TextKey[] = [
  'screens.dashboard.gatewayOfflineMessage.power',
  'screens.dashboard.gatewayOfflineMessage.internet',
];

/** Covers its screen while the gateway is offline. The user can still navigate away. */
export function GatewayOfflineMessage({ visible, updating = false, timestamp }: GatewayOfflineMessageProps) {
  const t = useTexts();
  const { formatDate } = useFormats();
  const title = t(`screens.dashboard.gatewayOfflineMessage.${updating ? 'updateTitle' : 'offlineTitle'}`);
  return (
    <Dialog visible={visible} inScreen dismissable={false} label={title}>
      <View style={styles.head}>
        <FontelloIcon aria-hidden name="gateway" size={40} color={Colors.gatewayOfflineMessageIcon} />
        <Typography role="heading" style={styles.title}>
          {title}
        </Typography>
      </View>
      <Divider style={styles.divider} />
      {timestamp !== undefined && (
        <Typography colorVariant="secondaryText" style={styles.time}>
          {`${formatDate(timestamp, 'LT')} | `}
          <Typography style={styles.time}>{formatDate(timestamp)}</Typography>
        </Typography>
      )}
      {updating ? (
        <Typography style={styles.text}>{t('screens.dashboard.gatewayOfflineMessage.updateMessage')}</Typography>
      ) : (
        <>
          <Typography style={[styles.text, styles.bold]}>
            {t('screens.dashboard.gatewayOfflineMessage.check')}
          </Typography>
          {checks.map((check) => (
            <View key={check} style={styles.check}>
              <View style={styles.bullet} />
              <Typography style={[styles.text, styles.grows]}>{t(check)}</Typography>
            </View>
          ))}
        </>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  title: { flex: 1, fontSize: 20, lineHeight: 24, fontWeight: 'bold' },
  divider: { marginVertical: Metrics.baseMargin },
  time: { fontSize: 12, lineHeight: 16, fontWeight: 'bold', marginBottom: Metrics.smallMargin },
  text: { fontSize: 14, lineHeight: 20 },
  bold: { fontWeight: 'bold' },
  check: { flexDirection: 'row', marginTop: Metrics.smallMargin },
  bullet: {
    width: 8,
    height: 8,
    marginTop: 6,
    marginRight: Metrics.smallMargin,
    borderRadius: 4,
    borderWidth: 2,
    borderColor: Colors.gatewayOfflineMessageIcon,
  },
  grows: { flex: 1 },
});
