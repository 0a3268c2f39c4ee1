import { type Action, original } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { call as callEffect, delay, put, race, take } from 'redux-saga/effects';
import { earliestServerTime } from '#/core/api/client';
import { getDashboardRequest, getHomeRequest, getLocationRequest, getLocationServices } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, getErrorCode, LocalErrorCode } from '#/core/errors';
import { silently, withReplay } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { fetchAlarmState, hasAlarm, readAlarmIfInDoubt, requestAlarmState } from '../alarm/reading';
import { updateAlarmState } from '../alarm/state';
import { mainArea } from '../area';
import { handleDeviceCreated } from '../devices/events';
import { gatewayReturned, setGatewayInfo, setGatewayState } from '../gateway/events';
import { normalizeHome, normalizeLocation } from '../normalize';
import { repeatedReads, staysDown } from '../retry';
import { selectHome, selectLocations, selectRootId } from '../selectors';
import { fetchArcStatus } from '../services';
import { setCommandError } from '../sharedActions';
import { eventsMissed, isLive, socketDown } from '../socket';
import { isWaitingForSocket, waitForSocket } from '../subscription';
import { setInitialHomeLoading, throwError } from './dashboard';
import { type LoadedHome, storeHome } from './loadedHome';
import { defaultWidgets, initializeWidgets } from './widgets';

mainArea.follow(eventsMissed, function* ({ payload: id }): SagaIterator {
  if (id && !isWaitingForSocket(id)) yield put(fetchHome(id));
});

/** Reads the selected home again. No screen waits for the response or shows a failure. */
function* readSilently(): SagaIterator {
  const id = yield* select(selectRootId);
  if (!id) return;
  yield put(silently(fetchAlarmState()));
  yield put(silently(fetchHome(id)));
}
mainArea.follow(gatewayReturned, readSilently);
mainArea.follow(socketDown, function* (): SagaIterator {
  if (yield* staysDown()) yield* readSilently();
});

/** Returns undefined to keep the stored state. A read that hangs until it is repeated no longer holds up the home. */
function* loadAlarm(id: string, silent?: true): SagaIterator<LoadedHome['alarm']> {
  const { reading }: { reading?: LoadedHome['alarm'] } = yield race({
    reading: callEffect(requestAlarmState, id, silent),
    repeated: take(fetchAlarmState.type),
  });
  return reading ?? (id in (yield* select(selectLocations)) ? undefined : { state: AlarmStateValue.UNKNOWN });
}

/** Actions that change a home's data; excludes fetches, UI flags and the selection. */
const isReplayable = ({ type }: Action<string>) =>
  type.startsWith('Home/') && !/\/(FETCH|THROW|SET_INITIAL|SET_ROOT|SWITCH)_/.test(type);

function* requestHome(id: string, alarmApart: boolean, silent?: true): SagaIterator<LoadedHome> {
  const startedAt = Date.now();
  const [{ data }, dashboard, services] = yield* call(() =>
    Promise.all([getHomeRequest(id), getDashboardRequest(), getLocationServices(id)]),
  );
  const loaded: LoadedHome = {
    ...normalizeHome(data),
    widgets: [],
    services: withoutNulls(services.data),
    requestTime: earliestServerTime(startedAt).toISOString(),
  };
  const selected = yield* select(selectRootId);
  const widgets = initializeWidgets(defaultWidgets(loaded, selected !== null), dashboard.data?.[id]);
  const alarm = hasAlarm(loaded) && !alarmApart ? yield* loadAlarm(id, silent) : undefined;
  return { ...loaded, widgets, alarm };
}

const read = repeatedReads((id) => fetchHome(id));
function* loadHome(id: string, silent?: true): SagaIterator<LoadedHome | { location?: undefined }> {
  const stored = (yield* select(selectLocations))[id];
  const hasState = stored !== undefined && hasAlarm(stored);
  if (!silent) {
    // What shows may be long out of date, so do not wait for the socket. It is read again once no event can be missed.
    if (hasState && !isLive() && (yield* select(selectRootId)) === id) yield put(silently(fetchAlarmState()));
    yield* waitForSocket(id, stored !== undefined);
  }
  // An alarm state that is on the screen must not wait for the rest of the home.
  const alarmApart = hasState && (yield* select(selectRootId)) === id;
  if (alarmApart && !silent) yield put(fetchAlarmState());
  const matches = (action: Action<string>) => isReplayable(action) && !(alarmApart && updateAlarmState.match(action));
  try {
    const { result, replay } = yield* withReplay({ selectSubject: selectRootId, subject: id, matches }, () =>
      read(id, silent, () => requestHome(id, alarmApart, silent)),
    );
    return result ? { ...result, replay } : {};
  } catch (reason) {
    // A silent failure is not stored, but the dashboard must learn that it shows a home that is lost.
    const lost = getErrorCode(reason) === ErrorCodes.NO_ACCESS_TO_LOCATION && (yield* select(selectRootId)) === id;
    if (silent && lost) yield put(throwError(ErrorCodes.NO_ACCESS_TO_LOCATION));
    throw reason;
  }
}

export const FETCH_HOME = 'Home/Locations/FETCH_HOME';
export const [fetchHome, fetchHomeSuccess, fetchHomeFailure] = mainArea.request(FETCH_HOME, {
  read: true,
  subject: (rootId: string) => rootId,
  // A fetch that is still waiting for the socket also serves later callers.
  single: (rootId) => isWaitingForSocket(rootId),
  call: (rootId, _, { silent }) => loadHome(rootId, silent),
});
mainArea.on(fetchHomeSuccess, (homes, { payload }) => {
  if (!payload.location) return;
  const { id } = payload.location;
  // The access may have been revoked during the load.
  const isLost = homes.selectedRootId !== id && !homes.rootLocations.some(({ locationId }) => locationId === id);
  if (!isLost) storeHome(homes, original(homes)?.locations[id], payload);
});
mainArea.on(fetchHomeFailure, (homes, { payload, meta: { subject } }) => {
  if (subject === homes.selectedRootId && !selectHome({ homes })) homes.firstLoadError = payload;
});
mainArea.follow(fetchHomeSuccess, function* ({ payload, meta: { subject, late, silent } }): SagaIterator {
  if (late) return;
  yield put(setInitialHomeLoading(false));
  if (!EditionConfig.arcEnabled || !subject || !payload.location) return;
  const status = fetchArcStatus(subject);
  yield put(silent ? silently(status) : status);
});

mainArea.follow(fetchHomeSuccess, readAlarmIfInDoubt);

/** After a gateway timeout, refetch: this phone may only have missed the event. */
export function* readAfterTimeout({ payload: error }: { payload: number }): SagaIterator {
  const id = yield* select(selectRootId);
  if (id && error === LocalErrorCode.GATEWAY_NO_RESPONSE) yield put(fetchHome(id));
}
mainArea.follow(setCommandError, readAfterTimeout);

/** The stored home has no gateway if another phone has installed it since, or if the backend was slow to bind it. */
for (const event of [setGatewayInfo, setGatewayState]) {
  mainArea.follow(event, function* ({ payload: { rootLocationId } }): SagaIterator {
    const stored = (yield* select(selectLocations))[rootLocationId];
    if (stored && !stored.gateway) yield put(silently(fetchHome(rootLocationId)));
  });
}

/** Debounced: new devices often arrive in a burst. */
mainArea.follow(handleDeviceCreated, function* ({ payload: { rootLocationId } }): SagaIterator {
  const [newer]: [Action?] = yield race([take(handleDeviceCreated.type), delay(1000)]);
  if (!newer && (yield* select(selectRootId)) === rootLocationId) yield put(fetchHome(rootLocationId));
});

export const FETCH_LOCATION = 'Home/Locations/FETCH_LOCATION';
export const [fetchLocation, fetchLocationSuccess, fetchLocationFailure] = mainArea.request(FETCH_LOCATION, {
  read: true,
  call: async (locationId: string) => normalizeLocation((await getLocationRequest(locationId)).data),
  types: { success: 'HOME/LOCATIONS/FETCH_LOCATION_SUCCESS', failure: 'HOME/LOCATIONS/FETCH_LOCATION_FAILURE' },
});
mainArea.on(fetchLocationSuccess, (homes, { payload }) => {
  const stored = homes.locations[payload.id];
  if (stored) stored.location = payload;
});
