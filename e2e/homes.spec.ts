import type { Page } from '@playwright/test';
import { expect, signIn, switchHome, test } from './fixtures';

const alarm = (page: Page) => page.getByTestId('AlarmState');
const plug = (page: Page) => page.getByRole('switch').first();
async function command(page: Page, name: string, pin = '1234') {
  await page.getByTestId('AlarmPinInput').fill(pin);
  await page.getByRole('button', { name }).click();
}

test('two people see the same home at the same time', async ({ page: owner, open, simulator, browser }) => {
  await open();
  await signIn(owner);
  const context = await browser.newContext();
  const user = await context.newPage();
  await user.goto(simulator);
  await signIn(user, { email: 'user@example.com' });
  await expect(alarm(owner)).toHaveText('Disarmed');
  await expect(alarm(user)).toHaveText('Disarmed');

  await command(owner, 'Arm', '0000');
  await expect(owner.getByRole('alert')).toHaveText('Invalid alarm PIN.');
  await command(owner, 'Arm');
  await expect(alarm(user)).toHaveText('Arming');
  await expect(alarm(user)).toHaveText('AWAY on');
  await command(user, 'Disarm');
  await expect(alarm(owner)).toHaveText('Disarmed');

  const on = await plug(owner).isChecked();
  await plug(owner).click();
  await expect(plug(user)).toBeChecked({ checked: !on });
  await plug(user).click();
  await expect(plug(owner)).toBeChecked({ checked: on });

  // A client on another home gets no events for this one, and fetches its current state on return.
  await switchHome(owner, 'Cabin');
  await expect(alarm(owner)).toBeVisible();
  await command(user, 'Arm');
  await expect(alarm(user)).toHaveText('Arming');
  await expect(alarm(owner)).toHaveText('Disarmed');
  await switchHome(owner, 'Villa');
  await expect(alarm(owner)).toHaveText(/Arming|AWAY on/);
  await context.close();
});

test('a failed list of homes is refetched on foreground; no alarm state shows before it has loaded', async ({
  page,
  open,
  backend,
}) => {
  await open();
  await backend.stub('GET', '/locations', { status: 500 });
  await backend.stub('GET', '/home/villa', { hang: true });
  await signIn(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await page.evaluate(() => {
    phone.background();
    phone.foreground();
  });
  await expect(page.getByTestId('appbarTitle')).toHaveText('Villa');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await expect(alarm(page)).toBeHidden();
  await switchHome(page, 'Cabin');
  await expect(alarm(page)).toHaveText('Disarmed');
});
