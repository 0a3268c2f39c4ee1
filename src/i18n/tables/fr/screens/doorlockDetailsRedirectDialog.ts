import type { doorlockDetailsRedirectDialog as english } from '../../en/screens/doorlockDetailsRedirectDialog';
import type { Some } from '../../types';

export const doorlockDetailsRedirectDialog: Some<typeof english> = {
  doorlockDetailsButton: 'Aller à la serrure',
  title: "Impossible de supprimer l'utilisateur",
  message:
    'Au moins un code de porte doit être attribué à la serrure. Veuillez ajouter un accès pour un autre utilisateur ou supprimer le périphérique avant de quitter.',
  currentUser: {
    title: "Impossible de quitter l'emplacement",
  },
};
