// Keeps the private doors up to date. The socket dispatches the homes' device actions; each is relayed to its twin here.

import { type Action, type ActionCreatorWithPayload, createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put, spawn, take } from 'redux-saga/effects';
import { select } from '#/core/store/effects';
import * as homes from '#/homes';
import { dropEntry } from '#/homes/lists';
import { devices, type KeychainState } from './areas';

const doorIn = (keychain: KeychainState, id: string) => keychain.devices.privateDoors.find((door) => door.id === id);

/** The twins' action creators, by the type of the homes' action. */
const twins = new Map<string, (payload: never) => Action>();
function relay<Payload>({ type }: ActionCreatorWithPayload<Payload>, twin: (payload: Payload) => Action) {
  twins.set(type, twin);
}

/** Keeps `meta`, which marks the readings that may be rendered in batches. */
function* putTwin({ type, payload, meta }: UnknownAction): SagaIterator {
  yield put({ ...twins.get(type)!(payload as never), ...(meta !== undefined && { meta }) });
}
/** Not `follow`: most users have no private doors, and are spared a task and a second dispatch for each event. */
export function* relaySaga(): SagaIterator {
  while (true) {
    const action: UnknownAction = yield take(({ type }: Action) => twins.has(type));
    if (yield* select(({ keychain }) => keychain.devices.privateDoors.length > 0 || keychain.devices.loading))
      yield spawn(putTwin, action);
  }
}

function twinOf<Payload>(source: ActionCreatorWithPayload<Payload>, type: string) {
  const twin = createAction(type, (payload: Payload) => ({ payload }));
  relay(source, twin);
  return twin;
}

export const { setKeychainDeviceState, setKeychainDeviceStateError } = homes;
relay(homes.setDeviceState, setKeychainDeviceState);
devices.on(setKeychainDeviceState, (keychain, { payload }) =>
  homes.applyStateChange(doorIn(keychain, payload.deviceId), payload),
);

devices.on(setKeychainDeviceStateError, ({ privateDevice }, { payload }) => {
  privateDevice.error = payload;
});
export const clearPrivateDeviceError = createAction('Keychain/CLEAR_PRIVATE_DEVICE_ERROR');
devices.on(clearPrivateDeviceError, ({ privateDevice }) => {
  privateDevice.error = null;
});

export const setDeviceInfo = twinOf(homes.setDeviceInfo, 'Keychain/SET_DEVICE_INFO');
devices.on(setDeviceInfo, (keychain, { payload }) => homes.applyDeviceInfo(doorIn(keychain, payload.id), payload));

export const setDeviceName = twinOf(homes.setDeviceName, 'Keychain/SET_DEVICE_NAME');
devices.on(setDeviceName, (keychain, { payload: { id, name, manualName } }) => {
  const door = doorIn(keychain, id);
  if (door) Object.assign(door, { name, manualName });
});

// The device form sends the stored location with every save, so a stale one would undo a move.
export const setDeviceLocation = twinOf(homes.setDeviceLocation, 'Keychain/SET_DEVICE_LOCATION');
devices.on(setDeviceLocation, (keychain, { payload: { id, locationId } }) => {
  const door = doorIn(keychain, id);
  if (door) door.locationId = locationId;
});

export const setDeviceSettings = twinOf(homes.setDeviceSettings, 'Keychain/SET_DEVICE_SETTING');
devices.on(setDeviceSettings, (keychain, { payload: { id, currentSettings } }) => {
  const door = doorIn(keychain, id);
  if (door) door.settings = currentSettings;
});

export const setDoorLockSetting = twinOf(homes.setDoorLockSetting, 'Keychain/SET_DOOR_LOCK_SETTING');
devices.on(setDoorLockSetting, (keychain, { payload: { deviceId, settingName, value } }) => {
  const settings = doorIn(keychain, deviceId)?.settings;
  if (settings) settings[settingName] = value;
});

export const setDeviceConfigPercentage = homes.setKeychainDeviceConfigPercentage;
relay(homes.setDeviceConfigPercentage, setDeviceConfigPercentage);
devices.on(setDeviceConfigPercentage, (keychain, { payload }) =>
  homes.applyConfigProgress(doorIn(keychain, payload.id), payload),
);

export const handleDeviceDeleted = twinOf(homes.handleDeviceDeleted, 'Keychain/HANDLE_DEVICE_DELETED');
devices.on(handleDeviceDeleted, (keychain, { payload: { id } }) => {
  dropEntry(keychain.devices.privateDoors, id);
  dropEntry(keychain.widgets.privateWidgets, id);
});

const handleLocationAccessRevoked = twinOf(
  homes.handleRootLocationAccessRevoked,
  'Keychain/HANDLE_LOCATION_ACCESS_REVOKED',
);
devices.on(handleLocationAccessRevoked, ({ devices }, { payload: { locationId } }) => {
  devices.privateDoors = devices.privateDoors.filter(({ location }) => location.id !== locationId);
});

/** Replayed on top of a keychain response if they arrive during its fetch. */
export const doorEvents = [
  setKeychainDeviceState,
  setDeviceInfo,
  setDeviceName,
  setDeviceLocation,
  setDeviceSettings,
  setDoorLockSetting,
  setDeviceConfigPercentage,
  handleDeviceDeleted,
  handleLocationAccessRevoked,
];
