/*
 * Supplies the French texts for a dimmer, a heating panel and an extension cord, typed against the
 * English table by an import that is erased at runtime. Much of the detail is left to the printed
 * manual, which the texts refer to for pairing and factory reset. The sentence with a link exists
 * in two forms, as separate pieces around the link word and as one string with <link> tags.
 */
import type { namron as english } from '../../en/devices/namron';
import type { Some } from '../../types';

/**
 * In the split form, the keys ending in A, Link and B are read in that order, and none of the
 * pieces has a space at its edges, so whoever joins them must add the spaces: 'Appuyez' and 'ici'
 * would otherwise become 'Appuyezici'. The tagged string says more than the pieces, as it adds the
 * sentence on factory reset and pairing. The panel's three full paragraphs are the same in its
 * guide and its pairing page, so edit both. The dimmer's electrician warning sits beside the
 * pages, not inside one.
 */
export const namron: Some<typeof english> = {
  namronDimmer: {
    displayName: 'Variateur Namron',
    installationGuide: {
      page0: {
        dimensionsImageTitle: 'Dimensions',
        moreInformationMessage: "Consultez le manuel d'utilisation pour plus d'informations sur l'installation.",
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Assurez-vous que le variateur est installé et sous tension.',
        li2: "Lancez l'appairage sur le variateur comme décrit dans le manuel d'utilisation.",
        factoryResetInfo: "Pour la réinitialisation d'usine, consultez le manuel d'utilisation.",
      },
    },
    authorizedTechnicianInstructionWarning: 'Le périphérique doit être installé par un électricien agréé.',
  },
  namronHeatingPanel: {
    displayName: 'Panneau chauffant Namron',
    pairingInstruction: {
      page0: {
        paragraph1: "Le panneau chauffant doit être installé comme décrit dans le manuel d'installation.",
        paragraph2: "Mettez le panneau chauffant en marche et lancez l'appairage. Ne couvrez jamais le panneau.",
        paragraph3A: 'Appuyez',
        paragraph3Link: 'ici',
        paragraph3B: "pour en savoir plus sur l'installation et la surveillance.",
        paragraph3:
          "Appuyez <link>ici</link> pour en savoir plus sur l'installation et la surveillance. Pour la réinitialisation d'usine et l'appairage, consultez le manuel d'utilisation.",
      },
    },
    installationGuide: {
      page0: {
        paragraph1: "Le panneau chauffant doit être installé comme décrit dans le manuel d'installation.",
        paragraph2: "Mettez le panneau chauffant en marche et lancez l'appairage. Ne couvrez jamais le panneau.",
        paragraph3:
          "Appuyez <link>ici</link> pour en savoir plus sur l'installation et la surveillance. Pour la réinitialisation d'usine et l'appairage, consultez le manuel d'utilisation.",
      },
    },
  },
  namronExtensionCord: {
    displayName: 'Rallonge Namron',
    pairingInstruction: {
      page0: {
        paragraph1:
          "Branchez la rallonge sur une prise murale et lancez l'appairage comme décrit dans le manuel d'utilisation.",
        paragraph2A: 'Appuyez',
        paragraph2Link: 'ici',
        paragraph2B: "pour en savoir plus sur l'installation et la surveillance.",
        paragraph2:
          "Appuyez <link>ici</link> pour en savoir plus sur l'installation et la surveillance. Pour la réinitialisation d'usine et l'appairage, consultez le manuel d'utilisation.",
      },
    },
  },
};
