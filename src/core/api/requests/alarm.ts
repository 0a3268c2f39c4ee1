import { AlarmProfiles, type AlarmStateValue } from '#/core/enums';
import type { AlarmLogEntry } from '../records';
import { get, post, remove } from './send';

export const SirenProfile = {
  SIREN_STAY: 'SIREN_STAY',
  SIREN_ENTRY_EXIT: 'SIREN_ENTRY_EXIT',
  SIREN_ALARM: 'SIREN_ALARM',
  SIREN_NIGHT: 'SIREN_NIGHT',
} as const;
export type SirenProfile = (typeof SirenProfile)[keyof typeof SirenProfile];

/** The settings field that holds a profile's value, in devices and in the gateway. */
export const alarmProfileKey = {
  [AlarmProfiles.ARMED_AWAY]: 'alarmProfileAway',
  [AlarmProfiles.ARMED_NIGHT]: 'alarmProfileNight',
  [AlarmProfiles.ARMED_STAY]: 'alarmProfileStay',
  [SirenProfile.SIREN_ENTRY_EXIT]: 'sirenLevelEntryExit',
  [SirenProfile.SIREN_ALARM]: 'sirenLevelAlarm',
  [SirenProfile.SIREN_NIGHT]: 'sirenLevelNightDelay',
  [SirenProfile.SIREN_STAY]: 'sirenLevelStayDelay',
} as const;

export type ArmAlarmPayload = {
  locationId: string;
  pin?: string;
  alarmProfile: AlarmProfiles;
  deviceIdsToBypass?: string[];
  allowArmingWhenFault?: boolean;
};
/** The `details` of an error response to arming or disarming. */
export type AlarmErrorDetails = {
  remainingPinAttempts?: number;
  suspendedUntil?: string;
  gatewayWithSabotage?: unknown;
  gatewayWithTroubleFault?: unknown;
  hasDevicesWithAlarmState?: boolean;
  devicesToBypass?: string[];
};
type AlarmUser = { locationId: string; userId: string };

/** Takes `targetUserId` for a guest's PIN, or the account `password` for one's own (technicians need none). */
export const createAlarmPinRequest =
  post<[body: { pin: string; locationId: string; password?: string; targetUserId?: string }]>('/alarm/pin');
export const deleteAlarmPinRequest = remove<[body: { locationId: string; targetUserId: string }]>('/alarm/pin');
export const validateAlarmPinRequest = post<[body: { pin: string; locationId: string }], { isValid: boolean }>(
  '/alarm/pin/validate',
  { needs: ({ isValid }) => typeof isValid === 'boolean' },
);
export const armAlarmRequest = post<[body: ArmAlarmPayload, signal?: AbortSignal]>('/alarm/arm');
export const disarmAlarmRequest =
  post<[body: { pin?: string; locationId: string }, signal?: AbortSignal]>('/alarm/disarm');
export const getAlarmStateRequest = get<[rootLocationId: string], { state: AlarmStateValue; timestamp: string }>(
  '/alarm/state/:rootLocationId',
  { needs: 'state' },
);
/** `lastKey` is the previous page's `lastKey`, as JSON. */
export const getAlarmActivitiesRequest = get<
  [page: { locationId: string; lastKey?: string }],
  { data: AlarmLogEntry[]; lastKey?: object }
>('/alarm/activities/:locationId/:lastKey?', { needs: ({ data }) => Array.isArray(data) });
export const createAlarmTagRequest = post<[body: AlarmUser, signal?: AbortSignal]>('/alarm/tag');
export const deleteAlarmTagRequest = remove<[of: AlarmUser]>('/alarm/tag', { query: ['locationId', 'userId'] });
