import type { keychain as english } from '../../en/screens/keychain';
import type { Some } from '../../types';

export const keychain: Some<typeof english> = {
  userManagement: {
    screenTitle: 'Användarhantering',
    housingUnitsHeader: 'Boendeenheter',
    noHousingUnits: 'Du har inga boendeenheter att hantera.',
    header: 'Användarhantering',
    floorNumber: 'Våningsplan %{floorNumber}',
  },
  housingUnitDetails: {
    screenTitle: 'Boendeenhet',
    name: 'Namn:',
    address: 'Adress:',
    organization: 'Organisation:',
    assignedUsersListHeader: 'Användare',
    addUserItemLabel: 'Lägg till användare',
    accessPointsListItemLabel: 'Accesspunkter',
    addressTemplate: 'Adress: %{street} %{streetNumber}, %{postalCode} %{city}',
    floorNumber: 'Våningsplan: %{floorNumber}',
  },
  widgetsLibrary: {
    commonDevicesTab: 'Gemensamma dörrar',
    privateDevicesTab: 'Privata dörrar',
  },
  accessPoints: {
    screenTitle: 'Accesspunkter',
    noAccessPoints: 'Denna boendeenhet har inga accesspunkter.',
  },
  housingUnitUser: {
    headerTitle: {
      add: 'Lägg till användare',
      edit: 'Ändra användare',
    },
    userRole: 'Roll',
    firstName: 'Förnamn',
    lastName: 'Efternamn',
    emailAddress: 'E-post',
    phonePrefix: 'Landskod',
    phone: 'Telefonnummer',
    sendEmailInvitation: 'Skicka inbjudan via e-post',
    selectAccessPoints: 'Välj accesspunkter',
    userDeletedSuccessMessage: 'Användaren har tagits bort.',
    removeUser: 'Ta bort användare',
    noAccessPoints:
      'Du kan inte lägga till en användare i boendeenheten eftersom det inte finns några tillgängliga accesspunkter.',
    checkingPhoneNumber: 'Kontrollerar telefonnummer...',
    deleteUserConfirmationDialog: {
      title: 'Ta bort användare',
      message: 'Är du säker på att du vill ta bort denna användare från din boendeenhet?',
      removeButtonLabel: 'Ta bort',
    },
  },
};
