import { createAction, original } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';
import { isPermanentError } from '#/core/api/http';
import {
  fetchKeychainRequest,
  getDashboardRequest,
  type KeychainLockBody,
  type KeychainPrivateDoor,
  lockKeychainDoorLockRequest,
  updateDashboardRequest,
} from '#/core/api/requests';
import { getErrorCode } from '#/core/errors';
import { silently, withDeadline } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { reuseUnchanged, withoutNulls } from '#/core/utils/records';
import { handleDeviceCreated } from '#/homes/devices';
import { gatewayReturned } from '#/homes/gateway';
import { initializeWidgets, putRootLocation, WidgetType } from '#/homes/locations';
import { normalizeDevices } from '#/homes/normalize';
import type { DashboardWidget } from '#/homes/records';
import { repeatedReads, staysDown } from '#/homes/retry';
import { selectRootId } from '#/homes/selectors';
import { FETCH_KEYCHAIN } from '#/homes/sharedActions';
import { eventsMissed, socketDown } from '#/homes/socket';
import { isWaitingForSocket, waitForSocket } from '#/homes/subscription';
import { commonDevice, devices, type KeychainWidgetType } from './areas';
import { doorEvents } from './events';
import { selectKeychainWidgets } from './selectors';

const widget = (id: string, type: WidgetType): DashboardWidget => ({ id, type, page: 0, visible: true });
const privateWidget = ({ id, features }: KeychainPrivateDoor) =>
  features?.output1 ? widget(`output1-${id}`, WidgetType.IO_MODULE) : widget(id, WidgetType.DEVICE);

async function loadKeychain() {
  const [{ data }, { data: saved }] = await Promise.all([fetchKeychainRequest(), getDashboardRequest()]);
  const { locations = [], commonDoors = [], ...rest } = withoutNulls(data);
  const privateDoors = locations.flatMap(({ devices, ...location }) =>
    normalizeDevices(devices).map((device): KeychainPrivateDoor => ({ ...device, location })),
  );
  const commonDefaults = commonDoors.map(({ id }) => widget(id, WidgetType.AMS_DEVICE));
  return {
    ...rest,
    commonDoors,
    privateDoors,
    privateWidgets: initializeWidgets(privateDoors.map(privateWidget), saved?.privateWidgets),
    commonWidgets: initializeWidgets(commonDefaults, saved?.commonWidgets),
  };
}

const SET_INITIAL_LOADING = 'Keychain/SET_INITIAL_LOADING';
const setInitialKeychainLoading = createAction<boolean>(SET_INITIAL_LOADING);
devices.on(setInitialKeychainLoading, (keychain, { payload }) => {
  keychain.initialKeychainLoading = payload;
});

type LoadedKeychain = Awaited<ReturnType<typeof loadKeychain>>;
const read = repeatedReads(() => fetchKeychain());

export { FETCH_KEYCHAIN };
export const [fetchKeychain, fetchKeychainSuccess, fetchKeychainFailure] = devices.request(FETCH_KEYCHAIN, {
  read: true,
  // A fetch that is still waiting for the socket also serves later callers.
  single: () => isWaitingForSocket(null),
  replay: (): { type: string }[] => [...doorEvents, updateKeychainDashboardStateSuccess],
  *call(_, __, { silent }): SagaIterator<LoadedKeychain | undefined> {
    if (!silent) {
      const cached = (yield* select(selectKeychainWidgets)).some((list) => list.length > 0);
      if (!cached) yield put(setInitialKeychainLoading(true));
      yield* waitForSocket(null, cached);
    }
    try {
      return yield* read(null, silent, () => call(loadKeychain));
    } catch (reason) {
      // No read follows a refusal, and the first one's response will be dropped: the keychain would load for ever.
      const loading = yield* select(({ keychain }) => keychain.initialKeychainLoading);
      if (silent && loading && isPermanentError(reason)) yield put(fetchKeychainFailure(getErrorCode(reason)));
      throw reason;
    }
  },
  reduce(keychain, loaded) {
    if (!loaded) return;
    const { amsExternalUserId, hasAvailableHousingUnits, privateWidgets, commonWidgets, ...doors } = loaded;
    const stored = original(keychain)!;
    keychain.devices.privateDoors = reuseUnchanged(doors.privateDoors, stored.devices.privateDoors);
    keychain.devices.commonDoors = reuseUnchanged(doors.commonDoors, stored.devices.commonDoors);
    keychain.widgets = reuseUnchanged({ privateWidgets, commonWidgets }, stored.widgets);
    keychain.amsExternalUserId = amsExternalUserId || stored.amsExternalUserId;
    keychain.hasAvailableHousingUnits = hasAvailableHousingUnits;
    keychain.initialKeychainLoading = false;
    delete keychain.fetchError;
  },
});
devices.on(fetchKeychain, (keychain) => {
  keychain.requested = true;
});
devices.on(fetchKeychainFailure, (keychain, { payload }) => {
  keychain.fetchError = payload;
  keychain.initialKeychainLoading = false;
});

const isShown = () => select((state) => state.keychain.requested && !selectRootId(state));
function* refetchIfShown(): SagaIterator {
  if (yield* isShown()) yield put(fetchKeychain());
}
devices.follow(handleDeviceCreated, function* (): SagaIterator {
  yield delay(1000);
  yield* refetchIfShown();
});
/** Access to another home, or a new role, can bring doors. */
devices.follow(putRootLocation, refetchIfShown);
devices.follow(eventsMissed, function* ({ payload: homeId }): SagaIterator {
  if (homeId === null && !isWaitingForSocket(null)) yield* refetchIfShown();
});
function* readSilently(): SagaIterator {
  if (yield* isShown()) yield put(silently(fetchKeychain()));
}
devices.follow(gatewayReturned, readSilently);
devices.follow(socketDown, function* (): SagaIterator {
  if (yield* staysDown()) yield* readSilently();
});

const UPDATE_DASHBOARD_STATE = 'Keychain/UPDATE_DASHBOARD_STATE';
export const [updateKeychainDashboardState, updateKeychainDashboardStateSuccess, updateKeychainDashboardStateFailure] =
  devices.request(UPDATE_DASHBOARD_STATE, {
    payload: (keychainWidgetType: KeychainWidgetType, widgets: DashboardWidget[]) => ({ keychainWidgetType, widgets }),
    call: async (layout) => {
      await updateDashboardRequest(layout.keychainWidgetType, layout.widgets);
      return layout;
    },
    reduce: (keychain, { keychainWidgetType, widgets }) => {
      keychain.widgets[keychainWidgetType] = widgets;
    },
  });

const CLEAR_DEVICES_ERROR = 'Keychain/CLEAR_DEVICES_ERROR';
export const clearDevicesError = devices.clear(CLEAR_DEVICES_ERROR);

type DoorCommand = { deviceId: string; body: KeychainLockBody };
const isSameDoor = (one: DoorCommand, other: DoorCommand) =>
  one.deviceId === other.deviceId && one.body.accessPointId === other.body.accessPointId;
const REQUEST_DOOR_LOCK_ACTION = 'Keychain/REQUEST_DOOR_LOCK_ACTION';
/** Locks or unlocks a common door. `deviceId` is the door's `externalDeviceId`. */
export const [requestDoorLockAction, , requestDoorLockActionFailure] = commonDevice.request(REQUEST_DOOR_LOCK_ACTION, {
  quiet: true,
  repeatable: 1000,
  payload: (deviceId: string, body: KeychainLockBody) => ({ deviceId, body }),
  supersededBy: (command, { type, payload }) =>
    type === REQUEST_DOOR_LOCK_ACTION && isSameDoor(payload as DoorCommand, command),
  *call({ deviceId, body }): SagaIterator<void> {
    yield* withDeadline((signal) => lockKeychainDoorLockRequest(deviceId, body, signal));
  },
});

const CLEAR_COMMON_DEVICE_ERROR = 'Keychain/CLEAR_COMMON_DEVICE_ERROR';
export const clearCommonDeviceError = commonDevice.clear(CLEAR_COMMON_DEVICE_ERROR);
