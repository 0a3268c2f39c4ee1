import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ArcContact } from '#/core/api/requests';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';

/** The selected home's membership of the alarm receiving centre. */
export type ArcState = Status & {
  /** Gathered during an installation, before the membership exists. */
  installation: { codeWord: string; contacts: ArcContact[]; doorCode: string };
};
export const initialState: ArcState = {
  loading: false,
  error: null,
  installation: { codeWord: '', contacts: [], doorCode: '' },
};

const arc = area<unknown, ArcState>({ status: (slice) => slice });

export const clearInstallationData = createAction('ARC/CLEAR_INSTALLATION_DATA');
arc.on(clearInstallationData, (slice) => {
  slice.installation = initialState.installation;
});

export const clearArcError = arc.clear('ARC/CLEAR_ARC_ERROR');
export const arcErrors: ErrorSource = { select: (root) => root.arc.error, clear: clearArcError };

export const arcReducer = createReducer(initialState, (on) => {
  on.addMatcher(...arc.cases);
});

export const arcSlice = defineSlice({
  reducer: arcReducer,
  saga: arc.saga,
  resetTransientFlags: (stored) => ({ ...stored, loading: false, error: null }),
});
