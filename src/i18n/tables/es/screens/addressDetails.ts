/*
 * Lists the Spanish field labels for entering or showing the address of a place, together with the
 * question that asks where the central unit stands.
 */
import type { addressDetails as english } from '../../en/screens/addressDetails';
import type { Some } from '../../types';

/**
 * The table is flat, with one string for each key and no placeholders, so labels can be reworded
 * independently. locationType and customLocationType form a pair, the second labelling a type that
 * the user words freely; keep the two distinguishable when shortening them.
 */
export const addressDetails: Some<typeof english> = {
  homeAddress: 'Dirección de casa',
  title: 'Dirección',
  locationName: 'Nombre del lugar',
  street: 'Calle',
  buildingNumber: 'Número',
  flatNumber: 'N.º de vivienda',
  postalCode: 'Código postal',
  city: 'Ciudad',
  country: 'País',
  locationType: 'Tipo de lugar',
  customLocationType: 'Tipo de lugar personalizado',
  gatewayLocationInfo: '¿Dónde está el módulo central?',
};
