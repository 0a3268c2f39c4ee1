import type { login as english } from '../../en/screens/login';
import type { Some } from '../../types';

export const login: Some<typeof english> = {
  logInHeader: 'Se connecter',
  email: 'E-mail',
  password: 'Mot de passe',
  logInButton: 'Se connecter',
  forgotPassword: 'Mot de passe oublié?',
  registerButtonLabel: "Vous n'avez pas encore de compte? <b>Inscrivez-vous.</b>",
};
