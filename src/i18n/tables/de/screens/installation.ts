import type { installation as english } from '../../en/screens/installation';
import type { Some } from '../../types';

export const installation: Some<typeof english> = {
  scanQR: {
    header: 'Zentraleinheit hinzufügen',
    subheader: 'Scannen Sie den QR-Code, um die Zentraleinheit zu registrieren',
    description: 'Sie finden ihn auf der Rückseite der Zentraleinheit.',
    link: 'Kein QR-Code vorhanden oder Scannen nicht möglich?',
    verifying: 'Code wird geprüft...',
    verified: 'Code geprüft',
    invalidFormat: 'Der QR-Code hat ein ungültiges Format.',
    retry: 'Erneut versuchen',
    backdropHeader: 'QR-Code scannen',
    invalidQR: 'Dieser QR-Code gehört nicht zu einer Zentraleinheit.',
    permissionUnauthorized: 'Keine Kameraberechtigung',
    permissionPending: 'Kameraberechtigung ausstehend',
  },
  serialNumber: {
    header: 'Zentraleinheit hinzufügen',
    serialNumberDescription: 'Seriennummer (S/N) und Installationscode (Inst code) finden Sie auf der Zentraleinheit.',
    installationCodeDescription:
      'Geben Sie die letzten 4 Ziffern des Installationscodes (Inst code) ein, der auf der Zentraleinheit steht.',
    serialInputLabel: 'Seriennummer (S/N)',
    installationCodeInputLabel: 'Installationscode (Inst code)',
    validate: 'Prüfen',
  },
  validatedGateway: {
    header: 'Zentraleinheit gefunden',
    description: 'Die Zentraleinheit kann registriert werden.',
  },
  selectNetwork: {
    header: 'Netzwerk auswählen',
    addNetwork: 'Netzwerk hinzufügen',
    backdropHeader: 'WLAN-Netzwerk auswählen',
  },
  enterPassword: {
    header: 'Passwort eingeben',
  },
  installationCompleted: {
    header: 'Die Zentraleinheit ist registriert.',
    instructions:
      'Sie können nun Geräte hinzufügen. Die Zentraleinheit kann mit dem WLAN verbunden werden, wir empfehlen jedoch das Ethernet-Kabel.',
    addDevices: 'Geräte hinzufügen',
    dashboard: 'Übersicht',
    screenTitle: 'Installation abgeschlossen',
  },
  arcOptionalConfirmationDialogTitle: 'Notrufleitstelle nicht verfügbar',
  arcOptionalConfirmationDialogMessage:
    'Der Dienst „Notrufleitstelle“ ist für diese Postleitzahl nicht verfügbar. Möchten Sie die Installation wirklich fortsetzen?',
  partnerCode: {
    screenTitle: 'Partnercode eingeben',
    enterPartnerPrefix: 'Bitte geben Sie die ersten 3 Buchstaben des Partnernamens ein.',
    enterPartnerCodeDescription:
      'Bitte geben Sie einen %{codeLength}-stelligen Code ein, um Ihren für das Abonnement zuständigen Vertragspartner anzugeben. Sie erhalten den Code von Ihrem Vertragspartner.',
  },
  selectLocationType: {
    screenTitle: 'Art des Standorts auswählen',
    customTypeFieldLabel: 'Art des Standorts',
  },
  selectCountry: {
    screenTItle: 'Land auswählen',
  },
  arcInvalidPostalCodeDialog: {
    title: 'Notrufleitstelle nicht verfügbar',
    message: 'Die eingegebene Postleitzahl ist ungültig. Möchten Sie die Installation wirklich fortsetzen?',
  },
  arcUnhandledCountryDialog: {
    message:
      'Der Dienst „Notrufleitstelle“ ist in diesem Land nicht verfügbar. Möchten Sie die Installation wirklich fortsetzen?',
    title: 'Notrufleitstelle nicht verfügbar',
  },
};
