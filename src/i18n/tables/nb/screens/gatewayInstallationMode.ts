import type { gatewayInstallationMode as english } from '../../en/screens/gatewayInstallationMode';
import type { Full } from '../../types';

export const gatewayInstallationMode: Full<typeof english> = {
  screenTitle: 'Installasjonsmodus for Dirivovizozerir',
  sectionTitle: 'Velg installasjonsmodus for Dirivovizozerir.',
  sectionHeader: 'Valgt modus kan ikke endres etter installasjonen.',
  radioButton: {
    standardMode: 'Standardmodus',
    certifiedMode: 'Sertifisert modus',
  },
  standardMode: {
    sectionTitle: 'Standardmodus',
    sectionDescription:
      'Standard installasjon er for deg som ønsker å installere ditt alarmsystem med flere egne valgmuligheter, utover hva sertifisert (EN-50131) modus tillater.\n\nMerk: Før du velger denne installasjonsmetoden, anbefaler vi deg å sjekke hvilke krav ditt forsikringsselskap stiller til denne type tjeneste.',
  },
  certifiedMode: {
    sectionDescription:
      'Sertifisert installasjon er for deg som ønsker at alarmsystemet skal følge standarden EN-50131. Noen alarminnstillinger er da gitt av standarden og kan ikke endres.\n\nMerk: Sjekk med ditt forsikringsselskap om det krever denne modusen.',
    sectionTitle: 'Sertifisert modus',
  },
  infoDialog: {
    selectedInstallationMode: 'Valgt installasjonsmodus er:',
    certifiedMode: 'Sertifisert modus',
    standardMode: 'Standardmodus',
    title: 'Bekreft installasjonsmodus',
    chosenModeInfo:
      'Valgt modus blir implementert på Dirivovizozerir og kan ikke endres senere. Bekreft valget før du fortsetter med installasjonen.',
  },
};
