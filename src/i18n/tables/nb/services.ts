import type { services as english } from '../en/services';
import type { Full } from '../types';

export const services: Full<typeof english> = {
  homeAlarm: {
    name: 'Boligalarm',
    about:
      'Med boligalarm fra Varnik passer du på hjemmet ditt uansett hvor du er. Sensorene sier fra om innbrudd, røyk, varme og vannlekkasje.\n\nDu slår alarmen av og på fra appen eller betjeningspanelet, og får varsel på telefonen hvis noe skjer.\n\nAnlegget kan utvides med flere sensorer når du trenger det.',
    products: {
      develcoSmokeSensor: 'Røyksensor',
      develcoHeatSensor: 'Varmesensor',
      develcoWaterLeakSensor: 'Vannsensor',
      develcoMotionSensorMini: 'Bevegelsessensor Mini',
      climaxPetImmuneSensor: 'Bevegelsessensor kjæledyr',
      develcoWindowSensor: 'Dør og vindussensor',
      climaxIndoorSiren: 'Sirene',
      climaxKeypad: 'Betjeningspanel',
    },
  },
  mannedSecurity: {
    name: 'Vektertjeneste',
    about:
      'Med vektertjeneste fra Varnik er boligalarmen din koblet til en alarmstasjon.\n\nNår alarmen utløses, tar operatørene kontakt med deg og kontaktpersonene du har registrert, og sender vekter når det trengs.\n\nTjenesten krever boligalarm.',
  },
  electronicDoorLock: {
    name: 'Nøkkelfri dørlås',
    about:
      'Med nøkkelfri dørlås fra Varnik låser du opp døren med kode, nøkkelbrikke eller appen.\n\nGi familie og gjester hver sin tilgang, og se når døren ble låst og låst opp.\n\nLåsen kan også slå av alarmen når du kommer hjem.',
    products: {
      grovantDoorLock: 'Grovant dørlås',
      grovantZigbeeModule: 'Grovant Zigbee-modul',
      yaleDoormanZigbeeModule: 'Zigbee-modul til Yale Doorman',
    },
  },
  energyConsumption: {
    about:
      'Se strømforbruket i boligen i sanntid.\n\nEn leser fra Varnik kobles til strømmåleren og viser i appen hvor mye strøm du bruker, slik at det blir enklere å spare energi.',
    name: 'Strømforbruk i sanntid',
    products: {
      EMINorwegianHAN: 'EMI Norwegian HAN',
    },
  },
  healthService: {
    name: 'Helsetjeneste',
  },
  ezviz: {
    name: 'Kameratjeneste',
  },
  movrasen: {
    name: 'Movrasen',
    subtitle: 'Produkter til ditt smarte hjem',
  },
};
