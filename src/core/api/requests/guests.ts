import type { GuestUserHistoryActionType } from '#/core/enums';
import { get, patch, post } from './send';

/** Here `phonePrefix` is a country, "NO". */
type Guest = { name: string; validFrom: string; validTo: string; email?: string; phone?: string; phonePrefix?: string };
export type GuestUserHistoryEntry = {
  timestamp: string;
  actionType: GuestUserHistoryActionType;
  guestUserName: string;
  actionPerformedUserName?: string;
};
const atLocation = { query: ['locationId'] };

export const fetchGuestUsersRequest = get<[locationId: string], unknown[]>('/guest-users', atLocation);
export const createGuestUserRequest = post<
  [body: Guest & { locationId: string }],
  { id: string; [field: string]: unknown }
>('/guest-users');
/** Null takes the address or the number away. */
export type GuestChanges = Partial<Omit<Guest, 'email' | 'phone'>> & { email?: string | null; phone?: string | null };
export const editGuestUserRequest = patch<[id: string, changes: GuestChanges]>('/guest-users/:id');
export const fetchGuestUsersHistoryRequest = get<[locationId: string], GuestUserHistoryEntry[]>(
  '/guest-users/history',
  atLocation,
);
