import type { services as english } from '../en/services';
import type { Some } from '../types';

export const services: Some<typeof english> = {
  homeAlarm: {
    name: 'Boligalarm',
    about:
      'Med en boligalarm fra Varnik passer du på dit hjem, uanset hvor du er. Sensorerne giver besked om indbrud, røg, varme og vandlækage.\n\nDu slår alarmen til og fra i appen eller på betjeningspanelet, og du får en notifikation på telefonen, hvis der sker noget.\n\nSystemet kan udvides med flere sensorer, når du har brug for det.',
    products: {
      develcoSmokeSensor: 'Røgsensor',
      develcoHeatSensor: 'Varmesensor',
      develcoWaterLeakSensor: 'Vandlækagesensor',
      develcoMotionSensorMini: 'Bevægelsessensor mini',
      climaxPetImmuneSensor: 'Bevægelsessensor kæledyr',
      develcoWindowSensor: 'Dør- og vinduessensor',
      climaxIndoorSiren: 'Sirene',
      climaxKeypad: 'Betjeningspanel',
    },
  },
  mannedSecurity: {
    name: 'Vagtcentral med vagter',
    about:
      'Med vagttjenesten fra Varnik er din boligalarm forbundet til en vagtcentral.\n\nNår alarmen udløses, kontakter operatørerne dig og de kontaktpersoner, du har registreret, og sender en vagt, når der er behov for det.\n\nTjenesten kræver en boligalarm.',
  },
  electronicDoorLock: {
    name: 'Nøglefri dørlås',
    about:
      'Med en nøglefri dørlås fra Varnik låser du døren op med en kode, en nøglebrik eller appen.\n\nGiv familie og gæster deres egen adgang, og se, hvornår døren er blevet låst og låst op.\n\nLåsen kan også slå alarmen fra, når du kommer hjem.',
    products: {
      grovantDoorLock: 'Grovant dørlås',
      grovantZigbeeModule: 'Grovant Zigbee-modul',
      yaleDoormanZigbeeModule: 'Zigbee-modul til Yale Doorman',
    },
  },
  energyConsumption: {
    about:
      'Følg boligens strømforbrug i realtid.\n\nEn aflæser fra Varnik forbindes til din elmåler og viser i appen, hvor meget strøm du bruger, så det bliver lettere at spare energi.',
    name: 'Strømforbrug i realtid',
    products: {
      EMINorwegianHAN: 'EMI Norwegian HAN',
    },
  },
  healthService: {
    name: 'Sundhedstjeneste',
  },
  ezviz: {
    name: 'Kameraløsning',
  },
  movrasen: {
    name: 'Movrasen',
    subtitle: 'Produkter til dit smarte hjem',
  },
};
