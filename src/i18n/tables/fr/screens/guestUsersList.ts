import type { guestUsersList as english } from '../../en/screens/guestUsersList';
import type { Some } from '../../types';

export const guestUsersList: Some<typeof english> = {
  headerTitle: 'Utilisateurs invités',
  emptyListPlaceholder:
    "Aucun utilisateur invité n'a encore été ajouté.\n\nPour pouvoir créer un utilisateur invité, une serrure ou un clavier doit être attribué à l'emplacement.\nUn utilisateur invité n'a pas accès à l'application, mais il peut recevoir un accès à une serrure ou à un clavier.\n\n\n",
  information: {
    description:
      "Un utilisateur invité peut accéder à la serrure et à l'alarme sans utiliser l'application. Vous décidez des accès accordés et de leur durée de validité.",
    headerTitle: 'À propos des utilisateurs invités',
    alarmPin: {
      title: "Code PIN d'alarme",
      message:
        "Le code PIN d'alarme est un code à 4 chiffres qui permet à l'utilisateur de désarmer/armer l'alarme depuis le clavier. Il peut être attribué dans les paramètres d'accès au système d'alarme.",
    },
    alarmTag: {
      title: "Badge d'alarme",
      message: "Le badge d'alarme permet à l'utilisateur de désarmer/armer l'alarme en présentant le badge au clavier.",
    },
    doorCode: {
      title: 'Code de porte',
      message: "Le code de porte permet à l'utilisateur de déverrouiller la porte en entrant le code sur la serrure.",
    },
    keyTag: {
      title: 'Badge',
      message: "Le badge permet à l'utilisateur de déverrouiller la porte en le présentant à la serrure.",
    },
    fingerprint: {
      title: 'Empreinte digitale',
      message:
        "L'empreinte digitale permet à l'utilisateur de déverrouiller la porte en posant un doigt sur le lecteur de la serrure.",
    },
  },
};
