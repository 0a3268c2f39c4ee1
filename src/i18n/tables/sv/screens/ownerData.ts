import type { ownerData as english } from '../../en/screens/ownerData';
import type { Some } from '../../types';

export const ownerData: Some<typeof english> = {
  description: 'Ägaren får ett e-postmeddelande med en inbjudan till appen när installationen är klar.',
  ownerFirstName: 'Förnamn',
  ownerLastName: 'Efternamn',
  title: 'Ange ägarens uppgifter',
  edit: {
    title: 'Ändra ägarens uppgifter',
    admin: {
      title: 'Ändra administratör',
    },
  },
  admin: {
    title: 'Lägg till administratör',
    firstNameFieldLabel: 'Förnamn',
    lastNameFieldLabel: 'Efternamn',
    description: 'Administratören får ett e-postmeddelande med en inbjudan till appen när installationen är klar.',
  },
};
