import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Divider } from '#/components/Divider';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { ChevronIcon, ITEM_HEIGHT } from './styles';

export type ItemBaseProps = {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: () => void;
  padding?: number;
  /** A chevron at the right end. */
  withArrow?: boolean;
  /** False where the row holds a control that the screen reader has to reach by itself. */
  accessible?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

/** The frame of every row, with the line under it. */
export function ItemBase({
  children,
  containerStyle,
  disabled = false,
  onPress,
  padding = Metrics.baseMargin,
  withArrow = false,
  ...rest
}: ItemBaseProps) {
  const content = (
    <View style={[styles.row, { paddingHorizontal: padding }, containerStyle]}>
      {children}
      {withArrow && <ChevronIcon disabled={disabled} />}
    </View>
  );
  return (
    <View style={styles.frame}>
      {onPress ? (
        <TouchableRipple accessibilityRole="button" {...rest} disabled={disabled} onPress={onPress}>
          {content}
        </TouchableRipple>
      ) : (
        <View accessible {...rest}>
          {content}
        </View>
      )}
      <Divider within />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.background },
  row: { flexDirection: 'row', alignItems: 'center', height: 'auto', minHeight: ITEM_HEIGHT },
});
