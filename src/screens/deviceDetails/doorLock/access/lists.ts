import type { DeviceAccessMethodType } from '#/core/enums';
import { type DoorLockUser, isGuest } from '../state/users';

/** In the order in which they are shown. Other access types have no badge. */
const badges = [
  { key: 'finger', icon: 'fingerprint' },
  { key: 'tag', icon: 'door-tag' },
  { key: 'pin', icon: 'door-code' },
] as const;
export const badgesOf = (accessTypes: readonly DeviceAccessMethodType[]) =>
  badges.filter(({ key }) => accessTypes.includes(key));

export const guestsWithAccess = (users: DoorLockUser[]) =>
  users.filter((user) => isGuest(user) && user.accessTypes.length > 0);
