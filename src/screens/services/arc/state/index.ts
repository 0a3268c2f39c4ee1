import { createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { all, call } from 'redux-saga/effects';
import { defineSlice } from '#/core/store/slice';
// These modules add their requests to the areas.
import './membership';
import './signUp';
import { arc, availability, initialState } from './areas';

export const arcSlice = defineSlice({
  reducer: createReducer(initialState, (on) => {
    on.addMatcher(...arc.cases).addMatcher(...availability.cases);
  }),
  *saga(): SagaIterator {
    yield all([call(arc.saga), call(availability.saga)]);
  },
  resetTransientFlags: (stored) => ({
    ...stored,
    loading: false,
    error: null,
    availability: { ...stored.availability, loading: false, error: null },
    // An installation does not survive a restart, and the next one must not inherit its contacts.
    ...(typeof stored.installationSubject !== 'string' && { installation: initialState.installation }),
  }),
});
