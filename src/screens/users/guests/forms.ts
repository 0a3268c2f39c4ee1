// The rules of the guest forms, and their request bodies.
import type { GuestChanges } from '#/core/api/requests';
import type { GuestUser } from '#/homes/records';
import { type Period, periodBody } from './validity';

type NewGuest = Period & { name: string; email: string; phone: string; phonePrefix: string };

export const newGuestBody = (locationId: string, { name, email, phone, phonePrefix, ...period }: NewGuest) => ({
  locationId,
  name,
  ...periodBody(period),
  ...(email && { email }),
  ...(phone && { phone, phonePrefix }),
});

// An emptied field is sent as null. These return null if it was empty already, and there is nothing to send.
type Contact = Pick<GuestUser, 'email' | 'phone'>;

export const emailChanges = (guest: Contact, email: string): GuestChanges | null =>
  email || guest.email ? { email: email || null } : null;

export const phoneChanges = (guest: Contact, phone: string, phonePrefix: string): GuestChanges | null =>
  phone || guest.phone ? { phone: phone || null, phonePrefix } : null;
