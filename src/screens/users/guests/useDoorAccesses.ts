import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { useRequest } from '#/core/store/area/useRequest';
import { currentState } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { entryById } from '#/core/utils/records';
import { deviceIsDoorlock } from '#/Devices/catalog';
import { fetchGuestUserDoorAccesses } from '#/homes/guests';
import type { GuestUser, HomeRecord } from '#/homes/records';
import { showUnspecifiedDoorLocksOfflineDialog } from '../dialogs';

/** Whether every lock that the guest can open is online. If the accesses are not `known`, that may be any lock. */
function guestLocksOnline({ devices, guestAccess }: HomeRecord, guestId: string, known: boolean) {
  if (!known) return devices.every(({ modelId, online }) => online || !deviceIsDoorlock(modelId));
  const accesses = entryById(guestAccess.users, guestId)?.doorAccesses ?? [];
  return accesses.every(({ deviceId }) => entryById(devices, deviceId)?.online);
}

/** Loads a guest's door accesses, which the list of guests lacks. Waits for the guest: they are stored in its record. */
export function useDoorAccesses(guest: GuestUser | undefined, locationId: string) {
  const id = guest?.id ?? '';
  const load = useLoadOnFocus(id && fetchGuestUserDoorAccesses(locationId, id), { once: true });
  const retry = useRequest();
  const isFocused = useFocusCheck();
  const loaded = load.done || retry.done;

  /** Call before a change that must reach the guest's locks. Shows the offline dialog if it cannot. */
  async function checkLocksOnline() {
    const known = loaded || (await retry.sendAsync(fetchGuestUserDoorAccesses(locationId, id))).done;
    const home = currentState()?.homes.locations[locationId];
    if (!home || !isFocused()) return false;
    const online = guestLocksOnline(home, id, known);
    if (!online) showUnspecifiedDoorLocksOfflineDialog();
    return online;
  }

  return {
    hasDoorAccess: Boolean(guest?.doorAccesses.length || (!loaded && guest?.hasDoorlockAccess)),
    checking: retry.busy,
    checkLocksOnline,
  };
}
