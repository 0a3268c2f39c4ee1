import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readableShade, whiteTextOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { type DaysMode, daysOfWeek, toggleDay } from './days';

export type DaysSelectionProps = DaysMode & {
  selectedDays: readonly number[];
  onChange?: (days: number[]) => void;
  editable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  chipStyle?: StyleProp<ViewStyle>;
};

const size = EditionConfig.buttonHeight;
/** 1 January 2001 was a Monday. */
const dateOf = (day: number) => new Date(2001, 0, 1 + day);

/** A row of seven weekday chips, Monday first. */
export function DaysSelection({
  selectedDays,
  onChange,
  multiselect = true,
  deselectable = false,
  editable = true,
  containerStyle,
  chipStyle,
}: DaysSelectionProps) {
  const { formatDate } = useFormats();
  const colour = editable ? Colors.daysSelectorSelectedDay : Colors.primaryIcon;
  const unselectedLabel = { color: readableShade(colour, '#fff') };
  return (
    <View role={multiselect ? 'group' : 'radiogroup'} style={[styles.row, containerStyle]}>
      {daysOfWeek.map((day) => {
        const selected = selectedDays.includes(day);
        return (
          <Pressable
            key={day}
            role={multiselect ? 'checkbox' : 'radio'}
            aria-checked={selected}
            accessibilityLabel={formatDate(dateOf(day), 'dddd')}
            disabled={!editable}
            hitSlop={Metrics.tinyMargin}
            onPress={() => onChange?.(toggleDay(selectedDays, day, { multiselect, deselectable }))}
            style={[styles.chip, { borderColor: colour }, selected && { backgroundColor: colour }, chipStyle]}
          >
            <Typography style={[styles.label, selected ? whiteTextOn(colour) : unselectedLabel]}>
              {formatDate(dateOf(day), 'ddd').toUpperCase()}
            </Typography>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 7 * size + 6 * Metrics.baseMargin,
  },
  chip: {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 12, lineHeight: 16, fontWeight: '500' },
});
