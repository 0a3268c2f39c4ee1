/*
 * Supplies the French wording for a family of smart-home devices: a display name for each one and,
 * for some, the steps for installing it and connecting it to the gateway. It is pure data with no
 * logic, so a lookup walks from device key to section, then to a page where there is one, and ends
 * at a string. The English table is imported with `import type`, which TypeScript erases, so this
 * import loads no English text at run time; it only lends its shape to the annotation on the
 * constant. Keys are therefore shared identifiers, and only the values are translated.
 */
import type { climax as english } from '../../en/devices/climax';
import type { Some } from '../../types';

/**
 * Keys must match the English table, because `typeof english` derives the type from it; rename a
 * key there first. The depth varies: climaxKeypad nests steps under page0 and page1, while
 * climaxSmartPlug and climaxIndoorSiren put li1 to li3 directly under installationGuide. Numbering
 * restarts on each page. The number carries the step order, not the position in the source: in
 * climaxPetImmuneSensor page0, li2 (insert the batteries) is written last, yet belongs before li3
 * (add the device). Since JavaScript keeps insertion order for such keys, iterating that page
 * gives li1, li3, li4, li2. The last three devices hold a displayName alone.
 */
export const climax: Some<typeof english> = {
  climaxPetImmuneSensor: {
    displayName: 'Détecteur compatible animaux',
    installationGuide: {
      page0: {
        li1: 'Ouvrez le compartiment des piles du détecteur.',
        li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li4: "Lancez la recherche sur le détecteur comme décrit dans le manuel du fabricant et attendez que l'application indique qu'il est connecté.",
        li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
      },
      page1: {
        placementInfo:
          "Placez le détecteur de manière à ce qu'il surveille la pièce. Eloignez-le des radiateurs et de la lumière directe du soleil, ainsi que des meubles sur lesquels des animaux peuvent grimper.",
        li1: 'Consultez la hauteur de montage dans le manuel du fabricant.',
        li2: "Fixez l'arrière du détecteur au mur.",
        li3: 'Remettez la face avant en place.',
        li4: 'Traversez la pièce et vérifiez que le détecteur vous détecte.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Ouvrez le compartiment des piles du détecteur.',
      },
      page1: {
        description: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
      },
      page2: {
        description:
          'Lancez la recherche sur le détecteur comme décrit dans le manuel du fabricant.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page3: {
        description: "Attendez que l'application indique que le détecteur est connecté.",
      },
    },
  },
  climaxSmokeSensor: {
    displayName: 'Capteur fumée',
    installationGuide: {
      page0: {
        note: 'Ne peignez et ne couvrez jamais le détecteur de fumée.',
        li1: 'Insérez les piles.',
        li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li3: 'Lancez la recherche sur le détecteur comme décrit dans le manuel du fabricant.',
        li4: "Attendez que l'application indique que le détecteur est connecté.",
      },
      page1: {
        li1: 'Choisissez un emplacement au plafond. Respectez les distances indiquées dans le manuel du fabricant.',
        li2: 'Fixez le socle de montage au plafond.',
        li3: 'Fixez le détecteur sur le socle de montage.',
        li4: 'Testez le détecteur comme décrit dans le manuel du fabricant.',
      },
    },
  },
  climaxMagnetContact: {
    displayName: 'Contact magnétique',
    installationGuide: {
      page0: {
        li1: "Le contact magnétique doit être monté sur le cadre intérieur de la porte ou de la fenêtre, et l'aimant sur la porte ou la fenêtre.",
        li2: "Insérez la pile. Assurez-vous qu'elle est dans le bon sens.",
        li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li4: 'Lancez la recherche sur le contact magnétique comme décrit dans le manuel du fabricant.',
        li5: "Attendez que l'application indique que le contact magnétique est connecté.",
      },
      page1: {
        li1: 'Nettoyez les surfaces avant le montage.',
        li2: 'Fixez le contact magnétique sur le cadre.',
        li3: "Fixez l'aimant sur la porte ou la fenêtre, à côté du contact magnétique.",
        li4: "Ouvrez et fermez la porte ou la fenêtre et vérifiez que l'application affiche le changement.",
      },
    },
  },
  climaxSmartPlug: {
    displayName: 'Prise connectée',
    installationGuide: {
      li1: 'Branchez la prise connectée sur une prise murale.',
      li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
      li3: "Lancez la recherche sur la prise connectée comme décrit dans le manuel du fabricant et attendez que l'application indique qu'elle est connectée.",
    },
  },
  climaxIndoorSiren: {
    displayName: 'Sirène intérieure',
    installationGuide: {
      li1: 'Branchez la sirène comme décrit dans le manuel du fabricant.',
      li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
      li3: "Lancez la recherche sur la sirène comme décrit dans le manuel du fabricant et attendez que l'application indique qu'elle est connectée.",
    },
    pairingInstruction: {
      page0: {
        description: 'Branchez la sirène comme décrit dans le manuel du fabricant.',
      },
      page1: {
        description:
          'Lancez la recherche sur la sirène comme décrit dans le manuel du fabricant.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description: "Attendez que l'application indique que la sirène est connectée.",
      },
    },
  },
  climaxKeypad: {
    displayName: 'Clavier',
    installationGuide: {
      page0: {
        li1: "Ouvrez le compartiment des piles et insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li3: 'Lancez la recherche sur le clavier comme décrit dans le manuel du fabricant.',
        li4: "Attendez que l'application indique que le clavier est connecté.",
      },
      page1: {
        li1: "Choisissez un endroit facile d'accès près de l'entrée.",
        li2: "Fixez l'arrière du clavier au mur.",
        li3: 'Remettez la face avant en place.',
        li4: "Vérifiez que le clavier fonctionne à l'endroit où il est monté.",
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Ouvrez le compartiment des piles du clavier.',
      },
      page1: {
        description: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
      },
      page2: {
        description:
          'Lancez la recherche sur le clavier comme décrit dans le manuel du fabricant.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page3: {
        description: "Attendez que l'application indique que le clavier est connecté.",
      },
    },
  },
  climaxSmokeDetector: {
    displayName: 'Capteur fumée - Climax',
  },
  climaxDoorContact: {
    displayName: 'Capteur porte et fenêtre - Climax',
  },
  climaxDoorContact0312: {
    displayName: 'Capteur porte et fenêtre 03.12 - Climax',
  },
};
