import { createReducer } from '@reduxjs/toolkit';
import { defineSlice } from '#/core/store/slice';
// These modules add their requests to the area.
import './completion';
import './requests';
import { initialState, installation } from './areas';

const installationReducer = createReducer(initialState, (on) => {
  on.addMatcher(...installation.cases);
});

export const installationSlice = defineSlice({ reducer: installationReducer, saga: installation.saga });
