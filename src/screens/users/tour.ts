import type { Tour } from '#/testing/tour';
import type { GuestUsersScreens, UsersScreens } from './routes';

const id = 'villa-guest-1';

export const tour: Tour<typeof UsersScreens & typeof GuestUsersScreens> = {
  UsersList: {},
  ChangePermissions: { params: { userId: 'user' } },
  DoorCode: {},
  EmailConfirmation: { params: { email: 'anna@example.com' } },
  InviteUser: {},
  InviteApartmentResident: { params: { apartmentOwnerId: 'owner', locationId: 'villa' } },
  GuestUsersList: {},
  AddGuestUser: {},
  EditGuestUser: { params: { id } },
  EditAvailabilityTime: { params: { id, validFrom: '2030-01-01T08:00:00Z', validTo: '2030-01-08T08:00:00Z' } },
  GuestUserAlarmAccess: { params: { id, locationId: 'villa' } },
  GuestUserDoorAccess: { params: { id, rootLocationId: 'villa' } },
  GuestUsersActivityLog: {},
};
