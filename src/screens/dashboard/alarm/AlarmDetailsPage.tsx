import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventsTimeline } from '#/components/EventsTimeline';
import { FullScreen } from '#/components/FullScreen';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchAlarmActivities, selectActivities, selectActivitiesLastKey, selectRootId } from '#/homes';
import { alarmErrors } from '#/homes/errorSources';
import { alarmTexts } from './presentation';

/** The alarm's history, page by page. */
export function AlarmDetailsPage() {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const activities = useAppSelector(selectActivities);
  const hasMore = useAppSelector((root) => Boolean(selectActivitiesLastKey(root)));
  const load = useLoadOnFocus(fetchAlarmActivities(), { once: true, subject: useAppSelector(selectRootId) });
  const nextPage = useRequest();
  const snackbar = useSnackbar([alarmErrors]);

  return (
    <FullScreen {...snackbar} loading={load.loading || nextPage.busy}>
      <FullScreen.Header title={t(`${alarmTexts}.detailsHeader`)} />
      <EventsTimeline
        testID="AlarmActivities"
        data={activities}
        title={t('screens.deviceDetails.eventsHistory')}
        contentContainerStyle={{ padding: Metrics.baseMargin, paddingBottom: Metrics.baseMargin + bottom }}
        loaded={load.done}
        {...load.refreshControl}
        onEndReached={() => hasMore && nextPage.send(fetchAlarmActivities(false))}
      />
    </FullScreen>
  );
}
