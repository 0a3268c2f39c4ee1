import { createReducer } from '@reduxjs/toolkit';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';

/** Writing the gateway's alarm times and sounds. */
export type ExitEntrySettingsState = Status;
export const initialState: ExitEntrySettingsState = { loading: false, error: null };

const exitEntrySettings = area<unknown, ExitEntrySettingsState>({ status: (slice) => slice });

export const exitEntrySettingsReducer = createReducer(initialState, (on) => {
  on.addMatcher(...exitEntrySettings.cases);
});

export const exitEntrySettingsSlice = defineSlice({ reducer: exitEntrySettingsReducer, saga: exitEntrySettings.saga });
