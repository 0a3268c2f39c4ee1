import { beforeEach, expect, test, vi } from 'vitest';

type Listener = (event: object) => void;
const listeners: Listener[] = [];
let opening: object | null = null;
vi.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  getLastNotificationResponse: () => opening,
  addNotificationReceivedListener: (listener: Listener) => listeners.push(listener),
  addNotificationResponseReceivedListener() {},
}));

/** Simulates an app restart: modules are reloaded, storage is kept. */
async function start() {
  vi.resetModules();
  return (await vi.importActual<typeof import('./push')>('./push.ts')).push;
}
const data = { type: 'FROST_ALARM', rootLocationId: 'villa' };
const notification = (date: number, content: object, trigger: object) => ({
  date,
  request: { identifier: 'one', content, trigger: { type: 'push', ...trigger } },
});
const words = { title: 'Frost', body: 'In the cellar' };

beforeEach(() => localStorage.clear());

test.each([
  ['Android', notification(1, words, { remoteMessage: { data, notification: words } }), words],
  // Android passes no title or body for a notification that it displayed itself.
  ['Android, tapped', notification(1, { title: null, data: { ...data, 'google.ttl': 9 } }, { channelId: null }), {}],
  ['iOS', notification(1, { ...words, data: null }, { payload: { ...data, aps: { alert: words } } }), words],
])('reads a message of %s', async (_, message, texts) => {
  const push = await start();
  const handler = vi.fn();
  push.onMessage(handler);
  listeners.at(-1)?.(message);
  expect(handler).toHaveBeenCalledWith({ data, notification: texts });
});

test('a message opens the app once, even if the phone reports the tap again after a restart', async () => {
  opening = { notification: notification(1, words, { payload: data }) };
  expect(await (await start()).openingMessage()).toMatchObject({ data });
  expect(await (await start()).openingMessage()).toBeNull();
  opening = { notification: notification(2, words, { payload: data }) };
  expect(await (await start()).openingMessage()).toMatchObject({ data });
});
