import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Switch, type SwitchProps } from '#/components/Switch';
import { rowSwitch } from '#/components/Switch/rowSwitch';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

export type LabeledSwitchProps = SwitchProps & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  padded?: boolean;
  /** Between the label and the switch. */
  labelSupportingItem?: ReactNode;
};

export function LabeledSwitch({ label, labelStyle, padded = false, labelSupportingItem, ...rest }: LabeledSwitchProps) {
  const row = labelSupportingItem ? undefined : rowSwitch(rest);
  return (
    <View {...row} style={[styles.row, padded && styles.padded]}>
      <Typography
        colorVariant={rest.disabled ? 'hintText' : 'primaryText'}
        style={[styles.label, !labelSupportingItem && styles.wide, labelStyle]}
      >
        {label}
      </Typography>
      {labelSupportingItem && <View style={styles.supporting}>{labelSupportingItem}</View>}
      <Switch accessibilityLabel={label} {...rest} aria-hidden={row !== undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  padded: { marginVertical: Metrics.largeMargin },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, marginRight: Metrics.baseMargin },
  wide: { flexGrow: 1 },
  supporting: { flexGrow: 1 },
});
