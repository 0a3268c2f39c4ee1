import { type Action, original } from '@reduxjs/toolkit';
import type { Channel, SagaIterator } from 'redux-saga';
import { actionChannel, delay, flush, put, race, take } from 'redux-saga/effects';
import { earliestServerTime } from '#/core/api/client';
import { isClientError } from '#/core/api/http';
import { getDashboardRequest, getHomeRequest, getLocationRequest, getLocationServices } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { AlarmStateValue } from '#/core/enums';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import {
  fetchAlarmState,
  handleAlarmReadError,
  hasAlarm,
  readAlarmIfInDoubt,
  requestAlarmState,
} from '../alarm/reading';
import { home, setFailedRead } from '../area';
import { handleDeviceCreated } from '../devices/events';
import { selectLocations, selectRootId, selectRootLocationLastUpdated } from '../selectors';
import { fetchArcStatus } from '../services';
import { throwDoorLockError } from '../sharedActions';
import { eventsMissed } from '../socket';
import { isWaitingForSocket, waitForSocket } from '../subscription';
import { setInitialHomeLoading } from './dashboard';
import { type LoadedHome, storeHome } from './loadedHome';
import { defaultWidgets, initializeWidgets } from './widgets';

const asArray = <Entry>(list: unknown) => (Array.isArray(list) ? (list as Entry[]) : []);

home.follow(eventsMissed, function* ({ payload: id }): SagaIterator {
  if (id && !isWaitingForSocket(id)) yield put(fetchHome(id));
});

/** Leaves `alarm` out to keep the stored state. */
function* loadAlarm(id: string): SagaIterator<Pick<LoadedHome, 'alarm' | 'alarmFailed'>> {
  try {
    return { alarm: yield* call(requestAlarmState, id) };
  } catch (reason) {
    yield* handleAlarmReadError(id, reason);
    const stored = (yield* select(selectLocations))[id];
    return { alarm: stored ? undefined : { state: AlarmStateValue.UNKNOWN }, alarmFailed: true };
  }
}

/** The alarm state matters too much to wait for the rest of the home. */
function* handleFailedLoad(id: string, reason?: unknown): SagaIterator<void> {
  if ((yield* select(selectRootId)) !== id) return;
  yield put(fetchAlarmState({ silent: true }));
  if (!isClientError(reason)) yield put(setFailedRead('home'));
}

/** Actions that change a home's data; excludes fetches and UI flags. */
const isReplayable = ({ type }: Action<string>) =>
  type.startsWith('Home/') && !/\/(FETCH|THROW|SET_INITIAL|SET_FAILED)_/.test(type);

export function* loadHome(id: string): SagaIterator<LoadedHome | { location?: undefined }> {
  yield* waitForSocket(id, id in (yield* select(selectLocations)));
  const startedAt = Date.now();
  const selectedAt = yield* select(selectRootLocationLastUpdated);
  const received: Channel<Action> = yield actionChannel(isReplayable);
  try {
    const [{ data }, dashboard, services] = yield* call(() =>
      Promise.all([getHomeRequest(id), getDashboardRequest(), getLocationServices(id)]),
    );
    if (!data?.location?.id) {
      yield* handleFailedLoad(id);
      return {};
    }
    const loaded: LoadedHome = {
      ...data,
      widgets: [],
      devices: asArray(data.devices),
      rules: asArray(data.rules),
      deviceGroups: asArray(data.deviceGroups),
      scenes: asArray(data.scenes),
      aubrelRules: asArray(data.aubrelRules),
      aubrelAlarms: asArray(data.aubrelAlarms),
      services: asArray(services.data),
      requestTime: earliestServerTime(startedAt).toISOString(),
    };
    const selected = yield* select(selectRootId);
    const widgets = initializeWidgets(defaultWidgets(loaded, selected !== null), dashboard.data?.[id]);
    const alarm = hasAlarm(loaded) ? yield* loadAlarm(id) : {};
    const replay: Action[] = yield flush(received);
    // Some events carry no home id, so replay only if the selection has not changed.
    const sameSelection =
      (yield* select(selectRootId)) === id && (yield* select(selectRootLocationLastUpdated)) === selectedAt;
    return { ...loaded, widgets, ...alarm, replay: sameSelection ? replay : [] };
  } catch (reason) {
    yield* handleFailedLoad(id, reason);
    throw reason;
  } finally {
    received.close();
  }
}

export const FETCH_HOME = 'Home/Locations/FETCH_HOME';
export const [fetchHome, fetchHomeSuccess, fetchHomeFailure] = home.request(FETCH_HOME, {
  about: (rootId: string) => rootId,
  // A fetch that is still waiting for the socket also serves later callers.
  single: (rootId) => isWaitingForSocket(rootId),
  latest: true,
  call: loadHome,
});
home.on(fetchHomeSuccess, (homes, { payload }) => {
  if (payload.location) storeHome(homes, original(homes)?.locations[payload.location.id], payload);
});
home.follow(fetchHomeSuccess, function* ({ meta: { about, late } }): SagaIterator {
  if (late) return;
  // The ARC response clears `initialHomeLoading` in this case.
  if (EditionConfig.arcEnabled && about) yield put(fetchArcStatus(about));
  else yield put(setInitialHomeLoading(false));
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
  call: async (locationId: string) => (await getLocationRequest(locationId)).data,
  types: { success: 'HOME/LOCATIONS/FETCH_LOCATION_SUCCESS', failure: 'HOME/LOCATIONS/FETCH_LOCATION_FAILURE' },
});
home.on(fetchLocationSuccess, (homes, { payload }) => {
  const stored = homes.locations[payload.id];
  if (stored) stored.location = payload;
});
