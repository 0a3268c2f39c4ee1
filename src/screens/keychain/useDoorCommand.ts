import type { KeychainLockBody } from '#/core/api/requests';
import { useRequest } from '#/core/store/area/useRequest';
import { useDebouncedCallback } from '#/core/utils/hooks/debounce';
import { requestDoorLockAction } from './state';

/** Locks or unlocks a common door, once per burst of taps. */
export function useDoorCommand(externalDeviceId: string, body: KeychainLockBody) {
  const command = useRequest();
  return useDebouncedCallback(() => command.send(requestDoorLockAction(externalDeviceId, body)));
}
