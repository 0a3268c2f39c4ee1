import type { addressDetails as english } from '../../en/screens/addressDetails';
import type { Full } from '../../types';

export const addressDetails: Full<typeof english> = {
  homeAddress: 'Hjemmeadresse',
  title: 'Adresse',
  locationName: 'Navn på hjemmet',
  street: 'Gate',
  buildingNumber: 'Husnr.',
  flatNumber: 'Leilighetsnr.',
  postalCode: 'Postnummer',
  city: 'Poststed',
  country: 'Land',
  locationType: 'Type lokasjon',
  customLocationType: 'Egendefinert type lokasjon',
  gatewayLocationInfo: 'Hvor er Dirivovizozerir plassert',
};
