import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

export const deviceDetails: Some<typeof english> = {
  eventsHistory: 'Ereignisverlauf',
  currentEnergyConsumption: 'Aktueller Verbrauch',
  averageConsumptionDay: 'Durchschnittsverbrauch für 1 Tag',
  averageConsumptionWeek: 'Durchschnittsverbrauch für 1 Woche',
  temperature: 'Temperatur',
  humidity: 'Luftfeuchtigkeit',
  batteryStatus: {
    '0': 'Batteriestatus',
    ok: 'OK',
    low: 'Niedrig',
    defect: 'Defekt',
    unknown: 'Unbekannt',
  },
  batteryLow: 'Batterie schwach',
  batteryUnknown: 'Batteriestatus unbekannt',
  batteryOk: 'Batterie OK',
  demand: 'Verbrauch',
  status: 'Status',
  consumption: 'Gesamtverbrauch',
  battery: 'Batterie',
  acMains: 'Netzstrom',
  currentState: 'Aktueller Status',
  last24HoursOfPowerConsumption: 'Stromverbrauch der letzten 24 Stunden',
  doorLock: {
    accessManagement: {
      screenTitle: 'Zugangsverwaltung',
      doorCodeSectionTitle: 'Türcode',
      createDoorCode: 'Türcode erstellen',
      editDoorCode: 'Türcode ändern',
      deleteDoorCode: 'Türcode löschen',
      keyTagSectionTitle: 'Schlüsselchip',
      createKeyTag: 'Schlüsselchip hinzufügen',
      deleteKeyTag: 'Schlüsselchip löschen',
      manageUserAccessScreenTitle: 'Zugang verwalten',
      deleteKeyTagConfirmationAlert: {
        title: 'Schlüsselchip löschen',
        message: 'Möchten Sie diesen Schlüsselchip wirklich löschen?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: 'Möchten Sie diesen Türcode wirklich löschen?',
        title: 'Türcode löschen',
      },
      doorCodeLabel: 'Türcode',
      confirmDoorCodeLabel: 'Türcode bestätigen',
      sendEmailInvitationLabel: 'E-Mail-Einladung senden',
      emailInvitationDoorCodeDescription:
        'Der Benutzer erhält eine E-Mail mit Informationen zu seinem Zugang zum Türschloss.',
      emailInvitationKeyTagDescription: 'Der Benutzer erhält eine E-Mail mit Informationen zum Zugang zum Türschloss.',
      keyTagLabel: 'Schlüsselchip',
      keyTagScanner: {
        keyTagAddedMessage: 'Der Schlüsselchip wurde erfolgreich hinzugefügt.',
        scanning: 'Wird gescannt...',
        keyTagAddedTitle: 'Fertig',
        scanningInstruction: 'Halten Sie Ihren Schlüsselchip an das Türschloss.',
        scanningTitle: 'Wird gescannt...',
        startScanningTitle: 'Schlüsselchip hinzufügen',
        startScanningMessage: 'Tippen Sie auf die Schaltfläche unten, um den Scan zu starten.',
      },
      doorCodeCreated: 'Der Türcode wurde erstellt.',
      doorCodeUpdated: 'Der Türcode wurde geändert.',
      doorCodeDeleted: 'Der Türcode wurde gelöscht.',
      keyTagDeleted: 'Der Schlüsselchip wurde gelöscht.',
      accessDisarmsSectionTitle: 'Alarmsystem',
      accessDisarmsLocationSwitch: 'Zugang schaltet Alarm unscharf',
      changesSavedSuccessMessage: 'Die Änderungen wurden gespeichert.',
      sectionInfoTitle: 'Zugang schaltet Alarm unscharf',
      sectionInfoDescription:
        'Diese Funktion schaltet den Alarm in jedem Alarmmodus aus, wenn der Benutzer seinen Türzugang verwendet.\nFür den Benutzer mit diesem Türzugang muss am selben Standort auch eine gültige Alarm-PIN registriert sein. Ist die Alarm-PIN ungültig, wird der scharfe Alarm nicht ausgeschaltet.\n',
      appUsersTabTitle: 'App-Benutzer',
      guestsTabTitle: 'Gäste',
      accessDisarmsLocationNoAlarmPinInfo:
        'Funktion kann nicht aktiviert werden, da für diesen Benutzer keine Alarm-PIN registriert ist.',
      fingerprintSectionTitle: 'Fingerabdruck',
      fingerprintDeleted: 'Der Fingerabdruck wurde gelöscht.',
      fingerprintLabel: 'Fingerabdruck',
      createFingerprint: 'Fingerabdruck hinzufügen',
      serviceUnavailableAlert: {
        title: 'Nicht verfügbar',
        message: 'Dieser Dienst ist bald verfügbar.',
      },
      cannotAssignTemporaryAccess:
        'Die ersten beiden erstellten Codes werden zu den Mastercodes des Türschlosses und können nicht gelöscht werden. Bitte erstellen Sie einen Türcode für einen Administrator oder Eigentümer, bevor Sie Gastbenutzer erstellen.',
      accessDisarmsLocationNoDoorAccessInfo:
        'Funktion kann nicht aktiviert werden, da der Benutzer keinen Türzugang erstellt hat.',
      fingerprintScanner: {
        startScanningTitle: 'Fingerabdruck hinzufügen',
        startScanningMessage: 'Tippen Sie auf die Schaltfläche unten, um den Scan zu starten.',
        scanningTitle: 'Wird gescannt...',
        scanningInstruction:
          'Legen Sie den Finger auf den Scanner.\n\nWenn das Schloss piept, heben Sie den Finger ab und legen ihn wieder auf den Scanner. Wenn das Schloss erneut piept, heben Sie den Finger ab und legen ihn noch einmal auf.\n\nEin langer Piepton zeigt nun an, dass der Fingerabdruck akzeptiert wurde.',
        fingerprintAddedMessage: 'Der Fingerabdruck wurde erfolgreich hinzugefügt.',
        fingerprintAddedTitle: 'Fertig',
      },
      deleteFingerprintConfirmationAlert: {
        title: 'Fingerabdruck löschen',
        message: 'Möchten Sie diesen Fingerabdruck wirklich löschen?',
      },
      deleteFingerprint: 'Fingerabdruck löschen',
      deleteCommandConfirmationAlert: {
        message: 'Möchten Sie diesen Befehl wirklich löschen?',
        title: 'Befehl löschen',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: 'Möchten Sie dieses Einmalpasswort wirklich löschen?',
        title: 'Einmalpasswort löschen',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: 'Möchten Sie diesen digitalen Schlüssel wirklich löschen?',
        title: 'Digitalen Schlüssel löschen',
      },
      appUsersList: {
        emptyListPlaceholder: 'An diesem Standort gibt es keine App-Benutzer.',
      },
      emailFieldLabel: 'E-Mail',
      guestUserEmailDescription:
        'Der Gastbenutzer erhält eine E-Mail mit Adresse, Gerätename, Türcode und Gültigkeitsdauer.',
    },
    settings: {
      doorLockSettingsSectionTitle: 'Türschlosseinstellungen',
      partOfAlarmSystemOptionLabel: 'Teil des Alarmsystems',
      volume: {
        label: 'Lautstärke',
        low: 'Leise',
        silent: 'Stumm',
        high: 'Laut',
        normal: 'Normal',
      },
      languageOptionLabel: 'Sprache',
      autoLockTypeSectionTitle: 'Automatische Verriegelung',
      autoLockWhenDoorClosedOptionLabel: 'Automatisch verriegeln',
      autoLockTimeSetting1Label: 'Zeitgesteuert verriegeln (1)',
      autoLockTimeSetting2Label: 'Zeitgesteuert verriegeln (2)',
      autoLockOnTimeSectionTitle: 'Zeitgesteuert verriegeln',
      unlockFromAppRequirementsSectionTitle: 'Entriegeln über die App',
      doorCodeRequiredSettingLabel: 'Türcode erforderlich',
      autoLockTimeSetting3Label: 'Zeitgesteuert verriegeln (3)',
      autoLockTimeNotSetPlaceholder: 'Nicht festgelegt',
      advancedSettingsPlaceholder: 'Diese Funktionen sind bald verfügbar.',
      timeoutErrorMessage:
        'Die Türschlosseinstellungen sind derzeit nicht verfügbar. Bitte versuchen Sie es später erneut.',
      hingeDirection: {
        label: 'Türanschlag',
        left: 'Links',
        right: 'Rechts',
        screenTitle: 'Türanschlag',
        confirmationDialog: {
          title: 'Türanschlag ändern',
          message: 'Der Türanschlag wird automatisch erkannt. Möchten Sie den Türanschlag wirklich ändern?',
        },
        currentlySetDirectionDescription: 'Die Scharniere der Tür befinden sich auf dieser Seite:',
        viewPointInfo: 'Von außen gesehen.',
        switchLabel: {
          left: 'Links',
          right: 'Rechts',
        },
      },
      masterCodeSectionTitle: 'Mastercode',
      showMasterCodeLabel: 'Mastercode anzeigen',
      masterCodeCanUnlockDoorLabel: 'Mastercode kann die Tür entriegeln',
      autoLockAwayModeOptionLabel: 'Abwesenheitsmodus',
      relockTypeSectionTitle: 'Erneutes Verriegeln',
      relockOptionLabel: 'Automatisch erneut verriegeln',
      rulesSectionTitle: 'Türschlossregeln',
      addRuleItemLabel: 'Türschlossregel hinzufügen',
      masterPinSettingLabel: 'Mastercode kann die Tür entriegeln',
      masterPinSectionTitle: 'Mastercode',
    },
    showMoreEventsButtonLabel: 'Mehr anzeigen',
    accessActivity: {
      screenTitle: 'Zugangsaktivität',
      apartmentBuildingMemberDisplayName: 'Bewohner',
    },
    enterDoorCodeDialogTitle: 'Türcode eingeben',
    secureLock: {
      leftSideText: 'Sicherer',
      rightSideText: 'Modus',
    },
  },
  lastEventsSectionTitle: 'Letzte Ereignisse',
  deviceSettingsScreenTitle: 'Geräteeinstellungen',
  advancedSettingsTabTitle: 'Erweitert',
  generalSettingsTabTitle: 'Allgemein',
  dimmer: 'Dimmer',
  colorTemperature: 'Farbtemperatur',
  reactions: {
    title: 'Alarmreaktionen',
    awayArm: 'Abwesend',
    nightArm: 'Nacht',
    exitOrEntryLabel: 'Ein-/Ausgang',
    followerLabel: 'Folgezone',
    normalLabel: 'Normal',
    partlyArm: 'Teilweise',
    informationDialog: {
      exitEntryLabel: 'Ein-/Ausgang',
      exitEntryDescription:
        'Bietet eine Eingangsverzögerung, wenn die Zone ausgelöst wird und das System im Modus Abwesend, Nacht oder Teilweise scharf ist. Die Ausgangsverzögerung beginnt bei jedem Scharfschalten, unabhängig vom gewählten Modus.',
      followerLabel: 'Folgezone',
      followerDescription:
        'Löst einen verzögerten Alarm aus, wenn zuerst eine Ein-/Ausgangszone ausgelöst wird. Andernfalls erfolgt der Alarm sofort. Folgezonen werden automatisch umgangen, wenn zuerst eine Ein-/Ausgangszone ausgelöst wird. Weisen Sie diesen Zonentyp Bereichen wie Diele, Vorraum oder Flur zu, durch die man beim Betreten oder Verlassen (zum und vom Bedienteil) gehen muss.',
      normalLabel: 'Normal',
      normalDescription:
        'Löst sofort Alarm aus, wenn die Zone ausgelöst wird und das System im Modus Abwesend, Nacht oder Teilweise scharf ist.',
      title: 'Alarmreaktionen',
    },
    mode: {
      screenTitle: 'Alarmreaktion',
      alarmReactionAway: 'Abwesend',
      alarmReactionNight: 'Nacht',
      alarmReactionStay: 'Teilweise',
      normalLabel: 'Normal',
      followerLabel: 'Folgezone',
      exitOrEntryLabel: 'Ein-/Ausgang',
    },
  },
  tempUpdatedLabel: 'Temperatur aktualisiert',
  lastActivityLabel: 'Letzte Aktivität',
  lastUpdatedLabel: 'Letzte Aktualisierung',
  VOCLevel: 'Luftqualität',
  vocStates: {
    excellent: {
      label: 'Ausgezeichnet!',
      description: 'Nichts zu tun',
    },
    good: {
      label: 'Gut',
      description: 'Wie gewohnt lüften',
    },
    poor: {
      label: 'Schlecht',
      description: 'Gründlich lüften',
    },
    veryLow: {
      label: 'Sehr niedrig',
      description: 'Die Luftqualität ist sehr niedrig. Lüften Sie den Raum jetzt.',
    },
    hazardous: {
      label: 'Gefährlich',
      description: 'Die Luft ist gefährlich. Verlassen Sie den Raum und lüften Sie ihn gründlich.',
    },
    unknown: 'Unbekannt',
    unhealthy: {
      label: 'Ungesund',
      description: 'Sofort lüften und hinausgehen',
    },
    moderate: {
      label: 'Mäßig',
      description: 'Bald lüften',
    },
  },
  advancedSirenSettings: {
    title: 'Sireneneinstellungen',
    label: 'Lautstärke',
    lowLabel: 'Leise',
    mediumLabel: 'Mittel',
    highLabel: 'Laut',
    veryHighLabel: 'Sehr laut',
  },
  switch: {
    unknown: 'Unbekannt',
  },
  windowSensor: {
    state: {
      unknown: 'Unbekannt',
    },
  },
  lastPowerFailureLabel: 'Letzter Stromausfall',
  temperatureControl: 'Temperaturregelung',
  elko: {
    settings: {
      nightLabel: 'Nachtabsenkung',
      childLockLabel: 'Kindersicherung',
      frostGuardLabel: 'Frostschutz',
      informationDialog: {
        nightDescription:
          'Wie Sie nach dem Aktivieren dieser Funktion die Absenktemperatur einstellen, finden Sie in den Handbüchern des ELKO Super.\nMit dem Wochenprogramm können Sie Absenkzeiten stundenweise wählen.\nDie „Nachtabsenkung“ kann auch tagsüber verwendet werden, und mehrere Absenkzeiten pro Tag sind möglich.',
        nightLabel: 'Nachtabsenkung',
        frostGuardDescription:
          'Ab Werk beginnt das Heizen, wenn die Temperatur unter 10 Grad liegt. Sie können dies am Thermostat anpassen.',
        frostGuardLabel: 'Frostschutz',
        childLockLabel: 'Kindersicherung',
        childLockDescription:
          'Wenn Sie diese Funktion aktivieren, können Sie am Thermostat keine Einstellungen ändern.',
      },
    },
  },
  nightLabel: 'Nacht',
  frostGuardLabel: 'Frostschutz',
  childLockLabel: 'Kindersicherung',
  energySave: 'Energiesparen',
  quickCooling: 'Schnellkühlung',
  advancedAirQualitySettings: {
    airQualityAlertSwitchLabel: 'Luftqualitätswarnung',
    frostGuardAlertSwitchLabel: 'Frostwarnung',
    informationDialog: {
      frostGuardLabel: 'Frostwarnung',
      airQualityLabel: 'Luftqualitätswarnung',
      airQualityDescription:
        'Ist die Einstellung aktiviert, erhalten Sie eine Benachrichtigung, wenn die Luftqualität niedrig ist und Lüften empfohlen wird. Weitere Informationen finden Sie in der Tabelle unten.',
      frostGuardDescription:
        'Ist die Einstellung aktiviert, erhalten Sie eine Benachrichtigung, sobald die Temperatur unter 5 Grad Celsius fällt.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: 'Noch %{hours} h %{minutes} min',
    autoOffTimeLeftInMinutes: 'Noch %{minutes} min',
  },
  lastAlarmLabel: 'Letzter Alarm',
  ioModule: {
    screenTitle: 'IO-Modul',
    tableRow: {
      input: 'Eingang %{input}',
      open: 'Offen',
      closed: 'Geschlossen',
    },
    usbPowerPresent: 'USB-Strom angeschlossen',
    output1: 'Ausgang 1',
    output2: 'Ausgang 2',
    switch: {
      on: 'Ein',
      off: 'Aus',
      open: 'Auf',
      close: 'Zu',
    },
    outputController: {
      stateLabel: 'Status: %{state}',
      on: 'Ein',
      off: 'Aus',
      unlocked: 'Entriegelt',
      locked: 'Verriegelt',
      open: 'Offen',
      close: 'Geschlossen',
    },
  },
  sabotageLabel: 'Sabotage',
  deviceOffline: {
    title: 'Gerät ist offline',
    description:
      '1. Prüfen Sie, ob das Gerät Strom hat oder die Batterie geladen ist.\n2. Verwenden Sie einen Signalverstärker, um das Signal zu verbessern.\n3. Stellen Sie das Gerät näher an die Zentraleinheit.',
    supportPageDescription: 'Tippen Sie auf MEHR DETAILS, um weitere Informationen auf der Support-Seite anzusehen.',
    moreDetailsButtonLabel: 'Mehr Details',
    sectionHeader: 'Das können Sie tun:',
    subtitle: 'Die Zentraleinheit hat keinen Kontakt zum Gerät.',
  },
  powerConsumptionChartHeader: 'Stromverbrauch',
  consumptionSince: {
    label: 'Verbrauch seit %{dateTime}',
    resetConfirmationAlert: {
      message: 'Der Verbrauch seit %{dateTime} wird zurückgesetzt und beginnt bei 0. Möchten Sie wirklich fortfahren?',
      title: 'Warnung',
    },
    resetButtonLabel: 'Zurücksetzen',
  },
  energySaveMode: 'Energiesparmodus',
  initializationModal: {
    title: 'Initialisierung läuft',
    status: 'Wird initialisiert',
    description:
      'Das Gerät wird initialisiert. Bitte warten Sie, bis der Vorgang abgeschlossen ist, bevor Sie das Gerät verwenden.',
  },
  keychain: {
    AMSDevice: {
      title: 'Zugangspunkt',
      deviceName: 'Gerätename',
      barrierTypeLabel: 'Art der Barriere',
      organizationProfileName: 'Organisation',
      permission: 'Berechtigung',
      roomAndFloor: 'Raum und Geschoss',
      address: 'Adresse',
      lock: 'Verriegeln',
      unlock: 'Entriegeln',
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        door: 'Tür',
        gate: 'Tor',
        box: 'Box',
      },
      floor: 'Geschoss',
      room: 'Raum',
    },
  },
  petMotion: {
    petSensitivity: {
      title: 'Haustierempfindlichkeit',
      label: 'Empfindlichkeitsstufe',
      informationDialog: {
        title: 'Haustierempfindlichkeit',
        description:
          'Für dieses Gerät gibt es 4 Empfindlichkeitsstufen. Stufe 1 ist am wenigsten empfindlich und eignet sich für größere Haustiere. Stufe 4 ist am empfindlichsten und eignet sich für kleinere Haustiere.',
      },
    },
    ledIndicators: {
      title: 'LED-Anzeigen',
      activityLed: 'Aktivitäts-LED',
      faultLed: 'Fehler-LED',
    },
  },
  extensionCord: {
    titleOutlet: 'Steckdosen',
    titleOnfOff: 'Aus/Ein',
    outletStandard: 'Steckdose %{outletNumber}',
    outletUsb: 'Steckdose %{outletNumber} (USB)',
  },
  namronHeatingPanel: 'Namron Heizpaneel',
  alarmAlert: {
    burglaryAlarm: {
      title: 'Einbruchalarm ausgelöst.',
    },
    waterAlarm: {
      title: 'Wasseralarm ausgelöst.',
    },
    smokeAlarm: {
      title: 'Rauchalarm ausgelöst.',
    },
    sosAlarm: {
      title: 'SOS-Alarm ausgelöst.',
    },
    powerFailureAlarm: {
      title: 'Stromausfall.',
    },
    noConsumptionAlarm: {
      title: 'Stromwarnung! Kein Verbrauch.',
    },
    abnormalConsumptionAlarm: {
      title: 'Ungewöhnlicher Verbrauch erkannt.',
    },
    internalTemperatureAlarm: {
      title: 'Innentemperatur zu hoch.',
    },
    communicationLossAlarm: {
      title: 'Kommunikationsverlust.',
    },
  },
  lowBatteryAlert: {
    title: 'Batterie des Geräts ist schwach',
    message: 'Bitte laden Sie das Gerät auf.',
  },
  sabotageAlert: {
    title: 'Gerät meldet Sabotage',
    message: 'Ein Sabotagealarm wurde ausgelöst.',
    instruction:
      '1. Prüfen Sie, ob der Sensor beschädigt wurde\n2. Prüfen Sie, ob die Abdeckung lose ist oder entfernt wurde',
  },
};
