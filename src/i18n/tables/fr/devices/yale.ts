import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    pairingInstruction: {
      page2: {
        li2: 'Entrez <b># code maître #</b>.',
      },
    },
  },
};
