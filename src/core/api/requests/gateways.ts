import type {
  GatewayHistoryLogStatus,
  GatewayHistoryLogType,
  MobileNetworkServiceMode,
  MobileNetworkSignalStrength,
  SirenSettings,
} from '#/core/enums';
import type { GatewayResponse } from '../records';
import type { alarmProfileKey } from './alarm';
import type { DeviceActionBody } from './devices';
import { get, getList, getOptional, getOptionalList, patch, post } from './send';

type GatewayLabel = { installationCode: string; serialNumber: string; modelId: string };
export type GatewayWlanNetwork = { ssid: string; encryption?: string; signalStrength: number };
export type WiFiConfiguration = { ssid: string; connected: boolean; signalStrength: number };
/** `activeSim` is 1 for the card, 2 for the built-in one. */
export type GatewayMobileConnection = {
  activeSim: number;
  serviceMode: MobileNetworkServiceMode;
  networkOperatorName: string;
  signalStrength: MobileNetworkSignalStrength;
  apn: string;
  pin: string;
  apn2: string;
};
export type GatewayNetworks = {
  gsm?: Pick<GatewayMobileConnection, 'networkOperatorName' | 'signalStrength'>;
  wlan?: WiFiConfiguration;
};
export type GatewayEventLogEntry = {
  id: string;
  eventtime: string;
  status: GatewayHistoryLogStatus;
  type: GatewayHistoryLogType;
  /** Why it could not be acknowledged. */
  error?: { code: number } | null;
  [field: string]: unknown;
};
type ProfileField = (typeof alarmProfileKey)[keyof typeof alarmProfileKey];
export type ExitEntryTimes = {
  entryTime?: number;
  entrySoundTime?: number;
  exitTime?: number;
  exitSoundTime?: number;
  squawkLevel?: SirenSettings;
};
export type ExitEntrySettings = { [field in Extract<ProfileField, `siren${string}`>]?: SirenSettings } & {
  exitEntrySettings?: { [field in Extract<ProfileField, `alarm${string}`>]?: ExitEntryTimes };
};

export const validateGatewayRequest = post<[body: GatewayLabel], { supportCertifiedMode: boolean }>(
  '/gateways/validate',
);
export const createGatewayRequest = post<[body: GatewayLabel & { locationId: string }]>('/gateways');
export const getGatewayRequest = get<[id: string], GatewayResponse>('/gateways/:id');

const makeGatewayActionRequest = post<[id: string, body: DeviceActionBody], { timestamp?: string } | undefined>(
  '/gateways/:id/action',
);
export const toggleScanDevicesRequest = (id: string, action: 'turnOn' | 'turnOff') =>
  makeGatewayActionRequest(id, { feature: 'scan', action, params: {} });
export const connectToNetworkRequest = (id: string, params: { ssid: string; encryption: string; password?: string }) =>
  makeGatewayActionRequest(id, { feature: 'wlan', action: 'set', params });
export const resetWlanSettingsRequest = (id: string) =>
  makeGatewayActionRequest(id, { feature: 'wlan', action: 'set', params: {} });

export const fetchWiFiListRequest = getOptionalList<[id: string], GatewayWlanNetwork[]>(
  '/gateways/:id/features/wlan/states/list',
);
export const fetchWiFiConfigurationRequest = getOptional<[id: string], WiFiConfiguration | undefined>(
  '/gateways/:id/features/wlan/states/configuration',
);
export const fetchGatewayNetworksRequest = get<[id: string], GatewayNetworks>('/gateways/:id/networks');

export const changeExitEntrySettingsRequest =
  patch<[id: string, changes: ExitEntrySettings]>('/gateways/:id/exit-entry');

export const fetchGatewayMobileConnectionInfoRequest = get<[id: string], GatewayMobileConnection>(
  '/gateways/:id/mobile-connection',
);
export const updateGatewayMobileConnectionSettingsRequest = patch<
  [id: string, change: Partial<GatewayMobileConnection>]
>('/gateways/:id/mobile-connection');

export const fetchGatewayHistoryLogRequest = getList<[id: string], GatewayEventLogEntry[]>('/gateways/:id/history-log');
export const updateGatewayHistoryLogRequest =
  patch<[id: string, body: { acknowledge: string[] } | { acknowledgeAll: true }, signal?: AbortSignal]>(
    '/gateways/:id/history-log',
  );
