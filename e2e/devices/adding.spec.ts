import type { Page } from '@playwright/test';
import type { TextKey } from '#/core/i18n';
import { DeviceModel } from '#/Devices/catalog/deviceModel';
import { type App, expect, holdRequests, test } from '../fixtures';
import { bodies, errorResponse } from '../helpers';

const SERIAL = '0015BC00AA000001';
const sensor = DeviceModel.WISZB120_WINDOW_SENSOR_DEVELCO;
const plug = DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO;
const form = 'screens.devices.deviceConfiguration';
const refusal = errorResponse(2018);

function controls(page: Page, app: App) {
  const button = async (key: TextKey) =>
    page.getByRole('button', { name: new RegExp(`^${await app.text(key)}$`, 'i') }).filter({ visible: true });
  const field = (testId: string) => page.getByTestId(testId).filter({ visible: true });
  return {
    button,
    field,
    press: async (key: TextKey) => (await button(key)).click(),
    answer: async (key: TextKey) =>
      page
        .getByRole('alertdialog')
        .getByRole('button', { name: await app.text(key) })
        .click(),
    async pick(testId: string, label: string) {
      await field(testId).click();
      await page.getByRole('dialog').getByText(label, { exact: true }).click();
      await expect(page.getByRole('dialog')).toBeHidden();
    },
    async scan(code: string) {
      await expect(page.getByLabel('Code in front of the camera')).toBeEditable();
      await page.evaluate((text) => [phone.scan(text), phone.scan(text)], code);
    },
    at: (route: string) => expect.poll(app.route).toBe(route),
  };
}

test('a scanned device gets a new floor and room, and no refusal creates anything twice', async ({
  app,
  backend,
  page,
}) => {
  const { press, pick, scan, at, field, button } = controls(page, app);
  await app.start({ os: 'android', edition: 'zibb' });
  await app.navigate('SelectDeviceType');
  await page
    .getByText(await app.text('devices.develcoWindowSensor.displayName'), { exact: true })
    .filter({ visible: true })
    .first()
    .click();
  await scan('no serial');
  await press('screens.devices.scanQR.retry');
  await scan(`|${SERIAL}|`);
  await at('NewDeviceConfiguration');

  await field('DeviceName').fill('Attic hatch');
  await press('next');
  await expect(field('DeviceRoom').locator('..').locator('..')).toContainText(await app.text('validations.required'));
  await pick('DeviceFloor', await app.text('floorLevelNumber', { floorNumber: 3 }));
  await pick('DeviceRoom', await app.text('rooms.kitchen'));
  await pick('doorAndWindowSensorsConnectedDeviceType', await app.text('doorAndWindowSensorsConnectedDeviceType.door'));

  // The floor, then the room, then the device is refused.
  let posts = 0;
  await page.route('**/locations', (route) => {
    const refused = route.request().method() === 'POST' && [1, 3].includes(++posts);
    return refused ? route.fulfill({ status: 400, json: refusal.body }) : route.continue();
  });
  await backend.stub('POST', '/devices', refusal);
  for (let attempt = 0; attempt < 3; attempt += 1) {
    await press('next');
    await app.settle();
    await expect(page.getByRole('alert')).toBeVisible();
  }

  const release = await holdRequests(page, '/devices');
  await press('next');
  await expect(await button('next')).toBeDisabled();
  await app.pressBack();
  await press('close');
  await press(`${form}.addRoom`);
  release();
  await at('DeviceSetupInstruction');
  expect(await bodies(backend, 'POST', '/locations')).toMatchObject([{ name: '3' }, { name: '[default]kitchen' }]);
  const { devices, location } = (await backend.state()).homes.villa!;
  expect(devices[`villa-${SERIAL}`]).toMatchObject({
    name: 'Attic hatch',
    locationId: location.children.at(-1)?.children[0]?.id,
    doorAndWindowSensorsConnectedDeviceType: 'DOOR',
  });

  await expect(await button('next')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await press('next');
  await expect(page.getByText('Attic hatch has been successfully added')).toBeVisible();
  await app.pressBack();
  await at('DeviceSetupInstruction');
  await press('next');
  await press('screens.devices.deviceAdded.addDevices');
  await at('Devices');
});

test('a device whose creation lost its response is not refused at the next try', async ({ app, backend, page }) => {
  const { press, pick, scan, at, field } = controls(page, app);
  await app.start({ os: 'android' });
  await app.navigate('ScanDeviceQR', { modelId: plug });
  await scan(SERIAL);
  await at('NewDeviceConfiguration');
  await field('DeviceName').fill('Kettle');
  await pick('DeviceRoom', await app.text('rooms.kitchen'));
  await page.route('**/devices', (route) => route.fetch().then(() => route.abort('internetdisconnected')), {
    times: 1,
  });
  await press('next');
  await expect(page.getByRole('alert')).toHaveText(await app.text('errors.noInternetConnection'));
  await press('next');
  await at('DeviceSetupInstruction');
  expect(await backend.requests('POST', '/devices')).toHaveLength(1);
});

test('the quick actions add a device without a model, and cancelling removes it', async ({ app, backend, page }) => {
  const { press, pick, scan, at, field, answer } = controls(page, app);
  await app.start({ os: 'android' });
  await app.navigate('QuickActions');
  await app.navigate('ScanDeviceQR', { screenToGoBack: 'QuickActions' });
  await expect(page.getByLabel('Code in front of the camera')).toBeVisible();
  await app.pressBack();
  await at('QuickActions');

  await app.navigate('ScanDeviceQR', { screenToGoBack: 'QuickActions' });
  await scan(SERIAL);
  await field('DeviceName').fill('Kettle');
  await press(`${form}.addRoom`);
  await field('RoomName').fill('Pantry');
  await backend.stub('POST', '/locations', refusal);
  await press('save');
  await app.settle();
  await at('ConfigureRoom');
  await press('save');
  await expect(field('DeviceRoom')).toContainText('Pantry');
  // A room that someone else creates is offered, but not chosen.
  await backend.emit('location-info-changed', { id: 'x', name: 'Sauna', parentId: 'villa-floor-0', rootId: 'villa' });
  await app.settle();
  await expect(field('DeviceRoom')).toContainText('Pantry');
  await pick('DeviceRoom', await app.text('rooms.kitchen'));
  await press('next');
  await at('DeviceSetupInstruction');
  expect(await bodies(backend, 'POST', '/devices')).toEqual([
    { name: 'Kettle', serialNumber: SERIAL, locationId: 'villa-floor-0-room-2' },
  ]);

  // Someone else removes the device first, and the event is lost.
  const stored = async () => (await app.state()).homes.locations.villa?.devices.map(({ id }) => id);
  await expect.poll(stored).toContain(`villa-${SERIAL}`);
  await backend.patchState({ homes: { villa: { devices: { [`villa-${SERIAL}`]: null } } } });
  await app.pressBack();
  await answer('yes');
  await at('Dashboard');
  expect(await stored()).not.toContain(`villa-${SERIAL}`);
});

test('without a serial number, the pairing instruction leads to the open scan', async ({ app, backend, page }) => {
  const { press, scan, at, field, answer, button } = controls(page, app);
  // Where a snackbar would cover the control that repairs the failure.
  await page.setViewportSize({ width: 320, height: 568 });
  await app.start();
  await app.navigate('ScanDeviceQR', { modelId: plug });
  await scan('no serial');
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByText(await app.text('screens.devices.scanQR.link')).click();
  await field('DeviceEUI').fill('too short');
  await press('next');
  await expect(page.getByText(await app.text('screens.devices.enterEUI.invalidEUI'))).toBeVisible();
  await press('screens.devices.enterEUI.openScan');
  await at('AddDevicePairingInstruction');

  await backend.stub('POST', '/gateways/*', refusal);
  await press('skip');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(await button('finish')).toBeDisabled();
  await expect(page.getByText(await app.text('screens.devices.openScan.foundDevices'))).toBeHidden();
  await press('screens.devices.openScan.reactivateScan');
  await expect(await button('finish')).toBeEnabled({ timeout: 15_000 });
  await press('finish');
  await expect(page.getByText(await app.text('screens.devices.openScan.oneDeviceAdded'))).toBeVisible();
  await expect
    .poll(() => bodies(backend, 'POST', '/gateways/villa-gateway/action'))
    .toMatchObject([{ action: 'turnOn' }, { action: 'turnOn' }, { action: 'turnOff' }]);

  await app.pressBack();
  await press('back');
  await at('AddDevicePairingInstruction');
  await press('close');
  await answer('yes');
  await at('Devices');
});

test('a device is renamed and moved, with the question for a care rule', async ({ app, backend, page }) => {
  const { press, pick, field, answer, button } = controls(page, app);
  const id = 'villa-humidity-1';
  await app.start({ edition: 'ketorin', os: 'android' });
  await app.navigate('DeviceConfiguration', { id, modelId: DeviceModel.HMSZB110_HUMIDITY_SENSOR_DEVELCO });
  await expect(field('DeviceFloor')).toContainText(await app.text('floorLevelNumber', { floorNumber: 1 }));
  await field('DeviceName').fill('Damp corner');
  await pick('DeviceFloor', await app.text('floorLevelNumber', { floorNumber: 0 }));
  await pick('DeviceRoom', await app.text('rooms.kitchen'));
  await press('save');
  await answer('no');
  await press('save');
  await answer('confirm');
  await expect(page.getByRole('alert')).toHaveText(await app.text('savedChangesMessage'));
  await expect(await button('save')).toBeDisabled();
  expect(await bodies(backend, 'PATCH', `/devices/${id}`)).toEqual([
    { name: 'Damp corner', locationId: 'villa-floor-0-room-2', forceUpdate: true },
  ]);

  await backend.emit('device-deleted', { id, rootLocationId: 'villa' });
  await expect(await button(`${form}.removeDevice`)).toBeDisabled();
});

test("moving a room-occupancy rule's sensor asks, too", async ({ app, backend, page }) => {
  const { press, pick, answer } = controls(page, app);
  const id = 'villa-motion-3';
  // Leaves only the rule that has the sensor inside its room.
  const villa = { aubrelRules: { 'villa-care-1': null } };
  await app.start({ edition: 'ketorin', os: 'android', backend: { homes: { villa } } });
  await app.navigate('DeviceConfiguration', { id, modelId: sensor });
  await pick('DeviceRoom', await app.text('rooms.kitchen'));
  await press('save');
  await answer('no');
  expect(await bodies(backend, 'PATCH', `/devices/${id}`)).toEqual([]);
});

test('removing warns about a group of one, and is refused for an access point', async ({ app, backend, page }) => {
  const { press, at, answer } = controls(page, app);
  await app.start({ settings: { amsServiceEnabled: true } });
  await app.navigate('DeviceConfiguration', { id: 'villa-grovantcode-5', modelId: sensor });
  await press(`${form}.removeDevice`);
  await expect(page.getByRole('alertdialog')).toContainText('Access Management System');
  await answer('ok');
  await press('back');

  await app.navigate('DeviceConfiguration', { id: 'villa-smartplug-7', modelId: plug });
  await press(`${form}.removeDevice`);
  await expect(page.getByRole('alertdialog')).toContainText('Library heater');
  await answer('confirm');
  await at('Dashboard');
  expect(JSON.stringify((await backend.state()).homes.villa?.groups)).not.toContain('Library heater');
});

test('the list removes a pending device, and tells a refusal', async ({ app, backend, page }) => {
  const { at, answer, field } = controls(page, app);
  const id = 'villa-keypad-2';
  await app.start({ os: 'android', backend: { homes: { villa: { devices: { [id]: { modelId: 'unheard-of' } } } } } });
  await app.navigate('Devices');
  async function remove() {
    await expect(page.getByTestId('DoubleTapGuard')).toHaveCount(0);
    await field(`Device-${id}`).getByRole('button').last().click({ force: true });
    await page.getByText(await app.text(`${form}.removeDevice`)).click();
    await answer('confirm');
  }
  await backend.stub('DELETE', `/devices/${id}`, refusal);
  await remove();
  await expect(page.getByRole('alert')).toBeVisible();
  await remove();
  await at('Dashboard');
});

test('a tick gates a pairing page, and a guide closes to where it was opened', async ({ app, page }) => {
  const { press, at, button } = controls(page, app);
  await app.start({ edition: 'grovant' });
  await app.navigate('PairingInstruction', { device: DeviceModel.GROVANT_CODE_TOUCH });
  await expect(await button('next')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await press('next');
  await (await button('close')).last().click();
  await at('PairingInstructionDeviceSelection');
  await press('back');

  await app.navigate('InstallationGuideStack', { isAddDeviceStack: true });
  await app.navigate('InstallationGuide', { device: DeviceModel.GROVANT_FINGER_TOUCH });
  await page.getByRole('link').click();
  await expect.poll(() => page.evaluate(() => phone.links.length)).toBe(1);
  await page.getByRole('banner').filter({ visible: true }).getByRole('button').click();
  await at('Devices');
});

test("an edition's own vendors come first, and its hidden ones are not named", async ({ app, page }) => {
  const rows = page.getByRole('button').filter({ visible: true, hasText: /\w/ });
  await app.start({ edition: 'grovant' });
  await app.navigate('SelectVendor', { destination: 'SelectDeviceType' });
  await expect(rows.nth(0)).toContainText(await app.text('devices.vendorDisplayName.tessvold'));
  await expect(rows.nth(1)).toContainText(await app.text('devices.vendorDisplayName.grovant'));

  await app.start({ edition: 'brostal' });
  await app.navigate('SelectDeviceType', { vendor: 'Develco Products A/S' });
  await expect(
    rows.filter({ hasText: await app.text('devices.develcoSmokeSensor.displayName') }).first(),
  ).toBeVisible();
  await expect(rows.filter({ hasText: await app.text('devices.vendorDisplayName.develco') })).toHaveCount(0);
});
