/*
 * Contains the French texts for two light bulbs and a generic name for a bulb of unknown model.
 * The two full entries match except for the display name and step li2, since one bulb is turned
 * until it locks and the other is screwed in. Each offers its steps as a flat list in the
 * installation guide, as numbered pages in that same guide, and again as pages in the pairing
 * instruction, where a description introduces each page. The English table supplies the type and
 * is not loaded at runtime.
 */
import type { ikea as english } from '../../en/devices/ikea';
import type { Some } from '../../types';

/**
 * The texts are repeated literals, not shared constants, so a wording change has to be made in
 * each copy. Step li1, for example, occurs three times per bulb (flat guide, guide page0, pairing
 * page0), six times over both bulbs; the waiting text in li6 occurs four times per bulb, eight in
 * total. Step numbers overlap between pages: li5 on page0 tells the user to add the bulb in the
 * app, while li5 on page1 says that the gateway is already searching. Look a step up by page and
 * number together, never by number alone.
 */
export const ikea: Some<typeof english> = {
  IKEATradfriGU10: {
    displayName: 'Ampoule Tradfri GU10',
    installationGuide: {
      li1: "Eteignez la lampe et laissez refroidir l'ancienne ampoule.",
      li2: "Insérez l'ampoule et tournez-la jusqu'à ce qu'elle se verrouille.",
      'li3:': 'Allumez la lampe.',
      li4: "Gardez la passerelle près de la lampe pendant la connexion de l'ampoule.",
      li5: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez l'ampoule. La passerelle passe automatiquement en mode d'appairage.",
      li6: "Attendez que l'application indique que l'ampoule est connectée.",
      page0: {
        li1: "Eteignez la lampe et laissez refroidir l'ancienne ampoule.",
        li2: "Insérez l'ampoule et tournez-la jusqu'à ce qu'elle se verrouille.",
        li3: 'Allumez la lampe.',
        li4: "Gardez la passerelle près de la lampe pendant la connexion de l'ampoule.",
        li5: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez l'ampoule. La passerelle passe automatiquement en mode d'appairage.",
        li6: "Attendez que l'application indique que l'ampoule est connectée.",
      },
      page1: {
        li5: "La passerelle recherche maintenant l'ampoule. Laissez la lampe allumée.",
        li6: "Attendez que l'application indique que l'ampoule est connectée.",
        li7: "Si l'ampoule ne se connecte pas, réinitialisez-la comme décrit dans le manuel du fabricant et réessayez.",
      },
    },
    pairingInstruction: {
      page0: {
        description: "Insérez l'ampoule et allumez la lampe.",
        li1: "Eteignez la lampe et laissez refroidir l'ancienne ampoule.",
        li2: "Insérez l'ampoule et tournez-la jusqu'à ce qu'elle se verrouille.",
        li3: 'Allumez la lampe.',
        li4: "Gardez la passerelle près de la lampe pendant la connexion de l'ampoule.",
        li5: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez l'ampoule. La passerelle passe automatiquement en mode d'appairage.",
      },
      page1: {
        description: "Connectez l'ampoule à la passerelle.",
        li5: "La passerelle recherche maintenant l'ampoule. Laissez la lampe allumée.",
        li6: "Attendez que l'application indique que l'ampoule est connectée.",
        li7: "Si l'ampoule ne se connecte pas, réinitialisez-la comme décrit dans le manuel du fabricant et réessayez.",
      },
    },
  },
  IKEATradfriE27: {
    displayName: 'Ampoule Tradfri E27',
    installationGuide: {
      li1: "Eteignez la lampe et laissez refroidir l'ancienne ampoule.",
      li2: "Vissez l'ampoule.",
      'li3:': 'Allumez la lampe.',
      li4: "Gardez la passerelle près de la lampe pendant la connexion de l'ampoule.",
      li5: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez l'ampoule. La passerelle passe automatiquement en mode d'appairage.",
      li6: "Attendez que l'application indique que l'ampoule est connectée.",
      page0: {
        li1: "Eteignez la lampe et laissez refroidir l'ancienne ampoule.",
        li2: "Vissez l'ampoule.",
        li3: 'Allumez la lampe.',
        li4: "Gardez la passerelle près de la lampe pendant la connexion de l'ampoule.",
        li5: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez l'ampoule. La passerelle passe automatiquement en mode d'appairage.",
        li6: "Attendez que l'application indique que l'ampoule est connectée.",
      },
      page1: {
        li5: "La passerelle recherche maintenant l'ampoule. Laissez la lampe allumée.",
        li6: "Attendez que l'application indique que l'ampoule est connectée.",
        li7: "Si l'ampoule ne se connecte pas, réinitialisez-la comme décrit dans le manuel du fabricant et réessayez.",
      },
    },
    pairingInstruction: {
      page0: {
        description: "Insérez l'ampoule et allumez la lampe.",
        li1: "Eteignez la lampe et laissez refroidir l'ancienne ampoule.",
        li2: "Vissez l'ampoule.",
        li3: 'Allumez la lampe.',
        li4: "Gardez la passerelle près de la lampe pendant la connexion de l'ampoule.",
        li5: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez l'ampoule. La passerelle passe automatiquement en mode d'appairage.",
      },
      page1: {
        description: "Connectez l'ampoule à la passerelle.",
        li5: "La passerelle recherche maintenant l'ampoule. Laissez la lampe allumée.",
        li6: "Attendez que l'application indique que l'ampoule est connectée.",
        li7: "Si l'ampoule ne se connecte pas, réinitialisez-la comme décrit dans le manuel du fabricant et réessayez.",
      },
    },
  },
  IKEAUnknownBulbModel: {
    displayName: 'Ampoule',
  },
};
