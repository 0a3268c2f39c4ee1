import type { Page } from '@playwright/test';
import { type App, expect, holdRequests, test } from '../fixtures';
import { button, errorResponse, input, snackbar } from '../helpers';
import { press, row, text } from './helpers';

async function openUnit(app: App, page: Page, as: 'resident' | 'super' = 'resident') {
  await app.start({ as, edition: 'olsvane', os: 'android' });
  await page.getByTestId('Route-UserManagement').click();
  await row(page, 'Havnegata 7').last().click();
}

test('only the look-up of the number shown fills the form, and it grants no rights', async ({ app, backend, page }) => {
  await openUnit(app, page);
  await press(page, 'Add user');
  await input(page, 'Phone number').fill('40000003');
  await expect(input(page, 'Email')).toHaveValue('super@example.com');
  await input(page, 'Phone number').fill('40000099');
  await expect(input(page, 'Email')).toHaveValue('');
  const release = await holdRequests(page, '/ams/get-user?*40000006*');
  await input(page, 'Phone number').fill('40000006');
  await expect(text(page, 'Checking phone number...')).toBeVisible();
  const record = { id: 'x', firstName: 'Eva', lastName: 'Dahl', email: '', userRole: 'OWNER', language: 'nb' };
  await backend.stub('GET', '/ams/get-user', { status: 200, body: { ...record, accessPointIds: ['other'] } });
  await input(page, 'Phone number').fill('40000007');
  await expect(input(page, 'First name')).toHaveValue('Eva');
  release();
  await app.settle();
  await expect(input(page, 'First name')).not.toBeEditable();
  await expect(input(page, 'Email')).toHaveValue('');

  await input(page, 'Email').fill('eva@example.com');
  await expect(button(page, 'Save')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Parcel box' }).click();
  await press(page, 'Save');
  await expect(row(page, 'Eva Dahl')).toBeVisible();
  expect((await backend.requests('POST', '/housing-units/unit-304/users'))[0]?.body).toEqual({
    firstName: 'Eva',
    lastName: 'Dahl',
    email: 'eva@example.com',
    language: 'nb',
    countryCode: 'NO',
    phoneNumber: '40000007',
    userRole: 'USER',
    accessPointIds: ['building-door-2'],
  });
});

test('a super user edits the own doors and removes a member', async ({ app, backend, page }) => {
  await openUnit(app, page, 'super');
  await row(page, 'Siri Berg').click();
  await page.getByRole('checkbox', { name: 'Parcel box' }).click();
  await app.pressBack();
  await press(page, 'No', 'Save');
  await expect.poll(app.route).toBe('HousingUnitDetails');

  await backend.stub('GET', '/housing-units/unit-304/access-points', errorResponse(2921));
  await row(page, 'Jon Berg').click();
  await expect(snackbar(page)).toBeVisible();
  await press(page, 'Remove user', 'Remove');
  await expect(snackbar(page)).toContainText('The user has been removed.');
  await expect(row(page, 'Jon Berg')).toBeHidden();
});

test('a burst of presses sends one command, and an offline door says so', async ({ app, backend, page }) => {
  await openUnit(app, page);
  await backend.patchState({ commonDoors: { 'building-door-1': { online: false } } });
  await press(page, 'Access points');
  await row(page, 'Main entrance').last().click();
  await page.getByRole('switch', { name: 'Unlock', exact: true }).dblclick();
  await expect(snackbar(page)).toBeVisible();
  const sent = await backend.requests('POST', '/devices/building-lock-1/keychain-lock');
  expect(sent.map(({ body }) => body)).toEqual([{ lock: false, accessPointId: 'building-point-1' }]);
});

test('a press just before the phone is put away opens the door at once, not when it wakes', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.start({ as: 'resident', edition: 'olsvane', os: 'android' });
  // Android stops timers in the background.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByRole('button', { name: 'Unlock: Main entrance' }).click();
  const sent = () => backend.requests('POST', '/devices/building-lock-1/keychain-lock');
  expect(await sent()).toEqual([]);
  await page.evaluate(() => phone.background());
  await expect.poll(sent).toHaveLength(1);
  await page.clock.fastForward('05:00:00');
  await page.clock.resume();
  await page.evaluate(() => phone.foreground());
  await app.settle();
  expect(await sent()).toHaveLength(1);
});

test('where a network blocks the socket, a lock still shows its new state within seconds', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.start({ as: 'resident', edition: 'olsvane', os: 'android' });
  await page.clock.pauseAt(Date.now() + 60_000);
  await backend.sockets('refuse');
  const reads = async () => (await backend.requests('GET', '/keychain')).length;
  // By the sixth repeat, the regular reads are more than 20 seconds apart.
  for (let count = await reads(), repeats = 0; repeats < 6; repeats = (await reads()) - count)
    await page.clock.runFor(1000);
  const unlocked = page.getByRole('radio', { name: 'Unlocked: My door' });
  await unlocked.click();
  const door = async () => (await backend.state()).homes.apartment.devices['apartment-grovantcode-1'];
  await expect.poll(async () => (await door()).features.lock.states.state.value).toBe(false);
  await page.clock.runFor(4000);
  await expect(unlocked).toBeChecked();
});
