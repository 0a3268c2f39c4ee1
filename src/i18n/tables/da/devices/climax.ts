import type { climax as english } from '../../en/devices/climax';
import type { Some } from '../../types';

export const climax: Some<typeof english> = {
  climaxPetImmuneSensor: {
    displayName: 'Bevægelsessensor kæledyr',
  },
  climaxSmokeSensor: {
    displayName: 'Røgsensor',
    installationGuide: {
      page0: {
        li1: 'Indsæt batterierne.',
      },
    },
  },
  climaxMagnetContact: {
    installationGuide: {
      page0: {
        li1: 'Magnetkontakten skal monteres på den indvendige dør/vinduesramme, og magneten på døren eller vinduet.',
      },
    },
  },
};
