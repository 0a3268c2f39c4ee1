import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { moveTo, useAnimatedValue } from '#/components/motion';

const fade = (value: Animated.Value, toValue: number, duration: number) =>
  moveTo(value, toValue, { duration, easing: Easing.inOut(Easing.ease) });

/**
 * The "no devices" alert has two stages: `primary` moves the search animation to the middle, `secondary` fades in the
 * warning. The action button stays hidden and inactive while they run.
 */
export function useScanAnimations(alert: boolean, buttonWanted: boolean) {
  const primary = useAnimatedValue(0);
  const secondary = useAnimatedValue(0);
  const button = useAnimatedValue(0);
  const [settled, setSettled] = useState(alert);
  const shown = useRef(alert);
  const buttonActive = buttonWanted && settled === alert;

  useEffect(() => {
    if (shown.current === alert) return;
    shown.current = alert;
    const stages = alert
      ? [fade(primary, 1, 500), fade(secondary, 1, 500)]
      : [fade(secondary, 0, 300), fade(primary, 0, 500)];
    const sequence = Animated.sequence(stages);
    sequence.start(({ finished }) => finished && setSettled(alert));
    return () => sequence.stop();
  }, [alert, primary, secondary]);
  useEffect(() => fade(button, buttonActive ? 1 : 0, 300).start(), [button, buttonActive]);

  return { primary, secondary, button, buttonActive };
}
