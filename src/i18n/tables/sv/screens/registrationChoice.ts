import type { registrationChoice as english } from '../../en/screens/registrationChoice';
import type { Some } from '../../types';

export const registrationChoice: Some<typeof english> = {
  createAccount: 'Skapa konto',
  invitedUser: 'Jag har blivit inbjuden',
  loginLink: 'Tillbaka till inloggning',
};
