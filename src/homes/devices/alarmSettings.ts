import type { SagaIterator } from 'redux-saga';
import { take } from 'redux-saga/effects';
import { changeDeviceAlarmProfileRequest, updateDeviceAlarmReactionRequest } from '#/core/api/requests';
import { untilExecuted } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { findDevice, type RootState } from '#/core/store/rootState';
import { mainArea } from '../area';
import { readAfterTimeout } from '../locations';
import type { DeviceRecord } from '../records';
import type { HomesState } from '../state';
import { deviceIn } from './events';

type Change<Body> = { deviceId: string; rootLocationId: string; body: Body };
const changed = (homes: HomesState, { rootLocationId, deviceId }: Change<unknown>) =>
  deviceIn(homes, rootLocationId, deviceId);
const pending =
  (value: boolean) =>
  (homes: HomesState, { payload }: { payload: Change<unknown> }) => {
    const device = changed(homes, payload);
    if (device) device.alarmProfileChangePending = value;
  };

/** Other "device-info-changed" events and fetches also end the pending flag, so the values are compared. */
function isConfirmed(root: RootState, payload: Change<object>) {
  const device = changed(root.homes, payload) ?? findDevice(root, payload.deviceId);
  if (!device || device.alarmProfileChangePending) return false;
  return Object.entries(payload.body).every(
    ([name, value]) => value == null || device[name as keyof DeviceRecord] === value,
  );
}
function* confirmation(payload: Change<object>): SagaIterator<void> {
  while (!(yield* select(isConfirmed, payload))) yield take('*');
}
const change = <Body extends object>(send: (deviceId: string, body: Body) => Promise<unknown>) => ({
  quiet: true as const,
  payload: (deviceId: string, rootLocationId: string, body: Body): Change<Body> => ({ deviceId, rootLocationId, body }),
  subject: ({ rootLocationId }: Change<Body>) => rootLocationId,
  *call(payload: Change<Body>): SagaIterator<void> {
    yield* call(send, payload.deviceId, payload.body);
    yield* untilExecuted(() => confirmation(payload));
  },
  failure: (error: number, payload: Change<Body>) => ({ error, ...payload }),
});

export const CHANGE_DEVICE_ALARM_PROFILE = 'Home/Device/CHANGE_DEVICE_ALARM_PROFILE';
export const [changeDeviceAlarmProfile, , changeDeviceAlarmProfileFailure] = mainArea.request(
  CHANGE_DEVICE_ALARM_PROFILE,
  change(changeDeviceAlarmProfileRequest),
);
export const UPDATE_DEVICE_ALARM_REACTION = 'Home/Device/UPDATE_DEVICE_ALARM_REACTION';
export const [updateDeviceAlarmReaction, , updateDeviceAlarmReactionFailure] = mainArea.request(
  UPDATE_DEVICE_ALARM_REACTION,
  { ...change(updateDeviceAlarmReactionRequest), types: { failure: 'Home/Device/UPDATE_DEVICE_ALARM_FAILURE' } },
);
for (const request of [changeDeviceAlarmProfile, updateDeviceAlarmReaction]) {
  mainArea.on(request, (homes, action) => {
    // Otherwise a failure with the same code as the stored one would not be shown.
    homes.error = null;
    pending(true)(homes, action);
  });
}
for (const failure of [changeDeviceAlarmProfileFailure, updateDeviceAlarmReactionFailure]) {
  mainArea.on(failure, pending(false));
  mainArea.follow(failure, ({ payload }) => readAfterTimeout({ payload: payload.error }));
}
