import type { resetPassword as english } from '../../en/screens/resetPassword';
import type { Some } from '../../types';

export const resetPassword: Some<typeof english> = {
  header: 'Restablecer contraseña',
  success: 'Tu contraseña se ha restablecido.',
};
