import { UpdateGuestUserAccessStatus } from '#/core/enums';
import { RemoteErrorCode } from '#/core/errors';
import { currentState, useAppSelector } from '#/core/store/rootState';
import { entryById } from '#/core/utils/records';
import { guestUsersErrors } from '#/homes/errorSources';
import type { GuestUser } from '#/homes/records';
import { selectRootId } from '#/homes/selectors';
import { showGatewayOfflineDialog } from '../dialogs';

export const texts = 'screens.settings.guestUserDetails';

/** Without the error of deleting a lock's master code, which the door-access screen shows in an alert. */
export const guestErrors = { ...guestUsersErrors, blacklist: [RemoteErrorCode.CANT_DELETE_MASTER_CODE] };

/** A guest and their home: the one that the route names, else the selected one. */
export function useGuest(id: string, routeLocationId: string | undefined) {
  const locationId = useAppSelector((root) => routeLocationId || selectRootId(root)) ?? '';
  const guest = useAppSelector(({ homes }) => entryById(homes.locations[locationId]?.guestAccess.users, id));
  return { guest, locationId };
}

/** Call before a write. Shows the offline dialog and returns false unless the home's gateway is online. */
export function checkGatewayOnline(locationId: string) {
  const online = currentState()?.homes.locations[locationId]?.gateway?.online === true;
  if (!online) showGatewayOfflineDialog();
  return online;
}

/** The guest's period has not reached all locks. */
export const hasUpdateTrouble = (guest: GuestUser | undefined) =>
  guest?.updateStatus === UpdateGuestUserAccessStatus.ErrorUpdatingDoorlockAccess ||
  guest?.updateStatus === UpdateGuestUserAccessStatus.PendingUpdatingDoorlockAccess;
