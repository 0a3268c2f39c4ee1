import type { namron as english } from '../../en/devices/namron';
import type { Some } from '../../types';

export const namron: Some<typeof english> = {
  namronDimmer: {
    displayName: 'Namron Dimmer',
    installationGuide: {
      page0: {
        dimensionsImageTitle: 'Mått',
        moreInformationMessage: 'Mer information om installationen finns i bruksanvisningen.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Kontrollera att dimmern är installerad och att strömmen är påslagen.',
        li2: 'Starta anslutningen på dimmern enligt bruksanvisningen.',
        factoryResetInfo: 'Information om fabriksåterställning finns i bruksanvisningen.',
      },
    },
    authorizedTechnicianInstructionWarning: 'Denna enheten bör installeras av  en auktoriserad elinstallatör.',
  },
  namronHeatingPanel: {
    pairingInstruction: {
      page0: {
        paragraph3Link: 'här',
      },
    },
  },
  namronExtensionCord: {
    pairingInstruction: {
      page0: {
        paragraph2Link: 'här',
      },
    },
  },
};
