import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { useDevice } from '#/homes/hooks';
import { Gauges } from '../gauges';
import { DeviceDetails } from '../shared/DeviceDetails';
import { LevelSlider } from '../shared/LevelSlider';

const features = { LightBulb: 'bulb', Dimmer: 'dimmer' };

/** A bulb or a dimmer. */
export function Light({ route: { name, params } }: ScreenProps<keyof typeof features>) {
  const t = useTexts();
  const { id } = params;
  const feature = features[name];
  const device = useDevice(id);
  const power = useDeviceCommand<boolean>(id, { feature, action: 'onoff' });
  const level = useDeviceCommand<number>(id, { feature, action: 'level' });
  const states = device?.features?.[feature]?.states ?? {};

  return (
    <DeviceDetails id={id} lastUpdated={[states.onoff?.lastUpdated, states.level?.lastUpdated]}>
      <Gauges offline={!device?.online}>
        <Gauges.Switch
          label={t('screens.deviceDetails.status')}
          value={power.stored}
          pending={power.busy}
          onToggle={power.send}
        />
      </Gauges>
      <LevelSlider
        label={t('screens.deviceDetails.dimmer')}
        unit="%"
        level={level.value}
        disabled={!device?.online || level.busy || !states.onoff}
        onLevelChange={level.send}
      />
    </DeviceDetails>
  );
}
