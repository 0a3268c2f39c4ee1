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

test.each(['android', 'ios'] as const)('%s: a push message in the foreground opens the dialog', async (os) => {
  const { driver, phone } = await phoneDriver(os);
  await driver.start({});
  phone().emit('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
  await vi.waitFor(() => expect(phone().texts()).toContain(words.body), waitOptions);
  await driver.settle();
  expect(await driver.faults()).toEqual([]);
});

test('android: a start for the background task requests nothing, and its message shows once the app opens', async () => {
  const { driver, backend, phone } = await phoneDriver('android');
  await driver.start({});
  phone().open({ headless: true });
  await driver.settle();
  const before = await backend.requests();
  phone().emit('ExpoTaskManager', 'TaskManager.executeTask', {
    data: { messageId: 'one', sentTime: 1, data, notification: words },
    executionInfo: { eventId: '1', taskName: 'background-push-message' },
  });
  await driver.settle();
  expect(await backend.requests()).toEqual(before);
  expect(before.filter(({ path }) => path === '/users/me')).toHaveLength(1);

  phone().render();
  await vi.waitFor(() => expect(phone().texts()).toContain(words.body), waitOptions);
  expect(phone().faults).toEqual([]);
});
