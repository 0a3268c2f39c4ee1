import { expect, test } from '../fixtures';
import { answer, bodies, errorResponse, input, pick, saved } from '../helpers';
import { button, text } from './helpers';

test('the menu follows the gateway, and guards the guest list', async ({ app, backend, page }) => {
  await app.start();
  await page.getByTestId('Route-Settings').click();
  await expect(page.getByTestId('pin')).toBeEnabled();
  await backend.emit('gateway-changed', { rootLocationId: 'villa', online: false, sequence: 2 });
  await expect(page.getByTestId('pin')).toBeDisabled();
  for (const password of ['wrong', 'Demo-1234']) {
    await page.getByTestId('guestUsersList').click();
    await page.getByRole('dialog').locator('input').fill(password);
    await button(page, 'Continue').click();
    if (password === 'wrong') await expect(text(page, await app.text('errors.invalidPassword'))).toBeVisible();
  }
  await expect.poll(app.route).toBe('GuestUsersList');
});

test("the menu follows a change of the user's own role", async ({ app, backend, page }) => {
  await app.start({ as: 'user' });
  await page.getByTestId('Route-Settings').click();
  for (const role of ['ADMIN', 'USER'] as const) {
    await backend.patchState({ homes: { villa: { members: { user: { role } } } } });
    await backend.emit('user-location-changed', { locationId: 'villa', userId: 'user', role });
    await expect(page.getByTestId('systemSoundSettings')).toBeEnabled({ enabled: role === 'ADMIN' });
  }
});

test('the profile asks before it is left, and closes in the saved language', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('Settings');
  await page.getByTestId('profile').click();
  await input(page, 'First name').fill(' Oda ');
  await pick(page, 'Language', 'Norsk Bokmål');
  await app.pressBack();
  await answer(page, 'No');
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Settings');
  await expect(page.getByTestId('logout')).toHaveText(/Logg ut/i);
  const phone = { phone: '40000000', phoneCountryCode: 'NO', phonePrefix: '0047' };
  expect((await bodies(backend, 'PATCH', '/users/me')).at(-1)).toEqual({
    firstName: 'Oda',
    lastName: 'Moen',
    language: 'nb',
    ...phone,
  });
});

test('a refused deletion opens its alert; the next one signs out', async ({ app, backend, page }) => {
  await app.start({ as: 'new', backend: { users: { new: { keychainEnabled: true } } } });
  await app.navigate('UserProfile');
  async function deleteAccount() {
    await button(page, 'Delete account').click();
    const inputs = page.getByRole('dialog').locator('input');
    await inputs.first().fill('new@example.com');
    await inputs.last().fill('Demo-1234');
    await button(page, 'Delete$').click();
    await answer(page, 'Yes');
  }
  await backend.stub('DELETE', '/users/me', errorResponse(2421));
  await deleteAccount();
  await answer(page, 'OK');
  await deleteAccount();
  await expect.poll(app.route).toBe('Login');
});

test('a wrong current password shows under its field; a change empties the form', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('ChangePassword');
  await input(page, 'Current password').fill('wrong');
  await input(page, 'New password').fill('Fresh-123');
  await input(page, 'Confirm new password').fill('Fresh-123');
  await button(page, 'Save').click();
  await expect(text(page, await app.text('validations.invalidPassword'))).toHaveCount(1);
  await input(page, 'Current password').fill('Demo-1234');
  await button(page, 'Save').click();
  await expect(text(page, saved)).toBeVisible();
  await expect(input(page, 'New password')).toHaveValue('');
  expect((await backend.state()).users.owner.password).toBe('Fresh-123');
});

test('notification switches can be saved only after a successful load', async ({ app, backend, page }) => {
  const path = '/notification/preferences';
  const unlocked = page.getByRole('switch', { name: 'Door unlocked' });
  await app.start({ os: 'android' });
  await backend.stub('GET', path, errorResponse(1001));
  await app.navigate('ConfigureNotifications');
  await app.settle();
  await expect(unlocked).toBeDisabled();
  await app.pressBack();
  await app.navigate('ConfigureNotifications');
  await unlocked.click();
  await button(page, 'Save').click();
  await expect(text(page, saved)).toBeVisible();
  expect(await bodies(backend, 'PUT', path)).toEqual([
    { email: true, sms: true, push: true, technicalAlarmDevices: true, pushDoorLocked: false, pushDoorUnlocked: false },
  ]);
});

test("the location form survives live events and the alarm centre's refusals", async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('LocationDetails');
  await input(page, 'Location name').fill('Manor');
  await backend.patchState({ homes: { villa: { location: { address: { city: 'Bergen' } } } } });
  await backend.sockets('drop');
  await expect(input(page, 'City')).toHaveValue('Bergen');

  await input(page, 'Postal code').fill('12');
  await button(page, 'Save').click();
  await expect(text(page, 'Invalid postal code.')).toHaveCount(1);
  await input(page, 'Postal code').fill('9900');
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog')).toContainText('Please contact Varnik support');
  await answer(page, 'OK');
  await input(page, 'Postal code').fill('5003');
  await button(page, 'Save').click();
  await expect(text(page, saved)).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  expect(await bodies(backend, 'PUT', '/locations/villa')).toMatchObject([
    { name: 'Manor', address: { city: 'Bergen', number: '12', zipCode: '5003', country: 'NO' } },
  ]);
});

test("a building's owner tab opens after the question, with its organisation", async ({ app, backend, page }) => {
  await app.start({ as: 'manager', edition: 'grovant' });
  await app.navigate('Settings');
  await page.getByTestId('locationDetails').click();
  await input(page, 'Street').fill('Kaia');
  await page.getByRole('tab', { name: 'Owner info' }).click();
  await answer(page, 'Yes');
  const { name } = (await backend.state()).organizations['organization-demo'];
  await expect(input(page, 'Organization name')).toHaveValue(String(name));
});

for (const [os, language, words] of [
  ['ios', 'en', /does not hold\s+the user guide/],
  ['android', 'nb', /brukerveiledningen ennå/],
] as const) {
  test(`the help document is rendered in the app's language (${os}, ${language})`, async ({ app, page }) => {
    await app.start({ os, language });
    await app.navigate('HelpCentre');
    const darkPixels = await page.getByRole('img', { name: words }).evaluate((canvas: HTMLCanvasElement) => {
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
      return data.filter((value, index) => index % 4 === 0 && value < 100 && data[index + 3] > 0).length;
    });
    expect(darkPixels).toBeGreaterThan(200);
  });
}

test('a missing help document and a failed version load say so', async ({ app, backend, page }) => {
  await app.start();
  await page.route('**/*.pdf', (route) => route.fulfill({ status: 404 }));
  await backend.stub('GET', '/info/backend-version', { status: 500 });
  for (const route of ['HelpCentre', 'About'] as const) {
    await app.navigate(route);
    await expect(text(page, await app.text('errors.defaultMessage'))).toBeVisible();
    await button(page, 'Back').click();
  }
});
