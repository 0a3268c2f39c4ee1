/*
 * Provides the French labels for an address form, where 'Numéro' is the building number and relies
 * on 'Rue' beside it, while flatNumber names the apartment itself.
 */
import type { addressDetails as english } from '../../en/screens/addressDetails';
import type { Some } from '../../types';

export const addressDetails: Some<typeof english> = {
  homeAddress: 'Adresse du domicile',
  title: 'Adresse',
  locationName: "Nom de l'emplacement",
  street: 'Rue',
  buildingNumber: 'Numéro',
  flatNumber: "N° d'appartement",
  postalCode: 'Code postal',
  city: 'Ville',
  country: 'Pays',
  locationType: "Type d'emplacement",
  customLocationType: "Type d'emplacement personnalisé",
  gatewayLocationInfo: 'Où se trouve la passerelle?',
};
