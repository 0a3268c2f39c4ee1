// Who may do what to a home's users and invitations.

import { type Call, reject } from '../router';
import type { Home } from '../state/state';
import { roleIn } from './lookup';

const admins = ['OWNER', 'TECHNICIAN', 'ADMIN'];
const removable = ['ADMIN', 'USER', 'APARTMENT_OWNER', 'APARTMENT_RESIDENT'];

/** `by`: the roles that may do it to anybody whose role is in `to`. */
const rights = {
  manageTag: { by: admins, to: ['OWNER', 'ADMIN', 'USER', 'GUEST_USER'] },
  changeRole: { by: admins, to: ['ADMIN', 'USER'] },
  remove: { by: admins, to: [...removable, 'GUEST_USER'] },
  invite: { by: admins, to: [...removable, 'OWNER', 'TECHNICIAN'] },
  revoke: { by: admins, to: removable },
  editInvitation: { by: ['TECHNICIAN'], to: ['OWNER'] },
};

/** A user or an invitation. Without a role it is a guest. */
type Target = { id?: string; role?: string; apartmentResidentOwner?: unknown };

/** Rejects unless the caller's role allows it. Users may also leave, and apartment owners manage their own residents. */
export function requireRight({ user }: Pick<Call, 'user'>, home: Home, right: keyof typeof rights, target: Target) {
  const { by, to } = rights[right];
  const role = roleIn(home, user.id) ?? '';
  const leaves = right === 'remove' && target.id === user.id && role !== 'APARTMENT_RESIDENT';
  const ownResident = role === 'APARTMENT_OWNER' && target.apartmentResidentOwner === user.id;
  if (to.includes(target.role ?? 'GUEST_USER') && (by.includes(role) || leaves || ownResident)) return;
  reject(1001, `the role ${role} lacks the right "${right}"`, undefined, 403);
}
