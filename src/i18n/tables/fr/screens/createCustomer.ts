import type { createCustomer as english } from '../../en/screens/createCustomer';
import type { Some } from '../../types';

export const createCustomer: Some<typeof english> = {
  title: 'Créer un compte',
  email: 'E-mail',
  firstName: 'Prénom',
  lastName: 'Nom',
  phoneNumber: 'Téléphone',
  prefix: 'Indicatif',
  alreadyExists: 'Cet e-mail existe déjà',
  checkingEmail: "Vérification de l'e-mail...",
  emailFieldAdvice:
    "Si vous allez connecter une nouvelle passerelle, veuillez utiliser l'adresse e-mail que vous avez communiquée à Varnik, ou nous informer si vous en utilisez une autre.",
};
