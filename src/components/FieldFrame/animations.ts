import { Animated } from 'react-native';
import { reducedMotion } from '#/platform/motion';

// All of these also move what only the app's own thread can: sizes, colours and the keyboard's focus.
const useNativeDriver = false;

/** `end` also runs when another animation takes over. */
export function textFieldFocusAnimation(
  value: Animated.Value,
  { toValue = 1, duration = 100 }: { toValue?: number; duration?: number } = {},
  end: () => void = () => {},
) {
  Animated.timing(value, { toValue, duration, useNativeDriver }).start(end);
}

/** Shakes the label of a field that has just turned out wrong. */
export function textFieldErrorAnimation(value: Animated.Value) {
  if (reducedMotion()) return;
  Animated.sequence([
    Animated.timing(value, { toValue: 1, delay: 100, duration: 50, useNativeDriver }),
    Animated.spring(value, { toValue: 0, tension: 100, friction: 40, velocity: -50, useNativeDriver }),
  ]).start();
}
