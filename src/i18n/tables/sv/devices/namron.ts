import type { namron as english } from '../../en/devices/namron';
import type { Some } from '../../types';

export const namron: Some<typeof english> = {
  namronDimmer: {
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
