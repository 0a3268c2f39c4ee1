import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { withAlpha } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';

const CONTAINER_WIDTH = Math.min(120, (Metrics.screenWidth - 3 * Metrics.baseMargin) / 2);
const CONTAINER_HEIGHT = CONTAINER_WIDTH / 3;

export type NumericPickerProps = {
  /** Initial value; the picker is uncontrolled after mounting. Without a value both buttons are disabled. */
  value?: number | null;
  step: number;
  min: number;
  max: number;
  onValueChange: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  pickerStyle?: StyleProp<ViewStyle>;
};

type StepProps = { icon: 'minus' | 'plus'; disabled: boolean; onPress: () => void };
const Step = ({ icon, disabled, onPress }: StepProps) => (
  <TouchableRipple
    disabled={disabled}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={icon === 'plus' ? '+' : '−'}
    accessibilityState={{ disabled }}
    hitSlop={styles.touch}
    style={[styles.part, icon === 'plus' ? styles.lineLeft : styles.lineRight]}
  >
    <MaterialCommunityIcons
      aria-hidden
      name={icon}
      size={16}
      color={disabled ? withAlpha(Colors.primaryIcon, 0.2) : Colors.primaryIcon}
      style={styles.icon}
    />
  </TouchableRipple>
);

export function NumericPicker({ value, step, min, max, onValueChange, style, pickerStyle }: NumericPickerProps) {
  const [current, setCurrent] = useState(value ?? undefined);
  const none = value === undefined || value === null;
  const move = (by: number) => {
    if (current === undefined) return;
    // Round off floating-point error, which would defeat the comparison with `min` and `max`.
    const next = Number((current + by).toFixed(6));
    setCurrent(next);
    onValueChange(next);
  };
  return (
    <View style={style}>
      <View style={[styles.box, pickerStyle]}>
        <Step icon="minus" disabled={none || current === min} onPress={() => move(-step)} />
        <View style={styles.part}>
          <Typography style={styles.number}>{current}</Typography>
        </View>
        <Step icon="plus" disabled={none || current === max} onPress={() => move(step)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    width: CONTAINER_WIDTH,
    height: CONTAINER_HEIGHT,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.divider,
    borderRadius: 16,
    overflow: 'hidden',
  },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  lineLeft: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: Colors.divider },
  lineRight: { borderRightWidth: StyleSheet.hairlineWidth, borderColor: Colors.divider },
  icon: { left: 1, top: 1 },
  number: { fontSize: 16, fontWeight: '500', textAlign: 'center' },
  touch: { top: 4, bottom: 4 },
});
