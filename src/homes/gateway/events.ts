import { createAction } from '@reduxjs/toolkit';
import { serverTime } from '#/core/api/client';
import { homeArea } from '../area';
import { mergeStates, type StateChange } from '../devices/events';
import type { GatewayExitEntrySettings } from '../records';
import { gatewayIn } from './lookup';

export const gateway = homeArea((homes) => homes.gateway);
export const CLEAR_GATEWAY_ERROR = 'Home/Gateway/CLEAR_GATEWAY_ERROR';
export const clearGatewayError = gateway.clear(CLEAR_GATEWAY_ERROR);

export const SET_GATEWAY_INFO = 'Home/Gateway/SET_GATEWAY_INFO';
export const setGatewayInfo = createAction<{
  rootLocationId: string;
  online: boolean;
  timestamp?: string;
  sequence?: number;
}>(SET_GATEWAY_INFO);
gateway.on(setGatewayInfo, (homes, { payload: { rootLocationId, online, timestamp, sequence } }) => {
  const changed = gatewayIn(homes, rootLocationId);
  if (!changed) return;
  const { onlineUpdateSequence: last } = changed;
  // Events may arrive out of order.
  const time = timestamp ? new Date(timestamp) : serverTime();
  const newer = !last || last < (sequence ?? 0) || time > new Date(changed.lastUpdated);
  if (newer) Object.assign(changed, { online, onlineUpdateSequence: sequence, lastUpdated: time.toISOString() });
});

export const SET_GATEWAY_STATE = 'Home/Gateway/SET_GATEWAY_STATE';
export const setGatewayState = createAction<{ rootLocationId: string; changes: StateChange[]; timestamp?: string }>(
  SET_GATEWAY_STATE,
);
gateway.on(setGatewayState, (homes, { payload: { rootLocationId, changes, timestamp } }) => {
  const changed = gatewayIn(homes, rootLocationId);
  if (changed) mergeStates(changed, changes, timestamp);
});

export const SET_GATEWAY_EXIT_ENTRY_SETTINGS = 'Home/Gateway/SET_GATEWAY_EXIT_ENTRY_SETTINGS';
export const setGatewayExitEntrySettings = createAction<{ rootLocationId: string } & GatewayExitEntrySettings>(
  SET_GATEWAY_EXIT_ENTRY_SETTINGS,
);
gateway.on(setGatewayExitEntrySettings, (homes, { payload: { rootLocationId, ...settings } }) => {
  const changed = gatewayIn(homes, rootLocationId);
  if (changed) changed.exitEntrySettings = settings;
});
