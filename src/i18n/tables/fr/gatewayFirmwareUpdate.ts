import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

export const gatewayFirmwareUpdate: Some<typeof english> = {
  gatewayRebootMessage:
    "La passerelle est en cours d'installation et effectuera un redémarrage. Cela peut prendre environ 10 minutes.",
  cannotStartMissingVersion: "Impossible de démarrer en raison d'une version manquante",
  updateRequestFailed: 'La demande de mise à jour a échoué',
  failed: 'Echec de la mise à jour',
};
