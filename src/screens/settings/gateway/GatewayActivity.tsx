import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventsTimeline } from '#/components/EventsTimeline';
import { FullScreen } from '#/components/FullScreen';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { activityId, fetchGatewayActivity, selectCurrentLocationGateway } from '#/homes';
import { gatewayActivityErrors } from '#/homes/errorSources';
import { activityMessage } from './timelines';

export function GatewayActivity() {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const activity = useAppSelector((root) => selectCurrentLocationGateway(root)?.activity);
  const load = useLoadOnFocus(fetchGatewayActivity(true));
  const nextPage = useRequest();
  const snackbar = useSnackbar([gatewayActivityErrors]);

  const rows = (activity?.data ?? []).map((entry) => ({
    id: activityId(entry),
    timestamp: entry.lastUpdated,
    message: activityMessage(entry, t),
  }));
  function loadMore() {
    if (rows.length > 0 && !activity?.fetchedAll) nextPage.send(fetchGatewayActivity(false));
  }

  return (
    <FullScreen {...snackbar} loading={load.loading && rows.length === 0}>
      <EventsTimeline
        testID="GatewayActivity"
        data={rows}
        loaded={load.done}
        {...load.refreshControl}
        onEndReached={loadMore}
        initialNumToRender={25}
        contentContainerStyle={{ padding: Metrics.baseMargin, paddingBottom: Metrics.baseMargin + bottom }}
      />
    </FullScreen>
  );
}
