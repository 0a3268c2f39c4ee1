/*
 * Supplies the French wording for pairing and installing Yale Doorman locks, as nested plain
 * strings with no logic. Each top-level key is one lock entry, and below it the text is split into
 * numbered pages whose paragraphs and list items are read by key. The English table is imported as
 * a type, so it gives the shape this object is checked against and loads nothing at run time.
 * Entries differ in depth: V2N has pairing pages, an installation guide and an instruction, L3 has
 * the instruction without the other two, and yaleDoormanUnknown has just a display name.
 */
import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

/**
 * Several strings depend on each other. Text in «» repeats a button label, so changing
 * installationVideo from "VIDÉO D'INSTALLATION" means changing installationVideoLinkDescription
 * too, in both locks. The V2N name is also typed out inside installationGuide.paragraph2. Prompts
 * such as «Menu mode» stay in English because the user has to match them with what the lock
 * indicates. Step order differs by model: V2N inserts the module (page1.li4) before the reset
 * (li5), while L3 resets on page1 and inserts the module on page2. Both start by keeping the door
 * open, so a failed code cannot lock the user out.
 */
export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montez la serrure avant de la connecter à la passerelle.',
        paragraph2: "Gardez la porte ouverte jusqu'à ce que la serrure soit connectée.",
      },
      page1: {
        li1: 'Retirez le couvercle des piles, puis les piles.',
        li2: 'Insérez le module comme indiqué dans le manuel de la serrure.',
        li3: 'Remettez les piles et refermez le couvercle.',
      },
      page2: {
        li1: 'Activez le clavier de la serrure.',
        li2: 'Entrez <b># code maître #</b>.',
      },
      page3: {
        paragraph1: 'La serrure indique «Menu mode».',
        paragraph2: "Choisissez le menu d'intégration comme décrit dans le manuel de la serrure.",
        paragraph3: "La serrure indique «Integration activated» lorsqu'elle est connectée.",
      },
      page4: {
        paragraph1: 'Si la serrure ne se connecte pas, rapprochez la passerelle.',
        paragraph2:
          'Si cela ne suffit pas, utilisez le bouton de réinitialisation du module noir comme décrit dans le manuel de la serrure.',
        paragraph3: 'Essayez ensuite de connecter à nouveau la serrure.',
      },
    },
    installationGuide: {
      paragraph1: 'Montez la serrure comme décrit dans son manuel.',
      paragraph2:
        "Dans l'application, allez sur «Ajouter un périphérique», choisissez Yale Doorman V2N et suivez les instructions d'appairage.",
      paragraph3: "Si la serrure a déjà été connectée, elle doit d'abord être réinitialisée.",
      resetManualLink: 'Manuel de réinitialisation',
    },
    instruction: {
      page0: {
        paragraph1:
          "Montez la serrure avant de la connecter à la passerelle. Gardez la porte ouverte jusqu'à ce que la serrure soit connectée.",
        installationVideoLinkDescription: "Appuyez sur «VIDÉO D'INSTALLATION» pour voir comment installer la serrure.",
        installationVideo: "VIDÉO D'INSTALLATION",
        moreInformationDescription: "Appuyez sur «PLUS D'INFORMATIONS» pour en savoir plus sur la serrure.",
        moreInformation: "PLUS D'INFORMATIONS",
        checkInformationDescription:
          "Appuyez sur «GUIDE D'INSTALLATION» pour obtenir des instructions étape par étape.",
        installationGuide: "GUIDE D'INSTALLATION",
        checkPairingInformationDescription: "Veuillez lire le «GUIDE D'INSTALLATION» avant d'appuyer sur «SUIVANT».",
      },
      page1: {
        step1:
          'Etape 1. Réinitialisez la serrure:\n\nLa serrure DOIT être réinitialisée AVANT sa connexion à la passerelle.\n\nSuivez ces étapes:',
        li1: 'Gardez la porte ouverte, afin de ne pas risquer de vous enfermer dehors.',
        li2: 'Retirez le couvercle des piles du côté intérieur de la serrure.',
        li3: 'Retirez les piles.',
        li4: 'Insérez le module comme indiqué dans le manuel de la serrure.',
        li5: 'Réinitialisez la serrure comme décrit dans son manuel.',
        li6: 'Assurez-vous que les piles sont en place et refermez le couvercle.',
        li7: 'Lorsque la serrure indique «enter new master code», entrez un nouveau code maître et confirmez-le comme décrit dans le manuel de la serrure.',
        li8: 'Testez le nouveau code maître avec la porte ouverte.',
        li9: 'Conservez le code maître en lieu sûr.',
        li10: "Passez à l'étape suivante.",
      },
      page2: {
        step2: 'Etape 2. Vérifiez la serrure:',
        li1: 'Activez le clavier de la serrure.',
        li2: 'Entrez le code maître.',
        li3: "Vérifiez que la serrure s'ouvre et se verrouille.",
      },
      page3: {
        step3: 'Etape 2. Connectez le module à la passerelle:',
        li1: 'Placez la passerelle près de la serrure.',
        li2: 'Assurez-vous que la passerelle est branchée sur le secteur.',
        description1: "Placez la passerelle près de la serrure. Elle passe automatiquement en mode d'appairage.",
        li3: 'Activez le clavier et entrez le code maître comme décrit dans le manuel de la serrure. La serrure indique «Menu mode».',
        li4: "Choisissez le menu d'intégration comme décrit dans le manuel de la serrure.",
        li5: 'Attendez que la serrure indique «Integration activated».',
        description2: "Si la serrure n'indique pas «Integration activated», répétez les étapes ci-dessus.",
      },
      page4: {
        li1: "Allez à l'accueil une fois la serrure ajoutée.",
        li2: 'Ouvrez le widget de la serrure.',
        li3: "Choisissez l'utilisateur qui recevra le code de porte.",
        description1: 'La serrure est maintenant connectée à la passerelle.',
        description2: "Vous pouvez maintenant ajouter des codes de porte pour d'autres utilisateurs.",
        description0: 'Etape 3. Créez le premier code de porte:',
        li4: 'Entrez le code de porte et enregistrez-le.',
        li5: 'Testez le code de porte avec la porte ouverte.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
    instruction: {
      page0: {
        paragraph1:
          "Montez la serrure avant de la connecter à la passerelle. Gardez la porte ouverte jusqu'à ce que la serrure soit connectée.",
        installationVideoLinkDescription: "Appuyez sur «VIDÉO D'INSTALLATION» pour voir comment installer la serrure.",
        installationVideo: "VIDÉO D'INSTALLATION",
        moreInformationDescription: "Appuyez sur «PLUS D'INFORMATIONS» pour en savoir plus sur la serrure.",
        moreInformation: "PLUS D'INFORMATIONS",
        installationGuide: "GUIDE D'INSTALLATION",
        checkInformationDescription:
          "Appuyez sur «GUIDE D'INSTALLATION» pour obtenir des instructions étape par étape.",
        checkPairingInformationDescription: "Veuillez lire le «GUIDE D'INSTALLATION» avant d'appuyer sur «SUIVANT».",
      },
      page1: {
        step1: 'Etape 1. Réinitialisez la serrure:',
        li1: 'Gardez la porte ouverte, afin de ne pas risquer de vous enfermer dehors.',
        li2: 'Retirez le couvercle des piles du côté intérieur de la serrure.',
        li3: 'Retirez les piles.',
        li4: 'Trouvez le bouton de réinitialisation comme indiqué dans le manuel de la serrure.',
        li5: 'Réinitialisez la serrure comme décrit dans son manuel.',
        li6: 'Attendez que la serrure confirme la réinitialisation.',
        li7: 'Assurez-vous que les piles sont en place et refermez le couvercle.',
        li8: 'Entrez un nouveau code maître et confirmez-le comme décrit dans le manuel de la serrure.',
        li9: 'Testez le nouveau code maître avec la porte ouverte.',
      },
      page2: {
        step2: 'Etape 2. Connectez la serrure à la passerelle:',
        li1: 'Placez la passerelle près de la serrure.',
        li2: 'Retirez le couvercle des piles, puis les piles.',
        li3: 'Insérez le module comme indiqué dans le manuel de la serrure.',
        li4: 'Remettez les piles et refermez le couvercle.',
        li5: 'Activez le clavier et entrez le code maître comme décrit dans le manuel de la serrure.',
        li6: "Choisissez le menu d'intégration comme décrit dans le manuel de la serrure.",
        li7: "Attendez que la serrure confirme l'intégration.",
        li8: "Attendez que l'application indique que la serrure est connectée.",
        li9: 'Testez la serrure avec la porte ouverte.',
      },
    },
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
