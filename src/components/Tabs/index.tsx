import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useAnimatedValue } from '#/components/motion';
import { TouchableWrapper } from '#/components/TouchableWrapper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { quietTextOn, whiteTextOn } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, useTexts } from '#/core/i18n';
import { hasNativeDriver, reducedMotion } from '#/platform/motion';
import { runtime } from '#/platform/runtime';

export type TabItem = {
  value: string;
  label?: TextKey;
  /** Shown in parentheses after the label, even when 0. */
  amount?: number;
};
export type TabsProps = {
  items?: readonly TabItem[];
  value: string;
  onChange: (value: string) => void;
  /** Colours for a white sheet instead of an app bar. */
  light?: boolean;
};

const onSheet = { active: { color: primaryMark }, inactive: { color: Colors.primaryText } };
const onBar = {
  active: whiteTextOn(Colors.primary),
  inactive: quietTextOn(Colors.primary, Colors.secondaryTextLight),
};
const size = 14;
/** Estimates one font size at which the longest label fits. On phones `adjustsFontSizeToFit` corrects the rest. */
function fitting(labels: string[], width: number) {
  const fits = width / (0.78 * Math.max(...labels.map(({ length }) => length)));
  return fits < size && { fontSize: Math.max(9, fits), letterSpacing: 0.4 };
}

type TabProps = Pick<TabItem, 'value'> & {
  text: string;
  textStyle: StyleProp<TextStyle>;
  active: boolean;
  light: boolean;
  onActive: (value: string) => void;
};

function Tab({ value, text, textStyle, active, light, onActive }: TabProps) {
  const colour = (light ? onSheet : onBar)[active ? 'active' : 'inactive'];
  return (
    <TouchableWrapper
      accessibilityRole="tab"
      aria-selected={active}
      disabled={active}
      onPress={() => onActive(value)}
      style={styles.tab}
    >
      <Typography verbatim numberOfLines={1} adjustsFontSizeToFit style={[styles.label, textStyle, colour]}>
        {text}
      </Typography>
    </TouchableWrapper>
  );
}

/** Tab bar with a sliding indicator. */
export function Tabs({ items = [], value, onChange, light = false }: TabsProps) {
  const t = useTexts();
  const [width, setWidth] = useState<number>(Metrics.screenWidth);
  const activeIndex = items.findIndex((item) => item.value === value);
  const position = useAnimatedValue(activeIndex);
  useEffect(() => {
    if (reducedMotion()) position.setValue(activeIndex);
    else
      Animated.spring(position, {
        toValue: activeIndex,
        speed: 20,
        bounciness: 0,
        useNativeDriver: hasNativeDriver,
      }).start();
  }, [position, activeIndex]);
  const tabWidth = width / Math.max(items.length, 1);
  const labels = items.map(({ label, amount }) => {
    const name = (label ? t(label) : '').toUpperCase();
    return amount === undefined ? name : `${name} (${amount})`;
  });
  const textStyle = fitting(labels, tabWidth - 2 * Metrics.tinyMargin);
  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, light && styles.light]}
    >
      {items.map((item, index) => (
        <Tab
          key={item.value}
          light={light}
          text={labels[index] ?? ''}
          textStyle={textStyle}
          active={item.value === value}
          onActive={onChange}
          {...item}
        />
      ))}
      <Animated.View
        style={[
          styles.line,
          { width: tabWidth, backgroundColor: light ? primaryMark : Colors.primaryTextLight },
          { transform: [{ translateX: Animated.multiply(position, tabWidth) }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: Metrics.tabsRowHeight, flexDirection: 'row', backgroundColor: Colors.primary },
  light: { backgroundColor: '#fff' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Metrics.tinyMargin },
  label: { fontSize: size, letterSpacing: 1.25, fontWeight: runtime.os === 'android' ? '400' : '500' },
  line: { position: 'absolute', left: 0, bottom: 0, height: 2 },
});
