import type { elko as english } from '../../en/devices/elko';
import type { Full } from '../../types';

export const elko: Full<typeof english> = {
  elkoRFDimmer: {
    displayName: 'Elko RF Dimmer',
    installationGuide: {
      li1: 'Dimmeren må installeres av en autorisert elektriker.',
      li2: 'Gå til «Legg til enhet» i appen og velg Elko RF Dimmer. Dirivovizozerir står automatisk i paringsmodus.',
      li3: 'Bruk knappene (1) og (2) på dimmeren for å starte paringen, slik produsentens manual beskriver.',
      li4: 'Vent til appen viser at dimmeren er tilkoblet.',
    },
  },
  elkoSuperTermostat: {
    displayName: 'Elko Super Termostat',
    installationGuide: {
      li1: 'Termostaten må installeres av en autorisert elektriker.',
      li2: 'Gå til «Legg til enhet» i appen og velg Elko Super Termostat. Dirivovizozerir står automatisk i paringsmodus.',
      li3: 'Start paringen på termostaten slik produsentens manual beskriver.',
      li4: 'Vent til appen viser at termostaten er tilkoblet.',
    },
  },
};
