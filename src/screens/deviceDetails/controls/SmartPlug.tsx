import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Colors } from '#/components/theme/colors';
import { visible } from '#/components/theme/contrast';
import { type Translate, useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useNow } from '#/core/utils/hooks/time';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { useDevice } from '#/homes/hooks';
import { Gauges } from '../gauges';
import { DeviceDetails } from '../shared/DeviceDetails';
import { autoOffMinutesLeft, consumptionSince } from './plugReadings';

const texts = 'screens.deviceDetails';

function timeLeft(t: Translate, minutesLeft: number) {
  const [hours, minutes] = [Math.floor(minutesLeft / 60), minutesLeft % 60];
  return t(`${texts}.smartPlug.${hours ? 'autoOffTimeLeftInHours' : 'autoOffTimeLeftInMinutes'}`, { hours, minutes });
}

/** A smart plug. The Dovral plug is always on, so it has no switch. */
export function SmartPlug({ route: { name, params } }: ScreenProps<'SmartPlug' | 'SmartPlugDovral'>) {
  const t = useTexts();
  const { formatDate } = useFormats();
  const { id } = params;
  const device = useDevice(id);
  const power = useDeviceCommand<boolean>(id, { feature: 'smartplug', action: 'onoff' });
  const reset = useDeviceCommand(id, { feature: 'smartplug', action: 'consumptionsince', waitForReport: true });
  const now = useNow(10_000);

  const switchable = name === 'SmartPlug';
  const states = device?.features?.smartplug?.states ?? {};
  const { onoff, autooff, demand, summationdelivered } = states;
  const minutesLeft = autoOffMinutesLeft(states, now);
  const since = consumptionSince(device);
  const badge = switchable ? device?.online && Boolean(autooff?.value) && 'auto-off' : 'shield-logo';

  return (
    <DeviceDetails
      id={id}
      badgeComponent={badge && <FontelloIcon name={badge} size={40} color={visible(Colors.deviceAutoOffIcon)} />}
      lastUpdated={switchable ? [onoff?.lastUpdated, demand?.lastUpdated] : demand?.lastUpdated}
    >
      <Gauges offline={!device?.online}>
        {switchable && (
          <Gauges.Switch
            deviceName={device?.displayName}
            label={t(`${texts}.status`)}
            supportingText={minutesLeft ? timeLeft(t, minutesLeft) : undefined}
            value={power.stored}
            pending={power.busy}
            onToggle={power.send}
          />
        )}
        <Gauges.PowerDemand label={t(`${texts}.demand`)} value={demand?.value} />
        <Gauges.PowerConsumption label={t(`${texts}.consumption`)} value={summationdelivered?.value} />
        <Gauges.PowerConsumptionSince
          {...since}
          label={t(`${texts}.consumptionSince.label`, {
            dateTime: since.lastReset ? formatDate(since.lastReset, 'LT L') : '--',
          })}
          pending={reset.busy}
          onLastReset={() => reset.send()}
        />
      </Gauges>
    </DeviceDetails>
  );
}
