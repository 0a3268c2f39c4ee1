/*
 * Danish captions and section titles for a device's step-by-step installation guide, including
 * mounting, getting started and resetting the device.
 */
import type { installationGuide as english } from '../../en/screens/installationGuide';
import type { Some } from '../../types';

export const installationGuide: Some<typeof english> = {
  backSideImageCaption: 'Bagside',
  frontSideImageCaption: 'Forside',
  subtitle: 'Vejledning trin for trin',
  mountingSectionTitle: 'Montering',
  gettingStartedSectionTitle: 'Kom i gang',
  resetGuide: 'Nulstilling af enheden',
};
