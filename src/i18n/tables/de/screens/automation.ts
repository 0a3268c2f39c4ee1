import type { automation as english } from '../../en/screens/automation';
import type { Some } from '../../types';

export const automation: Some<typeof english> = {
  groups: 'Gruppen',
  scenes: 'Szenen',
  noRulesAddedLabel: 'In dieser Ansicht wurden keine Regeln hinzugefügt.',
  groupsTabLabel: 'Gruppen',
  scenesTabLabel: 'Szenen',
  rulesTabLabel: 'Automatik',
  noGroupsAddedLabel: 'In dieser Ansicht wurden keine Gruppen hinzugefügt.',
  noScenesAddedLabel: 'In dieser Ansicht wurden keine Szenen hinzugefügt.',
  deleteGroupAlertTitle: 'Gruppe löschen',
  deleteGroupAlertDescription:
    'Möchten Sie die Gruppe %{name} wirklich löschen? Alle Szenen, die der Gruppe zugeordnet sind, werden ebenfalls gelöscht.',
  deleteSceneAlertDescription: 'Möchten Sie die Szene %{name} wirklich löschen?',
  deleteSceneAlertTitle: 'Szene löschen',
  deleteRuleAlertTitle: 'Regel löschen',
  deleteRuleAlertDescription: 'Möchten Sie die Regel %{name} wirklich löschen?',
  predefinedRulesView: 'Vordefinierte Regeln',
  calendarView: 'Kalenderansicht',
  rulesTitle: 'Aktivierte Regeln',
  predefinedRulesDescription:
    'Verwenden Sie vordefinierte Regeln, um verschiedene intelligente Aktionen an Ihrem Standort zu konfigurieren.',
  ruleDeviceOffline: 'Eines der Geräte ist offline',
  groupDetails: {
    infoTabName: 'Info',
    devicesTabName: 'Geräte',
  },
  rules: {
    header: 'Regeln',
    alarmOn: {
      defaultRuleName: 'Zeitsteuerung Alarm ein',
      ruleNameInputLabel: 'Name der Regel',
      timeSettingsSectionDescription: 'Wählen Sie Uhrzeit und Tage, zu denen der Alarmmodus eingeschaltet werden soll:',
      alarmModeSectionDescription: 'Wählen Sie einen Alarmmodus, der zur angegebenen Zeit aktiviert werden soll:',
      timeItemLabel: 'Uhrzeit',
      usernameVisibleInEventsWarning:
        'Hinweis: Wenn diese Regel ausgelöst wird, ist der Name des Benutzers, der sie erstellt hat, in den Alarmereignissen sichtbar.',
      technicianAlertTitle: 'Warnung',
      technicianAlertDescription:
        'Sie dürfen diese Regel nicht erstellen.\nSie muss von einem App-Benutzer mit der Rolle Administrator oder Eigentümer erstellt werden. Die Regel erfordert eine gültige Alarm-PIN des Benutzers, der sie erstellt.',
      alarmMode: {
        away: 'abwesend',
        night: 'Nacht',
      },
    },
    alarmOff: {
      timeSettingsSectionDescription:
        'Wählen Sie Uhrzeit und Tage, zu denen der Alarm unscharf geschaltet werden soll:',
      defaultRuleName: 'Zeitsteuerung Alarm aus',
      ruleNameInputLabel: 'Name der Regel',
      timeItemLabel: 'Uhrzeit',
      usernameVisibleInEventsWarning:
        'Hinweis: Wenn diese Regel ausgelöst wird, ist der Name des Benutzers, der sie erstellt hat, in den Alarmereignissen sichtbar.',
      technicianAlertDescription:
        'Sie dürfen diese Regel nicht erstellen.\nSie muss von einem App-Benutzer mit der Rolle Administrator oder Eigentümer erstellt werden. Die Regel erfordert eine gültige Alarm-PIN des Benutzers, der sie erstellt.',
      technicianAlertTitle: 'Warnung',
    },
    doorLock: {
      defaultRuleName: 'Zeitsteuerung Türschloss',
      actionSectionDescription: 'Wählen Sie, ob die Tür verriegelt oder entriegelt werden soll:',
      timeSettingsSectionDescription:
        'Wählen Sie Uhrzeit und Tage, zu denen die Tür verriegelt oder entriegelt werden soll:',
      timeItemLabel: 'Uhrzeit',
      ruleNameInputLabel: 'Name der Regel',
      modeItemLabel: 'Aktion',
      autoLockStatusItemLabel: 'Automatisch verriegeln',
      ruleStatusSectionTitle: 'Status',
      timeScheduleSectionTitle: 'Zeitplan',
      autoLockStatusSectionTitle: 'Automatisch verriegeln',
      doorLockActionSectionTitle: 'Aktion',
      doorLockDevicesSectionTitle: 'Geräte',
      ruleStatusItemLabel: 'Regel aktiviert',
      doorLockDevicesItemLabel: 'Türschloss',
      editRuleScreenTitle: '%{ruleName} bearbeiten',
      autoLockItemLabel: 'Status',
      removeRuleDescription: 'Möchten Sie die Regel %{ruleName} wirklich löschen?',
      removeRuleTitle: 'Regel löschen',
      selectDoorLockSectionDescription:
        'Wählen Sie das Türschloss, das zu einer bestimmten Zeit ENTRIEGELT oder VERRIEGELT werden soll:',
      warningAlertDescription:
        'Bitte beachten Sie, dass diese automatische Regel nur funktioniert, wenn die Zentraleinheit zum gewünschten Zeitpunkt Kontakt zum Gerät hat.\nSie sind dafür verantwortlich, dies sicherzustellen.',
      warningAlertTitle: 'Warnung',
      lock: {
        selectDoorLockSectionDescription:
          'Wählen Sie das Türschloss, das zu einer bestimmten Zeit VERRIEGELT werden soll:',
      },
      unlock: {
        selectDoorLockSectionDescription:
          'Wählen Sie das Türschloss, das zu einer bestimmten Zeit ENTRIEGELT werden soll:',
      },
      autoLockSectionDescription: {
        lock: 'Sie möchten „%{doorLock}“ zu einer bestimmten Zeit VERRIEGELN.\n\nMöchten Sie gleichzeitig die automatische Verriegelung aktivieren?',
        unlock:
          'Sie möchten „%{doorLock}“ zu einer bestimmten Zeit ENTRIEGELN.\nDie automatische Verriegelung wird beim Entriegeln ausgeschaltet, damit die Tür entriegelt bleibt.\n\nWir empfehlen, auch eine Regel einzurichten, die die Tür zu einer bestimmten Zeit verriegelt, damit sie nicht den ganzen Tag entriegelt bleibt.',
      },
    },
    IOModule: {
      defaultRuleName: 'Zeitsteuerung IO-Modul',
      actionSectionDescription: 'Wählen Sie, ob das Gerät verriegelt oder entriegelt werden soll:',
      timeSettingsSectionDescription:
        'Wählen Sie Uhrzeit und Tage, zu denen das Gerät verriegelt oder entriegelt werden soll:',
      ruleNameInputLabel: 'Name der Regel',
      timeItemLabel: 'Uhrzeit',
      modeItemLabel: 'Aktion des IO-Moduls',
      actionSectionTitle: 'Aktion',
      ruleStatusItemLabel: 'Regel aktiviert',
      ruleStatusSectionTitle: 'Status',
      timeScheduleSectionTitle: 'Zeitplan',
      devicesSectionTitle: 'Geräte',
      devicesItemLabel: 'IO-Modul',
      editRuleScreenTitle: '%{ruleName} bearbeiten',
      removeRuleDescription: 'Möchten Sie die Regel %{ruleName} wirklich löschen?',
      removeRuleTitle: 'Regel löschen',
      selectIOModuleSectionDescription:
        'Wählen Sie das IO-Modul (Ausgang 1), das zu einer bestimmten Zeit ENTRIEGELT oder VERRIEGELT werden soll:\n',
      externalAccessControlAlertDescription:
        'Diese Regel darf NICHT verwendet werden, wenn das IO-Modul mit einem externen Zutrittskontrollsystem verbunden ist.\n\nDie Regel funktioniert nur, wenn das Gerät mit einem elektrischen Türöffner verbunden ist.\n\nBitte beachten Sie, dass diese automatische Regel nur funktioniert, wenn die Zentraleinheit zum gewünschten Zeitpunkt Kontakt zum Gerät hat.\nSie sind dafür verantwortlich, dies sicherzustellen.',
      externalAccessControlAlertTitle: 'Warnung',
      autolockSectionTitle: 'Automatisch verriegeln',
      autolockStatusLabel: 'Impulsbetrieb einrichten',
      autolockValueLabel: 'EIN-Zeit',
      setOnTimeItemLabel: 'EIN-Zeit festlegen',
      lock: 'Verriegeln',
      unlock: 'Entriegeln',
      open: {
        selectIOModuleSectionDescription:
          'Wählen Sie das IO-Modul (Ausgang 1), das zu einer bestimmten Zeit ENTRIEGELT werden soll:',
      },
      close: {
        selectIOModuleSectionDescription:
          'Wählen Sie das IO-Modul (Ausgang 1), das zu einer bestimmten Zeit VERRIEGELT werden soll:',
      },
      autoLockSectionDescription: {
        open: 'Sie möchten „%{name}“ zu einer bestimmten Zeit ENTRIEGELN.\n\nDie automatische Verriegelung wird deaktiviert, damit das Gerät entriegelt bleibt.\nErstellen Sie außerdem eine neue Regel, die das Gerät zu einer bestimmten Zeit verriegelt, damit es nicht entriegelt bleibt.\n\n',
        close:
          'Sie möchten „%{name}“ zu einer bestimmten Zeit VERRIEGELN.\n\nWenn Sie gleichzeitig die automatische Verriegelung aktivieren möchten, muss der Impulsbetrieb aktiviert sein. Die Zeit wählen Sie unten.',
      },
    },
    deviceTimeProgram: {
      ruleNameInputLabel: 'Name der Regel',
      defaultRuleName: 'Zeitsteuerung Geräte EIN/AUS',
      timeSettingsSectionDescription:
        'Wählen Sie Uhrzeit und Tage, zu denen die Geräte ein- oder ausgeschaltet werden sollen:',
      timeItemLabel: 'Uhrzeit',
      selectDevicesSectionDescription:
        'Wählen Sie die Geräte, die zu einer bestimmten Zeit EIN- oder AUSGESCHALTET werden sollen:',
      devicesSectionTitle: 'Geräte',
      timeSettingsSectionTitle: 'Zeitplan',
      removeRuleTitle: 'Regel löschen',
      removeRuleDescription: 'Möchten Sie die Regel %{ruleName} wirklich löschen?',
      editRuleScreenTitle: '%{ruleName} bearbeiten',
    },
    common: {
      timeItemLabel: 'Uhrzeit',
      timezoneLabel: 'Zeitzone',
    },
    calendar: {
      screenTitle: 'Kalenderansicht',
      emptyListPlaceholder: 'Keine Regeln am ausgewählten Tag',
    },
    temperature: {
      defaultRuleName: 'Temperatur in einem Raum regeln',
      selectSensorDeviceDescription: 'Wählen Sie das Gerät, das die Temperatur messen soll:',
      selectControllerDeviceDescription: 'Wählen Sie den Smart-Stecker, an den das Heizgerät angeschlossen ist:',
      ruleNameInputLabel: 'Name der Regel',
      temperatureSectionDescription: 'Wählen Sie die gewünschte Temperatur, bei der das Heizgerät ausgeschaltet wird:',
      temperatureItemLabel: 'Temperatur',
      ruleStatusSectionTitle: 'Status',
      ruleStatusItemLabel: 'Regel aktiviert',
      devicesSectionTitle: 'Geräte',
      temperatureSensorItemLabel: 'Temperatursensor',
      controllingDeviceItemLabel: 'Steuergerät',
      editRuleScreenTitle: '%{ruleName} bearbeiten',
      saveEnergyTemperatureItemLabel: 'Spartemperatur',
      temperatureModeItemLabel: 'Energiesparmodus',
      temperatureSectionTitle: 'Temperatur',
    },
  },
  bottomSheet: {
    editRule: 'Regel bearbeiten',
    delete: 'Löschen',
    cancel: 'Abbrechen',
    editGroup: 'Gruppe bearbeiten',
    deleteGroup: 'Gruppe löschen',
    deleteRule: 'Regel löschen',
    deleteScene: 'Szene löschen',
    editScene: 'Szene bearbeiten',
  },
  editRule: {
    ruleType: {
      header: 'Regeltyp',
      title: 'Regeltyp auswählen',
      textFieldLabel: 'Regeltyp',
    },
    chooseTemp: {
      header: 'Temperatur',
      description: 'Wählen Sie die Temperatur für diese Regel.',
    },
    chooseActionDevice: {
      description: 'Wählen Sie das Gerät, das diese Regel steuern soll.',
      header: 'Gerät',
    },
    noActionDevices: 'Keine steuerbaren Geräte verfügbar.',
    noTemperatureDevices: 'Keine Temperaturgeräte verfügbar.',
  },
  addRuleStack: {
    cancelAlertTitle: 'Hinzufügen abbrechen',
    cancelAlertMessage: 'Möchten Sie das Hinzufügen der Regel wirklich abbrechen?',
    headerTitle: 'Regel hinzufügen',
  },
  editRuleStack: {
    headerTitle: 'Regel bearbeiten',
  },
  desiredTemperatureSettings: {
    ruleType: {
      header: 'Regeltyp',
      textFieldLabel: 'Regeltyp',
      ruleNameTextFieldLabel: 'Name der Regel',
    },
    desiredTemperature: {
      header: 'Gewünschte Temperatur',
      description: 'Wählen Sie die gewünschte Raumtemperatur.',
    },
    temperatureControllingDevice: {
      header: 'Steuergerät',
      description: 'Wählen Sie das Gerät, das die Temperatur steuern soll.',
    },
    coolingDeviceLabel: 'Kühlgerät',
    heatingDeviceLabel: 'Heizgerät',
    ruleName: {
      header: 'Name der Regel',
      description: 'Geben Sie der Regel einen leicht erkennbaren Namen.',
    },
  },
  actionTemperatureSettings: {
    ruleType: {
      header: 'Regeltyp',
      textFieldLabel: 'Regeltyp',
    },
    desiredTemperature: {
      header: 'Gewünschte Temperatur',
      description: 'Wählen Sie die gewünschte Raumtemperatur.',
    },
    quickCooling: 'Schnellkühlung',
    energySavingMode: 'Energiesparmodus',
    sectionDescription: 'Wählen Sie, wie die Temperatur gesteuert werden soll.',
    energySavingModeDescription: 'Hält eine niedrigere Temperatur, um Energie zu sparen.',
    quickCoolingDescription: 'Senkt die Temperatur so schnell wie möglich.',
    regularMode: 'Normalmodus',
    comfortMode: 'Komfortmodus',
  },
  levelSlider: {
    temperatureLabel: 'Temperatur',
  },
  ruleSettings: {
    generalSettings: {
      ruleName: 'Name der Regel',
      deleteRule: 'Regel löschen',
      removeRuleTitle: 'Regel löschen',
      removeRuleDescription: 'Möchten Sie diese Regel wirklich entfernen?',
    },
    advancedSettings: {
      sectionHeader: 'Erweiterte Einstellungen',
      sectionDescription: 'Wählen Sie, wie die Temperatur gesteuert werden soll.',
      levelSliderLabel: 'Temperatur',
      energySavingMode: 'Energiesparmodus',
      energySavingModeDescription: 'Hält eine niedrigere Temperatur, um Energie zu sparen.',
      quickCooling: 'Schnellkühlung',
      quickCoolingDescription: 'Senkt die Temperatur so schnell wie möglich.',
    },
  },
  groupConfiguration: {
    addGroup: {
      headerTitle: 'Gruppe hinzufügen',
      cancelAlertTitle: 'Hinzufügen abbrechen',
      cancelAlertMessage: 'Möchten Sie das Hinzufügen der Gruppe wirklich abbrechen?',
    },
    editGroup: {
      headerTitle: 'Gruppe bearbeiten',
      changeScopeTitle: 'Gruppe ändern',
      changeScopeMessage:
        'Sie ändern den Umfang der Gruppe %{name}. Sind ihr Szenen zugeordnet, aktualisieren Sie diese bitte anschließend.',
    },
    groupNameTextFieldLabel: 'Gruppenname',
    informationText: 'Das Ändern der Gruppe kann sich auf Szenen auswirken, die der Gruppe bereits zugeordnet sind.',
    selectedDevicesLabel: 'Ausgewählte Geräte',
    noComponentsAvailable: 'Keine Geräte verfügbar',
  },
  sceneConfiguration: {
    addScene: {
      headerTitle: 'Szene hinzufügen',
      cancelConfirmationTitle: 'Hinzufügen abbrechen',
      cancelConfirmationMessage: 'Möchten Sie das Hinzufügen einer Szene wirklich abbrechen?',
    },
    editScene: {
      headerTitle: 'Szene bearbeiten',
    },
    sceneNameTextFieldLabel: 'Szenenname',
    restoreSceneButtonLabel: 'Szene ausführen',
    groupsSectionTitle: 'Gruppen',
    globalSettingsLabel: 'Globale Einstellungen',
    deviceItemGroupsNumberInfo: '%{numberOfGroups} Gruppen',
    deviceItemStatusLabel: 'Status',
    deviceItemBrightnessLabel: 'Dimmer - Wert',
    deviceItemTemperatureLabel: 'Temperatur',
    deviceItemHueLabel: 'Farbe',
    setValueButtonLabel: 'Wert festlegen',
    addGroupListItemLabel: 'Gruppe hinzufügen',
    restoreToEditDialogTitle: 'Szene zum Bearbeiten ausführen',
    restoreToEditDialogDescription: 'Die Szene muss vor dem Bearbeiten ausgeführt werden.',
  },
  groupTab: {
    listActionButton: {
      onLabel: 'Ein',
      offLabel: 'Aus',
    },
  },
  groupSettings: {
    headerTitle: 'Gruppeneinstellungen',
    levelSliderLabel: 'Stufe',
    temperatureSliderLabel: 'Temperatur',
    hueSliderLabel: 'Farbton',
    onButtonLabel: 'Ein',
    offButtonLabel: 'Aus',
    detailsInfoHeader: {
      secondaryText: '(%{devicesCount}) Geräte',
      numberOfDevicesLabel: '(%{number}) Geräte',
    },
  },
  deviceStatusSwitch: {
    onLabel: 'Ein',
    offLabel: 'Aus',
  },
  tab: {
    predefinedRulesDescription:
      'Verwenden Sie vordefinierte Regeln, um verschiedene intelligente Aktionen an Ihrem Standort zu konfigurieren.',
  },
  predefinedRules: {
    screenTitle: 'Vordefinierte Regeln',
    alarmOn: 'Zeitsteuerung Alarm ein',
    alarmOff: 'Zeitsteuerung Alarm aus',
    devices: 'Zeitsteuerung Geräte EIN/AUS',
    ioModule: 'Zeitsteuerung IO-Modul (Ausgang 1)',
    doorLock: 'Zeitsteuerung Türschlösser',
    heatingRule: 'Heizregel',
    availableTemplatesSectionTitle: 'Verfügbare Vorlagen',
    otherPredefinedRulesSectionTitle: 'Weitere vordefinierte Regeln',
    otherPredefinedRulesSectionDescription: 'Sie haben nicht die erforderlichen Geräte für diese Regeln',
    temperature: 'Temperatur in einem Raum regeln',
  },
  ruleEngine: {
    calendarView: {
      screenTitle: 'Kalenderansicht',
    },
  },
};
