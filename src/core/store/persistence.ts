import { SHOULD_AUTOBATCH, type Store, type StoreEnhancer, type UnknownAction } from '@reduxjs/toolkit';
import { removeTokens } from '#/core/api/tokens';
import { Api } from '#/core/config/environment';
import { deviceFacts } from '#/platform/deviceFacts';
import { secrets } from '#/platform/secrets';
import { stateStore } from '#/platform/stateStore';
import { type AppSliceState, initialState } from './app';

/** Each persisted slice has its own key in the encrypted storage, so only changed slices are written. */
const persistedSlices = ['app', 'homes', 'arc', 'usersManagement'] as const;
type PersistedSlice = (typeof persistedSlices)[number];

/** Fields that stay in memory: `undefined` is not serialized. */
const memoryOnly: Partial<Record<PersistedSlice, object>> = { arc: { password: undefined } };

function stored(slice: PersistedSlice): object | undefined {
  try {
    const state: unknown = JSON.parse(stateStore.getString(slice) ?? 'null');
    return typeof state === 'object' && state !== null ? state : undefined;
  } catch {
    return undefined;
  }
}

export function discard(slice: PersistedSlice) {
  try {
    stateStore.remove(slice);
  } catch {
    console.warn(`Could not remove the slice "${slice}".`);
  }
}

/** The app settings, for code that runs before the store exists. */
export const getPersistedAppState = (): AppSliceState => ({ ...initialState, ...stored('app') });

/** A new build discards persisted state, whose shape may differ. Tokens of a test backend are dropped too. */
function dropStateOfOtherBuild() {
  const { buildNumber } = deviceFacts;
  try {
    if (secrets.get('build_number') === buildNumber) return;
    if (getPersistedAppState().api !== Api.PROD && stored('app')) removeTokens();
    for (const slice of persistedSlices) discard(slice);
    secrets.set('build_number', buildNumber);
  } catch {
    console.warn('Could not determine which build stored the state.');
  }
}
dropStateOfOtherBuild();

/** The stored state of each persisted slice that has one. */
export const readPersistedSlices = () =>
  persistedSlices.flatMap((slice) => {
    const state = stored(slice);
    return state ? [[slice, state] as const] : [];
  });

/** Writes the running store's pending changes immediately, as before a restart. */
export const persistor = { flush() {} };

/** The slices that are still written; a purge removes them. */
const writable = new Set<PersistedSlice>(persistedSlices);

/**
 * Called after a render error: persisted data may be the cause and would crash every start. The next start fetches it
 * again.
 */
export function purgePersistedSlices() {
  for (const slice of persistedSlices) {
    // App settings cannot cause a render error.
    if (slice === 'app') continue;
    writable.delete(slice);
    discard(slice);
  }
}

const WRITE_DELAY = 1000;
/** Devices report all the time, each write serializes and encrypts every home, and a start fetches the readings anew. */
const READINGS_WRITE_DELAY = 30_000;
const delayAfter = ({ meta }: UnknownAction) => (Object(meta)[SHOULD_AUTOBATCH] ? READINGS_WRITE_DELAY : WRITE_DELAY);

function persistStore(store: Store<Record<PersistedSlice, unknown>>) {
  const written: Partial<Record<PersistedSlice, unknown>> = { ...store.getState() };
  /** The pending writes, by their delay. The first one that is due writes everything. */
  const timers = new Map<number, ReturnType<typeof setTimeout>>();
  const changed = () => [...writable].filter((slice) => store.getState()[slice] !== written[slice]);

  function flush() {
    for (const timer of timers.values()) clearTimeout(timer);
    timers.clear();
    for (const slice of changed()) {
      const state = store.getState()[slice];
      written[slice] = state;
      try {
        stateStore.set(slice, JSON.stringify({ ...(state as object), ...memoryOnly[slice] }));
      } catch {
        // No state is better than stale state at the next start.
        discard(slice);
        console.warn(`Could not store the slice "${slice}".`);
      }
    }
  }
  function dispatch(action: UnknownAction) {
    const result = store.dispatch(action);
    const delay = delayAfter(action);
    if (!timers.has(delay) && changed().length) timers.set(delay, setTimeout(flush, delay));
    return result;
  }
  persistor.flush = flush;
  return { ...store, dispatch, flush };
}

/** Writes changed slices within a second, device readings within 30. Adds `flush`, which writes immediately. */
export const persistence = ((createStore) => (reducer, preloadedState) =>
  persistStore(createStore(reducer, preloadedState) as never) as never) as StoreEnhancer<{ flush(): void }>;
