import WheelPicker from '@quidone/react-native-wheel-picker';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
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

/** React Native Web ignores `contentOffset`, so scroll to the initial item before the first paint. */
function useInitialOffset(index: number) {
  const wheel = useRef<View>(null);
  const [offset] = useState(index * NativeThemeIOS.pickerItemHeight);
  useLayoutEffect(() => {
    if (Platform.OS !== 'web') return;
    const list = (wheel.current as unknown as HTMLElement).firstElementChild?.firstElementChild;
    if (list) list.scrollTop = offset;
  }, [offset]);
  return wheel;
}

/**
 * Whether the user caused the latest scroll. The wheel also reports stops on its way to a new `value`, which would
 * overwrite that value.
 */
function useUserScroll(value: unknown) {
  const turned = useRef(false);
  useEffect(() => {
    if (value !== undefined) turned.current = false;
  }, [value]);
  const mark = () => {
    turned.current = true;
  };
  return { turned, handlers: { onTouchStart: mark, onPointerDown: mark, onWheel: mark } };
}

/** iOS-style wheel, operated by dragging, tapping, arrow keys or a screen reader. */
export function Wheel<Value extends string | number>({ items, value, onChange, label, style }: WheelProps<Value>) {
  const userScroll = useUserScroll(value);
  const index = Math.max(
    items.findIndex((item) => item.value === value),
    0,
  );
  const wheel = useInitialOffset(index);
  const turn = (by: number) => {
    const next = items[index + by];
    if (next) onChange(next.value);
  };
  return (
    <View
      ref={wheel}
      {...adjustable(turn)}
      {...userScroll.handlers}
      // VoiceOver needs the "adjustable" role, so override it on the web only.
      {...(Platform.OS === 'web' && { role: 'spinbutton' })}
      aria-label={label}
      aria-valuetext={items[index]?.label}
      style={[styles.wheel, style]}
    >
      <WheelPicker
        data={items}
        value={items[index]?.value}
        itemHeight={NativeThemeIOS.pickerItemHeight}
        enableScrollByTapOnItem
        onValueChanged={({ item }) => userScroll.turned.current && onChange(item.value)}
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
