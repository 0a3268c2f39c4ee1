import { setTimeout as sleep } from 'node:timers/promises';
import type { UnknownAction } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { simulatedBackend } from '#/testing/backend';

const load = async () => ({
  ...(await import('#/core/api/client')),
  ...(await import('./events')),
  ...(await import('./socket')),
});
let app: Awaited<ReturnType<typeof load>>;
const { emit, sockets, expireTokens, requestsTo } = simulatedBackend(async () => {
  app = await load();
});
const seen: UnknownAction[] = [];
const missed = () => seen.filter(({ type }) => type === app.EVENTS_MISSED).length;
const event = async (type: string, eventData = {}) => (await emit(type, eventData)).acknowledged;
const live = () => vi.waitFor(async () => expect(await event('doorlock-access-scan-requested')).toBe(1), 10_000);

// The backoff then leaves out nothing.
vi.spyOn(Math, 'random').mockReturnValue(0);
beforeEach(async () => {
  await app.login('owner@example.com', 'Demo-1234');
  app.onNewTokens(app.wsReconnect);
  app.onLiveEvents({
    dispatch: (action) => {
      seen.push(action as never);
      return action;
    },
    selectedRootId: () => 'villa',
    actionOf: app.actionOf,
  });
  app.wsConnect('villa');
  await live();
  seen.length = 0;
});
afterEach(async () => {
  vi.useRealTimers();
  app.wsDisconnect();
  await app.removeTokens();
});

test('every event is acknowledged; handled ones are dispatched as actions', async () => {
  app.wsConnect('villa');
  app.wsConnect('villa');
  await live();
  seen.length = 0;
  for (const type of ['constructor', 'user-invited-to-location']) expect(await event(type)).toBe(1);
  await event('alarm-pin-deleted', { locationId: 'villa', userId: 'u' });
  await event('arm-failed', { eventTime: '2' });
  expect(seen).toEqual([
    { type: 'Home/Users/SET_USER_PIN', payload: { locationId: 'villa', userId: 'u', value: false } },
    { type: 'Home/Alarm/UPDATE_ALARM_STATE', payload: { state: 'DISARMED', timestamp: '2', armFailed: true } },
  ]);
});

test('a dropped socket reconnects at once, refreshing an expired token', async () => {
  await sockets('drop');
  await live();
  expect(missed()).toBe(1);
  await expireTokens();
  await sockets('drop');
  await live();
  expect(missed()).toBe(2);
  expect(await requestsTo('/oauth/v2/refresh-token')).toHaveLength(1);
});

const until = async (happened: () => boolean) => {
  while (!happened()) await sleep(5);
};
/** Waits for the next connection, and until the app has closed it. */
async function nextAttempt(before = app.getWsClient()) {
  await until(() => app.getWsClient() !== before);
  await until(() => !app.getWsClient()?.hasListeners('connect'));
}

test.each(['refuse', 'unauthorized'] as const)('the reconnect delay grows to 30 s on "%s"', async (action) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await sockets(action);
  await until(() => !app.getWsClient()?.hasListeners('connect'));
  for (const pause of [0, 1000, 2000, 4000, 8000, 16_000, 30_000, 30_000]) {
    const before = app.getWsClient();
    if (pause) vi.advanceTimersByTime(pause - 1);
    expect(app.getWsClient()).toBe(before);
    vi.advanceTimersByTime(1);
    await nextAttempt(before);
  }
  await sockets('accept');
  vi.advanceTimersByTime(30_000);
  await live();
  expect(missed()).toBe(1);
});

test('an unauthenticated connection times out, and there is no reconnect after a sign-out', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await sockets('silent');
  await until(() => !app.getWsClient()?.hasListeners('connect'));
  vi.advanceTimersByTime(0);
  const silent = app.getWsClient();
  await until(() => silent?.connected === true);
  vi.advanceTimersByTime(20_000);
  expect(silent?.connected).toBe(false);
  vi.advanceTimersByTime(1000);
  const next = app.getWsClient();
  expect(next).not.toBe(silent);
  await app.removeTokens();
  vi.advanceTimersByTime(60_000);
  expect(app.getWsClient()).toBe(next);
});

test('a server that accepts and closes at once does not reset the backoff', async () => {
  const clients = new Set<unknown>();
  for (const end = Date.now() + 2500; Date.now() < end; await sleep(30)) {
    clients.add(app.getWsClient());
    await sockets('drop');
  }
  // The first connection, one at once, and one after a second.
  expect(clients.size).toBeLessThanOrEqual(3);
});
