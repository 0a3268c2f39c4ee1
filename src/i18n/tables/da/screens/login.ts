import type { login as english } from '../../en/screens/login';
import type { Some } from '../../types';

export const login: Some<typeof english> = {
  logInHeader: 'Log ind',
  email: 'E-mail',
  password: 'Adgangskode',
  logInButton: 'Log ind',
  forgotPassword: 'Glemt adgangskode?',
  registerButtonLabel: 'Har du ikke en konto endnu? <b>Tilmeld dig nu.</b>',
};
