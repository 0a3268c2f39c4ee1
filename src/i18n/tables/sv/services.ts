import type { services as english } from '../en/services';
import type { Some } from '../types';

export const services: Some<typeof english> = {
  homeAlarm: {
    name: 'Hemlarm',
    about:
      'Med hemlarm från Varnik har du koll på ditt hem var du än är. Sensorerna varnar för inbrott, rök, värme och vattenläckor.\n\nDu aktiverar och stänger av larmet från appen eller manöverpanelen och får en avisering i telefonen om något händer.\n\nSystemet kan byggas ut med fler sensorer när du behöver det.',
    products: {
      develcoSmokeSensor: 'Rökdetektor',
      develcoHeatSensor: 'Värmesensor',
      develcoWaterLeakSensor: 'Läckagesensor',
      develcoMotionSensorMini: 'Rörelsesensor Mini',
      climaxPetImmuneSensor: 'Husdjursanpassad rörelsesensor',
      develcoWindowSensor: 'Dörr- och fönstersensor',
      climaxIndoorSiren: 'Inomhussiren',
      climaxKeypad: 'Manöverpanel',
    },
  },
  mannedSecurity: {
    name: 'Larmcentral med väktare',
    about:
      'Med väktartjänsten från Varnik är ditt hemlarm anslutet till en larmcentral.\n\nNär larmet utlöses kontaktar operatörerna dig och de kontaktpersoner du har registrerat och skickar en väktare när det behövs.\n\nTjänsten kräver hemlarm.',
  },
  electronicDoorLock: {
    name: 'Nyckelfritt dörrlås',
    about:
      'Med ett nyckelfritt dörrlås från Varnik låser du upp dörren med en kod, en nyckelbricka eller appen.\n\nGe familj och gäster egna åtkomster och se när dörren låstes och låstes upp.\n\nLåset kan också stänga av larmet när du kommer hem.',
    products: {
      grovantDoorLock: 'Grovant dörrlås',
      grovantZigbeeModule: 'Grovant Zigbee-modul',
      yaleDoormanZigbeeModule: 'Zigbee-modul till Yale Doorman',
    },
  },
  energyConsumption: {
    about:
      'Se hemmets strömförbrukning i realtid.\n\nEn läsare från Varnik ansluts till elmätaren och visar i appen hur mycket ström du använder, så att det blir enklare att spara energi.',
    name: 'Strömförbrukning i realtid',
    products: {
      EMINorwegianHAN: 'EMI Norwegian HAN',
    },
  },
  healthService: {
    name: 'Hälsotjänst',
  },
  ezviz: {
    name: 'Kameralösning',
  },
  movrasen: {
    name: 'Movrasen',
    subtitle: 'Produkter för ditt smarta hem',
  },
};
