import { createAction } from '@reduxjs/toolkit';
import { fetchAubrelAlarmsRequest, updateAubrelAlarmRequest } from '#/core/api/requests';
import { withoutNulls } from '#/core/utils/records';
import { changeEntry, putEntry } from '../lists';
import type { AubrelAlarm } from '../records';
import { selectHome } from '../selectors';
import { aubrel } from './area';

export const FETCH_AUBREL_ALARMS = 'Home/Aubrel/FETCH_AUBREL_ALARMS';
export const [fetchAubrelAlarms, fetchAubrelAlarmsSuccess, fetchAubrelAlarmsFailure] = aubrel.request(
  FETCH_AUBREL_ALARMS,
  {
    read: true,
    subject: (locationId) => locationId,
    latest: true,
    replay: () => [handleAubrelAlarmTriggered, handleAubrelAlarmStateChanged, updateAubrelAlarmSuccess],
    call: async (locationId: string) => withoutNulls((await fetchAubrelAlarmsRequest(locationId)).data),
    reduce: (home, alarms) => {
      home.aubrelAlarms = alarms;
    },
  },
);

export const UPDATE_AUBREL_ALARM = 'Home/Aubrel/UPDATE_AUBREL_ALARM';
/** Records how the alarm was handled. Only the socket event marks it as resolved. */
export const [updateAubrelAlarm, updateAubrelAlarmSuccess, updateAubrelAlarmFailure] = aubrel.request(
  UPDATE_AUBREL_ALARM,
  {
    payload: (id: string, userId: string, body: Parameters<typeof updateAubrelAlarmRequest>[1]) => ({
      id,
      userId,
      body,
    }),
    call: async (resolution) => {
      await updateAubrelAlarmRequest(resolution.id, resolution.body);
      return resolution;
    },
    reduce: (home, { id, userId: resolverId, body }) => changeEntry(home.aubrelAlarms, id, { ...body, resolverId }),
  },
);

// These events carry no home id: they apply to the selected home, which the socket is subscribed to.
export const HANDLE_AUBREL_ALARM_TRIGGERED = 'Home/Aubrel/HANDLE_AUBREL_ALARM_TRIGGERED';
export const handleAubrelAlarmTriggered = createAction<AubrelAlarm>(HANDLE_AUBREL_ALARM_TRIGGERED);
aubrel.on(handleAubrelAlarmTriggered, (homes, { payload }) => {
  const home = selectHome({ homes });
  if (home) putEntry(home.aubrelAlarms, payload);
});

export const HANDLE_AUBREL_ALARM_STATE_CHANGED = 'Home/Aubrel/HANDLE_AUBREL_ALARM_STATE_CHANGED';
export const handleAubrelAlarmStateChanged = createAction<Pick<AubrelAlarm, 'id' | 'resolved' | 'resolvedBy'>>(
  HANDLE_AUBREL_ALARM_STATE_CHANGED,
);
aubrel.on(handleAubrelAlarmStateChanged, (homes, { payload: { id, resolved, resolvedBy } }) => {
  const home = selectHome({ homes });
  if (home) changeEntry(home.aubrelAlarms, id, { resolved, resolvedBy });
});
