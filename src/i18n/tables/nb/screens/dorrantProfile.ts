/*
 * Norwegian texts for a profile form with name, phone and email, where headerTitle has one wording
 * for creating and another for editing.
 */
import type { dorrantProfile as english } from '../../en/screens/dorrantProfile';
import type { Full } from '../../types';

export const dorrantProfile: Full<typeof english> = {
  headerTitle: {
    create: 'Opprett Dorrant-profil',
    edit: 'Endre Dorrant-profil',
  },
  phonePrefix: 'Landkode',
  phone: 'Telefonnummer',
  checkingPhoneNumber: 'Kontrollerer telefonnummer...',
  firstName: 'Fornavn',
  lastName: 'Etternavn',
  emailAddress: 'E-postadresse',
};
