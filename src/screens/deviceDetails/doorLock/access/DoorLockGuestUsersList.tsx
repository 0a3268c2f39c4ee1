import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { FabSpacer, StyledFAB } from '#/components/StyledFAB';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useAppSelector } from '#/core/store/rootState';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useNow } from '#/core/utils/hooks/time';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useRouteMessage } from '#/core/utils/hooks/useRouteMessage';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { guestUsersErrors } from '#/homes/errorSources';
import { fetchGuestUsers } from '#/homes/guests';
import { unexpired } from '#/homes/guests/unexpired';
import { useHeldLock } from '../hooks';
import type { LockParams } from '../routes';
import { fetchUsers, lockScreenErrors } from '../state';
import { guestsWithAccess } from './lists';
import { UserListItem } from './UserListItem';

export function DoorLockGuestUsersList({ route }: ScreenProps<'DoorLockGuestUsers'>) {
  const t = useTexts();
  const { formatPeriod } = useFormats();
  const { id: doorLockId, rootLocationId } = route.params as LockParams;
  useHeldLock(doorLockId);
  // The screens of a guest read the home's list; this one needs the accesses to the lock too.
  const load = useLoadOnFocus([fetchGuestUsers(rootLocationId), fetchUsers(rootLocationId)], { subject: doorLockId });
  const guests = guestsWithAccess(useAppSelector(({ doorLock }) => doorLock.users));
  const now = useNow();
  const snackbar = useSnackbar([guestUsersErrors, lockScreenErrors]);

  const focused = useScreenFocused();
  useRouteMessage(route.params?.message);

  const previousRouteName = route.name;
  const edit = (id: string) => NavigationService.navigate('EditGuestUser', { id, previousRouteName, rootLocationId });
  return (
    <FullScreen {...snackbar} loading={load.loading}>
      <FullScreen.Body noPadding refreshControl={<RefreshControl {...load.refreshControl} />}>
        {guests.length === 0 ? (
          load.done && <PlaceholderText>{t('screens.guestUsersList.emptyListPlaceholder')}</PlaceholderText>
        ) : (
          <List showDividers>
            {unexpired(guests, now).map((guest) => (
              <UserListItem
                key={guest.id}
                user={guest}
                secondaryText={formatPeriod(guest.validFrom, guest.validTo)}
                onPress={edit}
              />
            ))}
          </List>
        )}
        <FabSpacer />
      </FullScreen.Body>
      <StyledFAB
        visible={focused}
        accessibilityLabel={t('screens.settings.guestUserDetails.addUserHeaderTitle')}
        onPress={() => NavigationService.navigate('AddGuestUser', { previousRouteName, doorLockId })}
      />
    </FullScreen>
  );
}
