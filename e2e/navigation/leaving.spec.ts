// What happens to a request whose screen the user has left, or that another screen covers.
import type { Page } from '@playwright/test';
import type { StartOptions } from '../app';
import { type App, expect, holdRequests, test } from '../fixtures';
import { answer, button, errorResponse, failureText, field, press, snackbar } from '../helpers';

const door = { externalDeviceId: 'building-lock-1', accessPointId: 'building-point-1', name: 'Main entrance' };

/** Every message that a snackbar shows from now on. */
async function recordMessages(page: Page) {
  await page.evaluate(() => {
    const messages: string[] = [];
    Object.assign(globalThis, { messages });
    new MutationObserver((changes) => {
      for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes]))
        if (node instanceof HTMLElement && node.dataset.testid?.endsWith('Snackbar'))
          messages.push(String(node.textContent));
    }).observe(document.body, { subtree: true, childList: true });
  });
  return () => page.evaluate(() => (globalThis as unknown as { messages: string[] }).messages);
}

type Write = {
  what: string;
  start?: StartOptions;
  open: (app: App) => Promise<unknown>;
  send: (page: Page, app: App) => Promise<unknown>;
  request: [method: string, path: string];
};
const writes: Write[] = [
  {
    what: 'the removal of a user',
    open: (app) => app.navigate('UsersList'),
    async send(page) {
      for (const name of ['Options: Anna Nordmann', 'Remove user', 'Yes']) await press(page, name);
    },
    request: ['DELETE', '/locations/villa/users/anna'],
  },
  {
    what: 'the deletion of a guest',
    async open(app) {
      await app.navigate('GuestUsersList');
      await app.settle();
      await app.navigate('EditGuestUser', { id: 'villa-guest-1' });
    },
    async send(page) {
      for (const name of ['Delete guest user', 'Yes']) await press(page, name);
    },
    request: ['DELETE', '/locations/villa/users/villa-guest-1'],
  },
  {
    what: 'the removal of a device',
    open: (app) => app.navigate('DeviceConfiguration', { id: 'villa-window-1', modelId: 'x' as never }),
    async send(page, app) {
      await press(page, await app.text('screens.devices.deviceConfiguration.removeDevice'));
      await answer(page, 'Confirm');
    },
    request: ['DELETE', '/devices/villa-window-1'],
  },
  {
    what: "a sensor's alarm profile",
    open: (app) => app.navigate('DevicesMode', { alarmProfile: 'ARMED_NIGHT' }),
    send: (page) => page.getByTestId('ProfileSwitch-villa-motion-2').click(),
    request: ['PATCH', '/devices/villa-motion-2/alarm-profile'],
  },
  {
    what: 'a common door',
    start: { as: 'resident', edition: 'olsvane' },
    open: (app) => app.navigate('AMSDevice', door),
    send: (page) => page.getByRole('switch', { name: 'Unlock', exact: true }).click(),
    request: ['POST', '/devices/building-lock-1/keychain-lock'],
  },
];

for (const { what, start, open, send, request } of writes)
  test(`${what} that is refused after leaving is reported once`, async ({ app, backend, page }) => {
    await app.start({ ...start, os: 'android' });
    await open(app);
    const route = await app.route();
    const [method, path] = request;
    await backend.stub(method, path, { status: 500, body: {} });
    const release = await holdRequests(page, path);
    const sent = page.waitForRequest((one) => one.method() === method && one.url().endsWith(path));
    await send(page, app);
    await sent;
    await app.pressBack();
    await expect.poll(app.route).not.toBe(route);
    const messages = await recordMessages(page);
    release();
    await expect(snackbar(page)).toHaveText(failureText);
    await open(app);
    await app.settle();
    expect(await messages()).toHaveLength(1);
  });

for (const [failure, stub, message] of [
  ['refused', { status: 500, body: {} }, failureText],
  ['not confirmed', { quiet: true }, /gateway/i],
  ['not answered', { hang: true }, /gateway/i],
] as const)
  test(`a lock's setting that is ${failure} is reported once on the other tab`, async ({ app, backend, page }) => {
    const id = 'villa-yaledoorman-1';
    await app.start({ os: 'android', settings: { gatewayResponseTimeout: 2000 } });
    const { modelId } = (await app.state()).homes.locations.villa!.devices.find((device) => device.id === id)!;
    await app.navigate('DoorLockSettings', { id, modelId });
    await page.getByRole('tab', { name: 'Advanced' }).click();
    await backend.stub('PATCH', `/devices/${id}/settings`, stub);
    const release = await holdRequests(page, `/devices/${id}/settings`);
    await page.getByRole('switch').filter({ visible: true }).first().click();
    await page.getByRole('tab', { name: 'General' }).click();
    const messages = await recordMessages(page);
    release();
    await expect(snackbar(page)).toHaveText(message);
    await page.getByRole('tab', { name: 'Advanced' }).click();
    await app.settle();
    expect(await messages()).toHaveLength(1);
  });

test('a rule that is saved while its wizard is covered is saved once', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('PredefinedRulesList');
  await press(page, 'Time control alarm on');
  await page.getByRole('checkbox', { name: 'Monday' }).click();
  const release = await holdRequests(page, '/rule-engine/rules');
  await press(page, 'Save');
  await page.evaluate(() => phone.deliverPush({ notification: {}, data: { type: 'ALARM_BATTERY_LOW' } }));
  await press(page, await app.text('alerts.goToGatewaySettings'));
  await expect.poll(app.route).toBe('Info');
  release();
  await app.settle();
  expect(await app.route()).toBe('Info');
  await app.pressBack();
  await expect.poll(app.route).toBe('Rules');
  expect(await backend.requests('POST', '/rule-engine/rules')).toHaveLength(1);
});

test('a device that was removed before a change of tabs does not close the tab later', async ({ app, page }) => {
  const backend = { homes: { villa: { devices: { 'villa-motion-2': { modelId: 'UNKNOWN' } } } } };
  await app.start({ os: 'android', backend });
  const tab = (name: string) => page.getByRole('tab', { name });
  await tab('Devices').click();
  const release = await holdRequests(page, '/devices/villa-motion-2');
  // Its row is disabled, which does not apply to the button inside.
  await button(page, 'Options: Unknown device').click({ force: true });
  await press(page, 'Delete device');
  await answer(page, 'Confirm');
  await tab('Dashboard').click();
  await expect.poll(app.route).toBe('Dashboard');
  release();
  await app.settle();
  await tab('Devices').click();
  await app.settle();
  expect(await app.route()).toBe('Devices');
});

test('only its own request closes a dialog', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('GatewayDetails');
  await press(page, 'Configure WiFi');
  const dialog = page.getByRole('dialog');
  const connect = button(page, 'Connect');
  const release = await holdRequests(page, '/gateways/villa-gateway/action');
  await press(page, 'Printer');
  await dialog.getByLabel('Password', { exact: true }).fill('first');
  await connect.click();
  await press(page, 'Cancel');
  await press(page, 'Printer');
  await expect(connect).toBeDisabled();
  await dialog.getByLabel('Password', { exact: true }).fill('second');
  release();
  await expect.poll(() => backend.requests('POST', '/gateways/villa-gateway/action')).toHaveLength(1);
  await app.settle();
  expect(await app.route()).toBe('ConfigureWiFi');
  await connect.click();
  await expect.poll(app.route).toBe('Info');
});

test('the cameras cannot be left while their sign-out runs', async ({ app, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('EzvizCameraList');
  await press(page, 'Service settings');
  const release = await holdRequests(page, '/ezviz/**');
  for (const name of ['Log Out', 'Yes']) await press(page, name);
  await app.pressBack();
  await app.settle();
  expect(await app.route()).toBe('EzvizServiceSettings');
  release();
  await expect.poll(app.route).toBe('Dashboard');
});

test("a failure's message goes when the request is sent again", async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('UserProfile');
  await field(page, 'First name').fill('Typed');
  await backend.stub('PATCH', '/users/me', errorResponse(2007));
  await press(page, 'Save');
  await expect(snackbar(page)).toBeVisible();
  const release = await holdRequests(page, '/users/me');
  await press(page, 'Save');
  await expect(snackbar(page)).toBeHidden();
  release();
});
