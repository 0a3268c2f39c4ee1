import type { installationGuide as english } from '../../en/screens/installationGuide';
import type { Some } from '../../types';

export const installationGuide: Some<typeof english> = {
  backSideImageCaption: 'Rückseite',
  frontSideImageCaption: 'Vorderseite',
  subtitle: 'Schritt-für-Schritt-Anleitung',
  mountingSectionTitle: 'Montage',
  gettingStartedSectionTitle: 'Erste Schritte',
  resetGuide: 'Gerät zurücksetzen',
};
