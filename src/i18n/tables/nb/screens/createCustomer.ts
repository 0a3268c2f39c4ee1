/*
 * Supplies the Norwegian Bokmål texts for an account creation form, typed against the English
 * table, which is imported for its type alone.
 */
import type { createCustomer as english } from '../../en/screens/createCustomer';
import type { Full } from '../../types';

/**
 * checkingEmail is worded for a check still running, alreadyExists for its outcome when the email
 * is taken.
 */
export const createCustomer: Full<typeof english> = {
  title: 'Opprett konto',
  email: 'E-post',
  firstName: 'Fornavn',
  lastName: 'Etternavn',
  phoneNumber: 'Telefonnummer',
  prefix: 'Landkode',
  alreadyExists: 'E-post finnes allerede',
  checkingEmail: 'Kontrollerer e-post...',
  emailFieldAdvice:
    'Dersom du skal koble opp en ny Hjemmesentral, benytt samme e-post som du oppga til Varnik, eller gi oss beskjed dersom du bruker en annen.',
};
