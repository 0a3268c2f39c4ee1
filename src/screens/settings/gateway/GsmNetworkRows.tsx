import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Menu } from '#/components/Menu';
import { Colors } from '#/components/theme/colors';
import type { GatewayNetworks } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import { gsmSignalStrengthIcon, signalBars } from './networks';

/** The mobile operator and the signal's strength. */
export function GsmNetworkRows({ gsm }: Pick<GatewayNetworks, 'gsm'>) {
  const t = useTexts();
  const icon = (gsm && gsmSignalStrengthIcon[gsm.signalStrength]) ?? gsmSignalStrengthIcon.NO_CONNECTION;
  const signalLabel = t('screens.gatewayDetails.gsmSignalLabel');
  return (
    <>
      <Menu.Item label={t('screens.gatewayDetails.gsmNetworkLabel')} value={gsm?.networkOperatorName} />
      <Menu.Item
        label={signalLabel}
        accessible
        accessibilityLabel={`${signalLabel}, ${signalBars(icon)}`}
        rightIconComponent={<FontelloIcon name={icon} size={20} color={Colors.primaryIcon} />}
      />
    </>
  );
}
