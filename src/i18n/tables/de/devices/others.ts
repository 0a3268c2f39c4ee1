import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

export const others: Some<typeof english> = {
  danalockV3: {
    unlockingConfirmationMessage: 'Sind Sie sicher, dass Sie den Danalock ENTRIEGELN möchten?',
    connectionErrorTitle: 'Verbindungsfehler!',
    connectionErrorMessage:
      'Der aktuelle Status des Danalock kann nicht abgerufen werden. Bitte überprüfen Sie Ihr Gerät.',
  },
};
