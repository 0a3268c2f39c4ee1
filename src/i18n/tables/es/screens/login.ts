import type { login as english } from '../../en/screens/login';
import type { Some } from '../../types';

export const login: Some<typeof english> = {
  logInHeader: 'Iniciar sesión',
  email: 'Correo electrónico',
  password: 'Contraseña',
  logInButton: 'Iniciar sesión',
  forgotPassword: '¿Has olvidado la contraseña?',
  registerButtonLabel: '¿Aún no tienes una cuenta? <b>Regístrate ahora.</b>',
};
