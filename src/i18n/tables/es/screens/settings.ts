/*
 * Gives the Spanish explanation for a feature that can't be turned on because the user has no door
 * access.
 */
import type { settings as english } from '../../en/screens/settings';
import type { Some } from '../../types';

export const settings: Some<typeof english> = {
  guestUserDetails: {
    doorAccess: {
      accessDisarmsLocationNoDoorAccessInfo:
        'La función no se puede activar porque no se ha creado un acceso a la puerta al usuario.',
    },
  },
};
