import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable, visible } from '#/components/theme/contrast';
import { getBatteryLevelIconName } from '#/core/utils/devices';
import type { BatteryIndicatorProps } from '.';

/** A compact `indicatorComponent`: the charge in percent beside a battery glyph. */
export function BatteryStatusWidgetIndicator(props: BatteryIndicatorProps) {
  const { percentage, color = Colors.positive, displayValue = true } = props;
  const glyph = getBatteryLevelIconName(percentage ?? Number.NaN);
  return (
    <View style={styles.row}>
      {displayValue && (
        <Typography style={[styles.value, { color: readable(color) }]}>{`${percentage ?? '--'}%`}</Typography>
      )}
      <MaterialCommunityIcons aria-hidden name={glyph} size={20} color={visible(color)} style={styles.lying} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { fontSize: 12 },
  lying: { transform: [{ rotate: '90deg' }] },
});
