import type { automation as english } from '../../en/screens/automation';
import type { Some } from '../../types';

export const automation: Some<typeof english> = {
  groups: 'Groupes',
  scenes: 'Scènes',
  noRulesAddedLabel: 'Aucune règle ajoutée dans cette vue.',
  groupsTabLabel: 'Groupes',
  scenesTabLabel: 'Scènes',
  rulesTabLabel: 'Règles',
  noGroupsAddedLabel: 'Aucun groupe ajouté dans cette vue.',
  noScenesAddedLabel: 'Aucune scène ajoutée dans cette vue.',
  deleteGroupAlertTitle: 'Suppression du groupe',
  deleteGroupAlertDescription:
    'Êtes-vous sûr de vouloir supprimer le groupe %{name}? Toutes les scènes attribuées au groupe seront également supprimées.',
  deleteSceneAlertDescription: 'Êtes-vous sûr de vouloir supprimer la scène %{name}?',
  deleteSceneAlertTitle: 'Suppression de la scène',
  deleteRuleAlertTitle: 'Suppression de la règle',
  deleteRuleAlertDescription: 'Êtes-vous sûr de vouloir supprimer la règle %{name}?',
  predefinedRulesView: 'Règles prédéfinies',
  calendarView: 'Vue calendrier',
  rulesTitle: 'Règles activées',
  predefinedRulesDescription:
    'Utilisez des règles prédéfinies pour configurer différentes actions intelligentes à votre emplacement.',
  ruleDeviceOffline: 'Un des périphériques est hors ligne',
  groupDetails: {
    infoTabName: 'Infos',
    devicesTabName: 'Périphériques',
  },
  rules: {
    header: 'Règles',
    alarmOn: {
      defaultRuleName: "Programmation: armer l'alarme",
      ruleNameInputLabel: 'Nom de la règle',
      timeSettingsSectionDescription: "Choisissez l'heure et les jours où le mode d'alarme doit être activé:",
      alarmModeSectionDescription: "Choisissez le mode d'alarme à activer à l'heure définie:",
      timeItemLabel: 'Heure',
      usernameVisibleInEventsWarning:
        "Remarque: le nom de l'utilisateur qui crée cette règle sera visible dans les événements d'alarme lorsque la règle est déclenchée.",
      technicianAlertTitle: 'Avertissement',
      technicianAlertDescription:
        "Vous n'êtes pas autorisé à créer cette règle.\nLa règle doit être créée par un utilisateur de l'application ayant le rôle Administrateur ou Propriétaire. Elle nécessite un code PIN d'alarme valide appartenant à l'utilisateur qui la crée.",
      alarmMode: {
        away: 'absent',
        night: 'nuit',
      },
    },
    alarmOff: {
      timeSettingsSectionDescription: "Choisissez l'heure et les jours où l'alarme doit être désarmée:",
      defaultRuleName: "Programmation: désarmer l'alarme",
      ruleNameInputLabel: 'Nom de la règle',
      timeItemLabel: 'Heure',
      usernameVisibleInEventsWarning:
        "Remarque: le nom de l'utilisateur qui crée cette règle sera visible dans les événements d'alarme lorsque la règle est déclenchée.",
      technicianAlertDescription:
        "Vous n'êtes pas autorisé à créer cette règle.\nLa règle doit être créée par un utilisateur de l'application ayant le rôle Administrateur ou Propriétaire. Elle nécessite un code PIN d'alarme valide appartenant à l'utilisateur qui la crée.",
      technicianAlertTitle: 'Avertissement',
    },
    doorLock: {
      defaultRuleName: 'Programmation de la serrure',
      actionSectionDescription: 'Choisissez si la porte doit être verrouillée ou déverrouillée:',
      timeSettingsSectionDescription:
        "Choisissez l'heure et les jours où la porte doit être verrouillée ou déverrouillée:",
      timeItemLabel: 'Heure',
      ruleNameInputLabel: 'Nom de la règle',
      modeItemLabel: 'Action',
      autoLockStatusItemLabel: 'Verrouillage auto',
      ruleStatusSectionTitle: 'Statut',
      timeScheduleSectionTitle: 'Horaires',
      autoLockStatusSectionTitle: 'Verrouillage auto',
      doorLockActionSectionTitle: 'Action',
      doorLockDevicesSectionTitle: 'Périphériques',
      ruleStatusItemLabel: 'Règle activée',
      doorLockDevicesItemLabel: 'Serrure',
      editRuleScreenTitle: 'Modifier %{ruleName}',
      autoLockItemLabel: 'Statut',
      removeRuleDescription: 'Êtes-vous sûr de vouloir supprimer la règle %{ruleName}?',
      removeRuleTitle: 'Suppression de la règle',
      selectDoorLockSectionDescription: 'Choisissez la serrure à DÉVERROUILLER ou à VERROUILLER à une heure définie:',
      warningAlertDescription:
        "Veuillez noter que cette règle automatique suppose que la passerelle est en contact avec le périphérique au moment où la règle doit s'exécuter.\nIl vous incombe de vous en assurer.",
      warningAlertTitle: 'Avertissement',
      lock: {
        selectDoorLockSectionDescription: 'Choisissez la serrure à VERROUILLER à une heure définie:',
      },
      unlock: {
        selectDoorLockSectionDescription: 'Choisissez la serrure à DÉVERROUILLER à une heure définie:',
      },
      autoLockSectionDescription: {
        lock: 'Vous avez choisi de VERROUILLER «%{doorLock}» à une heure définie.\n\nVoulez-vous activer en même temps le verrouillage automatique?',
        unlock:
          "Vous avez choisi de DÉVERROUILLER «%{doorLock}» à une heure définie.\nLe verrouillage automatique sera désactivé au moment du déverrouillage, afin que la porte reste déverrouillée.\n\nNous vous recommandons de créer également une règle pour verrouiller la porte à une heure définie, afin qu'elle ne reste pas déverrouillée toute la journée.",
      },
    },
    IOModule: {
      defaultRuleName: 'Programmation du module IO',
      actionSectionDescription: 'Choisissez si le périphérique doit être verrouillé ou déverrouillé:',
      timeSettingsSectionDescription:
        "Choisissez l'heure et les jours où le périphérique doit être verrouillé ou déverrouillé:",
      ruleNameInputLabel: 'Nom de la règle',
      timeItemLabel: 'Heure',
      modeItemLabel: 'Action du module IO',
      actionSectionTitle: 'Action',
      ruleStatusItemLabel: 'Règle activée',
      ruleStatusSectionTitle: 'Statut',
      timeScheduleSectionTitle: 'Horaires',
      devicesSectionTitle: 'Périphériques',
      devicesItemLabel: 'Module IO',
      editRuleScreenTitle: 'Modifier %{ruleName}',
      removeRuleDescription: 'Êtes-vous sûr de vouloir supprimer la règle %{ruleName}?',
      removeRuleTitle: 'Suppression de la règle',
      selectIOModuleSectionDescription:
        'Choisissez le module IO (sortie 1) à DÉVERROUILLER ou à VERROUILLER à une heure définie:\n',
      externalAccessControlAlertDescription:
        "Cette règle ne doit PAS être utilisée si le module IO est relié à un système de contrôle d'accès externe.\n\nLa règle ne fonctionne que si le périphérique est raccordé à une gâche électrique.\n\nVeuillez noter que cette règle automatique suppose que la passerelle est en contact avec le périphérique au moment où la règle doit s'exécuter.\nIl vous incombe de vous en assurer.",
      externalAccessControlAlertTitle: 'Avertissement',
      autolockSectionTitle: 'Verrouillage auto',
      autolockStatusLabel: 'Configurer une impulsion',
      autolockValueLabel: 'Durée ON',
      setOnTimeItemLabel: 'Définir la durée ON',
      lock: 'Verrouiller',
      unlock: 'Déverrouiller',
      open: {
        selectIOModuleSectionDescription: 'Choisissez le module IO (sortie 1) à DÉVERROUILLER à une heure définie:',
      },
      close: {
        selectIOModuleSectionDescription: 'Choisissez le module IO (sortie 1) à VERROUILLER à une heure définie:',
      },
      autoLockSectionDescription: {
        open: "Vous avez choisi de DÉVERROUILLER «%{name}» à une heure définie.\n\nLe verrouillage automatique sera désactivé afin que le périphérique reste déverrouillé.\nCréez également une règle pour verrouiller le périphérique à une heure définie, afin qu'il ne reste pas déverrouillé.\n\n",
        close:
          'Vous avez choisi de VERROUILLER «%{name}» à une heure définie.\n\nPour activer en même temps le verrouillage automatique, «Configurer une impulsion» doit être activé. Choisissez la durée ci-dessous.',
      },
    },
    deviceTimeProgram: {
      ruleNameInputLabel: 'Nom de la règle',
      defaultRuleName: 'Programmation: allumer/éteindre',
      timeSettingsSectionDescription:
        "Choisissez l'heure et les jours où les périphériques doivent être allumés ou éteints:",
      timeItemLabel: 'Heure',
      selectDevicesSectionDescription: 'Choisissez les périphériques à ALLUMER ou à ÉTEINDRE à une heure définie:',
      devicesSectionTitle: 'Périphériques',
      timeSettingsSectionTitle: 'Horaires',
      removeRuleTitle: 'Suppression de la règle',
      removeRuleDescription: 'Êtes-vous sûr de vouloir supprimer la règle %{ruleName}?',
      editRuleScreenTitle: 'Modifier %{ruleName}',
    },
    common: {
      timeItemLabel: 'Heure',
      timezoneLabel: 'Fuseau horaire',
    },
    calendar: {
      screenTitle: 'Vue calendrier',
      emptyListPlaceholder: 'Aucune règle le jour sélectionné',
    },
    temperature: {
      defaultRuleName: 'Réguler la température',
      selectSensorDeviceDescription: 'Choisissez le périphérique qui doit mesurer la température:',
      selectControllerDeviceDescription: "Choisissez la prise connectée reliée à l'appareil de chauffage:",
      ruleNameInputLabel: 'Nom de la règle',
      temperatureSectionDescription: "Choisissez la température à laquelle l'appareil de chauffage doit s'éteindre:",
      temperatureItemLabel: 'Température',
      ruleStatusSectionTitle: 'Statut',
      ruleStatusItemLabel: 'Règle activée',
      devicesSectionTitle: 'Périphériques',
      temperatureSensorItemLabel: 'Capteur température',
      controllingDeviceItemLabel: 'Commandé par',
      editRuleScreenTitle: 'Modifier %{ruleName}',
      saveEnergyTemperatureItemLabel: 'Température économique',
      temperatureModeItemLabel: "Mode économie d'énergie",
      temperatureSectionTitle: 'Température',
    },
  },
  bottomSheet: {
    editRule: 'Modifier la règle',
    delete: 'Supprimer',
    cancel: 'Annuler',
    editGroup: 'Modifier le groupe',
    deleteGroup: 'Supprimer le groupe',
    deleteRule: 'Supprimer la règle',
    deleteScene: 'Supprimer la scène',
    editScene: 'Modifier la scène',
  },
  editRule: {
    ruleType: {
      header: 'Type de règle',
      title: 'Choisir le type de règle',
      textFieldLabel: 'Type de règle',
    },
    chooseTemp: {
      header: 'Température',
      description: 'Choisissez la température de cette règle.',
    },
    chooseActionDevice: {
      description: 'Choisissez le périphérique que cette règle doit commander.',
      header: 'Périphérique',
    },
    noActionDevices: "Aucun périphérique d'action disponible.",
    noTemperatureDevices: 'Aucun capteur de température disponible.',
  },
  addRuleStack: {
    cancelAlertTitle: "Annuler l'ajout de la règle",
    cancelAlertMessage: "Êtes-vous sûr de vouloir annuler l'ajout de la règle?",
    headerTitle: 'Ajouter une règle',
  },
  editRuleStack: {
    headerTitle: 'Modifier la règle',
  },
  desiredTemperatureSettings: {
    ruleType: {
      header: 'Type de règle',
      textFieldLabel: 'Type de règle',
      ruleNameTextFieldLabel: 'Nom de la règle',
    },
    desiredTemperature: {
      header: 'Température souhaitée',
      description: 'Choisissez la température que vous souhaitez dans la pièce.',
    },
    temperatureControllingDevice: {
      header: 'Périphérique de commande',
      description: 'Choisissez le périphérique qui doit réguler la température.',
    },
    coolingDeviceLabel: 'Appareil de refroidissement',
    heatingDeviceLabel: 'Appareil de chauffage',
    ruleName: {
      header: 'Nom de la règle',
      description: 'Donnez à la règle un nom facile à reconnaître.',
    },
  },
  actionTemperatureSettings: {
    ruleType: {
      header: 'Type de règle',
      textFieldLabel: 'Type de règle',
    },
    desiredTemperature: {
      header: 'Température souhaitée',
      description: 'Choisissez la température que vous souhaitez dans la pièce.',
    },
    quickCooling: 'Refroidissement rapide',
    energySavingMode: "Mode économie d'énergie",
    sectionDescription: 'Choisissez comment la température doit être régulée.',
    energySavingModeDescription: "Maintient une température plus basse pour économiser l'énergie.",
    quickCoolingDescription: 'Abaisse la température le plus rapidement possible.',
    regularMode: 'Mode normal',
    comfortMode: 'Mode confort',
  },
  levelSlider: {
    temperatureLabel: 'Température',
  },
  ruleSettings: {
    generalSettings: {
      ruleName: 'Nom de la règle',
      deleteRule: 'Supprimer la règle',
      removeRuleTitle: 'Suppression de la règle',
      removeRuleDescription: 'Êtes-vous sûr de vouloir supprimer cette règle?',
    },
    advancedSettings: {
      sectionHeader: 'Paramètres avancés',
      sectionDescription: 'Choisissez comment la température doit être régulée.',
      levelSliderLabel: 'Température',
      energySavingMode: "Mode économie d'énergie",
      energySavingModeDescription: "Maintient une température plus basse pour économiser l'énergie.",
      quickCooling: 'Refroidissement rapide',
      quickCoolingDescription: 'Abaisse la température le plus rapidement possible.',
    },
  },
  groupConfiguration: {
    addGroup: {
      headerTitle: 'Ajouter un groupe',
      cancelAlertTitle: "Annuler l'ajout du groupe",
      cancelAlertMessage: "Êtes-vous sûr de vouloir annuler l'ajout du groupe?",
    },
    editGroup: {
      headerTitle: 'Modifier le groupe',
      changeScopeTitle: 'Modification du groupe',
      changeScopeMessage:
        "Vous allez modifier la composition du groupe %{name}. Si des scènes lui sont attribuées, n'oubliez pas de les mettre à jour ensuite.",
    },
    groupNameTextFieldLabel: 'Nom du groupe',
    informationText: 'La modification du groupe peut avoir une incidence sur les scènes qui lui sont déjà attribuées.',
    selectedDevicesLabel: 'Périphériques sélectionnés',
    noComponentsAvailable: 'Aucun périphérique disponible',
  },
  sceneConfiguration: {
    addScene: {
      headerTitle: 'Ajouter une scène',
      cancelConfirmationTitle: "Annuler l'ajout de la scène",
      cancelConfirmationMessage: "Êtes-vous sûr de vouloir annuler l'ajout de la scène?",
    },
    editScene: {
      headerTitle: 'Modifier la scène',
    },
    sceneNameTextFieldLabel: 'Nom de la scène',
    restoreSceneButtonLabel: 'Lancer la scène',
    groupsSectionTitle: 'Groupes',
    globalSettingsLabel: 'Paramètres communs',
    deviceItemGroupsNumberInfo: '%{numberOfGroups} groupes',
    deviceItemStatusLabel: 'Statut',
    deviceItemBrightnessLabel: 'Variateur - valeur',
    deviceItemTemperatureLabel: 'Température',
    deviceItemHueLabel: 'Couleur',
    setValueButtonLabel: 'Définir la valeur',
    addGroupListItemLabel: 'Ajouter un groupe',
    restoreToEditDialogTitle: 'Lancer la scène pour la modifier',
    restoreToEditDialogDescription: "La scène doit être lancée avant d'être modifiée.",
  },
  groupTab: {
    listActionButton: {
      onLabel: 'ON',
      offLabel: 'OFF',
    },
  },
  groupSettings: {
    headerTitle: 'Paramètres du groupe',
    levelSliderLabel: 'Niveau',
    temperatureSliderLabel: 'Température',
    hueSliderLabel: 'Teinte',
    onButtonLabel: 'ON',
    offButtonLabel: 'OFF',
    detailsInfoHeader: {
      secondaryText: '(%{devicesCount}) périphériques',
      numberOfDevicesLabel: '(%{number}) périphériques',
    },
  },
  deviceStatusSwitch: {
    onLabel: 'ON',
    offLabel: 'OFF',
  },
  tab: {
    predefinedRulesDescription:
      'Utilisez des règles prédéfinies pour configurer différentes actions intelligentes à votre emplacement.',
  },
  predefinedRules: {
    screenTitle: 'Règles prédéfinies',
    alarmOn: "Programmation: armer l'alarme",
    alarmOff: "Programmation: désarmer l'alarme",
    devices: 'Programmation: allumer/éteindre',
    ioModule: 'Programmation du module IO (sortie 1)',
    doorLock: 'Programmation des serrures',
    heatingRule: 'Règle de chauffage',
    availableTemplatesSectionTitle: 'Modèles disponibles',
    otherPredefinedRulesSectionTitle: 'Autres règles prédéfinies',
    otherPredefinedRulesSectionDescription: "Vous n'avez pas les périphériques requis pour ces règles",
    temperature: 'Réguler la température',
  },
  ruleEngine: {
    calendarView: {
      screenTitle: 'Vue calendrier',
    },
  },
};
