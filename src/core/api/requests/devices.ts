import type { DeviceAccessMethodType, DeviceAlarmReactions, IomoduleInputIasActivation } from '#/core/enums';
import type { GatewayActivityEntry } from '../records';
import { get, getList, type More, patch, post, remove } from './send';

/** What a door lock reports, as its event history names it. */
export const DoorLockEventFeatureState = {
  AUTO_LOCK: 'reportautolock',
  LOCKED: 'reportlocked',
  EVENT: 'reportevent',
  SECURE_SENSOR: 'reportsecuresensor',
  LOW_BATTERY: 'reportlowbat',
  UNKNOWN_CARD: 'reportunknowncard',
  LOCK_STATE: 'lockstate',
} as const;
export type DoorLockEventFeatureState = (typeof DoorLockEventFeatureState)[keyof typeof DoorLockEventFeatureState];

export type DeviceActionBody = { feature: string; action: string; params: Record<string, unknown> };
type Page = { id: string; limit: number; offset: number };
/** Some commands are accepted with an empty body. */
type Accepted = { timestamp?: string } | undefined;
type NewDevice = { name?: string; serialNumber: string; locationId: string; modelId?: string };
type AlarmReactions = Record<'alarmReactionAway' | 'alarmReactionNight' | 'alarmReactionStay', DeviceAlarmReactions>;
type InputActions = {
  controloutput1: boolean;
  controloutput2: boolean;
  iasactivation: IomoduleInputIasActivation;
  reversepolarity: boolean;
};

export type DeviceEvent = More & {
  featureState: DoorLockEventFeatureState;
  /** A boolean state, or for "reportevent" a `DeviceMessages` code. */
  value?: string | boolean;
  userName?: string;
  lastUpdated: string;
};
type DeviceAccess = More & { userId: string; type: DeviceAccessMethodType; partOfAlarmSystem?: boolean };
export type DeviceAccessBody = {
  userId: string;
  type: DeviceAccessMethodType;
  /** The door code. */
  value?: string;
  notificationEmail?: string;
  sendEmailNotification: boolean;
};

export const makeDeviceActionRequest = post<[id: string, body: DeviceActionBody, signal?: AbortSignal], Accepted>(
  '/devices/:id/action',
);
/** Switches the device off after some minutes; 0 cancels that. */
export const setDeviceAutoOffRequest = (id: string, value: number) =>
  makeDeviceActionRequest(id, { feature: 'smartplug', action: 'autooff', params: { value } });
export const lockDoorLockRequest =
  post<[id: string, body: { lock: boolean; pin?: string }, signal?: AbortSignal]>('/devices/:id/lock');
export const getConsumptionValuesRequest = get<
  [of: { id: string; dateFrom: string; dateTo: string; stepSize: number }],
  { deviceId: string; history: { dateTo: string; value: number }[] }
>('/devices/:id/demand', { needs: ({ history }) => Array.isArray(history) });

export const addDeviceRequest = post<
  [body: NewDevice & More],
  { id: string; name: string; manualName: boolean; modelId: string }
>('/devices', { needs: 'id' });
export const updateDeviceRequest =
  patch<[id: string, body: { name?: string; locationId?: string; forceUpdate?: boolean } & More]>('/devices/:id');
export const deleteDeviceRequest = remove<[id: string]>('/devices/:id');
export const getDeviceEventHistory = getList<[page: Page], DeviceEvent[]>('/devices/:id/event-history');
/** Also serves the gateway, by its own id. */
export const getDevicesFeaturesHistoryRequest = getList<[page: Page], GatewayActivityEntry[]>(
  '/devices/:id/features-history',
);

export const changeDeviceAlarmProfileRequest =
  patch<[id: string, body: { [profile in 'alarmProfileAway' | 'alarmProfileNight' | 'alarmProfileStay']?: boolean }]>(
    '/devices/:id/alarm-profile',
  );
export const updateDeviceAlarmReactionRequest =
  patch<[id: string, body: Partial<AlarmReactions>]>('/devices/:id/alarm-reaction');

export const updateDoorLockSettingsRequest =
  patch<[id: string, body: Record<string, unknown>, signal?: AbortSignal]>('/devices/:id/settings');
export const getDoorLockUsersRequest = getList<[id: string], DeviceAccess[]>('/devices/:id/access');
export const createDoorLockUserAccessRequest =
  post<[id: string, body: DeviceAccessBody, signal?: AbortSignal]>('/devices/:id/access');
export const updateDoorLockUserAccessRequest =
  patch<
    [
      id: string,
      body: { userId: string; partOfAlarmSystem?: boolean } & Partial<DeviceAccessBody>,
      signal?: AbortSignal,
    ]
  >('/devices/:id/access');
export const deleteDoorLockUserAccessRequest =
  remove<[id: string, body: { userId: string; type: DeviceAccessMethodType }, signal?: AbortSignal]>(
    '/devices/:id/access',
  );
/** Makes the lock wait for a key tag or a finger. */
export const scanTagRequest =
  post<[id: string, body: { type: DeviceAccessMethodType; userId: string; sendEmailNotification?: boolean }]>(
    '/devices/:id/access/scan-tag',
  );

export const updateDeviceInputActionsRequest = patch<
  [of: { id: string; feature: string }, body: Partial<InputActions>],
  Accepted
>('/devices/:id/input-actions/:feature');
export const updateDeviceOutputActionsRequest = patch<
  [of: { id: string; feature: string }, body: { confontime: number }],
  Accepted
>('/devices/:id/output-actions/:feature');
