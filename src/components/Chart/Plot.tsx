import { area, curveMonotoneX } from 'd3-shape';
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, G, Line, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';
import { injectFontFamily } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { secondaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { DECORATOR_POINT_SIZE, DECORATOR_SIZE, type Layout, tooltipOf } from './geometry';

const grey = Colors.chartComponent;
const { baseMargin } = Metrics;
const rings = { stroke: 'rgba(0, 0, 0, 0.2)', strokeWidth: 0.5, fill: 'rgba(0, 0, 0, 0.05)' };

function Area({ layout: { values, x, y } }: { layout: Layout }) {
  const gradient = useId();
  const path = area<number>()
    .x((_, index) => x[index] as number)
    .y0(y(0))
    .y1((value) => y(value))
    .curve(curveMonotoneX);
  return (
    <>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={secondaryMark} />
          <Stop offset="0.8" stopColor={Colors.secondaryLight} />
        </LinearGradient>
      </Defs>
      <Path d={path(values) ?? ''} fill={`url(#${gradient})`} />
    </>
  );
}

const Bars = ({ layout: { values, x, y, barWidth } }: { layout: Layout }) =>
  values.map((value, index) => (
    <Rect
      key={x[index]}
      x={x[index]}
      width={barWidth}
      y={Math.min(y(value), y(0))}
      height={Math.abs(y(value) - y(0))}
      fill={secondaryMark}
    />
  ));

const Markers = ({ layout: { values, x, y, height } }: { layout: Layout }) =>
  values.map((value, index) => (
    <G key={x[index]}>
      <Line x1={x[index]} x2={x[index]} y1={0} y2={height} stroke={grey} strokeWidth={0.5} />
      <Circle cx={x[index]} cy={y(value)} r={DECORATOR_SIZE / 2} {...rings} />
      <Circle cx={x[index]} cy={y(value)} r={10} {...rings} />
      <Circle cx={x[index]} cy={y(value)} r={DECORATOR_POINT_SIZE / 2} stroke={grey} strokeWidth={0.5} fill="#fff" />
    </G>
  ));

const typeface = StyleSheet.flatten(injectFontFamily())?.fontFamily ?? 'sans-serif';
const baselines = [15, 29, 41];

type TooltipProps = { layout: Layout; index: number; texts: readonly [value: string, time: string, date?: string] };
function Tooltip({ layout, index, texts }: TooltipProps) {
  const { middle, top, outline } = tooltipOf(layout, index, texts.length);
  return (
    <>
      <Path d={outline} fill="#fff" stroke={grey} strokeWidth={0.5} />
      {texts.map((text, line) => (
        <Text
          key={baselines[line]}
          x={middle}
          y={top + (baselines[line] as number)}
          textAnchor="middle"
          fontFamily={typeface}
          fontSize={line === 0 ? 10 : 8}
          fill={line === 0 ? Colors.primaryText : Colors.secondaryText}
        >
          {text}
        </Text>
      ))}
    </>
  );
}

export type PlotProps = { layout: Layout; selected: number; tooltip: TooltipProps['texts'] };

export function Plot({ layout, selected, tooltip }: PlotProps) {
  const { type, values, x, y, width, height, ticks } = layout;
  const average = y(values.reduce((sum, value) => sum + value, 0) / values.length);
  const across = { x1: -baseMargin, x2: width - baseMargin, stroke: grey };
  return (
    <Svg width={width} height={height} aria-hidden>
      {type === 'line' ? <Area layout={layout} /> : <Bars layout={layout} />}
      <Line x1={0} x2={x.at(-1)} y1={y(0)} y2={y(0)} stroke={grey} strokeWidth={1} />
      {ticks.map((tick) => (
        <Line key={tick} {...across} y1={y(tick)} y2={y(tick)} strokeOpacity={0.5} />
      ))}
      <Line {...across} y1={average} y2={average} strokeWidth={2} strokeDasharray={[2, 8]} />
      {type === 'line' && <Markers layout={layout} />}
      <Tooltip layout={layout} index={selected} texts={tooltip} />
    </Svg>
  );
}
