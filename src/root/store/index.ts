import { type Action, applyMiddleware, combineReducers, legacy_createStore } from '@reduxjs/toolkit';
import createSagaMiddleware, { type SagaIterator } from 'redux-saga';
import { fork, takeEvery } from 'redux-saga/effects';
import { onNewTokens } from '#/core/api/client';
import { onSessionLost } from '#/core/errors';
import { onReport } from '#/core/errors/reports';
import { infoSaga } from '#/core/store/info';
import { keepSlices } from '#/core/store/persistence';
import { provideStore } from '#/core/store/rootState';
import { actionOf } from '#/homes/events';
import { homesSaga } from '#/homes/reducer';
import { onLiveEvents, wsReconnect } from '#/homes/socket';
import { appState } from '#/platform/appState';
import { authSaga, LOGOUT_SUCCESS, logout } from '#/screens/login/auth';
import { userSaga } from '#/screens/login/user';
import { keptState } from './kept';
import { slices } from './slices';

const joined = combineReducers(slices);
export type RootState = ReturnType<typeof joined>;

/** After a sign-out everything starts again but what belongs to the phone. */
export const rootReducer = (state: RootState | undefined, action: Action): RootState =>
  joined(state && action.type === LOGOUT_SUCCESS ? { app: state.app } : state, action);

export function* rootSaga(): SagaIterator {
  for (const saga of [homesSaga, authSaga, userSaga, infoSaga]) yield fork(saga);
}

/** The app's store: restored, running and kept. What lies below it is told how to reach it. */
export function createAppStore(kept: Partial<RootState> = keptState()) {
  const saga = createSagaMiddleware();
  const store = legacy_createStore(rootReducer, kept as RootState, applyMiddleware(saga));
  const flush = keepSlices(store);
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
  saga.run(function* (): SagaIterator {
    yield takeEvery(LOGOUT_SUCCESS, flush);
  });
  return { ...store, flush };
}
