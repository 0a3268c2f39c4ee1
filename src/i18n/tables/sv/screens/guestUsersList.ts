import type { guestUsersList as english } from '../../en/screens/guestUsersList';
import type { Some } from '../../types';

export const guestUsersList: Some<typeof english> = {
  headerTitle: 'Gästanvändare',
  emptyListPlaceholder:
    'Inga gästanvändare har lagts till än.\n\nFör att kunna skapa en gästanvändare måste hemmet ha ett dörrlås eller en manöverpanel.\nEn gästanvändare har inte åtkomst till appen men kan få åtkomst till ett dörrlås eller en manöverpanel.',
  information: {
    description:
      'En gästanvändare kan få åtkomst till dörrlåset och larmet utan att använda appen. Du bestämmer vilka åtkomster gästen får och hur länge de gäller.',
    headerTitle: 'Om gästanvändare',
    alarmPin: {
      title: 'Larmkod (PIN)',
      message:
        'Larmkoden (PIN) är en 4-siffrig kod som gör att användaren kan stänga av/aktivera larmet via manöverpanelen. Användaren kan få den i inställningarna för åtkomst till larmsystemet.',
    },
    alarmTag: {
      title: 'Larmbricka',
      message:
        'Larmbrickan gör att användaren kan stänga av/aktivera larmet genom att hålla brickan mot manöverpanelen.',
    },
    doorCode: {
      title: 'Dörrkod',
      message: 'Dörrkoden gör att användaren kan låsa upp dörren genom att ange koden på dörrlåset.',
    },
    keyTag: {
      title: 'Nyckelbricka',
      message: 'Nyckelbrickan gör att användaren kan låsa upp dörren genom att hålla brickan mot dörrlåset.',
    },
    fingerprint: {
      title: 'Fingeravtryck',
      message:
        'Fingeravtrycket gör att användaren kan låsa upp dörren genom att lägga ett finger på dörrlåsets skanner.',
    },
  },
};
