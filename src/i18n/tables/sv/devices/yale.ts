import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page2: {
        li2: 'Ange  <b># masterkod #</b>.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
