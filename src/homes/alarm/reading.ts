// Reads the alarm state whenever the socket's events cannot be relied on.

import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put, race, take } from 'redux-saga/effects';
import { earliestServerTime, serverTime } from '#/core/api/client';
import { getAlarmStateRequest } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import type { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, handleError, handleErrorSilently } from '#/core/errors';
import { silently, withReplay } from '#/core/store/area';
import type { Meta } from '#/core/store/area/types';
import { call, select } from '#/core/store/effects';
import { FETCH_ALARM_STATE_SUCCESS, FETCH_HOME_SUCCESS } from '../area';
import { setInitialHomeLoading } from '../locations/dashboard';
import { isApartmentRole } from '../locations/widgets';
import type { HomeRecord } from '../records';
import { inBackground, repeatedReads } from '../retry';
import { selectHome, selectRootId } from '../selectors';
import { exitDelayOf } from '../state';
import { alarm, throwAlarmError, updateAlarmState } from './state';

type AlarmReading = { state: AlarmStateValue; timestamp?: string };

export const hasAlarm = ({ userRoleAtLocation }: Pick<HomeRecord, 'userRoleAtLocation'>) =>
  EditionConfig.alarmEnabled && !isApartmentRole(userRoleAtLocation);

/** Reads the selected home's alarm state. */
export const fetchAlarmState = createAction('Home/Alarm/FETCH_ALARM_STATE', () => ({
  payload: undefined,
  meta: {} as { silent?: true },
}));
const read = repeatedReads(() => fetchAlarmState());

async function getAlarmState(id: string): Promise<AlarmReading> {
  const { data } = await getAlarmStateRequest(id);
  return { state: data.state, timestamp: data.timestamp };
}

/** Returns undefined if the request fails or a later one was answered first. */
export function* requestAlarmState(id: string, silent?: true): SagaIterator<AlarmReading | undefined> {
  try {
    return yield* read(id, silent, () => call(getAlarmState, id));
  } catch (reason) {
    const code = yield* call(silent ? handleErrorSilently : handleError, reason);
    if (silent || (yield* select(selectRootId)) !== id) return;
    if (code === ErrorCodes.USER_LOCATION_ACCESS_SUSPENDED) yield put(setInitialHomeLoading(false));
    yield put(throwAlarmError(code));
  }
}

export const fetchAlarmStateSuccess = createAction(
  FETCH_ALARM_STATE_SUCCESS,
  (payload: AlarmReading & { requestTime: string }, meta: Meta) => ({ payload, meta }),
);
alarm.on(fetchAlarmStateSuccess, (homes, { payload: { requestTime, ...reading } }) => {
  const home = selectHome({ homes });
  if (!home) return;
  Object.assign(home.alarm, reading);
  homes.lastUpdated = requestTime;
  delete homes.alarmInDoubt;
});

alarm.follow(fetchAlarmState, function* ({ meta: { silent } }): SagaIterator {
  const id = yield* select(selectRootId);
  if (!id || (silent && inBackground())) return;
  // During a home's first load, the state is read once the home is stored.
  while (!(yield* select(selectHome))) yield take(FETCH_HOME_SUCCESS);
  const home = yield* select(selectHome);
  if (!home || !hasAlarm(home) || (yield* select(selectRootId)) !== id) return;
  const startedAt = Date.now();
  const { result, replay } = yield* withReplay(
    { selectSubject: selectRootId, subject: id, matches: updateAlarmState.match },
    () => requestAlarmState(id, silent),
  );
  if (!result || (yield* select(selectRootId)) !== id) return;
  const reading = { ...result, requestTime: earliestServerTime(startedAt).toISOString() };
  yield put(fetchAlarmStateSuccess(reading, { subject: id, late: false, others: false, replay }));
});

/** How long to wait for the event that ends an exit delay. Later reads of an overdue one are half a minute apart. */
function exitEventDueIn(exitDelay: number, startedAt = '') {
  const elapsed = serverTime().getTime() - Date.parse(startedAt);
  // The gateway's clock may be ahead.
  const remaining = exitDelay * 1000 - Math.max(elapsed, 0);
  return remaining > -5000 ? remaining + 5000 : 30_000;
}

/** Runs after each event and read. */
export function* readAlarmIfInDoubt(): SagaIterator {
  if (yield* select(({ homes }) => homes.alarmInDoubt)) return yield put(fetchAlarmState());
  const home = yield* select(selectHome);
  const exitDelay = home && exitDelayOf(home);
  if (!home || exitDelay === undefined) return;
  const { overdue } = yield race({
    overdue: delay(exitEventDueIn(exitDelay, home.alarm.timestamp)),
    changed: take([updateAlarmState.type, FETCH_ALARM_STATE_SUCCESS, FETCH_HOME_SUCCESS]),
  });
  if (overdue) yield put(silently(fetchAlarmState()));
}
alarm.follow(updateAlarmState, readAlarmIfInDoubt);
alarm.follow(fetchAlarmStateSuccess, readAlarmIfInDoubt);
