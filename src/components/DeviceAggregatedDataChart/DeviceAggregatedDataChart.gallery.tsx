import { DeviceAggregatedDataChart } from '#/components/DeviceAggregatedDataChart';
import type { Samples } from '#/components/gallery';

const now = Date.now();
const data = [40, 52, 38, 300, 1220, 410, 90, 64].map((value, index) => ({
  timestamp: new Date(now - (7 - index) * 3_600_000),
  value,
}));

export const samples: Samples = {
  rest: () => <DeviceAggregatedDataChart title="Last 24 hours of power consumption" data={data} unit="W" />,
  'bars, long title': () => (
    <DeviceAggregatedDataChart
      title="Stromverbrauch der Warmwasserbereitung in den letzten 24 Stunden"
      type="bar"
      data={data}
      unit="W"
    />
  ),
};
