import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** The user's Dorrant profile and service accesses. */
export type DorrantState = Status;
export const initialState: DorrantState = { loading: false, error: null };

const dorrant = area<unknown, DorrantState>({ status: (slice) => slice });

export const dorrantReducer = createReducer(initialState, (on) => {
  on.addMatcher(...dorrant.cases);
});

export const dorrantSlice = defineSlice({ reducer: dorrantReducer, saga: dorrant.saga });
