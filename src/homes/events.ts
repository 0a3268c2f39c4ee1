import type { UnknownAction } from '@reduxjs/toolkit';
import { WebsocketPublishTopics as Topic } from '#/core/enums';
import { setUserAlarmPin, updateAlarmState } from './alarm';
import { handleAutomationRuleDeleted, setDeviceGroupState } from './automation';
import { handleAubrelAlarmStateChanged, handleAubrelAlarmTriggered } from './care';
import {
  handleConfigProgressPercentageChanged,
  handleDeviceCreated,
  handleDeviceDeleted,
  handleDoorLockFailedToLock,
  setDeviceInfo,
  setDeviceLocation,
  setDeviceName,
  setDeviceSettings,
  setDeviceState,
  setDoorLockSetting,
} from './devices';
import { setGatewayExitEntrySettings, setGatewayInfo, setGatewayState } from './gateway';
import { handleUserAccessCreated, handleUserAccessDeleted } from './guests';
import { handleLocationInfoChanged, handleRootLocationAccessRevoked, putRootLocation } from './locations';
import { patchUserAccess, setAlarmTag, throwAlarmTagInvalidError } from './sharedActions';
import type { EventData } from './socket';

/** Maps socket events to action creators. Other events are only acknowledged. */
export const wsEventActions = {
  [Topic.ALARM_TAG_CREATED]: setAlarmTag,
  [Topic.ALARM_TAG_INVALID]: throwAlarmTagInvalidError,
  [Topic.ALARM_PIN_CREATED]: setUserAlarmPin,
  [Topic.ALARM_PIN_UPDATED]: setUserAlarmPin,
  [Topic.ALARM_PIN_DELETED]: (event: { locationId: string; userId: string }) => setUserAlarmPin(event, false),
  [Topic.ALARM_STATE_CHANGED]: updateAlarmState,
  [Topic.ARM_FAILED]: ({ eventTime }: { eventTime: string }) =>
    updateAlarmState({ state: 'DISARMED', timestamp: eventTime }),
  [Topic.DEVICE_STATE_CHANGED]: setDeviceState,
  [Topic.GATEWAY_CHANGED]: setGatewayInfo,
  [Topic.GATEWAY_STATE_CHANGED]: setGatewayState,
  [Topic.DEVICE_INFO_CHANGED]: setDeviceInfo,
  [Topic.DEVICE_LOCATION_CHANGED]: setDeviceLocation,
  [Topic.DEVICE_NAME_CHANGED]: setDeviceName,
  [Topic.EXIT_ENTRY_SETTINGS_CHANGED]: setGatewayExitEntrySettings,
  [Topic.DOORLOCK_SETTINGS_CHANGED]: setDoorLockSetting,
  [Topic.DOORLOCK_ACCESS_CREATED]: handleUserAccessCreated,
  [Topic.DOORLOCK_ACCESS_UPDATED]: patchUserAccess,
  [Topic.DOORLOCK_ACCESS_DELETED]: handleUserAccessDeleted,
  [Topic.DOORLOCK_FAILED_TO_LOCK]: handleDoorLockFailedToLock,
  [Topic.DEVICE_GROUP_STATE_CHANGED]: setDeviceGroupState,
  [Topic.USER_LOCATION_CHANGED]: putRootLocation,
  [Topic.USER_LOCATION_DELETED]: handleRootLocationAccessRevoked,
  [Topic.DEVICE_SETTINGS_CHANGED]: setDeviceSettings,
  [Topic.DEVICE_CREATED]: handleDeviceCreated,
  [Topic.DEVICE_DELETED]: handleDeviceDeleted,
  [Topic.DEVICE_CONFIG_PROGRESS_PERCENTAGE_CHANGED]: handleConfigProgressPercentageChanged,
  [Topic.RULE_DELETED]: handleAutomationRuleDeleted,
  [Topic.LOCATION_INFO_CHANGED]: handleLocationInfoChanged,
  [Topic.AUBREL_ALARM_TRIGGERED]: handleAubrelAlarmTriggered,
  [Topic.AUBREL_ALARM_RESOLVED]: handleAubrelAlarmStateChanged,
};

/** The action for a raw socket event; undefined for an unhandled type. */
export function actionOf(type: string, data: EventData): UnknownAction | undefined {
  if (!Object.hasOwn(wsEventActions, type)) return undefined;
  return (wsEventActions[type as keyof typeof wsEventActions] as (data: EventData) => UnknownAction)(data);
}
