import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Switch } from 'react-native-paper';
import { withAlpha } from '#/components/theme/contrast';
import { runtime } from '#/platform/runtime';

const look =
  runtime.os === 'ios'
    ? { width: 51, height: 31, track: 31, thumb: 27, inset: 2 }
    : { width: 36, height: 20, track: 14, thumb: 20, inset: 0 };
const shadow = '0 1px 3px rgba(0,0,0,0.35)';

type PhoneSwitchProps = ComponentProps<typeof Switch>;

// Browsers have no native switch, so this one imitates the simulated OS.
export function PhoneSwitch({
  value = false,
  disabled,
  onValueChange,
  color = '',
  trackColor,
  thumbColor,
  style,
  ...rest
}: PhoneSwitchProps) {
  const ios = runtime.os === 'ios';
  const on = trackColor?.true ?? (ios ? color : withAlpha(color, 0.5));
  const off = trackColor?.false ?? (ios ? '#e9e9ea' : '#9e9e9e');
  const thumb = thumbColor ?? (ios ? '#fff' : value ? color : '#fafafa');
  return (
    <Pressable
      {...rest}
      role="switch"
      aria-checked={value}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[styles.box, style]}
    >
      <View style={[styles.track, disabled && styles.disabled, { backgroundColor: value ? on : off }]} />
      <View
        style={[
          styles.thumb,
          disabled && !ios && styles.disabled,
          { backgroundColor: thumb, left: value ? look.width - look.thumb - look.inset : look.inset },
        ]}
      />
    </Pressable>
  );
}

const moves = { transitionDuration: '150ms', transitionProperty: 'left, background-color' };
const styles = StyleSheet.create({
  box: { width: look.width, height: look.height, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  track: { height: look.track, borderRadius: look.track / 2, ...moves },
  thumb: {
    position: 'absolute',
    width: look.thumb,
    height: look.thumb,
    borderRadius: look.thumb / 2,
    boxShadow: shadow,
    ...moves,
  },
});
