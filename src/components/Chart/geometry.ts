import { scaleLinear } from 'd3-scale';
import { CHART_HEIGHT } from './height';

export type ChartType = 'line' | 'bar';

export const TIME_AXIS_HEIGHT = 16;
const PLOT_HEIGHT = CHART_HEIGHT - TIME_AXIS_HEIGHT;

export const DECORATOR_SIZE = 32;
export const DECORATOR_POINT_SIZE = 8;

const insets = {
  line: { top: 24, bottom: 16, left: 24, right: 32 },
  bar: { top: 8, bottom: 16, left: 0, right: 16 },
};
const BAR_GAP = 0.05;
/** The share of the height that a tooltip needs above or below its point. */
const TOOLTIP_ROOM = 0.33;

const middleOf = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;

/** The value axis: includes zero and leaves room for tooltips, which sit above points in the lower half. */
function domainOf(values: number[]): [low: number, high: number] {
  const [low, high] = [Math.min(0, ...values), Math.max(0, ...values)];
  if (low === high) return [0, 1];
  const beyond = (end: number) => (middleOf(values) - TOOLTIP_ROOM * end) / (1 - TOOLTIP_ROOM);
  const top = Math.max(high, beyond(low));
  return [Math.min(low, beyond(top)), top];
}

/** Computes the chart's size, scales and positions. Needs at least one value. */
export function layOut(type: ChartType, values: number[], screenWidth: number) {
  const count = values.length;
  const width = Math.max(50 * count, 0.8 * screenWidth);
  const { top, bottom, left, right } = insets[type];
  const free = width - left - right;
  const domain = domainOf(values);
  const y = scaleLinear(domain, [PLOT_HEIGHT - bottom, top]);
  const step = type === 'line' ? free / Math.max(1, count - 1) : free / (count - BAR_GAP);
  const barWidth = step * (1 - BAR_GAP);
  return {
    type,
    values,
    width,
    height: PLOT_HEIGHT,
    /** The x of each point, or of each bar's left edge. */
    x: values.map((_, index) => left + index * step),
    y,
    // Labels have one decimal, so closer ticks would get the same label.
    ticks: y.ticks(Math.min(5, (domain[1] - domain[0]) * 10)),
    barWidth,
    touchWidth: (width - 2.5 * count - right) / count,
    toLabel: type === 'bar' ? barWidth / 2 : 0,
  };
}
export type Layout = ReturnType<typeof layOut>;

const BOX_WIDTH = 80;
const POINTER = 8;

/** Position and outline path of a point's tooltip. */
export function tooltipOf({ type, values, x, y, touchWidth }: Layout, index: number, lines: 2 | 3) {
  const value = values[index] as number;
  const below = value > middleOf(values);
  const height = lines === 3 ? 48 : 36;
  const isBar = type === 'bar';
  const tipX = (x[index] as number) + (isBar ? touchWidth / 2 : 0);
  const away = DECORATOR_POINT_SIZE / 2;
  const tipY = y(value) + (below ? (isBar ? 12 : away) : isBar ? 0 : -away);
  // Shift the first and last tooltip inwards, to keep them inside the plot.
  const shift = index === 0 ? BOX_WIDTH / 2 - POINTER : index === values.length - 1 ? POINTER - BOX_WIDTH / 2 : 0;
  const middle = tipX + shift;
  const [left, right] = [middle - BOX_WIDTH / 2, middle + BOX_WIDTH / 2];
  const near = below ? tipY + POINTER : tipY - POINTER;
  const far = below ? near + height : near - height;
  return {
    middle,
    top: Math.min(near, far),
    outline: `M${tipX},${tipY}L${tipX + POINTER},${near}H${right}V${far}H${left}V${near}H${tipX - POINTER}Z`,
  };
}

/** How far to scroll so that a pressed point comes to the middle of the screen. */
export function scrollTarget({ x, width }: Layout, index: number, screenWidth: number): number | 'end' {
  const place = x[index] as number;
  if (index === 0 || place < screenWidth / 2) return 0;
  return index === x.length - 1 || place > width - screenWidth / 2 ? 'end' : place - screenWidth / 2;
}
