import { readPersistedSlices } from '#/core/store/persistence';
import type { Slice } from '#/core/store/slice';
import type { RootState } from './index';
import { slices } from './slices';

/** The store's preloaded state: each persisted slice over its initial state, with transient flags reset. */
export function rehydrate(): Partial<RootState> {
  const entries = readPersistedSlices().map(([name, stored]) => {
    const { reducer, resetTransientFlags } = slices[name] as unknown as Slice<object>;
    const state = { ...reducer(undefined, { type: '@@store/rehydrate' }), ...stored };
    return [name, resetTransientFlags?.(state) ?? state];
  });
  return Object.fromEntries(entries);
}
