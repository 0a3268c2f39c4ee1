import type { keychain as english } from '../../en/screens/keychain';
import type { Some } from '../../types';

export const keychain: Some<typeof english> = {
  userManagement: {
    screenTitle: 'Brugeradministration',
    housingUnitsHeader: 'Boligenheder',
    noHousingUnits: 'Du har ingen boligenheder at administrere.',
    header: 'Brugeradministration',
    floorNumber: 'Etage %{floorNumber}',
  },
  housingUnitDetails: {
    screenTitle: 'Boligenhed',
    name: 'Navn:',
    address: 'Adresse:',
    organization: 'Organisation:',
    assignedUsersListHeader: 'Brugere',
    addUserItemLabel: 'Tilføj bruger',
    accessPointsListItemLabel: 'Adgangspunkter',
    addressTemplate: 'Adresse: %{street} %{streetNumber}, %{postalCode} %{city}',
    floorNumber: 'Etage: %{floorNumber}',
  },
  widgetsLibrary: {
    commonDevicesTab: 'Fællesdøre',
    privateDevicesTab: 'Private døre',
  },
  accessPoints: {
    screenTitle: 'Adgangspunkter',
    noAccessPoints: 'Denne boligenhed har ingen adgangspunkter.',
  },
  housingUnitUser: {
    headerTitle: {
      add: 'Tilføj bruger',
      edit: 'Redigér bruger',
    },
    userRole: 'Rolle',
    firstName: 'Fornavn',
    lastName: 'Efternavn',
    emailAddress: 'E-mail',
    phonePrefix: 'Landekode',
    phone: 'Telefonnummer',
    sendEmailInvitation: 'Send invitation på e-mail',
    selectAccessPoints: 'Vælg adgangspunkter',
    userDeletedSuccessMessage: 'Brugeren er fjernet.',
    removeUser: 'Fjern bruger',
    noAccessPoints: 'Du kan ikke føje en bruger til boligenheden, fordi der ikke er nogen tilgængelige adgangspunkter.',
    checkingPhoneNumber: 'Kontrollerer telefonnummer...',
    deleteUserConfirmationDialog: {
      title: 'Fjern bruger',
      message: 'Er du sikker på, at du vil fjerne denne bruger fra din boligenhed?',
      removeButtonLabel: 'Fjern',
    },
  },
};
