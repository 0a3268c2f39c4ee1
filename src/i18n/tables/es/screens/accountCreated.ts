/*
 * Holds the Spanish heading, verification notice and button text for the moment after an account
 * has been created.
 */
import type { accountCreated as english } from '../../en/screens/accountCreated';
import type { Some } from '../../types';

/**
 * The verification text states that an e-mail has already gone out, so it suits a point in the
 * flow after sending, not before. It does not name the address and has no placeholder for it.
 */
export const accountCreated: Some<typeof english> = {
  header: 'Tu cuenta se ha creado',
  verificationText:
    'Te hemos enviado un correo electrónico. Abre el enlace que contiene para verificar tu dirección de correo electrónico.',
  continue: 'Continuar',
};
