import type { AubrelAlarmAction, AubrelRuleType } from '#/core/enums';
import type {
  AubrelActivity,
  AubrelAlarm,
  AubrelMovementFields,
  AubrelRoomOccupancyFields,
  AubrelRule,
  AubrelTemperatureFields,
} from '../records';
import { get, getList, patch, post, remove } from './send';

type Body<Fields> = Fields & { name: string };
type Occupancy = Body<AubrelRoomOccupancyFields>;
type Movement = Body<AubrelMovementFields>;
type Temperature = Body<AubrelTemperatureFields>;
type New<Rule> = [body: Rule & { locationId: string }];
type Change<Rule> = [of: { id: string }, changes: Partial<Rule> & { enabled?: boolean }];
const atLocation = { query: ['locationId'] };

export const fetchAubrelRulesRequest = getList<[of: { locationId: string }], AubrelRule[]>('aubrel/rules');
export const fetchAubrelRuleRequest = get<[of: { id: string }], AubrelRule>('aubrel/rules/:id');
export const deleteAubrelRuleRequest = remove<[of: { id: string }]>('aubrel/rules/:id');
export const toggleAubrelRuleTypeActiveRequest =
  patch<[body: { locationId: string; ruleTypes: AubrelRuleType[]; active: boolean }]>('aubrel/rules');

export const createAubrelRoomOccupancyRuleRequest = post<New<Occupancy>>('aubrel/rules/room-occupancy');
export const updateAubrelRoomOccupancyRuleRequest = patch<Change<Occupancy>>('aubrel/rules/room-occupancy/:id');
export const createAubrelMovementRuleRequest = post<New<Movement>>('aubrel/rules/movement');
export const updateAubrelMovementRuleRequest = patch<Change<Movement>>('aubrel/rules/movement/:id');
export const createAubrelTemperatureRuleRequest = post<New<Temperature>>('aubrel/rules/temperature');
export const updateAubrelTemperatureRuleRequest = patch<Change<Temperature>>('aubrel/rules/temperature/:id');

export const fetchAubrelAlarmsRequest = getList<[locationId: string], AubrelAlarm[]>('aubrel/alarms', atLocation);
export const updateAubrelAlarmRequest =
  patch<[id: string, body: { action: AubrelAlarmAction; comment?: string }]>('aubrel/alarms/:id');
export const fetchAubrelActivityLogRequest = getList<[locationId: string], AubrelActivity[]>(
  'aubrel/activity-logs',
  atLocation,
);
