/*
 * Supplies the Swedish texts for the details, settings and alerts of many kinds of device, from
 * door locks and sensors to sirens, plugs and thermostats. It is one constant object with no
 * logic: texts shared between devices sit at the top level, while those of one device or dialog
 * are nested under their own key. The English table is imported only as a type, so it shapes this
 * object at compile time and is not loaded by it at run time. Code that shows a text reaches it by
 * its key path, so moving or renaming a key affects readers, whereas rewording a value does not.
 */
import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

/**
 * Sibling entries can differ in shape: each vocStates level holds a label and a description,
 * except unknown, which is a plain string, so reading its label gives undefined. In batteryStatus
 * the key '0' holds the heading and the other keys hold states. Placeholder names must survive
 * rewording: with hours 1 and minutes 5, autoOffTimeLeftInHours fills in as "1tim 5min kvar".
 * Under ioModule, switch has the commands ÖPPNA and STÄNG, while outputController has the states
 * Öppen and Stängd, so they are not interchangeable. supportPageDescription quotes the text of
 * moreDetailsButtonLabel in capitals, so change both together.
 */
export const deviceDetails: Some<typeof english> = {
  eventsHistory: 'Händelsehistorik',
  currentEnergyConsumption: 'Nuvarande förbrukning',
  averageConsumptionDay: 'Genomsnittlig förbrukning per dag',
  averageConsumptionWeek: 'Genomsnittlig förbrukning per vecka',
  temperature: 'Temperatur',
  humidity: 'Luftfuktighet',
  batteryStatus: {
    '0': 'Batteristatus',
    ok: 'OK',
    low: 'Låg',
    defect: 'Defekt',
    unknown: 'Okänd',
  },
  batteryLow: 'Låg batterinivå',
  batteryUnknown: 'Okänd batteristatus',
  batteryOk: 'Batteri OK',
  demand: 'Förbrukning',
  status: 'Status',
  consumption: 'Total förbrukning',
  battery: 'Batteri',
  acMains: 'Nätström',
  currentState: 'Nuvarande status',
  last24HoursOfPowerConsumption: 'Strömförbrukning senaste 24 timmar',
  doorLock: {
    accessManagement: {
      screenTitle: 'Åtkomsthantering',
      doorCodeSectionTitle: 'Dörrkod',
      createDoorCode: 'Skapa dörrkod',
      editDoorCode: 'Ändra dörrkod',
      deleteDoorCode: 'Ta bort dörrkod',
      keyTagSectionTitle: 'Nyckelbricka',
      createKeyTag: 'Lägg till nyckelbricka',
      deleteKeyTag: 'Ta bort nyckelbricka',
      manageUserAccessScreenTitle: 'Hantera åtkomst',
      deleteKeyTagConfirmationAlert: {
        title: 'Ta bort nyckelbricka',
        message: 'Är du säker på att du önskar ta bort denna nyckelbrickan?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort denna dörrkoden?',
        title: 'Ta bort dörrkod',
      },
      doorCodeLabel: 'Dörrkod',
      confirmDoorCodeLabel: 'Bekräfta dörrkod',
      sendEmailInvitationLabel: 'Skicka inbjudan via e-post',
      emailInvitationDoorCodeDescription:
        'Ett e-postmeddelande skickas till användaren med information om tilldelad åtkomst till dörrlåset. ',
      emailInvitationKeyTagDescription:
        'Användaren får ett e-postmeddelande med information om åtkomsten till dörrlåset.',
      keyTagLabel: 'Nyckelbricka',
      keyTagScanner: {
        keyTagAddedMessage: 'Nyckelbrickan har lagts till.',
        scanning: 'Skannar...',
        keyTagAddedTitle: 'Klart',
        scanningInstruction: 'Håll nyckelbrickan mot dörrlåset.',
        scanningTitle: 'Skannar...',
        startScanningTitle: 'Lägg till nyckelbricka',
        startScanningMessage: 'Tryck på knappen nedan för att börja skanna.',
      },
      doorCodeCreated: 'Dörrkoden har skapats.',
      doorCodeUpdated: 'Dörrkoden har ändrats.',
      doorCodeDeleted: 'Dörrkoden har tagits bort.',
      keyTagDeleted: 'Nyckelbrickan har tagits bort.',
      accessDisarmsSectionTitle: 'Larmsystem',
      accessDisarmsLocationSwitch: 'Dörrkod/larmbricka inaktiverar larm',
      changesSavedSuccessMessage: 'Ändringarna har sparats.',
      sectionInfoTitle: 'Dörrkod/larmbricka inaktiverar larm',
      sectionInfoDescription:
        'Denna funktionen kommer att slå AV larmet i vilken som helst larmläge när användaren använder sin åtkomst.\nAnvändaren med denna dörråtkomsten måste också registreras med en giltig larmkod på samma hem. Om inte larmkoden är giltig, så slås inte larmet av om det redan har blivit aktiverat.',
      appUsersTabTitle: 'Appanvändare',
      guestsTabTitle: 'Gäster',
      accessDisarmsLocationNoAlarmPinInfo:
        'Funktionen kan inte aktiveras eftersom det inte är registrerat en larmkod (pin) för denna användaren.',
      fingerprintSectionTitle: 'Fingeravtryck',
      fingerprintDeleted: 'Fingeravtrycket har tagits bort.',
      fingerprintLabel: 'Fingeravtryck',
      createFingerprint: 'Lägg till fingeravtryck',
      serviceUnavailableAlert: {
        title: 'Inte tillgänglig',
        message: 'Denna tjänst kommer snart att finnas tillgänglig.',
      },
      cannotAssignTemporaryAccess:
        'De två första koderna som skapas kommer att vara huvudkoden på dörrlåset och kan inte tas bort. Vänligen skapa en dörrkod till en administratör/ägare innan du skapar gästanvändare.',
      accessDisarmsLocationNoDoorAccessInfo:
        'Funktionen kan inte aktiveras eftersom användaren inte har skapat någon dörråtkomst.',
      fingerprintScanner: {
        startScanningTitle: 'Lägg till fingeravtryck',
        startScanningMessage: 'Tryck på knappen nedan för att börja skanna.',
        scanningTitle: 'Skannar...',
        scanningInstruction:
          'Placera fingret på skannern.\n\nNär låset piper lyfter du fingret och placerar det på skannern igen. När låset piper en gång till lyfter du fingret och placerar det på skannern igen.\n\nDu hör nu ett långt pip som betyder att fingeravtrycket har godkänts.',
        fingerprintAddedMessage: 'Fingeravtrycket har lagts till.',
        fingerprintAddedTitle: 'Klart',
      },
      deleteFingerprintConfirmationAlert: {
        title: 'Ta bort fingeravtryck',
        message: 'Är du säker på att du vill ta bort det här fingeravtrycket?',
      },
      deleteFingerprint: 'Ta bort fingeravtryck',
      deleteCommandConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort detta kommando?',
        title: 'Ta bort kommando',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort detta engångslösenord?',
        title: 'Ta bort engångslösenord',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: 'Är du säker på att du önskar ta bort denna digitala nyckeln?',
        title: 'Ta bort digital nyckel',
      },
      appUsersList: {
        emptyListPlaceholder: 'Det finns inga appanvändare i detta hem.',
      },
      emailFieldLabel: 'E-post',
      guestUserEmailDescription:
        'Ett e-postmeddelande skickas till gästanvändaren med information om adress, enhetens namn, dörrkod och giltighetstid.',
    },
    settings: {
      doorLockSettingsSectionTitle: 'Dörrlåsinställningar',
      partOfAlarmSystemOptionLabel: 'Del av larmsystemet',
      volume: {
        label: 'Volym',
        low: 'Låg',
        silent: 'Ljudlös',
        high: 'Hög',
        normal: 'Normal',
      },
      languageOptionLabel: 'Språk',
      autoLockTypeSectionTitle: 'Automatisk låsning',
      autoLockWhenDoorClosedOptionLabel: 'Autolås',
      autoLockTimeSetting1Label: 'Autolås på tid (1)',
      autoLockTimeSetting2Label: 'Autolås på tid (2)',
      autoLockOnTimeSectionTitle: 'Autolås på tid',
      unlockFromAppRequirementsSectionTitle: 'Upplåsning från appen',
      doorCodeRequiredSettingLabel: 'Kräv dörrkod',
      autoLockTimeSetting3Label: 'Autolås på tid (3)',
      autoLockTimeNotSetPlaceholder: 'Inte angiven',
      advancedSettingsPlaceholder: 'Dessa funktioner kommer snart att finnas tillgängliga.',
      timeoutErrorMessage: 'Dörrlåsinställningar är inte tillgängliga för tillfället. Vänligen försök igen senare.',
      hingeDirection: {
        label: 'Gångjärnsriktning',
        left: 'Vänster',
        right: 'Höger',
        screenTitle: 'Gångjärnsriktning',
        confirmationDialog: {
          title: 'Ändra gångjärnsriktning',
          message: 'Gångjärnsriktningen detekteras automatiskt. Är du säker på att du vill ändra gångjärnsriktningen?',
        },
        currentlySetDirectionDescription: 'Dörrens gångjärn sitter på denna sida:',
        viewPointInfo: 'Sett från utsidan.',
        switchLabel: {
          left: 'Vänster',
          right: 'Höger',
        },
      },
      masterCodeSectionTitle: 'Masterkod',
      showMasterCodeLabel: 'Visa masterkod',
      masterCodeCanUnlockDoorLabel: 'Masterkoden kan låsa upp dörren',
      autoLockAwayModeOptionLabel: 'Bortaläge',
      relockTypeSectionTitle: 'Återlåsning',
      relockOptionLabel: 'Automatisk återlåsning',
      rulesSectionTitle: 'Regler för dörrlås',
      addRuleItemLabel: 'Lägg till regel för dörrlås',
    },
    showMoreEventsButtonLabel: 'Visa fler',
    accessActivity: {
      screenTitle: 'Åtkomstaktivitet',
      apartmentBuildingMemberDisplayName: 'Boende',
    },
    enterDoorCodeDialogTitle: 'Ange din dörrkod',
    secureLock: {
      leftSideText: 'Säkert',
      rightSideText: 'läge',
    },
  },
  lastEventsSectionTitle: 'Senaste händelser',
  deviceSettingsScreenTitle: 'Enhetsinställningar',
  advancedSettingsTabTitle: 'Avancerat',
  generalSettingsTabTitle: 'Allmänt',
  dimmer: 'Dimmer',
  colorTemperature: 'Färgtemperatur',
  reactions: {
    title: 'Larmreaktioner',
    awayArm: 'Borta',
    nightArm: 'Natt',
    exitOrEntryLabel: 'Utgång eller ingång',
    followerLabel: 'Genomgång',
    normalLabel: 'Normal',
    partlyArm: 'Skalskydd',
    informationDialog: {
      exitEntryLabel: 'Utgång eller ingång',
      exitEntryDescription:
        'Ger en ingångsfördröjning när zonen utlöses och systemet är aktiverat i läget Borta, Natt eller Skalskydd. Utgångsfördröjningen börjar när systemet aktiveras, oavsett valt larmläge.',
      followerLabel: 'Genomgång',
      followerDescription:
        'Ger ett fördröjt larm om en ingångs-/utgångszon utlöses först. Annars utlöses larmet omedelbart. Genomgångszoner förbikopplas automatiskt när en ingångs-/utgångszon utlöses först. Välj denna typ för ett område som man måste passera på väg in eller ut (till och från manöverpanelen), till exempel en hall eller entré.',
      normalLabel: 'Normal',
      normalDescription:
        'Utlöser larmet omedelbart om zonen utlöses och systemet är aktiverat i läget Borta, Natt eller Skalskydd.',
      title: 'Larmreaktioner',
    },
  },
  tempUpdatedLabel: 'Temperaturen uppdaterades',
  lastActivityLabel: 'Senaste aktivitet',
  lastUpdatedLabel: 'Senast uppdaterad',
  VOCLevel: 'Luftkvalitet',
  vocStates: {
    excellent: {
      label: 'Utmärkt!',
      description: 'Du behöver inte göra något',
    },
    good: {
      label: 'Bra',
      description: 'Vädra som vanligt',
    },
    poor: {
      label: 'Dålig',
      description: 'Vädra ordentligt',
    },
    veryLow: {
      label: 'Mycket låg',
      description: 'Luftkvaliteten är mycket låg. Vädra rummet nu.',
    },
    hazardous: {
      label: 'Farlig',
      description: 'Luften är farlig. Lämna rummet och vädra det ordentligt.',
    },
    unknown: 'Okänd',
    unhealthy: {
      label: 'Ohälsosam',
      description: 'Vädra nu och lämna rummet',
    },
    moderate: {
      label: 'Måttlig',
      description: 'Vädra gärna',
    },
  },
  advancedSirenSettings: {
    title: 'Inställningar för siren',
    label: 'Volym',
    lowLabel: 'Låg',
    mediumLabel: 'Medium',
    highLabel: 'Hög',
    veryHighLabel: 'Mycket hög',
  },
  switch: {
    unknown: 'Okänd',
  },
  windowSensor: {
    state: {
      unknown: 'Okänd',
    },
  },
  lastPowerFailureLabel: 'Senaste strömavbrott',
  temperatureControl: 'Temperaturstyrning',
  elko: {
    settings: {
      nightLabel: 'Nattsänkning',
      childLockLabel: 'Barnlås',
      frostGuardLabel: 'Frostvakt',
      informationDialog: {
        nightDescription:
          'Se ELKOs Superanvändarmanual för att ställa in önskad temperatursänkning när du har aktiverad denna funktionen.\nMed veckoprogram så kan man välja sänkningsperioder ned till intervaller på en timme. ”Nattsänkning" kan alltså lika gärna förekomma på dagtid och man kan ha flera sänkningsperioder per dygn.',
        nightLabel: 'Nattsänkning',
        frostGuardDescription:
          'Fabriksinställningarna är satta till att starta uppvärmning om temperaturen går under 10 grader. Du kan justera detta på termostaten.',
        frostGuardLabel: 'Frostvakt',
        childLockLabel: 'Barnlås',
        childLockDescription:
          'Om du slår på denna funktionen, så kommer du inte att kunna ändra några inställningar på termostaten.',
      },
    },
  },
  nightLabel: 'Natt',
  frostGuardLabel: 'Frostvakt',
  childLockLabel: 'Barnlås',
  energySave: 'Energibesparing',
  quickCooling: 'Snabb kylning',
  advancedAirQualitySettings: {
    airQualityAlertSwitchLabel: 'Varning om luftkvalitet',
    frostGuardAlertSwitchLabel: 'Varning från frostvakt',
    informationDialog: {
      frostGuardLabel: 'Varning från frostvakt',
      airQualityLabel: 'Varning om luftkvalitet',
      airQualityDescription:
        'Om inställningen är aktiverad så skickas ett meddelande när luftkvaliteten är låg och vädring rekommenderas. Mer information finns i tabellen nedan.',
      frostGuardDescription:
        'Om inställningen är aktiverad så skickas ett meddelande om temperaturen går ned under 5 grader Celsius.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: '%{hours}tim %{minutes}min kvar',
    autoOffTimeLeftInMinutes: '%{minutes}min kvar',
  },
  lastAlarmLabel: 'Senaste larm',
  ioModule: {
    screenTitle: 'IO-modul',
    tableRow: {
      input: 'Ingång %{input}',
      open: 'Öppen',
      closed: 'Stängd',
    },
    usbPowerPresent: 'USB-ström ansluten',
    output1: 'Utgång 1',
    output2: 'Utgång 2',
    switch: {
      on: 'PÅ',
      off: 'AV',
      open: 'ÖPPNA',
      close: 'STÄNG',
    },
    outputController: {
      stateLabel: 'Status: %{state}',
      on: 'PÅ',
      off: 'AV',
      unlocked: 'Upplåst',
      locked: 'Låst',
      open: 'Öppen',
      close: 'Stängd',
    },
  },
  sabotageLabel: 'Sabotage',
  deviceOffline: {
    title: 'Enheten är offline',
    description:
      '1. Kontrollera om enheten har ström/batteri.\n2. Använd en signalförstärkare för att förbättra signalen.\n3. Flytta enheten närmare Hemcentralen.',
    supportPageDescription: 'Tryck på "MER DETALJER" för att gå till supportsidan för mer information.',
    moreDetailsButtonLabel: 'Mer detaljer',
    sectionHeader: 'Det här kan du göra:',
    subtitle: 'Hemcentralen har ingen kontakt med enheten.',
  },
  powerConsumptionChartHeader: 'Strömförbrukning',
  consumptionSince: {
    label: 'Förbrukningen sedan %{dateTime}',
    resetConfirmationAlert: {
      message:
        'Förbrukningen sedan %{dateTime} kommer att återställas och börja om från 0. Är du säker på att du vill fortsätta?',
      title: 'Varning',
    },
    resetButtonLabel: 'Återställ',
  },
  energySaveMode: 'Energibesparingsläge',
  initializationModal: {
    title: 'Initiering pågår',
    status: 'Initierar',
    description: 'Enheten initieras. Vänligen vänta tills det är klart innan du använder enheten.',
  },
  keychain: {
    AMSDevice: {
      title: 'Accesspunkt',
      deviceName: 'Enhetens namn',
      barrierTypeLabel: 'Typ av barriär',
      organizationProfileName: 'Organisation',
      permission: 'Behörighet',
      roomAndFloor: 'Rum och våningsplan',
      address: 'Adress',
      lock: 'Lås',
      unlock: 'Lås upp',
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        door: 'Dörr',
        gate: 'Grind',
        box: 'Box',
      },
      floor: 'Våningsplan',
      room: 'Rum',
    },
  },
  petMotion: {
    petSensitivity: {
      title: 'Känslighet husdjur',
      label: 'Känslighetsnivå',
      informationDialog: {
        title: 'Känslighet husdjur',
        description:
          'Det finns fyra känslighetsnivåer för den här enheten. Nivå 1 är den minst känsliga, vilket betyder att den är lämplig för större husdjur. Känslighetsnivå 4 är den mest känsliga och lämpar sig för mindre husdjur.',
      },
    },
    ledIndicators: {
      title: 'LED-indikatorer',
      activityLed: 'LED för aktivitet',
      faultLed: 'LED för fel',
    },
  },
  extensionCord: {
    titleOnfOff: 'AV/PÅ',
  },
};
