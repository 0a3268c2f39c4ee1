import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

export const others: Some<typeof english> = {
  danalockV3: {
    unlockingConfirmationMessage: '¿Estás seguro de que deseas abrir el Danalock con llave?',
    connectionErrorTitle: 'Error de conexión!',
    connectionErrorMessage: 'No se puede recuperar el estado actual del Danalock. Por favor revisa tu dispositivo.',
  },
};
