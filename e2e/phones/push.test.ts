import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';

const data = {
  type: 'AUBREL_ALARM_TEMPERATURE',
  feature: 'AUBREL_ALARM',
  rootLocationName: 'Cabin',
  deviceName: 'Hall sensor',
  deviceManualName: 'true',
};
const words = { title: 'Cold', body: 'It is 12 degrees.' };
const notification = {
  date: 1,
  request: { identifier: 'one', content: words, trigger: { type: 'push', remoteMessage: { data }, payload: data } },
};
const waitOptions = { timeout: 20_000 };

test.each(['android', 'ios'] as const)(
  '%s: a push message in the foreground opens the dialog, above any that opens later',
  async (os) => {
    const { driver, phone } = await phoneDriver(os);
    await driver.start({});
    phone().emit('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
    await vi.waitFor(() => expect(phone().texts()).toContain(words.body), waitOptions);
    await driver.settle();
    expect(await driver.faults()).toEqual([]);

    // Later in the tree is further up on the screen.
    const payload = { id: 'prompt', supportedCodeLengths: [6] };
    await driver.dispatch({ type: 'DoorLock/SHOW_DOOR_CODE_INPUT', payload });
    await vi.waitFor(() => expect(phone().texts()).toContain('Enter your door code'), waitOptions);
    const texts = phone().texts();
    expect(texts.indexOf(words.body)).toBeGreaterThan(texts.indexOf('Enter your door code'));
  },
);

test('ios: a push message that comes while the app is starting shows once it has started', async () => {
  const { driver, phone } = await phoneDriver('ios');
  await driver.start({});
  phone().open();
  phone().emit('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
  await vi.waitFor(() => expect(phone().texts()).toContain(words.body), waitOptions);
});

/** Android starts the entry file for the background task alone, and ends it before the user opens the app. */
async function receiveWhileClosed({ driver, phone }: Awaited<ReturnType<typeof phoneDriver>>) {
  phone().open({ headless: true });
  await driver.settle();
  phone().emit('ExpoTaskManager', 'TaskManager.executeTask', {
    data: { messageId: 'one', sentTime: 1, data, notification: words },
    executionInfo: { eventId: '1', taskName: 'background-push-message' },
  });
  await driver.settle();
}

test('android: a message for the closed app requests nothing, and shows once the app opens', async () => {
  const android = await phoneDriver('android');
  const { driver, backend, phone } = android;
  await driver.start({});
  const before = await backend.requests();
  await receiveWhileClosed(android);
  expect(await backend.requests()).toEqual(before);

  phone().open();
  await vi.waitFor(() => expect(phone().texts()).toContain(words.body), waitOptions);
  expect(phone().faults).toEqual([]);
});

test('android: a message that comes after a sign-out is not shown to the next user', async () => {
  const android = await phoneDriver('android');
  const { driver, phone } = android;
  await driver.start({ as: null });
  await receiveWhileClosed(android);
  phone().open();
  await driver.fill('SignInEmailInput', 'anna@example.com');
  await driver.fill('SignInPasswordInput', 'Demo-1234');
  await driver.press('SignInButton');
  await vi.waitFor(async () => expect(await driver.route()).toBe('Dashboard'), waitOptions);
  await driver.settle();
  expect(phone().texts()).not.toContain(words.body);
});
