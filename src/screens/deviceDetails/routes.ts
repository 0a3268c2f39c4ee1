import type { TabParams } from '#/components/Tabs/createTabNavigator';
import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { DashboardType } from '#/homes/dashboardType';
import { placeholder, tabPlaceholder } from '#/screens/placeholder';

type DeviceParams = { id: string };
/** `id` is the lock. */
type LockParams = DeviceParams & { rootLocationId: string };
type LockUserParams = LockParams & { userId: string };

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
    DoorLock: DeviceParams;
    HingeDirectionSettings: undefined;
    AccessActivity: undefined;
    DoorLockAccessManagementNavigator: LockParams;
    /** The tabs inherit their navigator's params. */
    DoorLockAppUsers: (Partial<LockParams> & TabParams) | undefined;
    DoorLockGuestUsers: (Partial<LockParams> & TabParams & { message?: string | null }) | undefined;
    CreateDoorCode: LockUserParams & { editMode?: boolean };
    ManageUserAccess: LockUserParams;
  }
}

/** The "Advanced" tabs of the two door-lock settings routes, which `settings/routes.ts` builds. */
export const DoorLockAdvancedTab = tabPlaceholder('Advanced');
export const DoorLockAdvancedPlaceholderTab = tabPlaceholder('Advanced');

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
  DoorLock: placeholder('DoorLock'),
  HingeDirectionSettings: placeholder('HingeDirectionSettings'),
  AccessActivity: placeholder('AccessActivity'),
  DoorLockAccessManagementNavigator: createTabNavigator(
    {
      DoorLockAppUsers: {
        screen: tabPlaceholder('DoorLockAppUsers'),
        navigationOptions: { title: 'screens.deviceDetails.doorLock.accessManagement.appUsersTabTitle' },
      },
      DoorLockGuestUsers: {
        screen: tabPlaceholder('DoorLockGuestUsers'),
        navigationOptions: { title: 'screens.deviceDetails.doorLock.accessManagement.guestsTabTitle' },
      },
    },
    { navigationOptions: { title: 'screens.deviceDetails.doorLock.accessManagement.screenTitle' } },
  ),
  CreateDoorCode: placeholder('CreateDoorCode'),
  ManageUserAccess: placeholder('ManageUserAccess'),
} satisfies RouteMap;
