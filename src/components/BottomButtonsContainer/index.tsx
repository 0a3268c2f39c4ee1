import { Children, cloneElement, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ButtonProps } from '#/components/Button';

/** A row of buttons with a spacer between each two. A button left out by a condition still takes its place in it. */
export function BottomButtonsContainer({ children, style, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.row, style]}>
      {Children.map(children, (child, at) =>
        at % 2 === 0 && isValidElement<ButtonProps>(child)
          ? cloneElement(child, {
              compact: true,
              style: [styles.button, child.props.mode === 'contained' && styles.filled],
            })
          : child,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-end', maxWidth: '100%' },
  // They share what is left over, not the whole row: "Cancel" needs more of it than "OK".
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  filled: { minWidth: 104 },
});
