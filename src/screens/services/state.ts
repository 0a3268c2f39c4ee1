import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** The services of the user's account, as opposed to those of a home. */
export type ServicesState = Status;
export const initialState: ServicesState = { loading: false, error: null };

const services = area<unknown, ServicesState>({ status: (slice) => slice });

export const servicesReducer = createReducer(initialState, (on) => {
  on.addMatcher(...services.cases);
});

export const servicesSlice = defineSlice({ reducer: servicesReducer, saga: services.saga });
