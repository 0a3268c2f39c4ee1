import { createAction, original } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';
import {
  fetchKeychainRequest,
  getDashboardRequest,
  type KeychainLockBody,
  type KeychainPrivateDoor,
  lockKeychainDoorLockRequest,
  updateDashboardRequest,
} from '#/core/api/requests';
import { call, select } from '#/core/store/effects';
import { shared } from '#/core/utils/records';
import { handleDeviceCreated } from '#/homes/devices';
import { initializeWidgets, WidgetType } from '#/homes/locations';
import type { DashboardWidget } from '#/homes/records';
import { selectRootId } from '#/homes/selectors';
import { FETCH_KEYCHAIN } from '#/homes/sharedActions';
import { eventsMissed } from '#/homes/socket';
import { isWaitingForSocket, waitForSocket } from '#/homes/subscription';
import { commonDevice, devices, type KeychainWidgetType } from './areas';
import { doorEvents } from './events';
import { selectKeychainWidgets } from './selectors';

const widget = (id: string, type: WidgetType): DashboardWidget => ({ id, type, page: 0, visible: true });
const privateWidget = ({ id, features }: KeychainPrivateDoor) =>
  features?.output1 ? widget(`output1-${id}`, WidgetType.IO_MODULE) : widget(id, WidgetType.DEVICE);

async function loadKeychain() {
  const [{ data }, { data: saved }] = await Promise.all([fetchKeychainRequest(), getDashboardRequest()]);
  const privateDoors = data.locations.flatMap(({ devices, ...location }) =>
    devices.map((device): KeychainPrivateDoor => ({ ...device, location })),
  );
  const commonDefaults = data.commonDoors.map(({ id }) => widget(id, WidgetType.AMS_DEVICE));
  return {
    ...data,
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

export { FETCH_KEYCHAIN };
export const [fetchKeychain, fetchKeychainSuccess, fetchKeychainFailure] = devices.request(FETCH_KEYCHAIN, {
  read: true,
  latest: true,
  replay: (): { type: string }[] => [...doorEvents, updateKeychainDashboardStateSuccess],
  // A fetch that is still waiting for the socket also serves later callers.
  single: () => isWaitingForSocket(null),
  *call(): SagaIterator<Awaited<ReturnType<typeof loadKeychain>>> {
    const cached = (yield* select(selectKeychainWidgets)).some((list) => list.length > 0);
    if (!cached) yield put(setInitialKeychainLoading(true));
    yield* waitForSocket(null, cached);
    return yield* call(loadKeychain);
  },
  reduce(keychain, { amsExternalUserId, hasAvailableHousingUnits, privateWidgets, commonWidgets, ...doors }) {
    const stored = original(keychain)!;
    keychain.devices.privateDoors = shared(doors.privateDoors, stored.devices.privateDoors);
    keychain.devices.commonDoors = shared(doors.commonDoors, stored.devices.commonDoors);
    keychain.widgets = shared({ privateWidgets, commonWidgets }, stored.widgets);
    keychain.amsExternalUserId = amsExternalUserId || stored.amsExternalUserId;
    keychain.hasAvailableHousingUnits = hasAvailableHousingUnits;
    keychain.initialKeychainLoading = false;
  },
});
devices.on(fetchKeychain, (keychain) => {
  keychain.requested = true;
});
devices.on(fetchKeychainFailure, (keychain) => {
  keychain.initialKeychainLoading = false;
});

function* refetchIfShown(): SagaIterator {
  if (yield* select((state) => state.keychain.requested && !selectRootId(state))) yield put(fetchKeychain());
}
devices.follow(handleDeviceCreated, function* (): SagaIterator {
  yield delay(1000);
  yield* refetchIfShown();
});
devices.follow(eventsMissed, function* ({ payload: homeId }): SagaIterator {
  if (homeId === null && !isWaitingForSocket(null)) yield* refetchIfShown();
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

const REQUEST_DOOR_LOCK_ACTION = 'Keychain/REQUEST_DOOR_LOCK_ACTION';
/** Locks or unlocks a common door. `deviceId` is the door's `externalDeviceId`. */
export const [requestDoorLockAction, , requestDoorLockActionFailure] = commonDevice.request(REQUEST_DOOR_LOCK_ACTION, {
  quiet: true,
  payload: (deviceId: string, body: KeychainLockBody) => ({ deviceId, body }),
  call: async ({ deviceId, body }) => {
    await lockKeychainDoorLockRequest(deviceId, body);
  },
});

const CLEAR_COMMON_DEVICE_ERROR = 'Keychain/CLEAR_COMMON_DEVICE_ERROR';
export const clearCommonDeviceError = commonDevice.clear(CLEAR_COMMON_DEVICE_ERROR);
