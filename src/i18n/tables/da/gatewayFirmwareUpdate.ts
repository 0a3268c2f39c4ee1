import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

export const gatewayFirmwareUpdate: Some<typeof english> = {
  gatewayRebootMessage: 'Gatewayen installerer og genstarter. Dette kan tage op til 10 minutter.',
  cannotStartMissingVersion: 'Kan ikke starte, fordi version mangler',
  updateRequestFailed: 'Anmodning om opdatering mislykkedes',
  failed: 'Mislykkedes',
};
