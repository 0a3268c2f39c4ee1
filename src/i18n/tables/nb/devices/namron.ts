import type { namron as english } from '../../en/devices/namron';
import type { Full } from '../../types';

export const namron: Full<typeof english> = {
  namronDimmer: {
    displayName: 'Namron Dimmer',
    installationGuide: {
      page0: {
        dimensionsImageTitle: 'Mål',
        moreInformationMessage: 'Se brukerveiledningen for mer informasjon om installasjonen.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Sørg for at dimmeren er installert, og at strømmen er på.',
        li2: 'Start paringen på dimmeren slik brukerveiledningen beskriver.',
        factoryResetInfo: 'For tilbakestilling, se brukerveiledningen.',
      },
    },
    authorizedTechnicianInstructionWarning: 'Enheten bør installeres av en autorisert elektriker.',
  },
  namronHeatingPanel: {
    displayName: 'Namron panelovn',
    pairingInstruction: {
      page0: {
        paragraph1: 'Panelovnen må installeres slik installasjonsmanualen beskriver.',
        paragraph2: 'Slå på panelovnen og start paringen. Panelovnen må aldri dekkes til.',
        paragraph3A: 'Gå',
        paragraph3Link: 'hit',
        paragraph3B: 'for å lese mer om installasjon og overvåking.',
        paragraph3:
          'Gå <link>hit</link> for å lese mer om installasjon og overvåking. For tilbakestilling og sammenkobling, se brukerveiledningen.',
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Panelovnen må installeres slik installasjonsmanualen beskriver.',
        paragraph2: 'Slå på panelovnen og start paringen. Panelovnen må aldri dekkes til.',
        paragraph3:
          'Gå <link>hit</link> for å lese mer om installasjon og overvåking. For tilbakestilling og sammenkobling, se brukerveiledningen.',
      },
    },
  },
  namronExtensionCord: {
    displayName: 'Namron skjøteledning',
    pairingInstruction: {
      page0: {
        paragraph1: 'Sett skjøteledningen i en stikkontakt og start paringen slik brukerveiledningen beskriver.',
        paragraph2A: 'Gå',
        paragraph2Link: 'hit',
        paragraph2B: 'for å lese mer om installasjon og overvåking.',
        paragraph2:
          'Gå <link>hit</link> for å lese mer om installasjon og overvåking. For tilbakestilling og sammenkobling, se brukerveiledningen.',
      },
    },
  },
};
