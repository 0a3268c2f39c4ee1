import type { organizationOwnerData as english } from '../../en/screens/organizationOwnerData';
import type { Some } from '../../types';

export const organizationOwnerData: Some<typeof english> = {
  title: 'Eigentümerdaten eingeben',
  country: 'Land',
  organizationNumber: 'Organisationsnummer',
  organizationName: 'Name der Organisation',
  organizationEmail: 'E-Mail',
  prefix: 'Ländervorwahl',
  phoneNumber: 'Telefonnummer',
  checkingOrganizationNumber: 'Organisationsnummer wird geprüft',
  countryFieldLabel: 'Land',
  typeFieldLabel: 'Art der Organisation',
  type: {
    housingCommunity: 'Wohnanlage',
    rentalCompany: 'Vermietungsunternehmen',
    other: 'Sonstige',
    organizationType: 'Art der Organisation',
  },
  countries: {
    country: 'Land',
    norway: 'Norwegen',
    sweden: 'Schweden',
    denmark: 'Dänemark',
  },
};
