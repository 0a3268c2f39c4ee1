import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';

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
  ChangePermissions: onDemand(() => import('./ChangePermissions'), 'ChangePermissions'),
  DoorCode: onDemand(() => import('./DoorCode'), 'DoorCode'),
  EmailConfirmation: onDemand(() => import('./invitations/EmailConfirmation'), 'EmailConfirmation'),
  InviteUser: onDemand(() => import('./invitations/InviteUser'), 'InviteUser'),
  InviteApartmentResident: onDemand(() => import('./invitations/InviteApartmentResident'), 'InviteApartmentResident'),
  UsersList: onDemand(() => import('./list/UsersList'), 'UsersList'),
} satisfies RouteMap;

export const GuestUsersScreens = {
  GuestUsersList: onDemand(() => import('./guests/GuestUsersList'), 'GuestUsersList'),
  AddGuestUser: onDemand(() => import('./guests/AddGuestUser'), 'AddGuestUser'),
  EditGuestUser: onDemand(() => import('./guests/EditGuestUser'), 'EditGuestUser'),
  EditAvailabilityTime: onDemand(() => import('./guests/EditAvailabilityTime'), 'EditAvailabilityTime'),
  GuestUserAlarmAccess: onDemand(() => import('./guests/GuestUserAlarmAccess'), 'GuestUserAlarmAccess'),
  GuestUserDoorAccess: onDemand(() => import('./guests/GuestUserDoorAccess'), 'GuestUserDoorAccess'),
  GuestUsersActivityLog: onDemand(() => import('./guests/GuestUsersActivityLog'), 'GuestUsersActivityLog'),
} satisfies RouteMap;
