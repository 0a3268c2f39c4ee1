import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** The gateway's scan for new devices. */
export type OpenScanState = Status;
export const initialState: OpenScanState = { loading: false, error: null };

const openScan = area<unknown, OpenScanState>({ status: (slice) => slice });

export const openScanReducer = createReducer(initialState, (on) => {
  on.addMatcher(...openScan.cases);
});

export const openScanSlice = defineSlice({ reducer: openScanReducer, saga: openScan.saga });
