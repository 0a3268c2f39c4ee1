import type { mapView as english } from '../../en/screens/mapView';
import type { Some } from '../../types';

export const mapView: Some<typeof english> = {
  locationErrorAlertTitle: 'No se ha podido determinar tu ubicación',
  locationErrorAlertMessage:
    'Comprueba los ajustes de ubicación de tu dispositivo o introduce la dirección manualmente.',
  selectAPlace: 'Selecciona un sitio',
};
