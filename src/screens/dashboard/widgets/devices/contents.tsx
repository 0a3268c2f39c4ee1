// What each kind of device shows between its name and its control.

import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { visible } from '#/components/theme/contrast';
import { deviceMarks, secondaryMark } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { stateOf, stateValue } from '#/core/utils/devices';
import type { DeviceRecord } from '#/homes/records';
import { HeatingPanelSystemMode } from '#/screens/deviceDetails/shared/heating';
import { CircularScale } from '../controls/CircularScale';
import { LastEvent, Meters, VocScale } from '../controls/readings';
import { CONTROLS_HEIGHT, ratio } from '../metrics';
import { Foot, Middle, Pill, Status } from '../parts';
import { type Meter, percentMeter, powerMeter, temperatureMeter } from '../values';
import { WidgetIcon } from '../Widget';

export type ContentProps = { device: DeviceRecord };

const temperatureOf = (device: DeviceRecord) => temperatureMeter(stateValue(device, 'temperature', 'temperature'));

export const Power = ({ device }: ContentProps) => (
  <Middle>
    <Meters data={[powerMeter(stateValue(device, 'smartplug', 'demand'))]} />
    {Boolean(stateValue(device, 'smartplug', 'autooff')) && (
      <View style={styles.side}>
        <WidgetIcon name="auto-off" color={visible(Colors.deviceAutoOffIcon)} />
      </View>
    )}
  </Middle>
);

const Level = ({ device, feature }: ContentProps & { feature: string }) => (
  <Middle>
    <Meters data={[percentMeter(stateValue(device, feature, 'level'))]} />
  </Middle>
);
export const BulbLevel = ({ device }: ContentProps) => <Level device={device} feature="bulb" />;
export const DimmerLevel = ({ device }: ContentProps) => <Level device={device} feature="dimmer" />;

export function AlwaysOn() {
  const t = useTexts();
  return (
    <>
      <Middle style={styles.end}>
        <WidgetIcon name="shield-logo" color={visible(Colors.deviceAutoOffIcon)} />
      </Middle>
      <View style={styles.pillRow}>
        <Pill label={t('screens.dashboard.widget.dovralSmartPlug.alwaysOnLabel')} />
      </View>
    </>
  );
}

export const LastAlarm = ({ device }: ContentProps) => (
  <LastEvent lastUpdated={stateOf(device, 'alarm', 'alarm')?.lastUpdated} />
);

export function Contact({ device }: ContentProps) {
  const t = useTexts();
  const open = stateValue(device, 'alarm', 'alarm');
  return (
    <>
      <LastAlarm device={device} />
      {typeof open === 'boolean' && (
        <Foot>
          <Status color={open ? Colors.widgetStatusOpen : Colors.widgetStatus}>
            {t(`devices.develcoWindowSensor.${open ? 'open' : 'closed'}`)}
          </Status>
        </Foot>
      )}
    </>
  );
}

export const Temperature = ({ device }: ContentProps) => (
  <Foot>
    <Meters data={[temperatureOf(device)]} />
  </Foot>
);

export const Motion = ({ device }: ContentProps) => (
  <>
    <LastAlarm device={device} />
    <Temperature device={device} />
  </>
);

export function Climate({ device, round }: ContentProps & { round?: (percent: number) => number }) {
  const drop = <MaterialCommunityIcons aria-hidden name="water" size={16 * ratio} color={secondaryMark} />;
  const humidity = percentMeter(stateValue(device, 'humidity', 'humidity'), round);
  return (
    <Foot>
      <Meters data={[{ ...humidity, iconComponent: drop }, temperatureOf(device)]} />
    </Foot>
  );
}

export const AirQuality = ({ device }: ContentProps) => (
  <>
    <VocScale value={stateValue(device, 'voc', 'voc')} />
    <Climate device={device} round={Math.round} />
  </>
);

function Heating({ on, temperature }: { on: boolean; temperature: Meter }) {
  const t = useTexts();
  const iconComponent = (
    <View accessible role="img" aria-label={t(`screens.dashboard.widgets.switch.${on ? 'on' : 'off'}`)}>
      <MaterialCommunityIcons
        aria-hidden
        name={on ? 'radiator' : 'radiator-off'}
        size={22 * ratio}
        color={on ? deviceMarks.online : Colors.primaryIcon}
        style={styles.radiator}
      />
    </View>
  );
  return (
    <Foot>
      <Meters data={[{ ...temperature, iconComponent }]} />
    </Foot>
  );
}

export const Thermostat = ({ device }: ContentProps) => (
  <Heating
    on={stateValue(device, 'thermostat', 'mf415') === true}
    temperature={temperatureMeter(stateValue(device, 'thermostat', 'LocalTemperature'), 100)}
  />
);

export const HeatingPanel = ({ device }: ContentProps) => (
  <Heating
    on={stateValue(device, 'thermostat', 'SystemMode') === HeatingPanelSystemMode.ON}
    temperature={temperatureMeter(stateValue(device, 'thermostat', 'LocalTemperature'))}
  />
);

export function Demand({ device }: ContentProps) {
  const watts = stateValue(device, 'metering', 'demand');
  return <CircularScale value={typeof watts === 'number' ? watts / 1000 : undefined} unit="kW" />;
}

const styles = StyleSheet.create({
  side: { position: 'absolute', top: 0, bottom: 0, right: 0, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
  pillRow: { height: CONTROLS_HEIGHT, flexDirection: 'row' },
  radiator: { marginRight: 6 },
});
