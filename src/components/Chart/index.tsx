import { View } from 'react-native';
import { onDemand } from '#/core/navigation/onDemand';
import type { ChartProps } from './Chart';
import { CHART_HEIGHT } from './height';

export type { ChartPoint, ChartProps } from './Chart';

const LoadedChart = onDemand(() => import('./Chart'), 'Chart');

/** Line or bar chart of values over time. Reserves its height while the chart libraries load. */
export const Chart = (props: ChartProps) =>
  props.data.length > 0 && (
    <View style={{ minHeight: CHART_HEIGHT }}>
      <LoadedChart {...props} />
    </View>
  );
