import { useState } from 'react';
import { Button } from '#/components/Button';
import { Chart } from '#/components/Chart';
import type { Samples } from '#/components/gallery';

const hour = 3_600_000;
const now = Date.now();
const watts = [310, 280, 260, 255, 250, 262, 480, 910, 1240, 760, 420, 380, 410, 520, 460, 430, 690, 1480, 1920, 1610];
const demand = (values: number[]) =>
  values.map((value, index) => ({ timestamp: new Date(now - (values.length - 1 - index) * hour), value }));

const Shrinking = () => {
  const [count, setCount] = useState(12);
  return (
    <>
      <Chart data={demand(watts.slice(0, count))} unit="W" />
      <Button onPress={() => setCount((before) => (before + 9) % 13)}>{`${count} points`}</Button>
    </>
  );
};

export const samples: Samples = {
  line: () => <Chart data={demand(watts)} unit="W" />,
  bars: () => <Chart type="bar" data={demand(watts)} unit="W" />,
  'five points': () => <Chart data={demand([12.345, 3, 7.2, 9, 4])} unit="W" />,
  'one point': () => <Chart data={demand([230])} unit="W" />,
  'all alike': () => <Chart type="bar" data={demand([40, 40, 40])} unit="W" />,
  'more and fewer data': Shrinking,
};
