import type { SagaIterator } from 'redux-saga';
import { getAlarmActivitiesRequest } from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import type { AlarmRecord } from '../records';
import { selectLocations } from '../selectors';
import { mapActivities } from './activityTexts';
import { alarm } from './state';

type Page = { activities: AlarmRecord['activities']; lastKey?: string };

export const FETCH_ALARM_ACTIVITIES = 'Home/Alarm/FETCH_ALARM_ACTIVITIES';
/** Fetches the first page, or with `false` the next page. */
export const [fetchAlarmActivities, fetchAlarmActivitiesSuccess, fetchAlarmActivitiesFailure] = alarm.request(
  FETCH_ALARM_ACTIVITIES,
  {
    read: true,
    payload: (refresh?: boolean) => refresh ?? true,
    single: (refresh) => !refresh,
    latest: true,
    *call(refresh, locationId): SagaIterator<Page> {
      if (!locationId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
      const home = (yield* select(selectLocations))[locationId];
      const { activities = [], activitiesLastKey: lastKey }: Partial<AlarmRecord> = home?.alarm ?? {};
      if (!refresh && !lastKey) return { activities };
      const page = refresh ? { locationId } : { locationId, lastKey };
      const { data } = yield* call(getAlarmActivitiesRequest, page);
      return {
        activities: [...(refresh ? [] : activities), ...data.data.map(mapActivities)],
        lastKey: data.lastKey && JSON.stringify(data.lastKey),
      };
    },
    reduce: ({ alarm }, { activities, lastKey }) => {
      alarm.activities = activities;
      alarm.activitiesLastKey = lastKey;
    },
  },
);
