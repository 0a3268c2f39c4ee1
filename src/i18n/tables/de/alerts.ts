/*
 * Holds the German wording for alarm, device, gateway, door lock and access notifications,
 * together with labels for the actions offered beside them. It is plain data: a caller picks an
 * entry by its key and fills in the %{...} tokens where the text has them. The English table is
 * imported as a type only, so it shapes the object at compile time and adds nothing at run time.
 * Many events come in pairs, with a restore entry that announces the end of the condition its
 * counterpart reported, as restoreFloodAlarm does for floodAlarm.
 */
import type { alerts as english } from '../en/alerts';
import type { Some } from '../types';

/**
 * Keys and %{...} names are the contract with callers, so translate around them and keep their
 * spelling. The temperature text writes ℃ itself, so its values are bare numbers: 18, 24 and 27
 * give "(18-24℃) überschritten und 27℃ erreicht". The movement and occupancy texts add no unit, so
 * noMovementPeriod and roomOccupancyTime must bring their own, as in "30 Minuten". Those three
 * messages also hold <b> tags and \n breaks, which the display has to interpret. Some entries have
 * only a title or only a message, and goToLocation, arcCallInfo, resolveAlarm and confirm are bare
 * strings, so don't assume a title/message pair.
 */
export const alerts: Some<typeof english> = {
  alarmDisarmed: {
    title: 'Alarm unscharf',
    message: 'Der Alarm wurde unscharf geschaltet.',
  },
  alarmArmed: {
    title: 'Alarm scharf',
    message: 'Der Alarm wurde scharf geschaltet.',
  },
  burglaryAlarm: {
    title: 'Einbruchalarm',
    message: 'Der Einbruchalarm wurde ausgelöst.',
  },
  fireAlarm: {
    title: 'Rauchalarm',
    message: 'Der Rauch-/Hitzealarm wurde ausgelöst.',
  },
  sabotageAlarm: {
    title: 'Sabotagealarm',
    message:
      'Ein Sabotagealarm wurde ausgelöst. Entweder wurde (1) der Sensor beschädigt oder (2) die Abdeckung ist lose oder wurde entfernt. Bitte überprüfen Sie Ihr Gerät.',
  },
  floodAlarm: {
    title: 'Wasseralarm',
    message: 'Der Wasseralarm wurde ausgelöst. Bitte prüfen Sie die Ursache.',
  },
  gatewayOffline: {
    title: 'Zentraleinheit offline',
    message: 'Bitte prüfen Sie, ob die Zentraleinheit mit Strom versorgt wird und eine Internetverbindung hat.',
  },
  deviceOffline: {
    title: 'Kommunikationsverlust',
    message:
      'Ihr DOVRAL Smart-Stecker hat ein unerwünschtes Ereignis erkannt. Bitte überprüfen Sie das angeschlossene Gerät.',
  },
  goToLocation: 'Zum Standort',
  doorLockUnlocked: {
    title: 'Tür entriegelt',
    message: 'Das Türschloss wurde entriegelt.',
  },
  doorLockLocked: {
    title: 'Tür verriegelt',
    message: 'Das Türschloss wurde verriegelt.',
  },
  arcCallInfo:
    'Ist der Dienst „Notrufleitstelle“ aktiviert, ruft die Notrufleitstelle die registrierten Ansprechpartner an.',
  gatewayLowBattery: {
    title: 'Batterie der Zentraleinheit schwach',
    message: 'Der Batteriestand der Zentraleinheit ist niedrig.',
  },
  userLocationChanged: {
    title: 'Zugang geändert',
    message: 'Ihr Zugang zum Standort wurde geändert.',
  },
  userLocationDeleted: {
    message: 'Ihr Zugang zum Standort wurde widerrufen.',
    title: 'Zugang widerrufen',
  },
  gatewayNoPowerSupply: {
    title: 'Stromausfall Zentraleinheit',
    message: 'Die Stromversorgung der Zentraleinheit ist ausgefallen. Bitte überprüfen Sie die Stromversorgung.',
  },
  restoreGatewayNoPowerSupply: {
    title: 'Zentraleinheit wieder mit Strom versorgt',
    message: 'Die Zentraleinheit wird wieder mit Netzstrom versorgt.',
  },
  partlyArmed: {
    title: 'Alarm scharf - TEILWEISE',
    message: 'Der Alarm wurde im Modus TEILWEISE scharf geschaltet.',
  },
  awayArmed: {
    message: 'Der Alarm wurde im Modus ABWESEND scharf geschaltet.',
    title: 'Alarm scharf - ABWESEND',
  },
  nightArmed: {
    message: 'Der Alarm wurde im Modus NACHT scharf geschaltet.',
    title: 'Alarm scharf - NACHT',
  },
  gatewayOnline: {
    title: 'Zentraleinheit online',
    message: 'Die Zentraleinheit ist online.',
  },
  restoreGatewayOffline: {
    message: 'Die Zentraleinheit ist wieder online.',
    title: 'Zentraleinheit wieder online',
  },
  restoreGatewayLowBattery: {
    title: 'Batterie der Zentraleinheit wieder normal',
    message: 'Der Batteriestand der Zentraleinheit ist nicht mehr niedrig.',
  },
  doorLockFailedToLock: {
    title: 'Tür konnte nicht verriegelt werden',
    message: 'Tür konnte nicht verriegelt werden',
  },
  alarmPowerFailure: {
    title: 'Stromausfall',
    message: 'Das Gerät hat keinen Strom mehr. Bitte überprüfen Sie die Stromversorgung.',
  },
  dovralSmartPlugAlarm: {
    message:
      'Ihr DOVRAL Smart-Stecker hat ein unerwünschtes Ereignis erkannt. Bitte überprüfen Sie das angeschlossene Gerät.',
  },
  restoreAlarmPowerFailure: {
    title: 'Strom wieder vorhanden',
    message: 'Das Gerät hat wieder Strom.',
  },
  alarmOvercurrent: {
    title: 'Überlastalarm',
    message:
      'Das angeschlossene Gerät verbraucht mehr Strom, als zulässig ist. Bitte überprüfen Sie das angeschlossene Gerät.',
  },
  restoreAlarmOvercurrent: {
    title: 'Überlast beendet',
    message: 'Der Stromverbrauch liegt wieder innerhalb des zulässigen Bereichs.',
  },
  overtemperature: {
    title: 'Innentemperatur zu hoch',
    message:
      'Die Temperatur im Inneren des Geräts ist zu hoch. Bitte überprüfen Sie das Gerät und den angeschlossenen Verbraucher.',
  },
  restoreOvertemperature: {
    title: 'Innentemperatur wieder normal',
    message: 'Die Temperatur im Inneren des Geräts ist wieder normal.',
  },
  lowconsumption: {
    title: 'Stromwarnung! Kein Verbrauch',
    message:
      'Das angeschlossene Gerät verbraucht keinen Strom. Bitte prüfen Sie, ob es eingeschaltet ist und funktioniert.',
  },
  restoreLowconsumption: {
    title: 'Stromverbrauch wiederhergestellt',
    message: 'Das angeschlossene Gerät verbraucht wieder Strom.',
  },
  highconsumption: {
    title: 'Ungewöhnlicher Verbrauch erkannt',
    message: 'Das angeschlossene Gerät verbraucht mehr Strom als üblich. Bitte überprüfen Sie das Gerät.',
  },
  restoreHighconsumption: {
    title: 'Verbrauch wieder normal',
    message: 'Der Stromverbrauch des angeschlossenen Geräts ist wieder normal.',
  },
  restoreDeviceOffline: {
    title: 'Kommunikation wiederhergestellt',
    message: 'Das Gerät kommuniziert wieder.',
  },
  doorLockTampered: {
    title: 'Sabotagealarm Türschloss',
    message: 'Das Türschloss hat einen Alarm gemeldet. Überprüfen Sie das Gerät so bald wie möglich.',
  },
  doorLockLowBattery: {
    title: 'Batterie Türschloss schwach',
    message: 'Die Batterie des Türschlosses ist schwach. Bitte wechseln Sie die Batterien.',
  },
  alarmFrost: {
    title: 'Frostwarnung',
    message: 'Niedrige Temperatur erkannt',
  },
  airQualityAlert: {
    title: 'Luftqualitätswarnung',
    message: 'Schlechte Luftqualität erkannt. Bitte lüften Sie den Raum.',
  },
  sosAlert: {
    title: 'SOS-Alarm',
    message: 'Die SOS-Taste wurde gedrückt.',
  },
  assistanceAlert: {
    title: 'Hilferuf',
    message: 'Kontaktieren Sie den Benutzer der SOS-Taste.',
  },
  panicAlert: {
    message: 'SOS-Alarm',
    title: 'SOS-Alarm',
  },
  gatewayUsingGsm: {
    message: 'Ihre Zentraleinheit verwendet derzeit GSM. Bitte verbinden Sie die Zentraleinheit mit dem WLAN.',
    title: 'Zentraleinheit über GSM',
  },
  goToGatewaySettings: 'Zu den Einstellungen',
  gatewaySabotage: {
    title: 'Sabotagealarm',
    message:
      'Sabotage an der Zentraleinheit erkannt. Bitte überprüfen Sie die Zentraleinheit und die Sicherheitshalterung.',
  },
  iasZoneError: {
    title: 'Offene Zonen',
    message: 'Der Alarm konnte nicht scharf geschaltet werden, da eine oder mehrere Zonen offen sind.',
  },
  restoreGatewaySabotage: {
    title: 'Sabotage Zentraleinheit beendet',
    message: 'Die Zentraleinheit meldet keine Sabotage mehr.',
  },
  gasAlarm: {
    title: 'Gasalarm',
    message: 'Ein Gasalarm wurde ausgelöst.',
  },
  maintenanceModeActivated: {
    message: 'Das Alarmsystem wurde in den Wartungsmodus versetzt.',
    title: 'Wartungsmodus aktiviert',
  },
  deviceLowBattery: {
    title: 'Batterie schwach',
    message: 'Die Batterie des Geräts ist schwach. Bitte wechseln Sie die Batterien.',
  },
  restoreDeviceLowBattery: {
    title: 'Batterie wieder normal',
    message: 'Der Batteriestand des Geräts ist nicht mehr niedrig.',
  },
  genericAlarmDeviceOffline: {
    title: 'Gerät ist offline',
    message: 'Das Gerät ist offline. Bitte überprüfen Sie Ihr Gerät.',
  },
  restoreGenericAlarmDeviceOffline: {
    title: 'Gerät ist online',
  },
  localAlarm: {
    title: 'Lokaler Alarm ausgelöst',
    message: 'Lokaler Alarm ausgelöst. Bitte überprüfen Sie den Standort.',
  },
  armFailed: {
    message: 'Scharfschalten nicht möglich. Mindestens ein Gerät ist aktiv oder offen.',
    title: 'Scharfschalten fehlgeschlagen',
  },
  sendNotifyEmail: 'Per E-Mail benachrichtigen',
  restoreFireAlarm: {
    title: 'Rauchalarm beendet',
    message: 'Der Rauch-/Hitzealarm ist nicht mehr aktiv.',
  },
  restoreFloodAlarm: {
    title: 'Wasseralarm beendet',
    message: 'Der Wasseralarm ist nicht mehr aktiv.',
  },
  aubrelMovementAlert: {
    title: 'Fehlende Bewegung',
    message:
      '<b>%{ruleName}</b>\nKeine Bewegung in den letzten %{noMovementPeriod} erkannt.\nLetzte Bewegung: %{lastMovement}.',
  },
  aubrelRoomOccupancyAlert: {
    title: 'Aufenthaltsdauer im Raum',
    message:
      '<b>%{ruleName}</b>\nDie Person hat den Raum nicht innerhalb der festgelegten Zeit von %{roomOccupancyTime} verlassen.\nLetzte Bewegung: %{lastMovement}.',
  },
  aubrelTemperatureAlert: {
    title: 'Temperatur',
    message:
      '<b>%{ruleName}</b>\nDie Temperatur hat die festgelegten Grenzen (%{minTemperature}-%{maxTemperature}℃) überschritten und %{temperatureReached}℃ erreicht.',
    userName: '%{userName} (Name des Benutzers)',
  },
  resolveAlarm: 'Alarm bestätigen',
  aubrel: {
    callUser: 'Benutzer anrufen',
    confirmAlarm: {
      title: 'Alarm bestätigen',
      label: 'Aktion',
      commentPlaceHolder: 'Kommentar',
      action: {
        allOk: 'Alles in Ordnung',
        calledEmergencyService: 'Rettungsdienst gerufen',
        noContactWithUser: 'Kein Kontakt zum Benutzer',
      },
    },
  },
  ruleEngineDeviceOfflineAlert: {
    title: 'Warnung - Regel mit Offline-Geräten',
    message: 'Bitte überprüfen Sie Ihre Regeln: %{ruleNames}. Einige Geräte in den Regeln sind offline.',
  },
  confirm: 'Bestätigen',
  aubrelActivated: {
    message: 'Der Dienst Aubrel wurde aktiviert.',
    title: 'Aubrel aktiviert',
  },
  aubrelDeactivated: {
    message: 'Der Dienst Aubrel wurde deaktiviert.',
    title: 'Aubrel deaktiviert',
  },
};
