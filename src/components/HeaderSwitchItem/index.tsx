import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Switch } from '#/components/Switch';
import { rowSwitch } from '#/components/Switch/rowSwitch';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { whiteTextOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { PaperTheme } from '#/components/theme/paperTheme';
import { opaquer } from '#/components/theme/shades';
import { EditionConfig } from '#/core/config';
import { runtime } from '#/platform/runtime';

const HEADER_SWITCH_ITEM_HEIGHT = 60;

const { backLayerLocationChipActive: chip, backLayerLocationChipInactive } = Colors;
const trackColor =
  runtime.os === 'ios'
    ? { true: chip, false: backLayerLocationChipInactive }
    : EditionConfig.backLayerDarkTheme
      ? { true: opaquer(chip, 0.5), false: chip }
      : { true: 'rgba(0,0,0,0.3)', false: 'rgba(0,0,0,0.15)' };

export type HeaderSwitchItemProps = {
  label: string;
  active: boolean;
  onPress: (active: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row with a switch, for the coloured back layer. */
export function HeaderSwitchItem({ label, active, onPress, disabled, style }: HeaderSwitchItemProps) {
  const row = rowSwitch({ value: active, disabled, onValueChange: onPress });
  return (
    <View {...row} style={[styles.item, style]}>
      <View style={styles.divider} />
      <View style={styles.row}>
        <Typography style={styles.label}>{label}</Typography>
        <Switch
          aria-hidden={row !== undefined}
          accessibilityLabel={label}
          value={active}
          onValueChange={onPress}
          disabled={disabled}
          thumbColor="#fff"
          trackColor={trackColor}
          ios_backgroundColor={chip}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { height: HEADER_SWITCH_ITEM_HEIGHT },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: Metrics.baseMargin,
    marginBottom: Metrics.smallMargin,
    backgroundColor: '#fff',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: Metrics.baseMargin,
  },
  label: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 18,
    fontWeight: '500',
    ...whiteTextOn(PaperTheme.colors.primary),
    color: Colors.primaryTextLight,
  },
});
