import { useRef, useState } from 'react';
import { getErrorCode, LocalErrorCode } from '#/core/errors';
import { useAppSelector } from '#/core/store/rootState';
import { type PasswordInputOptions, PasswordInputService } from '../dialogs';
import { isWrongPassword, validateUserPassword } from '../passwords';
import { showError } from '../snackbar';
import { whileCurrent } from '../subject';

/**
 * Asks for the account's password before a sensitive step. A failed check shows in the screen's snackbar.
 *
 *   const gate = usePasswordGate();
 *   <FullScreen {...snackbar} loading={gate.busy}>
 *   gate.open({ title, description }, () => NavigationService.navigate('GuestUsers'));
 */
export function usePasswordGate() {
  const email = useAppSelector(({ user }) => user.data.email);
  const [busy, setBusy] = useState(false);
  const checking = useRef(false);

  /** `onPassed` is called only if the check ends on the same screen and home. */
  function open(texts: Pick<PasswordInputOptions, 'title' | 'description'>, onPassed: (password: string) => void) {
    if (checking.current) return;
    async function check(password: string) {
      if (checking.current) return;
      checking.current = true;
      setBusy(true);
      const error = await whileCurrent(() =>
        validateUserPassword(email, password).then(
          () => null,
          (reason) => (isWrongPassword(reason) ? LocalErrorCode.WRONG_PASSWORD : getErrorCode(reason)),
        ),
      );
      checking.current = false;
      setBusy(false);
      if (error === null) onPassed(password);
      else if (error !== undefined) showError(error);
    }
    PasswordInputService.show({ ...texts, onSubmit: check });
  }
  return { busy, open };
}
