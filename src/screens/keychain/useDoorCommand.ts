import type { KeychainLockBody } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { LocalErrorCode } from '#/core/errors';
import { useRequest } from '#/core/store/area/useRequest';
import { useDebouncedCallback } from '#/core/utils/hooks/debounce';
import { showError } from '#/core/utils/snackbar';
import { requestDoorLockAction } from './state';

/** Locks or unlocks a common door, once per burst of taps. */
export function useDoorCommand(externalDeviceId: string, body: KeychainLockBody) {
  const command = useRequest();
  const send = useDebouncedCallback((pressedAt: number) => {
    // The timer stands still while the phone sleeps. Nobody expects a door to open hours after the press.
    if (Date.now() - pressedAt > EditionConfig.gatewayResponseTimeout)
      return showError(LocalErrorCode.GATEWAY_NO_RESPONSE);
    // The user may be on another screen when the command is sent, so do not leave the failure to this one's snackbar.
    command.send(requestDoorLockAction(externalDeviceId, body), { onError: showError });
  });
  return () => send(Date.now());
}
