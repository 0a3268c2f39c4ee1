import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { FullScreen } from '#/components/FullScreen';
import { GatewayConnectionStatus } from '#/components/GatewayConnectionStatus';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { RefreshControl } from '#/components/RefreshControl';
import { SectionInfo } from '#/components/SectionInfo';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { withAlpha } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { GatewayConnection, UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchGatewayNetworks, selectRole, selectRootId } from '#/homes';
import { gatewayNetworkErrors } from '#/homes/errorSources';
import { useCertifiedModeActive } from '#/homes/hooks';
import { WarningLine } from '../WarningLine';
import { DeleteWifiRow } from './DeleteWifiRow';
import { GsmNetworkRows } from './GsmNetworkRows';
import { connectionSourceLabel, gatewaysWithoutSim, signalBars, wifiSignalIcon } from './networks';
import { selectGatewayInfo } from './selectors';

const texts = 'screens.gatewayDetails';
const topics = ['status', 'networks', 'wifi', 'removeWifiSettings', 'certificationInfo'] as const;
const manufacturer = 'Calbrok Products AS';

function Explanation() {
  const t = useTexts();
  return (
    <SectionInfo title={t(`${texts}.information.headerTitle`)}>
      {topics.map((topic) => (
        <InfoSection
          key={topic}
          title={t(`${texts}.information.${topic}.title`)}
          description={t(`${texts}.information.${topic}.message`)}
        />
      ))}
    </SectionInfo>
  );
}

export function GatewayInfo() {
  const t = useTexts();
  const homeId = useAppSelector(selectRootId);
  const { id, online, source, sabotage, wifi, gsm, ...model } = useShallowEqualSelector(selectGatewayInfo);
  const mayConfigure = useAppSelector((root) => selectRole(root) !== UserLocationRole.User);
  const certified = useCertifiedModeActive();
  const load = useLoadOnFocus(homeId && id && fetchGatewayNetworks(homeId, id));
  const snackbar = useSnackbar([gatewayNetworkErrors]);

  const wifiIcon = wifiSignalIcon(wifi?.signalStrength);
  const statusOf = (connection: GatewayConnection) =>
    t(`${texts}.connectionStatus.${source === connection ? 'connected' : 'disconnected'}`);
  const configureRow = (label: 'configureWifiLabel' | 'configureGsmLabel', route: 'ConfigureWiFi' | 'ConfigureGSM') =>
    mayConfigure && (
      <Menu.Item label={t(`${texts}.${label}`)} withArrow onPress={() => NavigationService.navigate(route)} />
    );

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding refreshControl={<RefreshControl {...load.refreshControl} />}>
        {sabotage && certified && (
          <View role="alert" style={styles.card}>
            <MaterialCommunityIcons aria-hidden name="alert" size={24} color={errorColour} />
            <Typography style={styles.sabotage}>{t(`${texts}.sabotageDetected`)}</Typography>
          </View>
        )}
        <Menu.Section title={t(`${texts}.statusSectionTitle`)} rightComponent={<Explanation />}>
          <Menu.Item
            label={t(`${texts}.connectionStatusLabel`)}
            rightIconComponent={
              <GatewayConnectionStatus
                online={online}
                warning={source === GatewayConnection.Gsm}
                style={styles.badge}
              />
            }
          />
          <Menu.Item label={t(`${texts}.activeConnectionLabel`)} value={t(connectionSourceLabel(source))} />
        </Menu.Section>
        <Menu.Section title={t(`${texts}.networksSectionTitle`)}>
          <Menu.Item label={t(`${texts}.ethernetStatusLabel`)} value={statusOf(GatewayConnection.Ethernet)} />
        </Menu.Section>
        <Menu.Section>
          <Menu.Item label={t(`${texts}.wifiNetworkLabel`)} value={wifi?.connected ? wifi.ssid : undefined} />
          <Menu.Item
            label={t(`${texts}.wifiSignalLabel`)}
            accessible
            accessibilityLabel={`${t(`${texts}.wifiSignalLabel`)}, ${signalBars(wifiIcon)}`}
            rightIconComponent={
              <MaterialCommunityIcons aria-hidden name={wifiIcon} size={20} color={Colors.primaryIcon} />
            }
          />
          {configureRow('configureWifiLabel', 'ConfigureWiFi')}
          <DeleteWifiRow />
          {!wifi?.connected && <WarningLine>{t(`${texts}.wifiNotConnectedError`)}</WarningLine>}
        </Menu.Section>
        {id !== undefined && !gatewaysWithoutSim.includes(model.modelNumber) && (
          <Menu.Section>
            <Menu.Item label={t(`${texts}.gsmStatusLabel`)} value={statusOf(GatewayConnection.Gsm)} />
            <GsmNetworkRows gsm={gsm} />
            {configureRow('configureGsmLabel', 'ConfigureGSM')}
          </Menu.Section>
        )}
        <Menu.Section title={t(`${texts}.infoSectionTitle`)}>
          <Menu.Item label={t(`${texts}.serialNumberLabel`)} value={model.serialNumber} />
          <Menu.Item label={t(`${texts}.firmwareLabel`)} value={model.firmwareVersion} />
          {EditionConfig.displayGatewayManufacturer && (
            <Menu.Item label={t(`${texts}.manufacturerLabel`)} value={manufacturer} />
          )}
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    margin: Metrics.baseMargin,
    marginBottom: 0,
    padding: Metrics.baseMargin,
    borderRadius: Metrics.roundness,
    backgroundColor: withAlpha(Colors.error, 0.07),
  },
  sabotage: { flex: 1, fontSize: 16, lineHeight: 20, color: errorColour },
  badge: { alignSelf: 'center' },
});
