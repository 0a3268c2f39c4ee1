import { type Action, createAction, original } from '@reduxjs/toolkit';
import type { Channel, SagaIterator } from 'redux-saga';
import { actionChannel, call as callEffect, delay, flush, put, race, take } from 'redux-saga/effects';
import { earliestServerTime } from '#/core/api/client';
import { getDashboardRequest, getHomeRequest, getLocationRequest, getLocationServices } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { AlarmStateValue } from '#/core/enums';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { fetchAlarmState, hasAlarm, readAlarmIfInDoubt, requestAlarmState } from '../alarm/reading';
import { updateAlarmState } from '../alarm/state';
import { home } from '../area';
import { handleDeviceCreated } from '../devices/events';
import { normalizeHome, normalizeLocation } from '../normalize';
import { repeatedReads, staysDown } from '../retry';
import { selectHome, selectLocations, selectRootId, selectRootLocationLastUpdated } from '../selectors';
import { fetchArcStatus, refetchArcStatus } from '../services';
import { throwDoorLockError } from '../sharedActions';
import { eventsMissed, isLive, socketDown } from '../socket';
import { isWaitingForSocket, waitForSocket } from '../subscription';
import { setInitialHomeLoading } from './dashboard';
import { type LoadedHome, storeHome } from './loadedHome';
import { defaultWidgets, initializeWidgets } from './widgets';

home.follow(eventsMissed, function* ({ payload: id }): SagaIterator {
  if (id && !isWaitingForSocket(id)) yield put(fetchHome(id));
});

/** Loads the selected home without a spinner or an error. Takes the number of the attempt, from 1. */
export const reloadHome = createAction<number>('Home/Locations/FETCH_HOME_AGAIN');
const read = repeatedReads(reloadHome);

home.follow(reloadHome, function* ({ payload: attempt }): SagaIterator {
  const id = yield* select(selectRootId);
  if (!id) return;
  const loaded = yield* loadHome(id, attempt);
  const { loading: others, selectedRootId } = yield* select(({ homes }) => homes);
  const late = selectedRootId !== id;
  if (loaded.location) yield put(fetchHomeSuccess(loaded, { about: id, late, others, silent: true }));
});

home.follow(socketDown, function* (): SagaIterator {
  if (!(yield* staysDown())) return;
  yield put(fetchAlarmState(1));
  yield put(reloadHome(1));
});

/** Returns undefined to keep the stored state. A read that hangs until it is repeated no longer holds up the home. */
function* loadAlarm(id: string, attempt: number): SagaIterator<LoadedHome['alarm']> {
  const { reading }: { reading?: LoadedHome['alarm'] } = yield race({
    reading: callEffect(requestAlarmState, id, attempt),
    repeated: take(fetchAlarmState.type),
  });
  return reading ?? (id in (yield* select(selectLocations)) ? undefined : { state: AlarmStateValue.UNKNOWN });
}

/** Actions that change a home's data; excludes fetches and UI flags. */
const isReplayable = ({ type }: Action<string>) =>
  type.startsWith('Home/') && !/\/(FETCH|THROW|SET_INITIAL)_/.test(type);

/** Returns undefined if the stored home must stay as it is. */
function* requestHome(id: string, attempt: number, alarmApart: boolean): SagaIterator<LoadedHome | undefined> {
  const stored = (yield* select(selectLocations))[id];
  const startedAt = Date.now();
  const selectedAt = yield* select(selectRootLocationLastUpdated);
  const received: Channel<Action> = yield actionChannel(
    (action: Action<string>) => isReplayable(action) && !(alarmApart && updateAlarmState.match(action)),
  );
  try {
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
    const alarm = hasAlarm(loaded) && !alarmApart ? yield* loadAlarm(id, attempt) : undefined;
    const replay: Action[] = yield flush(received);
    // Some events carry no home id, so replay only if the selection has not changed.
    const isSelected = (yield* select(selectRootId)) === id;
    const sameSelection = isSelected && (yield* select(selectRootLocationLastUpdated)) === selectedAt;
    // Without the replay, the response could undo what a home that was selected again shows by now.
    if (stored && isSelected && !sameSelection) return undefined;
    return { ...loaded, widgets, alarm, replay: sameSelection ? replay : [] };
  } finally {
    received.close();
  }
}

function* loadHome(id: string, attempt: number): SagaIterator<LoadedHome | { location?: undefined }> {
  const stored = (yield* select(selectLocations))[id];
  const hasState = stored !== undefined && hasAlarm(stored);
  if (attempt === 0) {
    // What shows may be long out of date, so do not wait for the socket. It is read again once no event can be missed.
    if (hasState && !isLive() && (yield* select(selectRootId)) === id) yield put(fetchAlarmState(1));
    yield* waitForSocket(id, stored !== undefined);
  }
  // An alarm state that is on the screen must not wait for the rest of the home.
  const alarmApart = hasState && (yield* select(selectRootId)) === id;
  if (alarmApart && attempt === 0) yield put(fetchAlarmState());
  return (yield* read(id, attempt, () => requestHome(id, attempt, alarmApart))) ?? {};
}

export const FETCH_HOME = 'Home/Locations/FETCH_HOME';
export const [fetchHome, fetchHomeSuccess, fetchHomeFailure] = home.request(FETCH_HOME, {
  read: true,
  about: (rootId: string) => rootId,
  // A fetch that is still waiting for the socket also serves later callers.
  single: (rootId) => isWaitingForSocket(rootId),
  call: (rootId) => loadHome(rootId, 0),
});
home.on(fetchHomeSuccess, (homes, { payload }) => {
  if (payload.location) storeHome(homes, original(homes)?.locations[payload.location.id], payload);
});
home.on(fetchHomeFailure, (homes, { payload, meta: { about } }) => {
  if (about === homes.selectedRootId && !selectHome({ homes })) homes.firstLoadError = payload;
});
home.follow(fetchHomeSuccess, function* ({ meta: { about, late, silent } }): SagaIterator {
  if (late) return;
  yield put(setInitialHomeLoading(false));
  if (EditionConfig.arcEnabled && about) yield put(silent ? refetchArcStatus(1) : fetchArcStatus(about));
});

home.follow(fetchHomeSuccess, readAlarmIfInDoubt);

/** After a gateway timeout, refetch: this phone may only have missed the event. */
home.follow(throwDoorLockError, function* ({ payload }): SagaIterator {
  const id = yield* select(selectRootId);
  if (id && payload === LocalErrorCode.GATEWAY_NO_RESPONSE) yield put(fetchHome(id));
});

/** Debounced: new devices often arrive in a burst. */
home.follow(handleDeviceCreated, function* ({ payload: { rootLocationId } }): SagaIterator {
  const [newer]: [Action?] = yield race([take(handleDeviceCreated.type), delay(1000)]);
  if (!newer && (yield* select(selectRootId)) === rootLocationId) yield put(fetchHome(rootLocationId));
});

export const FETCH_LOCATION = 'Home/Locations/FETCH_LOCATION';
export const [fetchLocation, fetchLocationSuccess, fetchLocationFailure] = home.request(FETCH_LOCATION, {
  read: true,
  call: async (locationId: string) => normalizeLocation((await getLocationRequest(locationId)).data),
  types: { success: 'HOME/LOCATIONS/FETCH_LOCATION_SUCCESS', failure: 'HOME/LOCATIONS/FETCH_LOCATION_FAILURE' },
});
home.on(fetchLocationSuccess, (homes, { payload }) => {
  const stored = homes.locations[payload.id];
  if (stored) stored.location = payload;
});
