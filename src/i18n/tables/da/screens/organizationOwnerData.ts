import type { organizationOwnerData as english } from '../../en/screens/organizationOwnerData';
import type { Some } from '../../types';

export const organizationOwnerData: Some<typeof english> = {
  title: 'Indtast oplysninger om ejeren',
  country: 'Land',
  organizationNumber: 'Organisationsnummer',
  organizationName: 'Organisationens navn',
  organizationEmail: 'E-mail',
  prefix: 'Landekode',
  phoneNumber: 'Telefonnummer',
  checkingOrganizationNumber: 'Kontrollerer organisationsnummer',
  countryFieldLabel: 'Land',
  typeFieldLabel: 'Organisationstype',
  type: {
    housingCommunity: 'Boligforening',
    rentalCompany: 'Udlejningsselskab',
    other: 'Andet',
    organizationType: 'Organisationstype',
  },
  countries: {
    country: 'Land',
    norway: 'Norge',
    sweden: 'Sverige',
    denmark: 'Danmark',
  },
};
