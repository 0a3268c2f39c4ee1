import type { TabParams } from '#/components/Tabs/createTabNavigator';
import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import type { RouteMap } from '#/core/navigation/navigators';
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

export const DeviceDetailsScreens = {
  SmartPlug: placeholder('SmartPlug'),
  WindowSensor: placeholder('WindowSensor'),
  Siren: placeholder('Siren'),
  Keypad: placeholder('Keypad'),
  HumiditySensor: placeholder('HumiditySensor'),
  MotionIRP: placeholder('MotionIRP'),
  HeatSmokeSensor: placeholder('HeatSmokeSensor'),
  FloodSensor: placeholder('FloodSensor'),
  HAN: placeholder('HAN'),
  ClimaxDoorContact: placeholder('ClimaxDoorContact'),
  ClimaxSmokeDetector: placeholder('ClimaxSmokeDetector'),
  LightBulb: placeholder('LightBulb'),
  MotionSensor: placeholder('MotionSensor'),
  AirQualitySensor: placeholder('AirQualitySensor'),
  ElkoThermostat: placeholder('ElkoThermostat'),
  SmartPlugDovral: placeholder('SmartPlugDovral'),
  Dimmer: placeholder('Dimmer'),
  PanicButton: placeholder('PanicButton'),
  PassiveBatteryDevice: placeholder('PassiveBatteryDevice'),
  IOModule: placeholder('IOModule'),
  ExtensionCord: placeholder('ExtensionCord'),
  NamronHeatingPanel: placeholder('NamronHeatingPanel'),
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
