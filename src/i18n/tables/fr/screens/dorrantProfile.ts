import type { dorrantProfile as english } from '../../en/screens/dorrantProfile';
import type { Some } from '../../types';

export const dorrantProfile: Some<typeof english> = {
  headerTitle: {
    create: 'Créer un profil Dorrant',
    edit: 'Modifier le profil Dorrant',
  },
  phonePrefix: 'Indicatif',
  phone: 'Téléphone',
  checkingPhoneNumber: 'Vérification du numéro de téléphone...',
  firstName: 'Prénom',
  lastName: 'Nom',
  emailAddress: 'Adresse e-mail',
};
