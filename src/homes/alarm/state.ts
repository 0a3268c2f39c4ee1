import { createAction } from '@reduxjs/toolkit';
import { serverTime } from '#/core/api/client';
import { AlarmStateValue } from '#/core/enums';
import { homeArea } from '../area';
import type { IasZoneError } from '../records';
import { selectHome } from '../selectors';
import { armedStatuses, pendingStatuses } from '../state';

export const alarm = homeArea((homes) => homes.alarm);
/** The id of the dashboard's widget. */
export const ALARM_WIDGET_ID = 'alarm';

export const CLEAR_ALARM_ERROR = 'Home/Alarm/CLEAR_ERROR';
export const clearAlarmError = alarm.clear(CLEAR_ALARM_ERROR);
alarm.on(clearAlarmError, (homes) => {
  const home = selectHome({ homes });
  if (home) home.alarm.iasZoneError = null;
});

export const THROW_ALARM_ERROR = 'Home/Alarm/THROW_ERROR';
export const throwAlarmError = createAction<number>(THROW_ALARM_ERROR);
alarm.on(throwAlarmError, (homes, { payload }) => {
  homes.loading = false;
  homes.alarm.error = payload;
});

export const ARM_ALARM = 'Home/Alarm/ARM_ALARM';
export const DISARM_ALARM = 'Home/Alarm/DISARM_ALARM';

export type AlarmEvent = { state: AlarmStateValue; timestamp?: string; armFailed?: true };
export const UPDATE_ALARM_STATE = 'Home/Alarm/UPDATE_ALARM_STATE';
/** Applies to the selected home: the socket delivers no other home's events. */
export const updateAlarmState = createAction<AlarmEvent>(UPDATE_ALARM_STATE);
alarm.on(updateAlarmState, (homes, { payload: { state, timestamp, armFailed } }) => {
  const home = selectHome({ homes });
  if (!home) return;
  if (home.alarm.state === state) {
    // A later change to the stored state means that one in between was missed.
    if (!armFailed && timestamp && new Date(timestamp) > new Date(home.alarm.timestamp ?? 0)) homes.alarmInDoubt = true;
    return;
  }
  const time = timestamp ? new Date(timestamp) : serverTime();
  // Events older than the last fetch are stale, except the one that completes a pending arm.
  const armed = pendingStatuses.includes(home.alarm.state) && armedStatuses.includes(state);
  const accepted = armed || time > new Date(homes.lastUpdated);
  // The gateway's clock may be behind, or an old event may be delivered twice.
  if (!accepted || time < new Date(home.alarm.timestamp ?? 0)) homes.alarmInDoubt = true;
  if (!accepted) return;
  const lastUpdated = time.toISOString();
  Object.assign(home.alarm, { state, timestamp: lastUpdated, lastUpdated });
});

/** The gateway could not arm: the home is disarmed. */
export const armFailed = ({ eventTime }: { eventTime?: string }) =>
  updateAlarmState({ state: AlarmStateValue.DISARMED, timestamp: eventTime, armFailed: true });

export const SET_IAS_ZONE_ERROR = 'Home/Alarm/SET_IAS_ZONE_ERROR';
export const setIasZoneError = createAction<IasZoneError>(SET_IAS_ZONE_ERROR);
alarm.on(setIasZoneError, (homes, { payload }) => {
  const home = selectHome({ homes });
  if (home) home.alarm.iasZoneError = payload;
});

/** The remaining attempts are reset to this after a correct PIN. */
export const ALLOWED_PIN_ATTEMPTS = 4;
export const SET_REMAINING_PIN_ATTEMPTS = 'Home/Alarm/SET_REMAINING_PIN_ATTEMPTS';
export const setRemainingPinAttempts = createAction<number>(SET_REMAINING_PIN_ATTEMPTS);
alarm.on(setRemainingPinAttempts, (homes, { payload }) => {
  const home = selectHome({ homes });
  if (home) home.remainingPinAttempts = payload;
});

export const SET_ALARM_ACTION_SUSPENDED = 'Home/Alarm/SET_ALARM_ACTION_SUSPENDED';
/** PINs are rejected until this time (server clock). */
export const setAlarmActionSuspended = createAction<string>(SET_ALARM_ACTION_SUSPENDED);
alarm.on(setAlarmActionSuspended, (homes, { payload }) => {
  const home = selectHome({ homes });
  if (home) home.suspendedUntil = payload;
});

export const SET_USER_PIN = 'Home/Users/SET_USER_PIN';
export const setUserAlarmPin = createAction(
  SET_USER_PIN,
  (event: { locationId: string; userId: string }, value = true) => ({ payload: { ...event, value } }),
);
alarm.on(setUserAlarmPin, (homes, { payload: { locationId, userId, value } }) => {
  const own = homes.rootLocations.find((root) => root.locationId === locationId);
  if (own?.userId === userId) own.hasAlarmPin = value;
});
