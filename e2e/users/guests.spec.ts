import { expect, test } from '../fixtures';
import { button, errorResponse, input, lastBody, snackbar } from '../helpers';
import { choose, press, row, text } from './helpers';

test('a guest is created, renamed, given a PIN and deleted', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('GuestUsersList');
  await press(page, 'Add guest user');
  await input(page, 'Name').fill('<b>Eva</b>');
  await press(page, 'Save');
  await expect(button(page, 'Add alarm access')).toBeEnabled();
  await app.pressBack();
  await press(page, await app.text('unsavedChangesAlert.stay'));

  await row(page, '<b>Eva</b>').click();
  await backend.stub('PATCH', '/guest-users/*', errorResponse(2007));
  await input(page, 'Name').fill('Eve');
  await press(page, 'Submit');
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await press(page, 'Submit', 'Add alarm access', 'Create alarm PIN');
  await input(page, 'New alarm PIN').fill('2468');
  await input(page, 'Confirm alarm PIN').fill('2469');
  await expect(text(page, await app.text('validations.pinsDontMatch'))).toBeVisible();
  await input(page, 'Confirm alarm PIN').fill('2468');
  await expect(button(page, 'Delete alarm PIN')).toBeVisible();

  await press(page, 'Back', 'Delete guest user', 'Yes');
  await expect(snackbar(page)).toContainText('The guest user has been deleted.');
  await press(page, 'Guest user activity');
  await expect(text(page, "User deleted - 'Eve'")).toBeVisible();
});

test('a guest from the quick actions gets a door code and a fingerprint, and the deletion returns there', async ({
  app,
  page,
}) => {
  await app.start({ os: 'android' });
  await app.navigate('QuickActions');
  await row(page, 'Add guest user').click();
  await input(page, 'Name').fill('Eva');
  await press(page, 'Save', 'Add door access');
  await choose(page, 'Door lock', 'Finger Touch');
  await press(page, 'Create door code');
  for (const index of [0, 1]) await page.locator('input').filter({ visible: true }).nth(index).fill('8642');
  await press(page, 'Save');
  await expect(button(page, 'Delete door code')).toBeVisible();
  await press(page, 'Add fingerprint', 'Continue', await app.text('ok'));
  await expect(button(page, 'Delete fingerprint')).toBeVisible();

  await press(page, 'Back', 'Delete guest user', 'Yes');
  await expect.poll(app.route).toBe('QuickActions');
  await expect(snackbar(page)).toContainText('The guest user has been deleted.');
});

test('a period that is rejected stays, and update trouble allows saving it unchanged', async ({
  app,
  backend,
  page,
}) => {
  const guests = { 'villa-guest-1': { updateStatus: 'ERROR_UPDATING_DOORLOCK_ACCESS' } };
  await app.start({ backend: { homes: { villa: { guests } } } });
  await app.navigate('GuestUsersList');
  await row(page, 'Kari the cleaner (!)').click();
  await backend.stub('PATCH', '/guest-users/*', errorResponse(2007));
  await press(page, 'Edit validity period (!)', 'Save');
  await expect(snackbar(page)).toBeVisible();
  await press(page, 'Save', 'Edit validity period');
  await expect(button(page, 'Save')).toBeDisabled();
});

test("after a stay in the background, a change of a guest's start keeps the end that somebody else has set", async ({
  app,
  backend,
  page,
}) => {
  await app.start({ os: 'android' });
  await app.navigate('GuestUsersList');
  await row(page, 'Kari the cleaner').click();
  await app.settle();
  await page.evaluate(() => phone.background());
  const validTo = new Date(Date.now() + 90 * 86_400_000).toISOString();
  await backend.patchState({ homes: { villa: { guests: { 'villa-guest-1': { name: 'Kari Berg', validTo } } } } });
  await page.evaluate(() => phone.foreground());
  await expect(row(page, 'Kari Berg')).toBeVisible();
  await press(page, 'Edit validity period');
  await page.getByRole('button', { name: /^Date/ }).first().click();
  await press(page, 'Next');
  await page.getByRole('radio').first().click();
  await press(page, 'Confirm', 'Save');
  await expect.poll(app.route).toBe('EditGuestUser');
  expect(await lastBody(backend, 'PATCH', '/guest-users/villa-guest-1')).toMatchObject({ validTo });
});

test('a new guest whose period ends before it starts is told so next to Save', async ({ app, page }) => {
  await app.start({ os: 'android' });
  await page.setViewportSize({ width: 320, height: 568 });
  await app.navigate('AddGuestUser');
  const dates = page.getByRole('button', { name: /^Date/ });
  await dates.last().click();
  await press(page, 'Confirm', 'Save');
  await expect(page.getByText('Required')).toBeInViewport();
  await input(page, 'Name').fill('Eva');
  await dates.first().click();
  await press(page, 'Next', 'Next');
  await page.getByRole('radio').first().click();
  await press(page, 'Confirm', 'Save');
  await expect(page.getByRole('alert')).toHaveText('Invalid date range selection.');
  await expect(page.getByRole('alert')).toBeInViewport({ ratio: 1 });
});

test('while the accesses are unknown, any offline lock blocks a deletion', async ({ app, backend, page }) => {
  await app.start({ backend: { homes: { villa: { devices: { 'villa-idlock-1': { online: false } } } } } });
  await backend.stub('GET', '/locations/villa/users/villa-guest-1/accesses', { ...errorResponse(2007), times: 2 });
  await app.navigate('GuestUsersList');
  await row(page, 'Kari').click();
  await expect(snackbar(page)).toBeVisible();
  await press(page, 'Delete guest user');
  await expect(text(page, await app.text('unspecifiedDoorLocksOfflineDialog.message'))).toBeVisible();
  // The third read succeeds, and the guest has no access to that lock.
  await press(page, await app.text('ok'), 'Delete guest user');
  await expect(button(page, 'Yes')).toBeVisible();
});

test('with the gateway offline the tag dialog closes and nothing is sent', async ({ app, backend, page }) => {
  await app.start({ backend: { homes: { villa: { gateway: { online: false } } } } });
  await app.navigate('GuestUsersList');
  await row(page, 'Kari').click();
  await press(page, 'Edit alarm access', 'Add alarm tag', 'Continue');
  await expect(text(page, await app.text('gatewayOfflineDialog.message'))).toBeVisible();
  await press(page, await app.text('ok'));
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await backend.requests('POST', '/alarm/tag')).toEqual([]);
});

test('door access: a rejected switch springs back, an unconfirmed deletion is told, and the lock below keeps its guests', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ os: 'android', settings: { gatewayResponseTimeout: 1500 } });
  await app.navigate('DoorLockAccessManagementNavigator', { id: 'villa-yaledoorman-1', rootLocationId: 'villa' });
  await app.navigate('DoorLockGuestUsers');
  await row(page, 'Kari').click();
  await row(page, 'Yale Doorman V2N').click();
  const disarms = page.getByRole('switch', { name: 'Access disarms location' });
  await backend.stub('PATCH', '/devices/villa-yaledoorman-1/access', errorResponse(2007));
  await disarms.click();
  await expect(snackbar(page)).toBeVisible();
  await expect(disarms).not.toBeChecked();
  await disarms.click();
  await app.settle();
  await expect(disarms).toBeChecked();
  await backend.stub('DELETE', '/devices/villa-yaledoorman-1/access', { status: 200 });
  await press(page, 'Delete door code', 'Yes');
  await expect(snackbar(page)).toContainText('Could not communicate with your Gateway.');
  await expect(button(page, 'Delete door code')).toBeVisible();

  await choose(page, 'Door lock', 'ID Lock 150');
  await press(page, 'Add key tag', 'Continue', await app.text('ok'), 'Delete key tag', 'Yes');
  await expect(button(page, 'Add key tag')).toBeVisible();
  await expect(button(page, 'Create door code')).toBeVisible();
  await press(page, 'Back');
  await expect.poll(app.route).toBe('EditGuestUser');
  await app.pressBack();
  await expect.poll(app.route).toBe('DoorLockGuestUsers');
  await expect(row(page, 'Kari')).toContainText('Access disarms location');
  expect((await app.state()).doorLock.deviceId).toBe('villa-yaledoorman-1');
});
