import { beforeEach, expect, test, vi } from 'vitest';

type Listener = (event: object) => void;
const heard: Listener[] = [];
let opening: object | null = null;
vi.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  getLastNotificationResponse: () => opening,
  addNotificationReceivedListener: (listener: Listener) => heard.push(listener),
  addNotificationResponseReceivedListener() {},
}));

/** The app's process is new, or only its code: what the phone has stored stays. */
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
  // Its texts stay with the notification that Android has shown by itself.
  ['Android, tapped', notification(1, { title: null, data: { ...data, 'google.ttl': 9 } }, { channelId: null }), {}],
  ['iOS', notification(1, { ...words, data: null }, { payload: { ...data, aps: { alert: words } } }), words],
])('reads a message of %s', async (_, message, texts) => {
  const push = await start();
  const told = vi.fn();
  push.onMessage(told);
  heard.at(-1)?.(message);
  expect(told).toHaveBeenCalledWith({ data, notification: texts });
});

test('a message opens the app once, even where the phone tells of it at the next start', async () => {
  opening = { notification: notification(1, words, { payload: data }) };
  expect(await (await start()).openingMessage()).toMatchObject({ data });
  expect(await (await start()).openingMessage()).toBeNull();
  opening = { notification: notification(2, words, { payload: data }) };
  expect(await (await start()).openingMessage()).toMatchObject({ data });
});
