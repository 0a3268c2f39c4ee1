import type { keychain as english } from '../../en/screens/keychain';
import type { Some } from '../../types';

export const keychain: Some<typeof english> = {
  userManagement: {
    screenTitle: 'Benutzerverwaltung',
    housingUnitsHeader: 'Wohneinheiten',
    noHousingUnits: 'Sie haben keine Wohneinheiten zu verwalten.',
    header: 'Benutzerverwaltung',
    floorNumber: 'Geschoss %{floorNumber}',
  },
  housingUnitDetails: {
    screenTitle: 'Wohneinheit',
    name: 'Name:',
    address: 'Adresse:',
    organization: 'Organisation:',
    assignedUsersListHeader: 'Benutzer',
    addUserItemLabel: 'Benutzer hinzufügen',
    accessPointsListItemLabel: 'Zugangspunkte',
    addressTemplate: 'Adresse: %{street} %{streetNumber}, %{postalCode} %{city}',
    floorNumber: 'Geschoss: %{floorNumber}',
  },
  widgetsLibrary: {
    commonDevicesTab: 'Gemeinsam',
    privateDevicesTab: 'Privat',
  },
  accessPoints: {
    screenTitle: 'Zugangspunkte',
    noAccessPoints: 'Diese Wohneinheit hat keine Zugangspunkte.',
  },
  housingUnitUser: {
    headerTitle: {
      add: 'Benutzer hinzufügen',
      edit: 'Benutzer bearbeiten',
    },
    userRole: 'Rolle',
    firstName: 'Vorname',
    lastName: 'Nachname',
    emailAddress: 'E-Mail',
    phonePrefix: 'Ländervorwahl',
    phone: 'Telefonnummer',
    sendEmailInvitation: 'Einladung per E-Mail senden',
    selectAccessPoints: 'Zugangspunkte auswählen',
    userDeletedSuccessMessage: 'Der Benutzer wurde entfernt.',
    removeUser: 'Benutzer entfernen',
    noAccessPoints: 'Sie können der Wohneinheit keinen Benutzer hinzufügen, da keine Zugangspunkte verfügbar sind.',
    checkingPhoneNumber: 'Telefonnummer wird geprüft...',
    deleteUserConfirmationDialog: {
      title: 'Benutzer entfernen',
      message: 'Möchten Sie diesen Benutzer wirklich aus Ihrer Wohneinheit entfernen?',
      removeButtonLabel: 'Entfernen',
    },
  },
};
