/*
 * Supplies the Danish wording for setting up Dorrant service access: the entry screen, the service
 * access form with its address, contact persons and devices, and the choice of common doors. Many
 * groups hold an add or create text beside an edit text, so the same screen can be titled for a
 * new or an existing entry. Removal of a service access and of a contact person each have their
 * own button text and confirmation alert. Besides labels, the object holds templates that fix how
 * names and addresses are put together. It is constant data, checked against the shape of the
 * English table at compile time.
 */
import type { dorrant as english } from '../../en/screens/dorrant';
import type { Some } from '../../types';

/**
 * The templates set order and spacing only. With street "Nygade", streetNumber "4", zipCode
 * "8000", city "Aarhus" and country "Danmark", addressTemplate gives "Nygade 4 8000 Aarhus
 * Danmark"; an empty part would still leave its surrounding spaces. The same address template
 * stands in three places, at the top level, in serviceAccessDetails and in serviceAccessDevices,
 * so a new order must be made in each to keep addresses alike. The noAccessPoints text is likewise
 * held twice, and both copies need appName. In serviceAccessDetails.type, unknown and any are
 * separate cases with different texts, "Ukendt" and "Andet".
 */
export const dorrant: Some<typeof english> = {
  screenTitle: {
    add: 'Serviceadgang hos Dorrant',
    edit: 'Redigér serviceadgang',
  },
  description: 'Aktivér serviceadgang hos Dorrant for at få leveringer til din dørmåtte',
  nameTemplate: '%{firstName} %{lastName}',
  addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
  dorrantProfile: {
    sectionTitle: 'Dorrant-profil',
    label: {
      edit: 'Dorrant-profil',
      add: 'Opret privat profil',
    },
  },
  accessPoints: {
    sectionTitle: 'Adgangspunkter',
    label: 'Administrér fællesdøre',
  },
  serviceAccess: {
    sectionTitle: 'Serviceadgang',
    serviceAccessDeleted: 'Serviceadgangen er slettet',
    label: {
      add: 'Tilføj ny serviceadgang',
      create: 'Opret serviceadgang',
    },
    screenTitle: {
      add: 'Opret serviceadgang',
      edit: 'Redigér serviceadgang',
    },
    status: {
      sectionTitle: 'Status',
      enabled: 'Aktiveret',
      disabled: 'Deaktiveret',
    },
    serviceAccessDetails: {
      sectionTitle: 'Detaljer om serviceadgang',
      serviceAccessType: 'Type af serviceadgang',
      customName: 'Eget navn',
      descriptionTitle: 'Beskrivelse',
      addressLabel: 'Adresse',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
      description: 'Hvor serviceadgangens dørmåtte findes',
      type: {
        unknown: 'Ukendt',
        any: 'Andet',
        commonBox: 'Fælles boks',
        commonDoor: 'Fællesdør',
        commonRoom: 'Fællesrum',
        coolingRoom: 'Kølerum',
        inBox: 'I boks',
        inDoor: 'Inden for døren',
        onDoormar: 'På dørmåtten',
        restrictedArea: 'Begrænset område',
      },
    },
    additionalContacts: {
      sectionTitle: 'Flere kontaktpersoner',
      addContactPerson: 'Tilføj ny kontaktperson',
    },
    serviceAccessDevices: {
      sectionTitle: 'Enheder til serviceadgang',
      assignDevices: 'Tilknyt enheder til serviceadgang',
      sectionDescription:
        'Hvis du har adgang til fællesdøre og -bokse i en boligforening via %{appName}, kan du føje dem til din serviceadgang.',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
    },
    removeServiceAccess: {
      buttonText: 'Fjern serviceadgang',
      alert: {
        title: 'Fjern serviceadgang',
        description: 'Er du sikker på, at du vil fjerne denne serviceadgang?',
        deleteButtonText: 'Slet serviceadgang',
      },
    },
    address: {
      screenTitle: {
        add: 'Tilføj adresse - AMS-enhed',
        edit: 'Redigér adresse - AMS-enhed',
      },
      street: 'Vej',
      city: 'By',
      zipCode: 'Postnummer',
      streetNumber: 'Nummer',
      country: 'Land',
      floor: 'Etage',
    },
    contactPerson: {
      screenTitle: {
        edit: 'Redigér kontaktperson',
        add: 'Tilføj kontaktperson',
      },
      removeContactPerson: {
        alert: {
          title: 'Fjern kontaktperson',
          description: 'Er du sikker på, at du vil fjerne kontaktpersonen?',
          deleteButtonText: 'Fjern',
        },
        buttonText: 'Fjern person',
      },
      description:
        'En kontaktperson kan bestille leveringer.\nAnmodninger om adgang fra tjenesteudbydere håndteres af profilens ejer, ikke af kontaktpersonen.',
      phonePrefix: 'Landekode',
      phoneNumber: 'Telefonnummer',
      firstName: 'Fornavn',
      lastName: 'Efternavn',
    },
    commonDoor: {
      screenTitle: 'Vælg enheder',
      description: 'Vælg de enheder, der skal aktiveres for denne serviceadgang',
      selectCommonDoors: 'Vælg fællesdøre',
      noAccessPoints: 'Du har ikke adgang til nogen fællesdøre i %{appName}.',
    },
  },
  selectCommonDoors: {
    headerTitle: 'Vælg fællesdøre',
    description:
      'Vælg de fællesdøre, der skal aktiveres på din Dorrant-profil. Du kan derefter bruge dem i en serviceadgang, som giver eksterne tjenesteudbydere adgang ved leveringer til dit hjem.',
    selectCommonDoors: 'Vælg fællesdøre',
    noAccessPoints: 'Du har ikke adgang til nogen fællesdøre i %{appName}.',
  },
};
