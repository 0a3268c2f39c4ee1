import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ExpectedError } from '#/core/store/area';
import { openScanSlice, startTimeText } from '../state/openScan';
import { createScanSession, type ScanPhase } from './scanSession';

type Request = { name: string; respond: (data: unknown) => void; fail: (reason: unknown) => void };
const requests = vi.hoisted(() => [] as Request[]);

vi.mock('#/core/api/requests', async (original) => {
  const hold = (name: string) =>
    new Promise((resolve, fail) => requests.push({ name, respond: (data) => resolve({ data }), fail }));
  return {
    ...(await original<object>()),
    toggleScanDevicesRequest: (gatewayId: string, action: string) => hold(`${action} ${gatewayId}`),
    getHomeNewDevicesRequest: () => hold('poll'),
  };
});

beforeEach(() => {
  vi.useFakeTimers();
  requests.length = 0;
});
afterEach(() => void vi.useRealTimers());

const wait = (ms = 0) => vi.advanceTimersByTimeAsync(ms);
const commands = () => requests.map(({ name }) => name).filter((name) => name !== 'poll');
const last = () => requests[requests.length - 1];
async function respond(request = last(), data: unknown = { timestamp: new Date().toISOString() }) {
  request.respond(data);
  await wait();
}
async function fail(request = last()) {
  request.fail(new ExpectedError(2018));
  await wait();
}

function setUp() {
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: { openScan: openScanSlice.reducer, homes: () => ({ selectedRootId: 'villa' }) },
    middleware: (defaults) => defaults().concat(sagas),
  });
  sagas.run(openScanSlice.saga!);
  function visit(gatewayId = 'a') {
    const seen = { phase: 'opening' as ScanPhase, errors: [] as number[] };
    const session = createScanSession({
      dispatch: store.dispatch,
      gatewayId,
      onPhase: (phase) => Object.assign(seen, { phase }),
      onError: (code) => seen.errors.push(code),
    });
    session.enter();
    return { ...session, seen };
  }
  return { visit, found: () => store.getState().openScan.newDevices.map(({ id }) => id) };
}

test('a scan polls every two seconds and ends three minutes after its own start', async () => {
  const scan = setUp().visit();
  await respond();
  await wait(100_000);
  expect(requests.filter(({ name }) => name === 'poll')).toHaveLength(50);
  scan.stop();
  await respond();
  scan.start();
  await respond();
  await wait(179_999);
  expect(commands()).toEqual(['turnOn a', 'turnOff a', 'turnOn a']);

  await wait(1);
  await respond(requests.findLast(({ name }) => name === 'turnOff a'));
  const sent = requests.length;
  await wait(600_000);
  scan.leave();
  expect([scan.seen.phase, commands().length, requests.length]).toEqual(['stopped', 4, sent]);
});

test.each([1_766_000_000_000, '2026-12-17T18:13:55.400Z', 'now', undefined])(
  'a scan goes on with the start time %s',
  async (timestamp) => {
    const { seen } = setUp().visit();
    await respond(last(), { timestamp });
    expect([seen.phase, seen.errors, commands()]).toEqual(['scanning', [], ['turnOn a']]);
  },
);

type Steps = (scan: ReturnType<ReturnType<typeof setUp>['visit']>, app: ReturnType<typeof setUp>) => Promise<void>;
test.each<[string, Steps, string[]]>([
  [
    'by Back sends one stop',
    async (scan) => {
      await respond();
      scan.stop();
      scan.leave();
    },
    ['turnOff a'],
  ],
  [
    'before the start is confirmed stops at once, and again afterwards',
    async (scan) => {
      scan.leave();
      await respond();
      await respond(requests[0]);
    },
    ['turnOff a', 'turnOff a'],
  ],
  [
    'after the response to the start was lost stops the scan',
    async (scan) => {
      await fail();
      scan.leave();
    },
    ['turnOff a'],
  ],
  [
    'repeats a failed stop once, then reports it',
    async (scan) => {
      await respond();
      scan.leave();
      await fail();
      expect(scan.seen.errors).toEqual([]);
      await fail();
      expect(scan.seen.errors).toEqual([2018]);
    },
    ['turnOff a', 'turnOff a'],
  ],
  [
    'after a failed start does not report that the stop fails alike',
    async (scan) => {
      await fail();
      scan.leave();
      await fail();
      await fail();
      expect(scan.seen.errors).toEqual([2018]);
    },
    ['turnOff a', 'turnOff a'],
  ],
  [
    'does not repeat a failed stop during the next visit',
    async (scan, { visit }) => {
      await respond();
      scan.leave();
      visit();
      await fail(requests[1]);
    },
    ['turnOff a', 'turnOn a'],
  ],
  [
    'does not stop the scan of the next visit',
    async (scan, { visit }) => {
      scan.leave();
      visit();
      await respond();
      await respond(requests[0]);
    },
    ['turnOff a', 'turnOn a'],
  ],
  [
    'has the next visit stop the scan, even if its own start fails',
    async (scan, { visit }) => {
      scan.leave();
      const next = visit();
      await respond(requests[0]);
      await fail();
      next.leave();
    },
    ['turnOff a', 'turnOn a', 'turnOff a'],
  ],
  [
    'stops its own gateway while the next visit scans in another home',
    async (scan, { visit }) => {
      scan.leave();
      visit('b');
      await respond();
      await respond(requests[0]);
    },
    ['turnOff a', 'turnOn b', 'turnOff a'],
  ],
])('leaving %s', async (_, steps, expected) => {
  const app = setUp();
  await steps(app.visit(), app);
  await wait(10_000);
  expect(commands()).toEqual(['turnOn a', ...expected]);
});

test('a failed start is reported once, and is no scan when its stop is confirmed; failed polls are not reported', async () => {
  const scan = setUp().visit();
  await fail();
  await wait(200_000);
  await respond();
  expect(commands()).toEqual(['turnOn a', 'turnOff a']);
  expect(scan.seen).toEqual({ phase: 'failed', errors: [2018] });

  scan.start();
  await respond();
  await wait(2000);
  await fail();
  await wait(2000);
  expect([scan.seen, requests.length]).toEqual([{ phase: 'scanning', errors: [2018] }, 5]);
});

test('only the newest poll of the current scan fills the list', async () => {
  const { visit, found } = setUp();
  const scan = visit();
  await respond();
  await wait(8000);
  const [, first, second, third, fourth] = requests;
  await respond(second, [null, { id: 'second' }]);
  await respond(first, []);
  expect(found()).toEqual(['second']);

  scan.leave();
  await respond();
  await respond(third, [{ id: 'after the stop' }]);
  expect(found()).toEqual(['after the stop']);

  visit();
  await respond();
  await respond(fourth, [{ id: 'of the earlier visit' }]);
  expect(found()).toEqual([]);
});

test('the start time has an offset, but no zone name', () => {
  const text = startTimeText('2026-12-17T18:13:55.400Z');
  expect(text).toMatch(/^\w{3} Dec \d\d 2026 \d\d:\d\d:55 GMT[+-]\d{4}$/);
  expect(new Date(text).toISOString()).toBe('2026-12-17T18:13:55.000Z');
});
