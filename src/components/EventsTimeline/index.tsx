/*
 * Lists events in a `FlatList`, drawing each as a timeline row, with an optional title above and
 * an optional pull to refresh. The parent owns the data: it passes the entries in and can extend
 * them from its own `onEndReached`, which reaches the list through the spread props. An empty list
 * shows no placeholder until `loaded` is set.
 */
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { EventsTimelineItem, type TimelineEntry } from './EventsTimelineItem';

export * from './EventsTimelineItem';

const noEventsText = 'screens.aubrel.activityLog.noActivityPlaceholder';

/**
 * Other list props are spread last, so they replace the defaults set here, such as the header or
 * the end threshold.
 */
export type EventsTimelineProps = Partial<FlatListProps<TimelineEntry>> & {
  /**
   * In display order; the last entry gets no line below it. When 20 entries become 40, the one at
   * index 19 gains its line.
   */
  data?: TimelineEntry[];
  title?: string;
  /** The events have been fetched, so an empty list says that there are none. */
  loaded?: boolean;
  /** Colour of the surface behind the list. */
  background?: string;
  /** Height of the bottom safe area. */
  safeAreaBottomInset?: number;
};

/** Vertical list of events. The parent handles pagination. */
export function EventsTimeline({
  data = [],
  title,
  loaded,
  background = '#fff',
  safeAreaBottomInset,
  refreshing,
  onRefresh,
  ...rest
}: EventsTimelineProps) {
  const t = useTexts();
  // The fragment has no box of its own, so the strip is positioned against the view of the caller.
  return (
    <>
      <FlatList
        data={data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { id, ...entry }, index }) => (
          <EventsTimelineItem {...entry} last={index === data.length - 1} backgroundColor={background} />
        )}
        ListHeaderComponent={
          title ? (
            <Typography role="heading" style={styles.title}>
              {title}
            </Typography>
          ) : null
        }
        ListEmptyComponent={loaded ? <PlaceholderText>{t(noEventsText)}</PlaceholderText> : null}
        refreshControl={
          onRefresh ? <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} /> : undefined
        }
        onEndReachedThreshold={0.1}
        {...rest}
      />
      {safeAreaBottomInset !== undefined && <View style={[styles.strip, { height: safeAreaBottomInset }]} />}
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, lineHeight: 20, marginTop: Metrics.smallMargin, marginBottom: Metrics.largeMargin },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
