import type { GatewayWlanNetwork, WiFiConfiguration } from '#/core/api/requests';
import type { RootState } from '#/core/store/rootState';
import { stateValue } from '#/core/utils/devices';
import { selectCurrentLocationGateway } from '#/homes/selectors';

const gatewayValue = (root: RootState, feature: string, name: string) =>
  stateValue(selectCurrentLocationGateway(root), feature, name);

export const selectWifiConfiguration = (root: RootState) =>
  gatewayValue(root, 'wlan', 'configuration') as WiFiConfiguration | undefined;

export function selectWifiNetworks(root: RootState): GatewayWlanNetwork[] | undefined {
  const list = gatewayValue(root, 'wlan', 'list');
  return Array.isArray(list) ? list : undefined;
}

/** What the information tab shows; compare it shallowly. */
export function selectGatewayInfo(root: RootState) {
  const { id, online, modelNumber, serialNumber, networks } = selectCurrentLocationGateway(root) ?? {};
  return {
    id,
    online: online === true,
    modelNumber,
    serialNumber,
    gsm: networks?.gsm,
    wifi: selectWifiConfiguration(root),
    source: gatewayValue(root, 'connection', 'source'),
    sabotage: gatewayValue(root, 'status', 'sabotage') === true,
    firmwareVersion: String(gatewayValue(root, 'status', 'firmwareVersion') ?? ''),
  };
}
