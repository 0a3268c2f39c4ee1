import { useState } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SectionInfo } from '#/components/SectionInfo';
import { hoursAndMinutes } from '#/components/TimePicker/times';
import { EditionConfig } from '#/core/config';
import { type Translate, useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { stateValue } from '#/core/utils/devices';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { cancelDeviceAutoOff, scheduleDeviceAutoOff } from '#/homes/devices/commands';
import { deviceErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';

const texts = 'deviceAutoOffTimer';

function formatDelay(delay: unknown, t: Translate) {
  if (typeof delay !== 'number') return t('timePicker.activationSwitchLabel');
  const time = hoursAndMinutes(delay);
  return t(time.hours >= 1 ? `${texts}.timeValueInHours` : `${texts}.timeValueInMinutes`, time);
}

/** A plug's auto-off timer. */
export function Automation({ route }: ScreenProps<'Advanced'>) {
  const t = useTexts();
  const { id } = route.params!;
  const device = useDevice(id);
  const delay = stateValue(device, 'smartplug', 'autooff');
  const isRunning = Boolean(device?.online && delay);
  // Not derived from the device: the switch is turned on before there is a delay to report.
  const [isTimerActive, setTimerActive] = useState(isRunning);
  const schedule = useRequest();
  const cancellation = useRequest();
  /** The plug reports a new timer late, and may have set one whose response was lost. */
  const mayRun = delay || schedule.done || schedule.error !== null;
  const snackbar = useSnackbar([deviceErrors]);

  async function handleSwitchChange(active: boolean) {
    setTimerActive(active);
    if (active || !mayRun) return;
    const { done } = await cancellation.sendAsync(cancelDeviceAutoOff(id));
    if (!done) setTimerActive(true);
  }
  const handleTimerValueChange = (_name: unknown, minutes: number) => schedule.send(scheduleDeviceAutoOff(id, minutes));

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding>
        <Menu.Section
          title={t(`${texts}.menuTitle`)}
          rightComponent={
            <SectionInfo title={t(`${texts}.information.title`)}>
              <InfoSection description={t(`${texts}.information.content`)} />
            </SectionInfo>
          }
        >
          <Menu.SwitchItem
            label={t(`${texts}.timerActiveSwitchLabel`)}
            value={isTimerActive}
            disabled={!device?.online || schedule.busy || cancellation.busy}
            onChange={handleSwitchChange}
          />
          <Menu.DurationPickerItem
            name="timer"
            label={t(`${texts}.timerLabel`)}
            secondaryText={t(`${texts}.timerSecondaryLabel`, hoursAndMinutes(EditionConfig.deviceAutoOffTimerMaxDelay))}
            max={EditionConfig.deviceAutoOffTimerMaxDelay}
            disabled={!isTimerActive || !device}
            activeLabel={isRunning ? formatDelay(delay, t) : t(`${texts}.setAutoOff`)}
            onDateChange={handleTimerValueChange}
          />
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}
