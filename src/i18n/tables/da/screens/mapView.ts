import type { mapView as english } from '../../en/screens/mapView';
import type { Some } from '../../types';

export const mapView: Some<typeof english> = {
  locationErrorAlertTitle: 'Din placering kunne ikke findes',
  locationErrorAlertMessage:
    'Kontrollér venligst placeringsindstillingen på din telefon, eller indtast adressen manuelt.',
  selectAPlace: 'Vælg et sted',
};
