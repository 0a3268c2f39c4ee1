/*
 * Names, in French, the two outputs and their controls under widget, and the kinds of alarm input
 * under alarmZone.
 */
import type { ioModule as english } from '../en/ioModule';
import type { Some } from '../types';

/**
 * open and close are infinitives ('Ouvrir', 'Fermer'), so they suit a button that acts and would
 * read wrongly as a current state.
 */
export const ioModule: Some<typeof english> = {
  widget: {
    output1: 'Sortie 1',
    output2: 'Sortie 2',
    on: 'ON',
    off: 'OFF',
    open: 'Ouvrir',
    close: 'Fermer',
  },
  alarmZone: {
    motionSensor: 'Détecteur de mouvement',
    contactSwitch: "Contact d'ouverture",
    fireSensor: "Détecteur d'incendie",
    gasSensor: 'Détecteur de gaz',
    personalEmergencyDevice: "Dispositif d'urgence personnel",
    vibrationMovementSensor: 'Détecteur de vibration/mouvement',
    glassBreakSensor: 'Détecteur de bris de verre',
    securityRepeater: 'Répéteur de sécurité',
    alarmStatus: "Etat de l'alarme",
    technician1: 'Technicien 1',
    technician2: 'Technicien 2',
    sabotage: 'Sabotage',
    acFault: 'Défaut secteur',
    lowBattery: 'Batterie faible',
    disabled: 'Désactivé',
    waterSensor: "Détecteur d'eau",
  },
};
