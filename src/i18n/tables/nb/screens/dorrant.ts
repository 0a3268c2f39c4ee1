/*
 * Holds the Norwegian texts for setting up service access for deliveries, from the profile and its
 * common doors to the access entry with its address, contact persons and devices. The larger part
 * sits under serviceAccess, where several groups pair an add text with an edit text, so the same
 * kind of view can be titled for a new or an existing entry. Texts for removing an access entry or
 * a contact person have the same layout: a button text plus an alert with title, description and
 * delete button. The object contains no logic; a text is picked by its key path.
 */
import type { dorrant as english } from '../../en/screens/dorrant';
import type { Full } from '../../types';

/**
 * The templates fix the order of the parts as well as the text: street 'Gate', streetNumber 5,
 * zipCode 1234, city 'By' and country 'Land' give 'Gate 5 1234 By Land' on one line. The spaces
 * between placeholders are literal, so an empty part would leave two in a row. addressTemplate
 * stands at the top level, in serviceAccessDetails and in serviceAccessDevices, and a new format
 * has to go into all three to keep addresses alike. The value is named zipCode here but postalCode
 * in the AMSDevice template of deviceDetails, so one set of values doesn't fit both.
 */
export const dorrant: Full<typeof english> = {
  screenTitle: {
    add: 'Tjenestetilgang hos Dorrant',
    edit: 'Endre tjenestetilgang hos Dorrant',
  },
  description: 'Aktiver tjenestetilgang hos Dorrant for å få leveranser til dørmatten din',
  nameTemplate: '%{firstName} %{lastName}',
  addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
  dorrantProfile: {
    sectionTitle: 'Dorrant-profil',
    label: {
      edit: 'Dorrant-profil',
      add: 'Opprett privat profil',
    },
  },
  accessPoints: {
    sectionTitle: 'Aksesspunkter',
    label: 'Administrer fellesdører',
  },
  serviceAccess: {
    sectionTitle: 'Tjenestetilgang',
    serviceAccessDeleted: 'Tjenestetilgangen er slettet',
    label: {
      add: 'Legg til ny tjenestetilgang',
      create: 'Opprett tjenestetilgang',
    },
    screenTitle: {
      add: 'Opprett tjenestetilgang',
      edit: 'Endre tjenestetilgang',
    },
    status: {
      sectionTitle: 'Status',
      enabled: 'Aktivert',
      disabled: 'Deaktivert',
    },
    serviceAccessDetails: {
      sectionTitle: 'Detaljer for tjenestetilgang',
      serviceAccessType: 'Type tjenestetilgang',
      customName: 'Eget navn',
      descriptionTitle: 'Beskrivelse',
      addressLabel: 'Adresse',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
      description: 'Hvor dørmatten for tjenestetilgangen finnes',
      type: {
        unknown: 'Ukjent',
        any: 'Annet',
        commonBox: 'Felles pakkeboks',
        commonDoor: 'Fellesdør',
        commonRoom: 'Fellesrom',
        coolingRoom: 'Kjølerom',
        inBox: 'I pakkeboks',
        inDoor: 'Innenfor døren',
        onDoormar: 'På dørmatten',
        restrictedArea: 'Begrenset område',
      },
    },
    additionalContacts: {
      sectionTitle: 'Flere kontaktpersoner',
      addContactPerson: 'Legg til ny kontaktperson',
    },
    serviceAccessDevices: {
      sectionTitle: 'Enheter for tjenestetilgang',
      assignDevices: 'Tilordne enheter for tjenestetilgang',
      sectionDescription:
        'Hvis du har tilgang til fellesdører og felles pakkebokser i et boenhetsfellesskap levert av %{appName}, kan du legge dem til tjenestetilgangen din.',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
    },
    removeServiceAccess: {
      buttonText: 'Fjern tjenestetilgang',
      alert: {
        title: 'Fjern tjenestetilgang',
        description: 'Er du sikker på at du vil slette denne tjenestetilgangen?',
        deleteButtonText: 'Slett tjenestetilgang',
      },
    },
    address: {
      screenTitle: {
        add: 'Legg til adresse - AMS-enhet',
        edit: 'Endre adresse - AMS-enhet',
      },
      street: 'Gate',
      city: 'Poststed',
      zipCode: 'Postnummer',
      streetNumber: 'Nummer',
      country: 'Land',
      floor: 'Etasje',
    },
    contactPerson: {
      screenTitle: {
        edit: 'Endre kontaktperson',
        add: 'Legg til kontaktperson',
      },
      removeContactPerson: {
        alert: {
          title: 'Slett kontaktperson',
          description: 'Er du sikker på at du vil slette kontaktpersonen?',
          deleteButtonText: 'Slett',
        },
        buttonText: 'Slett kontaktperson',
      },
      description:
        'En kontaktperson kan bestille leveranser.\nTilgangsforespørsler fra tjenesteleverandører håndteres av profileieren, ikke av kontaktpersonen.',
      phonePrefix: 'Landkode',
      phoneNumber: 'Telefonnummer',
      firstName: 'Fornavn',
      lastName: 'Etternavn',
    },
    commonDoor: {
      screenTitle: 'Velg enheter',
      description: 'Velg enhetene som skal aktiveres for denne tjenestetilgangen',
      selectCommonDoors: 'Velg fellesdører',
      noAccessPoints: 'Du har ikke tilgang til noen fellesdører på %{appName}.',
    },
  },
  selectCommonDoors: {
    headerTitle: 'Velg fellesdører',
    description:
      'Velg fellesdørene som skal aktiveres på din Dorrant-profil. Du kan deretter bruke dem i tjenestetilganger, som gir eksterne tjenesteleverandører tilgang ved leveranser til ditt hjem.',
    selectCommonDoors: 'Velg fellesdører',
    noAccessPoints: 'Du har ikke tilgang til noen fellesdører på %{appName}.',
  },
};
