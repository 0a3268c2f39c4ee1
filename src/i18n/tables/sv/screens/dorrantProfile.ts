import type { dorrantProfile as english } from '../../en/screens/dorrantProfile';
import type { Some } from '../../types';

export const dorrantProfile: Some<typeof english> = {
  headerTitle: {
    create: 'Skapa Dorrant-profil',
    edit: 'Ändra Dorrant-profil',
  },
  phonePrefix: 'Landskod',
  phone: 'Telefonnummer',
  checkingPhoneNumber: 'Kontrollerar telefonnummer...',
  firstName: 'Förnamn',
  lastName: 'Efternamn',
  emailAddress: 'E-postadress',
};
