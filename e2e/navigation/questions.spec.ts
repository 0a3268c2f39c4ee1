import type { Page } from '@playwright/test';
import { type App, expect, holdRequests, test } from '../fixtures';
import { answer, button, press } from '../helpers';
import { installHome } from '../steps';

const deliver = (page: Page, data: Record<string, string>) =>
  page.evaluate((message) => phone.deliverPush(message), { data, notification: {} });
const notification = (page: Page) => page.getByTestId('NotificationDialog');
const home = (page: Page) => page.getByTestId('appbarTitle');
const select = (app: App, payload: string) => app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload });

const yale = 'villa-yaledoorman-1';
const twoHomes = { homes: { cabin: { members: { user: { role: 'USER' } } } } } as const;

test('a running removal shows, and a question about a lost home closes', async ({ app, backend, page }) => {
  await app.start({ as: 'user', backend: twoHomes });
  await app.navigate('UsersList');
  const release = await holdRequests(page, '/locations/villa/users/user');
  await press(page, '.*Ulf Nordmann.*');
  await press(page, 'Leave');
  await answer(page, 'Yes');
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  release();
  await expect(home(page)).toHaveText('Cabin');

  await app.navigate('UsersList');
  await press(page, '.*Ulf Nordmann.*');
  await press(page, 'Leave');
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();
  await backend.emit('user-location-deleted', { locationId: 'cabin' });
  await expect(question).toBeHidden();
  expect((await backend.requests('DELETE')).map(({ path }) => path)).toEqual(['/locations/villa/users/user']);
});

test('the question about signing out outlives the home', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('Settings');
  await page.getByTestId('logout').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await backend.emit('user-location-deleted', { locationId: 'villa' });
  await expect(home(page)).toHaveText('Cabin');
  await answer(page, 'Yes');
  await expect.poll(app.route).toBe('Login');
});

test("a notification's switch of home closes the door-code and password prompts", async ({ app, backend, page }) => {
  await app.start();
  const field = page.getByRole('dialog').locator('input');
  for (const opener of [page.getByRole('switch', { name: 'Unlocked' }), button(page, 'Access management')]) {
    await select(app, 'villa');
    await app.settle();
    await app.navigate('DoorLock', { id: yale });
    await opener.click();
    await expect(field).toBeVisible();
    await deliver(page, { type: 'ALARM_FIRE', rootLocationId: 'cabin' });
    await notification(page).getByRole('button', { name: 'Go to location' }).click();
    await expect(home(page)).toHaveText('Cabin');
    await expect(field).toBeHidden();
  }
  expect(await backend.requests('POST', `/devices/${yale}/lock`)).toEqual([]);
  expect((await app.state()).doorLock).toMatchObject({ loading: false, error: null });
});

test('an installation completes only after a "no" to its cancel question', async ({ app, backend, page }) => {
  await app.start({ as: 'new', os: 'android', settings: { arcEnabled: false } });
  for (const [choice, created] of [
    ['Yes', 0],
    ['No', 1],
  ] as const) {
    await app.navigate('LocationMap');
    const release = await holdRequests(page, '/gateways/validate');
    await installHome(page, app);
    await button(page, 'Close').last().click();
    release();
    await expect.poll(async () => (await app.state()).installation.gateway).toBeDefined();
    await app.settle();
    expect(await backend.requests('POST', '/locations')).toHaveLength(0);
    await answer(page, choice);
    await expect.poll(app.route).toBe('Dashboard');
    await app.settle();
    expect(await backend.requests('POST', '/locations')).toHaveLength(created);
  }
});

for (const os of ['ios', 'android'] as const) {
  test(`a sign-out closes an action sheet and the PIN prompt on ${os}`, async ({ app, page }) => {
    async function signOut() {
      await app.dispatch({ type: 'Auth/LOGOUT', payload: { disconnectDevice: false } });
      await expect.poll(app.route).toBe('Login');
    }
    await app.start({ os });
    await app.navigate('UsersList');
    await press(page, '.*Anna Nordmann.*');
    await expect(page.getByRole('menuitem').first()).toBeVisible();
    await signOut();
    await expect(page.getByRole('menuitem')).toHaveCount(0);

    await app.start({ os, scenario: 'certified' });
    await page.getByTestId('AlarmActionButton').click();
    await expect(page.getByRole('dialog')).toBeVisible();
    await signOut();
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test(`a notification lies above a dialog that opens later, below its own list, on ${os}`, async ({ app, page }) => {
    await app.start({ os, scenario: 'certified' });
    const release = await holdRequests(page, '/alarm/pin/validate');
    await page.getByTestId('AlarmActionButton').click();
    await page.getByRole('dialog').locator('input').fill('1234');
    await deliver(page, { type: 'AUBREL_ALARM_MOVEMENT', feature: 'AUBREL_ALARM', aubrelAlarmId: 'a' });
    const shown = notification(page);
    await expect(shown).toBeFocused();
    release();
    const arm = page.getByTestId('ArmAlarmButton');
    await expect(arm).toBeVisible();
    await expect(shown).toBeFocused();
    // The back button belongs to the notification, which only its own buttons close.
    await app.pressBack();

    await shown.getByText('Action', { exact: true }).click();
    if (os === 'android') await page.getByRole('button', { name: 'All OK' }).click();
    else await page.getByRole('spinbutton').press('ArrowDown');
    await page.keyboard.press('Escape');
    await shown.getByRole('button', { name: 'Close' }).click();
    await expect(shown).toBeHidden();
    await expect(arm).toBeVisible();
    await app.pressBack();
    await expect(arm).toBeHidden();
  });
}

test('a render error inside a dialog shows the error screen', async ({ app, page }) => {
  await app.start();
  const payload = { id: 'prompt', supportedCodeLengths: null };
  await app.dispatch({ type: 'DoorLock/SHOW_DOOR_CODE_INPUT', payload });
  await expect(page.getByTestId('ErrorScreen')).toBeVisible();
  app.errors.length = 0;
});
