import { discard, readPersistedSlices } from '#/core/store/persistence';
import type { Slice } from '#/core/store/slice';
import type { RootState } from './index';
import { slices } from './slices';

/** The store's preloaded state: each persisted slice over its initial state, with transient flags reset. */
export function rehydrate(): Partial<RootState> {
  const entries = readPersistedSlices().flatMap(([name, stored]) => {
    const { reducer, resetTransientFlags } = slices[name] as unknown as Slice<object>;
    const state = { ...reducer(undefined, { type: '@@store/rehydrate' }), ...stored };
    try {
      return [[name, resetTransientFlags?.(state) ?? state]];
    } catch {
      // This runs outside the error boundary: a slice that cannot be restored would block every start.
      console.warn(`Could not restore the slice "${name}".`);
      discard(name);
      return [];
    }
  });
  return Object.fromEntries(entries);
}
