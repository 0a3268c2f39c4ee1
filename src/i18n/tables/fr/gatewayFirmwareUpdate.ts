/*
 * Gives the French texts for a gateway firmware update: a title, two messages asking the user to
 * wait, and short labels for the states of the update, all in one flat object.
 */
import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

/**
 * The two failures stay distinct: updateRequestFailed means the request did not succeed, failed
 * means the update itself did not.
 */
export const gatewayFirmwareUpdate: Some<typeof english> = {
  title: 'Installation des mises à jour',
  updatingMessage: 'Veuillez patienter pendant la mise à jour du micrologiciel de la passerelle.',
  gatewayRebootMessage:
    "La passerelle est en cours d'installation et effectuera un redémarrage. Cela peut prendre environ 10 minutes.",
  unknown: 'Inconnu',
  updateRequested: 'Mise à jour demandée',
  upToDate: 'À jour',
  cannotStartMissingVersion: "Impossible de démarrer en raison d'une version manquante",
  updateRequestFailed: 'La demande de mise à jour a échoué',
  pending: 'En attente',
  downloading: 'Téléchargement',
  applying: 'Installation',
  complete: 'Finalisation',
  validating: 'Vérification',
  failed: 'Echec de la mise à jour',
};
