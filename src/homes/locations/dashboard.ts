import { createAction } from '@reduxjs/toolkit';
import { updateDashboardRequest } from '#/core/api/requests';
import { mainArea } from '../area';
import type { DashboardWidget } from '../records';

export const UPDATE_DASHBOARD_STATE = 'Home/Dashboard/UPDATE_DASHBOARD_STATE';
export const [updateDashboardState, updateDashboardStateSuccess, updateDashboardStateFailure] = mainArea.request(
  UPDATE_DASHBOARD_STATE,
  {
    payload: (rootLocationId: string, widgets: DashboardWidget[]) => ({ rootLocationId, widgets }),
    subject: ({ rootLocationId }) => rootLocationId,
    call: async (arranged) => {
      await updateDashboardRequest(arranged.rootLocationId, arranged.widgets);
      return arranged;
    },
    reduce: (home, { widgets }) => {
      home.widgets = widgets;
    },
  },
);

export const SET_INITIAL_HOME_LOADING = 'Home/Dashboard/SET_INITIAL_HOME_LOADING';
export const setInitialHomeLoading = createAction<boolean>(SET_INITIAL_HOME_LOADING);
mainArea.on(setInitialHomeLoading, (homes, { payload }) => {
  homes.initialHomeLoading = payload;
});

export const SET_EMPTY_LOCATIONS_VISIBLE = 'Home/Dashboard/SET_EMPTY_LOCATIONS_VISIBLE';
export const setEmptyLocationsVisible = createAction(
  SET_EMPTY_LOCATIONS_VISIBLE,
  (locationId: string, value: boolean) => ({ payload: { locationId, value } }),
);
mainArea.on(setEmptyLocationsVisible, (homes, { payload: { locationId, value } }) => {
  const target = homes.locations[locationId];
  if (target) target.emptyLocationsVisible = value;
});

export const THROW_ERROR = 'Home/Locations/THROW_ERROR';
export const throwError = createAction<number>(THROW_ERROR);
mainArea.on(throwError, (homes, { payload }) => {
  homes.error = payload;
});
export const CLEAR_ERROR = 'Home/Locations/CLEAR_ERROR';
export const clearError = mainArea.clear(CLEAR_ERROR);
