import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';

type RippleProps = ComponentProps<typeof TouchableRipple>;
export type IncrementationButtonProps = Omit<RippleProps, 'children'> & { mode?: 'increment' | 'decrement' };

/** A small round plus or minus for coloured surfaces. */
export function IncrementationButton({ mode = 'increment', disabled, style, ...rest }: IncrementationButtonProps) {
  return (
    <TouchableRipple
      borderless
      centered
      hitSlop={10}
      rippleColor="rgba(255,255,255,0.32)"
      accessibilityRole="button"
      {...rest}
      disabled={disabled ?? false}
      style={[styles.button, disabled && styles.disabledButton, style as object]}
    >
      <View style={[styles.sign, disabled && styles.disabledSign]}>
        <View style={[styles.bar, styles.across]} />
        {mode === 'increment' && <View style={[styles.bar, styles.upright]} />}
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabledButton: { borderColor: 'rgba(255,255,255,0.38)' },
  sign: { width: 12, height: 12 },
  disabledSign: { opacity: 0.38 },
  bar: { position: 'absolute', backgroundColor: '#fff', borderRadius: 1 },
  across: { left: 1, right: 1, top: 5, height: 2 },
  upright: { top: 1, bottom: 1, left: 5, width: 2 },
});
