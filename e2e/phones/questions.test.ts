import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';

const waitOptions = { timeout: 20_000 };
const twoHomes = { homes: { cabin: { members: { user: { role: 'USER' } } } } } as const;
/** How each platform reports the second button of an alert. */
const secondButton = { android: ['buttonClicked', -1], ios: ['1', ''] };

/** Native alerts and action sheets. `answers` has the callback of each. */
function nativeQuestions() {
  const answers: ((...args: unknown[]) => void)[] = [];
  const dismissActionSheet = vi.fn();
  const constants = { buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1, buttonNegative: -2 };
  const modules = {
    DialogManagerAndroid: {
      getConstants: () => constants,
      showAlert: (_config: object, _onError: () => void, onAction: () => void) => answers.push(onAction),
    },
    AlertManager: { alertWithArgs: (_args: object, onPress: () => void) => answers.push(onPress) },
    ActionSheetManager: {
      showActionSheetWithOptions: (_options: object, choose: () => void) => answers.push(choose),
      dismissActionSheet,
    },
  };
  return { answers, dismissActionSheet, native: { modules, views: {} } };
}

test.each(['android', 'ios'] as const)('%s: a sheet and an alert that outlive their home do nothing', async (os) => {
  const { answers, dismissActionSheet, native } = nativeQuestions();
  const { driver, backend, phone } = await phoneDriver(os, native);
  await driver.start({ as: 'user', backend: twoHomes });
  async function openSheet() {
    await driver.navigate('UsersList', undefined);
    await vi.waitFor(() => expect(phone().texts()).toContain('user@example.com'), waitOptions);
    await driver.press({ label: 'Ulf Nordmann' });
    if (os === 'android') await vi.waitFor(() => expect(phone().texts()).toContain('Leave'), waitOptions);
    else await vi.waitFor(() => expect(answers).toHaveLength(1), waitOptions);
  }

  await openSheet();
  if (os === 'android') await driver.press({ label: 'Leave' });
  else answers.pop()!(0);
  await vi.waitFor(() => expect(answers).toHaveLength(1), waitOptions);
  await backend.emit('user-location-deleted', { locationId: 'villa' });
  await vi.waitFor(async () => expect((await driver.state()).homes.selectedRootId).toBe('cabin'), waitOptions);
  answers.pop()!(...secondButton[os]);
  await driver.settle();
  expect(await backend.requests('DELETE')).toEqual([]);

  await openSheet();
  await driver.dispatch({ type: 'Auth/LOGOUT', payload: { disconnectDevice: false } });
  await vi.waitFor(async () => expect(await driver.route()).toBe('Login'), waitOptions);
  await driver.settle();
  expect(phone().texts()).not.toContain('Leave');
  expect(dismissActionSheet).toHaveBeenCalledTimes(os === 'ios' ? 1 : 0);
  expect(await driver.faults()).toEqual([]);
});
