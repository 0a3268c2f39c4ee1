/*
 * Holds the German texts for Aubrel, a service that warns relatives about missing movement, long
 * stays in a room and room temperature. The groups follow the user's path: enabling the service,
 * setting up and editing rules per kind of warning, then reading and confirming the warnings
 * raised. The alarms group serves the list and its event lines, while alarm covers the details and
 * confirmation of one warning. Event texts are templates whose %{...} placeholders are filled with
 * limits, readings, times and names.
 */
import type { aubrel as english } from '../../en/screens/aubrel';
import type { Some } from '../../types';

/**
 * Units are mostly fixed in the event templates, so pass bare numbers: limits 18 and 25 with a
 * reading of 27 give "(18-25℃) überschritten und 27℃ erreicht". alarmMovementDetails says hours
 * and alarmMovementMinutesDetails says minutes for the same noMovementPeriod, so 90 minutes needs
 * the second. roomOccupancyTime has no unit in its template, so its value must bring one, such as
 * "30 min". confirmedByYou is the dative "Ihnen", made to follow "Bestätigt von", while
 * resolvedByYou stands alone. The long description in enableService and infoPage is identical, and
 * the action labels repeat under unresolved and resolved; edit such copies together.
 */
export const aubrel: Some<typeof english> = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Dienste',
    otherSettingsSectionTitle: 'Weitere Einstellungen',
    servicesSectionDescription:
      'Sie können verschiedene Aubrel-Dienste einrichten, um am Standort auf Ihre Angehörigen zu achten.',
    disableServiceButtonLabel: 'Dienst deaktivieren',
    alarmsSectionTitle: 'Warnungsprotokoll',
    alarmsLabel: 'Warnungen',
    userSectionTitle: 'Benutzerinformationen',
    userNameItemLabel: 'Name',
    userPhoneItemLabel: 'Telefonnummer',
    alarmsSectionDescription:
      'Alle Warnungen müssen von einem Benutzer bestätigt werden.\nSolange eine aktive Warnung besteht, werden für denselben Dienst (dieselbe Regel) keine neuen Warnungen ausgelöst.',
    serviceActivityLabel: 'Aktivitätsprotokoll des Dienstes',
    services: {
      lackOfMovement: 'Fehlende Bewegung',
      roomOccupancy: 'Aufenthaltsdauer im Raum',
      roomTemperature: 'Raumtemperatur',
    },
    otherSettings: {
      relatives: 'Angehörige',
      messages: 'Nachrichten',
    },
  },
  enableService: {
    screenTitle: 'Aubrel',
    enableServiceButtonLabel: 'Dienst aktivieren',
    description:
      'Aubrel hilft Menschen, länger sicher zu Hause zu leben.\n\nSie richten Regeln für Bewegung, Aufenthaltsdauer in einem Raum und Raumtemperatur ein. Weicht etwas vom normalen Tagesablauf ab, werden die Angehörigen in der App benachrichtigt.\n\nSicherheitssensoren im Zuhause können auch vor Feuer und Wasserlecks warnen.\n\nMit einem digitalen Türschloss können der Pflegedienst und andere Dienstleister ohne Schlüssel eingelassen werden.',
    checkboxLabel: 'Ich akzeptiere <link>die Dienstbedingungen</link>',
    phone: 'Telefonnummer',
    phonePrefix: 'Ländervorwahl',
    userName: 'Name des Benutzers',
    userNameSectionTitle: 'Name des Benutzers',
    subscriptionDetails: {
      monthlySubscription: 'Monatsabonnement',
      taxIncluded: 'Inkl. MwSt.',
    },
  },
  temperature: {
    overview: {
      screenTitle: 'Temperatur',
      alertsSectionTitle: 'Warnungen',
      addAlertItemLabel: 'Neue Warnung hinzufügen',
      description: 'Erhalten Sie eine Warnung, wenn die Temperatur in einem Raum zu niedrig oder zu hoch wird.',
    },
    settingUpSectionTitle: 'Temperaturwarnung einrichten',
    settingUpSectionDescription:
      'Geben Sie der Warnung einen Namen und legen Sie eine untere Grenze, eine obere Grenze oder beides fest.',
    dateSelectionSectionDescription: 'Wählen Sie, an welchen Tagen die Regel gelten soll:',
    temperatureAlertSectionDescription: 'Legen Sie die Temperaturgrenzen fest, die eine Warnung auslösen sollen:',
    addTemperatureAlertItem: 'Temperaturwarnung hinzufügen',
    alertNameInputPlaceholder: 'Name der Warnung',
    lowerLimitSectionTitle: 'Untere Grenze',
    upperLimitSectionTitle: 'Obere Grenze',
    upperLimitItemLabel: 'Obere Grenze',
    lowerLimitItemLabel: 'Untere Grenze',
    enableItemLabel: 'Aktiviert',
    addRoomsSectionTitle: 'Zugehörige Temperaturgeräte festlegen',
    upperLimitValueItemLabel: 'Temperaturwert',
    lowerLimitValueItemLabel: 'Temperaturwert',
    addRoomsSectionDescription: 'Bitte beachten Sie, dass Offline-Geräte nicht bearbeitet werden können',
    screenTitle: {
      edit: 'Temperaturwarnung bearbeiten',
      add: 'Temperaturwarnung hinzufügen',
    },
    editService: {
      screenTitle: 'Temperaturwarnung bearbeiten',
      timeSettingSectionTitle: 'Zeiteinstellungen',
      temperatureAlertsSectionTitle: 'Temperaturwarnungen',
      addTemperatureAlertItem: 'Temperaturwarnung hinzufügen',
    },
    deleteLastRangeAlert: {
      title: 'Temperaturregel löschen',
      message:
        'Wenn Sie die letzte verbleibende Temperaturwarnung löschen, wird auch die Temperaturregel automatisch gelöscht. Möchten Sie fortfahren und die Temperaturregel löschen?',
    },
  },
  movement: {
    days: {
      screenTitle: 'Warnung bei fehlender Bewegung',
      settingUpSectionTitle: 'Warnung bei fehlender Bewegung einrichten',
      settingUpSectionDescription:
        'Erhalten Sie eine Warnung, wenn im Zuhause längere Zeit keine Bewegung erkannt wurde. Geben Sie der Warnung zuerst einen Namen.',
      dateSelectionSectionDescription: 'Wählen Sie, an welchen Tagen die Regel gelten soll:',
      alertNameInputPlaceholder: 'Name der Warnung',
    },
    time: {
      screenTitle: 'Warnung bei fehlender Bewegung',
      timeSettingsSectionTitle: 'Zeiteinstellungen',
      timeSettingsSectionDescription:
        'Nachts ist es normal, dass es wenig oder keine Bewegung gibt. Hier legen Sie den Zeitraum fest, in dem Sie nicht benachrichtigt werden.',
      notificationSettingsSectionDescription:
        'Wählen Sie, wie lange keine Bewegung stattfinden darf, bevor eine Benachrichtigung gesendet wird.',
      notificationSettingsSectionTitle: 'Benachrichtigungen einstellen',
      bedTimeItemLabel: 'Schlafenszeit',
      wakeTimeItemLabel: 'Aufstehzeit',
      lackOfMovementPeriodItemLabel: 'Zeit ohne Bewegung',
    },
    rooms: {
      screenTitle: 'Warnung bei fehlender Bewegung',
      monitoringSectionTitle: 'Welche Räume sollen überwacht werden?',
      monitoringSectionDescription:
        'Wählen Sie die Geräte, die Bewegungen überwachen sollen. Ein Gerät muss online sein, um hinzugefügt zu werden.',
    },
    editRule: {
      screenTitle: 'Warnung bearbeiten',
      timeSettingsSectionTitle: 'Zeiteinstellungen',
      notificationSettingsSectionTitle: 'Benachrichtigungen einstellen',
      bedTimeItemLabel: 'Schlafenszeit',
      wakeTimeItemLabel: 'Aufstehzeit',
      lackOfMovementPeriodItemLabel: 'Zeit ohne Bewegung',
      monitoringSectionTitle: 'Welche Räume sollen überwacht werden?',
      alertNameInputPlaceholder: 'Name der Warnung',
    },
    screenTitle: 'Fehlende Bewegung',
    overview: {
      description:
        'Warnungen bei fehlender Bewegung benachrichtigen Sie, wenn sich der Benutzer im gewählten Bereich des Zuhauses für eine festgelegte Zeit nicht bewegt hat.',
      alertsSectionTitle: 'Warnungen',
      screenTitle: 'Fehlende Bewegung',
      addAlertItemLabel: 'Neue Warnung hinzufügen',
    },
  },
  bathroomTime: {
    screenTitle: 'Zeit im Badezimmer',
    settingUpSectionTitle: 'Warnung zur Zeit im Badezimmer einrichten',
    settingUpSectionDescription: 'Erhalten Sie eine Warnung, wenn sich jemand länger als üblich im Badezimmer aufhält.',
    dateSelectionSectionDescription: 'Wählen Sie, an welchen Tagen die Regel gelten soll:',
    timeInRoomSectionDescription:
      'Wählen Sie, wie lange sich jemand im Badezimmer aufhalten darf, bevor eine Benachrichtigung gesendet wird.',
    timeInRoomItemLabel: 'Zeit im Badezimmer',
    monitoringSectionTitle: 'Welche Räume sollen überwacht werden?',
    monitoringSectionDescription: 'Wählen Sie die Geräte, die Bewegungen überwachen sollen.',
    editService: {
      monitoringSectionTitle: 'Welche Räume sollen überwacht werden?',
      timeSettingSectionTitle: 'Zeiteinstellungen',
      timeInRoomItemLabel: 'Zeit im Badezimmer',
      screenTitle: 'Warnung bearbeiten',
    },
  },
  deleteRuleAlertTitle: 'Regel löschen',
  deleteRuleAlertDescription: 'Möchten Sie diese Regel wirklich löschen: %{name}?',
  alarms: {
    detailsHeader: 'Warnungsdetails',
    noAlarms: 'Keine Warnungen vorhanden',
    showOnlyUnresolvedSwitchLabel: 'Nur aktive Warnungen anzeigen',
    detailsButtonLabel: 'Details',
    resolveButtonLabel: 'Bestätigen',
    minutes: '%{value} Minuten',
    hours: '%{value} Stunden',
    active: 'Aktiv',
    resolved: 'Bestätigt',
    screenTitle: 'Aubrel-Warnungen',
    eventList: {
      resolvedBy: 'Bestätigt von %{resolvedBy}, %{resolvedAt}',
      resolvedByYou: 'Von Ihnen bestätigt',
      markAsResolved: 'Bestätigen',
      alarmTemperatureDetails:
        'Die Temperatur hat die festgelegten Grenzen (%{minTemperature}-%{maxTemperature}℃) überschritten und %{temperatureReached}℃ erreicht',
      alarmRoomOccupancyDetails:
        'Die Person hat den Raum nicht innerhalb der festgelegten Zeit von %{roomOccupancyTime} verlassen.\nLetzte Bewegung: %{lastMovement}.',
      alarmMovementDetails:
        'Keine Bewegung in den letzten %{noMovementPeriod} Stunden erkannt.\nLetzte Bewegung: %{lastMovement}.',
      alarmReachedLowerTemperatureDetails:
        'Die Temperatur hat die festgelegte untere Grenze von %{minTemperature}℃ erreicht',
      alarmExceedLowerTemperatureDetails:
        'Die Temperatur hat die festgelegte untere Grenze (%{minTemperature}℃) unterschritten und %{temperatureReached}℃ erreicht',
      alarmExceedUpperTemperatureDetails:
        'Die Temperatur hat die festgelegte obere Grenze (%{maxTemperature}℃) überschritten und %{temperatureReached}℃ erreicht',
      alarmReachedUpperTemperatureDetails:
        'Die Temperatur hat die festgelegte obere Grenze von %{maxTemperature}℃ erreicht',
      alarmReachedTemperatureDetails:
        'Die Temperatur hat die festgelegten Grenzen (%{minTemperature}-%{maxTemperature}℃) erreicht und beträgt %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'Keine Bewegung in den letzten %{noMovementPeriod} Minuten erkannt.\nLetzte Bewegung: %{lastMovement}.',
      alertType: 'Art der Warnung: %{type}',
      userName: 'Name des Benutzers: %{userName}',
      address: 'Adresse: %{address}',
      confirmedByYou: 'Ihnen',
    },
    type: {
      movement: 'Warnung bei fehlender Bewegung',
      temperature: 'Temperaturwarnung',
      roomOccupancy: 'Warnung zur Aufenthaltsdauer im Raum',
    },
    timePeriod: {
      hours: '%{value} h',
      minutes: '%{value} min',
    },
  },
  noDevicesAssignedToRoomsAlert: {
    title: 'Geräte Räumen zuordnen',
    description: 'Für diese Regel müssen Bewegungsmelder einem Raum hinzugefügt sein.',
  },
  roomOccupancy: {
    overview: {
      screenTitle: 'Aufenthaltsdauer im Raum',
      description: 'Erhalten Sie eine Warnung, wenn sich jemand länger als die festgelegte Zeit in einem Raum aufhält.',
      alertsSectionTitle: 'Warnungen',
      addAlertItemLabel: 'Neue Warnung hinzufügen',
    },
    setup: {
      screenTitle: 'Warnung zur Aufenthaltsdauer',
      settingUpSectionTitle: 'Warnung zur Aufenthaltsdauer einrichten',
      settingUpSectionDescription:
        'Geben Sie der Warnung einen Namen und wählen Sie den Raum, der überwacht werden soll.',
      alertNameInputPlaceholder: 'Name der Warnung',
      roomItemLabel: 'Raum',
      timeInRoomItemLabel: 'Aufenthaltsdauer im Raum',
      timeInRoomSectionDescription:
        'Legen Sie fest, nach welcher Zeit eine Benachrichtigung gesendet wird, wenn jemand den Raum nicht verlässt. Das System setzt die Zeit nach jeder Bewegung zurück.',
    },
    roomSelection: {
      screenTitle: 'Raum auswählen',
    },
    insideDevices: {
      devicesSectionTitle: 'Welche Geräte sollen die Bewegung im Raum überwachen?',
      devicesSectionDescription:
        'Wählen Sie das Gerät oder die Geräte, die Bewegungen im Raum überwachen sollen. Mindestens ein Sensor ist erforderlich.',
    },
    outsideDevices: {
      devicesSectionDescription:
        'Legen Sie fest, welche Geräte die Bewegung außerhalb des Raums überwachen sollen. Sobald die Person den Raum betritt, wird anhand dieser Geräte geprüft, ob sie ihn wieder verlassen hat. Mindestens ein Sensor ist erforderlich.',
      devicesSectionTitle: 'Welche Geräte außerhalb des ausgewählten Raums sollen Teil der Überwachung sein?',
      noDevicesAlertDescription:
        'Für diese Regel sind Geräte außerhalb des Raums erforderlich, den Sie überwachen möchten.\nDerzeit sind in anderen Räumen keine Geräte installiert, daher kann diese Regel nicht erstellt werden.',
      noDevicesAlertTitle: 'Keine Geräte in anderen Räumen gefunden',
    },
    editRule: {
      screenTitle: 'Warnung bearbeiten',
      alertNameInputPlaceholder: 'Name der Warnung',
      timeSettingSectionTitle: 'Aufenthaltsdauer in einem Raum',
      timeInRoomItemLabel: 'Zeit im Raum',
      insideDevicesSectionTitle: 'Bewegungsmelder im Raum',
      insideDevicesItemLabel: 'Geräte verwalten',
      outsideDevicesItemLabel: 'Geräte verwalten',
      outsideDevicesSectionTitle: 'Bewegungsmelder außerhalb des Raums',
    },
  },
  alarm: {
    information: {
      title: 'Informationen zur Warnung',
      status: 'Status',
      alarmTriggered: 'Alarm ausgelöst',
      user: 'Benutzer',
      address: 'Adresse',
      unresolved: 'Nicht bestätigt',
    },
    unresolved: {
      callUser: 'Benutzer anrufen',
      confirmAlarm: {
        title: 'Alarm bestätigen',
        label: 'Aktion',
        commentPlaceholder: 'Kommentar',
        action: {
          allOk: 'Alles in Ordnung',
          calledEmergencyService: 'Rettungsdienst gerufen',
          noContactWithUser: 'Kein Kontakt zum Benutzer',
        },
      },
    },
    resolved: {
      confirmationData: {
        title: 'Bestätigungsdaten',
        resolvedBy: 'Bestätigt von',
        comment: 'Kommentar',
        resolvedAt: 'Zeitpunkt',
        confirmedByYou: 'Ihnen',
        action: {
          label: 'Aktion',
          allOk: 'Alles in Ordnung',
          calledEmergencyService: 'Rettungsdienst gerufen',
          noContactWithUser: 'Kein Kontakt zum Benutzer',
        },
      },
    },
  },
  infoPage: {
    screenTitle: 'Aubrel',
    description:
      'Aubrel hilft Menschen, länger sicher zu Hause zu leben.\n\nSie richten Regeln für Bewegung, Aufenthaltsdauer in einem Raum und Raumtemperatur ein. Weicht etwas vom normalen Tagesablauf ab, werden die Angehörigen in der App benachrichtigt.\n\nSicherheitssensoren im Zuhause können auch vor Feuer und Wasserlecks warnen.\n\nMit einem digitalen Türschloss können der Pflegedienst und andere Dienstleister ohne Schlüssel eingelassen werden.',
  },
  activityLog: {
    eventTitle: {
      activated: 'Aubrel aktiviert',
      deactivated: 'Aubrel deaktiviert',
    },
    screenTitle: 'Aktivitätsprotokoll',
    noActivityPlaceholder: 'Keine Aktivität vorhanden',
  },
};
