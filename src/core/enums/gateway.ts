/** How the gateway reaches the backend. */
export const GatewayConnection = {
  Unknown: 'unknown',
  Ethernet: 'ethernet',
  Wifi: 'wifi',
  Gsm: 'gsm',
} as const;
export type GatewayConnection = (typeof GatewayConnection)[keyof typeof GatewayConnection];

export const MobileNetworkSignalStrength = {
  Excellent: 'EXCELLENT',
  Fine: 'FINE',
  Good: 'GOOD',
  Poor: 'POOR',
  Bad: 'BAD',
  NoConnection: 'NO_CONNECTION',
} as const;
export type MobileNetworkSignalStrength =
  (typeof MobileNetworkSignalStrength)[keyof typeof MobileNetworkSignalStrength];

export const MobileNetworkServiceMode = {
  PreferAll: 'PREFER_ALL',
  Prefer2G: 'PREFER_2G',
  Only2G: 'ONLY_2G',
  Prefer3G: 'PREFER_3G',
  Only3G: 'ONLY_3G',
  Prefer4G: 'PREFER_4G',
  Only4G: 'ONLY_4G',
} as const;
export type MobileNetworkServiceMode = (typeof MobileNetworkServiceMode)[keyof typeof MobileNetworkServiceMode];

/** What an entry of the gateway's event log is about. */
export const GatewayHistoryLogType = {
  Disarmed: 'disarmed',
  ArmedAway: 'armedaway',
  ArmedNight: 'armednight',
  ArmedStay: 'armedstay',
  ArmFailed: 'armfailed',
  AlarmTriggered: 'alarmtriggered',
  FireTriggered: 'firetriggered',
  PanicTriggered: 'panictriggered',
  EmergencyTriggered: 'emergencytriggered',
  StartupRestore: 'startuprestore',
  WrongCode: 'wrongcode',
  ZoneChanged: 'zonechanged',
  EntryTriggered: 'entrytriggered',
} as const;
export type GatewayHistoryLogType = (typeof GatewayHistoryLogType)[keyof typeof GatewayHistoryLogType];

export const GatewayHistoryLogStatus = {
  Unread: 'unread',
  Read: 'read',
  Acknowledged: 'acknowledged',
  Overridden: 'overridden',
} as const;
export type GatewayHistoryLogStatus = (typeof GatewayHistoryLogStatus)[keyof typeof GatewayHistoryLogStatus];
