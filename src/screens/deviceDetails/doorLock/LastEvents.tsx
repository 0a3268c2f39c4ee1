import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { Button } from '#/components/Button';
import { Divider } from '#/components/Divider';
import { EventsTimeline } from '#/components/EventsTimeline';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { SectionTitle } from '../shared/styles';
import { initialState, LAST_EVENTS } from './state';

type LastEventsProps = {
  id: string;
  refreshControl: { refreshing: boolean; onRefresh: () => void };
  /** False inside a parent that scrolls and refreshes. */
  scrolls: boolean;
};

export function LastEvents({ id, refreshControl, scrolls }: LastEventsProps) {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  // On the first render the slice may still hold another lock.
  const { events, loading, fetchedAll } = useAppSelector(
    ({ doorLock }) => (doorLock.deviceId === id ? doorLock : initialState).accessActivity,
  );
  return (
    <>
      <View style={styles.titleRow}>
        <SectionTitle style={styles.title}>{t('screens.deviceDetails.lastEventsSectionTitle')}</SectionTitle>
        <Button
          compact
          textColor={Colors.doorLockShowMoreEventsButtonText}
          onPress={() => NavigationService.navigate('AccessActivity')}
        >
          {t('screens.deviceDetails.doorLock.showMoreEventsButtonLabel')}
        </Button>
      </View>
      <Divider />
      {loading && events.length === 0 && !refreshControl.refreshing ? (
        <ActivityIndicator style={styles.loading} />
      ) : (
        <EventsTimeline
          data={events.slice(0, LAST_EVENTS)}
          loaded={fetchedAll}
          scrollEnabled={scrolls}
          {...(scrolls && refreshControl)}
          contentContainerStyle={[styles.list, scrolls && { paddingBottom: bottom + Metrics.baseMargin }]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Metrics.smallMargin,
    paddingLeft: Metrics.baseMargin,
  },
  title: { flex: 1, marginBottom: 0 },
  loading: { flexGrow: 1, padding: Metrics.largeMargin },
  list: { padding: Metrics.baseMargin },
});
