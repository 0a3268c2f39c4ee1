import type { organizationOwnerData as english } from '../../en/screens/organizationOwnerData';
import type { Some } from '../../types';

export const organizationOwnerData: Some<typeof english> = {
  title: 'Introduce los datos del propietario',
  country: 'País',
  organizationNumber: 'Número de organización',
  organizationName: 'Nombre de la organización',
  organizationEmail: 'Correo electrónico',
  prefix: 'Prefijo del país',
  phoneNumber: 'Teléfono',
  checkingOrganizationNumber: 'Comprobando el número de organización',
  countryFieldLabel: 'País',
  typeFieldLabel: 'Tipo de organización',
  type: {
    housingCommunity: 'Comunidad de vecinos',
    rentalCompany: 'Empresa de alquiler',
    other: 'Otro',
    organizationType: 'Tipo de organización',
  },
  countries: {
    country: 'País',
    norway: 'Noruega',
    sweden: 'Suecia',
    denmark: 'Dinamarca',
  },
};
