import {
  type Action,
  applyMiddleware,
  combineReducers,
  compose,
  legacy_createStore,
  type Reducer,
} from '@reduxjs/toolkit';
import createSagaMiddleware, { type SagaIterator } from 'redux-saga';
import { fork, takeEvery } from 'redux-saga/effects';
import { onNewTokens } from '#/core/api/client';
import { onSessionLost } from '#/core/errors';
import { onReport } from '#/core/errors/reports';
import { batchReadings } from '#/core/store/batchReadings';
import { persistence } from '#/core/store/persistence';
import { provideStore } from '#/core/store/rootState';
import { actionOf } from '#/homes/events';
import { onLiveEvents, wsReconnect } from '#/homes/socket';
import { leaveLostHome } from '#/navigation/lostHome';
import { appState } from '#/platform/appState';
import { LOGOUT_SUCCESS, logout } from '#/screens/login/state/auth';
import { SESSION_STARTED } from '#/screens/login/state/session';
import { rehydrate } from './rehydrate';
import { slices } from './slices';

type Slices = typeof slices;
export type RootState = { [Name in keyof Slices]: ReturnType<Slices[Name]['reducer']> };

const combinedReducer = combineReducers(
  Object.fromEntries(Object.entries(slices).map(([name, { reducer }]) => [name, reducer])),
) as unknown as Reducer<RootState, Action, Partial<RootState>>;

/** A sign-out resets every slice but the phone's own settings. So does a new session, whose sign-in is still running. */
export const rootReducer: typeof combinedReducer = (state, action) => {
  if (state && action.type === LOGOUT_SUCCESS) return combinedReducer({ app: state.app }, action);
  if (state && action.type === SESSION_STARTED) return combinedReducer({ app: state.app, auth: state.auth }, action);
  return combinedReducer(state, action);
};

export function* rootSaga(): SagaIterator {
  for (const { saga } of Object.values(slices)) if (saga) yield fork(saga);
}

/** Creates the store from persisted state, starts the sagas and registers core's callbacks. */
export function createAppStore(preloadedState: Partial<RootState> = rehydrate()) {
  const saga = createSagaMiddleware();
  const store = legacy_createStore(
    rootReducer,
    preloadedState,
    compose(applyMiddleware(saga), persistence, batchReadings) as typeof persistence,
  );
  const { flush } = store;
  appState.onChange((status) => {
    if (status !== 'active') flush();
  });

  provideStore(store);
  onNewTokens(wsReconnect);
  onSessionLost((code) => store.dispatch(logout(false, code)));
  onReport(() => {
    const { app, user } = store.getState();
    return { reportingEnabled: app.reportingEnabled, api: app.api, userEmail: user.data.email };
  });
  onLiveEvents({
    dispatch: store.dispatch,
    selectedRootId: () => store.getState().homes.selectedRootId,
    actionOf,
  });

  saga.run(rootSaga);
  saga.run(leaveLostHome);
  saga.run(function* (): SagaIterator {
    yield takeEvery([LOGOUT_SUCCESS, SESSION_STARTED], flush);
  });
  return store;
}
