import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { PaddedContainer } from '../shared/styles';
import { Percentage } from './Percentage';
import { PowerConsumptionSince } from './PowerConsumptionSince';
import { Blank, GAUGE_SIZE, type GaugeProps } from './parts';
import { ACMainsPower, Battery, PowerConsumption, PowerDemand, Temperature, VOC } from './readings';
import { Switch } from './Switch';

type Gauge = ReactElement<GaugeProps>;
type GridProps = Pick<GaugeProps, 'size' | 'offline'> & { children: ReactNode };

/** A row's labels or supporting texts. They have a line of their own, so the circles align however the texts wrap. */
function TextLine({ row, text }: { row: Gauge[]; text: 'label' | 'supportingText' }) {
  if (!row.some(({ props }) => props[text])) return null;
  return (
    // Screen readers get the label with the gauge.
    <View aria-hidden={text === 'label'} style={[styles.line, text === 'label' && styles.labels]}>
      {row.map(({ key, props }) => (
        <View key={key} style={styles.cell}>
          <Typography style={[styles[text], row.length > 1 && styles.narrow]}>{props[text]}</Typography>
        </View>
      ))}
    </View>
  );
}

function Grid({ children, size, offline }: GridProps) {
  const gauges = Children.toArray(children).filter(isValidElement<GaugeProps>);
  const rows = gauges.flatMap((_, index) => (index % 2 === 0 ? [gauges.slice(index, index + 2)] : []));
  return (
    <PaddedContainer style={styles.grid}>
      {rows.map((row, index) => (
        <View key={index} style={styles.row}>
          <TextLine row={row} text="label" />
          <View style={styles.line}>
            {row.map((gauge) => (
              <View key={gauge.key} style={styles.cell}>
                {cloneElement(gauge, { size: gauge.props.size ?? size, offline: gauge.props.offline || offline })}
              </View>
            ))}
          </View>
          <TextLine row={row} text="supportingText" />
        </View>
      ))}
    </PaddedContainer>
  );
}

/**
 * Round gauges in rows of two. The grid reads `label` and `supportingText` from its direct children.
 *
 *   <Gauges offline={!device?.online}>
 *     <Gauges.Temperature label={t('…')} value={21.5} />
 *   </Gauges>
 */
export const Gauges = Object.assign(Grid, {
  Blank,
  Percentage,
  Temperature,
  Battery,
  Switch,
  PowerDemand,
  PowerConsumption,
  PowerConsumptionSince,
  ACMainsPower,
  VOC,
});

const styles = StyleSheet.create({
  grid: { gap: Metrics.largeMargin },
  row: { gap: Metrics.halfLargeMargin },
  line: { flexDirection: 'row' },
  labels: { alignItems: 'flex-end' },
  cell: { flex: 1, alignItems: 'center' },
  label: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: Colors.gaugeLabel },
  supportingText: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: Colors.secondaryText },
  // A little wider than the gauge, so that "Gesamtverbrauch" is not broken.
  narrow: { maxWidth: GAUGE_SIZE + Metrics.baseMargin },
});
