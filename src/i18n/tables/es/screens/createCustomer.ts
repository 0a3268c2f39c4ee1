import type { createCustomer as english } from '../../en/screens/createCustomer';
import type { Some } from '../../types';

export const createCustomer: Some<typeof english> = {
  title: 'Crear cuenta',
  email: 'Correo electrónico',
  firstName: 'Nombre',
  lastName: 'Apellidos',
  phoneNumber: 'Teléfono',
  prefix: 'Prefijo del país',
  alreadyExists: 'El correo electrónico ya existe',
  checkingEmail: 'Comprobando el correo electrónico...',
  emailFieldAdvice:
    'Si vas a conectar un nuevo módulo central, usa el mismo correo electrónico que has facilitado a Varnik, o avísanos si usas otro diferente.',
};
