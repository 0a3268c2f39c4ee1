import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { hasNativeDriver, reducedMotion } from '#/platform/motion';

type Move = { duration: number; easing: EasingFunction };

/** Standard transitions, in milliseconds: entering eases out, leaving eases in. */
export const moves = {
  change: { duration: 200, easing: Easing.bezier(0.2, 0, 0, 1) },
  leaving: { duration: 150, easing: Easing.bezier(0.4, 0, 1, 1) },
  sheet: { duration: 300, easing: Easing.inOut(Easing.quad) },
} satisfies Record<string, Move>;

/** Timing animation; shortened to 100 ms when the user prefers reduced motion. */
export const moveTo = (value: Animated.Value, toValue: number, { duration, easing }: Move) =>
  Animated.timing(value, {
    toValue,
    duration: reducedMotion() ? 100 : duration,
    easing,
    useNativeDriver: hasNativeDriver,
    // Otherwise a list renders no further rows while the animation runs.
    isInteraction: false,
  });

export function useAnimatedValue(initial: number) {
  const [value] = useState(() => new Animated.Value(initial));
  return value;
}

/** An animated value that starts at `target` and follows its changes. */
export function useAnimatedTarget(target: number, move: Move) {
  const value = useAnimatedValue(target);
  const previous = useRef(target);
  useEffect(() => {
    if (previous.current !== target) moveTo(value, target, move).start();
    previous.current = target;
  }, [value, target, move]);
  return value;
}

/** Keeps content mounted during its exit animation. `progress` runs to 1 when shown and back to 0. */
export function usePresence(shown: boolean, arriving: Move = moves.change, leaving: Move = moves.leaving) {
  const progress = useAnimatedValue(0);
  const [present, setPresent] = useState(shown);
  if (shown && !present) setPresent(true);
  useEffect(() => {
    moveTo(progress, shown ? 1 : 0, shown ? arriving : leaving).start(({ finished }) => {
      if (finished && !shown) setPresent(false);
    });
  }, [progress, shown, arriving, leaving]);
  return { present, progress };
}
