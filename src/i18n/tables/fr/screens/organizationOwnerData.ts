import type { organizationOwnerData as english } from '../../en/screens/organizationOwnerData';
import type { Some } from '../../types';

export const organizationOwnerData: Some<typeof english> = {
  title: 'Entrer les infos du propriétaire',
  country: 'Pays',
  organizationNumber: "Numéro d'organisation",
  organizationName: "Nom de l'organisation",
  organizationEmail: 'E-mail',
  prefix: 'Indicatif',
  phoneNumber: 'Téléphone',
  checkingOrganizationNumber: "Vérification du numéro d'organisation",
  countryFieldLabel: 'Pays',
  typeFieldLabel: "Type d'organisation",
  type: {
    housingCommunity: 'Copropriété',
    rentalCompany: 'Société de location',
    other: 'Autre',
    organizationType: "Type d'organisation",
  },
  countries: {
    country: 'Pays',
    norway: 'Norvège',
    sweden: 'Suède',
    denmark: 'Danemark',
  },
};
