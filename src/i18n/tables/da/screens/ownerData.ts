import type { ownerData as english } from '../../en/screens/ownerData';
import type { Some } from '../../types';

export const ownerData: Some<typeof english> = {
  description: 'Ejeren får en e-mail med en invitation til appen, når installationen er færdig.',
  ownerFirstName: 'Fornavn',
  ownerLastName: 'Efternavn',
  title: 'Indtast ejerens oplysninger',
  edit: {
    title: 'Redigér ejerens oplysninger',
    admin: {
      title: 'Redigér administrator',
    },
  },
  admin: {
    title: 'Tilføj administrator',
    firstNameFieldLabel: 'Fornavn',
    lastNameFieldLabel: 'Efternavn',
    description: 'Administratoren får en e-mail med en invitation til appen, når installationen er færdig.',
  },
};
