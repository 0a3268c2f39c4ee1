import type { ReactNode } from 'react';
import type { UserLocationRole } from '#/core/enums';
import { useAdminPermissions } from '#/homes/permissions';

/** Shows its content to administrators only: by the given role, else by the user's at the selected home. */
export const AdminPermissions = ({ userRole, children }: { userRole?: UserLocationRole; children: ReactNode }) =>
  useAdminPermissions(userRole) && children;
