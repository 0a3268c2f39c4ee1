/*
 * Danish labels for an I/O module, split between the controls of a widget and the kinds of alarm
 * zone an input can stand for.
 */
import type { ioModule as english } from '../en/ioModule';
import type { Some } from '../types';

/**
 * In the widget group, open and close are commands ("Åbn", "Luk"), not states such as "Åben" or
 * "Lukket", so they suit buttons and would read wrongly as a status. The zone labels mix sensor
 * kinds with conditions such as low battery or disabled.
 */
export const ioModule: Some<typeof english> = {
  widget: {
    output1: 'Udgang 1',
    output2: 'Udgang 2',
    on: 'Til',
    off: 'Fra',
    open: 'Åbn',
    close: 'Luk',
  },
  alarmZone: {
    motionSensor: 'Bevægelsessensor',
    contactSwitch: 'Kontaktsensor',
    fireSensor: 'Brandsensor',
    gasSensor: 'Gassensor',
    personalEmergencyDevice: 'Personlig nødalarm',
    vibrationMovementSensor: 'Vibrations-/bevægelsessensor',
    glassBreakSensor: 'Glasbrudssensor',
    securityRepeater: 'Signalforstærker',
    alarmStatus: 'Alarmstatus',
    technician1: 'Tekniker 1',
    technician2: 'Tekniker 2',
    sabotage: 'Sabotage',
    acFault: 'Strømfejl',
    lowBattery: 'Lavt batteri',
    disabled: 'Deaktiveret',
    waterSensor: 'Vandsensor',
  },
};
