import type { ownerData as english } from '../../en/screens/ownerData';
import type { Full } from '../../types';

export const ownerData: Full<typeof english> = {
  description: 'Eieren vil motta en e-post med invitasjon til appen når installasjonen er fullført.',
  ownerFirstName: 'Fornavn',
  ownerLastName: 'Etternavn',
  title: 'Registrer eierens opplysninger',
  edit: {
    title: 'Endre eierens opplysninger',
    admin: {
      title: 'Endre administrator',
    },
  },
  admin: {
    title: 'Legg til administrator',
    firstNameFieldLabel: 'Fornavn',
    lastNameFieldLabel: 'Etternavn',
    description: 'Administratoren vil motta en e-post med invitasjon til appen når installasjonen er fullført. ',
  },
};
