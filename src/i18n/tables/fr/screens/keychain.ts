import type { keychain as english } from '../../en/screens/keychain';
import type { Some } from '../../types';

export const keychain: Some<typeof english> = {
  userManagement: {
    screenTitle: 'Gestion des utilisateurs',
    housingUnitsHeader: 'Logements',
    noHousingUnits: "Vous n'avez aucun logement à gérer.",
    header: 'Gestion des utilisateurs',
    floorNumber: 'Etage %{floorNumber}',
  },
  housingUnitDetails: {
    screenTitle: 'Logement',
    name: 'Nom:',
    address: 'Adresse:',
    organization: 'Organisation:',
    assignedUsersListHeader: 'Utilisateurs',
    addUserItemLabel: 'Ajouter un utilisateur',
    accessPointsListItemLabel: "Points d'accès",
    addressTemplate: 'Adresse: %{street} %{streetNumber}, %{postalCode} %{city}',
    floorNumber: 'Etage: %{floorNumber}',
  },
  widgetsLibrary: {
    commonDevicesTab: 'Portes communes',
    privateDevicesTab: 'Portes privées',
  },
  accessPoints: {
    screenTitle: "Points d'accès",
    noAccessPoints: "Ce logement n'a aucun point d'accès.",
  },
  housingUnitUser: {
    headerTitle: {
      add: 'Ajouter un utilisateur',
      edit: "Modifier l'utilisateur",
    },
    userRole: 'Rôle',
    firstName: 'Prénom',
    lastName: 'Nom',
    emailAddress: 'E-mail',
    phonePrefix: 'Indicatif',
    phone: 'Téléphone',
    sendEmailInvitation: "Envoyer l'invitation par e-mail",
    selectAccessPoints: "Choisir les points d'accès",
    userDeletedSuccessMessage: "L'utilisateur a été supprimé.",
    removeUser: "Supprimer l'utilisateur",
    noAccessPoints: "Vous ne pouvez pas ajouter d'utilisateur au logement car aucun point d'accès n'est disponible.",
    checkingPhoneNumber: 'Vérification du numéro de téléphone...',
    deleteUserConfirmationDialog: {
      title: "Suppression de l'utilisateur",
      message: 'Êtes-vous sûr de vouloir supprimer cet utilisateur de votre logement?',
      removeButtonLabel: 'Supprimer',
    },
  },
};
