import type { Tour } from '#/testing/tour';
import type { AubrelScreens } from './routes';

const movement = { name: 'Mornings', days: [0, 1, 2] };
const occupancy = { name: 'Bathroom', roomId: 'villa-floor-0-room-4', roomOccupancyInMinutes: 60 };

export const tour: Tour<typeof AubrelScreens> = {
  AubrelEnableService: {},
  AubrelServiceDetails: {},
  AubrelMovementStack: {
    screens: {
      AubrelMovementOverview: {},
      AubrelMovementSetup: {},
      AubrelMovementTime: { params: movement },
      AubrelMovementRooms: {
        params: () => ({ ...movement, bedTime: new Date(), wakeTime: new Date(), movementPeriod: 120 }),
      },
      AubrelMovementEditRule: { params: { ruleId: 'villa-care-1' } },
    },
  },
  AubrelRoomOccupancyStack: {
    screens: {
      AubrelRoomOccupancyOverview: {},
      AubrelRoomOccupancySetup: {},
      AubrelRoomOccupancyRoom: {},
      AubrelRoomOccupancyInsideDevices: { params: occupancy },
      AubrelRoomOccupancyOutsideDevices: { params: { ...occupancy, insideDevices: [] } },
      AubrelRoomOccupancyEditRule: { params: { ruleId: 'villa-care-3' } },
    },
  },
  AubrelTemperatureStack: {
    screens: {
      AubrelTemperatureOverview: {},
      AubrelTemperatureSetup: {},
      AubrelTemperatureRooms: { params: { name: 'Too cold', minTemperature: 16 } },
      AubrelTemperatureEditRule: { params: { id: 'villa-care-2' } },
    },
  },
  AubrelAlarms: { screens: { AubrelActiveAlarms: {}, AubrelResolvedAlarms: {} } },
  AubrelInfo: {},
  AubrelAlarmActive: { params: { id: 'villa-care-alarm-1' } },
  AubrelAlarmResolved: { params: { id: 'villa-care-alarm-2' } },
  AubrelActivityLog: {},
};
