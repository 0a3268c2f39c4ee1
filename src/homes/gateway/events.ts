import { type Action, createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put, race, take } from 'redux-saga/effects';
import { serverTime } from '#/core/api/client';
import { select } from '#/core/store/effects';
import { homeArea } from '../area';
import { mergeStates, type StateChange } from '../devices/events';
import type { GatewayExitEntrySettings } from '../records';
import { selectRootId } from '../selectors';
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

/** Dispatched a while after the gateway's return. What changed at home while it was offline may never be reported. */
export const gatewayReturned = createAction('Home/Gateway/RETURNED');
gateway.follow(setGatewayInfo, function* ({ payload: { rootLocationId, online } }): SagaIterator {
  const selected = yield* select(selectRootId);
  // The keychain gets the events of several homes.
  const isNewer = (event: Action) => setGatewayInfo.match(event) && event.payload.rootLocationId === rootLocationId;
  // The backend may report the return before it stores it. A read that still says "offline" would cover the dashboard.
  const [newer]: [Action?] = yield race([take(isNewer), delay(5000)]);
  if (online && !newer && (yield* select(selectRootId)) === selected) yield put(gatewayReturned());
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
