import type { registrationChoice as english } from '../../en/screens/registrationChoice';
import type { Some } from '../../types';

export const registrationChoice: Some<typeof english> = {
  createAccount: 'Konto erstellen',
  invitedUser: 'Ich wurde eingeladen',
  loginLink: 'Zurück zur Anmeldung',
};
