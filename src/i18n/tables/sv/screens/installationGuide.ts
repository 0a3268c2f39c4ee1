import type { installationGuide as english } from '../../en/screens/installationGuide';
import type { Some } from '../../types';

export const installationGuide: Some<typeof english> = {
  backSideImageCaption: 'Baksida',
  frontSideImageCaption: 'Framsida',
  subtitle: 'Steg för steg-guide',
  mountingSectionTitle: 'Montering',
  gettingStartedSectionTitle: 'Kom igång',
  resetGuide: 'Återställning av enheten',
};
