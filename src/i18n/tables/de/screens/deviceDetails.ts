import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

export const deviceDetails: Some<typeof english> = {
  doorLock: {
    accessManagement: {
      accessDisarmsLocationNoDoorAccessInfo:
        'Funktion kann nicht aktiviert werden, da der Benutzer keinen Türzugang erstellt hat.',
    },
  },
};
