import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { alarmProfileKey } from '#/core/api/requests';
import { SirenSettings } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useCertifiedModeActive } from '#/homes/hooks';
import { ProfileRows } from './ProfileRows';
import { sirenLevels } from './profiles';
import { useExitEntryForm, useExitEntrySettings } from './useExitEntryForm';

const texts = 'screens.settings.systemSoundSettings';
const burglarAlarmLevels = sirenLevels.filter(({ value }) => value !== SirenSettings.Off);

export function SystemSound() {
  const t = useTexts();
  const settings = useExitEntrySettings();
  const certified = useCertifiedModeActive();
  const stored = settings?.sirenLevelAlarm;
  const { form, frame } = useExitEntryForm({ sirenLevelAlarm: stored }, (body) => body, 'never');
  // The choice outlives a change made elsewhere, so it is compared with the current level, not the starting point.
  const chosen = form.values.sirenLevelAlarm ?? stored;

  return (
    <FullScreen {...frame}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <Menu.Section
          title={t(`${texts}.alarmModeSection.title`).toUpperCase()}
          description={t(`${texts}.alarmModeSection.description`)}
        >
          <ProfileRows
            labelOf={(profile) => `${texts}.${alarmProfileKey[profile]}`}
            onPress={({ sirenProfile, alarmProfile }) =>
              NavigationService.navigate('SoundProfile', { sirenProfile, alarmProfile })
            }
          />
        </Menu.Section>
        {!certified && (
          <Menu.Section
            title={t(`${texts}.sirenLevelSection.title`).toUpperCase()}
            description={t(`${texts}.sirenLevelSection.description`)}
          >
            <Menu.PickerItem
              label={t(`${texts}.sirenSoundSettings`)}
              data={burglarAlarmLevels.map(({ value, label }) => ({ value, label: t(label) }))}
              disabled={!settings}
              {...form.field('sirenLevelAlarm')}
              value={chosen}
            />
          </Menu.Section>
        )}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={{ ...form, dirty: chosen !== stored }} disabled={certified || !settings} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
