import type { settings as english } from '../../en/screens/settings';
import type { Some } from '../../types';

export const settings: Some<typeof english> = {
  menu: {
    support: 'Support',
    about: 'App version',
    passwordInput: {
      description: 'Ändringar i listan över gästanvändare kräver ett giltigt lösenord',
    },
  },
  locationDetails: {
    arcUnavailableAlertTitle: 'Inte tillgänglig',
    arcUnavailableAlertMessage: 'Larmcentralstjänst är inte tillgänglig på din adress',
    arcUnavailableOptionalAlertMessage:
      'Larmcentraltjänst är inte tillgänglig på din adress. Om du önskar att ändra adressen, vänligen kontakta %{supportProvider} support för att avsluta tjänsten',
    arcOptionalConfirmationDialogTitle: 'Larmcentralstjänst är inte tillgänglig.',
    arcOptionalConfirmationDialogMessage:
      'Larmcentralstjänst är inte tillgänglig på detta postnumret. Är du säker på att du önskar fortsätta?',
    arcUnhandledCountryDialog: {
      title: 'Larmcentralstjänst är inte tillgänglig.',
      message: 'Larmcentralstjänst är inte tillgänglig i detta landet. Är du säker på att du önskar spara ändringarna?',
    },
    arcInvalidPostalCodeDialog: {
      title: 'Larmcentralstjänst är inte tillgänglig.',
      message: 'Det angivna postnumret är ogiltigt. Är du säker på att du vill spara ändringarna?',
    },
    arcUnavailableDialog: {
      title: 'Larmcentralstjänst är inte tillgänglig.',
      message:
        'Larmcentralstjänst är inte tillgänglig på denna adressen. Är du säker på att du önskar spara ändringarna?',
    },
  },
  userProfile: {
    deleteAccount: {
      confirmationDialog: {
        message:
          'Är du säker på att du vill ta bort ditt konto och all personlig information? Detta kommer att ta bort ditt konto permanent.\n\nAnge dina inloggningsuppgifter för att bekräfta.',
        invalidFullNameValidationMessage: 'Det angivna värdet matchar inte',
      },
      cannotDeleteAlert: {
        message:
          'Du måste lämna alla dina hem för att ta bort kontot.\n\nOm du är ägare till hemmet och vill ta bort ditt konto, kontakta kundsupport.',
        title: 'Kan inte ta bort konto',
      },
      finalConfirmation: {
        message: 'Är du säker på att du önskar fortsätta?',
      },
    },
  },
  usersManagement: {
    leaveConfirmationMessage: 'Är du säker på att du önskar ta bort din användarkonto til detta hemmet?',
    deleteUserConfirmationMessage: 'Är du säker på att du önskar ta bort denna användaren från hemmet?',
    deleteInvitationConfirmationMessage: 'Är du säker på att du önskar återkalla denna inbjudan?',
    deleteUserWithDoorLockAccessConfirmationMessage:
      'Användaren har åtkomst till dörrlåset i detta hemmet.\n\nÄr du säker på att du önskar ta bort denna användaren och hans dörrlåsåtkomst från detta hemmet?',
    deleteAlarmTagConfirmationMessage: 'Är du säker på att du önskar ta bort larmbrickan?',
    cannotDeleteUserAlertTitle: 'Kan inte ta bort användare',
    cannotDeleteLastAdminAlertMessage: 'Minst en användare med en Adminroll krävs på installationsplats',
    leaveWithApartmentResidentsConfirmationMessage:
      'Är du säker på att du vill ta bort ditt konto? Alla användarkonton som lagts till ditt konto kommer också att tas bort.',
    deleteApartmentResidentConfirmationMessage:
      'Är du säker på att du önskar ta bort den här användaren från hemcentralen? Alla användarkonton som lagts till detta konto kommer också att tas bort.',
    cannotLeaveAlertTitle: 'Kan inte gå ut',
    cannotInviteResidentsPendingOwner:
      'Lägenhetsägaren måste först skapa ett användarkonto i appen innan hen kan bjuda in andra boende.',
    inviteApartmentOwnerInfo:
      'Lägenhetsägaren och andra boende i lägenheten kommer att få tillgång till att låsa upp och låsa dörrar i detta hems när följande kriterier är uppfyllda:\n\nDörrenheterna måste vara aktiverade i Vesklo Access Management System och åtkomsttypen måste vara "Public".',
  },
  locationsManagement: {
    cancelAddingLocationAlertMessage: 'Är du säker på att du önskar avbryta att lägga till hem?',
    deleteLocation: 'Ta bort HEM',
    cancelDeleteLocationMessage: 'Är du säker på att du önskar ta bort detta hemmet?',
    arcValidationAlertTitle: 'Ogiltigt postnummer',
    arcValidationAlertMessage: 'Vänligen kontakta %{supportProvider} support om du behöver hjälp.',
  },
  gatewayDetails: {
    noNetworks: 'Hemcentralen hittar inga tillgängliga nätverk. Vänligen dra ned för att uppdatera.',
    ssid: 'SSID',
    calbrokProducts: 'Calbrok Products',
    infoTabTitle: 'Info',
    activity: {
      labels: {
        powerLoss: 'Varning - Är inte ansluten till ström',
        lowBattery: 'Varning - Låg batterinivå',
        batteryLevel: 'Batterinivå: %{value}%',
        powerSource: 'Strömkälla: %{value}',
      },
    },
    eventLog: {
      eventType: {
        armFailed: 'Aktivera larm är inte möjligt. En eller flera enheter är aktiva/öppna.',
        wrongCode: 'Felaktig kod',
      },
    },
  },
  changePin: {
    info: 'Larmkod  (PIN) gör att du kan slå larmet AV/PÅ från en manöverpanel eller från %{appName} app.',
    dashboard: 'Dashboard',
  },
  changeDoorCode: {
    noDoorLockInSelectedLocation: 'Det finns inget dörrlås med koder i hemmet.',
    noCodeAccessToSelectedDoorLock: 'Du har inte åtkomst till detta dörrlåset',
    deleteConfirmationAlert: {
      message: 'Är du säker på att du önskar ta bort din dörrkod?',
    },
    editConfirmationAlert: {
      message: 'Ett giltigt lösenord krävs för att ändra din dörrkod.',
    },
  },
  alarmTimeSettings: {
    validation: '%{higherValue} kan inte vara större än %{lowerValue}',
  },
  alarmSettings: {
    alarmTimeSettingsValuesRangeTemplate: 'Tillåtna värden mellan %{min} - %{max} sekunder',
  },
  about: {
    screenTitle: 'App version',
    version: 'version %{versionNumber}',
    versionNumber: 'Version',
    api: 'API',
  },
  guestUserDetails: {
    invalidDateRangeErrorMessage: 'Ogiltigt val av tidsperiod',
    deleteGuestUserConfirmationDialog: {
      message: 'Är du säker på att du önskar ta bort denna gästanvändaren?',
    },
    noAccessAssignedConfirmationDialog: {
      message: 'Du har inte tilldelat någon åtkomst till gästanvändaren. Är du säker på att du önskar avsluta?',
    },
    editAvailabilityTime: {
      updateError: 'Problemet inträffade under uppdatering av giltighetstiden. Försök att spara tiden igen.',
    },
    alarmAccess: {
      deleteAlarmPinConfirmationDialog: {
        message: 'Är du säker på att du önskar ta bort larmkoden (PIN) ?',
      },
      accessDisarmsAdditionalDeletingInfo: 'Det kommer inte längre att vara möjligt att stänga av larm med dörråtkomst',
      deleteAlarmTagConfirmationDialog: {
        message: 'Är du säker på att du önskar ta bort larmbrickan?',
      },
    },
    doorAccess: {
      deleteDoorCodeConfirmationDialog: {
        message: 'Är du säker på att du önskar ta bort denna dörrkoden?',
      },
      accessDisarmsInfo: {
        message:
          'Dörrkod/larmbricka inaktiverar larm är en funktion som gör det möjligt för användaren att automatisk slå av larmet genom att använda dörrkod eller larmbricka för att öppna dörrlåset. För att aktivera denna funktionen så måste du ge gästanvändaren en larmkod (PIN) eller larmbricka först. Funktionen kräver att dörråtkomsten är tilldelad en dörrkod eller en larmbricka.',
      },
      deleteKeyTagConfirmationDialog: {
        message: 'Är du säker på att du önskar ta bort denna nyckelbrickan?',
      },
      accessDisarmsAdditionalDeletingInfo: 'Stänga av larm med denna åtkomsten kommer sedan att inaktiveras.',
      accessDisarmsLocationNoAlarmPinInfo:
        'Funktionen kan inte aktiveras eftersom det inte är registrerat en larmkod (pin) för denna användaren.',
      deleteFingerprintConfirmationDialog: {
        message: 'Är du säker på att du vill ta bort det här fingeravtrycket?',
      },
      serviceUnavailableAlert: {
        message: 'Denna tjänst kommer snart att finnas tillgänglig.',
      },
      accessDisarmsLocationNoDoorAccessInfo:
        'Funktionen kan inte aktiveras eftersom användaren inte har skapat någon dörråtkomst.',
    },
    validFromDateInThePastErrorMessage: 'Datumet "Giltigt från" kan inte vara i förfluten tid.',
    validityPeriod: {
      day: '1 dag',
      week: '1 vecka',
      month: '1 månad',
      year: '1 år',
    },
  },
  guestUsersActivityLog: {
    eventMessage: {
      userCreated: "Avändare skapad - '%{userName}'",
      userDeleted: "Användare borttagen - '%{userName}'",
      userExpired: "Gästanvändare borttagen - '%{userName}'",
    },
    actionPerformedBySystemLabel: 'System',
  },
};
