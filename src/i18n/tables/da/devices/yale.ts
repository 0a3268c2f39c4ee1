import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    pairingInstruction: {
      page2: {
        li2: 'Indtast <b># master kode #</b>',
      },
    },
    instruction: {
      page0: {
        checkInformationDescription: 'Tjek venligst «Installationsvejledning» <u>før</u> du klikker på knappen NÆSTE.',
      },
      page3: {
        step3: 'Trin 2. Forbind modulet til Gatewayen:',
        li1: 'Anbring Gatewayen tæt ved dørlåsen.',
      },
    },
  },
};
