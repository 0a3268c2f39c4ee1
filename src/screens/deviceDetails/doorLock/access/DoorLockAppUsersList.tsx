import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { RefreshControl } from '#/components/RefreshControl';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { useHeldLock } from '../hooks';
import type { LockParams } from '../routes';
import { fetchUsers, isGuest, lockScreenErrors } from '../state';
import { UserListItem } from './UserListItem';

export function DoorLockAppUsersList({ route }: ScreenProps<'DoorLockAppUsers'>) {
  const { id, rootLocationId } = route.params as LockParams;
  useHeldLock(id);
  const load = useLoadOnFocus(fetchUsers(rootLocationId), { subject: id });
  const users = useAppSelector(({ doorLock }) => doorLock.users).filter((user) => !isGuest(user));
  const currentUserId = useAppSelector(({ user }) => user.data.id);
  const gatewayPending = useAppSelector(({ doorLock }) => doorLock.gatewayEvent.pending);
  const snackbar = useSnackbar([lockScreenErrors]);

  const open = (userId: string) => NavigationService.navigate('ManageUserAccess', { id, rootLocationId, userId });
  return (
    <FullScreen {...snackbar} loading={load.loading} gatewayPending={gatewayPending}>
      <FullScreen.Body noPadding refreshControl={<RefreshControl {...load.refreshControl} />}>
        <List showDividers>
          {users.map((user) => (
            <UserListItem key={user.id} user={user} isCurrentUser={user.id === currentUserId} onPress={open} />
          ))}
        </List>
      </FullScreen.Body>
    </FullScreen>
  );
}
