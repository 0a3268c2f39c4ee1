import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useAnimatedTarget } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { deviceMarks, secondaryMark } from '#/components/theme/marks';
import { ratio } from '../metrics';
import { dialAngle, NO_READING } from '../values';

const SIZE = 85 * ratio;
const MAX = 10;
const turn = { duration: 500, easing: Easing.linear };

/** A point of the dial. `radius` and the result are percentages of its size. */
function pointAt(value: number, radius: number) {
  const angle = (dialAngle(value, MAX) * Math.PI) / 180;
  return [50 + radius * Math.sin(angle), 50 - radius * Math.cos(angle)];
}
const arc = `M${pointAt(0, 45)}A45 45 0 1 1 ${pointAt(MAX, 45)}`;
const ticks = Array.from({ length: MAX + 1 }, (_, mark) => `M${pointAt(mark, 39)}L${pointAt(mark, 35)}`).join('');

/** A dial from 0 to 10. Without a value it has no pointer. */
export function CircularScale({ value, unit }: { value?: number; unit: string }) {
  const angle = useAnimatedTarget(dialAngle(value ?? 0, MAX), turn);
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return (
    <View accessible role="img" aria-label={`${value ?? NO_READING} ${unit}`} style={styles.scale}>
      <Svg width={SIZE} height={SIZE} viewBox="0 0 100 100">
        <Path d={arc} fill="none" stroke={deviceMarks.online} strokeWidth={5} strokeLinecap="round" />
        <Path d={ticks} stroke={Colors.secondaryText} strokeWidth={1.5} />
      </Svg>
      {[0, MAX / 2, MAX].map((mark) => {
        const [x, y] = pointAt(mark, 25);
        return (
          <Typography key={mark} style={[styles.mark, { left: `${x}%`, top: `${y}%` }]}>
            {mark}
          </Typography>
        );
      })}
      <Typography colorVariant="secondaryText" style={[styles.mark, styles.unit]}>
        {value === undefined ? NO_READING : unit}
      </Typography>
      {value !== undefined && (
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
          <Svg width={SIZE} height={SIZE} viewBox="0 0 100 100">
            <Path d="M50 20L53.5 50H46.5z" fill={secondaryMark} />
            <Circle cx={50} cy={50} r={5.5} fill={secondaryMark} />
          </Svg>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { width: SIZE, height: SIZE, alignSelf: 'center' },
  mark: {
    position: 'absolute',
    width: 20,
    marginLeft: -10,
    marginTop: -5,
    fontSize: 8,
    lineHeight: 10,
    fontWeight: '600',
    textAlign: 'center',
  },
  unit: { left: '50%', top: '86%' },
});
