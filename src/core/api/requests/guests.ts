import type { GuestUser, GuestUserLogEntry } from '../records';
import { getList, patch, post } from './send';

/** Here `phonePrefix` is a country, "NO". */
type Guest = { name: string; validFrom: string; validTo: string; email?: string; phone?: string; phonePrefix?: string };
type GuestResponse = Omit<GuestUser, 'doorAccesses'>;
const atLocation = { query: ['locationId'] };

export const fetchGuestUsersRequest = getList<[locationId: string], GuestResponse[]>('/guest-users', atLocation);
export const createGuestUserRequest = post<[body: Guest & { locationId: string }], GuestResponse>('/guest-users', {
  needs: 'id',
});
/** Null removes the e-mail address or phone number. */
export type GuestChanges = Partial<Omit<Guest, 'email' | 'phone'>> & { email?: string | null; phone?: string | null };
export const editGuestUserRequest = patch<[id: string, changes: GuestChanges]>('/guest-users/:id');
export const fetchGuestUsersHistoryRequest = getList<[locationId: string], GuestUserLogEntry[]>(
  '/guest-users/history',
  atLocation,
);
