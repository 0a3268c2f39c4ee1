import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { Gradient } from '#/components/theme/colourTables';
import { GradientHelper, type GradientHelperProps } from './GradientHelper';

export type AnimatedGradientProps = Omit<GradientHelperProps, 'color1' | 'color2'> & {
  /** Top and bottom. */
  colors: Gradient;
  duration?: number;
};

const Moving = Animated.createAnimatedComponent(GradientHelper);

/** A gradient that fades to its new colours when they change. */
export function AnimatedGradient({ colors, duration = 200, ...rest }: AnimatedGradientProps) {
  const [fade, setFade] = useState(() => ({ from: colors, to: colors, progress: new Animated.Value(1) }));
  if (colors[0] !== fade.to[0] || colors[1] !== fade.to[1]) {
    setFade({ from: fade.to, to: colors, progress: new Animated.Value(0) });
  }
  const { from, to, progress } = fade;
  useEffect(() => {
    const run = Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [progress, duration]);
  const between = (index: 0 | 1) => progress.interpolate({ inputRange: [0, 1], outputRange: [from[index], to[index]] });
  return <Moving {...rest} color1={between(0)} color2={between(1)} />;
}
