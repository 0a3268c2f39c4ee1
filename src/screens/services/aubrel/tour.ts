import type { Tour } from '#/testing/tour';
import type { AubrelScreens } from './routes';

const movement = { name: 'Mornings', days: [0, 1, 2] };
const occupancy = { name: 'Living room', roomId: 'villa-floor-0-room-3', roomOccupancyInMinutes: 60 };

const ketorin = { edition: 'ketorin' } as const;

export const tour: Tour<typeof AubrelScreens> = {
  AubrelEnableService: ketorin,
  AubrelServiceDetails: ketorin,
  AubrelMovementStack: {
    ...ketorin,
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
    ...ketorin,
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
    ...ketorin,
    screens: {
      AubrelTemperatureOverview: {},
      AubrelTemperatureSetup: {},
      AubrelTemperatureRooms: { params: { name: 'Too cold', minTemperature: 16 } },
      AubrelTemperatureEditRule: { params: { id: 'villa-care-2' } },
    },
  },
  AubrelAlarms: { ...ketorin, screens: { AubrelActiveAlarms: {}, AubrelResolvedAlarms: {} } },
  AubrelInfo: ketorin,
  AubrelAlarmActive: { ...ketorin, params: { id: 'villa-care-alarm-1' } },
  AubrelAlarmResolved: { ...ketorin, params: { id: 'villa-care-alarm-2' } },
  AubrelActivityLog: ketorin,
};
