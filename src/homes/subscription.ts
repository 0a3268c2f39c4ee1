import type { SagaIterator } from 'redux-saga';
import { finishesWithin, select } from '#/core/store/effects';
import { selectRootId } from './selectors';
import { wsFollow } from './socket';

const waiting = new Set<string | null>();

/** True while a fetch of this home (null: the keychain) waits for the socket, and so cannot miss an event. */
export const isWaitingForSocket = (id: string | null) => waiting.has(id);

/**
 * Subscribes before a fetch: events sent between the response and the subscription would be lost. Waits less if there
 * is no cached data to show; `eventsMissed` then triggers a refetch when the socket connects.
 */
export function* waitForSocket(id: string | null, cached: boolean): SagaIterator<void> {
  if ((yield* select(selectRootId)) !== id) return;
  waiting.add(id);
  try {
    yield* finishesWithin(cached ? 1000 : 300, () => wsFollow(id));
  } finally {
    waiting.delete(id);
  }
}
