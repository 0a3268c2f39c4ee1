/*
 * Supplies the French texts for a dimmer and a thermostat. The type-only import of the English
 * table disappears at runtime and serves to type the object through typeof english. Both entries
 * have the same shape, a display name and a flat four-step guide that ends when the app reports
 * the connection.
 */
import type { elko as english } from '../../en/devices/elko';
import type { Some } from '../../types';

/**
 * Step li2 quotes the entry's displayName word for word, for example 'Variateur Elko RF', because
 * the user has to find that name in the app. Rename both together. The keys are identifiers shared
 * with the English table and stay untranslated.
 */
export const elko: Some<typeof english> = {
  elkoRFDimmer: {
    displayName: 'Variateur Elko RF',
    installationGuide: {
      li1: 'Le variateur doit être installé par un électricien agréé.',
      li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez Variateur Elko RF. La passerelle passe automatiquement en mode d'appairage.",
      li3: "Utilisez les boutons (2) et (3) du variateur pour lancer l'appairage, comme décrit dans le manuel du fabricant.",
      li4: "Attendez que l'application indique que le variateur est connecté.",
    },
  },
  elkoSuperTermostat: {
    displayName: 'Thermostat Elko Super',
    installationGuide: {
      li1: 'Le thermostat doit être installé par un électricien agréé.',
      li2: "Dans l'application, allez sur «Ajouter un périphérique» et choisissez Thermostat Elko Super. La passerelle passe automatiquement en mode d'appairage.",
      li3: "Lancez l'appairage sur le thermostat comme décrit dans le manuel du fabricant.",
      li4: "Attendez que l'application indique que le thermostat est connecté.",
    },
  },
};
