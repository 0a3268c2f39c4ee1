/*
 * Holds the French mounting and pairing texts for two smoke detectors, typed against the English
 * table through an import that is erased at runtime. Each entry splits its texts into an
 * installation guide and a pairing instruction, both divided into page0 and page1. The two entries
 * share much of their wording but differ in the order of work: the first detector is connected
 * before it is mounted, while the second runs on 230V and is wired by an electrician before
 * pairing.
 */
import type { fireAngel as english } from '../../en/devices/fireAngel';
import type { Some } from '../../types';

/**
 * The number in a key gives the step order, not its place in the source: the second entry is
 * written backwards, so li1, which cuts the power, stands below li3, which restores it.
 * Installation steps restart at li1 on each page, whereas pairing steps run on, with li1 to li5 on
 * page0 and li6 and li7 on page1. The first pairing step also differs on purpose in what is moved:
 * the loose detector is brought to the gateway, but for the wired one the gateway is brought to
 * the detector. Don't swap these texts between entries.
 */
export const fireAngel: Some<typeof english> = {
  fireangelSmokeSensor: {
    displayName: 'Capteur fumée FireAngel',
    installationGuide: {
      page0: {
        listHeader: 'Avant de monter le détecteur de fumée',
        li1: 'Lisez le manuel du fabricant.',
        li2: 'Choisissez un emplacement au plafond. Respectez les distances indiquées dans le manuel du fabricant.',
        li3: 'Connectez le détecteur de fumée à la passerelle avant de le monter.',
      },
      page1: {
        listHeader: 'Montage du détecteur de fumée',
        li1: 'Retirez le socle de montage du détecteur de fumée.',
        li2: 'Fixez le socle de montage au plafond.',
        li3: 'Fixez le détecteur de fumée sur le socle de montage.',
        li4: 'Testez le détecteur de fumée comme décrit dans le manuel du fabricant.',
        li5: 'Testez-le régulièrement, à la fréquence indiquée dans le manuel du fabricant.',
        li6: 'Ne peignez et ne couvrez jamais le détecteur de fumée.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Gardez le détecteur de fumée près de la passerelle pendant la connexion.',
        li2: 'Retirez le socle de montage du détecteur de fumée.',
        li3: 'Vérifiez que le module radio est en place, comme indiqué dans le manuel du fabricant.',
        li4: 'Mettez le détecteur de fumée en marche comme décrit dans le manuel du fabricant.',
        li5: 'Lancez la recherche sur le détecteur de fumée comme décrit dans le manuel du fabricant.',
      },
      page1: {
        li6: "Attendez que l'application indique que le détecteur de fumée est connecté.",
        li7: 'Testez le détecteur de fumée comme décrit dans le manuel du fabricant.',
      },
    },
  },
  fireangelSmokeSensorSMF: {
    displayName: 'Capteur fumée FireAngel SM-F 230V',
    installationGuide: {
      page0: {
        listHeader: 'Avant de monter le détecteur de fumée',
        li3: 'Gardez la passerelle à portée du détecteur de fumée.',
        li2: 'Choisissez un emplacement au plafond. Respectez les distances indiquées dans le manuel du fabricant.',
        li1: 'Le détecteur de fumée fonctionne en 230V et doit être installé par un électricien agréé.',
      },
      page1: {
        li6: 'Ne peignez et ne couvrez jamais le détecteur de fumée.',
        li5: 'Testez-le régulièrement, à la fréquence indiquée dans le manuel du fabricant.',
        li4: 'Testez le détecteur de fumée comme décrit dans le manuel du fabricant.',
        li3: 'Fixez le détecteur de fumée sur le socle de montage et rétablissez le courant.',
        li2: "Faites fixer le socle de montage et raccorder l'alimentation par l'électricien, comme indiqué dans le manuel du fabricant.",
        li1: 'Coupez le courant au tableau électrique avant le début des travaux.',
        listHeader: 'Montage du détecteur de fumée',
      },
    },
    pairingInstruction: {
      page1: {
        li7: 'Testez le détecteur de fumée comme décrit dans le manuel du fabricant.',
        li6: "Attendez que l'application indique que le détecteur de fumée est connecté.",
      },
      page0: {
        li5: 'Lancez la recherche sur le détecteur de fumée comme décrit dans le manuel du fabricant.',
        li4: 'Assurez-vous que le détecteur de fumée est sous tension.',
        li3: "Demandez à l'électricien de vérifier que le module radio est en place, comme indiqué dans le manuel du fabricant.",
        li2: 'Assurez-vous que le détecteur de fumée a été installé par un électricien agréé.',
        li1: 'Gardez la passerelle près du détecteur de fumée pendant la connexion.',
      },
    },
  },
};
