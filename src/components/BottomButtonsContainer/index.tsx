import { Children, cloneElement, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ButtonProps } from '#/components/Button';
import { Metrics } from '#/components/theme/metrics';

/** A right-aligned row of buttons, which spaces them itself. Wraps when the labels are too long for one row. */
export function BottomButtonsContainer({ children, style, ...rest }: ViewProps) {
  const buttons = Children.toArray(children).filter(isValidElement<ButtonProps>);
  return (
    <View {...rest} style={[styles.row, buttons.length > 2 && styles.tight, style]}>
      {buttons.map((button) =>
        cloneElement(button, {
          compact: true,
          style: [styles.button, button.props.mode === 'contained' && styles.filled],
        }),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: Metrics.baseMargin,
    rowGap: Metrics.smallMargin,
    alignSelf: 'flex-end',
    width: '100%',
  },
  // Lets three buttons with short labels fit a small phone.
  tight: { columnGap: Metrics.smallMargin },
  // Sized by its label: "Cancel" needs more room than "OK".
  button: { flexShrink: 1 },
  filled: { minWidth: 104 },
});
