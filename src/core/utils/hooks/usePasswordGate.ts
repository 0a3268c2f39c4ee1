import { useRef, useState } from 'react';
import { getErrorCode, LocalErrorCode } from '#/core/errors';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { useAppSelector } from '#/core/store/rootState';
import { type PasswordInputOptions, PasswordInputService } from '../dialogs';
import { isWrongPassword, validateUserPassword } from '../passwords';
import { showError } from '../snackbar';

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
  const isFocused = useFocusCheck();
  const checking = useRef(false);

  /** `onPassed` is called only if this screen is still focused when the check ends. */
  function open(texts: Pick<PasswordInputOptions, 'title' | 'description'>, onPassed: (password: string) => void) {
    if (checking.current) return;
    async function check(password: string) {
      if (checking.current) return;
      checking.current = true;
      setBusy(true);
      const error = await validateUserPassword(email, password).then(
        () => null,
        (reason) => (isWrongPassword(reason) ? LocalErrorCode.WRONG_PASSWORD : getErrorCode(reason)),
      );
      checking.current = false;
      setBusy(false);
      if (!isFocused()) return;
      if (error === null) onPassed(password);
      else showError(error);
    }
    PasswordInputService.show({ ...texts, onSubmit: check });
  }
  return { busy, open };
}
