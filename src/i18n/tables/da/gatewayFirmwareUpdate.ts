/*
 * Supplies the Danish wording for a gateway's firmware update: a title, two longer messages and a
 * short label for each update state. It is plain data, and both imports are type-only, so loading
 * it pulls in no English text at run time.
 */
import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

/**
 * The type is derived from the English table, so keys have to follow that table while the values
 * are free text. The ten-minute limit is written into the reboot message and has to be edited by
 * hand if the real duration changes.
 */
export const gatewayFirmwareUpdate: Some<typeof english> = {
  title: 'Installerer opdateringer',
  updatingMessage: 'Vent venligst, mens Gatewayen opdaterer sin firmware.',
  gatewayRebootMessage: 'Gatewayen installerer og genstarter. Dette kan tage op til 10 minutter.',
  unknown: 'Ukendt',
  updateRequested: 'Anmodet om opdatering',
  upToDate: 'Opdateret',
  cannotStartMissingVersion: 'Kan ikke starte, fordi version mangler',
  updateRequestFailed: 'Anmodning om opdatering mislykkedes',
  pending: 'Afventer',
  downloading: 'Downloader',
  applying: 'Installerer',
  complete: 'Afslutter',
  validating: 'Kontrollerer',
  failed: 'Mislykkedes',
};
