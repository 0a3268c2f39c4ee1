import type { Reducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';

/** What a feature contributes to the store. `root/store/slices.ts` lists each one under its state key. */
export type Slice<State> = {
  reducer: Reducer<State>;
  saga?: () => SagaIterator;
  /**
   * Persisted slices only. Resets what described requests in flight when the app was closed, as those never end.
   * Receives a fresh copy of the stored state, which it may mutate.
   */
  resetTransientFlags?: (stored: State) => State;
};

export const defineSlice = <State>(slice: Slice<State>) => slice;
