/*
 * Builds the tap handler for the ARC entry, which takes one of three routes depending on
 * membership and role. A non-member sends `startInstallation` and goes on in `openSignUp`; a
 * member who is no technician enters a password, which `checkPassword` hands to `fetchArc`; a
 * technician goes to the ARC screen at once. The request callbacks run later, so both first check
 * that the selected home is still the one captured at render.
 */
import { useDispatch } from 'react-redux';
import { ArcServiceLevel } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { currentState, useAppSelector } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { PasswordInputService } from '#/core/utils/dialogs';
import { selectRootId } from '#/homes/selectors';
import { systemAlert } from '#/platform/alert';
import { resumeWithArc } from '#/screens/installation/flow';
import { forgetMembership } from '../arc/state/areas';
import { fetchArc } from '../arc/state/membership';
import { startInstallation } from '../arc/state/signUp';

const texts = 'screens.services.list';

/** A tap on the alarm centre's entry: opens the sign-up, or the membership behind the account's password. */
export function useOpenArc(isMember: boolean) {
  const t = useTexts();
  const dispatch = useDispatch();
  const request = useRequest();
  const homeId = useAppSelector(selectRootId);
  const isTechnician = useAppSelector(selectIsTechnician);

  /** The back layer can switch homes while the list stays focused. */
  function isSameHome() {
    // Reads the store at call time, since `homeId` belongs to the render that made this closure
    // and would not show a later switch.
    const root = currentState();
    return root && selectRootId(root) === homeId;
  }

  function openSignUp(level: ArcServiceLevel) {
    if (!isSameHome()) return;
    if (level === ArcServiceLevel.NOT_AVAILABLE)
      systemAlert({
        title: t(`${texts}.arcNotAvailableAlertTitle`),
        message: t(`${texts}.arcNotAvailableAlertMessage`),
      });
    else resumeWithArc();
  }
  function openMembership() {
    if (isSameHome()) NavigationService.navigate('ARC');
  }

  function checkPassword(password: string) {
    // The dialog's return key also submits an empty field.
    if (password) request.send(fetchArc(password), openMembership);
  }

  return () => {
    if (!isMember) return request.send(startInstallation(), openSignUp);
    if (!isTechnician) return PasswordInputService.show({ onSubmit: checkPassword });
    // A technician gives no password, so `fetchArc` gets no argument. It is dispatched rather than
    // sent through `request`, and the screen opens without waiting for the result.
    dispatch(forgetMembership());
    dispatch(fetchArc());
    openMembership();
  };
}
