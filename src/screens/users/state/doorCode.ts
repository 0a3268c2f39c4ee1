import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** The user's own door code. */
export type DoorCodeState = Status;
export const initialState: DoorCodeState = { loading: false, error: null };

const doorCode = area<unknown, DoorCodeState>({ status: (slice) => slice });

export const doorCodeReducer = createReducer(initialState, (on) => {
  on.addMatcher(...doorCode.cases);
});

export const doorCodeSlice = defineSlice({ reducer: doorCodeReducer, saga: doorCode.saga });
