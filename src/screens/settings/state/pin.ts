import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** Changing the alarm PIN. */
export type PinState = Status;
export const initialState: PinState = { loading: false, error: null };

const pin = area<unknown, PinState>({ status: (slice) => slice });

export const pinReducer = createReducer(initialState, (on) => {
  on.addMatcher(...pin.cases);
});

export const pinSlice = defineSlice({ reducer: pinReducer, saga: pin.saga });
