import { legacy_createStore, SHOULD_AUTOBATCH } from '@reduxjs/toolkit';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { batchReadings, hideableStore } from './batchReadings';

// One clock for the file: the throttle remembers the time of its last notification.
beforeAll(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] }));
beforeEach(() => void vi.advanceTimersByTime(1000));
afterAll(() => void vi.useRealTimers());

/** A store that counts its actions, and the counts that a subscriber has seen. */
function watched() {
  const store = hideableStore(legacy_createStore((count: number = -1) => count + 1, batchReadings));
  const seen: number[] = [];
  store.subscribe(() => seen.push(store.getState()));
  function burst() {
    for (let index = 0; index < 100; index += 1) {
      store.dispatch({ type: 'reading', meta: { [SHOULD_AUTOBATCH]: true } });
      vi.advanceTimersByTime(10);
    }
  }
  return { store, seen, burst };
}

test('a burst of readings notifies ten times a second and ends on the last one; other actions notify at once', () => {
  const { store, seen, burst } = watched();
  burst();
  expect([seen.length, seen[0], seen.at(-1)]).toEqual([11, 1, 100]);
  store.dispatch({ type: 'alarm' });
  expect(seen.at(-1)).toBe(101);
});

test.each<[string, (store: ReturnType<typeof watched>['store']) => unknown, number]>([
  ['when the burst ends', () => vi.advanceTimersByTime(300), 100],
  ['at any other action', (store) => store.dispatch({ type: 'alarm' }), 101],
  ['when it is shown', (store) => store.setHidden(false), 100],
])('a hidden subscriber sits out a burst after its first reading, and catches up once %s', (_, happen, last) => {
  const { store, seen, burst } = watched();
  store.setHidden(true);
  burst();
  expect(seen).toEqual([1]);
  happen(store);
  expect(seen).toEqual([1, last]);
  vi.runAllTimers();
  expect(seen).toEqual([1, last]);
});
