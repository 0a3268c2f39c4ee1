// Reads the alarm state whenever the socket's events cannot be relied on.

import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { earliestServerTime } from '#/core/api/client';
import { isClientError } from '#/core/api/http';
import { getAlarmStateRequest } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import type { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, handleError, handleErrorSilently, LocalErrorCode } from '#/core/errors';
import { withReplay } from '#/core/store/area';
import type { Meta } from '#/core/store/area/types';
import { call, select } from '#/core/store/effects';
import { FETCH_ALARM_STATE_SUCCESS } from '../area';
import { setInitialHomeLoading } from '../locations/dashboard';
import { isApartmentRole } from '../locations/widgets';
import type { HomeRecord } from '../records';
import { repeatedReads } from '../retry';
import { selectHome, selectRootId } from '../selectors';
import { alarm, throwAlarmError, updateAlarmState } from './state';

type AlarmReading = { state: AlarmStateValue; timestamp?: string };

export const hasAlarm = ({ userRoleAtLocation }: Pick<HomeRecord, 'userRoleAtLocation'>) =>
  EditionConfig.alarmEnabled && !isApartmentRole(userRoleAtLocation);

/** Reads the selected home's alarm state. Only a failure of attempt 0 is shown and reported. */
export const fetchAlarmState = createAction('Home/Alarm/FETCH_ALARM_STATE', (attempt = 0) => ({ payload: attempt }));
const beginRead = repeatedReads(fetchAlarmState);

/** Returns undefined if the request fails, or if a later one was answered first. */
export function* requestAlarmState(id: string, attempt: number): SagaIterator<AlarmReading | undefined> {
  const answered = yield* beginRead(id, attempt);
  try {
    const { data } = yield* call(getAlarmStateRequest, id);
    // A proxy may answer 200 with a page of its own, which must not read as "disarmed".
    if (typeof data?.state !== 'string' || !data.state) throw LocalErrorCode.UNKNOWN_ERROR;
    return answered() ? { state: data.state, timestamp: data.timestamp } : undefined;
  } catch (reason) {
    if (isClientError(reason)) answered();
    const code = yield* call(attempt ? handleErrorSilently : handleError, reason);
    if (attempt || (yield* select(selectRootId)) !== id) return;
    if (code === ErrorCodes.USER_LOCATION_ACCESS_SUSPENDED) yield put(setInitialHomeLoading(false));
    yield put(throwAlarmError(code));
  }
}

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
});

alarm.follow(fetchAlarmState, function* ({ payload: attempt }): SagaIterator {
  const id = yield* select(selectRootId);
  const home = yield* select(selectHome);
  // The first load reads the state itself, but that may fail: try again once the home is stored.
  if (id && !home) yield* beginRead(id, attempt);
  if (!id || !home || !hasAlarm(home)) return;
  const startedAt = Date.now();
  const { result, replay } = yield* withReplay(
    { about: selectRootId, subject: id, matches: updateAlarmState.match },
    () => requestAlarmState(id, attempt),
  );
  if (!result || (yield* select(selectRootId)) !== id) return;
  const reading = { ...result, requestTime: earliestServerTime(startedAt).toISOString() };
  yield put(fetchAlarmStateSuccess(reading, { about: id, late: false, others: false, replay }));
});

export function* readAlarmIfInDoubt(): SagaIterator {
  if (yield* select(({ homes }) => homes.alarmInDoubt)) yield put(fetchAlarmState());
}
alarm.follow(updateAlarmState, readAlarmIfInDoubt);
alarm.follow(fetchAlarmStateSuccess, readAlarmIfInDoubt);
