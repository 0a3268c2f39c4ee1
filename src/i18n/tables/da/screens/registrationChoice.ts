import type { registrationChoice as english } from '../../en/screens/registrationChoice';
import type { Some } from '../../types';

export const registrationChoice: Some<typeof english> = {
  createAccount: 'Opret konto',
  invitedUser: 'Jeg er inviteret',
  loginLink: 'Tilbage til login',
};
