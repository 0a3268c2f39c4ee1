import type { dorrant as english } from '../../en/screens/dorrant';
import type { Some } from '../../types';

export const dorrant: Some<typeof english> = {
  screenTitle: {
    add: 'Tjänsteåtkomst hos Dorrant',
    edit: 'Ändra tjänsteåtkomst',
  },
  description: 'Aktivera tjänsteåtkomst hos Dorrant för att få leveranser till din dörrmatta',
  nameTemplate: '%{firstName} %{lastName}',
  addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
  dorrantProfile: {
    sectionTitle: 'Dorrant-profil',
    label: {
      edit: 'Dorrant-profil',
      add: 'Skapa privat profil',
    },
  },
  accessPoints: {
    sectionTitle: 'Accesspunkter',
    label: 'Hantera gemensamma dörrar',
  },
  serviceAccess: {
    sectionTitle: 'Tjänsteåtkomst',
    serviceAccessDeleted: 'Tjänsteåtkomsten har tagits bort',
    label: {
      add: 'Lägg till ny tjänsteåtkomst',
      create: 'Skapa tjänsteåtkomst',
    },
    screenTitle: {
      add: 'Skapa tjänsteåtkomst',
      edit: 'Ändra tjänsteåtkomst',
    },
    status: {
      sectionTitle: 'Status',
      enabled: 'Aktiverad',
      disabled: 'Inaktiverad',
    },
    serviceAccessDetails: {
      sectionTitle: 'Uppgifter om tjänsteåtkomsten',
      serviceAccessType: 'Typ av tjänsteåtkomst',
      customName: 'Eget namn',
      descriptionTitle: 'Beskrivning',
      addressLabel: 'Adress',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
      description: 'Var dörrmattan för tjänsteåtkomsten finns',
      type: {
        unknown: 'Okänd',
        any: 'Annat',
        commonBox: 'Gemensam box',
        commonDoor: 'Gemensam dörr',
        commonRoom: 'Gemensamt rum',
        coolingRoom: 'Kylrum',
        inBox: 'I boxen',
        inDoor: 'Innanför dörren',
        onDoormar: 'På dörrmattan',
        restrictedArea: 'Begränsat område',
      },
    },
    additionalContacts: {
      sectionTitle: 'Fler kontaktpersoner',
      addContactPerson: 'Lägg till ny kontaktperson',
    },
    serviceAccessDevices: {
      sectionTitle: 'Enheter för tjänsteåtkomst',
      assignDevices: 'Tilldela enheter för tjänsteåtkomst',
      sectionDescription:
        'Om du har åtkomst till gemensamma dörrar och boxar i ett flerbostadshus via %{appName} kan du lägga till dem i din tjänsteåtkomst.',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
    },
    removeServiceAccess: {
      buttonText: 'Ta bort tjänsteåtkomst',
      alert: {
        title: 'Ta bort tjänsteåtkomst',
        description: 'Är du säker på att du vill ta bort denna tjänsteåtkomst?',
        deleteButtonText: 'Ta bort tjänsteåtkomst',
      },
    },
    address: {
      screenTitle: {
        add: 'Lägg till adress - AMS-enhet',
        edit: 'Ändra adress - AMS-enhet',
      },
      street: 'Gata',
      city: 'Ort',
      zipCode: 'Postnummer',
      streetNumber: 'Nummer',
      country: 'Land',
      floor: 'Våningsplan',
    },
    contactPerson: {
      screenTitle: {
        edit: 'Ändra kontaktperson',
        add: 'Lägg till kontaktperson',
      },
      removeContactPerson: {
        alert: {
          title: 'Ta bort kontaktperson',
          description: 'Är du säker på att du vill ta bort kontaktpersonen?',
          deleteButtonText: 'Ta bort',
        },
        buttonText: 'Ta bort kontaktperson',
      },
      description:
        'En kontaktperson kan beställa leveranser.\nÅtkomstförfrågningar från tjänsteleverantörer hanteras av profilens ägare, inte av kontaktpersonen.',
      phonePrefix: 'Landskod',
      phoneNumber: 'Telefonnummer',
      firstName: 'Förnamn',
      lastName: 'Efternamn',
    },
    commonDoor: {
      screenTitle: 'Välj enheter',
      description: 'Välj de enheter som ska aktiveras för denna tjänsteåtkomst',
      selectCommonDoors: 'Välj gemensamma dörrar',
      noAccessPoints: 'Du har inte åtkomst till några gemensamma dörrar i %{appName}.',
    },
  },
  selectCommonDoors: {
    headerTitle: 'Välj gemensamma dörrar',
    description:
      'Välj de gemensamma dörrar som ska aktiveras i din Dorrant-profil. Du kan sedan använda dem i tjänsteåtkomster, som ger externa tjänsteleverantörer åtkomst vid leveranser till ditt hem.',
    selectCommonDoors: 'Välj gemensamma dörrar',
    noAccessPoints: 'Du har inte åtkomst till några gemensamma dörrar i %{appName}.',
  },
};
