/*
 * Keeps the account's list of services in the store, together with the loading and error status of
 * its request. `area` supplies the request's actions, reducer cases and saga, and `servicesSlice`
 * bundles the last two for the store.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchServicesRequest } from '#/core/api/requests';
import type { AvailableServices } from '#/core/enums';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { withoutNulls } from '#/core/utils/records';

export type GlobalService = { name: AvailableServices; enabled: boolean };
/** The services of the user's account, as opposed to those of a home. */
type ServicesState = Status & { data: GlobalService[] };
const initialState: ServicesState = { loading: false, error: null, data: [] };

/**
 * Loading and error sit directly on the slice, so the slice is its own status.
 */
const services = area<unknown, ServicesState>({ status: (slice) => slice });

export const [fetchServices, fetchServicesSuccess, fetchServicesFailure] = services.request('Services/FETCH_SERVICES', {
  read: true,
  call: async () => withoutNulls((await fetchServicesRequest()).data),
  // The new list replaces the old one whole, so a service absent from the response disappears.
  reduce: (slice, data) => {
    slice.data = data;
  },
});

const clearServicesError = services.clear('Services/CLEAR_SERVICES_ERROR');
/**
 * Pairs the error with the action that clears it, the form `useSnackbar` takes.
 */
export const servicesErrors: ErrorSource = { select: (root) => root.services.error, clear: clearServicesError };

const servicesReducer = createReducer(initialState, (on) => {
  on.addMatcher(...services.cases);
});

export const servicesSlice = defineSlice({ reducer: servicesReducer, saga: services.saga });
