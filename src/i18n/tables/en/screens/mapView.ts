export const mapView = {
  locationErrorAlertTitle: 'Could not determine your location',
  locationErrorAlertMessage: 'Please check location setting on your device or enter your address manually.',
  selectAPlace: 'Select a Place',
};
