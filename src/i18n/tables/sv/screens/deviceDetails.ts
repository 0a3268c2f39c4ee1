import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

export const deviceDetails: Some<typeof english> = {
  batteryStatus: {
    ok: 'OK',
  },
  status: 'Status',
  last24HoursOfPowerConsumption: 'Strömförbrukning senaste 24 timmar',
  doorLock: {
    accessManagement: {
      deleteKeyTagConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort denna nyckelbrickan?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort denna dörrkoden?',
      },
      sectionInfoDescription:
        'Denna funktionen kommer att slå AV larmet i vilken som helst larmläge när användaren använder sin åtkomst.\nAnvändaren med denna dörråtkomsten måste också registreras med en giltig larmkod på samma hem. Om inte larmkoden är giltig, så slås inte larmet av om det redan har blivit aktiverat.',
      accessDisarmsLocationNoAlarmPinInfo:
        'Funktionen kan inte aktiveras eftersom det inte är registrerat en larmkod (pin) för denna användaren.',
      serviceUnavailableAlert: {
        message: 'Denna tjänst kommer snart att finnas tillgänglig.',
      },
      cannotAssignTemporaryAccess:
        'De två första koderna som skapas kommer att vara huvudkoden på dörrlåset och kan inte tas bort. Vänligen skapa en dörrkod till en administratör/ägare innan du skapar gästanvändare.',
      accessDisarmsLocationNoDoorAccessInfo:
        'Funktionen kan inte aktiveras eftersom användaren inte har skapat någon dörråtkomst.',
      deleteFingerprintConfirmationAlert: {
        message: 'Är du säker på att du vill ta bort det här fingeravtrycket?',
      },
      deleteCommandConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort detta kommando?',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort detta engångslösenord?',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort denna digitala nyckeln?',
      },
    },
    settings: {
      volume: {
        normal: 'Normal',
      },
      timeoutErrorMessage: 'Dörrlåsinställningar är inte tillgängliga för tillfället. Vänligen försök igen senare.',
      hingeDirection: {
        confirmationDialog: {
          message: 'Gångjärnsriktningen detekteras automatiskt. Är du säker på att du vill ändra gångjärnsriktningen?',
        },
      },
    },
  },
  dimmer: 'Dimmer',
  advancedSirenSettings: {
    mediumLabel: 'Medium',
  },
  elko: {
    settings: {
      informationDialog: {
        nightDescription:
          'Se ELKOs Superanvändarmanual för att ställa in önskad temperatursänkning när du har aktiverad denna funktionen.\nMed veckoprogram så kan man välja sänkningsperioder ned till intervaller på en timme. ”Nattsänkning" kan alltså lika gärna förekomma på dagtid och man kan ha flera sänkningsperioder per dygn.',
        frostGuardDescription:
          'Fabriksinställningarna är satta till att starta uppvärmning om temperaturen går under 10 grader. Du kan justera detta på termostaten.',
        childLockDescription:
          'Om du slår på denna funktionen, så kommer du inte att kunna ändra några inställningar på termostaten.',
      },
    },
  },
  advancedAirQualitySettings: {
    informationDialog: {
      frostGuardDescription:
        'Om inställningen är aktiverad så skickas ett meddelande om temperaturen går ned under 5 grader Celsius.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: '%{hours}tim %{minutes}min kvar',
    autoOffTimeLeftInMinutes: '%{minutes}min kvar',
  },
  ioModule: {
    tableRow: {
      input: 'Ingång %{input}',
    },
    outputController: {
      stateLabel: 'Status: %{state}',
    },
  },
  sabotageLabel: 'Sabotage',
  consumptionSince: {
    label: 'Förbrukningen sedan %{dateTime}',
    resetConfirmationAlert: {
      message:
        'Förbrukningen sedan %{dateTime} kommer att återställas och börja om från 0. Är du säker på att du vill fortsätta?',
      title: 'Varning',
    },
  },
  keychain: {
    AMSDevice: {
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        box: 'Box',
      },
    },
  },
  petMotion: {
    petSensitivity: {
      informationDialog: {
        description:
          'Det finns fyra känslighetsnivåer för den här enheten. Nivå 1 är den minst känsliga, vilket betyder att den är lämplig för större husdjur. Känslighetsnivå 4 är den mest känsliga och lämpar sig för mindre husdjur.',
      },
    },
  },
};
