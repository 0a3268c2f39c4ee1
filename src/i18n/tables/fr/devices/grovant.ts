/*
 * Provides the French texts for a family of door locks, typed against the English table by a
 * type-only import. The texts cover mounting, preparing the master code or master fingerprint,
 * inserting the module and pairing. Strings are templates rather than finished text: they carry
 * %{...} placeholders, inline tags such as <link>, <b> and <u>, and line breaks, which the code
 * that displays them has to process. A warning runs through the lock instructions: keep the door
 * or another entrance open so that nobody is locked out while the lock is being set up.
 */
import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

/**
 * Keep placeholder names and tags exactly as written and translate around them; %{modelName} lets
 * two entries share the same guide wording, while the first entry spells its model name out in
 * paragraph2 and in both manual links. The manual link exists plain and wrapped in <link>, so
 * change the two together. Page numbers carry the order: for the second lock page1 is written
 * above page0, yet page0 changes the master code, which must happen before pairing. In the first
 * entry, page1 describes inserting the module twice, in four steps (li1 to li4) and in three (li5
 * to li7).
 */
export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montez la serrure avant de la connecter à la passerelle.',
        paragraph2:
          "Gardez toujours une autre entrée ouverte pendant l'installation du module, afin de ne pas risquer de vous enfermer dehors.",
        important: 'IMPORTANT!',
        paragraph3:
          "Les deux premiers codes ajoutés à partir de l'application deviendront les codes maîtres et les utilisateurs avec ces codes ne peuvent pas être supprimés.",
        paragraph4: 'Donnez ces deux codes à des personnes qui auront toujours accès à votre logement.',
        confirmationMessage: 'Confirmer',
        paragraph1New: "Montez la serrure et vérifiez qu'elle fonctionne avant de la connecter à la passerelle.",
      },
      page1: {
        advice: "Gardez la porte ouverte jusqu'à ce que la serrure soit connectée.",
        li1: 'Retirez le couvercle des piles de la serrure.',
        li2: 'Retirez les piles.',
        li3: 'Insérez le module comme indiqué dans le manuel de la serrure.',
        li4: 'Remettez les piles et refermez le couvercle.',
        advice2:
          "Retirez les piles de la serrure avant d'insérer le module et gardez la porte ouverte jusqu'à ce que la serrure soit connectée.",
        important: 'IMPORTANT!',
        li5: 'Retirez le couvercle des piles, puis les piles.',
        li6: 'Insérez le module comme indiqué dans le manuel de la serrure.',
        li7: 'Remettez les piles et refermez le couvercle.',
        paragraph1: 'Le module recherchera automatiquement pendant maximum 4 minutes un réseau auquel se connecter.',
      },
      page2: {
        paragraph1: "Attendez que l'application indique que la serrure est connectée.",
        paragraph2: 'Testez la serrure avec la porte ouverte.',
      },
    },
    installationGuide: {
      paragraph1: 'Découvrez comment monter la serrure:',
      paragraph2:
        "Dans l'application, allez sur «Ajouter un périphérique», choisissez GrovantCode V2 et suivez les instructions d'appairage. La passerelle passe automatiquement en mode d'appairage.",
      paragraph3: 'Vous rencontrez des problèmes pour intégrer la serrure? Regardez cette vidéo.',
      paragraph4: 'Vous rencontrez toujours des problèmes, contactez le support %{appName}.',
      installationManualLink: "Manuel d'installation GrovantCode V2",
      installationManualLinkWithTags: "<link>Manuel d'installation GrovantCode V2</link>",
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    pairingInstruction: {
      page1: {
        advice: "Gardez la porte ouverte jusqu'à ce que la serrure soit connectée.",
        li1: 'Retirez le couvercle des piles du côté intérieur de la serrure.',
        moduleConnectionInfo:
          "Le module recherche maintenant automatiquement la passerelle. Attendez que l'application indique que la serrure est connectée.",
        li2: 'Retirez les piles.',
        li3: 'Insérez le module comme indiqué dans le manuel de la serrure.',
        li4: 'Remettez les piles et refermez le couvercle.',
      },
      page0: {
        paragraph1:
          "Veillez à toujours garder une autre entrée ouverte lors de l'installation du module, afin de ne pas risquer de vous enfermer dehors en cas de problème.\nLe code maître de la serrure doit être modifié <u>avant</u> de commencer l'appairage avec la passerelle.",
        important: 'IMPORTANT!',
        paragraph2: 'Modifiez le code maître comme suit:',
        li1: 'Gardez la porte ouverte.',
        paragraph3:
          'Conservez le code maître en lieu sûr. Vous en aurez besoin pour modifier les réglages de la serrure.',
        li2: 'Trouvez le code maître actuel dans le manuel de la serrure.',
        li3: 'Activez le clavier de la serrure.',
        li4: 'Ouvrez le menu du code maître comme décrit dans le manuel de la serrure.',
        li5: 'Entrez le code maître actuel.',
        li6: 'Entrez le nouveau code maître et confirmez-le.',
        li7: 'Testez le nouveau code maître avec la porte ouverte.',
      },
      confirmationMessage: "J'ai modifié le code maître.",
    },
    installationGuide: {
      installationManualLink: "Manuel d'installation %{modelName}",
      paragraph1: 'Découvrez comment monter la serrure:',
      paragraph2:
        "Allez sur «Ajouter un périphérique» dans l'écran des périphériques, puis choisissez %{modelName} et suivez les instructions d'appairage. La passerelle passe automatiquement en mode d'appairage lorsqu'elle est prête.",
      paragraph3: 'Vous rencontrez des problèmes pour intégrer %{modelName}? Regardez cette vidéo.',
      paragraph4: 'Vous rencontrez toujours des problèmes, contactez le support %{appName}.',
      installationManualLinkWithTags: "<link>Manuel d'installation %{modelName}</link>",
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: "Manuel d'installation %{modelName}",
      paragraph1: 'Découvrez comment monter la serrure:',
      paragraph2:
        "Allez sur «Ajouter un périphérique» dans l'écran des périphériques, puis choisissez %{modelName} et suivez les instructions d'appairage. La passerelle passe automatiquement en mode d'appairage lorsqu'elle est prête.",
      paragraph3: 'Vous rencontrez des problèmes pour intégrer %{modelName}? Regardez cette vidéo.',
      paragraph4: 'Vous rencontrez toujours des problèmes, contactez le support %{appName}.',
      delayInfo: "<b>Remarque:</b>\nATTENDEZ JUSQU'À 15 MINUTES AVANT D'AJOUTER DES ACCÈS.",
      installationManualLinkWithTags: "<link>Manuel d'installation %{modelName}</link>",
    },
    pairingInstruction: {
      page1: {
        delayInfo: "<b>Remarque:</b>\nATTENDEZ JUSQU'À 15 MINUTES AVANT D'AJOUTER DES ACCÈS.",
        paragraph1:
          "Une empreinte digitale maître doit être ajoutée sur la serrure avant de commencer l'appairage avec la passerelle. Ajoutez-la comme suit:",
        li1: 'Gardez la porte ouverte.',
        li2: 'Activez le clavier de la serrure.',
        li3: 'Entrez le code maître comme décrit dans le manuel de la serrure.',
        li4: "Choisissez le menu d'ajout d'une empreinte digitale maître.",
        li5: "Placez votre doigt sur le lecteur jusqu'à ce que la serrure confirme l'empreinte. Répétez l'opération si la serrure le demande.",
        li6: "Testez l'empreinte avec la porte ouverte.",
        important: 'IMPORTANT!',
      },
      confirmationMessage: "J'ai ajouté une empreinte digitale maître",
      page2: {
        delayInfo: "<b>Remarque:</b>\nATTENDEZ JUSQU'À 15 MINUTES AVANT D'AJOUTER DES ACCÈS.",
      },
    },
    installationGuides: {
      page0: {
        link: "Manuel d'installation",
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
