import type { mapView as english } from '../../en/screens/mapView';
import type { Some } from '../../types';

export const mapView: Some<typeof english> = {
  locationErrorAlertTitle: 'Det gick inte att fastställa din plats',
  locationErrorAlertMessage: 'Vänligen kontrollera platsinställningen på din enhet eller ange adressen manuellt.',
  selectAPlace: 'Välj en plats',
};
