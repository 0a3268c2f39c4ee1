/*
 * Danish text for the screen that confirms a new account and asks the user to verify their e-mail
 * address.
 */
import type { accountCreated as english } from '../../en/screens/accountCreated';
import type { Some } from '../../types';

/**
 * The verification text says the mail has already been sent, so it is only true once sending has
 * happened.
 */
export const accountCreated: Some<typeof english> = {
  header: 'Din konto er oprettet',
  verificationText: 'Vi har sendt dig en e-mail. Åbn linket i den for at bekræfte din e-mailadresse.',
  continue: 'Fortsæt',
};
