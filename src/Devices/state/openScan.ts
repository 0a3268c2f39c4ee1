import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { earliestServerTime } from '#/core/api/client';
import { getHomeNewDevicesRequest, toggleScanDevicesRequest } from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { area, type Status } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import { isTime } from '#/core/utils/shape';
import { type DeviceRecord, selectRootId } from '#/homes';
import { normalizeDevices } from '#/homes/normalize';

/** The gateway's scan for new devices. `openScan/scanSession.ts` starts, polls and stops it. */
type OpenScanState = Status & {
  /** A start was confirmed, and no stop since. */
  scanning: boolean;
  /** The confirmed start, by the backend's clock. */
  timestamp: string | null;
  newDevices: DeviceRecord[];
};
const initialState: OpenScanState = {
  loading: false,
  error: null,
  scanning: false,
  timestamp: null,
  newDevices: [],
};

// A request is about one start, so the response to a poll or stop of an earlier scan is `late`.
const openScan = area<{ openScan: OpenScanState }, OpenScanState>({
  status: (slice) => slice,
  selectSubject: (root) => root.openScan.timestamp,
});

/** "Thu Dec 17 2026 19:13:55 GMT+0100": `Date`'s own format, without the zone name that some engines append. */
export const startTimeText = (timestamp: string) => new Date(timestamp).toString().replace(/ \(.*$/, '');

async function toggle(gatewayId: string | undefined, action: 'turnOn' | 'turnOff') {
  if (!gatewayId) throw LocalErrorCode.GATEWAY_NOT_FOUND;
  return (await toggleScanDevicesRequest(gatewayId, action)).data;
}

export const resetOpenScan = createAction('OpenScan/RESET_OPEN_SCAN');

export const [turnOnOpenScan, turnOnOpenScanSuccess, turnOnOpenScanFailure] = openScan.request(
  'OpenScan/TURN_ON_OPEN_SCAN',
  {
    latest: true,
    async call(gatewayId: string | undefined) {
      const sentAt = Date.now();
      const { timestamp } = (await toggle(gatewayId, 'turnOn')) ?? {};
      // New devices are fetched by the start time, so without a readable one, use that of the request.
      return (timestamp && isTime(timestamp) ? new Date(timestamp) : earliestServerTime(sentAt)).toISOString();
    },
  },
);
openScan.on(turnOnOpenScan, (slice) => {
  Object.assign(slice, { scanning: false, timestamp: null });
});
openScan.on(turnOnOpenScanSuccess, (slice, { payload: timestamp }) => {
  Object.assign(slice, { scanning: true, timestamp });
});

export const [turnOffOpenScan, turnOffOpenScanSuccess, turnOffOpenScanFailure] = openScan.request(
  'OpenScan/TURN_OFF_OPEN_SCAN',
  {
    call: async (gatewayId: string | undefined) => void (await toggle(gatewayId, 'turnOff')),
    reduce(slice) {
      slice.scanning = false;
    },
  },
);

export const [getNewDevices, getNewDevicesSuccess, getNewDevicesFailure] = openScan.request(
  'OpenScan/GET_NEW_DEVICES',
  {
    read: true,
    quiet: true,
    latest: true,
    *call(_, timestamp): SagaIterator<DeviceRecord[]> {
      const rootId = yield* select(selectRootId);
      if (!rootId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
      if (!timestamp) throw LocalErrorCode.UNKNOWN_ERROR;
      return normalizeDevices((yield* call(getHomeNewDevicesRequest, rootId, startTimeText(timestamp))).data);
    },
    reduce(slice, devices) {
      slice.newDevices = devices;
    },
  },
);

const openScanReducer = createReducer(initialState, (on) => {
  on.addCase(resetOpenScan, () => initialState);
  on.addMatcher(...openScan.cases);
});

export const openScanSlice = defineSlice({ reducer: openScanReducer, saga: openScan.saga });
