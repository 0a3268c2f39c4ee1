import type { services as english } from '../en/services';
import type { Some } from '../types';

export const services: Some<typeof english> = {
  homeAlarm: {
    name: 'Alarme domestique',
    about:
      "Avec une alarme domestique Varnik, vous veillez sur votre logement où que vous soyez. Les détecteurs vous signalent les intrusions, la fumée, la chaleur et les fuites d'eau.\n\nVous armez et désarmez l'alarme depuis l'application ou le clavier, et vous recevez une notification sur votre téléphone si quelque chose se produit.\n\nLe système peut être complété par d'autres détecteurs selon vos besoins.",
    products: {
      develcoSmokeSensor: 'Détecteur de fumée',
      develcoHeatSensor: 'Détecteur de chaleur',
      develcoWaterLeakSensor: "Détecteur de fuite d'eau",
      develcoMotionSensorMini: 'Détecteur de mouvement Mini',
      climaxPetImmuneSensor: 'Détecteur compatible animaux',
      develcoWindowSensor: 'Capteur de porte et fenêtre',
      climaxIndoorSiren: 'Sirène intérieure',
      climaxKeypad: 'Clavier',
    },
  },
  mannedSecurity: {
    name: 'Télésurveillance avec agents',
    about:
      "Avec la télésurveillance Varnik, votre alarme domestique est reliée à un centre de télésurveillance.\n\nLorsque l'alarme est déclenchée, les opérateurs vous contactent, ainsi que les contacts que vous avez enregistrés, et envoient un agent si nécessaire.\n\nLe service nécessite une alarme domestique.",
  },
  electronicDoorLock: {
    name: 'Serrure sans clé',
    about:
      "Avec une serrure sans clé Varnik, vous déverrouillez la porte avec un code, un badge ou l'application.\n\nDonnez à votre famille et à vos invités leur propre accès, et voyez quand la porte a été verrouillée et déverrouillée.\n\nLa serrure peut également désarmer l'alarme lorsque vous rentrez chez vous.",
    products: {
      grovantDoorLock: 'Serrure Grovant',
      grovantZigbeeModule: 'Module Zigbee Grovant',
      yaleDoormanZigbeeModule: 'Module Zigbee pour Yale Doorman',
    },
  },
  energyConsumption: {
    about:
      "Suivez la consommation électrique de votre logement en temps réel.\n\nUn lecteur Varnik est relié à votre compteur électrique et affiche votre consommation dans l'application, pour vous aider à économiser l'énergie.",
    name: "Consommation d'énergie en temps réel",
    products: {
      EMINorwegianHAN: 'EMI Norwegian HAN',
    },
  },
  healthService: {
    name: 'Service de santé',
  },
  ezviz: {
    name: 'Solution de caméras',
  },
  movrasen: {
    name: 'Movrasen',
    subtitle: 'Des produits pour votre maison connectée',
  },
};
