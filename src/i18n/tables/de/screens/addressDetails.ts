/*
 * Provides the German labels for an address form, including the type of location and where the
 * gateway stands.
 */
import type { addressDetails as english } from '../../en/screens/addressDetails';
import type { Some } from '../../types';

/**
 * buildingNumber and flatNumber use the abbreviations "Hausnr." and "Wohnungsnr.", while
 * customLocationType labels a type of the user's own beside locationType.
 */
export const addressDetails: Some<typeof english> = {
  homeAddress: 'Privatadresse',
  title: 'Adresse',
  locationName: 'Name des Standorts',
  street: 'Straße',
  buildingNumber: 'Hausnr.',
  flatNumber: 'Wohnungsnr.',
  postalCode: 'Postleitzahl',
  city: 'Ort',
  country: 'Land',
  locationType: 'Art des Standorts',
  customLocationType: 'Eigene Art des Standorts',
  gatewayLocationInfo: 'Wo ist die Zentraleinheit?',
};
