import type { mapView as english } from '../../en/screens/mapView';
import type { Full } from '../../types';

export const mapView: Full<typeof english> = {
  locationErrorAlertTitle: 'Din lokasjon er ukjent',
  locationErrorAlertMessage: 'Vennligst gi tilgang til din posisjon eller registrer adressen manuelt.',
  selectAPlace: 'Velg et sted',
};
