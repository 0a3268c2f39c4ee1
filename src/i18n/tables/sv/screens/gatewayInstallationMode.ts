import type { gatewayInstallationMode as english } from '../../en/screens/gatewayInstallationMode';
import type { Some } from '../../types';

export const gatewayInstallationMode: Some<typeof english> = {
  screenTitle: 'Installationsläge',
  sectionTitle: 'Välj installationsläge för denna Hemcentral.',
  sectionHeader: 'Det valda läget kan inte ändras efter installationen.',
  radioButton: {
    standardMode: 'Standardläge',
    certifiedMode: 'Certifierat läge',
  },
  standardMode: {
    sectionTitle: 'Standardläge',
    sectionDescription:
      'Är för dig som vill ha fler valmöjligheter, till exempel för att anpassa larminställningarna efter dina behov utöver vad det certifierade läget tillåter.\n\nObs! Ett försäkringsbolag kan neka försäkring om larmsystemet inte har installerats i certifierat läge enligt EN-50131.',
  },
  certifiedMode: {
    sectionDescription:
      'Är för dig som vill att larmsystemet ska följa standarden EN-50131. Vissa larminställningar styrs då av standarden och kan inte ändras.\n\nObs! Kontrollera med ditt försäkringsbolag om det kräver detta läge.',
    sectionTitle: 'Certifierat läge',
  },
  infoDialog: {
    selectedInstallationMode: 'Valt installationsläge är:',
    certifiedMode: 'Certifierat läge',
    standardMode: 'Standardläge',
    title: 'Bekräfta installationsläge',
    chosenModeInfo:
      'Det valda läget införs i Hemcentralen och kan inte ändras senare. Bekräfta ditt val innan du fortsätter med installationen.',
  },
};
