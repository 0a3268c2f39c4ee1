import type { addressDetails as english } from '../../en/screens/addressDetails';
import type { Some } from '../../types';

export const addressDetails: Some<typeof english> = {
  homeAddress: 'Hemadress',
  title: 'Adress',
  locationName: 'Hemmets namn',
  street: 'Gata',
  buildingNumber: 'Husnr',
  flatNumber: 'Lägenhetsnr',
  postalCode: 'Postnummer',
  city: 'Ort',
  country: 'Land',
  locationType: 'Typ av hem',
  customLocationType: 'Egen typ av hem',
  gatewayLocationInfo: 'Var är Hemcentralen placerad?',
};
