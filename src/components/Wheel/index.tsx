import WheelPicker from '@quidone/react-native-wheel-picker';
import { useEffect, useRef, useState } from 'react';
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

/**
 * Whether a hand turned it last. The wheel also tells where it comes to rest on its way to a value that it was given,
 * which would undo what was chosen meanwhile.
 */
function useHand(value: unknown) {
  const turned = useRef(false);
  useEffect(() => {
    if (value !== undefined) turned.current = false;
  }, [value]);
  const mark = () => {
    turned.current = true;
  };
  return { turned, handlers: { onTouchStart: mark, onPointerDown: mark, onWheel: mark } };
}

/** An iPhone's wheel of values: it is turned, its entries tapped, or moved by keys and the screen reader. */
export function Wheel<Value extends string | number>({ items, value, onChange, label, style }: WheelProps<Value>) {
  const started = useStart();
  const hand = useHand(value);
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
      {...hand.handlers}
      // iPhones turn only what is "adjustable".
      {...(Platform.OS === 'web' && { role: 'spinbutton' })}
      aria-label={label}
      aria-valuetext={items[at]?.label}
      style={[styles.wheel, style]}
    >
      <WheelPicker
        data={items}
        value={items[started ? at : 0]?.value}
        itemHeight={NativeThemeIOS.pickerItemHeight}
        enableScrollByTapOnItem
        onValueChanged={({ item }) => hand.turned.current && onChange(item.value)}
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
