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

const endOf = ({ validTo }: { validTo?: string }) => Date.parse(validTo ?? '');
/** The guests whose validity has not ended, the one who expires first on top. */
export const unexpired = <Guest extends { validTo?: string }>(guests: Guest[], now: number) =>
  guests.filter((guest) => endOf(guest) > now).sort((a, b) => endOf(a) - endOf(b));
