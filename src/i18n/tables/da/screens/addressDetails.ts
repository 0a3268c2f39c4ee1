import type { addressDetails as english } from '../../en/screens/addressDetails';
import type { Some } from '../../types';

export const addressDetails: Some<typeof english> = {
  homeAddress: 'Hjemmeadresse',
  title: 'Adresse',
  locationName: 'Lokationens navn',
  street: 'Vej',
  buildingNumber: 'Husnr.',
  flatNumber: 'Lejlighedsnr.',
  postalCode: 'Postnummer',
  city: 'By',
  country: 'Land',
  locationType: 'Lokationstype',
  customLocationType: 'Egen lokationstype',
  gatewayLocationInfo: 'Hvor er Gatewayen placeret',
};
