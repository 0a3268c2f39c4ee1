/*
 * Danish labels for the form that creates or edits a Dorrant profile, with a header for each case
 * and a progress text for the phone number check.
 */
import type { dorrantProfile as english } from '../../en/screens/dorrantProfile';
import type { Some } from '../../types';

export const dorrantProfile: Some<typeof english> = {
  headerTitle: {
    create: 'Opret Dorrant-profil',
    edit: 'Redigér Dorrant-profil',
  },
  phonePrefix: 'Landekode',
  phone: 'Telefonnummer',
  checkingPhoneNumber: 'Kontrollerer telefonnummer...',
  firstName: 'Fornavn',
  lastName: 'Efternavn',
  emailAddress: 'E-mailadresse',
};
