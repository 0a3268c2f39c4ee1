import type { login as english } from '../../en/screens/login';
import type { Some } from '../../types';

export const login: Some<typeof english> = {
  logInHeader: 'Logga in',
  email: 'E-post',
  password: 'Lösenord',
  logInButton: 'Logga in',
  forgotPassword: 'Glömt lösenordet?',
  registerButtonLabel: 'Har du inget konto än? <b>Registrera dig nu.</b>',
};
