import type { Step, Tour } from '#/testing/tour';
import type { GuestUsersScreens, UsersScreens } from './routes';

const id = 'villa-guest-1';
const users: Step[] = [{ navigate: 'UsersList' }];
const guests: Step[] = [{ navigate: 'GuestUsersList' }];
const manager = { as: 'manager', edition: 'olsvane' } as const;
const alarmAccess = { via: guests, params: { id, locationId: 'villa' } };
const inTrouble = {
  variant: 'trouble',
  via: guests,
  backend: { homes: { villa: { guests: { [id]: { updateStatus: 'ERROR_UPDATING_DOORLOCK_ACCESS' } } } } },
};
const period = { id, validFrom: '2030-01-01T08:00:00Z', validTo: '2030-01-08T08:00:00Z' };

export const tour: Tour<typeof UsersScreens & typeof GuestUsersScreens> = {
  UsersList: [
    {},
    {
      variant: 'blocking locks',
      steps: [
        {
          dispatch: { type: 'UsersManagement/DELETE_LOCATION_USER', payload: { locationId: 'villa', userId: 'anna' } },
        },
      ],
    },
    { variant: 'building', ...manager },
    { variant: 'apartment', ...manager, params: { apartmentOwnerId: 'flatowner' } },
    {
      variant: 'invited owner',
      ...manager,
      params: { apartmentOwnerId: 'harbour-invitation-2', isApartmentOwnerPendingUser: true },
    },
  ],
  ChangePermissions: { via: users, params: { userId: 'user' } },
  DoorCode: {},
  EmailConfirmation: [
    { params: { email: 'anna@example.com' } },
    { variant: 'olsvane', ...manager, params: { email: 'anna@example.com' } },
  ],
  InviteUser: {},
  InviteApartmentResident: { ...manager, via: users, params: { apartmentOwnerId: 'flatowner', locationId: 'harbour' } },
  GuestUsersList: {},
  AddGuestUser: {},
  EditGuestUser: [
    { via: guests, params: { id } },
    { ...inTrouble, params: { id } },
  ],
  EditAvailabilityTime: [{ params: period }, { ...inTrouble, params: period }],
  GuestUserAlarmAccess: [
    alarmAccess,
    {
      ...alarmAccess,
      variant: 'pin',
      steps: [{ press: { text: 'screens.settings.guestUserDetails.alarmAccess.editAlarmPinLabel' } }],
    },
    {
      ...alarmAccess,
      variant: 'tag',
      steps: [{ press: { text: 'screens.settings.guestUserDetails.alarmAccess.createAlarmTagLabel' } }],
    },
  ],
  GuestUserDoorAccess: { params: { id, rootLocationId: 'villa', deviceId: 'villa-yaledoorman-1' } },
  GuestUsersActivityLog: {},
};
