import { type ReactElement, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BaseSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { WidgetMetrics } from '../widgets/metrics';
import { renderWidget } from '../widgets/renderWidget';
import type { Row } from './descriptors';
import { EmptyPageInfo, type LibraryRoute } from './EmptyPageInfo';
import { Swiper } from './Swiper';
import { useOnReturn } from './useOnReturn';

const listHeight = Metrics.screenHeight - 2 * Metrics.appBarHeight;
const rowsPerScreen = Math.ceil(listHeight / (WidgetMetrics.widgetSize + Metrics.baseMargin));

/** How many rows fill the screen. Large widgets are low, so they do not count. */
const firstRows = (rows: Row[]) =>
  rowsPerScreen + rows.slice(0, 2 * rowsPerScreen).filter(([first]) => first?.large).length;

const WidgetRow = ({ row }: { row: Row }) => row.length > 0 && <View style={styles.row}>{row.map(renderWidget)}</View>;

function Page({ rows, header }: { rows: Row[]; header?: ReactElement }) {
  const list = useRef<FlatList<Row>>(null);
  useOnReturn(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={(_, index) => `row-${index}`}
      renderItem={({ item }) => <WidgetRow row={item} />}
      ListHeaderComponent={header ?? <BaseSpacer />}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={firstRows(rows)}
      maxToRenderPerBatch={2}
      windowSize={5}
    />
  );
}

type PagesProps = {
  pages: Row[][];
  /** Above the first page's widgets. */
  header: ReactElement;
  widgetLibraryScreen: LibraryRoute;
};

export const Pages = ({ pages, header, widgetLibraryScreen }: PagesProps) => (
  <Swiper>
    {pages.map((rows, index) =>
      index === 1 && pages.length === 2 && rows.length === 0 ? (
        <EmptyPageInfo key="empty" widgetLibraryScreen={widgetLibraryScreen} />
      ) : (
        <Page key="widgets" rows={rows} header={index === 0 ? header : undefined} />
      ),
    )}
  </Swiper>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.baseMargin,
    paddingBottom: Metrics.baseMargin,
  },
});
