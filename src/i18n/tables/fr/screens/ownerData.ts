import type { ownerData as english } from '../../en/screens/ownerData';
import type { Some } from '../../types';

export const ownerData: Some<typeof english> = {
  description: "Une fois l'installation terminée, le propriétaire recevra par e-mail une invitation à l'application.",
  ownerFirstName: 'Prénom',
  ownerLastName: 'Nom',
  title: 'Entrer les données du propriétaire',
  edit: {
    title: 'Modifier les données du propriétaire',
    admin: {
      title: "Modifier l'administrateur",
    },
  },
  admin: {
    title: 'Ajouter un administrateur',
    firstNameFieldLabel: 'Prénom',
    lastNameFieldLabel: 'Nom',
    description:
      "Une fois l'installation terminée, l'administrateur recevra par e-mail une invitation à l'application.",
  },
};
