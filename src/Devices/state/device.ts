import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { createOnce } from '#/core/api/createOnce';
import { addDeviceRequest, deleteDeviceRequest, getHomeRequest, updateDeviceRequest } from '#/core/api/requests';
import { getErrorCode, RemoteErrorCode } from '#/core/errors';
import { area, type Status } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { clearLastCreatedLocations, type DeviceRecord, handleDeviceDeleted, selectRootId } from '#/homes';

/** Adding, changing and removing a device. The `homes` slice learns of the result through the socket. */
type DeviceState = Status & {
  /** The model chosen for the new device. Without one, the backend derives it from the serial number. */
  modelId?: string;
};
const initialState: DeviceState = { loading: false, error: null };

type AddDeviceRequest = Omit<Parameters<typeof addDeviceRequest>[0], 'modelId'> & {
  serialNumber: string;
  locationId: string;
};
type DeviceUpdateBody = Parameters<typeof updateDeviceRequest>[1];
type DeviceUpdate = { id: string; body: DeviceUpdateBody };
type AddedDevice = Pick<DeviceRecord, 'id' | 'name' | 'manualName' | 'modelId'>;

const device = area<unknown, DeviceState>({ status: (slice) => slice });

export const setModelId = createAction<string>('Device/SET_MODEL_ID');
export const resetAddDeviceState = createAction('Device/RESET_ADD_DEVICE_STATE');
const clearDeviceError = device.clear('Device/CLEAR_DEVICE_ERROR');

export const [addDevice, addDeviceSuccess, addDeviceFailure] = device.request('Device/ADD_DEVICE', {
  *call(body: AddDeviceRequest): SagaIterator<AddedDevice> {
    const modelId = yield* select((root) => root.device.modelId);
    const homeId = yield* select(selectRootId);
    const { serialNumber } = body;
    const added = yield* call(() =>
      createOnce<AddedDevice>(
        serialNumber,
        async () => (await addDeviceRequest({ ...body, modelId })).data,
        async () =>
          homeId
            ? (await getHomeRequest(homeId)).data.devices?.find((one) => one.serialNumber === serialNumber)
            : undefined,
      ),
    );
    yield put(clearLastCreatedLocations());
    return added;
  },
});

export const [updateDevice, updateDeviceSuccess, updateDeviceFailure] = device.request('Device/UPDATE_DEVICE', {
  payload: (id: string, body: DeviceUpdateBody) => ({ id, body }),
  *call(update): SagaIterator<DeviceUpdate> {
    yield* call(updateDeviceRequest, update.id, update.body);
    yield put(clearLastCreatedLocations());
    return update;
  },
});

export const [deleteDevice, deleteDeviceSuccess, deleteDeviceFailure] = device.request('Device/DELETE_DEVICE', {
  *call(id: string): SagaIterator<string> {
    const rootLocationId = yield* select(selectRootId);
    try {
      yield* call(deleteDeviceRequest, id);
    } catch (reason) {
      if (getErrorCode(reason) !== RemoteErrorCode.DEVICE_NOT_FOUND) throw reason;
      // Somebody else has removed the device, and the event was missed.
      if (rootLocationId) yield put(handleDeviceDeleted({ id, rootLocationId }));
    }
    return id;
  },
});

/** For `useSnackbar`. Device commands report to `deviceErrors` of `homes/errorSources` instead. */
export const deviceRecordErrors: ErrorSource = { select: (root) => root.device.error, clear: clearDeviceError };

const deviceReducer = createReducer(initialState, (on) => {
  on.addCase(setModelId, (slice, { payload }) => {
    slice.modelId = payload;
  });
  on.addCase(resetAddDeviceState, () => initialState);
  on.addMatcher(...device.cases);
});

export const deviceSlice = defineSlice({ reducer: deviceReducer, saga: device.saga });
