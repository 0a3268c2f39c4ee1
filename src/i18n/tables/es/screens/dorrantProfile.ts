/*
 * Spanish titles and field labels for creating or editing a Dorrant profile, held as plain strings
 * without placeholders.
 */
import type { dorrantProfile as english } from '../../en/screens/dorrantProfile';
import type { Some } from '../../types';

/**
 * headerTitle is the only nested entry, since its wording depends on the mode.
 */
export const dorrantProfile: Some<typeof english> = {
  headerTitle: {
    create: 'Crear perfil de Dorrant',
    edit: 'Editar perfil de Dorrant',
  },
  phonePrefix: 'Prefijo del país',
  phone: 'Teléfono',
  checkingPhoneNumber: 'Comprobando el número de teléfono...',
  firstName: 'Nombre',
  lastName: 'Apellidos',
  emailAddress: 'Correo electrónico',
};
