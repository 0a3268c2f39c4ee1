import type { Step, Tour } from '#/testing/tour';
import type { DeviceDetailsScreens } from './routes';

const lock = { id: 'villa-idlock-1', rootLocationId: 'villa' };
const openLock: Step[] = [{ navigate: 'DoorLock', params: { id: lock.id } }];

export const tour: Tour<typeof DeviceDetailsScreens> = {
  SmartPlug: { params: { id: 'villa-smartplug-1' } },
  WindowSensor: { params: { id: 'villa-window-1' } },
  Siren: { params: { id: 'villa-siren-1' } },
  Keypad: { params: { id: 'villa-keypad-1' } },
  HumiditySensor: { params: { id: 'villa-humidity-1' } },
  MotionIRP: { params: { id: 'villa-motionIrp-1' } },
  HeatSmokeSensor: { params: { id: 'villa-heatsmoke-1' } },
  FloodSensor: { params: { id: 'villa-flood-1' } },
  HAN: { params: { id: 'villa-eminorwegianhan-1' } },
  ClimaxDoorContact: { params: { id: 'villa-door-1' } },
  ClimaxSmokeDetector: { params: { id: 'villa-smoke-1' } },
  LightBulb: { params: { id: 'villa-bulb-1' } },
  MotionSensor: { params: { id: 'villa-motion-1' } },
  AirQualitySensor: { params: { id: 'villa-airquality-1' } },
  ElkoThermostat: { params: { id: 'villa-thermostat-1' } },
  SmartPlugDovral: { params: { id: 'villa-dovral-1' } },
  Dimmer: { params: { id: 'villa-dimmer-1' } },
  PanicButton: { params: { id: 'villa-panicbutton-1' } },
  PassiveBatteryDevice: { params: { id: 'villa-smoke-2' } },
  IOModule: { params: { id: 'villa-iomodule-1' } },
  ExtensionCord: { params: { id: 'villa-extensioncord-1' } },
  NamronHeatingPanel: { params: { id: 'villa-heater-1' } },
  DoorLock: { params: { id: lock.id } },
  HingeDirectionSettings: { via: openLock },
  AccessActivity: { via: openLock },
  DoorLockAccessManagementNavigator: {
    via: openLock,
    params: lock,
    screens: { DoorLockAppUsers: {}, DoorLockGuestUsers: {} },
  },
  CreateDoorCode: { via: openLock, params: { ...lock, userId: 'user' } },
  ManageUserAccess: { via: openLock, params: { ...lock, userId: 'user' } },
};
