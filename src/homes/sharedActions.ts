// Actions of feature slices that `homes` also dispatches or handles. Defined here because `homes` is the lower layer.
import { createAction } from '@reduxjs/toolkit';
import type { DeviceAccessMethodType } from '#/core/enums';
import type { DeviceStateChange, ProgressEvent } from './devices/events';

export type UserAccess = {
  userId: string;
  deviceId?: string;
  rootLocationId?: string;
  type?: DeviceAccessMethodType;
  partOfAlarmSystem?: boolean;
};
export const SET_USER_ACCESS = 'DoorLock/SET_USER_ACCESS';
export const setUserAccess = createAction<UserAccess>(SET_USER_ACCESS);
export const PATCH_USER_ACCESS = 'DoorLock/PATCH_USER_ACCESS';
export const patchUserAccess = createAction<UserAccess>(PATCH_USER_ACCESS);
export const REMOVE_USER_ACCESS = 'DoorLock/REMOVE_USER_ACCESS';
export const removeUserAccess = createAction<UserAccess>(REMOVE_USER_ACCESS);

export const SET_ALARM_TAG = 'UsersManagement/SET_ALARM_TAG';
export const setAlarmTag = createAction<{ userId: string; locationId: string }>(SET_ALARM_TAG);
export const THROW_ALARM_TAG_INVALID_ERROR = 'UsersManagement/THROW_ALARM_TAG_INVALID_ERROR';
export const throwAlarmTagInvalidError = createAction<Record<string, unknown>>(THROW_ALARM_TAG_INVALID_ERROR);

/** The dashboard shows the door-lock slice's errors, so gateway timeouts are reported there too. */
export const setCommandError = createAction<number>('DoorLock/THROW_ERROR');
export const clearCommandError = createAction('DoorLock/CLEAR_ERROR');
export const SET_LOCK_ACTION_PENDING = 'DoorLock/SET_LOCK_ACTION_PENDING';
/** Whether a lock is moving. */
export const setLockActionPending = createAction<boolean>(SET_LOCK_ACTION_PENDING);

// Without a selected home, devices are the private doors of the keychain.
export const setKeychainDeviceState =
  createAction<Omit<DeviceStateChange, 'rootLocationId'>>('Keychain/SET_DEVICE_STATE');
export const setKeychainDeviceStateError = createAction<number>('Keychain/SET_PRIVATE_DEVICE_ERROR');
export const setKeychainDeviceConfigPercentage = createAction<ProgressEvent>('Keychain/SET_DEVICE_CONFIG_PERCENTAGE');
export const FETCH_KEYCHAIN = 'Keychain/FETCH_KEYCHAIN';
