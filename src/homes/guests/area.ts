import { homeArea } from '../area';
import type { HomeRecord } from '../records';

export const guestUsers = homeArea((homes) => homes.guestUsers);
export const CLEAR_GUEST_USERS_ERROR = 'Home/Users/CLEAR_GUEST_USERS_ERROR';
export const clearGuestUsersError = guestUsers.clear(CLEAR_GUEST_USERS_ERROR);

export const guestOf = (home: HomeRecord | undefined, id: string) =>
  home?.guestAccess.users.find((guest) => guest.id === id);
