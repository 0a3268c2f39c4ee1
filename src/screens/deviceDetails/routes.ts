import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { DashboardType } from '#/homes/dashboardType';

type DeviceParams = { id: string };

declare module '#/core/navigation/routes' {
  interface Routes {
    SmartPlug: DeviceParams;
    WindowSensor: DeviceParams;
    Siren: DeviceParams;
    Keypad: DeviceParams;
    HumiditySensor: DeviceParams;
    MotionIRP: DeviceParams;
    HeatSmokeSensor: DeviceParams;
    FloodSensor: DeviceParams;
    HAN: DeviceParams;
    ClimaxDoorContact: DeviceParams;
    ClimaxSmokeDetector: DeviceParams;
    LightBulb: DeviceParams;
    MotionSensor: DeviceParams;
    AirQualitySensor: DeviceParams;
    ElkoThermostat: DeviceParams;
    SmartPlugDovral: DeviceParams;
    Dimmer: DeviceParams;
    PanicButton: DeviceParams;
    PassiveBatteryDevice: DeviceParams;
    IOModule: DeviceParams & { dashboardType?: DashboardType };
    ExtensionCord: DeviceParams;
    NamronHeatingPanel: DeviceParams;
  }
}

export { DoorLockAdvancedPlaceholderTab, DoorLockAdvancedTab } from './doorLock/routes';

const Sensor = onDemand(() => import('./sensors/SensorDetails'), 'SensorDetails');
const Light = onDemand(() => import('./controls/Light'), 'Light');
const SmartPlug = onDemand(() => import('./controls/SmartPlug'), 'SmartPlug');

export const DeviceDetailsScreens = {
  SmartPlug,
  WindowSensor: Sensor,
  Siren: Sensor,
  Keypad: Sensor,
  HumiditySensor: Sensor,
  MotionIRP: Sensor,
  HeatSmokeSensor: Sensor,
  FloodSensor: Sensor,
  HAN: Sensor,
  ClimaxDoorContact: Sensor,
  ClimaxSmokeDetector: Sensor,
  LightBulb: Light,
  MotionSensor: Sensor,
  AirQualitySensor: Sensor,
  ElkoThermostat: onDemand(() => import('./controls/ElkoThermostat'), 'ElkoThermostat'),
  SmartPlugDovral: SmartPlug,
  Dimmer: Light,
  PanicButton: Sensor,
  PassiveBatteryDevice: Sensor,
  IOModule: onDemand(() => import('./ioModule/DetailsPage'), 'DetailsPage'),
  ExtensionCord: onDemand(() => import('./controls/ExtensionCord'), 'ExtensionCord'),
  NamronHeatingPanel: onDemand(() => import('./controls/NamronHeatingPanel'), 'NamronHeatingPanel'),
} satisfies RouteMap;
