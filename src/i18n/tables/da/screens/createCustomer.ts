/*
 * Danish labels for the form that creates a customer account, with messages for the e-mail check
 * and advice on which address to use.
 */
import type { createCustomer as english } from '../../en/screens/createCustomer';
import type { Some } from '../../types';

/**
 * "Landekode" labels the phone prefix, not the country of an address. checkingEmail describes a
 * check still running and alreadyExists its negative outcome, so they belong to different moments.
 */
export const createCustomer: Some<typeof english> = {
  title: 'Opret konto',
  email: 'E-mail',
  firstName: 'Fornavn',
  lastName: 'Efternavn',
  phoneNumber: 'Telefonnummer',
  prefix: 'Landekode',
  alreadyExists: 'E-mailadressen findes allerede',
  checkingEmail: 'Kontrollerer e-mail...',
  emailFieldAdvice:
    'Hvis du skal tilslutte en ny Gateway, bedes du bruge den samme e-mailadresse, som du har oplyst til Varnik, eller give os besked, hvis du bruger en anden.',
};
