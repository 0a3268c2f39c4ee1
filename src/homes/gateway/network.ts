import type { Action } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { call as callEffect, race, take } from 'redux-saga/effects';
import { type ApiResponse, serverTime } from '#/core/api/client';
import {
  connectToNetworkRequest,
  fetchGatewayMobileConnectionInfoRequest,
  fetchGatewayNetworksRequest,
  fetchWiFiConfigurationRequest,
  fetchWiFiListRequest,
  type GatewayMobileConnection,
  type GatewayNetworks,
  resetWlanSettingsRequest,
  updateGatewayMobileConnectionSettingsRequest,
  type WiFiConfiguration,
} from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { call } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { homeArea } from '../area';
import { setGatewayState } from './events';
import { gatewayOf } from './lookup';

/** Network requests have their own fields in the gateway's status record. */
export const network = homeArea({
  write({ gateway }, { loading = gateway.networkLoading, error = gateway.networkError }) {
    Object.assign(gateway, { networkLoading: loading, networkError: error });
  },
});
export const CLEAR_NETWORK_ERROR = 'Home/Gateway/CLEAR_NETWORK_ERROR';
export const clearNetworkError = network.clear(CLEAR_NETWORK_ERROR);

export const FETCH_NETWORK_LIST = 'Home/Gateway/FETCH_NETWORK_LIST';
export const [fetchNetworkList, fetchNetworkListSuccess, fetchNetworkListFailure] = network.request(
  FETCH_NETWORK_LIST,
  {
    read: true,
    call: async (gatewayId: string, rootId) => {
      if (!rootId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
      return { data: withoutNulls((await fetchWiFiListRequest(gatewayId)).data), rootId };
    },
    reduce: ({ gateway }, { data }) => {
      if (!gateway) return;
      gateway.features ??= {};
      gateway.features.wlan ??= { states: {} };
      gateway.features.wlan.states.list = { ...gateway.features.wlan.states.list, value: data };
    },
  },
);

export const CONNECT_TO_WIFI = 'Home/Gateway/CONNECT_TO_WIFI';
/** Succeeds when the backend accepts the command; the gateway reports its new network in an event. */
export const [connectToWifi, connectToWifiSuccess, connectToWifiFailure] = network.request(CONNECT_TO_WIFI, {
  *call(wifi: { ssid: string; encryption: string; password?: string }, home): SagaIterator<void> {
    const { id } = yield* gatewayOf(home);
    yield* call(connectToNetworkRequest, id, wifi);
  },
});
export const RESET_WIFI_SETTINGS = 'Home/Gateway/RESET_WIFI_SETTINGS';
export const [resetWifiSettings, resetWifiSettingsSuccess, resetWifiSettingsFailure] = network.request(
  RESET_WIFI_SETTINGS,
  {
    *call(_, home): SagaIterator<void> {
      const { id } = yield* gatewayOf(home);
      yield* call(resetWlanSettingsRequest, id);
    },
  },
);

type Gateway = { locationId: string; gatewayId: string };
const ofGateway = {
  payload: (locationId: string, gatewayId: string): Gateway => ({ locationId, gatewayId }),
  subject: ({ locationId }: Gateway) => locationId,
};

const reportsWiFi = (homeId: string) => (action: Action) =>
  setGatewayState.match(action) &&
  action.payload.rootLocationId === homeId &&
  action.payload.changes.some(({ feature, stateName }) => feature === 'wlan' && stateName === 'configuration');

type FetchedNetworks = {
  locationId: string;
  networks: GatewayNetworks;
  /** Null for a gateway without Wi-Fi. Undefined keeps the stored one. */
  wlanConfiguration?: WiFiConfiguration | null;
};

export const FETCH_GATEWAY_NETWORKS = 'Home/Gateway/FETCH_GATEWAY_NETWORKS';
export const [fetchGatewayNetworks, fetchGatewayNetworksSuccess, fetchGatewayNetworksFailure] = network.request(
  FETCH_GATEWAY_NETWORKS,
  {
    read: true,
    ...ofGateway,
    *call({ locationId, gatewayId }): SagaIterator<FetchedNetworks> {
      const { data: networks } = yield* call(fetchGatewayNetworksRequest, gatewayId);
      // An event that arrives first is at least as new as the response, which must not overwrite it.
      const { response }: { response?: ApiResponse<WiFiConfiguration | undefined> } = yield race({
        response: callEffect(fetchWiFiConfigurationRequest, gatewayId),
        event: take(reportsWiFi(locationId)),
      });
      return {
        locationId,
        networks: withoutNulls(networks),
        wlanConfiguration: response && withoutNulls(response.data ?? null),
      };
    },
    reduce: ({ gateway }, { networks, wlanConfiguration }) => {
      if (!gateway) return;
      gateway.networks = networks;
      const stored = gateway.features?.wlan?.states.configuration;
      if (!stored || wlanConfiguration === undefined) return;
      Object.assign(stored, { value: wlanConfiguration, lastUpdated: serverTime().toISOString() });
    },
  },
);

export const FETCH_GATEWAY_MOBILE_CONNECTION_INFO = 'Home/Gateway/FETCH_GATEWAY_MOBILE_CONNECTION_INFO';
export const [
  fetchGatewayMobileConnectionInfo,
  fetchGatewayMobileConnectionInfoSuccess,
  fetchGatewayMobileConnectionInfoFailure,
] = network.request(FETCH_GATEWAY_MOBILE_CONNECTION_INFO, {
  read: true,
  ...ofGateway,
  replay: () => [updateGatewayMobileConnectionSettingsSuccess],
  call: async ({ locationId, gatewayId }) => ({
    locationId,
    data: withoutNulls((await fetchGatewayMobileConnectionInfoRequest(gatewayId)).data),
  }),
  reduce: ({ gateway }, { data }) => {
    if (gateway) gateway.mobileConnection = data;
  },
});

export const UPDATE_GATEWAY_MOBILE_CONNECTION_SETTINGS = 'Home/Gateway/UPDATE_GATEWAY_MOBILE_CONNECTION_SETTINGS';
export const [
  updateGatewayMobileConnectionSettings,
  updateGatewayMobileConnectionSettingsSuccess,
  updateGatewayMobileConnectionSettingsFailure,
] = network.request(UPDATE_GATEWAY_MOBILE_CONNECTION_SETTINGS, {
  payload: (locationId: string, gatewayId: string, settings: Partial<GatewayMobileConnection>) => ({
    locationId,
    gatewayId,
    ...settings,
  }),
  subject: ({ locationId }) => locationId,
  call: async ({ locationId, gatewayId, ...payload }) => {
    await updateGatewayMobileConnectionSettingsRequest(gatewayId, payload);
    return { locationId, payload };
  },
  reduce: ({ gateway }, { payload }) => {
    if (gateway?.mobileConnection) Object.assign(gateway.mobileConnection, payload);
  },
});
