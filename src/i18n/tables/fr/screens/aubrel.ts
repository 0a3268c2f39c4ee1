/*
 * Holds the French wording for Aubrel: switching the service on, setting up temperature, movement,
 * bathroom and room occupancy rules, and following up the alerts they raise. It is a tree of plain
 * strings without logic, so a screen picks its text by key path. Marks such as %{name} are left
 * for the caller to fill; their names must stay as spelled, though the French around them may be
 * reordered. The long service description is stored twice, in enableService and infoPage, so an
 * edit to one has to be repeated in the other.
 */
import type { aubrel as english } from '../../en/screens/aubrel';
import type { Some } from '../../types';

/**
 * Units are part of some sentences. For 90 minutes without movement, alarmMovementMinutesDetails
 * gives "90 minutes", while alarmMovementDetails would turn the same number into 90 hours.
 * roomOccupancyTime has no unit after it, so its value must bring one, as in "45 min". With limits
 * 18 and 25 and a reading of 27, alarmTemperatureDetails shows (18-25℃) and 27℃. Lowercase 'vous'
 * in eventList fits inside a sentence, whereas 'Vous' in confirmationData stands alone.
 * temperature.screenTitle is an object with edit and add, unlike the string titles elsewhere. The
 * <link> pair in checkboxLabel must keep both tags.
 */
export const aubrel: Some<typeof english> = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Services',
    otherSettingsSectionTitle: 'Autres paramètres',
    servicesSectionDescription:
      'Vous pouvez configurer un ensemble de services Aubrel qui vous permettent de veiller sur vos proches à cet emplacement.',
    disableServiceButtonLabel: 'Désactiver le service',
    alarmsSectionTitle: 'Journal des alertes',
    alarmsLabel: 'Alertes',
    userSectionTitle: "Informations sur l'utilisateur",
    userNameItemLabel: 'Nom',
    userPhoneItemLabel: 'Téléphone',
    alarmsSectionDescription:
      "Toutes les alertes doivent être confirmées par un utilisateur.\nAucune nouvelle alerte pour le même service (règle) n'est déclenchée tant qu'une alerte est active.",
    serviceActivityLabel: "Journal d'activité du service",
    services: {
      lackOfMovement: 'Absence de mouvement',
      roomOccupancy: 'Temps de présence dans la pièce',
      roomTemperature: 'Température de la pièce',
    },
    otherSettings: {
      relatives: 'Proches',
      messages: 'Messages',
    },
  },
  enableService: {
    screenTitle: 'Aubrel',
    enableServiceButtonLabel: 'Activer le service',
    description:
      "Aubrel aide les personnes à vivre plus longtemps chez elles en toute sécurité.\n\nVous définissez des règles pour les mouvements, le temps passé dans une pièce et la température des pièces. Si quelque chose sort de l'ordinaire, les proches sont avertis dans l'application.\n\nLes détecteurs de sécurité du logement peuvent aussi signaler un incendie ou une fuite d'eau.\n\nAvec une serrure numérique, les soins à domicile et d'autres prestataires peuvent entrer sans clé.",
    checkboxLabel: "J'accepte <link>les conditions du service</link>",
    phone: 'Téléphone',
    phonePrefix: 'Indicatif',
    userName: "Nom de l'utilisateur",
    userNameSectionTitle: "Nom de l'utilisateur",
    subscriptionDetails: {
      monthlySubscription: 'Abonnement mensuel',
      taxIncluded: 'TVA incluse',
    },
  },
  temperature: {
    overview: {
      screenTitle: 'Température',
      alertsSectionTitle: 'Alertes',
      addAlertItemLabel: 'Ajouter une nouvelle alerte',
      description: "Recevez une alerte lorsque la température d'une pièce est trop basse ou trop élevée.",
    },
    settingUpSectionTitle: "Configuration de l'alerte de température",
    settingUpSectionDescription:
      "Donnez un nom à l'alerte et définissez une limite inférieure, une limite supérieure ou les deux.",
    dateSelectionSectionDescription: "Choisissez les jours où la règle doit s'appliquer:",
    temperatureAlertSectionDescription: 'Définissez les limites de température qui doivent déclencher une alerte:',
    addTemperatureAlertItem: 'Ajouter une alerte de température',
    alertNameInputPlaceholder: "Nom de l'alerte",
    lowerLimitSectionTitle: 'Limite inférieure',
    upperLimitSectionTitle: 'Limite supérieure',
    upperLimitItemLabel: 'Limite supérieure',
    lowerLimitItemLabel: 'Limite inférieure',
    enableItemLabel: 'Activé',
    addRoomsSectionTitle: 'Choisir les capteurs de température',
    upperLimitValueItemLabel: 'Valeur de la température',
    lowerLimitValueItemLabel: 'Valeur de la température',
    addRoomsSectionDescription: 'Les périphériques hors ligne ne peuvent pas être modifiés',
    screenTitle: {
      edit: "Modifier l'alerte de température",
      add: 'Ajouter une alerte de température',
    },
    editService: {
      screenTitle: "Modifier l'alerte de température",
      timeSettingSectionTitle: 'Paramètres horaires',
      temperatureAlertsSectionTitle: 'Alertes de température',
      addTemperatureAlertItem: 'Ajouter une alerte de température',
    },
    deleteLastRangeAlert: {
      title: 'Supprimer la règle de température',
      message:
        'Si vous supprimez la dernière alerte de température, la règle de température sera automatiquement supprimée. Voulez-vous continuer et supprimer la règle de température?',
    },
  },
  movement: {
    days: {
      screenTitle: "Alerte d'absence de mouvement",
      settingUpSectionTitle: "Configuration de l'alerte d'absence de mouvement",
      settingUpSectionDescription:
        "Recevez une alerte lorsqu'aucun mouvement n'a été détecté dans le logement depuis un certain temps. Commencez par donner un nom à l'alerte.",
      dateSelectionSectionDescription: "Choisissez les jours où la règle doit s'appliquer:",
      alertNameInputPlaceholder: "Nom de l'alerte",
    },
    time: {
      screenTitle: "Alerte d'absence de mouvement",
      timeSettingsSectionTitle: 'Paramètres horaires',
      timeSettingsSectionDescription:
        "La nuit, il est normal qu'il y ait peu ou pas de mouvement. Définissez ici la période pendant laquelle vous ne recevez pas d'alerte.",
      notificationSettingsSectionDescription:
        'Choisissez la durée sans mouvement après laquelle une notification est envoyée.',
      notificationSettingsSectionTitle: 'Paramètres des notifications',
      bedTimeItemLabel: 'Heure du coucher',
      wakeTimeItemLabel: 'Heure du réveil',
      lackOfMovementPeriodItemLabel: 'Durée sans mouvement',
    },
    rooms: {
      screenTitle: "Alerte d'absence de mouvement",
      monitoringSectionTitle: 'Quelles pièces doivent être surveillées?',
      monitoringSectionDescription:
        'Choisissez les périphériques qui doivent surveiller les mouvements. Un périphérique doit être en ligne pour être ajouté.',
    },
    editRule: {
      screenTitle: "Modifier l'alerte",
      timeSettingsSectionTitle: 'Paramètres horaires',
      notificationSettingsSectionTitle: 'Paramètres des notifications',
      bedTimeItemLabel: 'Heure du coucher',
      wakeTimeItemLabel: 'Heure du réveil',
      lackOfMovementPeriodItemLabel: 'Durée sans mouvement',
      monitoringSectionTitle: 'Quelles pièces doivent être surveillées?',
      alertNameInputPlaceholder: "Nom de l'alerte",
    },
    screenTitle: 'Absence de mouvement',
    overview: {
      description:
        "Les alertes d'absence de mouvement vous préviennent lorsque l'utilisateur n'a pas bougé pendant une durée définie dans la zone choisie du logement.",
      alertsSectionTitle: 'Alertes',
      screenTitle: 'Absence de mouvement',
      addAlertItemLabel: 'Ajouter une nouvelle alerte',
    },
  },
  bathroomTime: {
    screenTitle: 'Temps dans la salle de bain',
    settingUpSectionTitle: "Configuration de l'alerte de temps dans la salle de bain",
    settingUpSectionDescription:
      "Recevez une alerte lorsque quelqu'un reste dans la salle de bain plus longtemps que d'habitude.",
    dateSelectionSectionDescription: "Choisissez les jours où la règle doit s'appliquer:",
    timeInRoomSectionDescription:
      "Choisissez combien de temps une personne peut rester dans la salle de bain avant qu'une notification soit envoyée.",
    timeInRoomItemLabel: 'Temps dans la salle de bain',
    monitoringSectionTitle: 'Quelles pièces doivent être surveillées?',
    monitoringSectionDescription: 'Choisissez les périphériques qui doivent surveiller les mouvements.',
    editService: {
      monitoringSectionTitle: 'Quelles pièces doivent être surveillées?',
      timeSettingSectionTitle: 'Paramètres horaires',
      timeInRoomItemLabel: 'Temps dans la salle de bain',
      screenTitle: "Modifier l'alerte",
    },
  },
  deleteRuleAlertTitle: 'Suppression de la règle',
  deleteRuleAlertDescription: 'Êtes-vous sûr de vouloir supprimer la règle: %{name}?',
  alarms: {
    detailsHeader: "Détails de l'alerte",
    noAlarms: 'Aucune alerte',
    showOnlyUnresolvedSwitchLabel: 'Afficher uniquement les alertes actives',
    detailsButtonLabel: 'Détails',
    resolveButtonLabel: 'Confirmer',
    minutes: '%{value} minutes',
    hours: '%{value} heures',
    active: 'Actives',
    resolved: 'Confirmées',
    screenTitle: 'Alertes Aubrel',
    eventList: {
      resolvedBy: 'Confirmée par %{resolvedBy}, %{resolvedAt}',
      resolvedByYou: 'Confirmée par vous',
      markAsResolved: 'Confirmer',
      alarmTemperatureDetails:
        'La température a dépassé les limites définies (%{minTemperature}-%{maxTemperature}℃) et a atteint %{temperatureReached}℃',
      alarmRoomOccupancyDetails:
        "La personne n'a pas quitté la pièce dans le délai défini de %{roomOccupancyTime}.\nDernier mouvement enregistré %{lastMovement}.",
      alarmMovementDetails:
        'Aucun mouvement détecté depuis %{noMovementPeriod} heures.\nDernier mouvement enregistré %{lastMovement}.',
      alarmReachedLowerTemperatureDetails:
        'La température a atteint la limite inférieure définie de %{minTemperature}℃',
      alarmExceedLowerTemperatureDetails:
        'La température est passée sous la limite inférieure définie (%{minTemperature}℃) et a atteint %{temperatureReached}℃',
      alarmExceedUpperTemperatureDetails:
        'La température a dépassé la limite supérieure définie (%{maxTemperature}℃) et a atteint %{temperatureReached}℃',
      alarmReachedUpperTemperatureDetails:
        'La température a atteint la limite supérieure définie de %{maxTemperature}℃',
      alarmReachedTemperatureDetails:
        'La température a atteint les limites définies (%{minTemperature}-%{maxTemperature}℃), soit %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'Aucun mouvement détecté depuis %{noMovementPeriod} minutes.\nDernier mouvement enregistré %{lastMovement}.',
      alertType: "Type d'alerte: %{type}",
      userName: "Nom de l'utilisateur: %{userName}",
      address: 'Adresse: %{address}',
      confirmedByYou: 'vous',
    },
    type: {
      movement: "Alerte d'absence de mouvement",
      temperature: 'Alerte de température',
      roomOccupancy: 'Alerte de présence dans la pièce',
    },
    timePeriod: {
      hours: '%{value} h',
      minutes: '%{value} min',
    },
  },
  noDevicesAssignedToRoomsAlert: {
    title: 'Attribuer les périphériques aux pièces',
    description: 'Des détecteurs de mouvement doivent être attribués à une pièce pour utiliser cette règle.',
  },
  roomOccupancy: {
    overview: {
      screenTitle: 'Temps de présence dans la pièce',
      description: "Recevez une alerte lorsque quelqu'un reste dans une pièce plus longtemps que la durée définie.",
      alertsSectionTitle: 'Alertes',
      addAlertItemLabel: 'Ajouter une nouvelle alerte',
    },
    setup: {
      screenTitle: 'Alerte de présence dans la pièce',
      settingUpSectionTitle: "Configuration de l'alerte de présence dans la pièce",
      settingUpSectionDescription: "Donnez un nom à l'alerte et choisissez la pièce à surveiller.",
      alertNameInputPlaceholder: "Nom de l'alerte",
      roomItemLabel: 'Pièce',
      timeInRoomItemLabel: 'Temps de présence dans la pièce',
      timeInRoomSectionDescription:
        "Définissez le délai avant l'envoi d'une notification lorsqu'une personne ne quitte pas la pièce. Le système remet le temps à zéro après chaque mouvement.",
    },
    roomSelection: {
      screenTitle: 'Choisir la pièce',
    },
    insideDevices: {
      devicesSectionTitle: 'Quels périphériques doivent surveiller les mouvements dans la pièce?',
      devicesSectionDescription:
        'Choisissez le ou les périphériques chargés de surveiller les mouvements dans la pièce. Au moins un détecteur est requis.',
    },
    outsideDevices: {
      devicesSectionDescription:
        "Choisissez les périphériques qui doivent surveiller les mouvements en dehors de la pièce. Dès que la personne entre dans la pièce, leurs mouvements sont suivis pour vérifier si elle l'a quittée. Au moins un détecteur est requis.",
      devicesSectionTitle: 'Quels périphériques en dehors de la pièce doivent participer à la surveillance?',
      noDevicesAlertDescription:
        "Cette règle nécessite des périphériques en dehors de la pièce que vous souhaitez surveiller.\nAucun périphérique n'est actuellement installé dans d'autres pièces, cette règle ne peut donc pas être créée.",
      noDevicesAlertTitle: 'Aucun périphérique extérieur à la pièce',
    },
    editRule: {
      screenTitle: "Modifier l'alerte",
      alertNameInputPlaceholder: "Nom de l'alerte",
      timeSettingSectionTitle: 'Temps de présence dans une pièce',
      timeInRoomItemLabel: 'Temps dans la pièce',
      insideDevicesSectionTitle: 'Détecteurs de mouvement dans la pièce',
      insideDevicesItemLabel: 'Gérer les périphériques',
      outsideDevicesItemLabel: 'Gérer les périphériques',
      outsideDevicesSectionTitle: 'Détecteurs de mouvement hors de la pièce',
    },
  },
  alarm: {
    information: {
      title: "Informations sur l'alerte",
      status: 'Statut',
      alarmTriggered: 'Alarme déclenchée',
      user: 'Utilisateur',
      address: 'Adresse',
      unresolved: 'Non confirmée',
    },
    unresolved: {
      callUser: "Appeler l'utilisateur",
      confirmAlarm: {
        title: "Confirmer l'alarme",
        label: 'Action',
        commentPlaceholder: 'Commentaire',
        action: {
          allOk: 'Tout va bien',
          calledEmergencyService: "Services d'urgence appelés",
          noContactWithUser: 'Utilisateur injoignable',
        },
      },
    },
    resolved: {
      confirmationData: {
        title: 'Confirmation',
        resolvedBy: 'Confirmée par',
        comment: 'Commentaire',
        resolvedAt: 'Date de confirmation',
        confirmedByYou: 'Vous',
        action: {
          label: 'Action',
          allOk: 'Tout va bien',
          calledEmergencyService: "Services d'urgence appelés",
          noContactWithUser: 'Utilisateur injoignable',
        },
      },
    },
  },
  infoPage: {
    screenTitle: 'Aubrel',
    description:
      "Aubrel aide les personnes à vivre plus longtemps chez elles en toute sécurité.\n\nVous définissez des règles pour les mouvements, le temps passé dans une pièce et la température des pièces. Si quelque chose sort de l'ordinaire, les proches sont avertis dans l'application.\n\nLes détecteurs de sécurité du logement peuvent aussi signaler un incendie ou une fuite d'eau.\n\nAvec une serrure numérique, les soins à domicile et d'autres prestataires peuvent entrer sans clé.",
  },
  activityLog: {
    eventTitle: {
      activated: 'Aubrel activé',
      deactivated: 'Aubrel désactivé',
    },
    screenTitle: "Journal d'activité",
    noActivityPlaceholder: 'Aucune activité disponible',
  },
};
