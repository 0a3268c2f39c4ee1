/*
 * Danish wording for the dialog shown when removing a user would leave the door lock without a
 * door code.
 */
import type { doorlockDetailsRedirectDialog as english } from '../../en/screens/doorlockDetailsRedirectDialog';
import type { Some } from '../../types';

/**
 * The top-level title speaks of deleting a user, currentUser.title of leaving the home; there is
 * one message text, covering both.
 */
export const doorlockDetailsRedirectDialog: Some<typeof english> = {
  doorlockDetailsButton: 'Gå til dørlås',
  title: 'Brugeren kan ikke slettes',
  message:
    'Der skal være knyttet mindst én dørkode til dørlåsen. Giv venligst en anden bruger adgang, eller slet enheden, før du forlader hjemmet.',
  currentUser: {
    title: 'Hjemmet kan ikke forlades',
  },
};
