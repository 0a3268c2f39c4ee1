import type { installationGuide as english } from '../../en/screens/installationGuide';
import type { Some } from '../../types';

export const installationGuide: Some<typeof english> = {
  backSideImageCaption: 'Arrière',
  frontSideImageCaption: 'Avant',
  subtitle: 'Guide étape par étape',
  mountingSectionTitle: 'Montage',
  gettingStartedSectionTitle: 'Pour commencer',
  resetGuide: 'Réinitialisation du périphérique',
};
