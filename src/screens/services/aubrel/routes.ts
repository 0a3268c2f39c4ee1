import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { placeholder, tabPlaceholder } from '#/screens/placeholder';

type Dirty = { dirty?: boolean };
type MovementSetup = { name: string; days: number[] };
type RoomOccupancyDevicesParams = { roomId: string } & (
  | { isEditing: true; selectedDeviceIds: string[] }
  | { isEditing?: false; name: string; roomOccupancyInMinutes: number; insideDevices?: string[] }
);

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
    AubrelRoomOccupancyInsideDevices: RoomOccupancyDevicesParams;
    AubrelRoomOccupancyOutsideDevices: RoomOccupancyDevicesParams;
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
  AubrelEnableService: placeholder('AubrelEnableService'),
  AubrelServiceDetails: placeholder('AubrelServiceDetails'),
  AubrelMovementStack: stack({
    AubrelMovementOverview: placeholder('AubrelMovementOverview'),
    AubrelMovementSetup: placeholder('AubrelMovementSetup'),
    AubrelMovementTime: placeholder('AubrelMovementTime'),
    AubrelMovementRooms: placeholder('AubrelMovementRooms'),
    AubrelMovementEditRule: placeholder('AubrelMovementEditRule'),
  }),
  AubrelRoomOccupancyStack: stack({
    AubrelRoomOccupancyOverview: placeholder('AubrelRoomOccupancyOverview'),
    AubrelRoomOccupancySetup: placeholder('AubrelRoomOccupancySetup'),
    AubrelRoomOccupancyRoom: placeholder('AubrelRoomOccupancyRoom'),
    AubrelRoomOccupancyInsideDevices: placeholder('AubrelRoomOccupancyInsideDevices'),
    AubrelRoomOccupancyOutsideDevices: placeholder('AubrelRoomOccupancyOutsideDevices'),
    AubrelRoomOccupancyEditRule: placeholder('AubrelRoomOccupancyEditRule'),
  }),
  AubrelTemperatureStack: stack({
    AubrelTemperatureOverview: placeholder('AubrelTemperatureOverview'),
    AubrelTemperatureSetup: placeholder('AubrelTemperatureSetup'),
    AubrelTemperatureRooms: placeholder('AubrelTemperatureRooms'),
    AubrelTemperatureEditRule: placeholder('AubrelTemperatureEditRule'),
  }),
  AubrelAlarms: createTabNavigator(
    {
      AubrelActiveAlarms: {
        screen: tabPlaceholder('AubrelActiveAlarms'),
        navigationOptions: { title: 'screens.aubrel.alarms.active' },
      },
      AubrelResolvedAlarms: {
        screen: tabPlaceholder('AubrelResolvedAlarms'),
        navigationOptions: { title: 'screens.aubrel.alarms.resolved' },
      },
    },
    { navigationOptions: { title: 'screens.aubrel.alarms.screenTitle' } },
  ),
  AubrelInfo: placeholder('AubrelInfo'),
  AubrelAlarmActive: placeholder('AubrelAlarmActive'),
  AubrelAlarmResolved: placeholder('AubrelAlarmResolved'),
  AubrelActivityLog: placeholder('AubrelActivityLog'),
} satisfies RouteMap;
