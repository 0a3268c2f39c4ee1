import type { registrationChoice as english } from '../../en/screens/registrationChoice';
import type { Some } from '../../types';

export const registrationChoice: Some<typeof english> = {
  createAccount: 'Créer un compte',
  invitedUser: "J'ai été invité",
  loginLink: 'Retour à la connexion',
};
