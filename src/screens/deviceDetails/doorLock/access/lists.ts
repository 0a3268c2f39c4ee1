import type { DeviceAccessMethodType } from '#/core/enums';
import { hasFeature } from '../hooks';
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

/** `name` is the part of the text keys; `scan` is the scanner's method for a kind that is enrolled at the lock. */
const accessKinds = [
  { type: 'pin', name: 'DoorCode', title: 'doorCodeSectionTitle', scan: null },
  { type: 'tag', name: 'KeyTag', title: 'keyTagSectionTitle', scan: 'keyTag' },
  { type: 'finger', name: 'Fingerprint', title: 'fingerprintSectionTitle', scan: 'fingerprint' },
] as const;
export type AccessKind = (typeof accessKinds)[number];

/** The accesses that can be created and deleted on a lock model. */
export const accessKindsOf = (modelId: string | undefined) =>
  accessKinds.filter(({ scan }) => !scan || hasFeature(modelId, `${scan}Access`));
