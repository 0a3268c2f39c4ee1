import type { ScreenRow, Session, Tour } from '#/testing/tour';
import type { DeviceDetailsScreens } from './routes';

const devices = {
  SmartPlug: 'villa-smartplug-1',
  WindowSensor: 'villa-window-1',
  Siren: 'villa-siren-1',
  Keypad: 'villa-keypad-1',
  HumiditySensor: 'villa-humidity-1',
  MotionIRP: 'villa-motionIrp-1',
  HeatSmokeSensor: 'villa-heatsmoke-1',
  FloodSensor: 'villa-flood-1',
  HAN: 'villa-eminorwegianhan-1',
  ClimaxDoorContact: 'villa-door-1',
  ClimaxSmokeDetector: 'villa-smoke-1',
  LightBulb: 'villa-bulb-1',
  MotionSensor: 'villa-motion-1',
  AirQualitySensor: 'villa-airquality-1',
  ElkoThermostat: 'villa-thermostat-1',
  SmartPlugDovral: 'villa-dovral-1',
  Dimmer: 'villa-dimmer-1',
  PanicButton: 'villa-panicbutton-1',
  PassiveBatteryDevice: 'villa-smoke-2',
  IOModule: 'villa-iomodule-1',
  ExtensionCord: 'villa-extensioncord-1',
  NamronHeatingPanel: 'villa-heater-1',
};

const allDevices = (change: { features: null } | { online: false }): Session['backend'] => ({
  homes: { villa: { devices: Object.fromEntries(Object.values(devices).map((id) => [id, change as object])) } },
});

function rows(route: keyof typeof devices) {
  const params = { id: devices[route] };
  return [
    { params },
    { params, variant: 'no readings', backend: allDevices({ features: null }) },
    { params, variant: 'offline', edition: 'brostal', backend: allDevices({ online: false }) },
  ] as [ScreenRow<'SmartPlug'>, ...ScreenRow<'SmartPlug'>[]];
}

export const tour: Tour<typeof DeviceDetailsScreens> = {
  SmartPlug: rows('SmartPlug'),
  WindowSensor: rows('WindowSensor'),
  Siren: rows('Siren'),
  Keypad: rows('Keypad'),
  HumiditySensor: rows('HumiditySensor'),
  MotionIRP: rows('MotionIRP'),
  HeatSmokeSensor: rows('HeatSmokeSensor'),
  FloodSensor: rows('FloodSensor'),
  HAN: rows('HAN'),
  ClimaxDoorContact: rows('ClimaxDoorContact'),
  ClimaxSmokeDetector: rows('ClimaxSmokeDetector'),
  LightBulb: rows('LightBulb'),
  MotionSensor: rows('MotionSensor'),
  AirQualitySensor: rows('AirQualitySensor'),
  ElkoThermostat: rows('ElkoThermostat'),
  SmartPlugDovral: rows('SmartPlugDovral'),
  Dimmer: rows('Dimmer'),
  PanicButton: rows('PanicButton'),
  PassiveBatteryDevice: rows('PassiveBatteryDevice'),
  IOModule: rows('IOModule'),
  ExtensionCord: rows('ExtensionCord'),
  NamronHeatingPanel: rows('NamronHeatingPanel'),
};
