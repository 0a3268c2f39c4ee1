import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { moves, moveTo, useAnimatedValue } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { chosenMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';

export type RadioButtonProps<Value> = {
  value: Value;
  label?: string;
  checked?: boolean;
  disabled?: boolean;
  /** With `name` and `onChangeFieldValue`, the value goes to the form instead of `onCheck`. */
  name?: string;
  onChangeFieldValue?: (name: string, value: Value) => void;
  onCheck?: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

/** Not Paper's radio button, which is a control itself and would be nested in the row. */
function Mark({ checked, disabled }: { checked: boolean; disabled: boolean }) {
  const scale = useAnimatedValue(Number(checked));
  useEffect(() => moveTo(scale, Number(checked), moves.change).start(), [scale, checked]);
  const colour = disabled ? Colors.disabledText : checked ? chosenMark : Colors.secondaryText;
  return (
    <View style={[styles.ring, { borderColor: colour }]}>
      <Animated.View style={[styles.dot, { backgroundColor: colour, transform: [{ scale }] }]} />
    </View>
  );
}

export function RadioButton<Value>({
  value,
  label,
  checked = false,
  disabled = false,
  name,
  onChangeFieldValue,
  onCheck,
  style,
  labelStyle,
  ...rest
}: RadioButtonProps<Value>) {
  const choose = () => (onChangeFieldValue && name ? onChangeFieldValue(name, value) : onCheck?.(value));
  return (
    <TouchableRipple
      hitSlop={styles.touch}
      {...rest}
      disabled={disabled}
      onPress={choose}
      accessibilityRole="radio"
      accessibilityState={{ checked, disabled }}
      aria-checked={checked}
      style={[styles.row, style]}
    >
      <View style={styles.content}>
        <Mark checked={checked} disabled={disabled} />
        {label !== undefined && (
          <Typography verbatim style={[styles.label, labelStyle]}>
            {label}
          </Typography>
        )}
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  row: { borderRadius: Metrics.roundness },
  content: { flexDirection: 'row', alignItems: 'center' },
  ring: {
    width: 20,
    height: 20,
    margin: 8,
    borderRadius: 10,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  label: { flex: 1, marginLeft: Metrics.smallMargin },
  touch: { top: 4, bottom: 4 },
});
