/*
 * Supplies German labels for an IO module in two groups: widget names the two outputs and their
 * switch states, and alarmZone names the kinds of zone. The module's installation and pairing
 * texts are kept apart from these, in the devices tables.
 */
import type { ioModule as english } from '../en/ioModule';
import type { Some } from '../types';

/**
 * Two pairs of state words exist because an output can be described as switched ("Ein" and "Aus")
 * or as opened and closed ("Auf" and "Zu"); keep each pair together. The alarmZone group mixes
 * detectors with conditions such as acFault, lowBattery and disabled.
 */
export const ioModule: Some<typeof english> = {
  widget: {
    output1: 'Ausgang 1',
    output2: 'Ausgang 2',
    on: 'Ein',
    off: 'Aus',
    open: 'Auf',
    close: 'Zu',
  },
  alarmZone: {
    motionSensor: 'Bewegungsmelder',
    contactSwitch: 'Kontaktschalter',
    fireSensor: 'Brandmelder',
    gasSensor: 'Gasmelder',
    personalEmergencyDevice: 'Persönliches Notrufgerät',
    vibrationMovementSensor: 'Vibrations-/Bewegungssensor',
    glassBreakSensor: 'Glasbruchmelder',
    securityRepeater: 'Signalverstärker',
    alarmStatus: 'Alarmstatus',
    technician1: 'Techniker 1',
    technician2: 'Techniker 2',
    sabotage: 'Sabotage',
    acFault: 'Netzfehler',
    lowBattery: 'Batterie schwach',
    disabled: 'Deaktiviert',
    waterSensor: 'Wassermelder',
  },
};
