import type { keychain as english } from '../../en/screens/keychain';
import type { Full } from '../../types';

export const keychain: Full<typeof english> = {
  userManagement: {
    screenTitle: 'Brukeradministrasjon',
    housingUnitsHeader: 'Boenheter',
    noHousingUnits: 'Du har ingen boenheter å administrere.',
    header: 'Brukeradministrasjon',
    floorNumber: 'Etasje %{floorNumber}',
  },
  housingUnitDetails: {
    screenTitle: 'Boenhet',
    name: 'Navn:',
    address: 'Adresse:',
    organization: 'Organisasjon:',
    assignedUsersListHeader: 'Brukere',
    addUserItemLabel: 'Legg til bruker',
    accessPointsListItemLabel: 'Aksesspunkter',
    addressTemplate: 'Adresse: %{street} %{streetNumber}, %{postalCode} %{city}',
    floorNumber: 'Etasje: %{floorNumber}',
  },
  widgetsLibrary: {
    commonDevicesTab: 'Fellesdører',
    privateDevicesTab: 'Private dører',
  },
  accessPoints: {
    screenTitle: 'Aksesspunkter',
    noAccessPoints: 'Denne boenheten har ingen aksesspunkter.',
  },
  housingUnitUser: {
    headerTitle: {
      add: 'Legg til bruker',
      edit: 'Endre bruker',
    },
    userRole: 'Rolle',
    firstName: 'Fornavn',
    lastName: 'Etternavn',
    emailAddress: 'E-post',
    phonePrefix: 'Landkode',
    phone: 'Telefonnummer',
    sendEmailInvitation: 'Send invitasjon på e-post',
    selectAccessPoints: 'Velg aksesspunkter',
    userDeletedSuccessMessage: 'Brukeren er fjernet.',
    removeUser: 'Fjern bruker',
    noAccessPoints: 'Du kan ikke legge brukeren til på lokasjonen, fordi det ikke er noen aksesspunkter tilgjengelige.',
    checkingPhoneNumber: 'Kontrollerer telefonnummer...',
    deleteUserConfirmationDialog: {
      title: 'Fjerner bruker',
      message: 'Er du sikker på at du vil fjerne denne brukeren fra lokasjonen?',
      removeButtonLabel: 'Slette bruker',
    },
  },
};
