import type { SagaIterator } from 'redux-saga';
import {
  fetchGatewayHistoryLogRequest,
  type GatewayEventLogEntry,
  getDevicesFeaturesHistoryRequest,
  updateGatewayHistoryLogRequest,
} from '#/core/api/requests';
import { GatewayHistoryLogStatus } from '#/core/enums';
import { call } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { homeArea } from '../area';
import { detailsOf } from '../errorDetails';
import { appendPages, lengthToKeep } from '../pages';
import type { GatewayActivityEntry } from '../records';
import { gatewayIn, gatewayOf } from './lookup';

// The gateway's own state history, paginated.

export const gatewayActivity = homeArea((homes) => homes.gateway.activity);
export const CLEAR_GATEWAY_ACTIVITY_ERROR = 'Home/Gateway/CLEAR_GATEWAY_ACTIVITY_ERROR';
export const clearGatewayActivityError = gatewayActivity.clear(CLEAR_GATEWAY_ACTIVITY_ERROR);

export const activityId = ({ featureState, lastUpdated, value }: GatewayActivityEntry) =>
  `${featureState}-${lastUpdated}-${value}`;

const limit = 50;
type Activity = { locationId: string; data: GatewayActivityEntry[]; fetchedAll: boolean };

export const FETCH_GATEWAY_ACTIVITY = 'Home/Gateway/FETCH_GATEWAY_ACTIVITY';
/** Fetches the first page, or with `false` the next page. */
export const [fetchGatewayActivity, fetchGatewayActivitySuccess, fetchGatewayActivityFailure] = gatewayActivity.request(
  FETCH_GATEWAY_ACTIVITY,
  {
    read: true,
    payload: (refresh?: boolean) => refresh ?? true,
    single: (refresh) => !refresh,
    latest: true,
    *call(refresh, home, { silent }): SagaIterator<Activity> {
      const { id, activity } = yield* gatewayOf(home);
      const before = refresh ? [] : activity.data;
      async function fetch(offset: number) {
        const { data } = await getDevicesFeaturesHistoryRequest({ id, limit, offset });
        return { entries: withoutNulls(data), next: data.length < limit ? undefined : offset + limit };
      }
      // New entries shift the offsets, so a page may repeat stored entries, or even consist of them.
      const { entries, next } = yield* appendPages(
        { entries: before, next: before.length },
        { count: lengthToKeep(activity.data, silent), idOf: activityId, fetch },
      );
      return { locationId: home!, data: entries, fetchedAll: next === undefined };
    },
    reduce: ({ gateway }, { data, fetchedAll }) => {
      if (gateway) gateway.activity = { data, fetchedAll };
    },
  },
);

// The log of alarm events, whose entries are acknowledged.

export const gatewayEvents = homeArea((homes) => homes.gateway.events);
export const CLEAR_GATEWAY_EVENTS_ERROR = 'Home/Gateway/CLEAR_GATEWAY_EVENTS_ERROR';
export const clearGatewayEventsError = gatewayEvents.clear(CLEAR_GATEWAY_EVENTS_ERROR);

export const FETCH_GATEWAY_EVENTS = 'Home/Gateway/FETCH_GATEWAY_EVENTS';
export const [fetchGatewayEvents, fetchGatewayEventsSuccess, fetchGatewayEventsFailure] = gatewayEvents.request(
  FETCH_GATEWAY_EVENTS,
  {
    read: true,
    latest: true,
    replay: () => [updateGatewayEventsSuccess, updateGatewayEventsFailure],
    *call(_, home): SagaIterator<{ locationId: string; data: GatewayEventLogEntry[] }> {
      const { id } = yield* gatewayOf(home);
      const { data } = yield* call(fetchGatewayHistoryLogRequest, id);
      return { locationId: home!, data: withoutNulls(data) };
    },
    reduce: ({ gateway }, { data }) => {
      if (gateway) gateway.events = data;
    },
  },
);

type Acknowledgement = { acknowledge: string[] } | { acknowledgeAll: true };
type InHome = { locationId: string };
type Result = { id: string; success: boolean; error?: GatewayEventLogEntry['error'] };

export const UPDATE_GATEWAY_EVENTS = 'Home/Gateway/UPDATE_GATEWAY_EVENTS';
export const [updateGatewayEvents, updateGatewayEventsSuccess, updateGatewayEventsFailure] = gatewayEvents.request(
  UPDATE_GATEWAY_EVENTS,
  {
    payload: (locationId: string, request: Acknowledgement): InHome & Acknowledgement => ({ locationId, ...request }),
    subject: ({ locationId }) => locationId,
    *call(payload): SagaIterator<InHome & Acknowledgement> {
      const { locationId, ...request } = payload;
      const { id } = yield* gatewayOf(locationId);
      yield* call(updateGatewayHistoryLogRequest, id, request);
      return payload;
    },
    reduce: ({ gateway }, payload) => {
      for (const entry of gateway?.events ?? [])
        if ('acknowledgeAll' in payload || payload.acknowledge.includes(entry.id))
          entry.status = GatewayHistoryLogStatus.Acknowledged;
    },
    failure: (error, { locationId }, reason) => ({
      locationId,
      error,
      updateLogResults: detailsOf<{ updateLogResults: Result[] }>(reason).updateLogResults,
    }),
  },
);
/** An error response may report a partial success. */
gatewayEvents.on(updateGatewayEventsFailure, (homes, { payload: { locationId, updateLogResults } }) => {
  const events = gatewayIn(homes, locationId)?.events;
  for (const { id, success, error } of updateLogResults ?? []) {
    const entry = events?.find((one) => one.id === id);
    if (!entry) continue;
    if (success) entry.status = GatewayHistoryLogStatus.Acknowledged;
    entry.error = success ? null : error;
  }
});
