import { StyleSheet, View } from 'react-native';
import { DualStateRoundButton } from '#/components/DualStateRoundButton';
import { BaseSpacer } from '#/components/Spacer';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { useDevice } from '#/homes/hooks';
import { Gauges } from '../gauges';
import { DeviceDetails } from '../shared/DeviceDetails';
import { ElkoThermostatDeviceAction } from '../shared/elkoThermostat';
import { LevelSlider } from '../shared/LevelSlider';
import { Status } from '../shared/styles';

const { POWER, LEVEL, NIGHT, FROST_GUARD, CHILD_LOCK } = ElkoThermostatDeviceAction;
const texts = 'screens.deviceDetails';

/** Only shown here; they are switched in the thermostat's settings. */
const modes = [
  { state: NIGHT, iconName: 'elko-profile-night', label: 'nightLabel' },
  { state: FROST_GUARD, iconName: 'elko-profile-frost-guard', label: 'frostGuardLabel' },
  { state: CHILD_LOCK, iconName: 'elko-profile-child-lock', label: 'childLockLabel' },
] as const;

/** The thermostat counts in hundredths of a degree. */
const toDegrees = (value: unknown) => (typeof value === 'number' ? value / 100 : undefined);
const fromDegrees = (degrees: number) => Math.round(degrees * 10) * 10;

export function ElkoThermostat({ route }: ScreenProps<'ElkoThermostat'>) {
  const t = useTexts();
  const { id } = route.params;
  const device = useDevice(id);
  const power = useDeviceCommand<boolean>(id, { feature: 'thermostat', action: POWER });
  const setPoint = useDeviceCommand<number>(id, { feature: 'thermostat', action: LEVEL });
  const states = device?.features?.thermostat?.states ?? {};
  const room = states.LocalTemperature;

  return (
    <DeviceDetails id={id} lastUpdated={room?.lastUpdated} lastUpdatedLabel="lastUpdatedLabel">
      <Gauges offline={!device?.online}>
        <Gauges.Switch label={t(`${texts}.status`)} value={power.stored} pending={power.busy} onToggle={power.send} />
        <Gauges.Temperature label={t(`${texts}.temperature`)} value={toDegrees(room?.value)} />
      </Gauges>
      <BaseSpacer />
      <LevelSlider
        label={t(`${texts}.temperatureControl`)}
        unit="℃"
        min={5}
        max={35}
        step={0.1}
        level={toDegrees(setPoint.value)}
        disabled={!device?.online || setPoint.busy || typeof setPoint.stored !== 'number'}
        onLevelChange={(degrees) => setPoint.send(fromDegrees(degrees))}
      />
      <View style={styles.modes}>
        {device?.online ? (
          modes.map(({ state, iconName, label }) => (
            <View key={state} style={styles.mode}>
              <DualStateRoundButton
                config={{ iconName, color: Colors.positive }}
                iconSizeMultiplier={0.7}
                value={Boolean(states[state]?.value)}
              >
                {t(`${texts}.${label}`)}
              </DualStateRoundButton>
            </View>
          ))
        ) : (
          <Status>{t('offline')}</Status>
        )}
      </View>
    </DeviceDetails>
  );
}

const styles = StyleSheet.create({
  modes: {
    flexDirection: 'row',
    justifyContent: 'center',
    padding: Metrics.baseMargin,
    paddingTop: Metrics.doubleBaseMargin,
  },
  // Equal widths keep the circles evenly spaced, whatever their captions.
  mode: { width: 96 },
});
