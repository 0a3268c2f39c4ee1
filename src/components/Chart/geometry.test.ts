import { expect, test } from 'vitest';
import { layOut, scrollTarget, tooltipOf } from './geometry';

const hours = (count: number) => Array.from({ length: count }, (_, index) => index);

test('a chart is as wide as its points need, and brings a pressed one to the middle of the screen', () => {
  const day = layOut('line', hours(24), 360);
  expect([day.width, layOut('line', hours(5), 360).width]).toEqual([1200, 288]);
  const targets = [0, 2, 12, 22, 23].map((index) => scrollTarget(day, index, 360));
  expect(targets).toEqual([0, 0, expect.closeTo((day.x[12] as number) - 180), 'end', 'end']);
});

test.each([
  ['one value', [230]],
  ['nothing used', [0, 0, 0]],
  ['all alike', [40, 40, 40]],
  ['close together', [100, 104, 110]],
  ['fed into the grid', [-110, -100, -105]],
  ['both ways', [-30, 0, 80, 20]],
])('every tooltip lies inside the plot: %s', (_, values) => {
  for (const type of ['line', 'bar'] as const) {
    const layout = layOut(type, values, 390);
    for (const index of values.keys()) {
      const { top, middle } = tooltipOf(layout, index, 3);
      expect(top).toBeGreaterThanOrEqual(0);
      expect(top + 48).toBeLessThanOrEqual(layout.height);
      expect(middle - 40).toBeGreaterThanOrEqual(0);
      expect(middle + 40).toBeLessThanOrEqual(layout.width);
    }
  }
});
