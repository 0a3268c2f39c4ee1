/*
 * Gathers French texts for devices of several makers together with texts that belong to no single
 * device, such as fallback-style names, lock dialogs and manufacturer names. Entries therefore
 * differ in shape: some have paged guides and pairing steps, many have just a display name, and
 * doorLock and vendorDisplayName have no display name at all. The English table gives the type
 * through an import that is erased at runtime. Since the device index spreads this object, its
 * general keys end up on the same level as the device keys and must not clash with them.
 */
import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

/**
 * vendorDisplayName maps vendor keys straight to strings, and two keys may share a name, as vesklo
 * and calbrok do, so a name can't be turned back into a key. Its unknown is a vendor, while the
 * top-level unknown is a device. Press counts in the first lock's pairing texts are instructions:
 * one press starts the search, three calibrate, seven cancel. In idLock, the sections with and
 * without QR code are alternatives, each numbered from li1, and paragraph2 quotes
 * installationVideoButtonLabel, so reword both together. In EMINorwegianHAN, activationInfo comes
 * last but states a condition to meet before li1.
 */
export const others: Some<typeof english> = {
  unknown: {
    displayName: 'Périphérique inconnu',
  },
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Déverrouillage',
    unlockingConfirmationMessage: 'Êtes-vous sûr de vouloir déverrouiller le Danalock?',
    connectionErrorTitle: 'Erreur de connexion!',
    connectionErrorMessage:
      "Impossible de récupérer le statut actuel de Danalock. S'il vous plaît vérifier votre appareil.",
    installationGuide: {
      li1: 'Montez la serrure comme décrit dans son manuel.',
      pairingInfo: 'Gardez la porte ouverte pendant la connexion et le calibrage de la serrure.',
      li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez Danalock V3 BTZB. La passerelle passe automatiquement en mode d'appairage.",
      li3: 'Appuyez sur le bouton situé dans le petit trou de la serrure.',
      li4: "Attendez que l'application indique que la serrure est connectée.",
      li5: 'Calibrez la serrure comme décrit dans son manuel.',
    },
    pairingInstruction: {
      page0: {
        description:
          "Montez la serrure et insérez les piles comme décrit dans son manuel. Gardez la porte ouverte jusqu'à ce que la serrure soit calibrée.",
      },
      page1: {
        description:
          'Appuyez une fois sur le bouton situé dans le petit trou de la serrure. La serrure commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description:
          'Pour calibrer la serrure, appuyez 3 fois sur le bouton. Pour annuler, appuyez 7 fois. Consultez le manuel de la serrure pour plus de détails.',
      },
      page3: {
        description:
          "Attendez que l'application indique que la serrure est connectée. Testez-la ensuite avec la porte ouverte.",
      },
    },
  },
  EMINorwegianHAN: {
    displayName: 'EMI Norwegian HAN',
    installationGuide: {
      page0: {
        li1: "Trouvez le port HAN de votre compteur électrique. N'ouvrez aucun couvercle scellé.",
        li2: 'Raccordez le périphérique au port HAN avec son câble.',
        li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li4: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
        li5: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
        li6: 'Placez le périphérique près du compteur, à un endroit où la LED est visible.',
        activationInfo:
          'Le port HAN de votre compteur électrique doit être activé avant de commencer. Contactez votre gestionnaire de réseau pour le faire activer.',
      },
    },
  },
  doorLock: {
    connectionErrorMessage: 'Impossible de se connecter à %{deviceName}. Veuillez vérifier votre périphérique!',
    connectionErrorTitle: 'INFORMATION',
    passwordInput: {
      title: 'Entrez votre mot de passe',
      description: 'Un mot de passe valide est requis pour modifier votre serrure.\n',
    },
  },
  airQualitySensor: {
    displayName: "Qualité de l'air",
  },
  panicButton: {
    displayName: 'Bouton SOS',
    installationGuide: {
      page0: {
        description: "Réinitialisez le bouton s'il a déjà été connecté ou s'il ne se connecte pas:",
        li1: "Supprimez le périphérique de l'application s'il y figure encore.",
        li2: "Maintenez le bouton enfoncé jusqu'à ce que la LED rouge clignote en continu.",
        li3: 'Relâchez le bouton.',
        li4: "Ajoutez à nouveau le périphérique dans l'application.",
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Connectez le bouton à la passerelle:',
        li1: 'Gardez le bouton près de la passerelle.',
        li2: 'Appuyez sur le bouton pour lancer la recherche.',
        li3: 'La LED clignote en rouge pendant que le bouton recherche la passerelle.',
        li4: 'Lorsque la LED cesse de clignoter, le bouton est connecté à la passerelle.',
        additionalInformation:
          "Si le bouton ne se connecte pas, réinitialisez-le comme décrit dans le guide d'installation.",
      },
    },
  },
  ioModule: {
    displayName: 'Module IO numérique',
    installationGuide: {
      page0: {
        li1: '<b>Relais pour montage intérieur.</b>',
        li2: '<b>Environnement</b>\n• Température de fonctionnement: 0 à + 50℃\n• Humidité relative: 5 - 95% (sans condensation)\n• Classe IP: IP20',
        li3: '<b>Caractéristiques des sorties</b>\n• 2 sorties NO/NC - on/off ou impulsion\n• Tension de commutation max.: 30V\n• Courant de commutation max.: 1A',
      },
      page1: {
        li1: 'Le module doit être raccordé par un installateur qualifié, comme indiqué dans le manuel du fabricant.',
        li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez Module IO numérique. Appuyez ensuite sur le bouton indiqué ci-dessous.",
        mmiResetButton: 'Bouton MMI/réinitialisation',
        li3: "Attendez que l'application indique que le module est connecté.",
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Assurez-vous que le module est monté et sous tension.',
      },
      page1: {
        description:
          'Appuyez sur le bouton indiqué ci-dessous pour lancer la recherche. Consultez le manuel du fabricant si le module ne se connecte pas.',
        mmiResetButton: 'Bouton MMI/réinitialisation',
      },
    },
  },
  smartButton: {
    displayName: 'Bouton connecté',
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph1:
          "Montez la serrure avant de la connecter à la passerelle. Gardez la porte ouverte jusqu'à ce que la serrure soit connectée.",
        paragraph2:
          "Appuyez sur «Vidéo d'installation» pour voir une vidéo complète sur l'installation de <b>ID Lock</b>.",
        installationVideoButtonLabel: "Vidéo d'installation",
      },
      page1: {
        withoutQRSection: {
          header: 'Sans code QR',
          li1: 'Gardez la porte ouverte.',
          li2: 'Assurez-vous que le module radio est en place, comme indiqué dans le manuel de la serrure.',
          li3: 'Activez le clavier de la serrure.',
          li4: 'Entrez le code maître comme décrit dans le manuel de la serrure.',
          li5: 'Choisissez le menu de connexion du module radio.',
          li6: "Attendez que l'application indique que la serrure est connectée.",
        },
        withQRSection: {
          li1: 'Gardez la porte ouverte.',
          li2: 'Trouvez le code QR fourni avec le module radio.',
          li3: 'Scannez le code QR.',
          li4: 'Insérez le module radio comme indiqué dans le manuel de la serrure.',
          li5: 'Lancez la connexion sur la serrure comme décrit dans son manuel.',
          li6: "Attendez que l'application indique que la serrure est connectée.",
          header: 'Avec code QR',
        },
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Vous trouverez des instructions de montage et des vidéos sur le site web du fabricant.',
        paragraph2: 'Site web:',
        link: 'ID Lock 150 - Montering – ID Lock',
        paragraph2WithLink: 'Site web: <link>ID Lock 150 - Montering – ID Lock</link>',
      },
    },
  },
  petMotionSensorDevelco: {
    installationGuide: {
      page1: {
        heading: 'Montage au mur',
        mounting1:
          "Choisissez un endroit d'où le détecteur surveille la pièce. La hauteur de montage est indiquée dans le manuel du fabricant.",
        mounting2: "Ouvrez le boîtier et fixez l'arrière au mur.",
        mounting3: 'Remettez la face avant en place.',
      },
      page2: {
        heading: 'Montage dans un angle',
        mounting1: "Ouvrez le boîtier et fixez l'arrière dans l'angle.",
        mounting2: 'Remettez la face avant en place.',
      },
      page3: {
        heading: 'Logements avec animaux',
        mounting1: 'Eloignez le détecteur des meubles et des escaliers sur lesquels des animaux peuvent grimper.',
        mounting2: "Montez le détecteur bien droit, sans l'incliner, afin qu'il ne réagisse pas aux animaux au sol.",
      },
      page0: {
        li1: 'Ouvrez le boîtier du capteur.',
        li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li3: 'Le périphérique commence à rechercher une passerelle.',
        li4: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li5: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
        li6: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Ouvrez le boîtier du détecteur et insérez les piles.',
        warning: 'Assurez-vous que les piles sont dans le bon sens.',
      },
      page1: {
        description:
          'Le détecteur commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description: 'La LED clignote en rouge pendant que le détecteur recherche un réseau auquel se connecter.',
      },
      page3: {
        description: 'Lorsque la LED cesse de clignoter, le capteur est connecté au réseau.',
      },
    },
    displayName: 'Détecteur compatible animaux',
  },
  tessvoldTouch: {
    displayName: 'Touch',
  },
  tessvoldTouchPro: {
    displayName: 'Touch Pro',
  },
  tessvoldCode: {
    displayName: 'Code',
  },
  vendorDisplayName: {
    unknown: 'Fabricant inconnu',
    develco: 'Develco Products',
    climax: 'Climax Technology',
    danalock: 'Danalock',
    idLock: 'ID Lock 150',
    grovant: 'Grovant',
    ikea: 'IKEA',
    osram: 'OSRAM',
    yale: 'Yale',
    datek: 'Datek Wireless',
    vesklo: 'Calbrok Products',
    namron: 'Namron',
    elko: 'ELKO',
    calbrok: 'Calbrok Products',
    fireAngel: 'FireAngel',
    frient: 'frient',
    tessvold: 'tessvold',
  },
  frientWaterLeakSensor: {
    displayName: "Capteur fuite d'eau",
  },
  frientHeatSensor: {
    displayName: 'Capteur chaleur',
  },
  frientHumiditySensor: {
    displayName: 'Capteur humidité',
  },
  frientKeypad: {
    displayName: 'Clavier',
  },
  frientEntrySensor: {
    displayName: 'Capteur ouverture',
  },
  frientEntrySensorPro: {
    displayName: 'Capteur ouverture Pro',
  },
  frientSmokeSensor: {
    displayName: 'Capteur fumée',
  },
  frientMotionSensor: {
    displayName: 'Capteur mouvement',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
