import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NativeThemeIOS } from '#/components/theme/nativeThemeIOS';
import { onDemand } from '#/core/navigation/onDemand';
import { adjustable } from './adjustable';

export type WheelHandle<Value> = {
  /** What the wheel shows. While it rolls, that is not yet the `value`. */
  shown: () => Value | undefined;
};
type WheelProps<Value> = {
  ref?: Ref<WheelHandle<Value>>;
  items: readonly { value: Value; label: string }[];
  value: Value | undefined;
  /** Called once the wheel rests. */
  onChange: (value: Value) => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
};

const Drum = onDemand(() => import('./Drum'), 'Drum');

/** iOS-style wheel, operated by dragging, tapping, arrow keys or a screen reader. */
export function Wheel<Value extends string | number>({ ref, items, value, onChange, label, style }: WheelProps<Value>) {
  // Whether the user caused the latest scroll. The wheel also reports stops on its way to a new `value`, which would
  // overwrite that value.
  const turned = useRef(false);
  const mark = () => {
    turned.current = true;
  };
  const touches = { onTouchStart: mark, onPointerDown: mark, onWheel: mark };
  const passed = useRef<Value>(undefined);
  const settled = useRef<Value>(undefined);
  useEffect(() => {
    passed.current = undefined;
    // The wheel already stands on a value that it has reported, and the finger may be turning it on.
    if (value !== undefined && value !== settled.current) turned.current = false;
  }, [value]);
  useImperativeHandle(ref, () => ({ shown: () => passed.current ?? value }));
  const index = Math.max(
    items.findIndex((item) => item.value === value),
    0,
  );
  const turn = (by: number) => {
    const next = items[index + by];
    if (next) onChange(next.value);
  };
  return (
    <View
      {...adjustable(turn)}
      {...touches}
      // VoiceOver needs the "adjustable" role, so override it on the web only.
      {...(Platform.OS === 'web' && { role: 'spinbutton' })}
      aria-label={label}
      aria-valuetext={items[index]?.label}
      style={[styles.wheel, style]}
    >
      <Drum
        items={items}
        index={index}
        onPass={(next) => {
          if (turned.current) passed.current = items[next]!.value;
        }}
        onSettle={(next) => {
          passed.current = undefined;
          if (!turned.current) return;
          settled.current = items[next]!.value;
          onChange(settled.current);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The drum's height, reserved while it loads.
  wheel: { overflow: 'hidden', minHeight: 5 * NativeThemeIOS.pickerItemHeight },
});
