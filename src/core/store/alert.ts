import { createAction, createReducer } from '@reduxjs/toolkit';
import { defineSlice } from '#/core/store/slice';

/** Data of the unlock confirmation dialog. */
type AlertData = { modelId: string; name: string; onUnlockPress: () => void };
type AlertSliceState = { data: AlertData | null };
const initialState: AlertSliceState = { data: null };

const SHOW_ALERT = 'Alert/SHOW_ALERT';
export const showAlert = createAction<AlertData>(SHOW_ALERT);
const HIDE_ALERT = 'Alert/HIDE_ALERT';
export const hideAlert = createAction(HIDE_ALERT);

const alertReducer = createReducer(initialState, (on) => {
  on.addCase(showAlert, (alert, { payload }) => {
    alert.data = payload;
  });
  on.addCase(hideAlert, (alert) => {
    alert.data = null;
  });
});

export const alertSlice = defineSlice({ reducer: alertReducer });
