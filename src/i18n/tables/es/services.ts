/*
 * Holds the Spanish names, descriptions and product labels of the home services. A lookup walks
 * from service to field and, for products, one level further: homeAlarm.products.climaxKeypad
 * gives 'Teclado'. The English table is imported as a type only, so it shapes this object at
 * compile time and isn't loaded at run time by that import.
 */
import type { services as english } from '../en/services';
import type { Some } from '../types';

/**
 * Services don't share one set of fields: mannedSecurity has no products, healthService and ezviz
 * have just a name, and movrasen has a subtitle but no about. Code that loops over services can't
 * count on about or products being here. In the about texts \n\n separates paragraphs, so the
 * display has to honour line breaks. Keys must stay as spelled because lookups use them, while
 * their order has no effect.
 */
export const services: Some<typeof english> = {
  homeAlarm: {
    name: 'Alarma para el hogar',
    about:
      'Con una alarma para el hogar de Varnik cuidas de tu casa estés donde estés. Los sensores te avisan de robos, humo, calor y fugas de agua.\n\nArmas y desarmas la alarma desde la aplicación o desde el teclado, y recibes una notificación en el teléfono si ocurre algo.\n\nEl sistema se puede ampliar con más sensores cuando los necesites.',
    products: {
      develcoSmokeSensor: 'Detector de humo',
      develcoHeatSensor: 'Detector de calor',
      develcoWaterLeakSensor: 'Detector de fugas de agua',
      develcoMotionSensorMini: 'Mini sensor de movimiento',
      climaxPetImmuneSensor: 'Sensor inmune a mascotas',
      develcoWindowSensor: 'Sensor de puerta y ventana',
      climaxIndoorSiren: 'Sirena de interior',
      climaxKeypad: 'Teclado',
    },
  },
  mannedSecurity: {
    name: 'Seguridad con vigilantes',
    about:
      'Con la seguridad con vigilantes de Varnik, tu alarma para el hogar está conectada a una central de alarmas.\n\nCuando salta la alarma, los operadores se ponen en contacto contigo y con las personas de contacto que hayas registrado, y envían a un vigilante cuando hace falta.\n\nEl servicio requiere una alarma para el hogar.',
  },
  electronicDoorLock: {
    name: 'Cerradura sin llave',
    about:
      'Con una cerradura sin llave de Varnik desbloqueas la puerta con un código, una etiqueta de acceso o la aplicación.\n\nDa a tu familia y a tus invitados su propio acceso y consulta cuándo se ha bloqueado y desbloqueado la puerta.\n\nLa cerradura también puede desarmar la alarma cuando llegas a casa.',
    products: {
      grovantDoorLock: 'Cerradura Grovant',
      grovantZigbeeModule: 'Módulo Zigbee de Grovant',
      yaleDoormanZigbeeModule: 'Módulo Zigbee para Yale Doorman',
    },
  },
  energyConsumption: {
    about:
      'Consulta el consumo de energía de tu casa en tiempo real.\n\nUn lector de Varnik se conecta a tu contador de electricidad y muestra en la aplicación cuánta energía usas, para que sea más fácil ahorrar.',
    name: 'Consumo de energía en tiempo real',
    products: {
      EMINorwegianHAN: 'EMI Norwegian HAN',
    },
  },
  healthService: {
    name: 'Servicio de salud',
  },
  ezviz: {
    name: 'Solución de cámaras',
  },
  movrasen: {
    name: 'Movrasen',
    subtitle: 'Productos para tu hogar inteligente',
  },
};
