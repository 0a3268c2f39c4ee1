import type { installation as english } from '../../en/screens/installation';
import type { Some } from '../../types';

export const installation: Some<typeof english> = {
  scanQR: {
    header: 'Lägg till Hemcentral',
    subheader: 'Skanna QR-koden för att registrera Hemcentralen',
    description: 'Den finns på baksidan av Hemcentralen.',
    link: 'Har du ingen QR-kod eller kan du inte skanna?',
    verifying: 'Kontrollerar koden...',
    verified: 'Koden är godkänd',
    invalidFormat: 'QR-koden har ogiltigt format.',
    retry: 'Försök igen',
    backdropHeader: 'Skanna QR-kod',
    invalidQR: 'Denna QR-kod tillhör inte en Hemcentral.',
    permissionUnauthorized: 'Appen har inte behörighet till kameran',
    permissionPending: 'Väntar på behörighet till kameran',
  },
  serialNumber: {
    header: 'Lägg till Hemcentral',
    serialNumberDescription: 'Serienumret (S/N) och installationskoden (Inst code) finns på Hemcentralen.',
    installationCodeDescription:
      'Ange de 4 sista siffrorna i installationskoden (Inst code) som finns på Hemcentralen.',
    serialInputLabel: 'Serienummer (S/N)',
    installationCodeInputLabel: 'Installationskod (Inst code)',
    validate: 'Kontrollera',
  },
  validatedGateway: {
    header: 'Hemcentralen har hittats',
    description: 'Hemcentralen är redo att registreras.',
  },
  selectNetwork: {
    header: 'Välj nätverk',
    addNetwork: 'Lägg till nätverk',
    backdropHeader: 'Välj WiFi-nätverk',
  },
  enterPassword: {
    header: 'Ange lösenord',
  },
  installationCompleted: {
    header: 'Hemcentralen är registrerad.',
    instructions:
      'Du kan nu börja lägga till enheter. Hemcentralen kan anslutas till WiFi, men vi rekommenderar att du använder nätverkskabeln.',
    addDevices: 'Lägg till enheter',
    dashboard: 'Dashboard',
    screenTitle: 'Installationen är slutförd',
  },
  arcOptionalConfirmationDialogTitle: 'Larmcentralstjänst är inte tillgänglig.',
  arcOptionalConfirmationDialogMessage:
    'Larmcentralstjänst är inte tillgänglig på detta postnummer. Är du säker på att du vill fortsätta installationen?',
  partnerCode: {
    screenTitle: 'Ange partnerkod',
    enterPartnerPrefix: 'Vänligen ange de 3 första bokstäverna i partnerns namn.',
    enterPartnerCodeDescription:
      'Vänligen ange en %{codeLength}-siffrig kod som identifierar den avtalspart som ansvarar för ditt abonnemang. Du får koden av din avtalspart.',
  },
  selectLocationType: {
    screenTitle: 'Välj typ av hem',
    customTypeFieldLabel: 'Typ av hem',
  },
  selectCountry: {
    screenTItle: 'Välj land',
  },
  arcInvalidPostalCodeDialog: {
    title: 'Larmcentralstjänst är inte tillgänglig.',
    message: 'Det angivna postnumret är ogiltigt. Är du säker på att du vill fortsätta installationen?',
  },
  arcUnhandledCountryDialog: {
    message:
      'Larmcentralstjänst är inte tillgänglig i detta land. Är du säker på att du vill fortsätta installationen?',
    title: 'Larmcentralstjänst är inte tillgänglig.',
  },
};
