import type { deviceDetails as english } from '../../en/screens/deviceDetails';
import type { Some } from '../../types';

export const deviceDetails: Some<typeof english> = {
  eventsHistory: 'Historique des événements',
  currentEnergyConsumption: 'Consommation actuelle',
  averageConsumptionDay: 'Consommation moyenne sur 1 jour',
  averageConsumptionWeek: 'Consommation moyenne sur 1 semaine',
  temperature: 'Température',
  humidity: 'Humidité',
  batteryStatus: {
    '0': 'Etat de la batterie',
    ok: 'OK',
    low: 'Faible',
    defect: 'Défectueuse',
    unknown: 'Inconnu',
  },
  batteryLow: 'Batterie faible',
  batteryUnknown: 'Etat de la batterie inconnu',
  batteryOk: 'Batterie OK',
  demand: 'Consommation',
  status: 'Statut',
  consumption: 'Consommation totale',
  battery: 'Batterie',
  acMains: 'Secteur',
  currentState: 'Etat actuel',
  last24HoursOfPowerConsumption: 'Consommation des dernières 24 heures',
  doorLock: {
    accessManagement: {
      screenTitle: 'Gestion des accès',
      doorCodeSectionTitle: 'Code de porte',
      createDoorCode: 'Créer un code de porte',
      editDoorCode: 'Modifier le code de porte',
      deleteDoorCode: 'Supprimer le code de porte',
      keyTagSectionTitle: 'Badge',
      createKeyTag: 'Ajouter un badge',
      deleteKeyTag: 'Supprimer le badge',
      manageUserAccessScreenTitle: "Gérer l'accès",
      deleteKeyTagConfirmationAlert: {
        title: 'Supprimer le badge',
        message: 'Êtes-vous sûr de vouloir supprimer ce badge?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: 'Êtes-vous sûr de vouloir supprimer ce code de porte?',
        title: 'Supprimer le code de porte',
      },
      doorCodeLabel: 'Code de porte',
      confirmDoorCodeLabel: 'Confirmer le code de porte',
      sendEmailInvitationLabel: 'Envoyer une invitation par e-mail',
      emailInvitationDoorCodeDescription:
        "Un e-mail d'information sera envoyé à l'utilisateur ayant reçu un accès à la serrure.",
      emailInvitationKeyTagDescription: "L'utilisateur recevra un e-mail d'information sur l'accès à la serrure.",
      keyTagLabel: 'Badge',
      keyTagScanner: {
        keyTagAddedMessage: 'Le badge a été ajouté.',
        scanning: 'Lecture en cours...',
        keyTagAddedTitle: 'Terminé',
        scanningInstruction: 'Approchez votre badge de la serrure.',
        scanningTitle: 'Lecture en cours...',
        startScanningTitle: 'Ajouter un badge',
        startScanningMessage: 'Appuyez sur le bouton ci-dessous pour commencer la lecture.',
      },
      doorCodeCreated: 'Le code de porte a été créé.',
      doorCodeUpdated: 'Le code de porte a été modifié.',
      doorCodeDeleted: 'Le code de porte a été supprimé.',
      keyTagDeleted: 'Le badge a été supprimé.',
      accessDisarmsSectionTitle: "Système d'alarme",
      accessDisarmsLocationSwitch: "L'accès désarme l'alarme",
      changesSavedSuccessMessage: 'Les modifications ont été enregistrées.',
      sectionInfoTitle: "L'accès désarme l'alarme",
      sectionInfoDescription:
        "Cette fonction désarme l'alarme, quel que soit le mode armé, lorsque l'utilisateur utilise son accès de porte.\nL'utilisateur enregistré avec cet accès de porte doit également disposer d'un code PIN d'alarme valide dans le même emplacement. Si le code PIN d'alarme n'est pas valide, l'alarme armée ne sera pas désarmée.\n",
      appUsersTabTitle: 'Utilisateurs',
      guestsTabTitle: 'Invités',
      accessDisarmsLocationNoAlarmPinInfo:
        "La fonction ne peut pas être activée, car le code PIN d'alarme de cet utilisateur n'est pas enregistré.",
      fingerprintSectionTitle: 'Empreinte digitale',
      fingerprintDeleted: "L'empreinte digitale a été supprimée.",
      fingerprintLabel: 'Empreinte digitale',
      createFingerprint: 'Ajouter une empreinte digitale',
      serviceUnavailableAlert: {
        title: 'Non disponible',
        message: 'Ce service sera bientôt disponible.',
      },
      cannotAssignTemporaryAccess:
        'Les deux premiers codes créés deviennent les codes maîtres de la serrure et ne peuvent pas être supprimés. Veuillez créer un code de porte pour un administrateur/propriétaire avant de créer des utilisateurs invités.',
      accessDisarmsLocationNoDoorAccessInfo:
        "La fonction ne peut pas être activée, car l'utilisateur n'a pas créé d'accès de porte.",
      fingerprintScanner: {
        startScanningTitle: 'Ajouter une empreinte digitale',
        startScanningMessage: 'Appuyez sur le bouton ci-dessous pour commencer la lecture.',
        scanningTitle: 'Lecture en cours...',
        scanningInstruction:
          "Placez votre doigt sur le lecteur.\n\nLorsque la serrure émet un bip, retirez votre doigt et replacez-le sur le lecteur. Lorsque la serrure émet un nouveau bip, retirez votre doigt et replacez-le encore une fois.\n\nVous entendrez alors un long bip indiquant que l'empreinte digitale a été acceptée.",
        fingerprintAddedMessage: "L'empreinte digitale a été ajoutée.",
        fingerprintAddedTitle: 'Terminé',
      },
      deleteFingerprintConfirmationAlert: {
        title: "Supprimer l'empreinte digitale",
        message: 'Êtes-vous sûr de vouloir supprimer cette empreinte digitale?',
      },
      deleteFingerprint: "Supprimer l'empreinte digitale",
      deleteCommandConfirmationAlert: {
        message: 'Êtes-vous sûr de vouloir supprimer cette commande?',
        title: 'Supprimer la commande',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: 'Êtes-vous sûr de vouloir supprimer ce mot de passe à usage unique?',
        title: 'Supprimer le mot de passe à usage unique',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: 'Êtes-vous sûr de vouloir supprimer cette clé numérique?',
        title: 'Supprimer la clé numérique',
      },
      appUsersList: {
        emptyListPlaceholder: "Il n'y a aucun utilisateur de l'application dans cet emplacement.",
      },
      emailFieldLabel: 'E-mail',
      guestUserEmailDescription:
        "L'utilisateur invité recevra un e-mail indiquant l'adresse, le nom du périphérique, le code de porte et la période de validité.",
    },
    settings: {
      doorLockSettingsSectionTitle: 'Paramètres de la serrure',
      partOfAlarmSystemOptionLabel: "Fait partie du système d'alarme",
      volume: {
        label: 'Volume',
        low: 'Faible',
        silent: 'Silencieux',
        high: 'Elevé',
        normal: 'Normal',
      },
      languageOptionLabel: 'Langue',
      autoLockTypeSectionTitle: 'Verrouillage automatique',
      autoLockWhenDoorClosedOptionLabel: 'Verrouillage auto',
      autoLockTimeSetting1Label: 'Verrouillage auto temporisé (1)',
      autoLockTimeSetting2Label: 'Verrouillage auto temporisé (2)',
      autoLockOnTimeSectionTitle: 'Verrouillage auto temporisé',
      unlockFromAppRequirementsSectionTitle: "Déverrouillage depuis l'application",
      doorCodeRequiredSettingLabel: 'Exiger le code de porte',
      autoLockTimeSetting3Label: 'Verrouillage auto temporisé (3)',
      autoLockTimeNotSetPlaceholder: 'Non défini',
      advancedSettingsPlaceholder: 'Ces fonctions seront bientôt disponibles.',
      timeoutErrorMessage:
        'Les paramètres de la serrure ne sont pas disponibles pour le moment. Veuillez réessayer plus tard.',
      hingeDirection: {
        label: 'Sens des charnières',
        left: 'Gauche',
        right: 'Droite',
        screenTitle: 'Sens des charnières',
        confirmationDialog: {
          title: 'Modifier le sens des charnières',
          message: 'Le sens des charnières est détecté automatiquement. Êtes-vous sûr de vouloir le modifier?',
        },
        currentlySetDirectionDescription: 'Les charnières de la porte se trouvent de ce côté:',
        viewPointInfo: "Vu de l'extérieur.",
        switchLabel: {
          left: 'Gauche',
          right: 'Droite',
        },
      },
      masterCodeSectionTitle: 'Code maître',
      showMasterCodeLabel: 'Afficher le code maître',
      masterCodeCanUnlockDoorLabel: 'Le code maître déverrouille la porte',
      autoLockAwayModeOptionLabel: 'Mode Absent',
      relockTypeSectionTitle: 'Reverrouillage',
      relockOptionLabel: 'Reverrouillage auto',
      rulesSectionTitle: 'Règles de la serrure',
      addRuleItemLabel: 'Ajouter une règle de serrure',
      masterPinSettingLabel: 'Le code maître déverrouille la porte',
      masterPinSectionTitle: 'Code maître',
    },
    showMoreEventsButtonLabel: 'Afficher plus',
    accessActivity: {
      screenTitle: 'Activité des accès',
      apartmentBuildingMemberDisplayName: 'Résident',
    },
    enterDoorCodeDialogTitle: 'Entrez votre code de porte',
    secureLock: {
      leftSideText: 'Mode',
      rightSideText: 'sécurisé',
    },
  },
  lastEventsSectionTitle: 'Derniers événements',
  deviceSettingsScreenTitle: 'Paramètres du périphérique',
  advancedSettingsTabTitle: 'Avancé',
  generalSettingsTabTitle: 'Général',
  dimmer: 'Variateur',
  colorTemperature: 'Température de couleur',
  reactions: {
    title: "Réactions d'alarme",
    awayArm: 'Absent',
    nightArm: 'Nuit',
    exitOrEntryLabel: 'Entrée/Sortie',
    followerLabel: 'Passage',
    normalLabel: 'Normal',
    partlyArm: 'Partiel',
    informationDialog: {
      exitEntryLabel: 'Entrée/Sortie',
      exitEntryDescription:
        "Accorde un délai d'entrée lorsque la zone est déclenchée et que le système est armé en mode Absent, Nuit ou Partiel. Le délai de sortie commence dès que le système est armé, quel que soit le mode choisi.",
      followerLabel: 'Passage',
      followerDescription:
        "Déclenche une alarme retardée si une zone d'entrée/sortie est déclenchée en premier. Sinon, l'alarme est immédiate. Les zones de passage sont automatiquement ignorées lorsqu'une zone d'entrée/sortie est déclenchée en premier. Attribuez ce type aux zones que l'on traverse pour entrer ou sortir (vers ou depuis le clavier), comme un vestibule, un hall ou un couloir.",
      normalLabel: 'Normal',
      normalDescription:
        'Déclenche une alarme immédiate si la zone est déclenchée et que le système est armé en mode Absent, Nuit ou Partiel.',
      title: "Réactions d'alarme",
    },
    mode: {
      screenTitle: "Réaction d'alarme",
      alarmReactionAway: 'Absent',
      alarmReactionNight: 'Nuit',
      alarmReactionStay: 'Partiel',
      normalLabel: 'Normal',
      followerLabel: 'Passage',
      exitOrEntryLabel: 'Entrée/Sortie',
    },
  },
  tempUpdatedLabel: 'Température mise à jour',
  lastActivityLabel: 'Dernière activité',
  lastUpdatedLabel: 'Dernière mise à jour',
  VOCLevel: "Qualité de l'air",
  vocStates: {
    excellent: {
      label: 'Excellente!',
      description: 'Rien à faire',
    },
    good: {
      label: 'Bonne',
      description: "Aérez comme d'habitude",
    },
    poor: {
      label: 'Mauvaise',
      description: 'Aérez bien la pièce',
    },
    veryLow: {
      label: 'Très faible',
      description: "La qualité de l'air est très faible. Aérez la pièce maintenant.",
    },
    hazardous: {
      label: 'Dangereuse',
      description: "L'air est dangereux. Quittez la pièce et aérez-la bien.",
    },
    unknown: 'Inconnu',
    unhealthy: {
      label: 'Malsaine',
      description: 'Aérez vite et quittez la pièce',
    },
    moderate: {
      label: 'Moyenne',
      description: 'Pensez à aérer',
    },
  },
  advancedSirenSettings: {
    title: 'Paramètres de la sirène',
    label: 'Volume',
    lowLabel: 'Faible',
    mediumLabel: 'Moyen',
    highLabel: 'Elevé',
    veryHighLabel: 'Très élevé',
  },
  switch: {
    unknown: 'Inconnu',
  },
  windowSensor: {
    state: {
      unknown: 'Inconnu',
    },
  },
  lastPowerFailureLabel: 'Dernière panne de courant',
  temperatureControl: 'Température cible',
  elko: {
    settings: {
      nightLabel: 'Abaissement nocturne',
      childLockLabel: 'Sécurité enfants',
      frostGuardLabel: 'Protection antigel',
      informationDialog: {
        nightDescription:
          "Consultez les manuels ELKO Super pour savoir comment régler la température d'abaissement après l'activation de cette fonction.\nAvec le programme hebdomadaire, vous pouvez choisir des périodes d'abaissement par intervalles d'au moins 1 heure.\n«Abaissement nocturne» peut aussi être utilisé en journée, avec plusieurs périodes d'abaissement par jour.",
        nightLabel: 'Abaissement nocturne',
        frostGuardDescription:
          'Par défaut, le chauffage démarre si la température descend sous 10 degrés. Vous pouvez modifier ce réglage sur le thermostat.',
        frostGuardLabel: 'Protection antigel',
        childLockLabel: 'Sécurité enfants',
        childLockDescription:
          'Si vous activez cette fonction, vous ne pourrez plus modifier les réglages sur le thermostat.',
      },
    },
  },
  nightLabel: 'Nuit',
  frostGuardLabel: 'Protection antigel',
  childLockLabel: 'Sécurité enfants',
  energySave: "Economie d'énergie",
  quickCooling: 'Refroidissement rapide',
  advancedAirQualitySettings: {
    airQualityAlertSwitchLabel: "Alerte de qualité de l'air",
    frostGuardAlertSwitchLabel: 'Alerte de gel',
    informationDialog: {
      frostGuardLabel: 'Alerte de gel',
      airQualityLabel: "Alerte de qualité de l'air",
      airQualityDescription:
        "Si ce paramètre est activé, une notification est envoyée lorsque la qualité de l'air est faible et qu'il est recommandé d'aérer. Pour plus d'informations, consultez le tableau ci-dessous.",
      frostGuardDescription:
        'Si ce paramètre est activé, une notification est envoyée dès que la température descend sous 5 degrés Celsius.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: 'Reste %{hours} h %{minutes} min',
    autoOffTimeLeftInMinutes: 'Reste %{minutes} min',
  },
  lastAlarmLabel: 'Dernière alarme',
  ioModule: {
    screenTitle: 'Module IO',
    tableRow: {
      input: 'Entrée %{input}',
      open: 'Ouvert',
      closed: 'Fermé',
    },
    usbPowerPresent: 'Alimentation USB connectée',
    output1: 'Sortie 1',
    output2: 'Sortie 2',
    switch: {
      on: 'ON',
      off: 'OFF',
      open: 'Ouvrir',
      close: 'Fermer',
    },
    outputController: {
      stateLabel: 'Etat: %{state}',
      on: 'ON',
      off: 'OFF',
      unlocked: 'Déverrouillé',
      locked: 'Verrouillé',
      open: 'Ouvert',
      close: 'Fermé',
    },
  },
  sabotageLabel: 'Sabotage',
  deviceOffline: {
    title: 'Périphérique hors ligne',
    description:
      '1. Vérifiez que le périphérique est alimenté (secteur ou piles).\n2. Utilisez un amplificateur pour améliorer le signal.\n3. Rapprochez le périphérique de la passerelle.',
    supportPageDescription: "Appuyez sur PLUS DE DÉTAILS pour consulter la page d'assistance.",
    moreDetailsButtonLabel: 'Plus de détails',
    sectionHeader: 'Ce que vous pouvez faire:',
    subtitle: "La passerelle n'a aucun contact avec le périphérique.",
  },
  powerConsumptionChartHeader: 'Consommation électrique',
  consumptionSince: {
    label: 'Consommation depuis %{dateTime}',
    resetConfirmationAlert: {
      message: 'La consommation depuis %{dateTime} sera remise à 0. Êtes-vous sûr de vouloir continuer?',
      title: 'Avertissement',
    },
    resetButtonLabel: 'Réinitialiser',
  },
  energySaveMode: "Mode économie d'énergie",
  initializationModal: {
    title: 'Initialisation en cours',
    status: 'Initialisation',
    description:
      "L'initialisation est en cours. Veuillez attendre qu'elle soit terminée avant d'utiliser le périphérique.",
  },
  keychain: {
    AMSDevice: {
      title: "Point d'accès",
      deviceName: 'Nom du périphérique',
      barrierTypeLabel: 'Type de barrière',
      organizationProfileName: 'Organisation',
      permission: 'Autorisation',
      roomAndFloor: 'Pièce et étage',
      address: 'Adresse',
      lock: 'Verrouiller',
      unlock: 'Déverrouiller',
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        door: 'Porte',
        gate: 'Portail',
        box: 'Boîte',
      },
      floor: 'Etage',
      room: 'Pièce',
    },
  },
  petMotion: {
    petSensitivity: {
      title: 'Sensibilité aux animaux',
      label: 'Niveau de sensibilité',
      informationDialog: {
        title: 'Sensibilité aux animaux',
        description:
          'Ce périphérique a 4 niveaux de sensibilité. Le niveau 1 est le moins sensible et convient aux grands animaux. Le niveau 4 est le plus sensible et convient aux petits animaux.',
      },
    },
    ledIndicators: {
      title: 'Voyants LED',
      activityLed: "LED d'activité",
      faultLed: "LED d'erreur",
    },
  },
  extensionCord: {
    titleOutlet: 'Prises',
    titleOnfOff: 'OFF/ON',
    outletStandard: 'Prise %{outletNumber}',
    outletUsb: 'Prise %{outletNumber} (USB)',
  },
  namronHeatingPanel: 'Panneau chauffant Namron',
  alarmAlert: {
    burglaryAlarm: {
      title: 'Alarme intrusion déclenchée.',
    },
    waterAlarm: {
      title: 'Alarme inondation déclenchée.',
    },
    smokeAlarm: {
      title: 'Alarme fumée déclenchée.',
    },
    sosAlarm: {
      title: 'Alerte SOS déclenchée.',
    },
    powerFailureAlarm: {
      title: 'Panne de courant.',
    },
    noConsumptionAlarm: {
      title: 'Attention! Aucune consommation.',
    },
    abnormalConsumptionAlarm: {
      title: 'Consommation anormale détectée.',
    },
    internalTemperatureAlarm: {
      title: 'Température interne trop élevée.',
    },
    communicationLossAlarm: {
      title: 'Perte de communication.',
    },
  },
  lowBatteryAlert: {
    title: 'Batterie du périphérique faible',
    message: 'Veuillez recharger le périphérique.',
  },
  sabotageAlert: {
    title: 'Sabotage du périphérique',
    message: 'Une alarme sabotage a été déclenchée.',
    instruction:
      '1. Vérifiez si le détecteur a été endommagé\n2. Vérifiez si le couvercle est mal fixé ou a été retiré',
  },
};
