/*
 * Norwegian texts for a dialog saying a user can't be deleted because the door lock must keep at
 * least one door code, with a button leading to the lock.
 */
import type { doorlockDetailsRedirectDialog as english } from '../../en/screens/doorlockDetailsRedirectDialog';
import type { Full } from '../../types';

/**
 * currentUser replaces the title alone, for someone leaving a location themselves; it has no
 * message of its own.
 */
export const doorlockDetailsRedirectDialog: Full<typeof english> = {
  doorlockDetailsButton: 'Gå til dørlås',
  title: 'Bruker kan ikke slettes',
  message:
    'Minimum én dørkode må tildeles dørlåsen. Legg til en tilgang til en annen bruker før du forlater lokasjonen eller slett enheten.',
  currentUser: {
    title: 'Kan ikke forlate lokasjon',
  },
};
