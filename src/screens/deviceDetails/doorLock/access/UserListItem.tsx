import { Avatar } from '#/components/Avatar';
import { List, type ListItemProps } from '#/components/List';
import { UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { rolesMessages } from '#/core/utils/rolesMessages';
import type { DoorLockUser } from '../state';
import { badgesOf } from './lists';

type UserListItemProps = ListItemProps & { user: DoorLockUser; isCurrentUser?: boolean };

/** A user with the badges of their accesses. `onPress` receives the user's id. */
export function UserListItem({ user, isCurrentUser = false, ...row }: UserListItemProps) {
  const t = useTexts();
  const { id, role, firstName, lastName, email, accessTypes, partOfAlarmSystem } = user;
  const roleKey = role && rolesMessages[role];
  const roleLabel = roleKey && t(roleKey);
  const fullName = firstName && lastName ? `${firstName} ${lastName}` : user.name;
  const name = role === UserLocationRole.Technician ? roleLabel : fullName;
  const disarms = { key: 'access-disarms', text: t('screens.settings.usersManagement.accessDisarmsBadge') };
  return (
    <List.Item
      itemKey={id}
      primaryText={name || email}
      secondaryText={name ? email : undefined}
      metaText={isCurrentUser ? t('screens.settings.usersManagement.currentUserLabel') : undefined}
      infoText={roleLabel}
      badges={badgesOf(accessTypes)}
      labels={partOfAlarmSystem ? [disarms] : []}
      supportingVisualComponent={<Avatar size={40} firstName={name || email} lastName={lastName} />}
      {...row}
    />
  );
}
// `List` draws its dividers between children of this name.
UserListItem.displayName = 'ListItem';
