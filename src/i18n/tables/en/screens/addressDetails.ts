/**
 * Gives flat English labels for a home address, its location type and the place of the Gateway,
 * one string per key.
 */
export const addressDetails = {
  homeAddress: 'Home address',
  title: 'Address',
  locationName: 'Location name',
  street: 'Street',
  buildingNumber: 'Building no.',
  flatNumber: 'Apartment no.',
  postalCode: 'Postal code',
  city: 'City',
  country: 'Country',
  locationType: 'Location type',
  customLocationType: 'Custom location type',
  gatewayLocationInfo: 'Where is the Gateway located',
};
