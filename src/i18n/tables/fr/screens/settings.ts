import type { settings as english } from '../../en/screens/settings';
import type { Some } from '../../types';

export const settings: Some<typeof english> = {
  guestUserDetails: {
    doorAccess: {
      accessDisarmsLocationNoDoorAccessInfo:
        "La fonction ne peut pas être activée, car l'utilisateur n'a pas créé d'accès de porte.",
    },
  },
};
