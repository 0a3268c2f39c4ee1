import type { login as english } from '../../en/screens/login';
import type { Full } from '../../types';

export const login: Full<typeof english> = {
  logInHeader: 'Logg inn',
  email: 'E-post',
  password: 'Passord',
  logInButton: 'Logg inn',
  forgotPassword: 'Glemt passord?',
  registerButtonLabel: 'Har du ikke en konto? <b>Registrer deg her.</b>',
};
