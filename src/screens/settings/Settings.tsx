/*
 * Shows a settings page with one entry that signs the user out after a confirmation.
 * `confirmSignOut` waits for the dialog's answer and then sends `logout` through a request whose
 * `busy` flag drives the entry's loader. A failure stored in the auth state reaches the user
 * through the snackbar.
 */
import { FrontLayer } from '#/components/FrontLayer';
import { Menu } from '#/components/Menu';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { confirmAction } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { clearAuthError, logout } from '#/screens/login/auth';

/** A placeholder for the settings menu, with only its sign-out entry. */
export function Settings() {
  const t = useTexts();
  const signOut = useRequest();
  const snackbar = useSnackbar([{ select: ({ auth }) => auth.error, clear: clearAuthError }]);

  async function confirmSignOut() {
    const question = { title: t('logoutAlert.title'), message: t('logoutAlert.message') };
    // Any falsy answer from the dialog ends here, and nothing is sent.
    if (await confirmAction({ ...question, confirmLabel: 'yes', cancelLabel: 'no' })) signOut.send(logout());
  }

  return (
    <FrontLayer {...snackbar}>
      <FrontLayer.Header title={t('bottomNavigation.settings')} />
      <FrontLayer.Body noPadding>
        <Menu.Item
          testID="logout"
          label={t('screens.settings.menu.logout')}
          destructive
          loading={signOut.busy}
          onPress={confirmSignOut}
        />
      </FrontLayer.Body>
    </FrontLayer>
  );
}
