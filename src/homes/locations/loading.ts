import { type Action, original } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { actionChannel, all, call, delay, flush, put, race, select, take } from 'redux-saga/effects';
import { type ApiResponse, serverTimeOffset } from '#/core/api/client';
import {
  getAlarmStateRequest,
  getDashboardRequest,
  getHomeRequest,
  getLocationRequest,
  getLocationServices,
} from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, handleError, LocalErrorCode } from '#/core/errors';
import { throwAlarmError } from '../alarm/state';
import { home } from '../area';
import { handleDeviceCreated } from '../devices/events';
import type { DashboardWidget, LocationService } from '../records';
import { selectLocations, selectRootId, selectRootLocationLastUpdated } from '../selectors';
import { fetchArcStatus } from '../services';
import { throwDoorLockError } from '../sharedActions';
import { eventsMissed, wsFollow } from '../socket';
import { setInitialHomeLoading } from './dashboard';
import { type LoadedHome, storeHome } from './loadedHome';
import { defaultWidgets, initializeWidgets, isApartmentRole } from './widgets';

const listed = <Entry>(list: unknown) => (Array.isArray(list) ? (list as Entry[]) : []);

/** Homes that will be read as soon as their events arrive. */
const awaited = new Set<string>();
/** What happens between the reading of a home and the opening of its live channel is lost, so the channel comes first. */
function* untilLive(id: string): SagaIterator<void> {
  if ((yield select(selectRootId)) !== id) return;
  const shown = (yield select(selectLocations))[id];
  awaited.add(id);
  try {
    // A home that isn't on the screen yet is not held up for long. It is loaded again when the channel opens.
    yield race([call(wsFollow, id), delay(shown ? 1000 : 300)]);
  } finally {
    awaited.delete(id);
  }
}
home.follow(eventsMissed, function* ({ payload: id }): SagaIterator {
  if (id && !awaited.has(id)) yield put(fetchHome(id));
});

/** The alarm's state. Undefined leaves the one that is known. */
function* readAlarm(id: string): SagaIterator<LoadedHome['alarm']> {
  try {
    return (yield call(getAlarmStateRequest, id)).data;
  } catch (reason) {
    const code: number = yield call(handleError, reason);
    if ((yield select(selectRootId)) === id) {
      if (code === ErrorCodes.USER_LOCATION_ACCESS_SUSPENDED) yield put(setInitialHomeLoading(false));
      yield put(throwAlarmError(code));
    }
    return (yield select(selectLocations))[id] ? undefined : { state: AlarmStateValue.UNKNOWN };
  }
}

/** What changes homes, but for what is read and what only screens show. */
const isNews = ({ type }: Action<string>) => type.startsWith('Home/') && !/\/(FETCH|THROW|SET_INITIAL)_/.test(type);

type Answers = [
  ApiResponse<Partial<LoadedHome>>,
  ApiResponse<Record<string, DashboardWidget[]>>,
  ApiResponse<LocationService[]>,
];
function* readHome(id: string): SagaIterator<LoadedHome | { location?: undefined }> {
  yield* untilLive(id);
  const begun = Date.now();
  const chosen: string | undefined = yield select(selectRootLocationLastUpdated);
  const happening = yield actionChannel(isNews);
  try {
    const [{ data }, dashboard, services]: Answers = yield all([
      call(getHomeRequest, id),
      call(getDashboardRequest),
      call(getLocationServices, id),
    ]);
    if (!data?.location?.id) return {};
    const loaded: LoadedHome = {
      ...(data as LoadedHome),
      devices: listed(data.devices),
      rules: listed(data.rules),
      deviceGroups: listed(data.deviceGroups),
      scenes: listed(data.scenes),
      aubrelRules: listed(data.aubrelRules),
      aubrelAlarms: listed(data.aubrelAlarms),
      services: listed(services.data),
      requestTime: new Date(begun + serverTimeOffset()).toISOString(),
    };
    const selected: string | null = yield select(selectRootId);
    const widgets = initializeWidgets(defaultWidgets(loaded, selected !== null), dashboard.data?.[id]);
    const alarmed = EditionConfig.alarmEnabled && !isApartmentRole(loaded.userRoleAtLocation);
    const alarm: LoadedHome['alarm'] = alarmed ? yield* readAlarm(id) : undefined;
    const replay: Action[] = yield flush(happening);
    // Some events name no home: they are about the one that was selected.
    const stayed = (yield select(selectRootId)) === id && (yield select(selectRootLocationLastUpdated)) === chosen;
    return { ...loaded, widgets, alarm, replay: stayed ? replay : [] };
  } finally {
    happening.close();
  }
}

export const FETCH_HOME = 'Home/Locations/FETCH_HOME';
export const [fetchHome, fetchHomeSuccess, fetchHomeFailure] = home.request(FETCH_HOME, {
  about: (rootId: string) => rootId,
  // One that has not begun to read tells the later ones' news as well.
  single: (rootId) => awaited.has(rootId),
  latest: true,
  call: readHome,
});
home.on(fetchHomeSuccess, (homes, { payload }) => {
  if (payload.location) storeHome(homes, original(homes)?.locations[payload.location.id], payload);
});
home.follow(fetchHomeSuccess, function* ({ meta: { about, late } }): SagaIterator {
  if (late) return;
  // The centre's answer ends the first loading as well.
  if (EditionConfig.arcEnabled && about) yield put(fetchArcStatus(about));
  else yield put(setInitialHomeLoading(false));
});

/** A gateway that seems silent may have been heard by everyone but this phone. */
home.follow(throwDoorLockError, function* ({ payload }): SagaIterator {
  const id: string | null = yield select(selectRootId);
  if (id && payload === LocalErrorCode.GATEWAY_NO_RESPONSE) yield put(fetchHome(id));
});

/** New devices come one after the other: the home is loaded after the last of them. */
home.follow(handleDeviceCreated, function* ({ payload: { rootLocationId } }): SagaIterator {
  const [newer] = yield race([take(handleDeviceCreated.type), delay(1000)]);
  if (!newer && (yield select(selectRootId)) === rootLocationId) yield put(fetchHome(rootLocationId));
});

export const FETCH_LOCATION = 'Home/Locations/FETCH_LOCATION';
export const [fetchLocation, fetchLocationSuccess, fetchLocationFailure] = home.request(FETCH_LOCATION, {
  call: async (locationId: string) => (await getLocationRequest(locationId)).data,
  types: { success: 'HOME/LOCATIONS/FETCH_LOCATION_SUCCESS', failure: 'HOME/LOCATIONS/FETCH_LOCATION_FAILURE' },
});
home.on(fetchLocationSuccess, (homes, { payload }) => {
  const known = homes.locations[payload.id];
  if (known) known.location = payload;
});
