import { expect, switchHome, test } from '../fixtures';
import { bodies, field, snackbar } from '../helpers';
import { alarmState, tile, turnTo } from './helpers';

test('a layout survives a failed save, and is there after a fresh start', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('WidgetsLibrary');
  await page.getByRole('checkbox', { name: 'Coffee machine' }).click();
  await page.getByRole('slider', { name: 'Lights off' }).focus();
  // Down across the second page's header.
  await page.keyboard.press('ArrowDown');
  const save = page.getByRole('button', { name: 'Save' });
  await backend.stub('PATCH', '/dashboard', { status: 500 });
  await save.click();
  await expect(page.getByTestId('FullScreenSnackbar')).toContainText(await app.text('errors.defaultMessage'));
  await save.click();
  await expect(page.getByTestId('FullScreenSnackbar')).toHaveText(await app.text('savedChangesMessage'));
  await expect(save).toBeDisabled();

  await app.start();
  await expect(tile(page, 'villa-bulb-1')).toBeVisible();
  await expect(tile(page, 'villa-smartplug-1')).toHaveCount(0);
  await turnTo(page, 1);
  await expect(page.getByTestId('widgetScene-villa-scene-2')).toBeInViewport();
});

test('an arrangement outlasts a device that somebody else removes meanwhile', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('WidgetsLibrary');
  const row = (id: string) => page.getByTestId(`WidgetsLibraryItem-${id}`);
  const box = row('GATEWAY').getByRole('checkbox');
  await box.click();
  await backend.patchState({ homes: { villa: { devices: { 'villa-window-1': null } } } });
  await backend.emit('device-deleted', { id: 'villa-window-1', rootLocationId: 'villa' });
  await page.evaluate(() => phone.background());
  await page.evaluate(() => phone.foreground());
  await expect(row('villa-window-1')).toHaveCount(0);
  await expect(box).not.toBeChecked();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect.poll(() => bodies(backend, 'PATCH', '/dashboard')).toHaveLength(1);
  const [saved] = (await bodies(backend, 'PATCH', '/dashboard')) as { villa: { id: string; visible: boolean }[] }[];
  expect(saved!.villa).toContainEqual(expect.objectContaining({ id: 'GATEWAY', visible: false }));
  expect(saved!.villa.map(({ id }) => id)).not.toContain('villa-window-1');
});

test('a large library can be sorted and saved while its rows still mount', async ({ app, backend, page }) => {
  await app.start({ scenario: 'big' });
  const { homes } = await app.state();
  const ids = homes.locations[homes.selectedRootId!]!.widgets!.map(({ id }) => id);
  // The rows mount in batches, at timers.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await app.navigate('WidgetsLibrary');
  const handles = page.getByTestId(/^WidgetsLibraryItem/).getByRole('slider');
  await expect(handles).not.toHaveCount(0);
  expect(await handles.count()).toBeLessThan(ids.length / 2);
  await handles.last().focus();
  await page.keyboard.press('ArrowDown');
  await page.getByRole('button', { name: 'Save' }).press('Enter');
  await page.clock.resume();
  await expect(handles).toHaveCount(ids.length);
  const [saved] = (await bodies(backend, 'PATCH', '/dashboard')) as { big: { id: string }[] }[];
  expect(saved!.big.map(({ id }) => id).sort()).toEqual(ids.sort());
});

test("the keychain's library asks before a change of tab, and saves only that tab's list", async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'resident', edition: 'olsvane' });
  await app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: null });
  await expect(page.getByText('Parcel box')).toBeVisible();
  await app.navigate('KeychainWidgetsLibrary');
  await page.getByRole('checkbox', { name: 'Parcel box' }).click();
  await page.getByRole('tab', { name: await app.text('screens.keychain.widgetsLibrary.privateDevicesTab') }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByRole('checkbox', { name: 'My door' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect
    .poll(() => bodies(backend, 'PATCH', '/dashboard'))
    .toEqual([
      { privateWidgets: [expect.objectContaining({ visible: false }), expect.objectContaining({ visible: true })] },
    ]);
});

test('screen readers and arrow keys turn the pages', async ({ app, page }) => {
  await app.start();
  const indicator = page.getByRole('slider', { name: 'Dashboard' });
  await indicator.press('ArrowDown');
  await expect(indicator).toHaveAttribute('aria-valuetext', /^2 /);
  await expect(alarmState(page)).not.toBeInViewport();
  await indicator.press('ArrowUp');
  await expect(alarmState(page)).toBeInViewport();
});

test('a return to the dashboard and a switch of homes land on the first page', async ({ app, page }) => {
  await app.start({ backend: { homes: { cabin: { gateway: { online: true } } } } });
  for (const leave of [
    async () => {
      await page.getByTestId('Route-Settings').click();
      await page.getByTestId('Route-Dashboard').click();
    },
    () => switchHome(page, 'Cabin'),
  ]) {
    await turnTo(page, 3);
    await expect(alarmState(page)).not.toBeInViewport();
    await leave();
    await expect(alarmState(page)).toBeInViewport();
    expect((await page.getByTestId('DashboardPageIndicator').boundingBox())?.x).toBe(0);
  }
});

test('guards cover the tiles but not the header, and lift by themselves', async ({ app, backend, context, page }) => {
  async function pressAndCancel() {
    await page.getByTestId('AlarmActionButton').click();
    await page.getByRole('button', { name: 'Cancel' }).click();
  }
  await app.start();
  await switchHome(page, 'Cabin');
  await expect(page.getByRole('dialog', { name: 'Gateway is offline' })).toBeVisible();
  await expect(alarmState(page)).toBeHidden();
  await switchHome(page, 'Villa');
  await app.settle();

  // The phone's word alone does not count: during an alarm, it would cover the button that disarms.
  await page.clock.install();
  await page.evaluate(() => phone.setNetwork(false));
  await app.settle();
  await page.clock.fastForward(5000);
  await pressAndCancel();
  const loads = (await backend.requests('GET', '/home/villa')).length;
  // Some networks let no live connection through, but every command.
  await backend.sockets('refuse');
  await expect.poll(async () => (await backend.requests('GET', '/home/villa')).length).toBeGreaterThan(loads);
  await page.clock.fastForward(5000);
  await pressAndCancel();
  // Nor do some lost requests.
  await page.route(/\/(alarm|home|dashboard|services)\b/, (route) => route.abort());
  const lost = page.waitForEvent('requestfailed');
  await page.clock.fastForward(30_000);
  await lost;
  await app.settle();
  await page.clock.fastForward(5000);
  await pressAndCancel();
  await page.unrouteAll();
  await context.setOffline(true);
  await expect(page.getByRole('dialog')).toContainText('internet connection');
  await backend.patchState({ homes: { villa: { gateway: null } } });
  await backend.sockets('accept');
  await context.setOffline(false);
  await page.evaluate(() => phone.setNetwork(true));
  await expect(page.getByRole('dialog')).toContainText('No gateway is connected');
  await page.getByTestId('WelcomeTileContinueButton').click();
  await expect.poll(app.route).toBe('GatewayInstructions');
});

test("a new gateway's update replaces the advice to set a PIN, which the gateway could not take yet", async ({
  app,
  page,
}) => {
  const status = { states: { firmwareVersion: null, firmwareUpdate: null } };
  await app.start({ as: 'anna', backend: { homes: { villa: { gateway: { online: false, features: { status } } } } } });
  await expect(page.getByRole('dialog')).toContainText('The gateway will now run an update');
});

test('the next firmware update does not begin with the progress of the last one', async ({ app, backend, page }) => {
  await app.start();
  const dialog = page.getByRole('dialog', { name: 'Installing updates' });
  const report = (value: object) =>
    backend.emit('gateway-state-changed', {
      rootLocationId: 'villa',
      changes: [{ feature: 'status', stateName: 'firmwareUpdate', value }],
      timestamp: new Date().toISOString(),
    });
  // The gateway restarts after "complete", so that it may report the next update first.
  for (const status of ['up to date', 'complete']) {
    await report({ status: 'downloading', progressPercentage: 95 });
    await expect(dialog).toContainText('95%');
    await report({ status });
    await expect(dialog.getByText('95%')).toHaveCount(0);
    await report({ status: 'pending', progressPercentage: 0 });
    await expect(dialog).toContainText('Pending0%');
  }
});

test('the keychain reconnects and reloads when the Internet is back', async ({ app, backend, page }) => {
  await app.start({ as: 'resident', edition: 'olsvane' });
  await app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: null });
  await expect(page.getByText('Parcel box')).toBeVisible();
  await page.evaluate(() => phone.setNetwork(false));
  await app.settle();
  const loads = async () => (await backend.requests('GET', '/keychain')).length;
  const before = await loads();
  await page.evaluate(() => phone.setNetwork(true));
  await expect.poll(loads).toBeGreaterThan(before);
});

test('a failed reload keeps the stored home, and a failed installation is reported', async ({ app, backend, page }) => {
  await app.start();
  await backend.stub('GET', '/home/villa', { status: 500, times: 99 });
  await page.evaluate(() => {
    phone.background();
    phone.foreground();
  });
  await expect(snackbar(page)).toBeVisible();
  await expect(alarmState(page)).toHaveText('Disarmed');
  await app.navigate('Dashboard', { error: 2023 });
  await expect(snackbar(page)).toHaveText('Invalid alarm PIN.');
});

test('a lost access is reported, and another home is selected', async ({ app, backend, page }) => {
  await app.start();
  await backend.patchState({ homes: { villa: { members: { owner: null } } } });
  await page.getByTestId('Route-Settings').click();
  await page.getByTestId('Route-Dashboard').click();
  await expect(page.getByTestId('appbarTitle')).toHaveText('Cabin');
  await expect(snackbar(page)).toHaveText(await app.text('errors.noAccessToLocation'));
});

test('a form of a home that was lost while the phone slept closes', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('LocationDetails');
  await field(page, /location name/i).fill('Hut');
  await page.evaluate(() => phone.background());
  await backend.patchState({ homes: { villa: { members: { owner: null } } } });
  await page.evaluate(() => phone.foreground());
  await expect.poll(app.route).toBe('Dashboard');
  await expect(page.getByTestId('appbarTitle')).toHaveText('Cabin');
  await expect(snackbar(page)).toHaveText(await app.text('errors.noAccessToLocation'));
});

test('a home lost under the profile screen is reported there', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('UserProfile');
  await app.settle();
  await backend.emit('user-location-deleted', { locationId: 'villa' });
  await expect(snackbar(page)).toHaveText(await app.text('errors.noAccessToLocation'));
  expect(await app.route()).toBe('UserProfile');
});

test('a long page scrolls to its end while the alarm tile is animating', async ({ app, backend, page }) => {
  await app.start({ as: 'user' });
  await backend.emit('alarm-state-changed', { state: 'BREACHED' });
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(page.getByTestId('widgetScene-villa-scene-2')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50], timeout: 20_000 });
});
