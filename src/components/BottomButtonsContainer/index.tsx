import { Children, cloneElement, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ButtonProps } from '#/components/Button';
import { Metrics } from '#/components/theme/metrics';

/**
 * A row of buttons with a spacer between each two. A button left out by a condition still takes its place in it. Where
 * their words are too long for one row they stand one above the other.
 */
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
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    rowGap: Metrics.smallMargin,
    alignSelf: 'flex-end',
    width: '100%',
  },
  // As wide as its word: "Cancel" needs more than "OK".
  button: { flexShrink: 1 },
  filled: { minWidth: 104 },
});
