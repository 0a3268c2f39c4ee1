import type { ArcMembershipStatus, ArcServiceLevel } from '#/core/enums';
import { get, getText, patch, post, remove } from './send';

export type ArcContact = {
  /** Assigned by the backend; a new contact has none. */
  id?: string;
  firstName: string;
  lastName: string;
  phone: string;
  phoneCountryCode: string;
  phonePrefix: string;
  /** Calling order, starting at 1. */
  priority: number;
  /** The contact's relation to the household. */
  description?: string;
};
export type ArcMembership = { codeWord: string; doorCode: string; contacts: ArcContact[] };

/** Changes are made to the fetched list of contacts and replace the stored one, so a response without it must fail. */
const isMembership = (record: Partial<ArcMembership>) =>
  ['codeWord', 'doorCode', 'contacts'].some((field) => field in record) && Array.isArray(record.contacts ?? []);

export const getArcAvailabilityRequest = getText<
  [of: { countryCode: string; postcode: string; locationId?: string; partnerCode?: string; companyId?: string }],
  ArcServiceLevel
>('/arc/availability/:countryCode/:postcode');
export const getArcStatusRequest = getText<[locationId: string], ArcMembershipStatus>(
  '/arc/membership/:locationId/status',
);
export const createArcRequest = post<[body: ArcMembership & { locationId: string; email: string }]>('/arc/membership');
/** Technicians work without a password. */
export const getArcRequest = get<
  [of: { locationId: string; password?: string }],
  Partial<ArcMembership> & { [field: string]: unknown }
>('/arc/membership/:locationId', { needs: isMembership });
export const updateArcRequest =
  patch<[locationId: string, body: { locationId: string; password?: string; codeWord: string; doorCode: string }]>(
    '/arc/membership/:locationId',
  );
/** Replaces the whole list. */
export const updateArcContactsRequest =
  post<[body: { locationId: string; password?: string; contacts: ArcContact[] }]>('/arc/contacts');
export const deleteContactRequest = remove<[of: { locationId: string; contactId: string; password?: string }]>(
  '/arc/contacts/:locationId/:contactId',
  { query: ['password'] },
);
