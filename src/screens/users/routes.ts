import type { RouteMap } from '#/core/navigation/navigators';
import { placeholder } from '#/screens/placeholder';

/** The list that a guest's screens return to, and the lock whose list it is. */
type GuestOriginParams = { previousRouteName?: 'GuestUsersList' | 'DoorLockGuestUsers'; doorLockId?: string };

declare module '#/core/navigation/routes' {
  interface Routes {
    /** With `apartmentOwnerId`, the residents of that owner's apartment. */
    UsersList: { apartmentOwnerId?: string; isApartmentOwnerPendingUser?: boolean } | undefined;
    ChangePermissions: { userId: string };
    InviteUser: undefined;
    InviteApartmentResident: { apartmentOwnerId: string; locationId: string };
    EmailConfirmation: { email: string };
    DoorCode: undefined;

    GuestUsersList: { message?: string | null } | undefined;
    AddGuestUser: GuestOriginParams | undefined;
    EditGuestUser: GuestOriginParams & { id: string; rootLocationId?: string };
    EditAvailabilityTime: { id: string; locationId?: string; validFrom: string; validTo: string };
    GuestUserAlarmAccess: { id: string; locationId: string };
    GuestUserDoorAccess: { id: string; rootLocationId: string; deviceId?: string };
    GuestUsersActivityLog: undefined;
  }
}

export const UsersScreens = {
  ChangePermissions: placeholder('ChangePermissions'),
  DoorCode: placeholder('DoorCode'),
  EmailConfirmation: placeholder('EmailConfirmation'),
  InviteUser: placeholder('InviteUser'),
  InviteApartmentResident: placeholder('InviteApartmentResident'),
  UsersList: placeholder('UsersList'),
} satisfies RouteMap;

export const GuestUsersScreens = {
  GuestUsersList: placeholder('GuestUsersList'),
  AddGuestUser: placeholder('AddGuestUser'),
  EditGuestUser: placeholder('EditGuestUser'),
  EditAvailabilityTime: placeholder('EditAvailabilityTime'),
  GuestUserAlarmAccess: placeholder('GuestUserAlarmAccess'),
  GuestUserDoorAccess: placeholder('GuestUserDoorAccess'),
  GuestUsersActivityLog: placeholder('GuestUsersActivityLog'),
} satisfies RouteMap;
