import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useCertifiedModeActive, useDevice } from '#/homes/hooks';
import { Gauges } from '../gauges';
import { OfflineLabel } from '../gauges/parts';
import type { ReadingGaugeProps } from '../gauges/readings';
import { DeviceDetails } from '../shared/DeviceDetails';
import { TamperIndicator } from '../shared/TamperIndicator';
import { ConsumptionChart } from './ConsumptionChart';
import { type GaugeKind, readSensor, type SensorRoute } from './sensors';

/** Open or closed. A contact that has never reported is unknown, even while offline. */
function Contact({ value, ...gauge }: ReadingGaugeProps) {
  const t = useTexts();
  const known = value !== undefined && value !== null;
  return (
    <Gauges.Blank {...gauge}>
      {known && !gauge.offline ? (
        <Typography numberOfLines={1} adjustsFontSizeToFit style={styles.contact}>
          {t(`devices.develcoWindowSensor.${value ? 'open' : 'closed'}`)}
        </Typography>
      ) : (
        <OfflineLabel>{t(known ? 'offline' : 'screens.deviceDetails.windowSensor.state.unknown')}</OfflineLabel>
      )}
    </Gauges.Blank>
  );
}
const Humidity = (props: ReadingGaugeProps) => <Gauges.Percentage {...props} iconName="water" />;
const Mains = ({ value: failure, ...gauge }: ReadingGaugeProps) => <Gauges.ACMainsPower {...gauge} value={!failure} />;

const gauges = {
  contact: [Contact, 'currentState'],
  temperature: [Gauges.Temperature, 'temperature'],
  humidity: [Humidity, 'humidity'],
  voc: [Gauges.VOC, 'VOCLevel'],
  mainsFailure: [Mains, 'acMains'],
  demand: [Gauges.PowerDemand, 'demand'],
  consumption: [Gauges.PowerConsumption, 'consumption'],
} as const satisfies Record<GaugeKind, [ComponentType<ReadingGaugeProps>, label: string]>;

/** The details screen of every device that is only read. The route's name selects its row in `sensors.ts`. */
export function SensorDetails({ route: { name, params } }: ScreenProps<SensorRoute>) {
  const t = useTexts();
  const { id } = params;
  const device = useDevice(id);
  const certified = useCertifiedModeActive();
  const { readings, battery, tampered, ...lastEvent } = readSensor(name, device);

  return (
    <DeviceDetails id={id} {...lastEvent}>
      {tampered && certified && <TamperIndicator />}
      <Gauges offline={!device?.online}>
        {readings.map(({ kind, value }) => {
          const [Gauge, label] = gauges[kind];
          return <Gauge key={kind} label={t(`screens.deviceDetails.${label}`)} value={value} />;
        })}
        {battery && <Gauges.Battery label={t('screens.deviceDetails.battery')} state={battery} />}
      </Gauges>
      {name === 'HAN' && <ConsumptionChart key={id} id={id} />}
    </DeviceDetails>
  );
}

const styles = StyleSheet.create({
  contact: { fontSize: 16, lineHeight: 24, fontWeight: '500', color: Colors.gaugeInnerText },
});
