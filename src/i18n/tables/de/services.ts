import type { services as english } from '../en/services';
import type { Some } from '../types';

export const services: Some<typeof english> = {
  homeAlarm: {
    name: 'Heimalarm',
    about:
      'Mit einem Heimalarm von Varnik behalten Sie Ihr Zuhause im Blick, wo immer Sie sind. Die Sensoren melden Einbruch, Rauch, Hitze und Wasserlecks.\n\nSie schalten den Alarm in der App oder am Bedienteil scharf und unscharf und erhalten eine Benachrichtigung auf Ihr Telefon, wenn etwas passiert.\n\nDas System kann jederzeit um weitere Sensoren ergänzt werden.',
    products: {
      develcoSmokeSensor: 'Rauchmelder',
      develcoHeatSensor: 'Hitzemelder',
      develcoWaterLeakSensor: 'Wassermelder',
      develcoMotionSensorMini: 'Bewegungsmelder Mini',
      climaxPetImmuneSensor: 'Tierimmuner Bewegungsmelder',
      develcoWindowSensor: 'Tür- und Fenstersensor',
      climaxIndoorSiren: 'Innensirene',
      climaxKeypad: 'Bedienteil',
    },
  },
  mannedSecurity: {
    name: 'Wachdienst',
    about:
      'Mit dem Wachdienst von Varnik ist Ihr Heimalarm mit einer Notrufleitstelle verbunden.\n\nWird der Alarm ausgelöst, kontaktieren die Mitarbeiter Sie und die von Ihnen registrierten Ansprechpartner und schicken bei Bedarf einen Wachmann.\n\nDer Dienst setzt einen Heimalarm voraus.',
  },
  electronicDoorLock: {
    name: 'Schlüsselloses Türschloss',
    about:
      'Mit einem schlüssellosen Türschloss von Varnik entriegeln Sie die Tür mit einem Code, einem Schlüsselchip oder der App.\n\nGeben Sie Familie und Gästen eigene Zugänge und sehen Sie, wann die Tür verriegelt und entriegelt wurde.\n\nDas Schloss kann auch den Alarm unscharf schalten, wenn Sie nach Hause kommen.',
    products: {
      grovantDoorLock: 'Grovant Türschloss',
      grovantZigbeeModule: 'Grovant Zigbee-Modul',
      yaleDoormanZigbeeModule: 'Zigbee-Modul für Yale Doorman',
    },
  },
  energyConsumption: {
    about:
      'Sehen Sie den Stromverbrauch Ihres Zuhauses in Echtzeit.\n\nEin Lesegerät von Varnik wird an Ihren Stromzähler angeschlossen und zeigt in der App, wie viel Strom Sie verbrauchen. So sparen Sie leichter Energie.',
    name: 'Energieverbrauch in Echtzeit',
    products: {
      EMINorwegianHAN: 'EMI Norwegian HAN',
    },
  },
  healthService: {
    name: 'Gesundheitsdienst',
  },
  ezviz: {
    name: 'Kameralösung',
  },
  movrasen: {
    name: 'Movrasen',
    subtitle: 'Produkte für Ihr Smart Home',
  },
};
