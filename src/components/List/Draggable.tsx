import { type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { Metrics } from '#/components/theme/metrics';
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

/** A list that is reordered by dragging. Auto-scrolls near its edges. */
export function Draggable<Item>({ data, keyExtractor, renderItem, onDragEnd, header, style }: DraggableProps<Item>) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const [dragged, setDragged] = useState<string>();
  const order = data.map(keyExtractor).join('\n');
  const [dropped, setDropped] = useState<{ before?: string; rejections: number }>({ rejections: 0 });
  // The grid keeps its own order, so remount it when the parent rejects a drop.
  if (dropped.before !== undefined) setDropped({ rejections: dropped.rejections + (dropped.before === order ? 1 : 0) });

  function drop(next: Item[], from: number, to: number) {
    setDragged(undefined);
    if (from === to) return;
    onDragEnd({ data: next, from, to });
    setDropped({ before: order, rejections: dropped.rejections });
  }
  function move(from: number, by: 1 | -1) {
    const item = data[from];
    if (item === undefined || data[from + by] === undefined) return;
    drop(data.toSpliced(from, 1).toSpliced(from + by, 0, item), from, from + by);
  }
  return (
    <Animated.ScrollView ref={scroller} style={[styles.list, style]}>
      {header}
      <Sortable.Grid
        key={dropped.rejections}
        columns={1}
        data={[...data]}
        keyExtractor={keyExtractor}
        renderItem={({ item, index }) => (
          <DraggableRow value={{ Handle: Sortable.Handle, index, count: data.length, move: (by) => move(index, by) }}>
            {renderItem({ item, index, dragged: keyExtractor(item) === dragged })}
          </DraggableRow>
        )}
        customHandle
        overDrag="vertical"
        activeItemScale={1}
        inactiveItemOpacity={1}
        activeItemShadowOpacity={0}
        scrollableRef={scroller}
        autoScrollActivationOffset={Metrics.smallMargin}
        onDragStart={({ key }) => setDragged(key)}
        onDragEnd={({ data: next, fromIndex, toIndex }) => drop(next, fromIndex, toIndex)}
      />
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
