import { expect, holdRequests, test } from '../fixtures';
import { button, errorResponse, input, snackbar } from '../helpers';
import { choose, press, row, text } from './helpers';

test('invites somebody after a failure, revokes the invitation and changes a role', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('UsersList');
  await press(page, 'Invite user');
  await input(page, 'Email').fill('owner@example.com');
  await press(page, 'Send invitation');
  await expect(text(page, await app.text('validations.ownEmailNotAvailable'))).toBeVisible();
  await input(page, 'Email').fill('new@example.com');
  await backend.stub('POST', '/invitations', errorResponse(2043));
  await press(page, 'Send invitation');
  await expect(snackbar(page)).toBeVisible();
  await press(page, 'Send invitation', 'User list');
  expect((await backend.requests('POST', '/invitations')).at(-1)?.body).toEqual({
    locationId: 'villa',
    role: 'USER',
    email: 'new@example.com',
  });

  await press(page, 'Options: new@example.com', 'Revoke invitation', 'Yes');
  await expect(text(page, 'Invited users')).toBeHidden();

  await press(page, 'Options: Ulf Nordmann', 'Edit role');
  await choose(page, 'Role', 'Administrator');
  await press(page, 'Save');
  await expect(snackbar(page)).toContainText(await app.text('savedChangesMessage'));
  await expect(button(page, 'Save')).toBeDisabled();
});

test('an invitation that is still being sent when its screen is left appears in the list', async ({ app, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('UsersList');
  await press(page, 'Invite user');
  await input(page, 'Email').fill('new@example.com');
  const release = await holdRequests(page, '/invitations');
  const sent = page.waitForRequest('**/invitations');
  await press(page, 'Send invitation');
  await sent;
  await app.pressBack();
  await expect(text(page, 'anna@example.com')).toBeVisible();
  release();
  await expect(text(page, 'new@example.com')).toBeVisible();
});

test('the users stay listed on a phone that wakes up offline', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('UsersList');
  await expect(text(page, 'Anna Nordmann')).toBeVisible();
  await backend.stub('GET', '/locations/villa/users', { status: 503, times: 2 });
  await page.evaluate(() => phone.background());
  await page.evaluate(() => phone.foreground());
  await expect(snackbar(page)).toBeVisible();
  await expect(text(page, 'Anna Nordmann')).toBeVisible();
});

test('a blocked removal leads to the lock, or shows its error if the lock is unknown', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.navigate('UsersList');
  await backend.stub('DELETE', '/locations/villa/users/anna', errorResponse(2041));
  await press(page, 'Options: Anna Nordmann', 'Remove user', 'Yes');
  await expect(snackbar(page)).toBeVisible();
  await press(page, 'Options: Anna Nordmann', 'Remove user', 'Yes');
  await page.getByRole('dialog', { name: 'Cannot delete user' }).getByRole('button', { name: '|' }).click();
  await expect.poll(app.route).toBe('DoorLock');
  await press(page, 'Back');
  await app.settle();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a user who leaves lands on the dashboard of another home', async ({ app, page }) => {
  await app.start({ as: 'user', backend: { homes: { cabin: { members: { user: { role: 'USER' } } } } } });
  await app.navigate('UsersList');
  await expect(text(page, 'user@example.com')).toBeVisible();
  await expect(text(page, 'anna@example.com')).toBeHidden();
  await press(page, 'Options: Ulf Nordmann', 'Leave', 'Yes');
  await expect.poll(app.route).toBe('Dashboard');
  await expect(page.getByTestId('appbarTitle')).toHaveText('Cabin');
  await app.settle();
  expect(await page.getByText(await app.text('errors.noAccessToLocation')).count()).toBe(0);
});

test("an apartment's list closes only once its owner is removed", async ({ app, backend, page }) => {
  await app.start({ as: 'manager' });
  await app.navigate('UsersList');
  await press(page, 'Options: Mona Lie', 'Leave');
  await expect(text(page, 'Cannot leave')).toBeVisible();
  await press(page, await app.text('ok'));

  await row(page, '(1) residents').click();
  await backend.stub('DELETE', '/locations/harbour/users/flatowner', errorResponse(2007));
  await press(page, 'Options: Felix Aas', 'Remove user', 'Yes');
  await expect(snackbar(page)).toBeVisible();
  await expect(text(page, 'lodger@example.com')).toBeVisible();
  await press(page, 'Options: Felix Aas', 'Remove user', 'Yes');
  await expect(text(page, 'Active users')).toBeVisible();
  await expect(text(page, 'Felix Aas')).toBeHidden();
  expect(Object.keys((await backend.state()).homes.harbour?.members ?? {})).toEqual(['manager', 'fitter']);
});

test('a tag in use fails the enrolment, and the next one succeeds', async ({ app, backend, page }) => {
  await page.clock.install();
  await app.start();
  await app.navigate('UsersList');
  await backend.stub('POST', '/alarm/tag', { status: 200, body: {} });
  await press(page, 'Options: Anna Nordmann', 'Add alarm tag', 'Continue');
  await page.keyboard.press('Escape');
  await expect(text(page, 'Scanning...')).toBeVisible();
  await backend.emit('alarm-tag-invalid', {});
  await expect(text(page, 'Alarm tag is already in use.')).toBeVisible();
  await expect(snackbar(page)).toBeHidden();

  const ok = await app.text('ok');
  await press(page, ok, 'Options: Anna Nordmann', 'Add alarm tag', 'Continue');
  await expect(text(page, 'The alarm tag is ready for use.')).toBeVisible();
  await press(page, ok, 'Options: Anna Nordmann', 'Delete alarm tag', 'Yes');
  await expect.poll(() => backend.requests('DELETE', '/alarm/tag')).toHaveLength(1);

  // The phone sleeps on the way to the keypad, and so misses the event.
  await backend.stub('POST', '/alarm/tag', { quiet: true });
  await press(page, 'Options: Anna Nordmann', 'Add alarm tag', 'Continue');
  await expect(text(page, 'Scanning...')).toBeVisible();
  await backend.patchState({ homes: { villa: { members: { anna: { tag: true } } } } });
  await page.clock.fastForward('01:00:00');
  await expect(text(page, 'The alarm tag is ready for use.')).toBeVisible();
});

test('the own door code goes to the chosen lock, whatever loads meanwhile', async ({ app, backend, page }) => {
  const texts = 'screens.settings.changeDoorCode';
  await app.start({ os: 'android', settings: { gatewayResponseTimeout: 5000 } });
  await app.navigate('DoorCode');
  await choose(page, 'Door lock', 'Yale Doorman V2N');
  await input(page, 'New door code').fill('654321');
  await input(page, 'Confirm door code').fill('654321');
  await app.dispatch({ type: 'Home/Locations/FETCH_HOME', payload: 'villa' });
  await app.settle();
  await press(page, 'Save');
  await expect(snackbar(page)).toContainText(await app.text(`${texts}.doorCodeChangedSuccessMessage`));
  await expect(input(page, 'New door code')).toHaveValue('');
  const path = '/devices/villa-yaledoorman-1/access';
  const [sent] = await backend.requests('PATCH', path);
  expect(sent?.body).toEqual({ userId: 'owner', type: 'pin', value: '654321' });

  async function deleteCode() {
    await press(page, 'Delete door code');
    await page.getByRole('dialog').locator('input').fill('Demo-1234');
    await page.keyboard.press('Enter');
  }
  await backend.stub('DELETE', path, { status: 200 });
  await deleteCode();
  await expect(snackbar(page)).toContainText(await app.text('errors.gatewayNoResponse'));
  await backend.stub('GET', path, { status: 503 });
  await deleteCode();
  const noAccess = text(page, await app.text(`${texts}.noCodeAccessToSelectedDoorLock`));
  await expect(noAccess).toBeVisible();

  const release = await holdRequests(page, '/devices/villa-idlock-1/access');
  await choose(page, 'Door lock', 'ID Lock 150');
  await expect(noAccess).toBeHidden();
  await expect(button(page, 'Delete door code')).toBeDisabled();
  release();
  await expect(button(page, 'Delete door code')).toBeEnabled();

  await backend.patchState({ homes: { cabin: { devices: { 'cabin-grovantcode-1': null } } } });
  await choose(page, 'Location', 'Cabin');
  await expect(text(page, await app.text(`${texts}.noDoorLockInSelectedLocation`))).toBeVisible();
  await expect(button(page, 'Delete door code')).toBeDisabled();
});

test('a technician edits the invited owner', async ({ app, page }) => {
  await app.start({ as: 'fitter' });
  await app.navigate('UsersList');
  await press(page, 'Options: Cecilie Strand', 'Edit user');
  await input(page, 'First name').fill('Celine');
  await page.getByRole('button', { name: /^(Save|Next|Continue)$/ }).click();
  await expect(button(page, 'Options: Celine Strand')).toBeVisible();
});
