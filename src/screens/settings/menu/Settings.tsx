import { FrontLayer } from '#/components/FrontLayer';
import { Menu } from '#/components/Menu';
import { EditionConfig } from '#/core/config';
import { pages } from '#/core/config/buildSettings';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { confirmYesNo } from '#/core/utils/dialogs';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { usePasswordGate } from '#/core/utils/hooks/usePasswordGate';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { openLink } from '#/core/utils/openLink';
import { catalogEntries } from '#/Devices/catalog';
import { startNewInstallation } from '#/screens/installation/flow';
import { authErrors, logout } from '#/screens/login/state/auth';
import { arcErrors } from '#/screens/services/arc/state/areas';
import { menuSections, selectMenuState } from './sections';

const texts = 'screens.settings.menu';
const edition = { ...EditionConfig, hasDoorCodeLocks: catalogEntries().some(([, model]) => model.codeToUnlock) };
const showGuestUsers = () => NavigationService.navigate('GuestUsersList');

export function Settings() {
  const t = useTexts();
  const state = useShallowEqualSelector(selectMenuState);
  const signOut = useRequest();
  const gate = usePasswordGate();
  const snackbar = useSnackbar([authErrors, arcErrors]);

  async function confirmSignOut() {
    if (await confirmYesNo('logoutAlert.title', 'logoutAlert.message', { subject: 'session' })) signOut.send(logout());
  }
  const askForPassword = () =>
    gate.open(
      { title: t(`${texts}.passwordInput.title`), description: t(`${texts}.passwordInput.description`) },
      showGuestUsers,
    );
  const sections = menuSections(state, edition, {
    navigate: NavigationService.navigate,
    signOut: confirmSignOut,
    openGuestUsers: EditionConfig.userListPasswordVerificationEnabled ? askForPassword : showGuestUsers,
    addLocation: startNewInstallation,
    inviteFriends: () => openLink(pages.inviteFriends),
  });

  return (
    <FrontLayer {...snackbar} loading={gate.busy}>
      <FrontLayer.Header title={t(`${texts}.header`)} alwaysShowDivider />
      <FrontLayer.Body noPadding>
        {sections.map((section) => (
          <Menu.Section key={section.key} title={t(`${texts}.${section.key}`)}>
            {section.items.map(({ key, label, onPress, disabled, destructive }) => (
              <Menu.Item
                key={key}
                testID={key}
                label={t(`${texts}.${label}`)}
                onPress={() => onPress()}
                disabled={disabled}
                destructive={destructive}
                withArrow={!destructive}
                loading={key === 'logout' && signOut.busy}
              />
            ))}
          </Menu.Section>
        ))}
      </FrontLayer.Body>
    </FrontLayer>
  );
}
