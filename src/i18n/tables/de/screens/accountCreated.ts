/*
 * Supplies the German texts shown once an account exists and the e-mail address still needs
 * confirming.
 */
import type { accountCreated as english } from '../../en/screens/accountCreated';
import type { Some } from '../../types';

/**
 * The verification text tells the user to open the mailed link, so it must stay true to how
 * confirmation works.
 */
export const accountCreated: Some<typeof english> = {
  header: 'Ihr Konto wurde erstellt',
  verificationText:
    'Wir haben Ihnen eine E-Mail gesendet. Öffnen Sie den Link darin, um Ihre E-Mail-Adresse zu bestätigen.',
  continue: 'Fortfahren',
};
