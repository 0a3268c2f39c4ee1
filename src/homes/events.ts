import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { WebsocketPublishTopics as Topic } from '#/core/enums';
import { updateAlarmState } from './alarm';
import { handleAutomationRuleDeleted } from './automation';
import { setDeviceState } from './devices';

export type EventData = Record<string, unknown>;

// Three events concern slices of single features, which take their actions from here.
export const SET_ALARM_TAG = 'UsersManagement/SET_ALARM_TAG';
export const setAlarmTag = createAction<{ userId: string; locationId: string }>(SET_ALARM_TAG);
export const THROW_ALARM_TAG_INVALID_ERROR = 'UsersManagement/THROW_ALARM_TAG_INVALID_ERROR';
export const throwAlarmTagInvalidError = createAction<EventData>(THROW_ALARM_TAG_INVALID_ERROR);
export const PATCH_USER_ACCESS = 'DoorLock/PATCH_USER_ACCESS';
export const patchUserAccess = createAction<{ userId: string; partOfAlarmSystem?: boolean }>(PATCH_USER_ACCESS);

const setUserAlarmPin = createAction<EventData>('Home/Users/SET_USER_PIN');
const hasPin = (value: boolean) => (data: EventData) => setUserAlarmPin({ ...data, value });
const event = (type: string) => createAction<EventData>(type);

/**
 * The events of a home (null: of the keychain) were interrupted. What was missed does not come later, so whoever shows it
 * loads it again.
 */
export const EVENTS_MISSED = 'Home/Locations/EVENTS_MISSED';
export const eventsMissed = createAction<string | null>(EVENTS_MISSED);

/** What each live event does to the store. Events that are not here are only acknowledged. */
export const wsEventActions = {
  [Topic.ALARM_TAG_CREATED]: setAlarmTag,
  [Topic.ALARM_TAG_INVALID]: throwAlarmTagInvalidError,
  [Topic.ALARM_PIN_CREATED]: hasPin(true),
  [Topic.ALARM_PIN_UPDATED]: hasPin(true),
  [Topic.ALARM_PIN_DELETED]: hasPin(false),
  [Topic.ALARM_STATE_CHANGED]: updateAlarmState,
  [Topic.ARM_FAILED]: ({ eventTime }: { eventTime: string }) =>
    updateAlarmState({ state: 'DISARMED', timestamp: eventTime }),
  [Topic.DEVICE_STATE_CHANGED]: setDeviceState,
  [Topic.GATEWAY_CHANGED]: event('Home/Gateway/SET_GATEWAY_INFO'),
  [Topic.GATEWAY_STATE_CHANGED]: event('Home/Gateway/SET_GATEWAY_STATE'),
  [Topic.DEVICE_INFO_CHANGED]: event('Home/Device/SET_DEVICE_INFO'),
  [Topic.DEVICE_LOCATION_CHANGED]: event('Home/Device/SET_DEVICE_LOCATION'),
  [Topic.DEVICE_NAME_CHANGED]: event('Home/Device/SET_DEVICE_NAME'),
  [Topic.EXIT_ENTRY_SETTINGS_CHANGED]: event('Home/Gateway/SET_GATEWAY_EXIT_ENTRY_SETTINGS'),
  [Topic.DOORLOCK_SETTINGS_CHANGED]: event('Home/Device/SET_DOOR_LOCK_SETTING'),
  [Topic.DOORLOCK_ACCESS_CREATED]: event('Home/Users/HANDLE_USER_ACCESS_CREATED'),
  [Topic.DOORLOCK_ACCESS_UPDATED]: patchUserAccess,
  [Topic.DOORLOCK_ACCESS_DELETED]: event('Home/Users/HANDLE_USER_ACCESS_DELETED'),
  [Topic.DOORLOCK_FAILED_TO_LOCK]: event('Home/Device/HANDLE_DOOR_LOCK_FAILED_TO_LOCK'),
  [Topic.DEVICE_GROUP_STATE_CHANGED]: event('Home/Automation/SET_DEVICE_GROUP_STATE'),
  [Topic.USER_LOCATION_CHANGED]: event('Home/Locations/PUT_ROOT_LOCATION'),
  [Topic.USER_LOCATION_DELETED]: event('Home/Locations/HANDLE_ROOT_LOCATION_ACCESS_REVOKED'),
  [Topic.DEVICE_SETTINGS_CHANGED]: event('Home/Device/SET_DEVICE_SETTINGS'),
  [Topic.DEVICE_CREATED]: event('Home/Device/HANDLE_DEVICE_CREATED'),
  [Topic.DEVICE_DELETED]: event('Home/Device/HANDLE_DEVICE_DELETED'),
  [Topic.DEVICE_CONFIG_PROGRESS_PERCENTAGE_CHANGED]: event('Home/Device/HANDLE_CONFIG_PROGRESS_PERCENTAGE_CHANGED'),
  [Topic.RULE_DELETED]: handleAutomationRuleDeleted,
  [Topic.LOCATION_INFO_CHANGED]: event('Home/Locations/HANDLE_LOCATION_INFO_CHANGED'),
  [Topic.AUBREL_ALARM_TRIGGERED]: event('Home/Aubrel/HANDLE_AUBREL_ALARM_TRIGGERED'),
  [Topic.AUBREL_ALARM_RESOLVED]: event('Home/Aubrel/HANDLE_AUBREL_ALARM_STATE_CHANGED'),
};

/** The action for an event as it comes from the backend, if it has one. */
export function actionOf(type: string, data: EventData): UnknownAction | undefined {
  if (!Object.hasOwn(wsEventActions, type)) return undefined;
  return (wsEventActions[type as keyof typeof wsEventActions] as (data: EventData) => UnknownAction)(data);
}
