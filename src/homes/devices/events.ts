import { createAction } from '@reduxjs/toolkit';
import { serverTime } from '#/core/api/client';
import { isTime } from '#/core/utils/shape';
import { dropEntry } from '../lists';
import type { DeviceRecord, Features } from '../records';
import type { HomesState } from '../state';
import { device } from './area';

export type StateChange = { feature: string; stateName: string; value: unknown };
export type DeviceStateChange = {
  rootLocationId: string;
  deviceId: string;
  changes: StateChange[];
  /** Applies to all changes. Without a timestamp they overwrite the stored states. */
  timestamp?: string;
};
type DeviceEvent = { rootLocationId: string; id: string };
export type ProgressEvent = DeviceEvent & { configProgressPercentage: number };

export const deviceIn = ({ locations }: HomesState, rootLocationId: string, id: string) =>
  locations[rootLocationId]?.devices.find((one) => one.id === id);

/** Applies the changes, except to states that are stored with the same or a later time. */
export function mergeStates(owner: { features?: Features }, changes: StateChange[], time?: string, stamp = time) {
  for (const { feature, stateName, value } of changes) {
    const { lastUpdated } = owner.features?.[feature]?.states[stateName] ?? {};
    if (time && lastUpdated && new Date(time) <= new Date(lastUpdated)) continue;
    owner.features ??= {};
    owner.features[feature] ??= { states: {} };
    owner.features[feature].states[stateName] = { value, lastUpdated: stamp };
  }
}

// The reducers that a home's devices and the keychain's private doors share. An unknown device is ignored.
type Device = DeviceRecord | undefined;
export function applyStateChange(device: Device, { changes, timestamp }: Omit<DeviceStateChange, 'rootLocationId'>) {
  // The time in a command's response may be unreadable. That of an event has been checked.
  const time = timestamp && isTime(timestamp) ? new Date(timestamp) : serverTime();
  if (device) mergeStates(device, changes, timestamp, time.toISOString());
}
export function applyDeviceInfo(device: Device, { id, rootLocationId, features, ...fields }: Partial<DeviceRecord>) {
  if (device) Object.assign(device, fields, { alarmProfileChangePending: false });
}
export function applyConfigProgress(device: Device, { configProgressPercentage: progress }: ProgressEvent) {
  // Events may arrive out of order.
  if (device) device.configProgressPercentage = Math.max(device.configProgressPercentage ?? 0, progress);
}

export const SET_DEVICE_STATE = 'Home/Device/SET_DEVICE_STATE';
export const setDeviceState = createAction<DeviceStateChange>(SET_DEVICE_STATE);
device.on(setDeviceState, (homes, { payload }) =>
  applyStateChange(deviceIn(homes, payload.rootLocationId, payload.deviceId), payload),
);

export const SET_DEVICE_INFO = 'Home/Device/SET_DEVICE_INFO';
export const setDeviceInfo = createAction<DeviceEvent & Partial<DeviceRecord>>(SET_DEVICE_INFO);
device.on(setDeviceInfo, (homes, { payload }) =>
  applyDeviceInfo(deviceIn(homes, payload.rootLocationId, payload.id), payload),
);

export const SET_DEVICE_LOCATION = 'Home/Device/SET_DEVICE_LOCATION';
export const setDeviceLocation = createAction<DeviceEvent & { locationId: string }>(SET_DEVICE_LOCATION);
device.on(setDeviceLocation, (homes, { payload: { id, rootLocationId, locationId } }) => {
  const changed = deviceIn(homes, rootLocationId, id);
  if (changed) changed.locationId = locationId;
});

export const SET_DEVICE_NAME = 'Home/Device/SET_DEVICE_NAME';
export const setDeviceName = createAction<DeviceEvent & Pick<DeviceRecord, 'name' | 'manualName'>>(SET_DEVICE_NAME);
device.on(setDeviceName, (homes, { payload: { id, rootLocationId, name, manualName } }) => {
  const changed = deviceIn(homes, rootLocationId, id);
  if (changed) Object.assign(changed, { name, manualName });
});

export const SET_DEVICE_SETTINGS = 'Home/Device/SET_DEVICE_SETTINGS';
export const setDeviceSettings = createAction<DeviceEvent & { currentSettings: Record<string, unknown> }>(
  SET_DEVICE_SETTINGS,
);
device.on(setDeviceSettings, (homes, { payload: { id, rootLocationId, currentSettings } }) => {
  const changed = deviceIn(homes, rootLocationId, id);
  if (changed) changed.settings = currentSettings;
});

export const SET_DOOR_LOCK_SETTING = 'Home/Device/SET_DOOR_LOCK_SETTING';
export const setDoorLockSetting = createAction<{
  /** The home. */
  locationId: string;
  deviceId: string;
  settingName: string;
  value: unknown;
}>(SET_DOOR_LOCK_SETTING);
device.on(setDoorLockSetting, (homes, { payload: { locationId, deviceId, settingName, value } }) => {
  const changed = deviceIn(homes, locationId, deviceId);
  if (changed?.settings) changed.settings[settingName] = value;
});

export const SET_DEVICE_CONFIG_PERCENTAGE = 'Home/Device/SET_DEVICE_CONFIG_PERCENTAGE';
export const setDeviceConfigPercentage = createAction<ProgressEvent>(SET_DEVICE_CONFIG_PERCENTAGE);
device.on(setDeviceConfigPercentage, (homes, { payload }) =>
  applyConfigProgress(deviceIn(homes, payload.rootLocationId, payload.id), payload),
);

export const HANDLE_DEVICE_DELETED = 'Home/Device/HANDLE_DEVICE_DELETED';
export const handleDeviceDeleted = createAction<DeviceEvent>(HANDLE_DEVICE_DELETED);
device.on(handleDeviceDeleted, ({ locations }, { payload: { id, rootLocationId } }) => {
  dropEntry(locations[rootLocationId]?.devices, id);
});

// These have no reducers. Their sagas are in `sagas.ts` and `locations/loading.ts`.
export const HANDLE_DEVICE_CREATED = 'Home/Device/HANDLE_DEVICE_CREATED';
export const handleDeviceCreated = createAction<{ rootLocationId: string }>(HANDLE_DEVICE_CREATED);
export const HANDLE_CONFIG_PROGRESS_PERCENTAGE_CHANGED = 'Home/Device/HANDLE_CONFIG_PROGRESS_PERCENTAGE_CHANGED';
export const handleConfigProgressPercentageChanged = createAction<ProgressEvent>(
  HANDLE_CONFIG_PROGRESS_PERCENTAGE_CHANGED,
);
export const HANDLE_DOOR_LOCK_FAILED_TO_LOCK = 'Home/Device/HANDLE_DOOR_LOCK_FAILED_TO_LOCK';
export const handleDoorLockFailedToLock = createAction<Record<string, unknown>>(HANDLE_DOOR_LOCK_FAILED_TO_LOCK);
