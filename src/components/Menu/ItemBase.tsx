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
  /** Shows a chevron at the right edge. */
  withArrow?: boolean;
  /** Set to false when the row contains a control that screen readers must reach separately. */
  accessible?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

/** Container of every menu row, with its divider. */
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
        <TouchableRipple
          {...(rest.accessible === false ? { tabIndex: -1 } : { accessibilityRole: 'button' })}
          {...rest}
          disabled={disabled}
          onPress={onPress}
        >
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
