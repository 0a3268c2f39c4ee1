import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { moveTo, useAnimatedValue } from '#/components/motion';
import { glyphOn, withAlpha } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';

export type DoneAnimationProps = {
  /** Width and height; limited to what fits on the screen. */
  size?: number;
  /** Colour of the disc and its halo. */
  color?: string;
  checkColor?: string;
  /** Surrounds the disc with rays instead of a halo. */
  rays?: boolean;
  /** Shows the last frame without playing. */
  still?: boolean;
};

const timing = { duration: 1100, easing: Easing.linear };
const maxSize = Math.min(0.6 * Metrics.screenWidth, 0.3 * Metrics.screenHeight);
const checkPath = 'M37 51l9 9 18-19';
const raysPath = 'M50 4v9M50 87v9M4 50h9M87 50h9M17.5 17.5l6 6M76.5 76.5l6 6M82.5 17.5l-6 6M23.5 76.5l-6 6';

const Stroke = ({ d, color, width }: { d: string; color: string; width: number }) => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100">
    <Path d={d} fill="none" stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

/** Success check mark that plays once on mount. Decorative: the screen says in words what succeeded. */
export function DoneAnimation({
  size = maxSize,
  color = primaryMark,
  checkColor = glyphOn(color),
  rays = false,
  still = false,
}: DoneAnimationProps) {
  const progress = useAnimatedValue(still ? 1 : 0);
  useEffect(() => {
    const animation = moveTo(progress, 1, timing);
    animation.start();
    return () => animation.stop();
  }, [progress]);

  /** Fades a layer in and scales it up with a slight overshoot, within its share of the timeline. */
  const pop = (start: number) => ({
    opacity: progress.interpolate({ inputRange: [start, start + 0.15], outputRange: [0, 1], extrapolate: 'clamp' }),
    transform: [
      {
        scale: progress.interpolate({
          inputRange: [start, start + 0.1, start + 0.25, start + 0.4],
          outputRange: [0.4, 0.8, 1.06, 1],
          extrapolate: 'clamp',
        }),
      },
    ],
  });
  const side = Math.min(size, maxSize);
  const circle = (share: number, backgroundColor: string) => ({
    width: share * side,
    height: share * side,
    borderRadius: side,
    backgroundColor,
  });
  return (
    <View aria-hidden style={[styles.frame, { width: side, height: side }]}>
      <Animated.View style={[styles.layer, pop(0.5)]}>
        {rays ? <Stroke d={raysPath} color={color} width={3} /> : <View style={circle(0.86, withAlpha(color, 0.16))} />}
      </Animated.View>
      <Animated.View style={[styles.layer, pop(0.1)]}>
        <View style={circle(0.6, color)} />
      </Animated.View>
      <Animated.View style={[styles.layer, pop(0.35)]}>
        <Stroke d={checkPath} color={checkColor} width={5} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
