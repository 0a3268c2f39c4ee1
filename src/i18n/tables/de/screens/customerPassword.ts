import type { customerPassword as english } from '../../en/screens/customerPassword';
import type { Some } from '../../types';

export const customerPassword: Some<typeof english> = {
  password: 'Passwort',
  confirmPassword: 'Passwort bestätigen',
  header: 'Passwort erstellen',
};
