import type { ReactNode } from 'react';
import type { UserLocationRole } from '#/core/enums';
import { useAdminPermissions } from '#/homes/permissions';

/** Renders its children for administrators only. `userRole` defaults to the role at the selected home. */
export const AdminPermissions = ({ userRole, children }: { userRole?: UserLocationRole; children: ReactNode }) =>
  useAdminPermissions(userRole) && children;
