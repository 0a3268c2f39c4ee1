import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentType, createContext, Fragment, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { adjustable } from '#/components/Wheel/adjustable';

type Row = {
  /** The drag library's handle. Passed by context, so that this module does not import the library. */
  Handle: ComponentType<{ children?: ReactNode }>;
  index: number;
  count: number;
  move: (by: 1 | -1) => void;
};
export const DraggableRow = createContext<Row>({ Handle: Fragment, index: 0, count: 1, move: () => {} });

type DragHandleProps = {
  /** The row's name. */
  label: string;
  /** Replaces the default glyph. Must not be a control itself. */
  children?: ReactNode;
};

/** Drags the enclosing row after a long press. Arrow keys and screen readers move the row one position at a time. */
export function DragHandle({ label, children }: DragHandleProps) {
  const { Handle, index, count, move } = useContext(DraggableRow);
  return (
    <Handle>
      <View
        {...adjustable(move)}
        aria-label={label}
        aria-valuemin={1}
        aria-valuemax={count}
        aria-valuenow={index + 1}
        aria-valuetext={`${index + 1} / ${count}`}
        style={styles.handle}
      >
        {children ?? <MaterialCommunityIcons aria-hidden name="drag-horizontal" size={32} color={Colors.primaryIcon} />}
      </View>
    </Handle>
  );
}

const styles = StyleSheet.create({
  handle: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
