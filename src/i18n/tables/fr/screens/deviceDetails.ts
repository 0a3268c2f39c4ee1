import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

export const deviceDetails: Some<typeof english> = {
  doorLock: {
    accessManagement: {
      accessDisarmsLocationNoDoorAccessInfo:
        "La fonction ne peut pas être activée, car l'utilisateur n'a pas créé d'accès de porte.",
    },
  },
};
