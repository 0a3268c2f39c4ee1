/*
 * Holds the Norwegian texts for choosing a password and typing it a second time.
 */
import type { customerPassword as english } from '../../en/screens/customerPassword';
import type { Full } from '../../types';

export const customerPassword: Full<typeof english> = {
  password: 'Passord',
  confirmPassword: 'Bekreft passord',
  header: 'Opprett passord',
};
