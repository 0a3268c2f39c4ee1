import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { dayjs } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useToday } from '#/core/utils/hooks/time';
import { type ChartType, type Layout, layOut, scrollTarget, TIME_AXIS_HEIGHT } from './geometry';
import { CHART_HEIGHT } from './height';
import { Plot } from './Plot';

export type ChartPoint = { timestamp: Date | string | number; value: number };
export type ChartProps = {
  type?: ChartType;
  /** From left to right, the newest last. */
  data: ChartPoint[];
  unit: string;
};

function ValueAxis({ layout: { ticks, y } }: { layout: Layout }) {
  const labels = ticks.map((tick) => String(Math.round(tick * 10) / 10));
  const longest = Math.max(0, ...labels.map(({ length }) => length));
  return (
    <View aria-hidden style={[styles.valueAxis, { width: 12 + 5 * longest }]}>
      {ticks.map((tick, index) => (
        <Typography key={tick} colorVariant="secondaryText" style={[styles.value, { top: y(tick) - 5 }]}>
          {labels[index]}
        </Typography>
      ))}
    </View>
  );
}

/** Line or bar chart of values over time, with a tooltip on the selected point. */
export function Chart({ type = 'line', data, unit }: ChartProps) {
  const { formatDate } = useFormats();
  const today = useToday();
  const scroller = useRef<ScrollView>(null);
  const [selected, setSelected] = useState(data.length - 1);
  if (!data.length) return null;

  const layout = layOut(
    type,
    data.map(({ value }) => value),
    Metrics.screenWidth,
  );
  const { width, height, x, y, touchWidth, toLabel } = layout;
  const times = data.map(({ timestamp }) => formatDate(timestamp, 'LT'));
  const readings = data.map(({ value }) => `${value.toFixed(1)} ${unit}`);
  // The selected index is out of range when the data has shrunk.
  const index = data[selected] ? selected : data.length - 1;
  const { timestamp } = data[index] as ChartPoint;
  const tooltipLines = [readings[index] as string, times[index] as string] as const;

  function select(point: number) {
    setSelected(point);
    const target = scrollTarget(layout, point, Metrics.screenWidth);
    if (target === 'end') scroller.current?.scrollToEnd({ animated: true });
    else scroller.current?.scrollTo({ x: target, animated: true });
  }

  return (
    <View style={styles.row}>
      <ValueAxis layout={layout} />
      <ScrollView
        ref={scroller}
        horizontal
        bounces={false}
        onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
      >
        <View role="radiogroup" style={{ width }}>
          <Plot
            layout={layout}
            selected={index}
            tooltip={dayjs(timestamp).isSame(today, 'day') ? tooltipLines : [...tooltipLines, formatDate(timestamp)]}
          />
          {data.map(({ value }, point) => (
            <Pressable
              // Points have no id; their x is unique.
              key={x[point]}
              role="radio"
              aria-label={`${times[point]}, ${readings[point]}`}
              aria-checked={point === index}
              onPress={() => select(point)}
              style={[
                styles.touch,
                type === 'bar'
                  ? { left: x[point], width: touchWidth, top: 0, height }
                  : { left: (x[point] as number) - 22, width: 44, top: y(value) - 22, height: 44, borderRadius: 22 },
              ]}
            />
          ))}
          {times.map((time, point) => (
            <Typography
              key={x[point]}
              aria-hidden
              colorVariant="secondaryText"
              style={[styles.time, { left: (x[point] as number) + toLabel - 24 }]}
            >
              {time}
            </Typography>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: CHART_HEIGHT },
  valueAxis: { borderRightWidth: 1, borderRightColor: Colors.chartComponent },
  value: { position: 'absolute', right: 4, fontSize: 8, lineHeight: 10 },
  touch: { position: 'absolute' },
  time: { position: 'absolute', bottom: 0, width: 48, textAlign: 'center', fontSize: 8, lineHeight: TIME_AXIS_HEIGHT },
});
