import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    pairingInstruction: {
      page0: {
        paragraph3:
          'Die ersten beiden von der App hinzugefügten Codes werden zu den Mastercodes und die Benutzer mit diesen Codes können nicht entfernt werden.',
      },
      page1: {
        paragraph1:
          'Das Modul sucht nun automatisch bis zu 4 Minuten lang nach einem Netzwerk, zu dem es sich verbinden kann.',
      },
    },
    installationGuide: {
      paragraph4: 'Haben Sie weiterhin Probleme, wenden Sie sich an den Support von %{appName}.',
      installationManualLink: 'GrovantCode V2 Installationshandbuch',
      installationManualLinkWithTags: '<link>GrovantCode V2 Installationshandbuch</link>',
    },
  },
};
