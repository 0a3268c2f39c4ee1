/*
 * Carries the Danish wording for registering a Gateway, by QR code or by typed serial number and
 * installation code, and for the network, partner code, home type and country steps around it. The
 * groups correspond to steps, and the closing one leads on to adding devices or to the dashboard.
 * Three dialogs cover an unavailable alarm centre service, and each asks whether to go on rather
 * than stopping the installation.
 */
import type { installation as english } from '../../en/screens/installation';
import type { Some } from '../../types';

/**
 * Two scan failures are kept apart: invalidFormat is for a malformed code, invalidQR for one that
 * does not belong to a Gateway. The partner code length comes in as codeLength, so 6 gives "en
 * kode på 6 cifre", whereas the 3 letters of the partner prefix and the 4 digits of the
 * installation code are fixed in the text. The three alarm centre dialogs share one title but give
 * different reasons: postal code not covered, postal code invalid, country not covered.
 */
export const installation: Some<typeof english> = {
  scanQR: {
    header: 'Tilføj Gateway',
    subheader: 'Scan QR-koden for at registrere Gatewayen',
    description: 'Du finder den på bagsiden af Gatewayen.',
    link: 'Har du ikke en QR-kode, eller kan du ikke scanne?',
    verifying: 'Kontrollerer koden...',
    verified: 'Koden er godkendt',
    invalidFormat: 'QR-koden har et ugyldigt format.',
    retry: 'Prøv igen',
    backdropHeader: 'Scan QR-kode',
    invalidQR: 'Denne QR-kode hører ikke til en Gateway.',
    permissionUnauthorized: 'Appen har ikke adgang til kameraet',
    permissionPending: 'Afventer adgang til kameraet',
  },
  serialNumber: {
    header: 'Tilføj Gateway',
    serialNumberDescription: 'Du finder serienummeret (S/N) og installationskoden (Inst code) på Gatewayen.',
    installationCodeDescription:
      'Indtast de sidste 4 cifre af installationskoden (Inst code), som du finder på Gatewayen.',
    serialInputLabel: 'Serienummer (S/N)',
    installationCodeInputLabel: 'Installationskode (Inst code)',
    validate: 'Kontrollér',
  },
  validatedGateway: {
    header: 'Gatewayen er fundet',
    description: 'Gatewayen er klar til at blive registreret.',
  },
  selectNetwork: {
    header: 'Vælg netværk',
    addNetwork: 'Tilføj netværk',
    backdropHeader: 'Vælg WiFi-netværk',
  },
  enterPassword: {
    header: 'Indtast adgangskode',
  },
  installationCompleted: {
    header: 'Gatewayen er registreret.',
    instructions:
      'Du kan nu begynde at tilføje enheder. Gatewayen kan forbindes til WiFi, men vi anbefaler at bruge netværkskablet.',
    addDevices: 'Tilføj enheder',
    dashboard: 'Dashboard',
    screenTitle: 'Installationen er færdig',
  },
  arcOptionalConfirmationDialogTitle: 'Vagtcentraltjenesten er ikke tilgængelig',
  arcOptionalConfirmationDialogMessage:
    'Vagtcentraltjenesten er ikke tilgængelig i dette postnummer. Er du sikker på, at du vil fortsætte installationen?',
  partnerCode: {
    screenTitle: 'Indtast partnerkode',
    enterPartnerPrefix: 'Indtast venligst de 3 første bogstaver i partnerens navn.',
    enterPartnerCodeDescription:
      'Indtast venligst en kode på %{codeLength} cifre, der identificerer den aftalepartner, som er ansvarlig for dit abonnement. Du får koden af din aftalepartner.',
  },
  selectLocationType: {
    screenTitle: 'Vælg boligtype',
    customTypeFieldLabel: 'Boligtype',
  },
  selectCountry: {
    screenTItle: 'Vælg land',
  },
  arcInvalidPostalCodeDialog: {
    title: 'Vagtcentraltjenesten er ikke tilgængelig',
    message: 'Det indtastede postnummer er ugyldigt. Er du sikker på, at du vil fortsætte installationen?',
  },
  arcUnhandledCountryDialog: {
    message:
      'Vagtcentraltjenesten er ikke tilgængelig i dette land. Er du sikker på, at du vil fortsætte installationen?',
    title: 'Vagtcentraltjenesten er ikke tilgængelig',
  },
};
