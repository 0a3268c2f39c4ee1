import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { useDevice } from '#/homes/hooks';
import { Gauges } from '../gauges';
import { DeviceDetails } from '../shared/DeviceDetails';
import { HeatingPanelSystemMode } from '../shared/heating';
import { LevelSlider } from '../shared/LevelSlider';

const { ON, OFF } = HeatingPanelSystemMode;
const texts = 'screens.deviceDetails';

export function NamronHeatingPanel({ route }: ScreenProps<'NamronHeatingPanel'>) {
  const t = useTexts();
  const { id } = route.params;
  const device = useDevice(id);
  const mode = useDeviceCommand<number>(id, { feature: 'thermostat', action: 'SystemMode' });
  const setPoint = useDeviceCommand<number>(id, { feature: 'thermostat', action: 'OccupiedHeatingSetpoint' });
  const { LocalTemperature, OccupiedHeatingSetpoint, SystemMode } = device?.features?.thermostat?.states ?? {};
  const times = [LocalTemperature, OccupiedHeatingSetpoint, SystemMode].map((state) => state?.lastUpdated);

  return (
    <DeviceDetails id={id} lastUpdated={times}>
      <Gauges offline={!device?.online}>
        <Gauges.Switch
          label={t(`${texts}.status`)}
          value={mode.stored === ON}
          pending={mode.busy}
          onToggle={(on) => mode.send(on ? ON : OFF)}
        />
        <Gauges.Temperature label={t(`${texts}.temperature`)} value={LocalTemperature?.value} />
      </Gauges>
      <LevelSlider
        label={t(`${texts}.namronHeatingPanel`)}
        unit="℃"
        min={5}
        max={35}
        level={setPoint.value}
        disabled={!device?.online || setPoint.busy || mode.stored === OFF}
        onLevelChange={setPoint.send}
      />
    </DeviceDetails>
  );
}
