import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    pairingInstruction: {
      page0: {
        paragraph3:
          "Les deux premiers codes ajoutés à partir de l'application deviendront les codes maîtres et les utilisateurs avec ces codes ne peuvent pas être supprimés.",
      },
      page1: {
        paragraph1: 'Le module recherchera automatiquement pendant maximum 4 minutes un réseau auquel se connecter.',
      },
    },
    installationGuide: {
      paragraph4: 'Vous rencontrez toujours des problèmes, contactez le support %{appName}.',
      installationManualLink: "Manuel d'installation GrovantCode V2",
      installationManualLinkWithTags: "<link>Manuel d'installation GrovantCode V2</link>",
    },
  },
};
