import type { organizationOwnerData as english } from '../../en/screens/organizationOwnerData';
import type { Full } from '../../types';

export const organizationOwnerData: Full<typeof english> = {
  title: 'Registrer eierinformasjon',
  country: 'Land',
  organizationNumber: 'Organisasjonsnummer',
  organizationName: 'Organisasjonens navn',
  organizationEmail: 'E-post',
  prefix: 'Landkode',
  phoneNumber: 'Telefonnummer',
  checkingOrganizationNumber: 'Kontrollerer organisasjonsnummer',
  countryFieldLabel: 'Land',
  typeFieldLabel: 'Organisasjonstype',
  type: {
    housingCommunity: 'Boligfellesskap',
    rentalCompany: 'Utleieselskap',
    other: 'Annet',
    organizationType: 'Organisasjonstype',
  },
  countries: {
    country: 'Land',
    norway: 'Norge',
    sweden: 'Sverige',
    denmark: 'Danmark',
  },
};
