import { Children, cloneElement, createContext, isValidElement, useContext, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ButtonProps } from '#/components/Button';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';

const MAIN_BUTTON_WIDTH = 104;

/** How far a single row may reach into its parent's left margin. Wrapped rows keep the margin. */
export const ButtonsOverhang = createContext(0);

type Props = ViewProps & {
  /** Leaves the main button's place empty, so that "Back" stays where it is on a wizard's other steps. */
  withoutMain?: boolean;
};

/** A right-aligned row of buttons, which spaces them itself. Labels that are too long wrap into full rows. */
export function BottomButtonsContainer({ children, withoutMain, style, ...rest }: Props) {
  const buttons = Children.toArray(children).filter(isValidElement<ButtonProps>);
  const overhang = useContext(ButtonsOverhang);
  const [wrapped, setWrapped] = useState(false);
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent }) => setWrapped(nativeEvent.layout.height >= 2 * EditionConfig.buttonHeight)}
      style={[
        styles.row,
        buttons.length > 2 && styles.tight,
        withoutMain && styles.withoutMain,
        wrapped && overhang > 0 && { paddingLeft: overhang },
        style,
      ]}
    >
      {buttons.map((button) =>
        cloneElement(button, {
          compact: true,
          style: [styles.button, button.props.mode === 'contained' && styles.filled, wrapped && styles.wrapped],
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
  wrapped: { flexGrow: 1 },
  withoutMain: { paddingRight: MAIN_BUTTON_WIDTH + Metrics.baseMargin },
});
