import type { Action } from '@reduxjs/toolkit';
import { afterEach, expect, vi } from 'vitest';
import type { RequestAction } from '#/core/store/area/outcome';
import type { RootState } from '#/core/store/rootState';
import { simulatedBackend } from './backend';

const load = async () => ({
  ...(await import('#/homes')),
  ...(await import('#/homes/reducer')),
  ...(await import('#/root/store')),
  ...(await import('#/homes/socket')),
  ...(await import('#/core/api/client')),
  ...(await import('#/core/api/requests')),
  ...(await import('#/core/store/area')),
  ...(await import('#/core/store/area/outcome')),
  ...(await import('./untilAccepted')),
  logoutSuccess: (await import('#/screens/login/state/auth')).logoutSuccess,
  setReportingEnabled: (await import('#/core/store/app')).setReportingEnabled,
});
type App = Awaited<ReturnType<typeof load>>;

/** The store, sagas and socket without the screens, against the simulator. */
export function liveHomes() {
  let app: App;
  let signOut = () => {};
  /** The app's store. It is signed out after the test: its requests would count as the next store's. */
  function createStore(preloaded: Partial<RootState> = {}) {
    const store = app.createAppStore(preloaded);
    signOut = () => store.dispatch(app.logoutSuccess());
    return store;
  }
  const backend = simulatedBackend(async () => {
    app = await load();
  });
  afterEach(async () => {
    vi.useRealTimers();
    signOut();
    app.wsDisconnect();
    await app.removeTokens();
  });

  return {
    ...backend,
    modules: () => app,
    createStore,
    /** Signs in as the owner, loads the home and subscribes to its events. */
    async open(id = 'villa') {
      await app.login('owner@example.com', 'Demo-1234');
      const store = createStore();
      const seen: Action[] = [];
      store.replaceReducer((state, action) => {
        seen.push(action);
        return app.rootReducer(state, action);
      });
      const homes = () => store.getState().homes;
      const show = async (next: string) => {
        store.dispatch(app.switchRootLocation(next));
        await vi.waitFor(async () => {
          // The socket first: its subscription may start another load.
          expect((await backend.emit('user-invited-to-location')).acknowledged).toBe(1);
          expect(homes().locations[next]).toBeDefined();
          expect([homes().loading, homes().arc.loading]).toEqual([false, false]);
        });
      };
      await show(id);
      return {
        ...app,
        ...store,
        /** All actions so far. */
        seen,
        homes,
        show,
        home: (of = id) => homes().locations[of]!,
        send: (request: RequestAction) => app.untilAccepted(store.dispatch, request),
        event: (type: string, eventData: object) => backend.emit(type, eventData),
      };
    },
  };
}
