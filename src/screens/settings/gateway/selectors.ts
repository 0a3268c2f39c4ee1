import type { WiFiConfiguration, WiFiNetwork } from '#/core/api/requests';
import { selectCurrentLocationGateway } from '#/homes/selectors';
import type { WithHomes } from '#/homes/state';

const stateOf = (root: WithHomes, feature: string, name: string) =>
  selectCurrentLocationGateway(root)?.features?.[feature]?.states[name]?.value;

export const selectWifiConfiguration = (root: WithHomes) =>
  stateOf(root, 'wlan', 'configuration') as WiFiConfiguration | undefined;

export function selectWifiNetworks(root: WithHomes): WiFiNetwork[] | undefined {
  const list = stateOf(root, 'wlan', 'list');
  return Array.isArray(list) ? list : undefined;
}

/** What the information tab shows; compare it shallowly. */
export function selectGatewayInfo(root: WithHomes) {
  const { id, online, modelNumber, serialNumber, networks } = selectCurrentLocationGateway(root) ?? {};
  return {
    id,
    online: online === true,
    modelNumber,
    serialNumber,
    gsm: networks?.gsm,
    wifi: selectWifiConfiguration(root),
    source: stateOf(root, 'connection', 'source'),
    sabotage: stateOf(root, 'status', 'sabotage') === true,
    firmwareVersion: String(stateOf(root, 'status', 'firmwareVersion') ?? ''),
  };
}
