/*
 * Gives the Spanish labels for the input/output module in two groups, one for its outputs and
 * their controls and one for what an alarm zone can stand for or report.
 */
import type { ioModule as english } from '../en/ioModule';
import type { Some } from '../types';

/**
 * Numbers are part of the text: output1 reads Salida 1 and technician2 reads Técnico 2, so a
 * caller should not append an index of its own. The devices table has an entry with the same key,
 * ioModule, but that one holds the name and the installation steps; a change to one does not reach
 * the other.
 */
export const ioModule: Some<typeof english> = {
  widget: {
    output1: 'Salida 1',
    output2: 'Salida 2',
    on: 'Sí',
    off: 'No',
    open: 'Abrir',
    close: 'Cerrar',
  },
  alarmZone: {
    motionSensor: 'Sensor de movimiento',
    contactSwitch: 'Contacto de apertura',
    fireSensor: 'Detector de incendios',
    gasSensor: 'Detector de gas',
    personalEmergencyDevice: 'Dispositivo de emergencia personal',
    vibrationMovementSensor: 'Sensor de vibración/movimiento',
    glassBreakSensor: 'Detector de rotura de cristal',
    securityRepeater: 'Repetidor de seguridad',
    alarmStatus: 'Estado de la alarma',
    technician1: 'Técnico 1',
    technician2: 'Técnico 2',
    sabotage: 'Sabotaje',
    acFault: 'Fallo de corriente',
    lowBattery: 'Batería baja',
    disabled: 'Desactivada',
    waterSensor: 'Detector de agua',
  },
};
