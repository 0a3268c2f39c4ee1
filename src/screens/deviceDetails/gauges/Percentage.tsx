import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { moves, useAnimatedValue } from '#/components/motion';
import { Colors } from '#/components/theme/colors';
import { reducedMotion } from '#/platform/motion';
import { circle, GAUGE_SIZE, type IconName, Reading, SmallIcon, SpokenLabel } from './parts';
import type { ReadingGaugeProps } from './readings';

const LINE_WIDTH = 8;

/** The first `percent` of an arc of 270 degrees that is open at the bottom. */
function arc(size: number, percent: number) {
  const radius = (size - LINE_WIDTH) / 2;
  const sweep = 2.7 * Math.min(percent, 100);
  function point(degrees: number) {
    const angle = (degrees * Math.PI) / 180;
    return `${size / 2 + radius * Math.sin(angle)} ${size / 2 - radius * Math.cos(angle)}`;
  }
  return `M ${point(-135)} A ${radius} ${radius} 0 ${sweep > 180 ? 1 : 0} 1 ${point(sweep - 135)}`;
}

/** A number that runs to `target` within a second, from 0 at first. */
function useCountUp(target: number) {
  const animated = useAnimatedValue(0);
  const [current, setCurrent] = useState(0);
  useEffect(() => {
    const listener = animated.addListener(({ value }) => setCurrent(value));
    Animated.timing(animated, {
      toValue: target,
      duration: reducedMotion() ? 0 : 1000,
      easing: moves.change.easing,
      useNativeDriver: false,
    }).start();
    return () => {
      animated.removeListener(listener);
      animated.stopAnimation();
    };
  }, [animated, target]);
  return current;
}

export function Percentage({
  label,
  value,
  iconName,
  size = GAUGE_SIZE,
  offline,
}: ReadingGaugeProps & { iconName?: IconName }) {
  const target = !offline && typeof value === 'number' ? value : 0;
  const fill = useCountUp(target);
  const line = { fill: 'none', strokeWidth: LINE_WIDTH, strokeLinecap: 'round' } as const;
  return (
    <View accessible style={circle(size)}>
      <SpokenLabel>{label}</SpokenLabel>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Path {...line} d={arc(size, 100)} stroke={Colors.canvas} />
        {fill > 0 && <Path {...line} d={arc(size, fill)} stroke={Colors.gaugePercentage} />}
      </Svg>
      <Reading offline={offline} icon={iconName && <SmallIcon name={iconName} />}>
        {`${target ? Math.round(fill) : '--'}%`}
      </Reading>
    </View>
  );
}
