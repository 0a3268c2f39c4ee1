import type { ScreenRow, Session, Tour } from '#/testing/tour';
import type { DeviceDetailsScreens } from './routes';

const device = (name: string) => ({ params: { id: `villa-${name}` } });
const patch = (devices: Record<string, object>): Session['backend'] => ({
  homes: {
    villa: {
      location: { isCertifiedMode: true },
      devices: Object.fromEntries(Object.entries(devices).map(([name, change]) => [`villa-${name}`, change])),
    },
  },
});

// Rows with the same session share one app start, so each variant patches all of its devices at once.
const silent = ['smartplug-1', 'window-1', 'airquality-1', 'bulb-1', 'thermostat-1', 'iomodule-1', 'extensioncord-1'];
const noReadings = {
  variant: 'no-readings',
  backend: patch(Object.fromEntries(silent.map((name) => [name, { features: null }]))),
};
const eventful = patch({
  'smartplug-1': { features: { smartplug: { states: { onoff: { value: true }, autooff: { value: 100 } } } } },
  'window-1': { features: { alarm: { states: { alarm: { value: true }, tamper: { value: true } } } } },
  'airquality-1': { features: { voc: { states: { voc: { value: 2500 } } } } },
  'smartplug-2': { online: false },
  'thermostat-1': { online: false },
  'keypad-1': { configProgressPercentage: 40 },
  'iomodule-1': {
    features: { power: { states: { usb: { value: true } } }, input2: { states: { input: { value: true } } } },
    settings: {
      iomodule: {
        outputName1: 'Gate at the end of the driveway',
        outputButtonType1: 'openclose',
        outputButtonType2: 'lock',
        inputName2: 'Magnet switch of the garage door',
      },
    },
  },
});
const state = (variant: string) => ({ variant, backend: eventful });

/** The rows of one device: as it is in the demo data, and in each variant. */
const rows = (name: string, ...variants: Partial<ScreenRow<'IOModule'>>[]) =>
  [{}, ...variants].map((variant) => ({ ...device(name), ...variant })) as [ReturnType<typeof device>];

export const tour: Tour<typeof DeviceDetailsScreens> = {
  SmartPlug: rows('smartplug-1', noReadings, state('countdown'), { ...state('offline'), ...device('smartplug-2') }),
  WindowSensor: rows('window-1', noReadings, state('sabotage')),
  Siren: device('siren-1'),
  Keypad: rows('keypad-1', state('configuring')),
  HumiditySensor: device('humidity-1'),
  MotionIRP: device('motionIrp-1'),
  HeatSmokeSensor: device('heatsmoke-1'),
  FloodSensor: device('flood-1'),
  HAN: device('eminorwegianhan-1'),
  ClimaxDoorContact: device('door-1'),
  ClimaxSmokeDetector: device('smoke-1'),
  LightBulb: rows('bulb-1', noReadings),
  MotionSensor: rows('motion-1', { variant: 'removed', ...device('none') }),
  AirQualitySensor: rows('airquality-1', noReadings, state('unhealthy')),
  ElkoThermostat: rows('thermostat-1', noReadings, state('offline')),
  SmartPlugDovral: device('dovral-1'),
  Dimmer: device('dimmer-1'),
  PanicButton: device('panicbutton-1'),
  PassiveBatteryDevice: device('smoke-2'),
  IOModule: rows('iomodule-1', noReadings, state('named'), {
    variant: 'keychain',
    as: 'keyholder',
    edition: 'olsvane',
    params: { id: 'office-iomodule-1', dashboardType: 'keychain' },
  }),
  ExtensionCord: rows('extensioncord-1', noReadings),
  NamronHeatingPanel: device('heater-1'),
};
