import { UserLocationRole } from '#/core/enums';
import { currentState, useAppSelector } from '#/core/store/rootState';
import { selectRole } from './selectors';

const admins: readonly (UserLocationRole | undefined)[] = [
  UserLocationRole.Owner,
  UserLocationRole.Admin,
  UserLocationRole.Technician,
];

export const isAdminRole = (role?: UserLocationRole) => admins.includes(role);

/** Does a role, or the user's own at the selected home, give administrator's rights? For sagas and functions. */
export function checkAdminPermissions(role?: UserLocationRole) {
  const state = currentState();
  return state !== undefined && isAdminRole(role ?? selectRole(state));
}

/** Hook form of `checkAdminPermissions`; re-renders when the role changes. */
export const useAdminPermissions = (role?: UserLocationRole) =>
  useAppSelector((state) => isAdminRole(role ?? selectRole(state)));
