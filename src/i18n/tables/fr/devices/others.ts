import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

export const others: Some<typeof english> = {
  danalockV3: {
    unlockingConfirmationMessage: 'Êtes-vous sûr de vouloir déverrouiller le Danalock?',
    connectionErrorTitle: 'Erreur de connexion!',
    connectionErrorMessage:
      "Impossible de récupérer le statut actuel de Danalock. S'il vous plaît vérifier votre appareil.",
  },
};
