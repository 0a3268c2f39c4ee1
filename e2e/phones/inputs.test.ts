import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';

test('android: a tap on a code opens the keyboard again after Back has hidden it', async () => {
  const { driver, phone } = await phoneDriver('android');
  await driver.start({});
  await driver.navigate('DoorCode');
  await driver.settle();
  const focusCommands = () =>
    phone()
      .screen()
      .commands.map(({ command }) => command)
      .filter((command) => ['focus', 'blur'].includes(command));
  await driver.press({ label: 'New door code' });
  await vi.waitFor(() => expect(focusCommands()).toEqual(['focus']));
  phone().emitNative('KeyboardController::keyboardDidHide');
  await driver.press({ label: 'New door code' });
  await vi.waitFor(() => expect(focusCommands()).toEqual(['focus', 'blur', 'focus']));
});

test.each(['android', 'ios'] as const)('%s: a searchable picker never writes over the typed text', async (os) => {
  const { driver, phone } = await phoneDriver(os);
  await driver.start({});
  await driver.navigate('UserProfile');
  await driver.press({ label: 'Country prefix' });
  await driver.settle();
  for (const text of ['n', 'no', 'nor', 'norw']) {
    await driver.fill({ label: 'Search' }, text);
    await driver.settle();
  }
  const texts = phone().screen().visibleTexts();
  expect(texts.filter((text) => /\+\d/.test(text))).toEqual(['+47']);
  expect(phone().screen().commands).not.toContainEqual(expect.objectContaining({ command: 'setTextAndSelection' }));
});

test('ios: an alarm PIN typed with Arabic and Persian digits disarms', async () => {
  const { driver, backend } = await phoneDriver('ios');
  await driver.start({});
  await backend.burglary();
  await driver.press({ label: 'Disarm' });
  await driver.fill({ label: 'Your alarm PIN' }, '١٢۳۴');
  await vi.waitFor(async () => expect(await backend.requests('POST', '/alarm/disarm')).toHaveLength(1));
});

test('ios: a call from a care alarm reaches the dialler', async () => {
  const opened: string[] = [];
  const LinkingManager = {
    addListener() {},
    removeListeners() {},
    getInitialURL: async () => null,
    // iOS 16 parses no URL with a blank.
    canOpenURL: async (url: string) => !url.includes(' '),
    openURL: async (url: string) => void opened.push(url),
  };
  const { driver } = await phoneDriver('ios', { modules: { LinkingManager }, views: {} });
  await driver.start({ edition: 'ketorin' });
  await driver.navigate('AubrelAlarmActive', { id: 'villa-care-alarm-1' });
  await driver.press({ label: 'Call User' });
  await vi.waitFor(() => expect(opened).toEqual(['tel:+47%2040000002']));
});
