import { Avatar } from '#/components/Avatar';
import { List, type ListItemProps } from '#/components/List';
import type { LocationUser } from '#/core/api/requests';
import { UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { rolesMessages } from '#/core/utils/rolesMessages';

/** A user or an invitation, with avatar, address and role. A technician is shown without a name. */
export function UserRow({ user, ...row }: ListItemProps & { user: LocationUser }) {
  const t = useTexts();
  const { role, firstName, lastName, email } = user;
  const roleKey = rolesMessages[role];
  const roleLabel = roleKey && t(roleKey);
  const name = [firstName, lastName].filter(Boolean).join(' ') || email;
  return (
    <List.Item
      supportingVisualComponent={<Avatar size={40} firstName={firstName || email} lastName={lastName} />}
      primaryText={role === UserLocationRole.Technician ? roleLabel : name}
      secondaryText={email}
      infoText={roleLabel}
      {...row}
    />
  );
}
