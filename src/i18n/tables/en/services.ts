export const services = {
  homeAlarm: {
    name: 'Home alarm',
    about:
      'With a home alarm from Varnik you look after your home wherever you are. The sensors tell you about burglary, smoke, heat and water leaks.\n\nYou arm and disarm the alarm from the app or from the keypad, and you get a notification on your phone if something happens.\n\nThe system can be extended with more sensors whenever you need them.',
    products: {
      develcoSmokeSensor: 'Smoke Sensor',
      develcoHeatSensor: 'Heat Sensor',
      develcoWaterLeakSensor: 'Water Leak Sensor',
      develcoMotionSensorMini: 'Motion Sensor Mini',
      climaxPetImmuneSensor: 'Pet Immune Sensor',
      develcoWindowSensor: 'Door and Window Sensor',
      climaxIndoorSiren: 'Indoor Siren',
      climaxKeypad: 'Keypad',
    },
  },
  mannedSecurity: {
    name: 'Manned security',
    about:
      'With manned security from Varnik, your home alarm is connected to an alarm centre.\n\nWhen the alarm is triggered, the operators contact you and the contact persons you have registered, and send a guard when it is needed.\n\nThe service requires a home alarm.',
  },
  electronicDoorLock: {
    name: 'Keyless door lock',
    about:
      'With a keyless door lock from Varnik you unlock the door with a code, a key tag or the app.\n\nGive family and guests their own access, and see when the door was locked and unlocked.\n\nThe lock can also disarm the alarm when you come home.',
    products: {
      grovantDoorLock: 'Grovant door lock',
      grovantZigbeeModule: 'Grovant Zigbee module',
      yaleDoormanZigbeeModule: 'Zigbee module for Yale Doorman',
    },
  },
  energyConsumption: {
    about:
      'See the power consumption of your home in real time.\n\nA reader from Varnik is connected to your electricity meter and shows in the app how much power you use, so that it is easier to save energy.',
    name: 'Real-time energy consumption',
    products: {
      EMINorwegianHAN: 'EMI Norwegian HAN',
    },
  },
  healthService: {
    name: 'Health service',
  },
  ezviz: {
    name: 'Camera solution',
  },
  movrasen: {
    name: 'Movrasen',
    subtitle: 'Products for your smart home',
  },
};
