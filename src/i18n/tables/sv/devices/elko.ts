import type { elko as english } from '../../en/devices/elko';
import type { Some } from '../../types';

export const elko: Some<typeof english> = {
  elkoRFDimmer: {
    displayName: 'Elko RF Dimmer',
    installationGuide: {
      li1: 'Dimmern måste installeras av en auktoriserad elinstallatör.',
      li2: 'Gå till «Lägg till enhet» i appen och välj Elko RF Dimmer. Hemcentralen är nu automatiskt i anslutningsläge.',
      li3: 'Använd knapparna (2) och (3) på dimmern för att starta anslutningen enligt tillverkarens manual.',
      li4: 'Vänta tills appen visar att dimmern är ansluten.',
    },
  },
  elkoSuperTermostat: {
    displayName: 'Elko Super Thermostat',
    installationGuide: {
      li1: 'Termostaten måste installeras av en auktoriserad elinstallatör.',
      li2: 'Gå till «Lägg till enhet» i appen och välj Elko Super Thermostat. Hemcentralen är nu automatiskt i anslutningsläge.',
      li3: 'Starta anslutningen på termostaten enligt tillverkarens manual.',
      li4: 'Vänta tills appen visar att termostaten är ansluten.',
    },
  },
};
