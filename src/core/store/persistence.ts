import type { Store } from '@reduxjs/toolkit';
import { removeTokens } from '#/core/api/tokens';
import { Api } from '#/core/config/environment';
import { deviceFacts } from '#/platform/deviceFacts';
import { secrets } from '#/platform/secrets';
import { stateStore } from '#/platform/stateStore';
import { type AppSliceState, initialState } from './app';

/** The slices that outlive the app. Each is an item of its own in the encrypted store, so that only changes are written. */
export const keptSlices = ['app', 'homes', 'arc', 'usersManagement'] as const;
export type KeptSlice = (typeof keptSlices)[number];

function stored(slice: KeptSlice): object | undefined {
  try {
    const state: unknown = JSON.parse(stateStore.getString(slice) ?? 'null');
    return typeof state === 'object' && state !== null ? state : undefined;
  } catch {
    return undefined;
  }
}

/** The choices that count before there is a store. */
export const getPersistedAppState = (): AppSliceState => ({ ...initialState, ...stored('app') });

/** A new build starts with fresh state: it may read the old one wrongly. Who tested a backend signs in again. */
function dropStateOfOtherBuild() {
  const { buildNumber } = deviceFacts;
  try {
    if (secrets.get('build_number') === buildNumber) return;
    if (getPersistedAppState().api !== Api.PROD && stored('app')) removeTokens();
    for (const slice of keptSlices) stateStore.remove(slice);
    secrets.set('build_number', buildNumber);
  } catch {
    console.warn('Could not tell which build stored the state.');
  }
}
dropStateOfOtherBuild();

/** What the slices held when the app was last in front. */
export const readKeptSlices = (): { [slice in KeptSlice]?: object } =>
  Object.fromEntries(keptSlices.flatMap((slice) => [[slice, stored(slice)]]).filter(([, state]) => state));

const running = new Set([
  'loading',
  'pending',
  'error',
  'networkLoading',
  'networkError',
  'updatingDeviceCache',
  'ruleLoading',
]);
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The stored state with nothing under way: a request that ran when the app was closed never ends. */
export function atRest<State extends object>(stored: object, initial: State): State {
  const state = { ...initial, ...stored } as Record<string, unknown>;
  for (const [name, idle] of Object.entries(initial)) {
    if (running.has(name)) state[name] = idle;
    else if (isRecord(idle) && isRecord(state[name])) state[name] = atRest(state[name], idle);
  }
  return state as State;
}

/** What is still written. */
const keeping = new Set<KeptSlice>(keptSlices);

/**
 * For the moment when the screens fail: what is stored may be what they can't draw, and would end every start the same
 * way. The next one loads it anew.
 */
export function forgetKeptSlices() {
  for (const slice of keptSlices) {
    // The phone's own choices are drawn nowhere.
    if (slice === 'app') continue;
    keeping.delete(slice);
    stateStore.remove(slice);
  }
}

/**
 * Writes changed slices, at most once in `wait` milliseconds. Returns the function that writes at once, for when the app
 * leaves the front and for a sign-out.
 */
export function keepSlices(store: Store<Record<KeptSlice, unknown>>, wait = 1000) {
  const written: Partial<Record<KeptSlice, unknown>> = { ...store.getState() };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const changed = () => [...keeping].filter((slice) => store.getState()[slice] !== written[slice]);

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    for (const slice of changed()) {
      const state = store.getState()[slice];
      written[slice] = state;
      try {
        stateStore.set(slice, JSON.stringify(state));
      } catch {
        // Better nothing than something outdated at the next start.
        stateStore.remove(slice);
        console.warn(`Could not store the slice "${slice}".`);
      }
    }
  }
  store.subscribe(() => {
    if (!timer && changed().length) timer = setTimeout(flush, wait);
  });
  return flush;
}
