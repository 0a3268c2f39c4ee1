import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { TouchableWrapper } from '#/components/TouchableWrapper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { markColour, quietTextOn, whiteTextOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, useTexts } from '#/core/i18n';
import { hasNativeDriver, reducedMotion } from '#/platform/motion';
import { page } from '#/platform/page';

export type TabItem = {
  value: string;
  label?: TextKey;
  /** In brackets after the label; 0 too. */
  amount?: number;
};
export type TabsProps = {
  items?: readonly TabItem[];
  value: string;
  onChange: (value: string) => void;
  /** On a white sheet, not under an app bar. */
  light?: boolean;
};

const brandOnWhite = markColour(Colors.primary, Colors.secondary);
const onSheet = { active: { color: brandOnWhite }, inactive: { color: Colors.primaryText } };
const onBar = {
  active: whiteTextOn(Colors.primary),
  inactive: quietTextOn(Colors.primary, Colors.secondaryTextLight),
};
const size = 14;
/** Phones shrink a label until it fits. A browser does not, so there its size comes from its length. */
function fitting(text: string, width: number) {
  const fits = width / (0.78 * text.length);
  return Platform.OS === 'web' && fits < size && { fontSize: Math.max(9, fits), letterSpacing: 0.4 };
}

type TabProps = TabItem & { active: boolean; light: boolean; width: number; onActive: (value: string) => void };

function Tab({ value, label, amount, active, light, width, onActive }: TabProps) {
  const t = useTexts();
  const name = (label ? t(label) : '').toUpperCase();
  const text = amount === undefined ? name : `${name} (${amount})`;
  const colour = (light ? onSheet : onBar)[active ? 'active' : 'inactive'];
  return (
    <TouchableWrapper
      role="tab"
      aria-selected={active}
      disabled={active}
      onPress={() => onActive(value)}
      style={styles.tab}
    >
      <Typography verbatim numberOfLines={1} adjustsFontSizeToFit style={[styles.label, fitting(text, width), colour]}>
        {text}
      </Typography>
    </TouchableWrapper>
  );
}

/** The bar of tabs under a header, with a line that slides to the active one. */
export function Tabs({ items = [], value, onChange, light = false }: TabsProps) {
  const [width, setWidth] = useState<number>(Metrics.screenWidth);
  const at = items.findIndex((item) => item.value === value);
  const [position] = useState(() => new Animated.Value(at));
  useEffect(() => {
    if (reducedMotion()) position.setValue(at);
    else Animated.spring(position, { toValue: at, speed: 20, bounciness: 0, useNativeDriver: hasNativeDriver }).start();
  }, [position, at]);
  const tabWidth = width / Math.max(items.length, 1);
  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, light && styles.light]}
    >
      {items.map((item) => (
        <Tab
          key={item.value}
          light={light}
          width={tabWidth}
          active={item.value === value}
          onActive={onChange}
          {...item}
        />
      ))}
      <Animated.View
        style={[
          styles.line,
          { width: tabWidth, backgroundColor: light ? brandOnWhite : Colors.primaryTextLight },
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
  label: { fontSize: size, letterSpacing: 1.25, fontWeight: page.os === 'android' ? '400' : '500' },
  line: { position: 'absolute', left: 0, bottom: 0, height: 2 },
});
