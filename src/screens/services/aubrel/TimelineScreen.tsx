import type { ComponentType } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreen } from '#/components/FullScreen';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { Metrics } from '#/components/theme/metrics';
import type { RequestAction } from '#/core/store/area';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { selectRootId } from '#/homes';
import { aubrelErrors } from '#/homes/errorSources';

export type RowProps<Entry> = { entry: Entry; last: boolean };

type Props<Entry> = {
  /** Without a title there is no header, as in a tab. */
  title?: string;
  entries?: Entry[];
  fetch: (locationId: string) => RequestAction;
  /** Do not fetch again on a later focus. */
  once?: boolean;
  emptyText: string;
  /** Must be memoized: the list calls `renderItem` for all rows whenever one entry changes. */
  Row: ComponentType<RowProps<Entry>>;
};

/** A timeline of the selected home's entries. The empty text shows only once a fetch has confirmed it. */
export function TimelineScreen<Entry extends { id: string }>({
  title,
  entries = [],
  fetch,
  once,
  emptyText,
  Row,
}: Props<Entry>) {
  const locationId = useAppSelector(selectRootId);
  const load = useLoadOnFocus(locationId && fetch(locationId), { once });
  const snackbar = useSnackbar([aubrelErrors]);
  const { bottom } = useSafeAreaInsets();
  const empty = entries.length === 0;

  return (
    <FullScreen {...snackbar} loading={empty && load.loading}>
      {title !== undefined && <FullScreen.Header title={title} />}
      {empty && load.done && !load.busy && load.error === null ? (
        <PlaceholderText>{emptyText}</PlaceholderText>
      ) : (
        <FlatList
          data={entries}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => <Row entry={item} last={index === entries.length - 1} />}
          refreshControl={<RefreshControl {...load.refreshControl} />}
          contentContainerStyle={[styles.content, { paddingBottom: Metrics.baseMargin + bottom }]}
        />
      )}
    </FullScreen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: Metrics.baseMargin } });
