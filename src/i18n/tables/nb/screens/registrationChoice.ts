import type { registrationChoice as english } from '../../en/screens/registrationChoice';
import type { Full } from '../../types';

export const registrationChoice: Full<typeof english> = {
  createAccount: 'Opprett konto',
  invitedUser: 'Jeg er invitert',
  loginLink: 'Tilbake til innlogging',
};
