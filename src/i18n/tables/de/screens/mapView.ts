import type { mapView as english } from '../../en/screens/mapView';
import type { Some } from '../../types';

export const mapView: Some<typeof english> = {
  locationErrorAlertTitle: 'Ihr Standort konnte nicht ermittelt werden',
  locationErrorAlertMessage:
    'Bitte überprüfen Sie die Standorteinstellung auf Ihrem Gerät oder geben Sie Ihre Adresse manuell ein.',
  selectAPlace: 'Ort auswählen',
};
