import { beforeEach, expect, test, vi } from 'vitest';

type Listener = (event: object) => void;
const listeners: Listener[] = [];
let opening: object | null = null;
let runTask: (body: { data: object }) => Promise<void>;
vi.mock('react-native', () => ({ Platform: { OS: 'android' } }));
vi.mock('expo-task-manager', () => ({
  defineTask(_: string, task: typeof runTask) {
    runTask = task;
  },
}));
vi.mock('expo-notifications', () => ({
  async registerTaskAsync() {},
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

const task = { data: { messageId: 'one', sentTime: 3, data, notification: words } };
const receivedInForeground = notification(3, words, { remoteMessage: { data } });

test.each([
  ['the same process', false],
  ['a new process', true],
])(
  'a message of the background task is delivered once when the app opens in %s, though it is tapped',
  async (_, ended) => {
    const headless = await start();
    await runTask(task);
    const push = ended ? await start() : headless;
    opening = { notification: receivedInForeground };
    const handler = vi.fn();
    expect(await push.openingMessage()).toBeNull();
    push.onMessage(handler);
    listeners.at(-1)?.(receivedInForeground);
    expect(handler.mock.calls).toEqual([[{ data, notification: words }]]);

    const restarted = await start();
    expect(await restarted.openingMessage()).toBeNull();
    restarted.onMessage(handler);
    expect(handler).toHaveBeenCalledTimes(1);
  },
);

test('a message that comes in the background waits until the app is in front, also if its process ends', async () => {
  const handler = vi.fn();
  (await start()).onMessage(handler);
  phone.background();
  await runTask(task);
  expect(handler).not.toHaveBeenCalled();
  phone.foreground();
  expect(handler).toHaveBeenCalledTimes(1);

  phone.background();
  await runTask({ data: { ...task.data, messageId: 'two' } });
  (await start()).onMessage(handler);
  expect(handler).toHaveBeenCalledTimes(2);

  // In the foreground the phone reports each message to the task and to the listener.
  await runTask({ data: { ...task.data, messageId: 'three' } });
  expect(handler).toHaveBeenCalledTimes(3);
});
