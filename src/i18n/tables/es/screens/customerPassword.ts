import type { customerPassword as english } from '../../en/screens/customerPassword';
import type { Some } from '../../types';

export const customerPassword: Some<typeof english> = {
  password: 'Contraseña',
  confirmPassword: 'Confirmar contraseña',
  header: 'Crear contraseña',
};
