import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

export const deviceDetails: Some<typeof english> = {
  doorLock: {
    accessManagement: {
      accessDisarmsLocationNoDoorAccessInfo:
        'La función no se puede activar porque no se ha creado un acceso a la puerta al usuario.',
    },
  },
};
