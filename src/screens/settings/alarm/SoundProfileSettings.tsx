import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { alarmProfileKey } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { profileTitle, sirenLevels, soundsBody } from './profiles';
import { useExitEntryForm, useExitEntrySettings } from './useExitEntryForm';

const texts = 'screens.settings.systemSoundSettings';

export function SoundProfileSettings({ route }: ScreenProps<'SoundProfile'>) {
  const t = useTexts();
  const { alarmProfile, sirenProfile } = route.params;
  const settings = useExitEntrySettings();
  const { form, frame } = useExitEntryForm(
    {
      squawkLevel: settings?.[alarmProfileKey[alarmProfile]]?.squawkLevel,
      sirenLevel: settings?.[alarmProfileKey[sirenProfile]],
    },
    (levels) => soundsBody(route.params, levels),
  );
  const picker = {
    data: sirenLevels.map(({ value, label }) => ({ value, label: t(label) })),
    disabled: !settings,
  };

  return (
    <FullScreen {...frame}>
      <FullScreen.Header title={t(profileTitle(alarmProfile))} />
      <FullScreen.Body noPadding>
        <Menu.Section>
          <Menu.PickerItem
            label={t(`${texts}.pickerItemSquawkLevelLabel`)}
            {...picker}
            {...form.field('squawkLevel')}
          />
          <Menu.PickerItem label={t(`${texts}.pickerItemSirenLevelLabel`)} {...picker} {...form.field('sirenLevel')} />
        </Menu.Section>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} disabled={!settings} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
