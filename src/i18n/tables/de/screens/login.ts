import type { login as english } from '../../en/screens/login';
import type { Some } from '../../types';

export const login: Some<typeof english> = {
  logInHeader: 'Anmelden',
  email: 'E-Mail',
  password: 'Passwort',
  logInButton: 'Anmelden',
  forgotPassword: 'Passwort vergessen?',
  registerButtonLabel: 'Noch kein Konto? <b>Jetzt registrieren.</b>',
};
