import type { ioModule as english } from '../en/ioModule';
import type { Full } from '../types';

export const ioModule: Full<typeof english> = {
  widget: {
    output1: 'Utgang 1',
    output2: 'Utgang 2',
    on: 'PÅ',
    off: 'AV',
    open: 'Åpne',
    close: 'Lukk',
  },
  alarmZone: {
    motionSensor: 'Bevegelsessensor',
    contactSwitch: 'Kontaktbryter',
    fireSensor: 'Brannsensor',
    gasSensor: 'Gassensor',
    personalEmergencyDevice: 'Trygghetsalarm',
    vibrationMovementSensor: 'Vibrasjons-/bevegelsessensor',
    glassBreakSensor: 'Glassbruddsensor',
    securityRepeater: 'Signalforsterker',
    alarmStatus: 'Alarmstatus',
    technician1: 'Tekniker 1',
    technician2: 'Tekniker 2',
    sabotage: 'Sabotasje',
    acFault: 'Strømfeil',
    lowBattery: 'Lavt batteri',
    disabled: 'Deaktivert',
    waterSensor: 'Vannsensor',
  },
};
