import type { SagaIterator } from 'redux-saga';
import { call } from '#/core/store/effects';

/** About as many pages of new entries may arrive while a list is open. */
const MAX_REPEATED_PAGES = 20;

/**
 * How many entries a reload must read. After a stay in the background the list is reloaded silently: it must not become
 * shorter then, or the user would lose the place.
 */
export const lengthToKeep = (shown: readonly unknown[], silent?: true) => (silent ? Math.max(shown.length, 1) : 1);

type Page<Entry, Key> = { entries: Entry[]; next?: Key };

/**
 * Appends pages to a list, from the key `next` on, until it has `count` more entries. A page may repeat entries, but a
 * backend that keeps sending known ones has no more. Without `next` in the result, the list is complete.
 */
export function* appendPages<Entry, Key>(
  { entries: known, next }: Page<Entry, Key>,
  {
    count,
    idOf,
    fetch,
  }: { count: number; idOf: (entry: Entry) => string; fetch: (key: Key) => Promise<Page<Entry, Key>> },
): SagaIterator<Page<Entry, Key>> {
  const entries = new Map(known.map((entry) => [idOf(entry), entry]));
  const wanted = entries.size + count;
  let repeated = 0;
  while (next !== undefined && entries.size < wanted) {
    const before = entries.size;
    const page = yield* call(fetch, next);
    for (const entry of page.entries) entries.set(idOf(entry), entry);
    repeated = entries.size > before ? 0 : repeated + 1;
    next = repeated < MAX_REPEATED_PAGES ? page.next : undefined;
  }
  return { entries: [...entries.values()], next };
}
