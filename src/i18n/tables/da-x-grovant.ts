import type { English } from './en';
import type { Some } from './types';

/** What the Grovant edition words its own way; the rest is the common Danish table. */
export const daXGrovant: Some<English> = {
  leave: 'Ja, afslut',
  rooms: {
    apartmentBuilding_furnaceRoom: 'Ovnsrum',
    officeBuilding_reception: 'Reception',
  },
  unsavedChangesAlert: {
    leave: 'Ja, afslut',
  },
  devices: {
    develcoSmartCable: {
      installationGuide: {
        page1: {
          li12: "LED'en holder op med at blinke, når enheden er tilsluttet Gatewayen.",
        },
      },
    },
    develcoSmartRelay16ADIN: {
      pairingInstruction: {
        page3: {
          description:
            "Smart Relay begynder nu at søge (op til 15 minutter) efter et Zigbee -netværk, der skal tilsluttes. \n\nMens Smart Relay søger efter et netværk, blinker LED'en rødt. ",
        },
      },
    },
    yaleDoormanV2N: {
      instruction: {
        page3: {
          step3: 'Trin 2. Forbind modulet til Gateway:',
          li1: 'Anbring Gateway tæt ved dørlåsen.',
        },
      },
    },
    climaxSmokeSensor: {
      installationGuide: {
        page0: {
          li1: 'Fjern isoleringsstrimlen fra batteriet eller indsæt batterier',
        },
      },
    },
    climaxMagnetContact: {
      installationGuide: {
        page0: {
          li1: 'Magnetkontakten skal monteres på døren eller vinduesrammen og magneten på døren eller vinduet.',
        },
      },
    },
  },
};
