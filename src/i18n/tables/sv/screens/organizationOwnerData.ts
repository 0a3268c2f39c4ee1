import type { organizationOwnerData as english } from '../../en/screens/organizationOwnerData';
import type { Some } from '../../types';

export const organizationOwnerData: Some<typeof english> = {
  title: 'Ange ägaruppgifter',
  country: 'Land',
  organizationNumber: 'Organisationsnummer',
  organizationName: 'Organisationens namn',
  organizationEmail: 'E-post',
  prefix: 'Landskod',
  phoneNumber: 'Telefonnummer',
  checkingOrganizationNumber: 'Kontrollerar organisationsnummer',
  countryFieldLabel: 'Land',
  typeFieldLabel: 'Typ av organisation',
  type: {
    housingCommunity: 'Bostadsförening',
    rentalCompany: 'Uthyrningsföretag',
    other: 'Annat',
    organizationType: 'Typ av organisation',
  },
  countries: {
    country: 'Land',
    norway: 'Norge',
    sweden: 'Sverige',
    denmark: 'Danmark',
  },
};
