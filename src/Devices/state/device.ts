import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** Adding and removing a device. */
export type DeviceState = Status;
export const initialState: DeviceState = { loading: false, error: null };

const device = area<unknown, DeviceState>({ status: (slice) => slice });

export const deviceReducer = createReducer(initialState, (on) => {
  on.addMatcher(...device.cases);
});

export const deviceSlice = defineSlice({ reducer: deviceReducer, saga: device.saga });
