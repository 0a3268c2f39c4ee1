import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RootState } from '#/core/store/rootState';
import type { DeviceGroupScene } from '#/homes/records';
import { RESTORE_TIMEOUT_MS, waitForScene } from './restore';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const level = (value: unknown, id = 'bulb', state = 'level') => ({ id, feature: 'bulb', state, value });

/** Starts the wait in a home whose bulb stands at 50. */
function start(state: DeviceGroupScene['state']) {
  const stateAt = (value: unknown) => {
    const devices = [{ id: 'bulb', features: { bulb: { states: { level: { value } } } } }];
    const home = { devices, automation: { scenes: [{ id: 'scene', state }] } };
    return { homes: { selectedRootId: 'home', locations: { home } } } as unknown as RootState;
  };
  const store = configureStore({
    reducer: (root: RootState = stateAt(50), action: UnknownAction) =>
      action.type === 'report' ? stateAt(action.value) : root,
  });
  const onEnd = vi.fn();
  return { store, onEnd, stop: waitForScene(store, 'scene', onEnd) };
}

test.each([
  ['the recorded value', [level(50)], 50, true],
  ['a value close to it', [level(50)], 49, false],
  ['the value as a string', [level(50)], '50', false],
  ['the later of two entries', [level(10), level(20)], 20, true],
  ['anything, if no supported state is recorded', [level(1, 'bulb', 'power')], 7, true],
  ['anything, if nothing is recorded', undefined, 7, true],
  ['its value, while another recorded device is gone', [level(50), level(50, 'gone')], 50, false],
])('a device reports %s', (_, recorded, value, matches) => {
  const { store, onEnd } = start(recorded);
  store.dispatch({ type: 'unrelated' });
  expect(onEnd).not.toHaveBeenCalled();

  store.dispatch({ type: 'report', value });
  vi.advanceTimersByTime(RESTORE_TIMEOUT_MS - 1);
  expect(onEnd).toHaveBeenCalledTimes(Number(matches));
  vi.advanceTimersByTime(1);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a stopped wait never ends', () => {
  const { store, onEnd, stop } = start([level(20)]);
  stop();
  store.dispatch({ type: 'report', value: 20 });
  vi.runAllTimers();
  expect(onEnd).not.toHaveBeenCalled();
});
