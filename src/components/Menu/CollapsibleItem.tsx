import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { moves, useAnimatedValue } from '#/components/motion';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { reducedMotion } from '#/platform/motion';
import { ITEM_HEIGHT, ItemLabel } from './styles';

export type CollapsibleItemProps = {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Only greys the label. */
  disabled?: boolean;
  children?: ReactNode;
};

/** Row that expands and collapses its children. */
export function CollapsibleItem({ label, labelStyle, disabled, children }: CollapsibleItemProps) {
  const [open, setOpen] = useState(false);
  const [present, setPresent] = useState(false);
  const [height, setHeight] = useState(0);
  const progress = useAnimatedValue(0);
  useEffect(() => {
    const { duration, easing } = open ? moves.change : moves.leaving;
    Animated.timing(progress, {
      toValue: open ? 1 : 0,
      duration: reducedMotion() ? 0 : duration,
      easing,
      useNativeDriver: false,
    }).start(({ finished }) => finished && setPresent(open));
  }, [progress, open]);
  return (
    <View>
      <View style={styles.frame}>
        <TouchableRipple accessibilityRole="button" aria-expanded={open} onPress={() => setOpen(!open)}>
          <View style={styles.row}>
            <ItemLabel disabled={disabled} style={[styles.label, labelStyle]}>
              {label}
            </ItemLabel>
            <MaterialCommunityIcons
              aria-hidden
              name={open ? 'chevron-down' : 'chevron-up'}
              size={24}
              color={Colors.primaryIcon}
              style={styles.chevron}
            />
          </View>
        </TouchableRipple>
      </View>
      {(open || present) && (
        <Animated.View
          style={[styles.window, { height: progress.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) }]}
        >
          <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.background },
  row: { height: ITEM_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: Metrics.baseMargin },
  label: { flex: 1 },
  chevron: { marginLeft: Metrics.smallMargin },
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
