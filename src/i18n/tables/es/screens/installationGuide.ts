import type { installationGuide as english } from '../../en/screens/installationGuide';
import type { Some } from '../../types';

export const installationGuide: Some<typeof english> = {
  backSideImageCaption: 'Parte trasera',
  frontSideImageCaption: 'Parte delantera',
  subtitle: 'Guía paso a paso',
  mountingSectionTitle: 'Montaje',
  gettingStartedSectionTitle: 'Primeros pasos',
  resetGuide: 'Restablecer el dispositivo',
};
