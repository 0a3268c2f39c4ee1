import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { RadioButton as PaperRadioButton, TouchableRipple } from 'react-native-paper';
import { Typography } from '#/components/Typography';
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
        <View pointerEvents="none" aria-hidden>
          <PaperRadioButton.Android
            value=""
            color={chosenMark}
            status={checked ? 'checked' : 'unchecked'}
            disabled={disabled}
            focusable={false}
            tabIndex={-1}
          />
        </View>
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
  label: { flex: 1, marginLeft: Metrics.smallMargin },
  touch: { top: 4, bottom: 4 },
});
