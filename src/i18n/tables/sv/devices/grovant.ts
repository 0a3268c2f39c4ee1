import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    installationGuide: {
      paragraph4: 'Har du fortfarande problem, vänligen kontakta %{appName} Support.',
      installationManualLink: 'GrovantCode V2 Installationsvägledning',
      installationManualLinkWithTags: '<link>GrovantCode V2 Installationsvägledning</link>',
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    installationGuide: {
      installationManualLink: '%{modelName} Installationsvägledning',
      paragraph3: 'Har du problem att integrera %{modelName}? Se videon i länken under.',
      paragraph4: 'Har du fortfarande problem, vänligen kontakta %{appName} Support.',
      installationManualLinkWithTags: '<link>%{modelName} Installationsvägledning</link>',
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: '%{modelName} Installationsvägledning',
      paragraph3: 'Har du problem att integrera %{modelName}? Se videon i länken under.',
      paragraph4: 'Har du fortfarande problem, vänligen kontakta %{appName} Support.',
      delayInfo: '<b>Obs!</b>\nVÄNTA UPP TILL 15 MINUTER INNAN DU LÄGGER TILL ÅTKOMSTER.',
      installationManualLinkWithTags: '<link>%{modelName} Installationsvägledning</link>',
    },
    pairingInstruction: {
      page1: {
        delayInfo: '<b>Obs!</b>\nVÄNTA UPP TILL 15 MINUTER INNAN DU LÄGGER TILL ÅTKOMSTER.',
      },
      page2: {
        delayInfo: '<b>Obs!</b>\nVÄNTA UPP TILL 15 MINUTER INNAN DU LÄGGER TILL ÅTKOMSTER.',
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
