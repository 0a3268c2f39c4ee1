import type { develco as english } from '../../en/devices/develco';
import type { Some } from '../../types';

export const develco: Some<typeof english> = {
  develcoSmartCable: {
    installationGuide: {
      page1: {
        li12: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
    },
  },
  develcoSmartRelay16ADIN: {
    pairingInstruction: {
      page3: {
        description: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Smart-kontakt Mini UK',
  },
};
