import type { settings as english } from '../../en/screens/settings';
import type { Some } from '../../types';

export const settings: Some<typeof english> = {
  guestUserDetails: {
    doorAccess: {
      accessDisarmsLocationNoDoorAccessInfo:
        'Funktion kann nicht aktiviert werden, da der Benutzer keinen Türzugang erstellt hat.',
    },
  },
};
