import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';

type Dirty = { dirty?: boolean };
type MovementSetup = { name: string; days: number[] };
type RoomOccupancySetup = { isEditing?: false; name: string; roomId: string; roomOccupancyInMinutes: number };
/** Without a `roomId`, all rooms are offered. */
type EditedDevices = { isEditing: true; selectedDeviceIds: string[]; roomId?: string };

declare module '#/core/navigation/routes' {
  interface Routes {
    AubrelEnableService: undefined;
    AubrelServiceDetails: undefined;
    AubrelInfo: undefined;
    AubrelActivityLog: undefined;

    AubrelMovementStack: undefined;
    AubrelMovementOverview: undefined;
    AubrelMovementSetup: Dirty | undefined;
    AubrelMovementTime: MovementSetup;
    /** `movementPeriod` is in minutes. */
    AubrelMovementRooms: MovementSetup & { bedTime: Date; wakeTime: Date; movementPeriod: number };
    AubrelMovementEditRule: Dirty & { ruleId: string };

    AubrelRoomOccupancyStack: undefined;
    AubrelRoomOccupancyOverview: undefined;
    AubrelRoomOccupancySetup: (Dirty & { selectedRoomId?: string; selectedRoomName?: string }) | undefined;
    AubrelRoomOccupancyRoom: { selectedRoomId?: string } | undefined;
    AubrelRoomOccupancyInsideDevices: RoomOccupancySetup | EditedDevices;
    AubrelRoomOccupancyOutsideDevices: (RoomOccupancySetup & { insideDevices: string[] }) | EditedDevices;
    /** `ruleId` is optional, since the device choices return to it with their selection only. */
    AubrelRoomOccupancyEditRule: Dirty & { ruleId?: string; insideDevices?: string[]; outsideDevices?: string[] };

    AubrelTemperatureStack: undefined;
    AubrelTemperatureOverview: undefined;
    AubrelTemperatureSetup: Dirty | undefined;
    AubrelTemperatureRooms: { name: string; minTemperature?: number; maxTemperature?: number };
    AubrelTemperatureEditRule: Dirty & { id: string; goBackToDashboard?: boolean };

    AubrelAlarms: undefined;
    AubrelActiveAlarms: undefined;
    AubrelResolvedAlarms: undefined;
    AubrelAlarmActive: { id: string };
    AubrelAlarmResolved: { id: string };
  }
}

export const AubrelScreens = {
  AubrelEnableService: onDemand(() => import('./EnableService'), 'AubrelEnableService'),
  AubrelServiceDetails: onDemand(() => import('./ServiceDetails'), 'AubrelServiceDetails'),
  AubrelMovementStack: stack({
    AubrelMovementOverview: onDemand(() => import('./rules/Overview'), 'AubrelMovementOverview'),
    AubrelMovementSetup: onDemand(() => import('./rules/movement/NewRule'), 'AubrelMovementSetup'),
    AubrelMovementTime: onDemand(() => import('./rules/movement/NewRule'), 'AubrelMovementTime'),
    AubrelMovementRooms: onDemand(() => import('./rules/movement/NewRule'), 'AubrelMovementRooms'),
    AubrelMovementEditRule: onDemand(() => import('./rules/movement/EditRule'), 'AubrelMovementEditRule'),
  }),
  AubrelRoomOccupancyStack: stack({
    AubrelRoomOccupancyOverview: onDemand(() => import('./rules/Overview'), 'AubrelRoomOccupancyOverview'),
    AubrelRoomOccupancySetup: onDemand(() => import('./rules/roomOccupancy/NewRule'), 'AubrelRoomOccupancySetup'),
    AubrelRoomOccupancyRoom: onDemand(() => import('./rules/roomOccupancy/RoomChoice'), 'AubrelRoomOccupancyRoom'),
    AubrelRoomOccupancyInsideDevices: onDemand(
      () => import('./rules/roomOccupancy/DeviceChoices'),
      'AubrelRoomOccupancyInsideDevices',
    ),
    AubrelRoomOccupancyOutsideDevices: onDemand(
      () => import('./rules/roomOccupancy/DeviceChoices'),
      'AubrelRoomOccupancyOutsideDevices',
    ),
    AubrelRoomOccupancyEditRule: onDemand(
      () => import('./rules/roomOccupancy/EditRule'),
      'AubrelRoomOccupancyEditRule',
    ),
  }),
  AubrelTemperatureStack: stack({
    AubrelTemperatureOverview: onDemand(() => import('./rules/Overview'), 'AubrelTemperatureOverview'),
    AubrelTemperatureSetup: onDemand(() => import('./rules/temperature/NewRule'), 'AubrelTemperatureSetup'),
    AubrelTemperatureRooms: onDemand(() => import('./rules/temperature/NewRule'), 'AubrelTemperatureRooms'),
    AubrelTemperatureEditRule: onDemand(() => import('./rules/temperature/EditRule'), 'AubrelTemperatureEditRule'),
  }),
  AubrelAlarms: createTabNavigator(
    {
      AubrelActiveAlarms: {
        screen: onDemand(() => import('./alarms/AlarmLists'), 'AubrelAlarmsActive'),
        navigationOptions: { title: 'screens.aubrel.alarms.active' },
      },
      AubrelResolvedAlarms: {
        screen: onDemand(() => import('./alarms/AlarmLists'), 'AubrelAlarmsResolved'),
        navigationOptions: { title: 'screens.aubrel.alarms.resolved' },
      },
    },
    { navigationOptions: { title: 'screens.aubrel.alarms.screenTitle' } },
  ),
  AubrelInfo: onDemand(() => import('./Info'), 'AubrelInfo'),
  AubrelAlarmActive: onDemand(() => import('./alarms/AlarmDetails'), 'AubrelAlarmActive'),
  AubrelAlarmResolved: onDemand(() => import('./alarms/AlarmDetails'), 'AubrelAlarmResolved'),
  AubrelActivityLog: onDemand(() => import('./ActivityLog'), 'AubrelActivityLog'),
} satisfies RouteMap;
