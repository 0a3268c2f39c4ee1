/*
 * Describes the states in which the tour opens each Dorrant screen: with a filled profile, and as
 * a new user where that looks different. The records build on each other, from contact and address
 * to access and backend, so a changed value shows up on several screens.
 */
import type { Tour } from '#/testing/tour';
import type { DorrantScreens } from './routes';

const contact = { firstName: 'Jon', lastName: 'Hansen', countryCode: 'NO', phoneNumber: '40000005' };
const address = {
  street: 'Havnegata',
  streetNumber: '12',
  postalCode: '0150',
  floor: '3',
  city: 'Oslo',
  countryCode: 'NO',
};
const access = {
  dorrantServiceAccessId: 'groceries',
  active: true,
  customName: 'Groceries',
  description: 'Left of the lift',
  type: 'IN_BOX',
  address,
  contacts: [contact],
  accessPointIdList: [],
};
/**
 * Later keys win over the spread: the resident is Rita Hansen, with the contact's phone number.
 */
const privateProfile = { ...contact, firstName: 'Rita', profileId: 'profile', email: 'resident@example.com' };

const resident = { as: 'resident', edition: 'olsvane', settings: { dorrantEnabled: true } } as const;
/**
 * The accesses are keyed by id here, so the key must equal the record's `dorrantServiceAccessId`.
 */
const withProfile = {
  ...resident,
  backend: { deliveries: { resident: { privateProfile, accessPoints: [], serviceAccesses: { groceries: access } } } },
};
/**
 * Goes through the overview first, for screens whose parameters carry at most an id. The address
 * and contact forms take all their data from parameters and are opened without it.
 */
const fromOverview = { ...withProfile, via: [{ navigate: 'Dorrant' as const }] };

export const tour: Tour<typeof DorrantScreens> = {
  Dorrant: [withProfile, { ...resident, variant: 'new' }],
  DorrantProfile: [
    { ...fromOverview, params: { profileId: 'profile' } },
    { ...resident, variant: 'new' },
  ],
  SelectCommonDoors: fromOverview,
  ServiceAccess: [
    { ...fromOverview, params: { dorrantServiceAccessId: 'groceries' } },
    { ...fromOverview, variant: 'new' },
  ],
  ServiceAccessAddress: { ...withProfile, params: { address } },
  ServiceAccessContactPerson: { ...withProfile, params: { contacts: [contact], contactIndex: 0 } },
};
