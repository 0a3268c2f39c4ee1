import { expect, holdRequests, test } from '../fixtures';
import { answer, bodies, errorResponse, input, pick } from '../helpers';
import { button, text } from './helpers';

const gateway = '/gateways/villa-gateway';
const offline = errorResponse(2007);

test('Wi-Fi: an open network joins at a tap, others need a password; a failure keeps the dialog', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ os: 'android' });
  await app.navigate('GatewayDetails');
  await button(page, 'Configure WiFi').click();
  await button(page, 'Guests').click();
  await expect(button(page, 'Guests')).toBeHidden();

  await button(page, 'Add network').click();
  await input(page, 'SSID').fill('Attic');
  await pick(page, 'Encryption', 'WPA/WPA2');
  await button(page, 'Connect$').click();
  await expect(text(page, 'Required')).toBeVisible();
  await button(page, 'Cancel').click();

  await button(page, 'Printer').click();
  await input(page, 'Password').fill('secret');
  await backend.stub('POST', `${gateway}/action`, offline);
  await button(page, 'Connect$').click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await button(page, 'Connect$').click();
  await expect.poll(app.route).toBe('Info');
  await expect(text(page, 'Printer')).toBeVisible();
  const printer = { params: { ssid: 'Printer', encryption: 'WEP', password: 'secret' } };
  expect(await bodies(backend, 'POST', `${gateway}/action`)).toMatchObject([
    { params: { ssid: 'Guests' } },
    printer,
    printer,
  ]);
});

test('Wi-Fi: a listed network without an encryption can be joined', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await backend.stub('GET', `${gateway}/features/wlan/states/list`, { body: [{ ssid: 'Odd', signalStrength: -50 }] });
  await app.navigate('ConfigureWiFi');
  await button(page, 'Odd').click();
  await pick(page, 'Encryption', 'WEP');
  await input(page, 'Password').fill('secret');
  await button(page, 'Connect$').click();
  await expect
    .poll(() => bodies(backend, 'POST', `${gateway}/action`))
    .toMatchObject([{ params: { ssid: 'Odd', encryption: 'WEP', password: 'secret' } }]);
});

test('a plain user deletes the Wi-Fi settings with the right password only', async ({ app, backend, page }) => {
  await app.start({ as: 'user' });
  await app.navigate('GatewayDetails');
  await button(page, 'Delete current').click();
  await input(page, 'Password').fill('wrong');
  await button(page, 'Delete$').click();
  await expect(text(page, await app.text('validations.invalidPassword'))).toBeVisible();
  await input(page, 'Password').fill('Demo-1234');
  await button(page, 'Delete$').click();
  await expect(text(page, 'Please try to connect to your WiFi again.')).toBeVisible();
  expect(await bodies(backend, 'POST', `${gateway}/action`)).toEqual([{ feature: 'wlan', action: 'set', params: {} }]);
  await expect(button(page, 'Configure')).toHaveCount(0);
});

test('cancelling during the password check keeps the Wi-Fi settings', async ({ app, backend, page }) => {
  await app.start({ as: 'user' });
  await app.navigate('GatewayDetails');
  const release = await holdRequests(page, '/oauth/v2/token');
  await button(page, 'Delete current').click();
  await input(page, 'Password').fill('Demo-1234');
  await button(page, 'Delete$').click();
  const checked = page.waitForResponse('**/oauth/v2/token');
  await button(page, 'Cancel').click();
  release();
  await checked;
  await app.settle();
  expect(await bodies(backend, 'POST', `${gateway}/action`)).toEqual([]);
});

test('mobile connection: the SIM switch asks first, and a failed save keeps its text', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await app.navigate('ConfigureGSM');
  const path = `${gateway}/mobile-connection`;
  const active = page.getByRole('switch', { name: 'Active' });
  await active.click();
  await answer(page, 'Cancel');
  await expect(active).not.toBeChecked();
  await active.click();
  await answer(page, 'OK');
  await expect(page.getByText('SIM Card', { exact: true })).toBeVisible();

  await button(page, 'PIN').click();
  await input(page, 'PIN').fill('8642');
  await backend.stub('PATCH', path, offline);
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await button(page, 'Save').click();
  await expect(button(page, 'PIN')).toContainText('••••');
  expect(await bodies(backend, 'PATCH', path)).toEqual([{ activeSim: 1 }, { pin: '8642' }, { pin: '8642' }]);
});

test('the activity pages to its end, and log entries are marked as read', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('Activity');
  await expect(async () => {
    await page.getByTestId('GatewayActivity').evaluate((list) => Object.assign(list, { scrollTop: list.scrollHeight }));
    expect((await app.state()).homes.locations.villa?.gateway?.activity.data).toHaveLength(120);
  }).toPass({ intervals: [100] });

  await page.getByRole('tab', { name: 'Event log' }).click();
  await button(page, 'Options: Unread - Wrong code').click();
  await page.getByRole('menuitem', { name: 'Mark as read' }).click();
  await expect(text(page, /^Read - Wrong code/)).toBeVisible();
  await backend.burglary();
  await button(page, 'Mark all as read').click();
  await answer(page, 'Yes');
  await expect(text(page, /^Read - Alarm triggered/)).toHaveCount(2);
  await expect(button(page, 'Mark all as read')).toBeDisabled();
});
