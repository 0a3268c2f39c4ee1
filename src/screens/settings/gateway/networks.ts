import type { GatewayWlanNetwork } from '#/core/api/requests';
import { GatewayConnection, MobileNetworkServiceMode, MobileNetworkSignalStrength } from '#/core/enums';
import type { TextKey } from '#/core/i18n';

/** In the order in which the picker offers them. */
export const WLANEncryption = {
  NONE: 'None',
  WEP: 'WEP',
  WEP_OPEN: 'WEP_Open',
  WEP_SHARED: 'WEP_Shared',
  WPA: 'WPA_Or_WPA2',
} as const;
export type WLANEncryption = (typeof WLANEncryption)[keyof typeof WLANEncryption];

export const wlanEncryptionI18nKey: Record<WLANEncryption, TextKey> = {
  [WLANEncryption.NONE]: 'wlanEncryption.none',
  [WLANEncryption.WEP]: 'wlanEncryption.wep',
  [WLANEncryption.WEP_OPEN]: 'wlanEncryption.wepOpen',
  [WLANEncryption.WEP_SHARED]: 'wlanEncryption.wepShared',
  [WLANEncryption.WPA]: 'wlanEncryption.wpa',
};

/** Strongest first. `value` is the level's lower bound in dBm. */
const wifiSignalStrengthLevels = [
  { value: -69, icon: 'wifi-strength-4', iconEncrypted: 'wifi-strength-4-lock' },
  { value: -85, icon: 'wifi-strength-3', iconEncrypted: 'wifi-strength-3-lock' },
  { value: -100, icon: 'wifi-strength-2', iconEncrypted: 'wifi-strength-2-lock' },
  { value: -109, icon: 'wifi-strength-1', iconEncrypted: 'wifi-strength-1-lock' },
] as const;

export function wifiSignalIcon(strength: unknown, encrypted = false) {
  const level = wifiSignalStrengthLevels.find(({ value }) => typeof strength === 'number' && value <= strength);
  return level?.[encrypted ? 'iconEncrypted' : 'icon'] ?? 'wifi-strength-off-outline';
}

/** For screen readers, how much of a signal icon is filled: "3/4" for "wifi-strength-3". */
export const signalBars = (icon: string) => `${icon.match(/\d/)?.[0] ?? 0}/${icon.startsWith('gsm') ? 5 : 4}`;

/** The configured network first, then the strongest. */
export const sortNetworks = (networks: readonly GatewayWlanNetwork[], configured?: string) =>
  [...networks].sort(
    (a, b) => Number(b.ssid === configured) - Number(a.ssid === configured) || b.signalStrength - a.signalStrength,
  );

export const gsmSignalStrengthIcon = {
  [MobileNetworkSignalStrength.Excellent]: 'gsm-signal-5',
  [MobileNetworkSignalStrength.Fine]: 'gsm-signal-4',
  [MobileNetworkSignalStrength.Good]: 'gsm-signal-3',
  [MobileNetworkSignalStrength.Poor]: 'gsm-signal-2',
  [MobileNetworkSignalStrength.Bad]: 'gsm-signal-1',
  [MobileNetworkSignalStrength.NoConnection]: 'gsm-no-signal',
} as const;

export const gsmServiceModeI18nKey: Record<MobileNetworkServiceMode, TextKey> = {
  [MobileNetworkServiceMode.PreferAll]: 'gsmServiceMode.preferAll',
  [MobileNetworkServiceMode.Prefer2G]: 'gsmServiceMode.prefer2G',
  [MobileNetworkServiceMode.Only2G]: 'gsmServiceMode.only2G',
  [MobileNetworkServiceMode.Prefer3G]: 'gsmServiceMode.prefer3G',
  [MobileNetworkServiceMode.Only3G]: 'gsmServiceMode.only3G',
  [MobileNetworkServiceMode.Prefer4G]: 'gsmServiceMode.prefer4G',
  [MobileNetworkServiceMode.Only4G]: 'gsmServiceMode.only4G',
};

const connectionSourceI18nKey: Record<GatewayConnection, TextKey> = {
  [GatewayConnection.Unknown]: 'gatewayConnectionSource.unknown',
  [GatewayConnection.Ethernet]: 'gatewayConnectionSource.ethernet',
  [GatewayConnection.Wifi]: 'gatewayConnectionSource.wifi',
  [GatewayConnection.Gsm]: 'gatewayConnectionSource.gsm',
};
/** Text key of the reported uplink; "unknown" for a missing or unlisted one. */
export const connectionSourceLabel = (source: unknown) =>
  connectionSourceI18nKey[source as GatewayConnection] ?? connectionSourceI18nKey.unknown;

export const SimCardType = { EXTERNAL: 1, EMBEDDED: 2 } as const;

/** Model numbers. */
export const gatewaysWithoutSim: readonly (string | undefined)[] = [
  'TQR300-LA03',
  'TQR300-LA06',
  'TQR300-LA09',
  'TQR300-GRV1',
  'TQR300-GRV2',
  'TQR300-GRV3',
  'TQR300-GRV4',
  'TQR300-OLS1',
  'TQR300-OLS2',
];
export const gatewaysWithESimOnly: readonly (string | undefined)[] = ['TQR300-VX40'];
