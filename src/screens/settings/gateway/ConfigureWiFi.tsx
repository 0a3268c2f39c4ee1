import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import type { GatewayWlanNetwork } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { connectToWifi, fetchNetworkList, getGatewayId } from '#/homes';
import { gatewayNetworkErrors } from '#/homes/errorSources';
import { JoinNetworkDialog, useJoinNetworkForm } from './JoinNetworkDialog';
import { sortNetworks, WLANEncryption, wifiSignalIcon } from './networks';
import { selectWifiConfiguration, selectWifiNetworks } from './selectors';

const texts = 'screens.settings.gatewayDetails';

const Icon = ({ color = Colors.primaryIcon, ...rest }: ComponentProps<typeof MaterialCommunityIcons>) => (
  <MaterialCommunityIcons aria-hidden size={24} color={color} {...rest} />
);

function ConnectedMark() {
  const t = useTexts();
  return (
    <View accessible role="img" aria-label={t('screens.gatewayDetails.connectionStatus.connected')}>
      <Icon name="check" color={readable(Colors.positive)} />
    </View>
  );
}

export function ConfigureWiFi() {
  const t = useTexts();
  const gatewayId = useAppSelector(getGatewayId);
  const configuration = useAppSelector(selectWifiConfiguration);
  const networks = sortNetworks(useAppSelector(selectWifiNetworks) ?? [], configuration?.ssid);
  const load = useLoadOnFocus(gatewayId && fetchNetworkList(gatewayId), { once: true });
  const joinOpen = useRequest();
  const [listed, setListed] = useState<GatewayWlanNetwork>();
  const form = useJoinNetworkForm(listed);
  const snackbar = useSnackbar([gatewayNetworkErrors]);
  const empty = networks.length === 0;

  function join(network?: GatewayWlanNetwork) {
    if (network?.encryption === WLANEncryption.NONE)
      return joinOpen.send(connectToWifi({ ssid: network.ssid, encryption: network.encryption }));
    setListed(network);
    form.open();
  }

  return (
    <FullScreen {...snackbar} loading={joinOpen.busy || (load.loading && empty)}>
      <FullScreen.Header title={t(`${texts}.selectNetworkHeader`)} />
      <FullScreen.Body noPadding refreshControl={<RefreshControl {...load.refreshControl} />}>
        {networks.map((network, index) => {
          const connected = network.ssid === configuration?.ssid && configuration.connected;
          const color = connected ? readable(Colors.positive) : undefined;
          const encrypted = Boolean(network.encryption) && network.encryption !== WLANEncryption.NONE;
          return (
            <List.Item
              // Several access points may share an SSID.
              key={index}
              primaryText={network.ssid}
              primaryTextColor={color}
              leftImageComponent={<Icon name={wifiSignalIcon(network.signalStrength, encrypted)} color={color} />}
              rightIconComponent={connected && <ConnectedMark />}
              onPress={connected ? undefined : () => join(network)}
              withArrow={false}
              showDivider
            />
          );
        })}
        <List.Item
          primaryText={t(`${texts}.addNetwork`)}
          leftImageComponent={<Icon name="plus" />}
          onPress={() => join()}
          withArrow={false}
        />
        {empty && !load.busy && <PlaceholderText>{t(`${texts}.noNetworksFound`)}</PlaceholderText>}
      </FullScreen.Body>
      <JoinNetworkDialog form={form} listed={listed} />
    </FullScreen>
  );
}
