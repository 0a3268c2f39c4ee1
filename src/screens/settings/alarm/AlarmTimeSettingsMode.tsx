/*
 * Edits the exit and entry times of one alarm profile, along with the sound time that belongs to
 * each delay. The profile comes from the route and selects the stored times, which fill the form;
 * `timesBody` turns the edited times into the request for that profile. The `delays` table
 * produces the pairs of pickers, and `invalidDelays` produces the warnings and blocks saving.
 */
import { Fragment } from 'react';
import { Divider } from '#/components/Divider';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { alarmProfileKey, type ExitEntryTimes } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useCertifiedModeActive } from '#/homes/hooks';
import { WarningLine } from '../WarningLine';
import { AlarmTimeMainBody } from './AlarmTimeMainBody';
import { delays, invalidDelays, profileTitle, timesBody } from './profiles';
import { useExitEntryForm, useExitEntrySettings } from './useExitEntryForm';

const texts = 'screens.settings.alarmTimeSettings';

export function AlarmTimeSettingsMode({ route }: ScreenProps<'AlarmTimeSettingsMode'>) {
  const t = useTexts();
  const { profile } = route.params;
  // Undefined while there are no settings for the profile. The form then starts from an empty
  // object, and both the pickers and the save button are disabled.
  const stored = useExitEntrySettings()?.[alarmProfileKey[profile]];
  // Certified mode lowers the upper limit, which feeds both the choices and the range shown in the
  // description.
  const maxSeconds = useCertifiedModeActive() ? 45 : 120;
  const { form, frame } = useExitEntryForm<ExitEntryTimes>(stored ?? {}, (times) => timesBody(profile, times));
  // Computed from the current form values on each render, so a warning comes and goes as the user
  // picks.
  const invalid = invalidDelays(form.values);

  const unit = t('screens.dashboard.widgets.alarm.seconds');
  // Zero is a choice too, hence the extra element: a maximum of 45 gives 46 entries, 0 to 45. The
  // entry for 0 gets a label of its own, saying that there is just the verification sound.
  const choices = Array.from({ length: maxSeconds + 1 }, (_, value) => ({
    value,
    label: value ? `${value} ${unit}` : `0 ${unit} (${t('screens.dashboard.widgets.alarm.verificationSoundOnly')})`,
  }));
  const picker = { data: choices, disabled: !stored };

  return (
    <FullScreen {...frame}>
      <FullScreen.Header title={t(profileTitle(profile))} />
      <FullScreen.Body noPadding>
        <AlarmTimeMainBody descriptionText={t(`${texts}.description`)} minSeconds={0} maxSeconds={maxSeconds} />
        <Divider />
        {delays.map(({ time, soundTime, label }) => (
          <Fragment key={time}>
            <Menu.PickerItem label={t(`${texts}.${label}`)} {...picker} {...form.field(time)} />
            <Menu.PickerItem label={t(`${texts}.${label}Sound`)} {...picker} {...form.field(soundTime)} />
          </Fragment>
        ))}
        {invalid.map(({ label }) => (
          <WarningLine key={label}>
            {t(`${texts}.validation`, { lowerValue: t(`${texts}.${label}`), higherValue: t(`${texts}.${label}Sound`) })}
          </WarningLine>
        ))}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} disabled={!stored || invalid.length > 0} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
