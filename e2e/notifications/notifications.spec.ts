import type { Page } from '@playwright/test';
import { expect, holdRequests, signIn, switchHome, test } from '../fixtures';
import { errorResponse, tapBeside } from '../helpers';

const dialogOf = (page: Page) => page.getByTestId('NotificationDialog');
const button = (page: Page, name: string) => dialogOf(page).getByRole('button', { name, exact: true });
const deliver = (page: Page, data: Record<string, string>, notification = {}) =>
  page.evaluate((message) => phone.deliverPush(message), { data, notification });

test('the opening message and later ones show in order; the button switches to their home', async ({ app, page }) => {
  const openingMessage = { notification: {}, data: { type: 'ALARM_PANIC', firstName: 'Eva', lastName: '<b>Berg</b>' } };
  await app.start({ phone: { openingMessage } });
  const dialog = dialogOf(page);
  await expect(dialog).toContainText('SOS Alert');
  await expect(dialog).toContainText('Eva <b>Berg</b>');

  await deliver(page, {
    type: 'ALARM_FROST',
    temperature: '3',
    timestamp: String(new Date(2026, 2, 1, 12).getTime()),
    rootLocationId: 'cabin',
    rootLocationName: 'Cabin',
    deviceName: 'Cellar sensor',
    deviceManualName: 'TRUE',
    parentLocationName: '0',
    locationName: '[default]kitchen',
  });
  await tapBeside(page);
  await page.keyboard.press('Escape');
  await expect(dialog).toContainText('SOS Alert');
  await button(page, 'Close').click();
  for (const text of ['3℃', '2026', 'Cellar sensor', 'Floor level 0 | Kitchen'])
    await expect(dialog).toContainText(text);

  await app.navigate('Settings');
  await button(page, await app.text('alerts.goToLocation')).click();
  await expect(dialog).toBeHidden();
  await expect.poll(app.route).toBe('Dashboard');
  expect((await app.state()).homes.selectedRootId).toBe('cabin');
});

test('a double tap on "Close" unlocks no door below the message', async ({ app, backend, page }) => {
  await page.clock.install();
  await app.start();
  await deliver(page, { type: 'ALARM_DISARMED' });
  await button(page, 'Close').click({ trial: true });
  const unlock = page.getByTestId('DoorLockOffValue-villa-danalock-1');
  const { x, y } = (await unlock.boundingBox())!;
  const sent = () => backend.requests('POST', '/devices/villa-danalock-1/lock');
  await page.clock.pauseAt(Date.now() + 60_000);
  await button(page, 'Close').click();
  await page.clock.runFor(200);
  await expect(dialogOf(page)).toBeHidden();
  await page.mouse.click(x + 9, y + 9);
  await page.clock.resume();
  await app.settle();
  expect(await sent()).toEqual([]);
  await unlock.click({ position: { x: 9, y: 9 } });
  await expect.poll(sent).toHaveLength(1);
});

test('an alarm whose event is lost shows along with its message', async ({ app, backend, page }) => {
  await app.start();
  await backend.patchState({ alarm: { villa: { state: 'BREACHED' } } });
  await deliver(page, { type: 'ALARM_BURGLARY', rootLocationId: 'villa' });
  await expect(page.getByTestId('AlarmState')).toHaveText('Burglar alarm');
});

test('a message that opens the app shows, though the first request fails', async ({ app, backend, page }) => {
  await app.start({ phone: { openingMessage: { notification: {}, data: { type: 'ALARM_BURGLARY' } } } });
  await backend.stub('GET', '/users/me', { status: 500, body: {} });
  await page.reload();
  await expect(dialogOf(page)).toContainText('Burglar Alarm');
});

test("from the keychain, the gateway button opens the gateway of the message's home", async ({ app, page }) => {
  await app.start({ edition: 'olsvane' });
  await switchHome(page, 'My keychain');
  await deliver(page, { type: 'ALARM_BATTERY_LOW', rootLocationId: 'villa' });
  await button(page, await app.text('alerts.goToGatewaySettings')).click();
  await expect.poll(app.route).toBe('Info');
  await expect(page.getByText('Online', { exact: true }).filter({ visible: true }).last()).toBeVisible();
  expect((await app.state()).homes.selectedRootId).toBe('villa');
});

test('a message received while signed out waits for the same user, but not for another', async ({ app, page }) => {
  async function signOutAndReceive() {
    await app.dispatch({ type: 'Auth/LOGOUT', payload: { disconnectDevice: false } });
    await expect.poll(app.route).toBe('Login');
    await deliver(page, { type: 'ALARM_FIRE' });
    await app.settle();
    await expect(dialogOf(page)).toBeHidden();
  }
  await app.start();
  await signOutAndReceive();
  await signIn(page);
  await button(page, 'Close').click();

  await signOutAndReceive();
  await signIn(page, { email: 'resident@example.com' });
  await expect.poll(app.route).toBe('Dashboard');
  await app.settle();
  await expect(dialogOf(page)).toBeHidden();
});

test('a message that opens the app with an expired session is not shown to another user', async ({
  app,
  page,
  backend,
}) => {
  await app.start({ phone: { openingMessage: { notification: {}, data: { type: 'ALARM_FIRE' } } } });
  await expect(dialogOf(page)).toBeVisible();
  await backend.reset();
  await page.reload();
  await expect.poll(app.route).toBe('Login');
  await signIn(page, { email: 'resident@example.com' });
  await expect.poll(app.route).toBe('Dashboard');
  await app.settle();
  await expect(dialogOf(page)).toBeHidden();
});

test('an open Aubrel alarm tells who else has confirmed it, and the right day after midnight', async ({
  app,
  page,
  backend,
}) => {
  const id = 'villa-care-alarm-1';
  const lastMovement = new Date(2026, 2, 1, 21).toISOString();
  await page.clock.install({ time: new Date(2026, 2, 1, 23) });
  await app.start({ edition: 'ketorin', os: 'android' });
  const alarm = { type: 'AUBREL_ALARM_MOVEMENT', feature: 'AUBREL_ALARM', noMovementInMinutes: '120', lastMovement };
  await deliver(page, { ...alarm, aubrelAlarmId: id });
  const dialog = dialogOf(page);
  await expect(dialog).toContainText('Today at 21:00');
  await backend.emit('aubrel-alarm-state-changed', { id, resolved: true, resolvedBy: 'Ulf' });
  await expect(dialog).toContainText('Confirmed by Ulf');
  await expect(button(page, 'Confirm')).toBeDisabled();
  await page.clock.fastForward('08:00:00');
  await expect(dialog).toContainText('Yesterday at 21:00');
});

test("another home's Aubrel alarm is not confirmed twice", async ({ app, page, backend }) => {
  const id = 'villa-care-alarm-1';
  await app.start({ os: 'android' });
  await switchHome(page, 'Cabin');
  await backend.patchState({ homes: { villa: { aubrelAlarms: { [id]: { resolved: true, resolvedBy: 'Ulf' } } } } });
  await deliver(page, {
    type: 'AUBREL_ALARM_MOVEMENT',
    feature: 'AUBREL_ALARM',
    aubrelAlarmId: id,
    rootLocationId: 'villa',
  });
  const dialog = dialogOf(page);
  await dialog.getByText('Action', { exact: true }).click();
  await page.getByText('All OK').last().click();
  await button(page, 'Confirm').click();
  await expect(dialog).toContainText('Confirmed by Ulf');
  await expect(button(page, 'Confirm')).toBeDisabled();
  expect(await backend.requests('PATCH', '/aubrel/*')).toEqual([]);
});

test('an Aubrel alarm closes only when its confirmation is accepted', async ({ app, page, backend }) => {
  const path = '/aubrel/alarms/villa-care-alarm-1';
  const alarm = { type: 'AUBREL_ALARM_MOVEMENT', feature: 'AUBREL_ALARM', aubrelAlarmId: 'villa-care-alarm-1' };
  await app.start({ os: 'android' });
  await deliver(page, { ...alarm, userName: 'Astrid', phoneNumber: '40000009', countryCode: 'NO' });
  const dialog = dialogOf(page);
  const comment = dialog.getByRole('textbox');
  async function chooseAction() {
    await dialog.getByText('Action', { exact: true }).click();
    await page.getByText('All OK').last().click();
  }
  await expect(dialog).toContainText('Astrid (user name)');
  await button(page, 'Call user').click();
  await expect.poll(() => page.evaluate(() => phone.links.at(-1))).toContain('40000009');

  await button(page, 'Confirm').click();
  await expect(dialog).toContainText(await app.text('validations.required'));
  await chooseAction();
  await comment.pressSequentially(' She is fine ');
  await backend.stub('PATCH', path, errorResponse(2007));
  await button(page, 'Confirm').click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  await expect(page.getByText(await dialog.getByRole('alert').innerText())).toHaveCount(1);

  // The read before the confirmation must not hold it up.
  await backend.stub('GET', '/aubrel/alarms', { hang: true });
  await button(page, 'Confirm').click();
  await expect(dialog).toBeHidden();
  const body = { action: 'ALL_OK', comment: 'She is fine' };
  expect(await backend.requests('PATCH', path)).toMatchObject([{ body }, { body }]);

  // Dismissed while the request runs: its response must not close the next entry.
  await deliver(page, alarm);
  await deliver(page, alarm);
  await chooseAction();
  await comment.fill('Typed');
  const release = await holdRequests(page, path);
  await button(page, 'Confirm').click();
  await button(page, 'Close').click();
  release();
  await app.settle();
  await expect(comment).toHaveValue('');
});
