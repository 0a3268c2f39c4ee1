import { shallowEqual } from 'react-redux';
import type { SagaIterator } from 'redux-saga';
import { put, take } from 'redux-saga/effects';
import {
  getConsumptionValuesRequest,
  makeDeviceActionRequest,
  type DeviceActionBody as SentAction,
  setDeviceAutoOffRequest,
  updateDeviceInputActionsRequest,
  updateDeviceOutputActionsRequest,
} from '#/core/api/requests';
import { getErrorCode, LocalErrorCode } from '#/core/errors';
import { ExpectedError, untilExecuted, withDeadline } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { findDevice, type RootState } from '#/core/store/rootState';
import { entriesOf } from '#/core/utils/records';
import { setKeychainDeviceState, setKeychainDeviceStateError } from '../sharedActions';
import { device } from './area';
import { type StateChange, setDeviceState } from './events';

const { NO_ROOT_LOCATION_SELECTED } = LocalErrorCode;

/** A command from the keychain dashboard needs no selected home. */
export type DeviceActionBody = SentAction & { dashboardType?: 'keychain' };

/** The state that a device action sets: it has the action's name. */
export const selectActionState = (
  state: RootState,
  deviceId: string,
  { feature, action }: Omit<SentAction, 'params'>,
) => findDevice(state, deviceId)?.features?.[feature]?.states[action];

type Command = { deviceId: string; payload: SentAction };
const isSameState = (one: Command, other: Command) =>
  one.deviceId === other.deviceId &&
  one.payload.feature === other.payload.feature &&
  one.payload.action === other.payload.action;
export const MAKE_DEVICE_ACTION = 'Home/Device/MAKE_DEVICE_ACTION';
/**
 * Pass `overrideDeviceState = false` for actions that are not states: only the device's event then updates the store.
 * With `waitForReport` as well, the request runs until that event arrives, and fails at the gateway's timeout.
 */
export const [makeDeviceAction, makeDeviceActionSuccess, makeDeviceActionError] = device.request(MAKE_DEVICE_ACTION, {
  payload: (deviceId: string, payload: DeviceActionBody, overrideDeviceState = true, waitForReport = false) => ({
    deviceId,
    payload,
    overrideDeviceState,
    ...(waitForReport && { waitForReport }),
  }),
  // An output may open a gate. Whoever presses again while the request hangs must not wait for a minute, but a second pulse
  // would stop a gate that has begun to open.
  repeatable: 5000,
  supersededBy: (command, { type, payload }) => type === MAKE_DEVICE_ACTION && isSameState(payload as Command, command),
  *call({ deviceId, payload, overrideDeviceState, waitForReport }, rootLocationId): SagaIterator<void> {
    const { dashboardType, ...body } = payload;
    const keychain = dashboardType === 'keychain';
    try {
      if (!rootLocationId && !keychain) throw NO_ROOT_LOCATION_SELECTED;
      // Read before sending: the report may arrive ahead of the response.
      const previous = yield* select(selectActionState, deviceId, body);
      const { data } = yield* withDeadline((signal) => makeDeviceActionRequest(deviceId, body, signal));
      if (waitForReport)
        yield* untilExecuted(function* () {
          while (shallowEqual(previous, yield* select(selectActionState, deviceId, body))) yield take('*');
        });
      if (!overrideDeviceState) return;
      const changes: StateChange[] = [{ feature: body.feature, stateName: body.action, value: body.params.value }];
      const change = { deviceId, changes, timestamp: data?.timestamp };
      if (rootLocationId) yield put(setDeviceState({ rootLocationId, ...change }));
      if (keychain) yield put(setKeychainDeviceState(change));
    } catch (reason) {
      if (keychain)
        yield put(setKeychainDeviceStateError(reason instanceof ExpectedError ? reason.code : getErrorCode(reason)));
      throw reason;
    }
  },
  types: { failure: 'Home/Device/MAKE_DEVICE_ACTION_ERROR' },
});

type Settings<Request extends (of: never, settings: never) => unknown> = { feature: string } & Parameters<Request>[1];
const configure = <Body extends { feature: string }>(
  deviceId: string,
  rootLocationId: string | null,
  payload: Body,
) => ({
  deviceId,
  rootLocationId,
  payload,
});
/** Stores the accepted settings as states of their feature. */
function* configured(
  { deviceId, rootLocationId, payload: { feature, ...settings } }: ReturnType<typeof configure>,
  timestamp?: string,
): SagaIterator<void> {
  if (!rootLocationId) throw NO_ROOT_LOCATION_SELECTED;
  const changes = Object.entries(settings).map(([stateName, value]) => ({ feature, stateName, value }));
  yield put(setDeviceState({ rootLocationId, deviceId, changes, timestamp }));
}

export const MAKE_INPUT_ACTIONS = 'Home/Device/MAKE_INPUT_ACTIONS';
export const [makeInputActions, makeInputActionsSuccess, makeInputActionsFailure] = device.request(MAKE_INPUT_ACTIONS, {
  payload: configure<Settings<typeof updateDeviceInputActionsRequest>>,
  subject: ({ rootLocationId }) => rootLocationId,
  *call(payload): SagaIterator<void> {
    if (!payload.rootLocationId) throw NO_ROOT_LOCATION_SELECTED;
    const { feature, ...settings } = payload.payload;
    const { data } = yield* call(updateDeviceInputActionsRequest, { id: payload.deviceId, feature }, settings);
    yield* configured(payload, data?.timestamp);
  },
});

export const MAKE_OUTPUT_ACTIONS = 'Home/Device/MAKE_OUTPUT_ACTIONS';
/** Unlike input settings, the request is sent even when there is no home to store the result in. */
export const [makeOutputActions, makeOutputActionsSuccess, makeOutputActionsFailure] = device.request(
  MAKE_OUTPUT_ACTIONS,
  {
    payload: configure<Settings<typeof updateDeviceOutputActionsRequest>>,
    subject: ({ rootLocationId }) => rootLocationId,
    *call(payload): SagaIterator<void> {
      const { feature, ...settings } = payload.payload;
      const { data } = yield* call(updateDeviceOutputActionsRequest, { id: payload.deviceId, feature }, settings);
      yield* configured(payload, data?.timestamp);
    },
  },
);

export const getFormattedConsumptionValues = (history?: { dateTo: string; value?: number | null }[]) =>
  entriesOf(history).flatMap(({ dateTo, value }) => (typeof value === 'number' ? { timestamp: dateTo, value } : []));

export const FETCH_CONSUMPTION_VALUES = 'Home/Device/FETCH_CONSUMPTION_VALUES';
export const [fetchConsumptionValues, fetchConsumptionValuesSuccess, fetchConsumptionValuesFailure] = device.request(
  FETCH_CONSUMPTION_VALUES,
  {
    read: true,
    *call(
      query: { id: string; dateFrom: string; dateTo: string; stepSize: number },
      rootLocationId,
    ): SagaIterator<void> {
      if (!rootLocationId) throw NO_ROOT_LOCATION_SELECTED;
      const { data } = yield* call(getConsumptionValuesRequest, query);
      const value = getFormattedConsumptionValues(data.history);
      const changes = [{ feature: 'metering', stateName: 'history', value }];
      yield put(setDeviceState({ rootLocationId, deviceId: data.deviceId, changes }));
    },
  },
);

export const SCHEDULE_DEVICE_AUTO_OFF = 'Home/Device/SCHEDULE_DEVICE_AUTO_OFF';
/** In minutes. The plug reports the new timer itself. */
export const [scheduleDeviceAutoOff, scheduleDeviceAutoOffSuccess, scheduleDeviceAutoOffFailure] = device.request(
  SCHEDULE_DEVICE_AUTO_OFF,
  {
    payload: (deviceId: string, timerDelay: number) => ({ deviceId, timerDelay }),
    call: async ({ deviceId, timerDelay }) => {
      await setDeviceAutoOffRequest(deviceId, timerDelay);
    },
  },
);
export const CANCEL_DEVICE_AUTO_OFF = 'Home/Device/CANCEL_DEVICE_AUTO_OFF';
export const [cancelDeviceAutoOff, cancelDeviceAutoOffSuccess, cancelDeviceAutoOffFailure] = device.request(
  CANCEL_DEVICE_AUTO_OFF,
  {
    call: async (deviceId: string) => {
      await setDeviceAutoOffRequest(deviceId, 0);
    },
  },
);
