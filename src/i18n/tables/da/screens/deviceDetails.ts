/*
 * Holds the Danish text for the device detail screens, from readings shared by many devices, such
 * as battery, temperature and consumption, to groups for one kind of device, such as door locks,
 * air quality sensors, I/O modules and smart plugs. Shared labels sit at the top level, while
 * device groups nest their own settings, dialogs and confirmation alerts. Many words are repeated
 * between a setting and its information dialog, so a change of term has to be made in each place.
 * Line breaks and %{...} tokens are stored as they are and only take effect when the text is
 * shown.
 */
import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

/**
 * Entry shapes differ: in vocStates, unknown is a plain string while the other levels are objects
 * with label and description, so reading .label on unknown gives undefined. In ioModule,
 * switch.open is the command "Åbn" but outputController.open is the state "Åben"; swapping them
 * changes the meaning. The two secureLock halves form one phrase, "Sikker tilstand". With hours 1
 * and minutes 20, autoOffTimeLeftInHours reads "1 t 20 min tilbage". Figures such as the 5-degree
 * frost warning and the four pet sensitivity levels are fixed text and must follow real behaviour.
 * The offline help quotes "Flere oplysninger", so it must match moreDetailsButtonLabel.
 */
export const deviceDetails: Some<typeof english> = {
  eventsHistory: 'Hændelseshistorik',
  currentEnergyConsumption: 'Nuværende forbrug',
  averageConsumptionDay: 'Gennemsnitligt forbrug på 1 dag',
  averageConsumptionWeek: 'Gennemsnitligt forbrug på 1 uge',
  temperature: 'Temperatur',
  humidity: 'Luftfugtighed',
  batteryStatus: {
    '0': 'Batteristatus',
    ok: 'OK',
    low: 'Lavt',
    defect: 'Defekt',
    unknown: 'Ukendt',
  },
  batteryLow: 'Lavt batteri',
  batteryUnknown: 'Ukendt batteristatus',
  batteryOk: 'Batteri OK',
  demand: 'Forbrug',
  status: 'Status',
  consumption: 'Samlet forbrug',
  battery: 'Batteri',
  acMains: 'Netstrøm',
  currentState: 'Aktuel tilstand',
  last24HoursOfPowerConsumption: 'Strømforbrug de seneste 24 timer',
  doorLock: {
    accessManagement: {
      screenTitle: 'Adgangsstyring',
      doorCodeSectionTitle: 'Dørkode',
      createDoorCode: 'Opret dørkode',
      editDoorCode: 'Skift dørkode',
      deleteDoorCode: 'Slet dørkode',
      keyTagSectionTitle: 'Nøglebrik',
      createKeyTag: 'Tilføj nøglebrik',
      deleteKeyTag: 'Slet nøglebrik',
      manageUserAccessScreenTitle: 'Administrér adgang',
      deleteKeyTagConfirmationAlert: {
        title: 'Slet nøglebrik',
        message: 'Er du sikker på, at du vil slette denne nøglebrik?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: 'Er du sikker på, at du vil slette denne dørkode?',
        title: 'Slet dørkode',
      },
      doorCodeLabel: 'Dørkode',
      confirmDoorCodeLabel: 'Bekræft dørkode',
      sendEmailInvitationLabel: 'Send invitation på e-mail',
      emailInvitationDoorCodeDescription: 'Brugeren får en e-mail med oplysninger om den tildelte adgang til dørlåsen.',
      emailInvitationKeyTagDescription: 'Brugeren får en e-mail med oplysninger om adgangen til dørlåsen.',
      keyTagLabel: 'Nøglebrik',
      keyTagScanner: {
        keyTagAddedMessage: 'Nøglebrikken er tilføjet.',
        scanning: 'Scanner...',
        keyTagAddedTitle: 'Færdig',
        scanningInstruction: 'Hold nøglebrikken tæt på dørlåsen.',
        scanningTitle: 'Scanner...',
        startScanningTitle: 'Tilføj nøglebrik',
        startScanningMessage: 'Tryk på knappen nedenfor for at starte scanningen.',
      },
      doorCodeCreated: 'Dørkoden er oprettet.',
      doorCodeUpdated: 'Dørkoden er ændret.',
      doorCodeDeleted: 'Dørkoden er slettet.',
      keyTagDeleted: 'Nøglebrikken er slettet.',
      accessDisarmsSectionTitle: 'Alarmsystem',
      accessDisarmsLocationSwitch: 'Døradgang slår alarmen fra',
      changesSavedSuccessMessage: 'Ændringerne er gemt.',
      sectionInfoTitle: 'Døradgang slår alarmen fra',
      sectionInfoDescription:
        "Denne funktion slår alarmen fra i alle alarmtilstande, når brugeren bruger sin døradgang.\nBrugeren med denne døradgang skal også være registreret med en gyldig alarm-PIN i samme hjem. Hvis alarm-PIN'en ikke er gyldig, slås alarmen ikke fra.",
      appUsersTabTitle: 'Appbrugere',
      guestsTabTitle: 'Gæster',
      accessDisarmsLocationNoAlarmPinInfo:
        'Funktionen kan ikke aktiveres, fordi der ikke er registreret en alarm-PIN til denne bruger.',
      fingerprintSectionTitle: 'Fingeraftryk',
      fingerprintDeleted: 'Fingeraftrykket er slettet.',
      fingerprintLabel: 'Fingeraftryk',
      createFingerprint: 'Tilføj fingeraftryk',
      serviceUnavailableAlert: {
        title: 'Ikke tilgængelig',
        message: 'Denne tjeneste bliver snart tilgængelig.',
      },
      cannotAssignTemporaryAccess:
        'De første to koder, der oprettes, bliver masterkoder på dørlåsen og kan ikke slettes. Opret venligst en dørkode til en administrator/ejer, før du opretter gæstebrugere.',
      accessDisarmsLocationNoDoorAccessInfo: 'Funktionen kan ikke aktiveres, fordi brugeren ikke har en døradgang.',
      fingerprintScanner: {
        startScanningTitle: 'Tilføj fingeraftryk',
        startScanningMessage: 'Tryk på knappen nedenfor for at starte scanningen.',
        scanningTitle: 'Scanner...',
        scanningInstruction:
          'Placér fingeren på scanneren.\n\nNår låsen bipper, løfter du fingeren og placerer den på scanneren igen. Når låsen bipper igen, løfter du fingeren og placerer den på scanneren endnu en gang.\n\nDu hører nu et langt bip, som betyder, at fingeraftrykket er godkendt.',
        fingerprintAddedMessage: 'Fingeraftrykket er tilføjet.',
        fingerprintAddedTitle: 'Færdig',
      },
      deleteFingerprintConfirmationAlert: {
        title: 'Slet fingeraftryk',
        message: 'Er du sikker på, at du vil slette dette fingeraftryk?',
      },
      deleteFingerprint: 'Slet fingeraftryk',
      deleteCommandConfirmationAlert: {
        message: 'Er du sikker på, at du vil slette denne kommando?',
        title: 'Slet kommando',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: 'Er du sikker på, at du vil slette denne engangskode?',
        title: 'Slet engangskode',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: 'Er du sikker på, at du vil slette denne digitale nøgle?',
        title: 'Slet digital nøgle',
      },
      appUsersList: {
        emptyListPlaceholder: 'Der er ingen appbrugere i dette hjem.',
      },
      emailFieldLabel: 'E-mail',
      guestUserEmailDescription:
        'Gæstebrugeren får en e-mail med oplysninger om adresse, enhedens navn, dørkode og gyldighedsperiode.',
    },
    settings: {
      doorLockSettingsSectionTitle: 'Indstillinger for dørlås',
      partOfAlarmSystemOptionLabel: 'Del af alarmsystemet',
      volume: {
        label: 'Lydstyrke',
        low: 'Lav',
        silent: 'Lydløs',
        high: 'Høj',
        normal: 'Normal',
      },
      languageOptionLabel: 'Sprog',
      autoLockTypeSectionTitle: 'Automatisk låsning',
      autoLockWhenDoorClosedOptionLabel: 'Autolås',
      autoLockTimeSetting1Label: 'Autolås på tid (1)',
      autoLockTimeSetting2Label: 'Autolås på tid (2)',
      autoLockOnTimeSectionTitle: 'Autolås på tid',
      unlockFromAppRequirementsSectionTitle: 'Oplåsning fra appen',
      doorCodeRequiredSettingLabel: 'Kræv dørkode',
      autoLockTimeSetting3Label: 'Autolås på tid (3)',
      autoLockTimeNotSetPlaceholder: 'Ikke angivet',
      advancedSettingsPlaceholder: 'Disse funktioner bliver snart tilgængelige.',
      timeoutErrorMessage: 'Dørlåsens indstillinger er ikke tilgængelige i øjeblikket. Prøv venligst igen senere.',
      hingeDirection: {
        label: 'Hængselretning',
        left: 'Venstre',
        right: 'Højre',
        screenTitle: 'Hængselretning',
        confirmationDialog: {
          title: 'Ændr hængselretning',
          message: 'Hængselretningen registreres automatisk. Er du sikker på, at du vil ændre hængselretningen?',
        },
        currentlySetDirectionDescription: 'Dørens hængsler sidder på denne side:',
        viewPointInfo: 'Set udefra.',
        switchLabel: {
          left: 'Venstre',
          right: 'Højre',
        },
      },
      masterCodeSectionTitle: 'Masterkode',
      showMasterCodeLabel: 'Vis masterkode',
      masterCodeCanUnlockDoorLabel: 'Masterkoden kan låse døren op',
      autoLockAwayModeOptionLabel: 'Udetilstand',
      relockTypeSectionTitle: 'Genlåsning',
      relockOptionLabel: 'Lås automatisk igen',
      rulesSectionTitle: 'Regler for dørlås',
      addRuleItemLabel: 'Tilføj regel for dørlås',
      masterPinSettingLabel: 'Masterkoden kan låse døren op',
      masterPinSectionTitle: 'Masterkode',
    },
    showMoreEventsButtonLabel: 'Vis flere',
    accessActivity: {
      screenTitle: 'Adgangsaktivitet',
      apartmentBuildingMemberDisplayName: 'Beboer',
    },
    enterDoorCodeDialogTitle: 'Indtast din dørkode',
    secureLock: {
      leftSideText: 'Sikker',
      rightSideText: 'tilstand',
    },
  },
  lastEventsSectionTitle: 'Seneste hændelser',
  deviceSettingsScreenTitle: 'Enhedsindstillinger',
  advancedSettingsTabTitle: 'Avanceret',
  generalSettingsTabTitle: 'Generelt',
  dimmer: 'Dæmper',
  colorTemperature: 'Farvetemperatur',
  reactions: {
    title: 'Alarmreaktioner',
    awayArm: 'Ude',
    nightArm: 'Nat',
    exitOrEntryLabel: 'Ind-/udgang',
    followerLabel: 'Gennemgang',
    normalLabel: 'Normal',
    partlyArm: 'Delsikring',
    informationDialog: {
      exitEntryLabel: 'Ind-/udgang',
      exitEntryDescription:
        'Giver en forsinkelse ved indgang, når zonen udløses, mens systemet er slået til i tilstanden Ude, Nat eller Delsikring. Forsinkelsen ved udgang begynder, når systemet slås til, uanset hvilken alarmtilstand der er valgt.',
      followerLabel: 'Gennemgang',
      followerDescription:
        'Giver en forsinket alarm, hvis en ind-/udgangszone udløses først. Ellers går alarmen med det samme. Gennemgangszoner forbikobles automatisk, når en ind-/udgangszone udløses først. Brug denne reaktion til et område, man skal passere ved ind- og udgang (til og fra betjeningspanelet), for eksempel en entré, lobby eller gang.',
      normalLabel: 'Normal',
      normalDescription:
        'Giver en øjeblikkelig alarm, hvis zonen udløses, mens systemet er slået til i tilstanden Ude, Nat eller Delsikring.',
      title: 'Alarmreaktioner',
    },
    mode: {
      screenTitle: 'Alarmreaktion',
      alarmReactionAway: 'Ude',
      alarmReactionNight: 'Nat',
      alarmReactionStay: 'Delsikring',
      normalLabel: 'Normal',
      followerLabel: 'Gennemgang',
      exitOrEntryLabel: 'Ind-/udgang',
    },
  },
  tempUpdatedLabel: 'Temperatur opdateret',
  lastActivityLabel: 'Seneste aktivitet',
  lastUpdatedLabel: 'Senest opdateret',
  VOCLevel: 'Luftkvalitet',
  vocStates: {
    excellent: {
      label: 'Fremragende!',
      description: 'Du behøver ikke at gøre noget',
    },
    good: {
      label: 'God',
      description: 'Luft ud, som du plejer',
    },
    poor: {
      label: 'Dårlig',
      description: 'Luft godt ud',
    },
    veryLow: {
      label: 'Meget lav',
      description: 'Luftkvaliteten er meget lav. Luft ud i rummet nu.',
    },
    hazardous: {
      label: 'Farlig',
      description: 'Luften er farlig. Forlad rummet, og luft godt ud.',
    },
    unknown: 'Ukendt',
    unhealthy: {
      label: 'Usund',
      description: 'Luft ud nu, og forlad rummet',
    },
    moderate: {
      label: 'Moderat',
      description: 'Luft gerne ud',
    },
  },
  advancedSirenSettings: {
    title: 'Sireneindstillinger',
    label: 'Lydstyrke',
    lowLabel: 'Lav',
    mediumLabel: 'Mellem',
    highLabel: 'Høj',
    veryHighLabel: 'Meget høj',
  },
  switch: {
    unknown: 'Ukendt',
  },
  windowSensor: {
    state: {
      unknown: 'Ukendt',
    },
  },
  lastPowerFailureLabel: 'Seneste strømafbrydelse',
  temperatureControl: 'Temperaturstyring',
  elko: {
    settings: {
      nightLabel: 'Natsænkning',
      childLockLabel: 'Børnesikring',
      frostGuardLabel: 'Frostsikring',
      informationDialog: {
        nightDescription:
          'Se i manualen til ELKO Super, hvordan du indstiller sænkningstemperaturen, når du har aktiveret denne funktion.\nMed ugeprogrammet kan du vælge sænkningsperioder ned til 1 times intervaller.\n"Natsænkning" kan også bruges om dagen, og du kan have flere sænkningsperioder pr. døgn.',
        nightLabel: 'Natsænkning',
        frostGuardDescription:
          'Fra fabrikken er termostaten indstillet til at begynde at varme, hvis temperaturen er under 10 grader. Du kan justere dette på termostaten.',
        frostGuardLabel: 'Frostsikring',
        childLockLabel: 'Børnesikring',
        childLockDescription: 'Hvis du aktiverer denne funktion, kan du ikke ændre nogen indstillinger på termostaten.',
      },
    },
  },
  nightLabel: 'Nat',
  frostGuardLabel: 'Frostsikring',
  childLockLabel: 'Børnesikring',
  energySave: 'Energibesparelse',
  quickCooling: 'Hurtig afkøling',
  advancedAirQualitySettings: {
    airQualityAlertSwitchLabel: 'Advarsel om luftkvalitet',
    frostGuardAlertSwitchLabel: 'Frostadvarsel',
    informationDialog: {
      frostGuardLabel: 'Frostadvarsel',
      airQualityLabel: 'Advarsel om luftkvalitet',
      airQualityDescription:
        'Hvis indstillingen er aktiveret, sendes der en notifikation, når luftkvaliteten er lav, og det anbefales at lufte ud. Se tabellen nedenfor for mere information.',
      frostGuardDescription:
        'Hvis indstillingen er aktiveret, sendes der en notifikation, når temperaturen falder til under 5 grader.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: '%{hours} t %{minutes} min tilbage',
    autoOffTimeLeftInMinutes: '%{minutes} min tilbage',
  },
  lastAlarmLabel: 'Seneste alarm',
  ioModule: {
    screenTitle: 'IO-modul',
    tableRow: {
      input: 'Indgang %{input}',
      open: 'Åben',
      closed: 'Lukket',
    },
    usbPowerPresent: 'USB-strøm tilsluttet',
    output1: 'Udgang 1',
    output2: 'Udgang 2',
    switch: {
      on: 'TIL',
      off: 'FRA',
      open: 'Åbn',
      close: 'Luk',
    },
    outputController: {
      stateLabel: 'Status: %{state}',
      on: 'TIL',
      off: 'FRA',
      unlocked: 'Låst op',
      locked: 'Låst',
      open: 'Åben',
      close: 'Lukket',
    },
  },
  sabotageLabel: 'Sabotage',
  deviceOffline: {
    title: 'Enheden er offline',
    description:
      '1. Kontrollér, om enheden har strøm/batteri.\n2. Brug en signalforstærker for at forbedre signalet.\n3. Flyt enheden tættere på Gatewayen.',
    supportPageDescription: 'Tryk på "Flere oplysninger" for at gå til supportsiden og læse mere.',
    moreDetailsButtonLabel: 'Flere oplysninger',
    sectionHeader: 'Det kan du gøre:',
    subtitle: 'Gatewayen har ikke kontakt med enheden.',
  },
  powerConsumptionChartHeader: 'Strømforbrug',
  consumptionSince: {
    label: 'Forbrug siden %{dateTime}',
    resetConfirmationAlert: {
      message: 'Forbruget siden %{dateTime} nulstilles og starter fra 0. Er du sikker på, at du vil fortsætte?',
      title: 'Advarsel',
    },
    resetButtonLabel: 'Nulstil',
  },
  energySaveMode: 'Energisparetilstand',
  initializationModal: {
    title: 'Initialisering i gang',
    status: 'Initialiserer',
    description: 'Enheden er ved at blive initialiseret. Vent venligst, til det er færdigt, før du bruger enheden.',
  },
  keychain: {
    AMSDevice: {
      title: 'Adgangspunkt',
      deviceName: 'Enhedens navn',
      barrierTypeLabel: 'Barrieretype',
      organizationProfileName: 'Organisation',
      permission: 'Tilladelse',
      roomAndFloor: 'Rum og etage',
      address: 'Adresse',
      lock: 'Lås',
      unlock: 'Lås op',
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        door: 'Dør',
        gate: 'Port',
        box: 'Boks',
      },
      floor: 'Etage',
      room: 'Rum',
    },
  },
  petMotion: {
    petSensitivity: {
      title: 'Følsomhed over for kæledyr',
      label: 'Følsomhedsniveau',
      informationDialog: {
        title: 'Følsomhed over for kæledyr',
        description:
          'Enheden har 4 følsomhedsniveauer. Niveau 1 er det mindst følsomme og passer til større kæledyr. Niveau 4 er det mest følsomme og passer til mindre kæledyr.',
      },
    },
    ledIndicators: {
      title: 'LED-indikatorer',
      activityLed: 'LED for aktivitet',
      faultLed: 'LED for fejl',
    },
  },
  extensionCord: {
    titleOutlet: 'Stikkontakter',
    titleOnfOff: 'FRA/TIL',
    outletStandard: 'Stikkontakt %{outletNumber}',
    outletUsb: 'Stikkontakt %{outletNumber} (USB)',
  },
  namronHeatingPanel: 'Namron varmepanel',
  alarmAlert: {
    burglaryAlarm: {
      title: 'Indbrudsalarmen er udløst.',
    },
    waterAlarm: {
      title: 'Vandalarmen er udløst.',
    },
    smokeAlarm: {
      title: 'Røgalarmen er udløst.',
    },
    sosAlarm: {
      title: 'SOS-alarmen er udløst.',
    },
    powerFailureAlarm: {
      title: 'Strømafbrydelse.',
    },
    noConsumptionAlarm: {
      title: 'Strømadvarsel! Intet forbrug.',
    },
    abnormalConsumptionAlarm: {
      title: 'Unormalt højt forbrug registreret.',
    },
    internalTemperatureAlarm: {
      title: 'Den interne temperatur er for høj.',
    },
    communicationLossAlarm: {
      title: 'Manglende kommunikation.',
    },
  },
  lowBatteryAlert: {
    title: 'Enheden har lavt batteri',
    message: 'Oplad venligst enheden.',
  },
  sabotageAlert: {
    title: 'Sabotage på enheden',
    message: 'En sabotagealarm er udløst.',
    instruction: '1. Kontrollér, om sensoren er beskadiget\n2. Kontrollér, om dækslet er løst eller fjernet',
  },
};
