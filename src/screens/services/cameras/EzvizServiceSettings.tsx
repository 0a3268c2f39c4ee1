import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { confirmYesNo } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { disconnectEzvizService } from '#/homes/cameras';
import { selectRootId } from '#/homes/selectors';

const texts = 'screens.services.ezviz.settings';

export function EzvizServiceSettings() {
  const t = useTexts();
  const homeId = useAppSelector(selectRootId);
  const signOut = useRequest();
  const snackbar = useSnackbar();
  // Leaving would lead back to a camera list that the sign-out is about to empty.
  useLeaveGuard(false, { blocked: signOut.busy });

  async function confirmSignOut() {
    if (!(await confirmYesNo(`${texts}.logOutAlert.title`, `${texts}.logOutAlert.message`)) || !homeId) return;
    signOut.send(disconnectEzvizService(homeId), {
      onDone: () => NavigationService.navigate('Dashboard'),
      onError: showError,
    });
  }

  return (
    <FullScreen {...snackbar} loading={signOut.busy}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body>
        <Button mode="outlined" backgroundColor={Colors.negative} onPress={confirmSignOut}>
          {t(`${texts}.logOutButtonLabel`)}
        </Button>
      </FullScreen.Body>
    </FullScreen>
  );
}
