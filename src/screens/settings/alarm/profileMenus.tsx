import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { type TextKey, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { homeErrors } from '#/homes/errorSources';
import { exitEntrySettingsErrors } from '../state/exitEntrySettings';
import { AlarmTimeMainBody } from './AlarmTimeMainBody';
import { ProfileRows } from './ProfileRows';
import type { Profile } from './profiles';

type Props = { title: TextKey; description: TextKey; onPress: (profile: Profile) => void };

function ProfileMenu({ title, description, onPress }: Props) {
  const t = useTexts();
  // A change may fail after the user has come back here.
  const snackbar = useSnackbar([exitEntrySettingsErrors, homeErrors]);
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(title)} />
      <FullScreen.Body noPadding>
        <AlarmTimeMainBody descriptionText={t(description)} />
        <Menu.Section>
          <ProfileRows onPress={onPress} />
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}

export const AlarmProfilesScreen = () => (
  <ProfileMenu
    title="screens.settings.alarmProfilesSettings.screenTitle"
    description="screens.settings.alarmProfilesSettings.informationText"
    onPress={({ alarmProfile }) => NavigationService.navigate('DevicesMode', { alarmProfile })}
  />
);

export const AlarmTimeSettings = () => (
  <ProfileMenu
    title="screens.settings.alarmTimeSettings.screenTitle"
    description="screens.settings.alarmTimeSettings.description"
    onPress={({ alarmProfile }) => NavigationService.navigate('AlarmTimeSettingsMode', { profile: alarmProfile })}
  />
);
