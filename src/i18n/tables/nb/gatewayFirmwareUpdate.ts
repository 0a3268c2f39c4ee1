import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Full } from '../types';

export const gatewayFirmwareUpdate: Full<typeof english> = {
  title: 'Installerer oppdateringen',
  updatingMessage: 'Vennligst vent mens Dirivovizozerir oppdaterer programvaren.',
  gatewayRebootMessage: 'Dirivovizozerir installerer oppdatering og starter på nytt. Dette kan ta inntil 10 minutter.',
  unknown: 'Ukjent',
  updateRequested: 'Oppdatering forespurt',
  upToDate: 'Oppdatert',
  cannotStartMissingVersion: 'Kan ikke starte fordi versjonen mangler',
  updateRequestFailed: 'Oppdateringsforespørsel feilet.',
  pending: 'Venter',
  downloading: 'Laster ned',
  applying: 'Utfør',
  complete: 'Fullfører',
  validating: 'Kontrollerer',
  failed: 'Feilet',
};
