import { createContext, type ReactElement, type ReactNode, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { Metrics } from '#/components/theme/metrics';
import { adjustable } from '#/components/Wheel/adjustable';

type Move = (by: 1 | -1) => void;
const RowContext = createContext<Move>(() => {});

/**
 * Takes hold of the row that it stands in: by a long press, or with the arrow keys and the screen reader, which move
 * the row one place at a time.
 */
export function DragHandle({ label, children }: { label?: string; children: ReactNode }) {
  const move = useContext(RowContext);
  return (
    <Sortable.Handle>
      <View {...adjustable(move)} aria-label={label}>
        {children}
      </View>
    </Sortable.Handle>
  );
}

export type DraggableProps<Item> = {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  /** A row, with a `DragHandle` in it. */
  renderItem: (row: { item: Item; index: number; dragged: boolean }) => ReactElement;
  /** All rows in their new order. Where the owner keeps the old one, the row goes back. */
  onDragEnd: (result: { data: Item[]; from: number; to: number }) => void;
  /** Scrolls with the rows, above them. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A list whose rows are put in order by hand. It scrolls by itself when a row comes near an edge. */
export function Draggable<Item>({ data, keyExtractor, renderItem, onDragEnd, header, style }: DraggableProps<Item>) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const [dragged, setDragged] = useState<string>();
  const order = data.map(keyExtractor).join('\n');
  const [dropped, setDropped] = useState<{ before?: string; refused: number }>({ refused: 0 });
  // The grid would go on showing an order that was refused: it is built anew.
  if (dropped.before !== undefined) setDropped({ refused: dropped.refused + (dropped.before === order ? 1 : 0) });

  function drop(next: Item[], from: number, to: number) {
    setDragged(undefined);
    if (from === to) return;
    onDragEnd({ data: next, from, to });
    setDropped({ before: order, refused: dropped.refused });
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
        key={dropped.refused}
        columns={1}
        data={[...data]}
        keyExtractor={keyExtractor}
        renderItem={({ item, index }) => (
          <RowContext value={(by) => move(index, by)}>
            {renderItem({ item, index, dragged: keyExtractor(item) === dragged })}
          </RowContext>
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
