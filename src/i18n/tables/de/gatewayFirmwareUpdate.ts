import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

export const gatewayFirmwareUpdate: Some<typeof english> = {
  gatewayRebootMessage:
    'Die Zentraleinheit installiert das Update und führt einen Neustart durch. Dies kann ca. 10 Minuten dauern.',
  cannotStartMissingVersion: 'Kann wegen fehlender Version nicht gestartet werden',
  updateRequestFailed: 'Updateanforderung fehlgeschlagen',
  failed: 'Gescheitert',
};
