import { Children, cloneElement, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ButtonProps } from '#/components/Button';
import { Metrics } from '#/components/theme/metrics';

/**
 * A row of buttons, alternating with spacers; a conditionally omitted child keeps its index. Wraps when the labels are
 * too long for one row.
 */
export function BottomButtonsContainer({ children, style, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.row, style]}>
      {Children.map(children, (child, index) =>
        index % 2 === 0 && isValidElement<ButtonProps>(child)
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
  // Sized by its label: "Cancel" needs more room than "OK".
  button: { flexShrink: 1 },
  filled: { minWidth: 104 },
});
