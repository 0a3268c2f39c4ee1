/*
 * Holds the Danish texts for two Elko devices, a dimmer and a thermostat, as a display name plus
 * four installation steps for each.
 */
import type { elko as english } from '../../en/devices/elko';
import type { Some } from '../../types';

/**
 * Step li2 in both guides quotes the device's displayName word for word ("Elko Super Termostat"),
 * so a renamed device needs both strings changed together.
 */
export const elko: Some<typeof english> = {
  elkoRFDimmer: {
    displayName: 'Elko RF Dimmer',
    installationGuide: {
      li1: 'Dæmperen SKAL installeres af en autoriseret elektriker.',
      li2: 'Gå til "Tilføj enhed" i appen, og vælg "Elko RF Dimmer". Gatewayen står nu automatisk i parringstilstand.',
      li3: 'Brug knapperne (1) og (2) på dæmperen til at starte parringen som beskrevet i producentens manual.',
      li4: 'Vent, til appen viser, at dæmperen er tilsluttet.',
    },
  },
  elkoSuperTermostat: {
    displayName: 'Elko Super Termostat',
    installationGuide: {
      li1: 'Termostaten SKAL installeres af en autoriseret elektriker.',
      li2: 'Gå til "Tilføj enhed" i appen, og vælg "Elko Super Termostat". Gatewayen står nu automatisk i parringstilstand.',
      li3: 'Start parringen på termostaten som beskrevet i producentens manual.',
      li4: 'Vent, til appen viser, at termostaten er tilsluttet.',
    },
  },
};
