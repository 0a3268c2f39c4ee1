import type { Page } from '@playwright/test';
import { expect, signIn, switchHome, test } from '../fixtures';
import { failureText, snackbar } from '../helpers';
import { alarmState as alarm, arm, pressAlarm, tile } from './helpers';

const cabinOnline = { homes: { cabin: { gateway: { online: true } } } };
const plug = (page: Page, side: string) => tile(page, 'villa-smartplug-1').getByRole('radio', { name: side });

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
