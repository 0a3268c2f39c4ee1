import type { mapView as english } from '../../en/screens/mapView';
import type { Some } from '../../types';

export const mapView: Some<typeof english> = {
  locationErrorAlertTitle: 'Impossible de déterminer votre position',
  locationErrorAlertMessage:
    'Veuillez vérifier les paramètres de localisation de votre téléphone ou entrer votre adresse manuellement.',
  selectAPlace: 'Choisir un lieu',
};
