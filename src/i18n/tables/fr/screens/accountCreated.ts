/*
 * Gives the French header, e-mail verification request and button label shown once an account has
 * been created.
 */
import type { accountCreated as english } from '../../en/screens/accountCreated';
import type { Some } from '../../types';

export const accountCreated: Some<typeof english> = {
  header: 'Votre compte a été créé',
  verificationText:
    "Nous vous avons envoyé un e-mail. Ouvrez le lien qu'il contient pour vérifier votre adresse e-mail.",
  continue: 'Continuer',
};
