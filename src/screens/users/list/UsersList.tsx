import { useState } from 'react';
import { SectionList } from 'react-native';
import { useDispatch } from 'react-redux';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { FabSpacer, StyledFAB } from '#/components/StyledFAB';
import { EditionConfig } from '#/core/config';
import { UserLocationRole } from '#/core/enums';
import { RemoteErrorCode } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectCurrentUserId } from '#/core/store/user';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { useAdminPermissions } from '#/homes/permissions';
import { selectRole, selectRootId } from '#/homes/selectors';
import { AlarmTagScanner, alarmTagErrors } from '../AlarmTagScanner';
import { userBadges } from '../badges';
import { useDevices, useHasTagKeypad } from '../devices';
import {
  clearBlockingDevices,
  createAlarmTag,
  getLocationUsers,
  getPendingUsers,
  selectLocationUsers,
  selectPendingUsers,
  usersManagementErrors,
} from '../state/usersManagement';
import { UserRow } from '../UserRow';
import { DoorLockDetailsRedirectDialog } from './DoorLockDetailsRedirectDialog';
import { optionsFor } from './options';
import { apartmentSections, groupPeople, locationSections, type Person, residentsOf } from './people';
import { useUserOptions } from './useUserOptions';

const texts = 'screens.settings.usersManagement';

// `navigate` would turn the open list into the apartment's.
const openApartment = ({ id, pending }: Person) =>
  NavigationService.push('UsersList', { apartmentOwnerId: id, isApartmentOwnerPendingUser: Boolean(pending) });

/** The people of the selected home, or of one apartment in it. */
export function UsersList({ route }: ScreenProps<'UsersList'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { apartmentOwnerId, isApartmentOwnerPendingUser: ownerPending = false } = route.params ?? {};
  const locationId = useAppSelector(selectRootId);
  const viewer = useShallowEqualSelector((root) => ({
    id: selectCurrentUserId(root),
    role: selectRole(root),
  }));
  const isAdmin = useAdminPermissions();
  const hasTagKeypad = useHasTagKeypad(locationId);

  const seesInvitations = isAdmin || viewer.role === UserLocationRole.ApartmentOwner;
  const load = useLoadOnFocus(locationId && [getLocationUsers(), seesInvitations && getPendingUsers()], {
    subject: locationId,
  });
  const people = groupPeople(useAppSelector(selectLocationUsers), useAppSelector(selectPendingUsers), viewer);
  const sections = apartmentOwnerId
    ? apartmentSections(people, apartmentOwnerId, ownerPending)
    : locationSections(people, isAdmin);
  const empty = people.active.length + people.invited.length === 0;

  const [tagUserId, setTagUserId] = useState<string | null>(null);
  const { showOptions, leaveFailed, busy } = useUserOptions(people, viewer, setTagUserId);

  const blockingIds = useAppSelector((root) => root.usersManagement.blockingDevices);
  const blockingLocks = useDevices(locationId, ({ id }) => blockingIds?.includes(id));
  const explained = blockingLocks.length > 0 ? [RemoteErrorCode.DOORLOCK_ACCESS_LAST_ACCESS] : [];
  const snackbar = useSnackbar([{ ...usersManagementErrors, blacklist: [...alarmTagErrors, ...explained] }]);

  function renderRow(person: Person, isLast: boolean) {
    const opensApartment = person.role === UserLocationRole.ApartmentOwner && !apartmentOwnerId;
    const options = optionsFor(person, viewer.role, hasTagKeypad && EditionConfig.alarmEnabled);
    const actions = opensApartment
      ? {
          description: `(${residentsOf(people.activeResidents, person.id).length}) residents`,
          onPress: () => openApartment(person),
        }
      : { onOptionsPress: options.length > 0 ? () => showOptions(person, options) : undefined };
    return (
      <UserRow
        user={person}
        metaText={person.id === viewer.id ? t(`${texts}.currentUserLabel`) : undefined}
        badges={userBadges(person, hasTagKeypad)}
        showDivider={!isLast}
        {...actions}
      />
    );
  }

  const noResidents = [
    t(`${texts}.noResidentsAddedLabel`),
    ownerPending && t(`${texts}.cannotInviteResidentsPendingOwner`),
  ];
  const invite = () =>
    apartmentOwnerId && locationId
      ? NavigationService.navigate('InviteApartmentResident', { apartmentOwnerId, locationId })
      : NavigationService.navigate('InviteUser');

  return (
    <FullScreen {...snackbar} loading={busy || (load.loading && empty && !tagUserId)}>
      <FullScreen.Header
        title={t(apartmentOwnerId ? `${texts}.apartmentResidents.screenTitle` : `${texts}.screenTitle`)}
      />
      <SectionList
        sections={sections}
        initialNumToRender={16}
        stickySectionHeadersEnabled={false}
        refreshControl={<RefreshControl {...load.refreshControl} />}
        renderItem={({ item, index, section }) => renderRow(item, index === section.data.length - 1)}
        renderSectionHeader={({ section: { key } }) =>
          key === 'owner' ? null : <List.Section title={t(`${texts}.${key}`)} />
        }
        renderSectionFooter={({ section: { key, data } }) =>
          key === 'residentsSectionTitle' && data.length === 0 && !empty ? (
            <PlaceholderText>{noResidents.filter(Boolean).join('\n')}</PlaceholderText>
          ) : null
        }
        ListFooterComponent={FabSpacer}
      />
      <StyledFAB
        visible={isAdmin || Boolean(apartmentOwnerId)}
        disabled={Boolean(apartmentOwnerId) && ownerPending}
        accessibilityLabel={t(
          apartmentOwnerId
            ? 'screens.settings.inviteApartmentResident.screenTitle'
            : 'screens.settings.qrCodeInvitation.header',
        )}
        onPress={invite}
      />
      <AlarmTagScanner
        active={tagUserId !== null}
        onStartScanning={() =>
          locationId !== null && tagUserId !== null && createAlarmTag({ locationId, userId: tagUserId })
        }
        onDismiss={() => setTagUserId(null)}
      />
      <DoorLockDetailsRedirectDialog
        locks={blockingLocks}
        isCurrentUser={leaveFailed}
        onDismiss={() => dispatch(clearBlockingDevices())}
      />
    </FullScreen>
  );
}
