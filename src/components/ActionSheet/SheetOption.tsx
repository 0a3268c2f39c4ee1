import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import type { ActionSheetOption } from '.';

export const SheetOption = ({ title, destructive = false, icon, onPress }: ActionSheetOption) => (
  <TouchableRipple accessibilityRole="menuitem" onPress={onPress}>
    <View style={styles.option}>
      {icon && <View style={styles.icon}>{icon}</View>}
      <Typography verbatim style={[styles.title, destructive && { color: Colors.error }]}>
        {title}
      </Typography>
    </View>
  </TouchableRipple>
);

const styles = StyleSheet.create({
  option: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: Metrics.baseMargin },
  icon: { width: 24, marginRight: Metrics.doubleBaseMargin, alignItems: 'center' },
  title: { flex: 1, fontSize: 16, lineHeight: 20, paddingVertical: 14 },
});
