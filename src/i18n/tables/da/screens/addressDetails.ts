/*
 * Danish field labels for entering or showing the address of a home, including its type and where
 * the gateway is placed.
 */
import type { addressDetails as english } from '../../en/screens/addressDetails';
import type { Some } from '../../types';

/**
 * House and flat numbers have separate, abbreviated labels, as do the preset home type and the
 * user's own type, so the members of each pair are not interchangeable.
 */
export const addressDetails: Some<typeof english> = {
  homeAddress: 'Hjemmeadresse',
  title: 'Adresse',
  locationName: 'Hjemmets navn',
  street: 'Vej',
  buildingNumber: 'Husnr.',
  flatNumber: 'Lejlighedsnr.',
  postalCode: 'Postnummer',
  city: 'By',
  country: 'Land',
  locationType: 'Boligtype',
  customLocationType: 'Egen boligtype',
  gatewayLocationInfo: 'Hvor er Gatewayen placeret?',
};
