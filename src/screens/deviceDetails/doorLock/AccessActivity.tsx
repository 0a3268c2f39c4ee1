import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventsTimeline } from '#/components/EventsTimeline';
import { FullScreen } from '#/components/FullScreen';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { commandErrors } from '#/homes/errorSources';
import { fetchAccessActivity } from './state';

/** The whole event history of the held lock, page by page. */
export function AccessActivity() {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const focused = useScreenFocused();
  const { events, fetchedAll } = useAppSelector(({ doorLock }) => doorLock.accessActivity);
  const load = useLoadOnFocus(fetchAccessActivity(), { once: true });
  const nextPage = useRequest();
  const snackbar = useSnackbar([commandErrors]);

  function loadMore() {
    // Before the first page the list holds only the details screen's five events.
    if (focused && load.done && !load.busy && !fetchedAll) nextPage.send(fetchAccessActivity(false));
  }
  return (
    <FullScreen {...snackbar} loading={(load.busy || nextPage.busy) && !load.refreshControl.refreshing}>
      <FullScreen.Header title={t('screens.deviceDetails.doorLock.accessActivity.screenTitle')} />
      <EventsTimeline
        data={events}
        loaded={load.done}
        {...load.refreshControl}
        onEndReached={loadMore}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + Metrics.baseMargin }]}
      />
    </FullScreen>
  );
}

const styles = StyleSheet.create({ list: { padding: Metrics.baseMargin } });
