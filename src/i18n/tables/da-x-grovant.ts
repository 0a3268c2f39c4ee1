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
        page0: {
          moreInformationDescription:
            'Klik på "Mere information" for at læse, hvordan du forbinder dørlåsen til Gatewayen og kommer i gang med at bruge den.',
        },
        page1: {
          step1:
            'Trin 1. Nulstil dørlåsen:\n\nDørlåsen SKAL nulstilles, FØR den forbindes til Gatewayen.\n\nFølg disse trin:',
        },
        page3: {
          step3: 'Trin 2. Forbind modulet til Gateway:',
          li1: 'Anbring Gateway tæt ved dørlåsen.',
          description1:
            'I næste trin vil Gateway søge efter modulet. Placér den tæt ved dørlåsen, følg trinene nedenfor, og tryk derefter på "Fortsæt".',
        },
        page4: {
          description1:
            'Dørlåsen er nu tilsluttet Gatewayen. Hvis den ikke virker, så gå tilbage til trin 1 for at fuldføre fabriksindstillingerne og følg trinene.',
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
