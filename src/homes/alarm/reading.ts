// Reads the alarm state whenever the socket's events cannot be relied on.

import { type Action, createAction } from '@reduxjs/toolkit';
import type { Channel, SagaIterator } from 'redux-saga';
import { actionChannel, call as callEffect, flush, put, race, take } from 'redux-saga/effects';
import { earliestServerTime } from '#/core/api/client';
import { isClientError } from '#/core/api/http';
import { getAlarmStateRequest } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import type { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, handleError, handleErrorSilently, LocalErrorCode } from '#/core/errors';
import { LOGOUT_SUCCESS, withReplay } from '#/core/store/area';
import type { Meta } from '#/core/store/area/types';
import { call, select } from '#/core/store/effects';
import { appState } from '#/platform/appState';
import { FETCH_ALARM_STATE_SUCCESS, setFailedRead } from '../area';
import { setInitialHomeLoading } from '../locations/dashboard';
import { isApartmentRole } from '../locations/widgets';
import type { HomeRecord } from '../records';
import { selectHome, selectRootId } from '../selectors';
import { reconnectFailed } from '../socket';
import { alarm, throwAlarmError, updateAlarmState } from './state';

type AlarmReading = { state: AlarmStateValue; timestamp?: string };

export const hasAlarm = ({ userRoleAtLocation }: Pick<HomeRecord, 'userRoleAtLocation'>) =>
  EditionConfig.alarmEnabled && !isApartmentRole(userRoleAtLocation);

let requestCount = 0;
/** By home, the number of the latest request that has returned. */
const returned = new Map<string, number>();

/** Resolves with undefined if a later request has already returned. */
export async function requestAlarmState(id: string): Promise<AlarmReading | undefined> {
  const number = ++requestCount;
  const { data } = await getAlarmStateRequest(id);
  // A proxy may answer 200 with a page of its own, which must not read as "disarmed".
  if (typeof data?.state !== 'string' || !data.state) throw LocalErrorCode.UNKNOWN_ERROR;
  if (number < (returned.get(id) ?? 0)) return undefined;
  returned.set(id, number);
  return { state: data.state, timestamp: data.timestamp };
}

/** Shows and reports the first failure, and has the read retried unless the backend refused it. */
export function* handleAlarmReadError(id: string, reason: unknown): SagaIterator<void> {
  const selected = yield* select(selectRootId);
  const first = selected !== id || !(yield* select(({ homes }) => homes.failedRead));
  const code = yield* call(first ? handleError : handleErrorSilently, reason);
  if ((yield* select(selectRootId)) !== id) return;
  if (code === ErrorCodes.USER_LOCATION_ACCESS_SUSPENDED) yield put(setInitialHomeLoading(false));
  if (first) yield put(throwAlarmError(code));
  if ((yield* select(({ homes }) => homes.failedRead)) === 'home') return;
  yield put(setFailedRead(isClientError(reason) ? undefined : 'alarm'));
}

/** Reads the selected home's alarm state. A `silent` failure is neither shown, reported nor retried. */
export const fetchAlarmState = createAction('Home/Alarm/FETCH_ALARM_STATE', ({ silent = false } = {}) => ({
  payload: { silent },
}));
const fetchAlarmStateSuccess = createAction(
  FETCH_ALARM_STATE_SUCCESS,
  (payload: AlarmReading & { requestTime: string }, meta: Meta) => ({ payload, meta }),
);
alarm.on(fetchAlarmStateSuccess, (homes, { payload: { requestTime, ...reading } }) => {
  const home = selectHome({ homes });
  if (!home) return;
  Object.assign(home.alarm, reading);
  homes.lastUpdated = requestTime;
  delete homes.alarmInDoubt;
  if (homes.failedRead === 'alarm') delete homes.failedRead;
});

function* readAlarmState(silent: boolean): SagaIterator<void> {
  const id = yield* select(selectRootId);
  const home = yield* select(selectHome);
  if (!id || !home || !hasAlarm(home)) return;
  const startedAt = Date.now();
  try {
    const { result, replay } = yield* withReplay(
      { about: selectRootId, subject: id, matches: updateAlarmState.match },
      () => call(requestAlarmState, id),
    );
    if (!result || (yield* select(selectRootId)) !== id) return;
    const reading = { ...result, requestTime: earliestServerTime(startedAt).toISOString() };
    yield put(fetchAlarmStateSuccess(reading, { about: id, late: false, others: false, replay }));
  } catch (reason) {
    if (silent) yield* call(handleErrorSilently, reason);
    else yield* handleAlarmReadError(id, reason);
  }
}

/** Runs one read at a time. All triggers that come meanwhile add up to one more. */
export function* alarmReadSaga(): SagaIterator {
  type Trigger = ReturnType<typeof fetchAlarmState>;
  const triggers: Channel<Action> = yield actionChannel(fetchAlarmState.type);
  while (true) {
    const queued: Trigger[] = [yield take(triggers), ...(yield flush(triggers))];
    const silent = queued.every(({ payload }) => payload.silent);
    yield race([take(LOGOUT_SUCCESS), callEffect(readAlarmState, silent)]);
  }
}

export function* readAlarmIfInDoubt(): SagaIterator {
  if (yield* select(({ homes }) => homes.alarmInDoubt)) yield put(fetchAlarmState());
}
alarm.follow(updateAlarmState, readAlarmIfInDoubt);
alarm.follow(fetchAlarmStateSuccess, readAlarmIfInDoubt);

/** While the socket is down, its reconnect attempts set the pace for polling. */
alarm.follow(reconnectFailed, function* (): SagaIterator {
  if (appState.current() === 'active') yield put(fetchAlarmState({ silent: true }));
});
