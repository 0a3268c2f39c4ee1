import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';
import { nativeQuestions } from './nativeQuestions';

const waitOptions = { timeout: 20_000 };
const twoHomes = { homes: { cabin: { members: { user: { role: 'USER' } } } } } as const;

test.each(['android', 'ios'] as const)('%s: a sheet and an alert that outlive their home do nothing', async (os) => {
  const { open, dismissActionSheet, native } = nativeQuestions();
  const { driver, backend, phone } = await phoneDriver(os, native);
  await driver.start({ as: 'user', backend: twoHomes });
  async function openSheet() {
    await driver.navigate('UsersList', undefined);
    await vi.waitFor(() => expect(phone().texts()).toContain('user@example.com'), waitOptions);
    await driver.press({ label: 'Options: Ulf Nordmann' });
    if (os === 'android') await vi.waitFor(() => expect(phone().texts()).toContain('Leave'), waitOptions);
    else await vi.waitFor(() => expect(open).toHaveLength(1), waitOptions);
  }

  await openSheet();
  if (os === 'android') await driver.press({ label: 'Leave' });
  else open.pop()!.Leave!();
  await vi.waitFor(() => expect(open).toHaveLength(1), waitOptions);
  await backend.emit('user-location-deleted', { locationId: 'villa' });
  await vi.waitFor(async () => expect((await driver.state()).homes.selectedRootId).toBe('cabin'), waitOptions);
  open.pop()!.Yes!();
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
