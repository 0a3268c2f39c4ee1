/*
 * Gathers the Norwegian texts for device detail views into one nested constant, from readings,
 * battery and power use to door locks, thermostats, sirens and alarm messages. The object holds
 * strings only, with no functions or state, so a text is reached by its key path, as in
 * doorLock.settings.volume.low. Wording is repeated where groups need their own copy: 'Frostvakt'
 * stands in elko.settings, in its informationDialog and at the top level, and changing one leaves
 * the others as they were. The English table is imported as a type, which is erased at compile
 * time, so this import loads no English text.
 */
import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Full } from '../../types';

/**
 * Placeholders are matched by name: with hours 1 and minutes 5, autoOffTimeLeftInHours reads '1t
 * 5m igjen', so %{hours} must keep its spelling when the wording changes. Sibling keys can differ
 * in shape: the vocStates entries are objects with label and description, except unknown, which is
 * a plain string, so code reading .label must treat it apart. The batteryStatus key '0' is also
 * reached by the number 0, since JavaScript turns property keys into strings. ioModule.switch.open
 * is the action 'Åpne', while outputController.open is the state 'Åpen'; swapping them would make
 * a command read as a status.
 */
export const deviceDetails: Full<typeof english> = {
  eventsHistory: 'Hendelseshistorikk',
  currentEnergyConsumption: 'Nåværende forbruk',
  averageConsumptionDay: 'Gjennomsnittlig forbruk per dag',
  averageConsumptionWeek: 'Gjennomsnittlig forbruk per uke',
  temperature: 'Temperatur',
  humidity: 'Luftfuktighet',
  batteryStatus: {
    '0': 'Batteristatus',
    ok: 'OK',
    low: 'Lavt',
    defect: 'Defekt',
    unknown: 'Ukjent',
  },
  batteryLow: 'Lavt batteri',
  batteryUnknown: 'Ukjent batteristatus',
  batteryOk: 'Batteri OK',
  demand: 'Forbruk',
  status: 'Status',
  consumption: 'Totalt forbruk',
  battery: 'Batteri',
  acMains: 'Nettstrøm',
  currentState: 'Nåværende tilstand',
  last24HoursOfPowerConsumption: 'Siste 24 timers strømtrekk',
  doorLock: {
    accessManagement: {
      screenTitle: 'Tilgangsstyring',
      doorCodeSectionTitle: 'Dørkode',
      createDoorCode: 'Opprett dørkode',
      editDoorCode: 'Endre dørkode',
      deleteDoorCode: 'Slett dørkode',
      keyTagSectionTitle: 'Nøkkelbrikke',
      createKeyTag: 'Legg til nøkkelbrikke',
      deleteKeyTag: 'Slett nøkkelbrikke',
      manageUserAccessScreenTitle: 'Administrer tilgang',
      deleteKeyTagConfirmationAlert: {
        title: 'Slett nøkkelbrikke',
        message: 'Er du sikker på at du vil slette nøkkelbrikken?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: 'Er du sikker på at du vil slette dørkoden?',
        title: 'Slett dørkode',
      },
      doorCodeLabel: 'Dørkode',
      confirmDoorCodeLabel: 'Bekreft dørkode',
      sendEmailInvitationLabel: 'Send e-postinvitasjon',
      emailInvitationDoorCodeDescription:
        'Epost blir sendt til brukeren med informasjon om tildelt tilgang til dørlås. ',
      emailInvitationKeyTagDescription: 'Brukeren får en e-post med informasjon om tilgangen til dørlåsen.',
      keyTagLabel: 'Nøkkelbrikke',
      keyTagScanner: {
        keyTagAddedMessage: 'Nøkkelbrikken er lagt til.',
        scanning: 'Skanner...',
        keyTagAddedTitle: 'Ferdig',
        scanningInstruction: 'Hold nøkkelbrikken inntil dørlåsen.',
        scanningTitle: 'Skanner...',
        startScanningTitle: 'Legg til nøkkelbrikke',
        startScanningMessage: 'Trykk på knappen under for å starte skanningen.',
      },
      doorCodeCreated: 'Dørkoden er opprettet.',
      doorCodeUpdated: 'Dørkoden er endret.',
      doorCodeDeleted: 'Dørkoden er slettet.',
      keyTagDeleted: 'Nøkkelbrikken er slettet.',
      accessDisarmsSectionTitle: 'Alarmsystem',
      accessDisarmsLocationSwitch: 'Dørkode/brikke deaktiverer alarm',
      changesSavedSuccessMessage: 'Endringer er lagret.',
      sectionInfoTitle: 'Dørkode/brikke deaktiverer alarm',
      sectionInfoDescription:
        'Denne funksjonen vil slå alarmen AV i hvilken som helst alarmtilstand når brukeren benytter sin adgang.\nBrukeren med denne dørtilgangen må også registreres med en gyldig alarm kode på samme hjem. Om alarm koden ikke er gyldig, slås ikke alarmen av om den er i en aktivert tilstand.',
      appUsersTabTitle: 'Appbrukere',
      guestsTabTitle: 'Gjester',
      accessDisarmsLocationNoAlarmPinInfo:
        'Funksjonen kan ikke aktiveres, da det ikke er registrert en gyldig alarm-PIN på brukeren.',
      fingerprintSectionTitle: 'Fingeravtrykk',
      fingerprintDeleted: 'Fingeravtrykket er slettet.',
      fingerprintLabel: 'Fingeravtrykk',
      createFingerprint: 'Legg til fingeravtrykk',
      serviceUnavailableAlert: {
        title: 'Ikke tilgjengelig',
        message: 'Denne tjenesten vil snart bli tilgjengelig.',
      },
      cannotAssignTemporaryAccess:
        'De første to kodene som registreres vil bli masterkoder på dørlåsen og kan aldri slettes. Opprett dørkode til en administrator/eier før du registrerer kode til gjestebruker.',
      accessDisarmsLocationNoDoorAccessInfo:
        'Funksjonen kan ikke aktiveres, fordi brukeren ikke har opprettet en dørtilgang.',
      fingerprintScanner: {
        startScanningTitle: 'Legg til fingeravtrykk',
        startScanningMessage: 'Trykk på knappen under for å starte skanningen.',
        scanningTitle: 'Skanner...',
        scanningInstruction:
          'Plasser fingeren på skanneren.\n\nNår låsen piper, løfter du fingeren av og plasserer den tilbake på skanneren. Når låsen piper igjen, løfter du fingeren av og plasserer den på skanneren igjen.\n\nDu vil nå høre et langt pip som indikerer at fingeravtrykket er godkjent.',
        fingerprintAddedMessage: 'Fingeravtrykket er lagt til.',
        fingerprintAddedTitle: 'Ferdig',
      },
      deleteFingerprintConfirmationAlert: {
        title: 'Slett fingeravtrykk',
        message: 'Er du sikker på at du vil slette fingeravtrykket?',
      },
      deleteFingerprint: 'Slett fingeravtrykk',
      deleteCommandConfirmationAlert: {
        message: 'Er du sikker på at du vil slette denne kommandoen?',
        title: 'Slett kommando',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: 'Er du sikker på at du vil slette dette engangspassordet?',
        title: 'Slett engangspassord',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: 'Er du sikker på at du vil slette den digitale nøkkelen?',
        title: 'Slett digital nøkkel',
      },
      appUsersList: {
        emptyListPlaceholder: 'Det er ingen appbrukere i dette hjemmet.',
      },
      emailFieldLabel: 'E-post',
      guestUserEmailDescription:
        'Epost vil bli sendt til gjestebrukeren med informasjon om adresse, enhetens navn, dørkode og gyldighetsperiode.',
    },
    settings: {
      doorLockSettingsSectionTitle: 'Innstillinger for dørlås',
      partOfAlarmSystemOptionLabel: 'Del av alarmsystemet',
      volume: {
        label: 'Volum',
        low: 'Lavt',
        silent: 'Lydløst',
        high: 'Høyt',
        normal: 'Normalt',
      },
      languageOptionLabel: 'Språk',
      autoLockTypeSectionTitle: 'Automatisk låsing',
      autoLockWhenDoorClosedOptionLabel: 'Aktiver autolås ',
      autoLockTimeSetting1Label: 'Autolås på tid (1)',
      autoLockTimeSetting2Label: 'Autolås på tid (2)',
      autoLockOnTimeSectionTitle: 'Autolås på tid',
      unlockFromAppRequirementsSectionTitle: 'Opplåsing fra appen',
      doorCodeRequiredSettingLabel: 'Krev dørkode',
      autoLockTimeSetting3Label: 'Autolås på tid (3)',
      autoLockTimeNotSetPlaceholder: 'Ikke angitt',
      advancedSettingsPlaceholder: 'Disse funksjonene vil snart bli tilgjengelige.',
      timeoutErrorMessage: 'Innstillinger for dørlås er ikke tilgjengelig for øyeblikket. Prøv igjen senere.',
      hingeDirection: {
        label: 'Hengselretning',
        left: 'Venstre',
        right: 'Høyre',
        screenTitle: 'Hengselretning',
        confirmationDialog: {
          title: 'Endre hengselretningen',
          message: 'Hengselretningen oppdages automatisk. Er du sikker på at du vil endre hengselretningen?',
        },
        currentlySetDirectionDescription: 'Dørens hengsler sitter på denne siden:',
        viewPointInfo: 'Sett fra utsiden.',
        switchLabel: {
          left: 'Venstre',
          right: 'Høyre',
        },
      },
      masterCodeSectionTitle: 'Masterkode',
      showMasterCodeLabel: 'Vis masterkode',
      masterCodeCanUnlockDoorLabel: 'Masterkoden kan låse opp døren',
      autoLockAwayModeOptionLabel: 'Bortemodus',
      relockTypeSectionTitle: 'Låsing på nytt',
      relockOptionLabel: 'Lås automatisk på nytt',
      rulesSectionTitle: 'Regler for dørlås',
      addRuleItemLabel: 'Legg til regel for dørlås',
      masterPinSettingLabel: 'Masterkoden kan låse opp døren',
      masterPinSectionTitle: 'Masterkode',
    },
    showMoreEventsButtonLabel: 'Vis mer',
    accessActivity: {
      screenTitle: 'Tilgangsaktivitet',
      apartmentBuildingMemberDisplayName: 'Beboer',
    },
    enterDoorCodeDialogTitle: 'Skriv inn din dørkode',
    secureLock: {
      leftSideText: 'Sikker',
      rightSideText: 'Modus',
    },
  },
  lastEventsSectionTitle: 'Siste hendelser',
  deviceSettingsScreenTitle: 'Enhetsinnstillinger',
  advancedSettingsTabTitle: 'Avansert',
  generalSettingsTabTitle: 'Generelt',
  dimmer: 'Dimmer',
  colorTemperature: 'Fargetemperatur',
  reactions: {
    title: 'Alarmreaksjoner',
    awayArm: 'Borte',
    nightArm: 'Natt',
    exitOrEntryLabel: 'Inn-/utgang',
    followerLabel: 'Gjennomgang',
    normalLabel: 'Normal',
    partlyArm: 'Delsikring',
    informationDialog: {
      exitEntryLabel: 'Inn-/utgang',
      exitEntryDescription:
        'Dersom alarmen aktiveres i en inn- eller utgangssone og systemet er aktivert i Borte, Delsikring eller Natt, vil det være en forsinkelsestid på antall valgte sekunder (standard er 30 sekunder). Utgangsforsinkelse begynner når systemet er aktivert, uavhengig av valgt alarmprofil.',
      followerLabel: 'Gjennomgang',
      followerDescription:
        'Vil gi en forsinket alarm hvis en inngangs-/utgangssone utløses først. Ellers vil det gå en øyeblikkelig alarm. Gjennomgangssoner blir automatisk forbigått når en inn-/utgangssone først utløses. Tilordne denne reaksjonstypen til et område man må passere gjennom ved ankomst eller avreise (til og fra betjeningspanelet), for eksempel en foajé, gang eller lobby.',
      normalLabel: 'Normal',
      normalDescription:
        'Gir en øyeblikkelig alarm dersom sonen utløses og systemet er tilkoblet en av alarmprofilene Borte, Delsikring eller Natt.',
      title: 'Alarmreaksjoner',
    },
    mode: {
      screenTitle: 'Alarmreaksjon',
      alarmReactionAway: 'Borte',
      alarmReactionNight: 'Natt',
      alarmReactionStay: 'Delsikring',
      normalLabel: 'Normal',
      followerLabel: 'Gjennomgang',
      exitOrEntryLabel: 'Inn-/utgang',
    },
  },
  tempUpdatedLabel: 'Temperatur oppdatert',
  lastActivityLabel: 'Siste aktivitet',
  lastUpdatedLabel: 'Sist oppdatert',
  VOCLevel: 'Luftkvalitet',
  vocStates: {
    excellent: {
      label: 'Utmerket!',
      description: 'Du trenger ikke å gjøre noe',
    },
    good: {
      label: 'God',
      description: 'Luft ut som vanlig',
    },
    poor: {
      label: 'Dårlig',
      description: 'Luft godt ut',
    },
    veryLow: {
      label: 'Veldig lav',
      description: 'Luftkvaliteten er veldig lav. Luft ut nå.',
    },
    hazardous: {
      label: 'Farlig',
      description: 'Luften er farlig. Luft godt ut, og hold deg unna rommet.',
    },
    unknown: 'Ukjent',
    unhealthy: {
      label: 'Usunn',
      description: 'Luft ut nå, og forlat rommet',
    },
    moderate: {
      label: 'Moderat',
      description: 'Luft gjerne ut',
    },
  },
  advancedSirenSettings: {
    title: 'Innstillinger for sirene',
    label: 'Volum',
    lowLabel: 'Lavt',
    mediumLabel: 'Middels',
    highLabel: 'Høyt',
    veryHighLabel: 'Veldig høyt',
  },
  switch: {
    unknown: 'Ukjent',
  },
  windowSensor: {
    state: {
      unknown: 'Ukjent',
    },
  },
  lastPowerFailureLabel: 'Siste strømfeil',
  temperatureControl: 'Temperaturstyring',
  elko: {
    settings: {
      nightLabel: 'Nattsenking',
      childLockLabel: 'Barnesikring',
      frostGuardLabel: 'Frostvakt',
      informationDialog: {
        nightDescription:
          'Se ELKO Super manualen for å stille inn ønsket senke temperatur når du har aktivert denne funksjonen.\nMed ukeprogram kan man velge senkeperioder ned til 1 times intervaller.  ”Nattsenking” kan altså like gjerne foregå på dagtid og man kan ha flere senkeperioder pr. døgn.',
        nightLabel: 'Nattsenking',
        frostGuardDescription:
          'Fabrikkinnstillingene er satt til å starte oppvarming hvis temperaturen er under 10 grader. Du kan justere dette på termostaten.',
        frostGuardLabel: 'Frostvakt',
        childLockLabel: 'Barnesikring',
        childLockDescription:
          'Hvis du aktiverer denne funksjonen, vil du ikke kunne endre noen innstillinger på termostaten.',
      },
    },
  },
  nightLabel: 'Natt',
  frostGuardLabel: 'Frostvakt',
  childLockLabel: 'Barnesikring',
  energySave: 'Energisparing',
  quickCooling: 'Hurtigkjøling',
  advancedAirQualitySettings: {
    airQualityAlertSwitchLabel: 'Varsel om luftkvalitet',
    frostGuardAlertSwitchLabel: 'Varsel fra frostvakt',
    informationDialog: {
      frostGuardLabel: 'Varsel fra frostvakt',
      airQualityLabel: 'Varsel om luftkvalitet',
      airQualityDescription:
        'Hvis denne innstillingen er aktivert, vil det bli sendt en pushmelding når luftkvaliteten er lav og det anbefales lufting. For mer informasjon, se tabell under.',
      frostGuardDescription:
        'Hvis denne innstillingen er aktivert, vil det bli sendt en pushmelding når temperaturen går under 5 grader.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: '%{hours}t %{minutes}m igjen',
    autoOffTimeLeftInMinutes: '%{minutes}m igjen',
  },
  lastAlarmLabel: 'Siste alarm',
  ioModule: {
    screenTitle: 'IO modul',
    tableRow: {
      input: 'Inngang %{input}',
      open: 'Åpen',
      closed: 'Lukket',
    },
    usbPowerPresent: 'USB-strøm tilkoblet',
    output1: 'Utgang 1',
    output2: 'Utgang 2',
    switch: {
      on: 'PÅ',
      off: 'AV',
      open: 'Åpne',
      close: 'Lukk',
    },
    outputController: {
      stateLabel: 'Status: %{state}',
      on: 'PÅ',
      off: 'AV',
      unlocked: 'Ulåst',
      locked: 'Låst',
      open: 'Åpen',
      close: 'Lukket',
    },
  },
  sabotageLabel: 'Sabotasje',
  deviceOffline: {
    title: 'Enheten er offline',
    description:
      '1. Sjekk om enheten har strøm/batteri.\n2. Bruk en signalforsterker for å forbedre dekningen. \n3. Flytt enheten nærmere Dirivovizozerir for å få bedre dekning.',
    supportPageDescription: "Trykk på 'Mer informasjon' for å gå til supportsiden for ytterligere informasjon.",
    moreDetailsButtonLabel: 'Mer informasjon',
    sectionHeader: 'Dette kan du gjøre:',
    subtitle: 'Dirivovizozerir har ikke kontakt med enheten.',
  },
  powerConsumptionChartHeader: 'Strømforbruk',
  consumptionSince: {
    label: 'Forbruk fra %{dateTime}',
    resetConfirmationAlert: {
      message: 'Forbruk siden %{dateTime} vil tilbakestilles og starte fra 0. Er du sikker på at du vil fortsette?',
      title: 'Varsel',
    },
    resetButtonLabel: 'Tilbakestill',
  },
  energySaveMode: 'Energisparemodus',
  initializationModal: {
    title: 'Initialisering pågår',
    status: 'Initialiserer',
    description: 'Initialiseringsprosessen pågår. Vent til den er ferdig før du bruker enheten.',
  },
  keychain: {
    AMSDevice: {
      title: 'Aksesspunkt',
      deviceName: 'Enhetens navn',
      barrierTypeLabel: 'Barrieretype',
      organizationProfileName: 'Organisasjon',
      permission: 'Tillatelse',
      roomAndFloor: 'Rom og etasje',
      address: 'Adresse',
      lock: 'Lås',
      unlock: 'Lås opp',
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        door: 'Dør',
        gate: 'Port',
        box: 'Boks',
      },
      floor: 'Etasje',
      room: 'Rom',
    },
  },
  petMotion: {
    petSensitivity: {
      title: 'Følsomhet for kjæledyr',
      label: 'Følsomhetsnivå',
      informationDialog: {
        title: 'Følsomhet for kjæledyr',
        description:
          'Det er 4 følsomhetsnivåer for kjæledyrsdetektor. \nNivå 1 er den minst følsomme, noe som betyr at den er egnet for større kjæledyr. \nNivå 4 er den mest følsomme og passer for mindre kjæledyr.',
      },
    },
    ledIndicators: {
      title: 'LED-indikatorer',
      activityLed: 'LED for aktivitet',
      faultLed: 'LED for feil',
    },
  },
  extensionCord: {
    titleOutlet: 'Stikkontakter',
    titleOnfOff: 'AV/PÅ',
    outletStandard: 'Stikkontakt %{outletNumber}',
    outletUsb: 'Stikkontakt %{outletNumber}(USB)',
  },
  namronHeatingPanel: 'Namron panelovn',
  alarmAlert: {
    burglaryAlarm: {
      title: 'Innbruddsalarm er utløst.',
    },
    waterAlarm: {
      title: 'Vannalarmen er utløst.',
    },
    smokeAlarm: {
      title: 'Røykalarmen er utløst.',
    },
    sosAlarm: {
      title: 'SOS alarm utløst.',
    },
    powerFailureAlarm: {
      title: 'Strømfeil',
    },
    noConsumptionAlarm: {
      title: 'Strømvarsel! Manglende strømtrekk.',
    },
    abnormalConsumptionAlarm: {
      title: 'Unormalt høyt forbruk registrert.',
    },
    internalTemperatureAlarm: {
      title: 'Innvendig temperatur er for høy.',
    },
    communicationLossAlarm: {
      title: 'Manglende kommunikasjon.',
    },
  },
  lowBatteryAlert: {
    title: 'Enheten rapporterer lavt batteri',
    message: 'Vennligst lad enheten.',
  },
  sabotageAlert: {
    title: 'Enhet i sabotasje',
    message: 'En sabotasjealarm er utløst.',
    instruction: '1. Sjekk om sensoren er skadet på en eller annen måte\n2. Sjekk om dekselet er løst eller er fjernet',
  },
};
