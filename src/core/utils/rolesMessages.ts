import { UserLocationRole } from '#/core/enums';
import type { TextKey } from '#/core/i18n';

/** Text key of each role's label. `AmsUser` has none. */
export const rolesMessages = {
  [UserLocationRole.Technician]: 'roles.technician',
  [UserLocationRole.Owner]: 'roles.owner',
  [UserLocationRole.Admin]: 'roles.admin',
  [UserLocationRole.User]: 'roles.user',
  [UserLocationRole.GuestUser]: 'roles.guest',
  [UserLocationRole.ApartmentOwner]: 'roles.apartmentOwner',
  [UserLocationRole.ApartmentResident]: 'roles.apartmentResident',
  [UserLocationRole.SuperUser]: 'roles.superUser',
  [UserLocationRole.AmsUser]: undefined,
} as const satisfies Record<UserLocationRole, TextKey | undefined>;
