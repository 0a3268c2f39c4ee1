/*
 * Holds the French titles and messages for alarm, device, gateway and lock events, plus a few
 * labels for acting on an alert. An event key leads to an object with the heading and the body
 * text, while labels such as goToLocation are plain strings. Many faults have a counterpart whose
 * key starts with restore and whose text says the condition has ended, so the two are best edited
 * together. Most texts are fixed; those about rules carry %{...} slots that the caller fills. The
 * English table is used for its type alone and isn't loaded by this import.
 */
import type { alerts as english } from '../en/alerts';
import type { Some } from '../types';

/**
 * Not every event has both parts: dovralSmartPlugAlarm has just a message,
 * restoreGenericAlarmDeviceOffline just a title. Slot names must match the values passed in. With
 * limits 18 and 24 and a reading of 27, aubrelTemperatureAlert says '(18-24℃) et a atteint 27℃';
 * the unit is in the text, so pass bare numbers. noMovementPeriod and roomOccupancyTime have no
 * unit after them, so their values must bring one, as in '2 heures'. The <b> tags and \n in these
 * messages need a display that handles both. Double quotes surround texts with an apostrophe,
 * which then needs no escape.
 */
export const alerts: Some<typeof english> = {
  alarmDisarmed: {
    title: 'Alarme désarmée',
    message: "L'alarme a été désarmée.",
  },
  alarmArmed: {
    title: 'Alarme armée',
    message: "L'alarme a été armée.",
  },
  burglaryAlarm: {
    title: 'Alarme intrusion',
    message: "L'alarme intrusion a été déclenchée.",
  },
  fireAlarm: {
    title: 'Alarme fumée',
    message: "L'alarme fumée/chaleur a été déclenchée.",
  },
  sabotageAlarm: {
    title: 'Alarme sabotage',
    message:
      "L'alarme sabotage a été déclenchée. Soit (1) le détecteur a été endommagé, soit (2) le couvercle est mal fixé ou a été retiré. Veuillez vérifier votre périphérique.",
  },
  floodAlarm: {
    title: 'Alarme inondation',
    message: "L'alarme inondation a été déclenchée. Veuillez vérifier sur place.",
  },
  gatewayOffline: {
    title: 'Passerelle hors ligne',
    message: 'Veuillez vérifier que la passerelle est branchée sur le secteur et connectée à Internet.',
  },
  deviceOffline: {
    title: 'Perte de communication',
    message: "Votre prise connectée DOVRAL a détecté un événement indésirable. Veuillez vérifier l'appareil raccordé.",
  },
  goToLocation: "Aller à l'emplacement",
  doorLockUnlocked: {
    title: 'Porte déverrouillée',
    message: 'La serrure a été déverrouillée.',
  },
  doorLockLocked: {
    title: 'Porte verrouillée',
    message: 'La serrure a été verrouillée.',
  },
  arcCallInfo: 'Si le service de télésurveillance est activé, le centre appellera les contacts enregistrés.',
  gatewayLowBattery: {
    title: 'Batterie faible de la passerelle',
    message: 'La batterie de la passerelle est faible.',
  },
  userLocationChanged: {
    title: 'Accès modifié',
    message: "Votre accès à l'emplacement a été modifié.",
  },
  userLocationDeleted: {
    message: "Votre accès à l'emplacement a été révoqué.",
    title: 'Accès révoqué',
  },
  gatewayNoPowerSupply: {
    title: 'Passerelle sans courant',
    message: "La passerelle n'est plus alimentée par le secteur. Veuillez vérifier l'alimentation.",
  },
  restoreGatewayNoPowerSupply: {
    title: 'Courant rétabli sur la passerelle',
    message: 'La passerelle est à nouveau alimentée par le secteur.',
  },
  partlyArmed: {
    title: 'Alarme armée - PARTIEL',
    message: "L'alarme a été armée en mode PARTIEL.",
  },
  awayArmed: {
    message: "L'alarme a été armée en mode ABSENT.",
    title: 'Alarme armée - ABSENT',
  },
  nightArmed: {
    message: "L'alarme a été armée en mode NUIT.",
    title: 'Alarme armée - NUIT',
  },
  gatewayOnline: {
    title: 'Passerelle en ligne',
    message: 'La passerelle est en ligne.',
  },
  restoreGatewayOffline: {
    message: 'La passerelle est de nouveau en ligne.',
    title: 'Passerelle de nouveau en ligne',
  },
  restoreGatewayLowBattery: {
    title: 'Batterie de la passerelle revenue à la normale',
    message: "La batterie de la passerelle n'est plus faible.",
  },
  doorLockFailedToLock: {
    title: 'Echec du verrouillage de la porte',
    message: 'Echec du verrouillage de la porte',
  },
  alarmPowerFailure: {
    title: 'Panne de courant',
    message: "Le périphérique n'est plus alimenté. Veuillez vérifier l'alimentation.",
  },
  dovralSmartPlugAlarm: {
    message: "Votre prise connectée DOVRAL a détecté un événement indésirable. Veuillez vérifier l'appareil raccordé.",
  },
  restoreAlarmPowerFailure: {
    title: 'Courant rétabli',
    message: 'Le périphérique est de nouveau alimenté.',
  },
  alarmOvercurrent: {
    title: 'Alarme de surcharge',
    message:
      "L'appareil raccordé consomme plus de courant que le périphérique ne peut en supporter. Veuillez vérifier l'appareil.",
  },
  restoreAlarmOvercurrent: {
    title: 'Surcharge terminée',
    message: 'La consommation est revenue dans les limites du périphérique.',
  },
  overtemperature: {
    title: 'Température interne trop élevée',
    message:
      "La température à l'intérieur du périphérique est trop élevée. Veuillez vérifier le périphérique et l'appareil qui y est raccordé.",
  },
  restoreOvertemperature: {
    title: 'Température interne revenue à la normale',
    message: "La température à l'intérieur du périphérique est revenue à la normale.",
  },
  lowconsumption: {
    title: 'Attention! Aucune consommation',
    message: "L'appareil raccordé ne consomme pas de courant. Veuillez vérifier qu'il est allumé et qu'il fonctionne.",
  },
  restoreLowconsumption: {
    title: 'Consommation rétablie',
    message: "L'appareil raccordé consomme de nouveau du courant.",
  },
  highconsumption: {
    title: 'Consommation anormale détectée',
    message: "L'appareil raccordé consomme plus de courant que d'habitude. Veuillez vérifier l'appareil.",
  },
  restoreHighconsumption: {
    title: 'Consommation revenue à la normale',
    message: "La consommation de l'appareil raccordé est revenue à la normale.",
  },
  restoreDeviceOffline: {
    title: 'Communication rétablie',
    message: 'Le périphérique communique de nouveau.',
  },
  doorLockTampered: {
    title: 'Alarme sabotage de la serrure',
    message: 'La serrure a signalé une alarme, vérifiez-la dès que possible.',
  },
  doorLockLowBattery: {
    title: 'Piles faibles de la serrure',
    message: 'Les piles de la serrure sont faibles. Veuillez les remplacer.',
  },
  alarmFrost: {
    title: 'Alerte de gel',
    message: 'Température basse détectée',
  },
  airQualityAlert: {
    title: "Alerte de qualité de l'air",
    message: "Mauvaise qualité de l'air détectée. Veuillez aérer la pièce.",
  },
  sosAlert: {
    title: 'Alerte SOS',
    message: 'Le bouton SOS a été actionné.',
  },
  assistanceAlert: {
    title: "Alerte d'assistance",
    message: "Contactez l'utilisateur du bouton SOS.",
  },
  panicAlert: {
    message: 'Alerte SOS',
    title: 'Alerte SOS',
  },
  gatewayUsingGsm: {
    message: 'Votre passerelle utilise actuellement le réseau GSM. Veuillez connecter la passerelle au WiFi.',
    title: 'Passerelle sur GSM',
  },
  goToGatewaySettings: 'Paramètres de la passerelle',
  gatewaySabotage: {
    title: 'Alarme sabotage',
    message: 'Sabotage détecté sur la passerelle. Veuillez vérifier la passerelle et son support de sécurité.',
  },
  iasZoneError: {
    title: 'Zones ouvertes',
    message: "L'alarme n'a pas pu être armée car une ou plusieurs zones sont ouvertes.",
  },
  restoreGatewaySabotage: {
    title: 'Fin du sabotage de la passerelle',
    message: 'La passerelle ne signale plus de sabotage.',
  },
  gasAlarm: {
    title: 'Alarme gaz',
    message: 'Une alarme gaz a été déclenchée.',
  },
  maintenanceModeActivated: {
    message: "Le système d'alarme a été mis en mode maintenance.",
    title: 'Mode maintenance activé',
  },
  deviceLowBattery: {
    title: 'Batterie faible',
    message: 'Le périphérique signale une batterie faible. Veuillez remplacer les piles.',
  },
  restoreDeviceLowBattery: {
    title: 'Batterie revenue à la normale',
    message: "La batterie du périphérique n'est plus faible.",
  },
  genericAlarmDeviceOffline: {
    title: 'Périphérique hors ligne',
    message: 'Le périphérique est hors ligne. Veuillez vérifier votre périphérique.',
  },
  restoreGenericAlarmDeviceOffline: {
    title: 'Périphérique en ligne',
  },
  localAlarm: {
    title: 'Alarme locale déclenchée',
    message: "Alarme locale déclenchée. Veuillez vérifier l'emplacement.",
  },
  armFailed: {
    message: 'Armement impossible. Au moins un des périphériques est actif/ouvert.',
    title: "Echec de l'armement",
  },
  sendNotifyEmail: 'Envoyer un e-mail de notification',
  restoreFireAlarm: {
    title: "Fin de l'alarme fumée",
    message: "L'alarme fumée/chaleur n'est plus active.",
  },
  restoreFloodAlarm: {
    title: "Fin de l'alarme inondation",
    message: "L'alarme inondation n'est plus active.",
  },
  aubrelMovementAlert: {
    title: 'Absence de mouvement',
    message:
      '<b>%{ruleName}</b>\nAucun mouvement détecté depuis %{noMovementPeriod}.\nDernier mouvement enregistré %{lastMovement}.',
  },
  aubrelRoomOccupancyAlert: {
    title: 'Présence dans la pièce',
    message:
      "<b>%{ruleName}</b>\nLa personne n'a pas quitté la pièce dans le délai défini de %{roomOccupancyTime}.\nDernier mouvement enregistré %{lastMovement}.",
  },
  aubrelTemperatureAlert: {
    title: 'Température',
    message:
      '<b>%{ruleName}</b>\nLa température a dépassé les limites définies (%{minTemperature}-%{maxTemperature}℃) et a atteint %{temperatureReached}℃.',
    userName: "%{userName} (nom de l'utilisateur)",
  },
  resolveAlarm: "Confirmer l'alarme",
  aubrel: {
    callUser: "Appeler l'utilisateur",
    confirmAlarm: {
      title: "Confirmer l'alarme",
      label: 'Action',
      commentPlaceHolder: 'Commentaire',
      action: {
        allOk: 'Tout va bien',
        calledEmergencyService: "Services d'urgence appelés",
        noContactWithUser: 'Utilisateur injoignable',
      },
    },
  },
  ruleEngineDeviceOfflineAlert: {
    title: 'Alerte - Règle avec périphériques hors ligne',
    message: 'Veuillez vérifier vos règles: %{ruleNames}. Certains périphériques des règles sont hors ligne.',
  },
  confirm: 'Confirmer',
  aubrelActivated: {
    message: 'Le service Aubrel a été activé.',
    title: 'Aubrel activé',
  },
  aubrelDeactivated: {
    message: 'Le service Aubrel a été désactivé.',
    title: 'Aubrel désactivé',
  },
};
