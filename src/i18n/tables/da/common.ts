import type { common as english } from '../en/common';
import type { Some } from '../types';

export const common: Some<typeof english> = {
  next: 'Fortsæt',
  nextStep: 'Fortsæt',
  leave: 'Forlat hjem',
  no: 'Nej',
  on: 'TIL',
  off: 'FRA',
  passwordInformation:
    'Adgangskoder skal indeholde minimum 8 tegn, skal indeholde et stort bogstav, et lille bogstav og et tal.',
  floorLevelNumber: 'Etage %{floorNumber}',
  unsavedChangesAlert: {
    title: 'Ændringer er ikke gemt',
    message: 'Dine ændringer er ikke gemt. Er du sikker på, at du vil afslutte?',
    leave: 'Ja',
    stay: 'Nei',
  },
  exitInstallationAlert: {
    message: 'Er du sikker på, at du vil afbryde installationen?',
  },
  deleteARCContactAlert: {
    message: 'Er du sikker på, at du vil slette denne kontaktperson?',
  },
  deleteLocationWithGatewayAlert: {
    message: 'Er du sikker på, at du vil slette Hjem og Gateway?',
  },
  developerOptions: {
    pushNotRegistered: 'Pushmeldinger er ikke registreret.',
    pushNotAvailable: 'Pushmeldinger er ikke tilgængelige.',
  },
};
