import type { EditionConfig } from '#/core/config';
import { Env } from '#/core/config/editions';
import { isCommunityType, UserLocationRole } from '#/core/enums';
import type { TextKey } from '#/core/i18n';
import type { NavigationService } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import { selectCurrentUserId, selectIsTechnician } from '#/core/store/user';
import { isAdminRole } from '#/homes/permissions';
import { validateArcActive, validateGatewayExists, validateGatewayOnline } from '#/homes/readiness';
import { selectHome, selectRootId } from '#/homes/selectors';
import { selectCanPerformInstallation } from '#/screens/installation/state/areas';

/** Only primitives, so that with a shallow comparison a device event does not re-render the menu. */
export function selectMenuState(root: RootState) {
  const home = selectHome(root);
  return {
    userId: selectCurrentUserId(root),
    technician: selectIsTechnician(root),
    canInstall: selectCanPerformInstallation(root),
    homeSelected: Boolean(selectRootId(root)),
    role: home?.userRoleAtLocation,
    locationType: home?.location.locationType,
    organizationId: home?.location.organizationId,
    hasGateway: validateGatewayExists(root),
    gatewayOnline: validateGatewayOnline(root),
    arcActive: validateArcActive(root),
  };
}
export type MenuState = ReturnType<typeof selectMenuState>;

export type MenuEdition = Pick<
  EditionConfig,
  'env' | 'alarmEnabled' | 'technicianOnlyInstallation' | 'deviceInstructionsEnabled' | 'vendorSelectionEnabled'
> & { hasDoorCodeLocks: boolean };

type MenuActions = Pick<typeof NavigationService, 'navigate'> &
  Record<'signOut' | 'openGuestUsers' | 'addLocation' | 'inviteFriends', () => void>;

type Label = TextKey extends infer Key ? (Key extends `screens.settings.menu.${infer Name}` ? Name : never) : never;
type Entry = {
  key: string;
  label: Label;
  onPress: () => void;
  hidden?: boolean;
  disabled?: boolean;
  destructive?: boolean;
};
type Section = { key: Label; hidden?: boolean; items: Entry[] };

/** The sections and entries that this user sees at the selected home. */
export function menuSections(state: MenuState, edition: MenuEdition, actions: MenuActions): Section[] {
  const { technician, homeSelected, role, locationType, organizationId, hasGateway, gatewayOnline } = state;
  const { navigate } = actions;
  const admin = isAdminRole(role);
  const apartmentOwner = role === UserLocationRole.ApartmentOwner;
  const apartmentResident = role === UserLocationRole.ApartmentResident;
  const apartmentUser = apartmentOwner || apartmentResident;
  const noAlarm = !edition.alarmEnabled || apartmentUser;
  const alarmLocked = !admin || !gatewayOnline;
  const noGuides = !edition.deviceInstructionsEnabled || apartmentUser;

  const openGuides = (destination: 'PairingInstructionStack' | 'InstallationGuideStack') => () =>
    edition.vendorSelectionEnabled ? navigate('SelectVendor', { destination }) : navigate(destination);
  const openLocation = () =>
    isCommunityType(locationType)
      ? navigate('CommunityLocationDetails', { organizationId, readOnly: !admin })
      : navigate('LocationDetails');

  const sections: Section[] = [
    {
      key: 'account',
      items: [
        { key: 'profile', label: 'profile', onPress: () => navigate('UserProfile'), hidden: technician },
        { key: 'password', label: 'password', onPress: () => navigate('ChangePassword'), hidden: technician },
        {
          key: 'pin',
          label: 'pin',
          onPress: () => navigate('ChangePin'),
          hidden: noAlarm,
          disabled: !gatewayOnline || !state.arcActive,
        },
        {
          key: 'changeDoorCode',
          label: 'changeDoorCode',
          onPress: () => navigate('DoorCode'),
          hidden: noAlarm,
          disabled: !edition.hasDoorCodeLocks,
        },
        { key: 'logout', label: 'logout', onPress: actions.signOut, destructive: true },
      ],
    },
    {
      key: 'usersManagement',
      hidden: apartmentResident,
      items: [
        {
          key: 'usersList',
          label: 'usersList',
          onPress: () => navigate('UsersList', { apartmentOwnerId: apartmentOwner ? state.userId : undefined }),
          disabled: !homeSelected,
        },
        {
          key: 'guestUsersList',
          label: 'guestUsersList',
          onPress: actions.openGuestUsers,
          hidden: apartmentUser,
          disabled: technician || !admin,
        },
      ],
    },
    {
      key: 'notifications',
      hidden: apartmentUser,
      items: [
        {
          key: 'configureNotifications',
          label: 'configureNotifications',
          onPress: () => navigate('ConfigureNotifications'),
          disabled: !hasGateway || !state.arcActive,
        },
      ],
    },
    {
      key: 'locationsManagement',
      items: [
        {
          key: 'locationDetails',
          label: 'locationDetails',
          onPress: openLocation,
          hidden: apartmentUser,
          disabled: !homeSelected,
        },
        { key: 'locationsList', label: 'locations', onPress: () => navigate('LocationsList') },
        {
          key: 'addNewLocation',
          label: 'addNewLocation',
          onPress: actions.addLocation,
          disabled: technician ? !state.canInstall : edition.technicianOnlyInstallation,
        },
      ],
    },
    {
      key: 'gateway',
      hidden: apartmentUser,
      items: [
        {
          key: 'gatewayDetails',
          label: 'gatewayDetails',
          onPress: () => navigate('GatewayDetails'),
          disabled: !hasGateway,
        },
      ],
    },
    {
      key: 'alarmSettings',
      hidden: noAlarm,
      // The keys of the first two are crossed; label and route are what counts.
      items: [
        {
          key: 'alarmProfileSettings',
          label: 'alarmTimeSettings',
          onPress: () => navigate('AlarmTimeSettings'),
          disabled: alarmLocked,
        },
        {
          key: 'exitEntrySettings',
          label: 'alarmProfilesSettings',
          onPress: () => navigate('AlarmProfiles'),
          disabled: alarmLocked,
        },
        {
          key: 'systemSoundSettings',
          label: 'systemSoundSettings',
          onPress: () => navigate('SystemSound'),
          disabled: alarmLocked,
        },
      ],
    },
    {
      key: 'support',
      items: [
        { key: 'helpCentre', label: 'helpCentre', onPress: () => navigate('HelpCentre') },
        {
          key: 'inviteFriends',
          label: 'inviteFriends',
          onPress: actions.inviteFriends,
          hidden: edition.env !== Env.VARNIK,
        },
        {
          key: 'pairingInstructions',
          label: 'pairingInstructions',
          onPress: openGuides('PairingInstructionStack'),
          hidden: noGuides,
        },
        {
          key: 'installationGuides',
          label: 'installationGuides',
          onPress: openGuides('InstallationGuideStack'),
          hidden: noGuides,
        },
        { key: 'about', label: 'about', onPress: () => navigate('About') },
      ],
    },
  ];
  const shown = ({ hidden }: { hidden?: boolean }) => !hidden;
  return sections.filter(shown).map((section) => ({ ...section, items: section.items.filter(shown) }));
}
