import type { installationGuide as english } from '../../en/screens/installationGuide';
import type { Full } from '../../types';

export const installationGuide: Full<typeof english> = {
  backSideImageCaption: 'Bakside',
  frontSideImageCaption: 'Forside',
  subtitle: 'Veiledning steg for steg',
  mountingSectionTitle: 'Montering',
  gettingStartedSectionTitle: 'Kom i gang',
  resetGuide: 'Tilbakestilling av enheten',
};
