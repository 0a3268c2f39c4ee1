import { type Backend, expect, holdRequests, switchHome, test } from '../fixtures';
import { errorResponse, snackbar } from '../helpers';

const plug = 'villa-smartplug-1';
const refused = errorResponse(2018);

/** A patch of the simulator's data for one device of the villa. */
const withDevice = (id: string, device: object) => ({ homes: { villa: { devices: { [id]: device } } } });
const commands = async (backend: Backend, id: string) =>
  (await backend.requests('POST', `/devices/${id}/action`)).map(({ body }) => body);
const report = (backend: Backend, deviceId: string, feature: string, stateName: string, value: unknown) =>
  backend.emit('device-state-changed', {
    rootLocationId: 'villa',
    deviceId,
    changes: [{ feature, stateName, value }],
    timestamp: new Date().toISOString(),
  });

test('a refused switch and slider show the stored values and work again', async ({ app, backend, page }) => {
  const id = 'villa-bulb-1';
  await app.start();
  await app.navigate('LightBulb', { id });
  const [power, slider] = [page.getByRole('switch', { name: 'Status' }), page.locator('input[type=range]')];

  await backend.stub('POST', `/devices/${id}/action`, { ...refused, times: 2 });
  const release = await holdRequests(page, `/devices/${id}/action`);
  await power.click();
  await expect(power).toBeChecked();
  release();
  await expect(snackbar(page)).toBeVisible();
  await expect(power).not.toBeChecked();
  await slider.fill('30');
  await expect(slider).toBeEnabled();
  await expect(slider).toHaveValue('80');

  await power.click();
  await expect(power).toHaveText(/ON/);
  await slider.fill('0');
  await expect(slider).toBeEnabled();
  await expect(slider).toHaveValue('0');
  await report(backend, id, 'bulb', 'level', 55);
  await expect(slider).toHaveValue('55');
  expect((await commands(backend, id)).slice(2)).toEqual([
    { feature: 'bulb', action: 'onoff', params: { value: true } },
    { feature: 'bulb', action: 'level', params: { value: 0 } },
  ]);
});

test('each thermostat is set in its own unit', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  const slider = page.locator('input[type=range]');
  await app.navigate('ElkoThermostat', { id: 'villa-thermostat-1' });
  await slider.fill('20.1');
  await expect.poll(() => commands(backend, 'villa-thermostat-1')).toMatchObject([{ params: { value: 2010 } }]);
  await expect(page.getByText('20.1℃')).toBeVisible();
  await app.pressBack();
  await expect(slider).toHaveCount(0);

  await app.navigate('NamronHeatingPanel', { id: 'villa-heater-1' });
  await slider.fill('25');
  await page.getByRole('switch', { name: 'Status' }).click();
  await expect
    .poll(() => commands(backend, 'villa-heater-1'))
    .toMatchObject([{ params: { value: 25 } }, { action: 'SystemMode', params: { value: 0 } }]);
  await expect(slider).toBeDisabled();
});

test('a plug counts down, and its consumption restarts from zero', async ({ app, backend, page }) => {
  const states = { onoff: { value: true }, demand: { value: 42 }, autooff: { value: 100 } };
  await app.start({ backend: withDevice(plug, { features: { smartplug: { states } } }) });
  await app.navigate('SmartPlug', { id: plug });
  const countdown = page.getByText(/^1h \d+m left$/);
  await expect(countdown).toBeVisible();
  await report(backend, plug, 'smartplug', 'autooff', 0);
  await expect(page.getByText(/m left$/)).toHaveCount(0);

  await page.getByRole('button', { name: 'Reset' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Reset' }).click();
  await expect(page.getByText('0.0', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Reset' })).toBeEnabled();
});

test("one outlet's failure does not end another's command", async ({ app, backend, page }) => {
  const id = 'villa-extensioncord-1';
  await app.start();
  await app.navigate('ExtensionCord', { id });
  const on = (outlet: number) => page.getByTestId(`Outlet${outlet}`).getByRole('radio', { name: 'ON' });

  await backend.stub('POST', `/devices/${id}/action`, { hang: true });
  await on(1).click();
  await expect.poll(() => commands(backend, id)).toHaveLength(1);
  await backend.stub('POST', `/devices/${id}/action`, refused);
  await on(5).click();
  await expect(snackbar(page)).toBeVisible();
  await on(5).click();
  await expect(on(5)).toBeChecked();
  await expect(on(1)).toBeDisabled();
  await expect(on(1)).not.toBeChecked();
});

test("an IO module's lock output locks by opening the relay, also repeatedly", async ({ app, backend, page }) => {
  const id = 'villa-iomodule-1';
  await app.start({ backend: withDevice(id, { settings: { iomodule: { outputButtonType2: 'lock' } } }) });
  await app.navigate('IOModule', { id });
  const side = (name: string) => page.getByTestId('Output2').getByRole('radio', { name: new RegExp(`^${name}:`) });
  await side('Locked').click();
  await side('Unlocked').click();
  await expect(side('Unlocked')).toBeChecked();
  expect(await commands(backend, id)).toEqual(
    [false, true].map((value) => ({ feature: 'output2', action: 'onoff', params: { value } })),
  );
});

test('hurried taps on a gate send one pulse, however fast the backend responds', async ({ app, backend, page }) => {
  const id = 'villa-iomodule-1';
  await page.clock.install();
  await app.start();
  await app.navigate('IOModule', { id });
  const open = page.getByTestId('Output1').getByRole('radio', { name: 'On' });
  await expect(open).toBeVisible();
  await expect(page.getByTestId('DoubleTapGuard')).toHaveCount(0);
  await page.clock.pauseAt(Date.now() + 60_000);
  await open.click();
  await expect(open).toBeChecked();
  for (const pause of [0, 300, 300]) {
    await page.clock.runFor(pause);
    await open.click();
  }
  await page.clock.runFor(1000);
  await open.click();
  await expect.poll(() => commands(backend, id)).toHaveLength(2);
  const off = page.getByTestId('Output1').getByRole('radio', { name: 'Off' });
  await off.click();
  await expect(off).toBeChecked();
  expect(await commands(backend, id)).toHaveLength(3);
});

test('from the keychain, an IO module offers one output and leaves no error behind', async ({ app, backend, page }) => {
  const id = 'office-iomodule-1';
  await app.start({ as: 'keyholder', edition: 'olsvane' });
  await switchHome(page, 'My keychain');
  await app.navigate('IOModule', { id, dashboardType: 'keychain' });
  const on = page.getByTestId('Output1').getByRole('radio', { name: 'On' });

  await backend.stub('POST', `/devices/${id}/action`, refused);
  await on.click();
  await expect(snackbar(page)).toBeVisible();
  await expect.poll(async () => (await app.state()).keychain.privateDevice.error).toBeNull();
  await on.click();
  await expect(on).toBeChecked();
  await expect(page.getByTestId('Output2')).toHaveCount(0);
});

test("a meter's chart outlasts a reload, and is current after a return to the app", async ({ app, backend, page }) => {
  const id = 'villa-eminorwegianhan-1';
  await app.start();
  await app.navigate('HAN', { id });
  const title = page.getByText('Last 24 hours of power consumption');
  await expect(title).toBeVisible();

  await backend.sockets('drop');
  const history = async () =>
    (await app.state()).homes.locations.villa?.devices.find((one) => one.id === id)?.features?.metering?.states.history;
  await expect.poll(history).toBeUndefined();
  await expect(title).toBeVisible();
  const reads = () => backend.requests('GET', `/devices/${id}/demand`);
  expect(await reads()).toHaveLength(1);

  await page.evaluate(() => phone.background());
  await page.evaluate(() => phone.foreground());
  await expect.poll(reads).toHaveLength(2);
});

test('a sensor follows its device from set-up to removal', async ({ app, backend, page }) => {
  const id = 'villa-window-1';
  const event = { id, rootLocationId: 'villa' };
  const { homes } = withDevice(id, { configProgressPercentage: 20, features: { alarm: { states: { alarm: null } } } });
  await app.start({ backend: { homes: { villa: { ...homes.villa, location: { isCertifiedMode: true } } } } });
  await app.navigate('WindowSensor', { id });
  const text = (name: string) => page.getByText(name, { exact: true }).filter({ visible: true });

  await expect(text('Initialization in progress')).toBeVisible();
  await backend.emit('device-config-progress-percentage-changed', { ...event, configProgressPercentage: 100 });
  await expect(text('Initialization in progress')).toHaveCount(0);
  await expect(text('Unknown')).toBeVisible();
  await report(backend, id, 'alarm', 'alarm', true);
  await report(backend, id, 'alarm', 'tamper', true);
  await expect(text('Open')).toBeVisible();
  await expect(text('Sabotage')).toBeVisible();
  await backend.emit('device-deleted', event);
  await expect(text('Device is offline')).toBeVisible();
});

test("only administrators can open a device's settings", async ({ app, page }) => {
  const cog = page.getByRole('banner').getByRole('button', { name: 'Device settings' });
  await app.start({ as: 'user' });
  await app.navigate('SmartPlug', { id: plug });
  await expect(page.getByRole('heading', { name: 'Coffee machine' })).toBeVisible();
  await expect(cog).toHaveCount(0);

  await app.start({ as: 'anna' });
  await app.navigate('SmartPlug', { id: plug });
  await cog.click();
  await expect.poll(app.route).toBe('General');
});
