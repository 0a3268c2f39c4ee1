import type { UnknownAction } from '@reduxjs/toolkit';
import { SHOULD_AUTOBATCH } from '@reduxjs/toolkit';
import { WebsocketPublishTopics as Topic } from '#/core/enums';
import { withoutNulls } from '#/core/utils/records';
import {
  isBoolean,
  isId,
  isKey,
  isNumber,
  isRecord,
  isText,
  isTime,
  listOf,
  misfitOf,
  optional,
  type Shape,
} from '#/core/utils/shape';
import { armFailed, setUserAlarmPin, updateAlarmState } from './alarm';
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
import type { DeviceStateChange } from './devices/events';
import { setGatewayExitEntrySettings, setGatewayInfo, setGatewayState } from './gateway';
import { handleUserAccessCreated, handleUserAccessDeleted } from './guests';
import { handleLocationInfoChanged, handleRootLocationAccessRevoked, putRootLocation } from './locations';
import { patchUserAccess, setAlarmTag, throwAlarmTagInvalidError } from './sharedActions';

/** Readings can come in bursts, so the store may notify components of several at once. */
const reportedDeviceState = (change: DeviceStateChange) => ({
  ...setDeviceState(change),
  meta: { [SHOULD_AUTOBATCH]: true },
});

const inHome = { rootLocationId: isKey };
const ofDevice = { ...inHome, id: isText };
const ofUser = { locationId: isKey, userId: isText };
const changes = { changes: listOf({ feature: isKey, stateName: isKey }) };
const access = {
  userId: isText,
  ...optional({ rootLocationId: isKey, deviceId: isText, type: isKey, partOfAlarmSystem: isBoolean }),
};
const deviceName = optional({ name: isText });
const deviceInfo = {
  ...deviceName,
  ...optional({
    modelId: isKey,
    modelVendor: isText,
    serialNumber: isText,
    locationId: isText,
    networkLinkDeviceId: isText,
    online: isBoolean,
    settings: isRecord,
    location: isRecord,
    isAlarmDevice: isBoolean,
    alarmProfileAway: isBoolean,
    alarmProfileNight: isBoolean,
    alarmProfileStay: isBoolean,
    alarmReactionAway: isKey,
    alarmReactionNight: isKey,
    alarmReactionStay: isKey,
    configProgressPercentage: isNumber,
    amsService: isBoolean,
  }),
};
const careAlarm = { id: isId, ...optional({ resolved: isBoolean, resolvedBy: isText }) };

/**
 * Each socket event's action creator, and the types of the fields that are read. A field is required only if the event
 * cannot be applied without it. Other events are only acknowledged.
 */
export const wsEventActions: Record<string, [create: (event: never) => UnknownAction, shape: Shape]> = {
  [Topic.ALARM_TAG_CREATED]: [setAlarmTag, { userId: isText, ...optional({ locationId: isKey }) }],
  [Topic.ALARM_TAG_INVALID]: [throwAlarmTagInvalidError, {}],
  [Topic.ALARM_PIN_CREATED]: [setUserAlarmPin, ofUser],
  [Topic.ALARM_PIN_UPDATED]: [setUserAlarmPin, ofUser],
  [Topic.ALARM_PIN_DELETED]: [(event) => setUserAlarmPin(event, false), ofUser],
  [Topic.ALARM_STATE_CHANGED]: [updateAlarmState, { state: isKey }],
  [Topic.ARM_FAILED]: [armFailed, {}],
  [Topic.DEVICE_STATE_CHANGED]: [reportedDeviceState, { deviceId: isText, ...changes, ...optional(inHome) }],
  [Topic.GATEWAY_CHANGED]: [setGatewayInfo, { ...inHome, online: isBoolean, ...optional({ sequence: isNumber }) }],
  [Topic.GATEWAY_STATE_CHANGED]: [setGatewayState, { ...inHome, ...changes }],
  [Topic.DEVICE_INFO_CHANGED]: [setDeviceInfo, { ...ofDevice, ...deviceInfo }],
  [Topic.DEVICE_LOCATION_CHANGED]: [setDeviceLocation, { ...ofDevice, locationId: isText }],
  [Topic.DEVICE_NAME_CHANGED]: [setDeviceName, { ...ofDevice, ...deviceName }],
  [Topic.EXIT_ENTRY_SETTINGS_CHANGED]: [setGatewayExitEntrySettings, inHome],
  [Topic.DOORLOCK_SETTINGS_CHANGED]: [
    setDoorLockSetting,
    { settingName: isKey, ...optional({ deviceId: isText, locationId: isKey }) },
  ],
  [Topic.DOORLOCK_ACCESS_CREATED]: [handleUserAccessCreated, access],
  [Topic.DOORLOCK_ACCESS_UPDATED]: [patchUserAccess, access],
  [Topic.DOORLOCK_ACCESS_DELETED]: [handleUserAccessDeleted, access],
  [Topic.DOORLOCK_FAILED_TO_LOCK]: [handleDoorLockFailedToLock, {}],
  [Topic.DEVICE_GROUP_STATE_CHANGED]: [
    setDeviceGroupState,
    { locationId: isKey, id: isText, feature: isKey, state: isKey },
  ],
  [Topic.USER_LOCATION_CHANGED]: [
    putRootLocation,
    {
      locationId: isKey,
      ...optional({ name: isText, role: isKey, userId: isText, companyId: isText, hasAlarmPin: isBoolean }),
    },
  ],
  [Topic.USER_LOCATION_DELETED]: [handleRootLocationAccessRevoked, { locationId: isKey }],
  [Topic.DEVICE_SETTINGS_CHANGED]: [setDeviceSettings, { ...ofDevice, currentSettings: isRecord }],
  [Topic.DEVICE_CREATED]: [handleDeviceCreated, optional(inHome)],
  [Topic.DEVICE_DELETED]: [handleDeviceDeleted, ofDevice],
  [Topic.DEVICE_CONFIG_PROGRESS_PERCENTAGE_CHANGED]: [
    handleConfigProgressPercentageChanged,
    { ...ofDevice, configProgressPercentage: isNumber },
  ],
  [Topic.RULE_DELETED]: [handleAutomationRuleDeleted, { id: isId, ...optional({ locationId: isKey }) }],
  [Topic.LOCATION_INFO_CHANGED]: [
    handleLocationInfoChanged,
    { id: isKey, name: isText, ...optional({ parentId: isText, rootId: isKey }) },
  ],
  [Topic.AUBREL_ALARM_TRIGGERED]: [
    handleAubrelAlarmTriggered,
    { ...careAlarm, ...optional({ type: isKey, userName: isText, comment: isText }) },
  ],
  [Topic.AUBREL_ALARM_RESOLVED]: [handleAubrelAlarmStateChanged, careAlarm],
};

/** An alarm must not go unseen for want of a readable time. */
const times = ['timestamp', 'eventTime', 'lastUpdated', 'createdAt'];

/**
 * The action for a raw socket event; undefined for an unhandled type. Throws if the event is malformed. A null field
 * becomes undefined instead of being dropped, so that merging the event clears the stored value. So does an unreadable
 * time: the event counts as happening now.
 */
export function actionOf(type: string, data: unknown): UnknownAction | undefined {
  if (!Object.hasOwn(wsEventActions, type)) return undefined;
  const [create, shape] = wsEventActions[type]!;
  const misfit = isRecord(data) ? misfitOf(data, shape) : 'eventData';
  if (misfit) throw new Error(`Dropped a "${type}" event with an invalid ${misfit}`);
  const fields = Object.entries(data as object).map(([name, value]) => [
    name,
    times.includes(name) && !isTime(value) ? undefined : withoutNulls(value ?? undefined),
  ]);
  return create(Object.fromEntries(fields) as never);
}
