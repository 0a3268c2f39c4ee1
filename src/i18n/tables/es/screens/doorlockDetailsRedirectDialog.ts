/*
 * Spanish text for a dialog that refuses to delete a user, or to let the current user leave, while
 * the lock would lose its last door code.
 */
import type { doorlockDetailsRedirectDialog as english } from '../../en/screens/doorlockDetailsRedirectDialog';
import type { Some } from '../../types';

/**
 * currentUser overrides only the title; it has no message of its own, and the shared message
 * covers both cases.
 */
export const doorlockDetailsRedirectDialog: Some<typeof english> = {
  doorlockDetailsButton: 'Ir a la cerradura',
  title: 'No se puede borrar el usuario',
  message:
    'La cerradura debe tener asignado al menos un código de puerta. Da acceso a otro usuario o borra el dispositivo antes de salir del lugar.',
  currentUser: {
    title: 'No puedes salir del lugar',
  },
};
