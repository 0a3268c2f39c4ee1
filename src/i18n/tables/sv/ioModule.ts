import type { ioModule as english } from '../en/ioModule';
import type { Some } from '../types';

export const ioModule: Some<typeof english> = {
  widget: {
    output1: 'Utgång 1',
    output2: 'Utgång 2',
    on: 'På',
    off: 'Av',
    open: 'Öppna',
    close: 'Stäng',
  },
  alarmZone: {
    motionSensor: 'Rörelsesensor',
    contactSwitch: 'Kontaktbrytare',
    fireSensor: 'Brandsensor',
    gasSensor: 'Gassensor',
    personalEmergencyDevice: 'Personligt trygghetslarm',
    vibrationMovementSensor: 'Vibrations-/rörelsesensor',
    glassBreakSensor: 'Glaskrossensor',
    securityRepeater: 'Signalförstärkare',
    alarmStatus: 'Larmstatus',
    technician1: 'Tekniker 1',
    technician2: 'Tekniker 2',
    sabotage: 'Sabotage',
    acFault: 'Strömfel',
    lowBattery: 'Låg batterinivå',
    disabled: 'Inaktiverad',
    waterSensor: 'Vattensensor',
  },
};
