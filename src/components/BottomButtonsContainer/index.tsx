import { Children, cloneElement, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ButtonProps } from '#/components/Button';
import { Metrics } from '#/components/theme/metrics';

const MAIN_BUTTON_WIDTH = 104;

type Props = ViewProps & {
  /** Leaves the main button's place empty, so that "Back" stays where it is on a wizard's other steps. */
  withoutMain?: boolean;
};

/** A right-aligned row of buttons, which spaces them itself. Wraps when the labels are too long for one row. */
export function BottomButtonsContainer({ children, withoutMain, style, ...rest }: Props) {
  const buttons = Children.toArray(children).filter(isValidElement<ButtonProps>);
  return (
    <View {...rest} style={[styles.row, buttons.length > 2 && styles.tight, withoutMain && styles.withoutMain, style]}>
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
  filled: { minWidth: MAIN_BUTTON_WIDTH },
  withoutMain: { paddingRight: MAIN_BUTTON_WIDTH + Metrics.baseMargin },
});
