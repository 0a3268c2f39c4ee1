import { createAction, createReducer } from '@reduxjs/toolkit';
import { Api, firstApi } from '#/core/config/environment';
import { defineSlice } from '#/core/store/slice';

/** Settings of the phone rather than of its user: they survive a sign-out. */
export type AppSliceState = {
  /** Takes effect at the next start. */
  api: Api;
  /** The bug reporter opens when the phone is shaken. */
  bugReporterEnabled: boolean;
  /** Failures are sent to the error-report service. */
  reportingEnabled: boolean;
  /** The phone's push token. */
  deviceToken?: string;
};
export const initialState: AppSliceState = { api: firstApi, bugReporterEnabled: false, reportingEnabled: false };

const SET_API = 'App/SET_API';
export const setApi = createAction<Api>(SET_API);
const SET_DEVICE_TOKEN = 'App/SET_DEVICE_TOKEN';
export const setDeviceToken = createAction<string>(SET_DEVICE_TOKEN);
const SET_BUG_REPORTER_ENABLED = 'App/SET_BUG_REPORTER_ENABLED';
export const setBugReporterEnabled = createAction<boolean>(SET_BUG_REPORTER_ENABLED);
const SET_REPORTING_ENABLED = 'App/SET_REPORTING_ENABLED';
export const setReportingEnabled = createAction<boolean>(SET_REPORTING_ENABLED);

export const selectDeviceToken = ({ app }: { app: AppSliceState }) => app.deviceToken;

const appReducer = createReducer(initialState, (on) => {
  on.addCase(setApi, (app, { payload }) => {
    app.api = payload;
    // Choosing a test backend turns error reports on; switching back leaves them on.
    if (payload !== Api.PROD) app.reportingEnabled = true;
  });
  on.addCase(setDeviceToken, (app, { payload }) => {
    app.deviceToken = payload;
  });
  on.addCase(setBugReporterEnabled, (app, { payload }) => {
    app.bugReporterEnabled = payload;
  });
  on.addCase(setReportingEnabled, (app, { payload }) => {
    app.reportingEnabled = payload;
  });
});

export const appSlice = defineSlice({ reducer: appReducer });
