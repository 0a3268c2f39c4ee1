/*
 * Gives the German title, explanations and status labels shown around a gateway firmware update.
 * Two longer messages explain the wait and the restart, and the remaining entries after them are
 * short labels for single states, from requested through downloading and validating to failed.
 */
import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

/**
 * The table is flat, so each state is looked up directly by its key. Two failures are worded
 * apart: updateRequestFailed means the request itself did not succeed, while
 * cannotStartMissingVersion names a missing version as the reason for not starting. The ten
 * minutes in gatewayRebootMessage are fixed text, not a computed value.
 */
export const gatewayFirmwareUpdate: Some<typeof english> = {
  title: 'Updates werden installiert',
  updatingMessage: 'Bitte warten Sie, während die Firmware der Zentraleinheit aktualisiert wird.',
  gatewayRebootMessage:
    'Die Zentraleinheit installiert das Update und führt einen Neustart durch. Dies kann ca. 10 Minuten dauern.',
  unknown: 'Unbekannt',
  updateRequested: 'Update angefordert',
  upToDate: 'Aktualisiert',
  cannotStartMissingVersion: 'Kann wegen fehlender Version nicht gestartet werden',
  updateRequestFailed: 'Updateanforderung fehlgeschlagen',
  pending: 'Ausstehend',
  downloading: 'Wird heruntergeladen',
  applying: 'Wird angewendet',
  complete: 'Wird abgeschlossen',
  validating: 'Wird überprüft',
  failed: 'Gescheitert',
};
