import { Animated } from 'react-native';
import { reducedMotion } from '#/platform/motion';

// These animate sizes and colours, which the native driver does not support.
const useNativeDriver = false;

/** `end` also runs when the animation is interrupted. */
export function textFieldFocusAnimation(
  value: Animated.Value,
  { toValue = 1, duration = 100 }: { toValue?: number; duration?: number } = {},
  end: () => void = () => {},
) {
  Animated.timing(value, { toValue, duration, useNativeDriver }).start(end);
}

/** Shakes the label of a field that has just become invalid. */
export function textFieldErrorAnimation(value: Animated.Value) {
  if (reducedMotion()) return;
  Animated.sequence([
    Animated.timing(value, { toValue: 1, delay: 100, duration: 50, useNativeDriver }),
    Animated.spring(value, { toValue: 0, tension: 100, friction: 40, velocity: -50, useNativeDriver }),
  ]).start();
}
