import type { SagaIterator } from 'redux-saga';
import { getAlarmActivitiesRequest } from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { appendPages, lengthToKeep } from '../pages';
import type { AlarmRecord } from '../records';
import { selectLocations } from '../selectors';
import { mapActivities } from './activityTexts';
import { alarm } from './state';

const FIRST_PAGE = '';
const SCREENFUL = 20;

type Loaded = { activities: AlarmRecord['activities']; lastKey?: string };

export const FETCH_ALARM_ACTIVITIES = 'Home/Alarm/FETCH_ALARM_ACTIVITIES';
/** Fetches the first page, or with `false` the next page. */
export const [fetchAlarmActivities, fetchAlarmActivitiesSuccess, fetchAlarmActivitiesFailure] = alarm.request(
  FETCH_ALARM_ACTIVITIES,
  {
    read: true,
    payload: (refresh?: boolean) => refresh ?? true,
    single: (refresh) => !refresh,
    latest: true,
    *call(refresh, locationId, { silent }): SagaIterator<Loaded> {
      if (!locationId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
      const home = (yield* select(selectLocations))[locationId];
      const { activities = [], activitiesLastKey }: Partial<AlarmRecord> = home?.alarm ?? {};
      const fetch = async (lastKey: string) => {
        const { data } = await getAlarmActivitiesRequest({ locationId, ...(lastKey && { lastKey }) });
        return {
          entries: withoutNulls(data.data).map(mapActivities),
          next: data.lastKey ? JSON.stringify(data.lastKey) : undefined,
        };
      };
      // The backend chooses the page size. A list that does not fill the screen could not be scrolled for more.
      const { entries, next } = yield* appendPages(
        refresh ? { entries: [], next: FIRST_PAGE } : { entries: activities, next: activitiesLastKey },
        { count: Math.max(SCREENFUL, lengthToKeep(activities, silent)), idOf: ({ id }) => id, fetch },
      );
      return { activities: entries, lastKey: next };
    },
    reduce: ({ alarm }, { activities, lastKey }) => {
      alarm.activities = activities;
      alarm.activitiesLastKey = lastKey;
    },
  },
);
