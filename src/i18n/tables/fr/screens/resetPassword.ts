import type { resetPassword as english } from '../../en/screens/resetPassword';
import type { Some } from '../../types';

export const resetPassword: Some<typeof english> = {
  header: 'Nouveau mot de passe',
  success: 'Votre mot de passe a été réinitialisé.',
};
