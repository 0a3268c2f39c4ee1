/*
 * Holds the French text for a second family of devices, covering names, mounting guides, pairing
 * steps and, for the door and window sensor, a few state labels. Nothing is computed here: each
 * device key leads through installationGuide or pairingInstruction to plain strings, and any
 * placeholder inside them stays as literal text until a consumer replaces it. The type-only import
 * of the English table is erased on compilation and serves just to type the constant. The two
 * sections of a device describe the same connection procedure in separate strings, so a change to
 * a button time or LED colour may have to be made in both.
 */
import type { develco as english } from '../../en/devices/develco';
import type { Some } from '../../types';

/**
 * Keep `%{modelName}` exactly as written in the motion, window and smoke sensor guides: it is a
 * token, not French text, and a translated name inside the braces would no longer match. Step
 * numbers mostly run on across pages, so develcoSmartCable has li1 to li4 on page0 and li5 to li12
 * on page1; a step inserted early shifts later keys, which the English type shares. `\n\n` leaves
 * a blank line between two sentences. Reset times differ by device, 10 seconds for the heat sensor
 * but 17 for the smoke sensor, so similar sentences can't be merged.
 */
export const develco: Some<typeof english> = {
  develcoSmartCable: {
    displayName: 'Câble connecté',
    installationGuide: {
      page0: {
        li1: 'Le câble connecté fonctionne sur le secteur et doit être installé par un électricien agréé.',
        li2: 'Coupez le courant au tableau électrique avant le début des travaux.',
        li3: "Vérifiez que l'équipement raccordé ne dépasse pas la charge indiquée dans le manuel du fabricant.",
        li4: 'Placez le câble à un endroit sec où la LED reste visible.',
      },
      page1: {
        li5: "Faites ouvrir le couvercle par l'électricien.",
        li6: "Faites raccorder l'alimentation et l'équipement comme indiqué dans le manuel du fabricant.",
        li7: 'Refermez le couvercle avant de rétablir le courant.',
        li8: 'Rétablissez le courant au tableau électrique.',
        li9: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li10: 'Le périphérique commence à rechercher une passerelle.',
        li11: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
        li12: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Assurez-vous que le câble connecté a été installé par un électricien agréé.',
        li2: 'Mettez le câble connecté sous tension.',
        li3: 'Le câble connecté commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
        li4: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
        li5: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
      },
    },
  },
  develcoHumiditySensor: {
    displayName: 'Capteur humidité',
    installationGuide: {
      page0: {
        li1: 'Ouvrez le boîtier en poussant le bouton et en tirant sur la partie supérieure.',
        li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez le capteur d'humidité. La passerelle passe automatiquement en mode d'appairage.",
        li4: "La LED clignote en rouge pendant que le capteur d'humidité recherche une passerelle.",
        li5: "Lorsque la LED cesse de clignoter, le capteur d'humidité est connecté à la passerelle.",
      },
      page1: {
        li6: "Ouvrez le boîtier du capteur d'humidité et retirez les piles.",
        li7: "Fixez l'arrière du boîtier au mur, loin des radiateurs, des fenêtres et de la lumière directe du soleil.",
        li8: "Remettez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li9: "Assurez-vous que le capteur d'humidité est connecté à une passerelle avant de refermer le boîtier.",
      },
    },
    pairingInstruction: {
      page0: {
        description:
          "Ouvrez le capteur d'humidité en poussant le bouton et en tirant sur la partie supérieure du boîtier.",
      },
      page1: {
        description:
          "Insérez des piles AA dans le capteur d'humidité en respectant les polarités. Le périphérique recherche un réseau Zigbee auquel se connecter (jusqu'à 15 minutes).",
      },
      page2: {
        description: "Lorsque la LED cesse de clignoter, le capteur d'humidité est connecté au réseau Zigbee.",
      },
      page3: {
        description: "Refermez le boîtier. Le capteur d'humidité est prêt à l'emploi.",
      },
    },
  },
  develcoAirQualitySensor: {
    displayName: "Qualité de l'air",
    installationGuide: {
      page0: {
        li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li4: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
        li5: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
        li1: "Ouvrez le boîtier du capteur de qualité de l'air.",
      },
      page1: {
        li6: "Choisissez un endroit où l'air circule librement autour du capteur.",
        li7: 'Eloignez le capteur des fenêtres, des aérations, des radiateurs et de la lumière directe du soleil.',
        li8: "Ouvrez le boîtier et fixez l'arrière au mur.",
        li9: 'Assurez-vous que le capteur est connecté à la passerelle avant de refermer le boîtier.',
        li10: 'Remettez la face avant en place.',
      },
    },
    pairingInstruction: {
      page0: {
        description: "Ouvrez le boîtier du capteur de qualité de l'air.",
      },
      page1: {
        description: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
      },
      page2: {
        description:
          'Le capteur commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page3: {
        description: 'La LED clignote en rouge pendant que le capteur recherche un réseau auquel se connecter.',
      },
      page4: {
        description: 'Lorsque la LED cesse de clignoter, le capteur est connecté au réseau.',
      },
    },
  },
  develcoHeatSensor: {
    displayName: 'Capteur chaleur',
    installationGuide: {
      page0: {
        li1: "Retirez le détecteur de son socle de montage et insérez la pile, ou retirez la languette de la pile s'il y en a une.",
        li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez le détecteur de chaleur. La passerelle passe automatiquement en mode d'appairage.",
        li3: 'La LED clignote en rouge pendant que le détecteur de chaleur recherche une passerelle.',
        li4: 'Le bouton LED cesse de clignoter lorsque le détecteur de chaleur est connecté à la passerelle.',
      },
      page1: {
        li5: 'Choisissez un emplacement au plafond. Respectez les distances indiquées dans le manuel du fabricant.',
        li6: 'Fixez le socle de montage au plafond.',
        li7: 'Assurez-vous que le détecteur est connecté à la passerelle avant de le monter.',
        li8: "Placez le détecteur sur le socle de montage et tournez-le jusqu'à ce qu'il se verrouille.",
        li9: 'Testez le détecteur comme décrit dans le manuel du fabricant.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          "Retirez le détecteur de son socle de montage et insérez la pile, ou retirez la languette de la pile s'il y en a une.",
        warning: 'Ne peignez et ne couvrez jamais le détecteur de chaleur.',
      },
      page1: {
        description:
          "Le détecteur de chaleur commence à rechercher un réseau auquel se connecter. Cela peut prendre jusqu'à 15 minutes.\n\nAssurez-vous que la passerelle est en mode de recherche.",
      },
      page2: {
        description:
          "Pendant la recherche d'un réseau, le bouton LED à l'arrière du détecteur de chaleur clignote. Si la recherche a expiré, maintenez le voyant LED enfoncé pendant 10 secondes pour la relancer.",
      },
      page3: {
        description: 'Lorsque la LED cesse de clignoter, le détecteur de chaleur est connecté au réseau.',
      },
    },
  },
  develcoWaterLeakSensor: {
    displayName: "Capteur fuite d'eau",
    installationGuide: {
      placementInfo: "Le détecteur de fuite d'eau doit être placé au sol, là où de l'eau risque de s'écouler.",
      li1: 'Retirez le couvercle supérieur.',
      li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
      li3: 'Le périphérique commence à rechercher une passerelle.',
      li4: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez le détecteur de fuite d'eau. La passerelle passe automatiquement en mode d'appairage.",
      li5: "La LED clignote en rouge pendant que le détecteur de fuite d'eau recherche une passerelle.",
      li6: "Le bouton LED cesse de clignoter lorsque le détecteur de fuite d'eau est connecté à la passerelle.",
    },
    pairingInstruction: {
      page0: {
        description: "Gardez le détecteur de fuite d'eau près de la passerelle pendant la connexion.",
        warning: "N'insérez pas encore les piles.",
      },
      page1: {
        description: "Retirez le couvercle supérieur du détecteur de fuite d'eau.",
      },
      page2: {
        description: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
      },
      page3: {
        description:
          "Le détecteur de fuite d'eau commence à rechercher un réseau. Cela peut prendre jusqu'à 15 minutes.\nAssurez-vous que la passerelle est en mode de recherche.",
        warning:
          "La LED clignote en rouge pendant que le détecteur de fuite d'eau recherche un réseau auquel se connecter.",
      },
      page4: {
        description: "Lorsque la LED cesse de clignoter, le détecteur de fuite d'eau est connecté au réseau.",
      },
    },
  },
  develcoSmartRelay16ADIN: {
    displayName: 'Relais connecté 16A DIN',
    installationGuide: {
      page0: {
        li1: 'Le relais doit être installé par un électricien agréé. Coupez le courant au tableau électrique avant le début des travaux.',
        li2: 'Faites fixer le relais sur le rail DIN et faites-le raccorder comme indiqué dans le manuel du fabricant.',
      },
      page1: {
        li3: "Rétablissez le courant lorsque l'électricien a terminé les travaux.",
      },
      page2: {
        li4: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li5: 'Le périphérique commence à rechercher une passerelle.',
        li6: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
        li7: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Assurez-vous que le relais a été installé par un électricien agréé.',
        warning: "Le relais fonctionne sur le secteur. Ne l'ouvrez pas et ne touchez pas les fils.",
      },
      page1: {
        description: 'Mettez le relais sous tension.',
      },
      page2: {
        description:
          'Le relais commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page3: {
        description: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
      },
      page4: {
        description:
          "Lorsque la LED cesse de clignoter, le relais est connecté au réseau.\n\nS'il ne se connecte pas, consultez le manuel du fabricant pour savoir comment relancer la recherche.",
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Prise connectée Mini UK',
    installationGuide: {
      li1: 'Branchez la prise connectée sur une prise murale.',
      li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
      li3: 'Le périphérique commence à rechercher une passerelle.',
      li4: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
      li5: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
      li6: "Si la recherche a expiré, maintenez le bouton enfoncé pendant 10 secondes jusqu'à ce que la LED rouge clignote en continu.",
      li7: 'La sortie de la prise connectée est active lorsque la LED verte est allumée.',
    },
    pairingInstruction: {
      page0: {
        description: 'Branchez la prise connectée sur une prise murale.',
        warning: 'Ne raccordez pas une charge supérieure à la charge maximale indiquée dans le manuel du fabricant.',
      },
      page1: {
        description:
          'La prise connectée commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description:
          'La LED clignote en rouge pendant que la prise connectée recherche un réseau auquel se connecter. Si la recherche a expiré, maintenez le bouton enfoncé pendant 10 secondes pour la relancer.',
      },
      page3: {
        description: 'Lorsque la LED cesse de clignoter, la prise est connectée au réseau.',
      },
    },
  },
  develcoSmartPlugMiniFrench: {
    displayName: 'Prise connectée Mini France',
  },
  develcoSmartPlugMiniDK: {
    displayName: 'Prise connectée Mini DK',
  },
  develcoMotionSensor: {
    displayName: 'Capteur mouvement',
    installationGuide: {
      page0: {
        li1: 'Ouvrez le boîtier du détecteur de mouvement.',
        li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li3: 'Le détecteur de mouvement commence à rechercher une passerelle.',
        li4: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez %{modelName}. La passerelle passe automatiquement en mode d'appairage.",
        li5: 'La LED clignote en rouge pendant que le détecteur de mouvement recherche une passerelle.',
        li6: 'Lorsque la LED cesse de clignoter, le détecteur de mouvement est connecté à la passerelle.',
      },
      page1: {
        openingInfo: 'Ouvrez le boîtier avant de monter le détecteur. Il peut être monté de deux façons:',
        mountingTypeA: 'À plat sur le mur.',
        mountingTypeB: 'Dans un angle.',
        heading: 'Choisissez le type de montage du détecteur',
      },
      page2: {
        placementInfo:
          "Placez le détecteur de manière à ce qu'il surveille la pièce. Eloignez-le des radiateurs et de la lumière directe du soleil.",
        mountingInfo1: "Fixez l'arrière du détecteur. La hauteur de montage est indiquée dans le manuel du fabricant.",
        mountingInfo2:
          'Remettez la face avant en place et vérifiez que le détecteur vous détecte lorsque vous traversez la pièce.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Ouvrez le boîtier du détecteur de mouvement et insérez les piles.',
        warning: 'Assurez-vous que les piles sont dans le bon sens.',
      },
      page1: {
        description:
          "Le détecteur de mouvement commence à rechercher un réseau. Cela peut prendre jusqu'à 15 minutes.\n\nAssurez-vous que la passerelle est en mode de recherche.",
      },
      page2: {
        description:
          'La LED clignote en rouge pendant que le détecteur de mouvement recherche un réseau auquel se connecter.',
      },
      page3: {
        description: 'Le détecteur de mouvement est connecté au réseau lorsque la LED cesse de clignoter.',
      },
    },
  },
  develcoMotionSensorMini: {
    displayName: 'Capteur mouvement Mini',
  },
  develcoSmartPlugMiniSchuko: {
    displayName: 'Prise connectée Mini Schuko',
    installationGuide: {
      li1: 'Branchez la prise connectée sur une prise murale.',
      li2: 'Le périphérique commence à rechercher une passerelle.',
      li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
      li4: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
      li5: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
    },
    pairingInstruction: {
      page0: {
        description: 'Branchez la prise connectée sur une prise murale.',
        warning: 'Ne raccordez pas une charge supérieure à la charge maximale indiquée dans le manuel du fabricant.',
      },
      page1: {
        description:
          'La prise connectée commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description: 'La LED clignote en rouge pendant que la prise connectée recherche un réseau auquel se connecter.',
      },
      page3: {
        description: 'Lorsque la LED cesse de clignoter, la prise est connectée au réseau.',
      },
    },
  },
  develcoWindowSensor: {
    displayName: 'Capteur porte et fenêtre',
    offline: 'Hors ligne',
    open: 'Ouvert',
    closed: 'Fermé',
    installationGuide: {
      page0: {
        li1: 'Ouvrez le boîtier du capteur.',
        li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li3: 'Le périphérique commence à rechercher une passerelle.',
        li4: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez %{modelName}. La passerelle passe automatiquement en mode d'appairage.",
        li5: 'La LED clignote en rouge pendant que le capteur recherche une passerelle.',
        li6: 'Lorsque la LED cesse de clignoter, le capteur est connecté à la passerelle.',
      },
      page1: {
        mountingInfo1: "Fixez le capteur sur le cadre et l'aimant sur la porte ou la fenêtre.",
        mountingInfo2:
          "L'aimant doit se trouver près du capteur lorsque la porte ou la fenêtre est fermée. L'écart maximal est indiqué dans le manuel du fabricant.",
        mountingInfo3: "Ouvrez et fermez la porte ou la fenêtre et vérifiez que l'application affiche le changement.",
      },
    },
    currentState: 'Etat actuel',
    pairingInstruction: {
      page0: {
        description: 'Ouvrez le boîtier du capteur.',
        warning: 'Gardez le capteur près de la passerelle pendant la connexion.',
      },
      page1: {
        description:
          'Insérez les piles. Le capteur commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description:
          "Le voyant LED rouge clignote pendant que l'unité recherche la passerelle. Si l'unité ne parvient pas à se connecter à la passerelle dans le délai prévu, maintenez le bouton blanc à l'avant du périphérique enfoncé pendant environ 17 secondes pour redémarrer.",
      },
      page3: {
        description: 'Lorsque la LED cesse de clignoter, le capteur est connecté au réseau.',
      },
      page4: {
        description: 'Refermez le boîtier. Le capteur est prêt à être monté.',
      },
    },
  },
  develcoSmokeSensor: {
    displayName: 'Capteur fumée',
    installationGuide: {
      page0: {
        li1: "Retirez le détecteur du socle de montage en le tournant dans le sens inverse des aiguilles d'une montre. Insérez la pile, ou retirez la languette isolante de la pile s'il y en a une.",
        li2: 'Le détecteur de fumée commence à rechercher une passerelle.',
        li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez %{modelName}. La passerelle passe automatiquement en mode d'appairage.",
        li4: 'La LED clignote en rouge pendant que le détecteur de fumée recherche une passerelle.',
        li5: 'Le bouton LED cesse de clignoter lorsque le détecteur de fumée est connecté à la passerelle.',
      },
      page1: {
        li6: 'Choisissez un emplacement au plafond. Respectez les distances indiquées dans le manuel du fabricant.',
        li7: 'Fixez le socle de montage au plafond.',
        li8: 'Assurez-vous que la pile est en place et que le détecteur est connecté à la passerelle.',
        li9: "Placez le détecteur dans le socle de montage et tournez-le dans le sens des aiguilles d'une montre jusqu'à ce qu'il se verrouille.",
        li10: 'Testez le détecteur de fumée comme décrit dans le manuel du fabricant.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          "Retirez le détecteur du socle de montage en le tournant dans le sens inverse des aiguilles d'une montre. S'il y a une languette isolante sur la pile, retirez-la. Sinon, insérez la pile. Le détecteur de fumée commence à rechercher un réseau. Assurez-vous que la passerelle est en mode de recherche.",
        warning: 'Ne peignez et ne couvrez jamais le détecteur de fumée.',
      },
      page1: {
        description:
          'Le détecteur commence maintenant à rechercher un réseau auquel se connecter.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description:
          "Pendant la recherche d'un réseau, le bouton LED à l'arrière du détecteur de fumée clignote. Si la recherche a expiré, appuyez sur le bouton LED pendant 17 secondes pour la relancer.",
      },
      page3: {
        description: 'Si la LED cesse de clignoter, le détecteur de fumée est connecté à un réseau.',
      },
    },
  },
  develcoSmartKeypad: {
    displayName: 'Clavier',
    installationGuide: {
      page0: {
        li1: 'Ouvrez le boîtier du clavier.',
        li2: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
        li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez Clavier. La LED clignote en jaune pendant que le clavier recherche une passerelle.",
      },
      page1: {
        li4: 'Assurez-vous que le clavier est connecté à la passerelle avant de le monter.',
        li5: "Choisissez un endroit facile d'accès près de l'entrée.",
        li6: 'Ouvrez le boîtier du clavier.',
        li7: "Fixez l'arrière du boîtier au mur.",
        li8: 'Remettez la face avant en place.',
        li9: "Vérifiez que le clavier fonctionne à l'endroit où il est monté.",
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Ouvrez le boîtier du clavier.',
      },
      page1: {
        description: "Insérez les piles. Assurez-vous qu'elles sont dans le bon sens.",
      },
      page2: {
        description:
          'Le clavier commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page3: {
        description: 'La LED clignote en jaune pendant que le clavier recherche une passerelle.',
      },
      page4: {
        description: 'Lorsque la LED cesse de clignoter, le clavier est connecté au réseau.',
      },
      page5: {
        description: 'Refermez le boîtier. Le clavier est prêt à être monté.',
      },
    },
  },
  develcoSmartSiren: {
    displayName: 'Sirène connectée',
    installationGuide: {
      page0: {
        li1: 'Branchez la sirène comme décrit dans le manuel du fabricant.',
        li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li3: 'Le périphérique commence à rechercher une passerelle.',
        li4: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
        li5: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
      },
      page1: {
        li6: "Choisissez un endroit où la sirène s'entend bien et reste difficile à atteindre.",
        li7: "Ne montez pas la sirène là où des personnes se tiennent à proximité. Le son peut endommager l'ouïe.",
        li8: 'Fixez le socle de montage au mur.',
        li9: 'Fixez la sirène sur le socle de montage.',
        li10: 'Testez la sirène comme décrit dans le manuel du fabricant.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Branchez la sirène comme décrit dans le manuel du fabricant.',
      },
      page1: {
        description:
          'La sirène commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description: 'La LED clignote en rouge pendant que la sirène recherche un réseau auquel se connecter.',
      },
      page3: {
        description: 'Lorsque la LED cesse de clignoter, la sirène est connectée au réseau.',
      },
      page4: {
        description: 'La sirène est prête à être montée.',
      },
    },
  },
  develcoElkoThermostat: {
    installationGuide: {
      page0: {
        li1: "Mettez le thermostat sous tension une fois l'installation terminée.",
        li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
        li3: "Lancez l'appairage sur le thermostat comme décrit dans le manuel du fabricant.",
        li4: "Attendez que l'application indique que le thermostat est connecté.",
        installationMessage: 'Le thermostat doit être installé par un électricien agréé.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          "Assurez-vous que le thermostat a été installé par un électricien agréé et qu'il est sous tension.",
      },
      page1: {
        description: "Lancez l'appairage sur le thermostat comme décrit dans le manuel du fabricant.",
      },
      page2: {
        description: "Attendez que l'application indique que le thermostat est connecté.",
      },
    },
    displayName: 'Thermostat ELKO Super',
  },
  develcoSmartPlugDovral: {
    displayName: 'Prise connectée DOVRAL',
    installationGuide: {
      li1: 'Branchez la prise connectée sur une prise murale.',
      li2: 'Le périphérique commence à rechercher une passerelle.',
      li3: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez ce périphérique. La passerelle passe automatiquement en mode d'appairage.",
      li4: 'La LED clignote en rouge pendant que le périphérique recherche une passerelle.',
      li5: 'La LED cesse de clignoter lorsque le périphérique est connecté à la passerelle.',
    },
    pairingInstruction: {
      page0: {
        description: 'Branchez la prise connectée sur une prise murale.',
        warning: 'Ne raccordez pas une charge supérieure à la charge maximale indiquée dans le manuel du fabricant.',
      },
      page1: {
        description:
          'La prise connectée commence à rechercher un réseau.\n\nAssurez-vous que la passerelle est en mode de recherche.',
      },
      page2: {
        description: 'La LED clignote en rouge pendant que la prise connectée recherche un réseau auquel se connecter.',
      },
      page3: {
        description: 'Lorsque la LED cesse de clignoter, la prise est connectée au réseau.',
      },
    },
  },
};
