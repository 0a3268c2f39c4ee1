import type { createCustomer as english } from '../../en/screens/createCustomer';
import type { Some } from '../../types';

export const createCustomer: Some<typeof english> = {
  title: 'Konto erstellen',
  email: 'E-Mail',
  firstName: 'Vorname',
  lastName: 'Nachname',
  phoneNumber: 'Telefonnummer',
  prefix: 'Ländervorwahl',
  alreadyExists: 'E-Mail-Adresse existiert bereits',
  checkingEmail: 'E-Mail-Adresse wird geprüft...',
  emailFieldAdvice:
    'Wenn Sie eine neue Zentraleinheit verbinden möchten, verwenden Sie bitte dieselbe E-Mail-Adresse, die Sie Varnik mitgeteilt haben, oder informieren Sie uns, wenn Sie eine andere verwenden.',
};
