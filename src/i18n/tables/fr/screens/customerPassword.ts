import type { customerPassword as english } from '../../en/screens/customerPassword';
import type { Some } from '../../types';

export const customerPassword: Some<typeof english> = {
  password: 'Mot de passe',
  confirmPassword: 'Confirmer le mot de passe',
  header: 'Créer un mot de passe',
};
