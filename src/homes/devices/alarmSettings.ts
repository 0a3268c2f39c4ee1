import { changeDeviceAlarmProfileRequest, updateDeviceAlarmReactionRequest } from '#/core/api/requests';
import { home } from '../area';
import type { HomesState } from '../state';
import { deviceIn } from './events';

// The backend's "device-info-changed" brings the new values, and with them the end of `alarmProfileChangePending`.

type Change<Body> = { deviceId: string; rootLocationId: string; body: Body };
const change = <Body>(deviceId: string, rootLocationId: string, body: Body): Change<Body> => ({
  deviceId,
  rootLocationId,
  body,
});
const pending =
  (value: boolean) =>
  (homes: HomesState, { payload }: { payload: Change<unknown> }) => {
    const changed = deviceIn(homes, payload.rootLocationId, payload.deviceId);
    if (changed) changed.alarmProfileChangePending = value;
  };

export const CHANGE_DEVICE_ALARM_PROFILE = 'Home/Device/CHANGE_DEVICE_ALARM_PROFILE';
export const [changeDeviceAlarmProfile, , changeDeviceAlarmProfileFailure] = home.request(CHANGE_DEVICE_ALARM_PROFILE, {
  quiet: true,
  payload: change<Parameters<typeof changeDeviceAlarmProfileRequest>[1]>,
  about: ({ rootLocationId }) => rootLocationId,
  call: async ({ deviceId, body }) => {
    await changeDeviceAlarmProfileRequest(deviceId, body);
  },
  failure: (error, asked) => ({ error, ...asked }),
});
home.on(changeDeviceAlarmProfile, pending(true));
home.on(changeDeviceAlarmProfileFailure, pending(false));

export const UPDATE_DEVICE_ALARM_REACTION = 'Home/Device/UPDATE_DEVICE_ALARM_REACTION';
export const [updateDeviceAlarmReaction, , updateDeviceAlarmReactionFailure] = home.request(
  UPDATE_DEVICE_ALARM_REACTION,
  {
    quiet: true,
    payload: change<Parameters<typeof updateDeviceAlarmReactionRequest>[1]>,
    about: ({ rootLocationId }) => rootLocationId,
    call: async ({ deviceId, body }) => {
      await updateDeviceAlarmReactionRequest(deviceId, body);
    },
    failure: (error, asked) => ({ error, ...asked }),
    types: { failure: 'Home/Device/UPDATE_DEVICE_ALARM_FAILURE' },
  },
);
home.on(updateDeviceAlarmReaction, pending(true));
home.on(updateDeviceAlarmReactionFailure, pending(false));
