import { legacy_createStore, SHOULD_AUTOBATCH } from '@reduxjs/toolkit';
import { expect, onTestFinished, test, vi } from 'vitest';
import { batchReadings } from './batchReadings';

test('a burst of readings notifies ten times a second and ends on the last one; other actions notify at once', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] });
  onTestFinished(() => void vi.useRealTimers());
  const store = legacy_createStore((count: number = -1) => count + 1, batchReadings);
  const seen: number[] = [];
  store.subscribe(() => seen.push(store.getState()));

  for (let index = 0; index < 100; index += 1) {
    store.dispatch({ type: 'reading', meta: { [SHOULD_AUTOBATCH]: true } });
    vi.advanceTimersByTime(10);
  }
  expect([seen.length, seen[0], seen.at(-1)]).toEqual([11, 1, 100]);
  store.dispatch({ type: 'alarm' });
  expect(seen.at(-1)).toBe(101);
});
