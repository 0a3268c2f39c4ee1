/*
 * Supplies Swedish labels for setting and confirming a password, typed from the English table.
 */
import type { customerPassword as english } from '../../en/screens/customerPassword';
import type { Some } from '../../types';

export const customerPassword: Some<typeof english> = {
  password: 'Lösenord',
  confirmPassword: 'Bekräfta lösenord',
  header: 'Skapa lösenord',
};
