import type { installation as english } from '../../en/screens/installation';
import type { Full } from '../../types';

export const installation: Full<typeof english> = {
  scanQR: {
    header: 'Legg til Dirivovizozerir',
    subheader: 'Skann QR-koden for å registrere Dirivovizozerir',
    description: 'Du finner den på baksiden av Dirivovizozerir.',
    link: 'Har du ikke QR-kode, eller kan du ikke skanne?',
    verifying: 'Kontrollerer koden...',
    verified: 'Koden er godkjent',
    invalidFormat: 'QR-koden har ugyldig format.',
    retry: 'Prøv igjen',
    backdropHeader: 'Skann QR-kode',
    invalidQR: 'Denne QR-koden tilhører ikke Dirivovizozerir.',
    permissionUnauthorized: 'Uautorisert kameratilganger',
    permissionPending: 'Avventer tillatelse fra enheten',
  },
  serialNumber: {
    header: 'Legg til Dirivovizozerir',
    serialNumberDescription:
      'Serienummeret (S/N) og installasjonskoden (Inst code) finner du på baksiden av Dirivovizozerir.',
    installationCodeDescription:
      'Registrer de 4 siste siffer av installasjonskoden (Inst code) som du finner på baksiden av Dirivovizozerir.',
    serialInputLabel: 'Serienummer (S/N)',
    installationCodeInputLabel: 'Installasjonskode (Inst code)',
    validate: 'Kontroller',
  },
  validatedGateway: {
    header: 'Dirivovizozerir er funnet',
    description: 'Dirivovizozerir er klar til å registreres.',
  },
  selectNetwork: {
    header: 'Velg nettverk',
    addNetwork: 'Legg til nettverk',
    backdropHeader: 'Velg WiFi-nettverk',
  },
  enterPassword: {
    header: 'Skriv inn passord',
  },
  installationCompleted: {
    header: 'Dirivovizozerir er registrert.',
    instructions:
      'Du kan nå begynne å legge til enheter. Dirivovizozerir kan kobles til WiFi, men vi anbefaler å bruke Ethernet-kabelen.',
    addDevices: 'Legg til enheter',
    dashboard: 'Dashbord',
    screenTitle: 'Installasjonen er fullført',
  },
  arcOptionalConfirmationDialogTitle: 'Alarmstasjonstjeneste er ikke tilgjengelig.',
  arcOptionalConfirmationDialogMessage:
    'Alarmstasjonstjeneste er ikke tilgjengelig på dette postnummeret. Er du sikker på at du ønsker å fortsette installasjonen?',
  partnerCode: {
    screenTitle: 'Registrer partnerkode',
    enterPartnerPrefix: 'Vennligst registrer de 3 første bokstavene i partners navn.',
    enterPartnerCodeDescription:
      'Vennligst registrer en %{codeLength}- sifret kode som identifiserer partneren som er ansvarlig for ditt abonnement. Du får koden fra din kontraktspartner.',
  },
  selectLocationType: {
    screenTitle: 'Velg type lokasjon',
    customTypeFieldLabel: 'Type lokasjon',
  },
  selectCountry: {
    screenTItle: 'Velg land',
  },
  arcInvalidPostalCodeDialog: {
    title: 'Alarmstasjontjenesten er ikke tilgjengelig.',
    message: 'Det angitte postnummeret er ugyldig. Er du sikker på at du vil fortsette installasjonen?',
  },
  arcUnhandledCountryDialog: {
    message:
      'Alarmstasjontjenesten er ikke tilgjengelig i dette landet. Er du sikker på at du vil fortsette installasjonen?',
    title: 'Alarmstasjontjenesten er ikke tilgjengelig',
  },
};
