/*
 * Supplies the Swedish texts for an account creation form, with its shape checked against the
 * English table, which is imported as a type only and so adds no runtime dependency.
 */
import type { createCustomer as english } from '../../en/screens/createCustomer';
import type { Some } from '../../types';

export const createCustomer: Some<typeof english> = {
  title: 'Skapa konto',
  email: 'E-post',
  firstName: 'Förnamn',
  lastName: 'Efternamn',
  phoneNumber: 'Telefonnummer',
  prefix: 'Landskod',
  alreadyExists: 'E-postadressen finns redan',
  checkingEmail: 'Kontrollerar e-post...',
  emailFieldAdvice:
    'Om du ska ansluta en ny Hemcentral ber vi dig använda samma e-postadress som du har uppgett till Varnik eller meddela oss om du använder en annan.',
};
