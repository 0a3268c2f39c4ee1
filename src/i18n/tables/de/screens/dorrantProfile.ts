/*
 * Contains the German labels for the form that creates or edits a delivery profile, with field
 * names and a progress text for the phone number check.
 */
import type { dorrantProfile as english } from '../../en/screens/dorrantProfile';
import type { Some } from '../../types';

/**
 * The header has one title per mode, `create` or `edit`. The phone number is labelled as two
 * fields, so `phonePrefix` names the country code and `phone` the rest.
 */
export const dorrantProfile: Some<typeof english> = {
  headerTitle: {
    create: 'Dorrant-Profil erstellen',
    edit: 'Dorrant-Profil bearbeiten',
  },
  phonePrefix: 'Ländervorwahl',
  phone: 'Telefonnummer',
  checkingPhoneNumber: 'Telefonnummer wird geprüft...',
  firstName: 'Vorname',
  lastName: 'Nachname',
  emailAddress: 'E-Mail-Adresse',
};
