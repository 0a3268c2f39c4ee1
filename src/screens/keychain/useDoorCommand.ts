import type { KeychainLockBody } from '#/core/api/requests';
import { useRequest } from '#/core/store/area/useRequest';
import { useDebouncedCallback } from '#/core/utils/hooks/debounce';
import { showError } from '#/core/utils/snackbar';
import { requestDoorLockAction } from './state';

/** Locks or unlocks a common door, once per burst of taps. */
export function useDoorCommand(externalDeviceId: string, body: KeychainLockBody) {
  const command = useRequest();
  // The user may be on another screen when the command is sent, so do not leave the failure to this one's snackbar.
  return useDebouncedCallback(() =>
    command.send(requestDoorLockAction(externalDeviceId, body), { onError: showError }),
  );
}
