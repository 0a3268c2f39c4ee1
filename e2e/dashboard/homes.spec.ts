import type { Page, Route } from '@playwright/test';
import { expect, signIn, switchHome, test } from '../fixtures';
import { failureText, snackbar } from '../helpers';
import { alarmState as alarm, arm, pressAlarm, tile } from './helpers';

const cabinOnline = { homes: { cabin: { gateway: { online: true } } } };
const plug = (page: Page, side: string) =>
  tile(page, 'villa-smartplug-1').getByRole('radio', { name: new RegExp(`^${side}:`) });

test('two people see the same home at the same time', async ({ page: owner, open, simulator, browser, backend }) => {
  await backend.patchState(cabinOnline);
  await open();
  await signIn(owner);
  const context = await browser.newContext({ viewport: owner.viewportSize() });
  const user = await context.newPage();
  await user.goto(simulator);
  await signIn(user, { email: 'user@example.com' });
  await expect(alarm(owner)).toHaveText('Disarmed');
  await expect(alarm(user)).toHaveText('Disarmed');

  await arm(owner);
  await expect(alarm(user)).toHaveText('Arming');
  await expect(alarm(user)).toHaveText('AWAY on');
  await pressAlarm(user, '0000');
  await expect(user.getByRole('alert')).toHaveText('Invalid alarm PIN.');
  await pressAlarm(user, '1234');
  await expect(alarm(owner)).toHaveText('Disarmed');

  await plug(owner, 'On').click();
  await expect(plug(user, 'On')).toBeChecked();
  await plug(user, 'Off').click();
  await expect(plug(owner, 'Off')).toBeChecked();

  // A client on another home gets no events for this one, and fetches its current state on return.
  await switchHome(owner, 'Cabin');
  await expect(alarm(owner)).toBeVisible();
  await arm(user);
  await expect(alarm(user)).toHaveText('Arming');
  await expect(alarm(owner)).toHaveText('Disarmed');
  await switchHome(owner, 'Villa');
  await expect(alarm(owner)).toHaveText(/Arming|AWAY on/);
  await context.close();
});

for (const { os, edition, path } of [
  { os: 'ios', edition: 'varnik', path: '/locations' },
  { os: 'android', edition: 'olsvane', path: '/locations' },
  { os: 'android', edition: 'varnik', path: '/home/villa' },
]) {
  test(`${edition} says that ${path} could not be read, until it can be`, async ({ page, open, backend }) => {
    await open(`edition=${edition}&os=${os}&locale=en`);
    await backend.stub('GET', path, { status: 503, body: {}, times: 3 });
    await signIn(page);
    await expect(page.getByRole('alert').getByText(failureText)).toBeVisible();
    await expect(snackbar(page)).toHaveCount(0);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByTestId('widgetAlarm')).toBeVisible({ timeout: 20_000 });
    await expect(page.getByTestId('appbarTitle')).toHaveText('Villa');
    await expect(page.getByRole('alert')).toHaveCount(0);
  });
}

test('an armed home can be disarmed while its status at the alarm centre cannot be read', async ({
  page,
  open,
  backend,
}) => {
  await open('os=android&locale=en');
  await backend.patchState({
    homes: { villa: { arcServiceStatus: 'enabled' } },
    alarm: { villa: { state: 'ARMED_AWAY' } },
  });
  await backend.stub('GET', '/arc/membership/villa/status', { status: 503, body: {}, times: 99 });
  await signIn(page);
  await expect(alarm(page)).toHaveText('AWAY on');
  await expect(snackbar(page)).toHaveText(failureText);
  await pressAlarm(page, '1234');
  await expect(alarm(page)).toHaveText('Disarmed');
  await page.getByTestId('Route-Devices').click();
  await expect(page.getByRole('heading', { name: 'Devices' })).toBeVisible();
});

test('a failed list of homes is refetched on foreground; no alarm state shows before it has loaded', async ({
  page,
  open,
  backend,
}) => {
  await open();
  await backend.patchState(cabinOnline);
  await backend.stub('GET', '/locations', { status: 500 });
  await backend.stub('GET', '/home/villa', { hang: true });
  await signIn(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByTestId('WelcomeTileContinueButton')).toBeHidden();
  await page.evaluate(() => {
    phone.background();
    phone.foreground();
  });
  await expect(page.getByTestId('appbarTitle')).toHaveText('Villa');
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  await expect(alarm(page)).toBeHidden();
  await switchHome(page, 'Cabin');
  await expect(alarm(page)).toHaveText('Disarmed');
});

test('a home that was deleted while the phone slept leaves the screen', async ({ app, backend, page }) => {
  await app.start({ backend: cabinOnline });
  await switchHome(page, 'Cabin');
  await expect(alarm(page)).toBeVisible();
  await page.evaluate(() => phone.background());
  // The list of homes may be older.
  await backend.stub('GET', '/home/cabin', { status: 404, body: { code: 2001 }, times: 9 });
  await page.evaluate(() => phone.foreground());
  await expect(page.getByTestId('appbarTitle')).toHaveText('Villa');
  await expect(snackbar(page)).toHaveText(await app.text('errors.noAccessToLocation'));
});

test('a home that was shared while the phone slept is in the menu after the return', async ({ app, backend, page }) => {
  await app.start({ as: 'user' });
  const { user } = (await backend.state()).homes.villa!.members;
  await page.evaluate(() => phone.background());
  await backend.patchState({ homes: { cabin: { members: { user } } } });
  await page.evaluate(() => phone.foreground());
  await page.getByTestId('appbarLeftActionButton').click();
  await expect(page.getByRole('radio', { name: 'Cabin' })).toBeVisible();
});

test('an open alarm log shows what has happened while the phone slept', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  // The phone cuts off the first load, and reports that only after the return.
  const cutOff: Route[] = [];
  await page.route('**/alarm/activities/villa', (route) => void cutOff.push(route), { times: 1 });
  await app.navigate('AlarmDetails');
  await expect.poll(() => cutOff.length).toBe(1);
  await page.evaluate(() => phone.background());
  await page.evaluate(() => phone.foreground());
  const log = page.getByTestId('AlarmActivities');
  await expect(log).toContainText('Alarm disarmed');
  await cutOff[0]!.abort();
  await app.settle();
  await expect(snackbar(page)).toHaveCount(0);

  await page.evaluate(() => phone.background());
  const { name } = await backend.burglary();
  await expect(log).not.toContainText(name);
  await page.evaluate(() => phone.foreground());
  await expect(log).toContainText(name);
});

const continueButton = 'WelcomeTileContinueButton';

test('a customer whose technician has finished is led to that home, not to an installation of his own', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'new' });
  const { owner } = (await backend.state()).homes.villa!.members;
  await backend.patchState({ homes: { villa: { members: { new: owner } } } });
  await page.getByTestId(continueButton).click();
  await expect(page.getByTestId('appbarTitle')).toHaveText('Villa');
  await expect(alarm(page)).toHaveText('Disarmed');
});

test('"no gateway" closes once another phone has installed it', async ({ app, backend, page }) => {
  const { gateway } = (await backend.state()).homes.villa!;
  await app.start({ backend: { homes: { villa: { gateway: null } } } });
  await expect(page.getByTestId(continueButton)).toBeVisible();
  await backend.patchState({ homes: { villa: { gateway } } });
  await backend.emit('gateway-changed', { rootLocationId: 'villa', online: true, sequence: 2 });
  await expect(page.getByTestId(continueButton)).toBeHidden();
});

test('a home whose first load was refused opens when the right arrives', async ({ app, backend, page }) => {
  const role = 'OWNER';
  let granted = false;
  await page.route('**/home/*', (route) =>
    granted ? route.continue() : route.fulfill({ status: 403, json: { code: 1001 } }),
  );
  await app.start({ as: 'owner' });
  await expect.poll(async () => (await app.state()).homes.firstLoadError).toBeDefined();
  granted = true;
  const { selectedRootId: locationId } = (await app.state()).homes;
  await backend.emit('user-location-changed', { locationId, name: 'Villa', role, userId: 'owner', hasAlarmPin: true });
  await expect.poll(async () => Object.keys((await app.state()).homes.locations)).toContain(locationId);
  app.errors.length = 0;
});

test('a device that was configured while the phone slept opens', async ({ app, backend, page }) => {
  await app.start();
  const id = 'villa-keypad-1';
  await backend.emit('device-info-changed', { id, rootLocationId: 'villa', configProgressPercentage: 40 });
  await app.navigate('Keypad', { id });
  const progress = page.getByText(await app.text('screens.deviceDetails.initializationModal.title'));
  await expect(progress).toBeVisible();
  await page.evaluate(() => phone.background());
  // Not every backend reports 100 for a device that has been configured.
  await backend.patchState({ homes: { villa: { devices: { [id]: { configProgressPercentage: null } } } } });
  await page.evaluate(() => phone.foreground());
  await expect(progress).toBeHidden();
});

test('a load that the phone cuts off in the background shows no error', async ({ app, page }) => {
  await app.start();
  const wake = async () => {
    await page.evaluate(() => phone.background());
    await page.evaluate(() => phone.foreground());
  };
  for (const load of [wake, () => page.getByTestId('Route-Devices').click()]) {
    // The handler never answers, so the request lasts until the test aborts it.
    const held = new Promise<Route>((resolve) => page.route('**/home/villa', resolve, { times: 1 }));
    await load();
    const request = await held;
    await page.evaluate(() => phone.background());
    await request.abort();
    await expect.poll(async () => (await app.state()).homes.loading).toBe(false);
    await page.evaluate(() => phone.foreground());
    await expect.poll(async () => (await app.state()).homes.error).toBeNull();
    expect(await snackbar(page).count()).toBe(0);
  }
});
