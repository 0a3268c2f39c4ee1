import type { ownerData as english } from '../../en/screens/ownerData';
import type { Some } from '../../types';

export const ownerData: Some<typeof english> = {
  description:
    'Der Eigentümer erhält eine E-Mail mit einer Einladung zur App, wenn die Installation abgeschlossen ist.',
  ownerFirstName: 'Vorname',
  ownerLastName: 'Nachname',
  title: 'Daten des Eigentümers eingeben',
  edit: {
    title: 'Eigentümerdaten bearbeiten',
    admin: {
      title: 'Administrator bearbeiten',
    },
  },
  admin: {
    title: 'Administrator hinzufügen',
    firstNameFieldLabel: 'Vorname',
    lastNameFieldLabel: 'Nachname',
    description:
      'Der Administrator erhält eine E-Mail mit einer Einladung zur App, wenn die Installation abgeschlossen ist.',
  },
};
