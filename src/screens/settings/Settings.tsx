import { FrontLayer } from '#/components/FrontLayer';
import { Menu } from '#/components/Menu';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbarMessage } from '#/core/utils/hooks/useSnackbarMessage';
import { systemAlert } from '#/platform/alert';
import { clearAuthError, logout } from '#/screens/login/auth';

/** A placeholder for the settings menu, with only its sign-out entry. */
export function Settings() {
  const t = useTexts();
  const signOut = useRequest();
  const error = useAppSelector(({ auth }) => auth.error);
  const { message, clearMessage } = useSnackbarMessage([{ error, action: clearAuthError() }]);

  const confirmSignOut = () =>
    systemAlert({
      title: t('logoutAlert.title'),
      message: t('logoutAlert.message'),
      buttons: [
        { text: t('no'), style: 'cancel' },
        { text: t('yes'), style: 'destructive', onPress: () => signOut.send(logout()) },
      ],
    });

  return (
    <FrontLayer snackbar={message} onSnackbarDismiss={clearMessage}>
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
