import type { registrationChoice as english } from '../../en/screens/registrationChoice';
import type { Some } from '../../types';

export const registrationChoice: Some<typeof english> = {
  createAccount: 'Crear cuenta',
  invitedUser: 'Me han invitado',
  loginLink: 'Volver al inicio de sesión',
};
