// The keychain: the doors that a resident may open, and the housing units they manage. Shown while no home is selected.
import { createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { fork } from 'redux-saga/effects';
import { defineSlice } from '#/core/store/slice';
import { commonDevice, devices, housingUnitUser, initialState, usersManagement } from './areas';
import { relaySaga } from './events';

export { type KeychainState, KeychainWidgetType } from './areas';
export * from './doors';
export * from './errorSources';
export * from './events';
export * from './housingUnits';
export * from './selectors';

const areas = [devices, commonDevice, usersManagement, housingUnitUser];

const keychainReducer = createReducer(initialState, (on) => {
  for (const { cases } of areas) on.addMatcher(...cases);
});

function* keychainSaga(): SagaIterator {
  for (const { saga } of areas) yield fork(saga);
  yield fork(relaySaga);
}

export const keychainSlice = defineSlice({ reducer: keychainReducer, saga: keychainSaga });
