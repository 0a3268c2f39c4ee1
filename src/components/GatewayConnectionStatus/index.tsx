import { StyleSheet, View, type ViewProps } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { textColour, whiteTextOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';

const { gatewayOnline, gatewayOffline, gatewayWarning, gatewayOnlineLabel, secondaryText, primaryText } = Colors;
const onWarning = { color: textColour(gatewayWarning, secondaryText, primaryText) };

export type GatewayConnectionStatusProps = ViewProps & {
  online: boolean;
  /** The gateway is on its mobile fallback connection. */
  warning?: boolean;
};

export function GatewayConnectionStatus({ online, warning = false, style, ...rest }: GatewayConnectionStatusProps) {
  const t = useTexts();
  const fill = warning ? gatewayWarning : online ? gatewayOnline : gatewayOffline;
  const label = gatewayOnlineLabel === '#fff' ? whiteTextOn(fill) : { color: gatewayOnlineLabel };
  return (
    <View {...rest} style={[styles.pill, { backgroundColor: fill }, style]}>
      <Typography style={[styles.label, warning ? onWarning : label]}>{t(online ? 'online' : 'offline')}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', paddingHorizontal: Metrics.baseMargin, borderRadius: 10 },
  label: { fontSize: 14, lineHeight: 20 },
});
