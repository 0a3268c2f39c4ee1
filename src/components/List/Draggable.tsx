import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { Metrics } from '#/components/theme/metrics';
import { useStableCallback } from '#/core/utils/hooks/useStableCallback';
import { DraggableRow } from './DragHandle';

export type DraggableProps<Item> = {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  /** A row, with a `DragHandle` in it. */
  renderItem: (row: { item: Item; index: number; dragged: boolean }) => ReactElement;
  /** Receives the reordered rows. If the parent keeps the old order, the row moves back. */
  onDragEnd: (result: { data: Item[]; from: number; to: number }) => void;
  /** Scrolls with the rows, above them. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The grid is not virtualized, so its rows mount a screenful at a time. */
const BATCH = 14;
const BATCH_PAUSE = 50;

type RowProps = { index: number; count: number; move: (from: number, to: number) => void; children: ReactNode };
/** A component, so that an unchanged row's handle does not re-render with the list. */
const Row = ({ index, count, move, children }: RowProps) => (
  <DraggableRow value={{ Handle: Sortable.Handle, index, count, move: (by) => move(index, index + by) }}>
    {children}
  </DraggableRow>
);

/** A list that is reordered by dragging. Auto-scrolls near its edges. */
export function Draggable<Item>({ data, keyExtractor, renderItem, onDragEnd, header, style }: DraggableProps<Item>) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const [dragged, setDragged] = useState<string>();
  const [rowCount, setRowCount] = useState(BATCH);
  const growing = rowCount < data.length && dragged === undefined;
  useEffect(() => {
    if (!growing) return;
    const timer = setTimeout(setRowCount, BATCH_PAUSE, rowCount + BATCH);
    return () => clearTimeout(timer);
  }, [growing, rowCount]);

  const order = data.map(keyExtractor).join('\n');
  const [dropped, setDropped] = useState<{ before?: string; rejections: number }>({ rejections: 0 });
  if (dropped.before !== undefined) {
    // The grid keeps its own order, so remount it when the parent rejects a drop.
    const rejected = dropped.before === order;
    setDropped({ rejections: dropped.rejections + Number(rejected) });
    if (rejected) setRowCount(BATCH);
  }

  // Reorders `data` itself: the grid's own result has only the rows that were mounted when the drag began.
  const move = useStableCallback((from: number, to: number) => {
    const item = data[from];
    if (from === to || item === undefined || data[to] === undefined) return;
    onDragEnd({ data: data.toSpliced(from, 1).toSpliced(to, 0, item), from, to });
    setDropped({ before: order, rejections: dropped.rejections });
  });
  return (
    <Animated.ScrollView ref={scroller} style={[styles.list, style]}>
      {header}
      <Sortable.Grid
        key={dropped.rejections}
        columns={1}
        data={data.slice(0, rowCount)}
        keyExtractor={keyExtractor}
        renderItem={({ item, index }) => (
          <Row index={index} count={data.length} move={move}>
            {renderItem({ item, index, dragged: keyExtractor(item) === dragged })}
          </Row>
        )}
        customHandle
        overDrag="vertical"
        activeItemScale={1}
        inactiveItemOpacity={1}
        activeItemShadowOpacity={0}
        scrollableRef={scroller}
        autoScrollActivationOffset={Metrics.smallMargin}
        onDragStart={({ key }) => setDragged(key)}
        // Not `toIndex`: it lags a frame behind the rows, so a row that is dropped as it changes places would not move.
        onDragEnd={({ key, indexToKey }) => {
          setDragged(undefined);
          move(data.map(keyExtractor).indexOf(key), indexToKey.indexOf(key));
        }}
      />
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
