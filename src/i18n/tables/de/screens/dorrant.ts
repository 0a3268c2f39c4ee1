/*
 * Provides the German text for setting up service access for deliveries: the profile, the access
 * points, and each access entry with its address, contacts and devices. Most wording sits under
 * `serviceAccess`, whose subgroups follow the parts of one entry, while `selectCommonDoors` at the
 * top level covers choosing doors for the profile. Screens that serve both creation and editing
 * have paired keys such as `add` and `edit`, and the reader selects one by mode. Besides labels,
 * the table holds format templates for names and addresses, so word order is decided here and not
 * in the calling code. The type comes from the English table through an import that is erased at
 * compile time.
 */
import type { dorrant as english } from '../../en/screens/dorrant';
import type { Some } from '../../types';

/**
 * `addressTemplate` occurs three times, at the top level, in `serviceAccessDetails` and in
 * `serviceAccessDevices`, and the copies are independent, so a change of address order has to be
 * made in all three. With street Hauptstraße, number 12, zip code 10115, city Berlin and country
 * Deutschland it gives "Hauptstraße 12 10115 Berlin Deutschland". The spaces are fixed text, so an
 * empty value leaves a doubled or trailing space. `floor` has a form label but no place in the
 * template. The `noAccessPoints` sentence is likewise kept twice, and both copies need
 * `%{appName}`. The keys under `type` name kinds of access; their German values are display text
 * and can be reworded without touching the keys.
 */
export const dorrant: Some<typeof english> = {
  screenTitle: {
    add: 'Servicezugang bei Dorrant',
    edit: 'Servicezugang bei Dorrant bearbeiten',
  },
  description: 'Aktivieren Sie den Servicezugang bei Dorrant, um Lieferungen bis vor die Tür zu erhalten',
  nameTemplate: '%{firstName} %{lastName}',
  addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
  dorrantProfile: {
    sectionTitle: 'Dorrant-Profil',
    label: {
      edit: 'Dorrant-Profil',
      add: 'Privates Profil erstellen',
    },
  },
  accessPoints: {
    sectionTitle: 'Zugangspunkte',
    label: 'Gemeinschaftstüren verwalten',
  },
  serviceAccess: {
    sectionTitle: 'Servicezugang',
    serviceAccessDeleted: 'Der Servicezugang wurde gelöscht',
    label: {
      add: 'Neuen Servicezugang hinzufügen',
      create: 'Servicezugang erstellen',
    },
    screenTitle: {
      add: 'Servicezugang erstellen',
      edit: 'Servicezugang bearbeiten',
    },
    status: {
      sectionTitle: 'Status',
      enabled: 'Aktiviert',
      disabled: 'Deaktiviert',
    },
    serviceAccessDetails: {
      sectionTitle: 'Details zum Servicezugang',
      serviceAccessType: 'Art des Servicezugangs',
      customName: 'Eigener Name',
      descriptionTitle: 'Beschreibung',
      addressLabel: 'Adresse',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
      description: 'Wo die Fußmatte für den Servicezugang zu finden ist',
      type: {
        unknown: 'Unbekannt',
        any: 'Sonstiges',
        commonBox: 'Gemeinschaftsbox',
        commonDoor: 'Gemeinschaftstür',
        commonRoom: 'Gemeinschaftsraum',
        coolingRoom: 'Kühlraum',
        inBox: 'In der Box',
        inDoor: 'Hinter der Tür',
        onDoormar: 'Auf der Fußmatte',
        restrictedArea: 'Eingeschränkter Bereich',
      },
    },
    additionalContacts: {
      sectionTitle: 'Weitere Kontakte',
      addContactPerson: 'Neuen Ansprechpartner hinzufügen',
    },
    serviceAccessDevices: {
      sectionTitle: 'Geräte für den Servicezugang',
      assignDevices: 'Geräte für den Servicezugang zuordnen',
      sectionDescription:
        'Wenn Sie Zugang zu Gemeinschaftstüren und Boxen einer Wohnanlage von %{appName} haben, können Sie diese Ihrem Servicezugang hinzufügen.',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
    },
    removeServiceAccess: {
      buttonText: 'Servicezugang entfernen',
      alert: {
        title: 'Servicezugang entfernen',
        description: 'Möchten Sie diesen Servicezugang wirklich entfernen?',
        deleteButtonText: 'Servicezugang löschen',
      },
    },
    address: {
      screenTitle: {
        add: 'Adresse hinzufügen - AMS',
        edit: 'Adresse bearbeiten - AMS',
      },
      street: 'Straße',
      city: 'Ort',
      zipCode: 'Postleitzahl',
      streetNumber: 'Nummer',
      country: 'Land',
      floor: 'Geschoss',
    },
    contactPerson: {
      screenTitle: {
        edit: 'Ansprechpartner bearbeiten',
        add: 'Ansprechpartner hinzufügen',
      },
      removeContactPerson: {
        alert: {
          title: 'Ansprechpartner entfernen',
          description: 'Möchten Sie den Ansprechpartner wirklich entfernen?',
          deleteButtonText: 'Entfernen',
        },
        buttonText: 'Person entfernen',
      },
      description:
        'Lieferungen können von einem Ansprechpartner bestellt werden.\nZugangsanfragen von Dienstleistern werden vom Eigentümer des Profils verwaltet, nicht vom Ansprechpartner.',
      phonePrefix: 'Ländervorwahl',
      phoneNumber: 'Telefonnummer',
      firstName: 'Vorname',
      lastName: 'Nachname',
    },
    commonDoor: {
      screenTitle: 'Geräte auswählen',
      description: 'Wählen Sie die Geräte, die für diesen Servicezugang aktiviert werden sollen',
      selectCommonDoors: 'Gemeinschaftstüren auswählen',
      noAccessPoints: 'Sie haben bei %{appName} keinen Zugang zu Gemeinschaftstüren.',
    },
  },
  selectCommonDoors: {
    headerTitle: 'Gemeinschaftstüren auswählen',
    description:
      'Wählen Sie die Gemeinschaftstüren, die in Ihrem Dorrant-Profil aktiviert werden sollen. Sie können sie dann für den Servicezugang verwenden, der externen Dienstleistern bei Lieferungen Zugang zu Ihrem Zuhause gibt.',
    selectCommonDoors: 'Gemeinschaftstüren auswählen',
    noAccessPoints: 'Sie haben bei %{appName} keinen Zugang zu Gemeinschaftstüren.',
  },
};
