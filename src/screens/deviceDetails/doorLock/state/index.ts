// The `doorLock` slice. It holds one lock at a time: its users, its events and the writes that wait for it.
import { createReducer } from '@reduxjs/toolkit';
import { all, call } from 'redux-saga/effects';
import { defineSlice } from '#/core/store/slice';
import { activity, commands, heldLock, initialState } from './areas';

export {
  clearCommandError as clearError,
  patchUserAccess,
  removeUserAccess,
  setCommandError as throwError,
  setLockActionPending,
  setUserAccess,
} from '#/homes/sharedActions';
export * from './activity';
export { type DoorLockState, initialState, lockScreenErrors } from './areas';
export * from './initialize';
export * from './lockAction';
export * from './users';
export * from './writes';

const areas = [heldLock, activity, commands];

const doorLockReducer = createReducer(initialState, (on) => {
  for (const { cases } of areas) on.addMatcher(...cases);
});

function* doorLockSaga() {
  yield all(areas.map(({ saga }) => call(saga)));
}

export const doorLockSlice = defineSlice({ reducer: doorLockReducer, saga: doorLockSaga });
