import WheelPicker from '@quidone/react-native-wheel-picker';
import { useEffect, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { injectFontFamily } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { NativeThemeIOS } from '#/components/theme/nativeThemeIOS';
import { adjustable } from './adjustable';

type WheelProps<Value> = {
  items: readonly { value: Value; label: string }[];
  value: Value | undefined;
  onChange: (value: Value) => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** In a browser the wheel stays blank unless it starts on its first entry. */
function useStart() {
  const [started, setStarted] = useState(Platform.OS !== 'web');
  useEffect(() => setStarted(true), []);
  return started;
}

/** An iPhone's wheel of values: it is turned, its entries tapped, or moved by keys and the screen reader. */
export function Wheel<Value extends string | number>({ items, value, onChange, label, style }: WheelProps<Value>) {
  const started = useStart();
  const at = Math.max(
    items.findIndex((item) => item.value === value),
    0,
  );
  const turn = (by: number) => {
    const next = items[at + by];
    if (next) onChange(next.value);
  };
  return (
    <View
      {...adjustable(turn)}
      role="spinbutton"
      aria-label={label}
      aria-valuetext={items[at]?.label}
      style={[styles.wheel, style]}
    >
      <WheelPicker
        data={items}
        value={items[started ? at : 0]?.value}
        itemHeight={NativeThemeIOS.pickerItemHeight}
        enableScrollByTapOnItem
        onValueChanged={({ item }) => onChange(item.value)}
        itemTextStyle={injectFontFamily(styles.item)}
        width="100%"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { overflow: 'hidden' },
  item: { fontSize: 20, lineHeight: NativeThemeIOS.pickerItemHeight, color: Colors.primaryText },
});
