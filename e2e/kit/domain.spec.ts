import type { Locator, Page } from '@playwright/test';
import { expect, holdRequests, test } from '../fixtures';
import { gallery } from './sample';

// Password inputs have no ARIA role, so find them by label.
const cells = (within: Page | Locator, name: string) => within.getByLabel(name, { exact: true });

test('a PIN is reported once when complete, and cleared on blur when incomplete', async ({ page, open }) => {
  await open(gallery('PinInput'));
  const told = page.getByText('Told:');

  await cells(page, 'New PIN').focus();
  await page.keyboard.type('12a4');
  await page.getByText('Prefix', { exact: true }).click();
  await expect(told.first()).toHaveText('Told: cleared');
  await cells(page, 'New PIN').focus();
  await page.keyboard.type('12345');
  await expect(told.first()).toHaveText('Told: cleared 1234');

  await cells(page, 'Prefix').focus();
  await page.keyboard.type('a-b👍1');
  await expect(told.nth(1)).toHaveText('Told: pressed cleared AB1');
  // Tapping a complete code clears it.
  await page.getByText('Prefix', { exact: true }).click();
  await page.keyboard.type('xyz');
  await expect(told.nth(1)).toHaveText('Told: pressed cleared AB1 cleared pressed XYZ');
});

test('the PIN dialog waits out a suspension, and resets when reopened', async ({ page, open }) => {
  await open(gallery('PinInputDialog'));
  const dialog = page.getByRole('dialog', { name: 'Your alarm PIN' });
  const pin = cells(dialog, 'Your alarm PIN');

  await page.getByRole('button', { name: 'Suspended, 5 s' }).click();
  await expect(dialog.getByText('Suspended')).toBeVisible();
  await expect(dialog.getByRole('timer')).toHaveText(/^[1-5]sec$/);
  await expect(pin).not.toBeEditable();
  await expect(dialog.getByText('Remaining pin attempts: 3')).toBeVisible();
  await expect(pin).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);

  await page.getByRole('button', { name: 'Disarm' }).click();
  await expect(pin).toBeFocused();
  await expect(dialog).not.toContainText(/Suspended|Remaining/);
  await page.keyboard.type('1234');
  await expect(dialog).toHaveCount(0);
  await expect(page.getByText('PIN: 1234')).toBeVisible();
});

test('a chart survives losing its selected point, and goes full screen in landscape', async ({ page, open }) => {
  await open(gallery('Chart'));
  const region = page.getByRole('region', { name: 'Chart' });
  const chart = region.getByRole('radiogroup').last();
  await expect(chart.getByRole('radio')).toHaveCount(12);
  await chart.getByRole('radio').nth(10).click();
  for (const count of [8, 4, 0, 9]) {
    await region.getByRole('button', { name: /points/ }).click();
    await expect(region.getByRole('button', { name: `${count} points` })).toBeVisible();
  }
  await expect(chart.getByRole('radio', { checked: true })).toHaveAccessibleName(/1240\.0 W|910\.0 W/);

  await open(gallery('DeviceAggregatedDataChart'));
  const inline = page.getByRole('region', { name: 'DeviceAggregatedDataChart' }).getByRole('radiogroup').first();
  const orientation = () => page.evaluate(() => globalThis.phone.facts.orientation);
  await page.getByRole('button', { name: 'Full screen', exact: true }).first().click();
  const full = page.getByRole('dialog', { name: 'Last 24 hours of power consumption' });
  await full.getByRole('radio').first().click();
  await expect.poll(orientation).toBe('landscape-left');
  await full.getByRole('button', { name: 'Exit full screen' }).click();
  await expect(full).toHaveCount(0);
  await expect.poll(orientation).toBe('portrait');
  await expect(inline.getByRole('radio').last()).toBeChecked();
});

test('a scanner reports every code unless it is paused or lacks permission', async ({ page, open }) => {
  await open(gallery('QRScanner'));
  const scan = (code: string) => page.evaluate((text) => globalThis.phone.scan(text), code);
  const field = page.getByRole('textbox', { name: 'Code in front of the camera' });
  await field.fill('GW-1');
  await field.press('Enter');
  await expect(page.getByText('Seen: GW-1')).toBeVisible();
  await expect(field).not.toBeEditable();
  await scan('GW-2');
  await page.getByRole('button', { name: 'Scan another one' }).click();
  await expect(field).toBeEditable();
  await scan('GW-3');
  await expect(page.getByText('Seen: GW-1, GW-3')).toBeVisible();

  for (const [allowed, text] of [
    ['pending', 'Pending camera permission'],
    ['false', 'Unauthorized camera permission'],
  ] as const) {
    await open(gallery('QRScanner', `&phone=cameraAllowed:${allowed}`));
    await expect(page.getByText(text).first()).toBeVisible();
    await expect(field).toHaveCount(0);
  }
});

test('a rocker lights the half pressed last, for three seconds', async ({ page, open }) => {
  await open(gallery('RockerSwitch'));
  const [off, on] = ['Off', 'On'].map((name) => page.getByRole('button', { name }).first());
  await on!.click();
  await expect(on!).toBeDisabled();
  await off!.click();
  await expect(off!).toBeDisabled();
  await expect(on!).toBeEnabled();
  await expect(off!).toBeEnabled();
  await expect(page.getByText('Told:').first()).toHaveText('Told: true false');
});

test('a firmware update keeps its last progress while the gateway reports none', async ({ page, open }) => {
  await open(gallery('GatewayFirmwareUpdate'));
  const dialog = page.getByRole('dialog', { name: 'Installing updates' });
  for (const shown of [' - %', '35%', '35%', '80%', 'Completing']) {
    await expect(dialog).toContainText(shown);
    await page.getByRole('button', { name: /Next report/ }).click();
  }
});

test('an account is deleted only after its own address, its password and a last yes', async ({
  page,
  open,
  backend,
}) => {
  await open(gallery('AccountDeletionDialog'));
  const dialog = page.getByRole('dialog', { name: 'Delete account' });
  const remove = dialog.getByRole('button', { name: 'Delete', exact: true });
  const question = page.getByRole('alertdialog', { name: 'Confirm account deletion' });
  async function fill(email: string, password: string) {
    await dialog.getByRole('textbox').first().fill(email);
    await dialog.getByRole('textbox').last().fill(password);
  }
  const start = () => page.getByRole('button', { name: 'Delete the account' }).click();

  await start();
  await expect(remove).toBeDisabled();
  await fill('Owner@example.com', 'Demo-1234');
  await remove.click();
  await expect(dialog.getByText('Invalid email address')).toBeVisible();
  expect(await backend.requests('POST', '/oauth/v2/token')).toHaveLength(0);
  await fill('owner@example.com', 'wrong');
  await remove.click();
  await expect(dialog.getByText('Invalid password')).toBeVisible();

  // Closing the dialog during the password check cancels the final confirmation.
  const release = await holdRequests(page, '/oauth/v2/token');
  await fill('owner@example.com', 'Demo-1234');
  await remove.click();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await start();
  await expect(remove).toBeDisabled();
  await expect(dialog).not.toContainText('Invalid');
  release();
  await expect.poll(async () => (await backend.requests('POST', '/oauth/v2/token'))[1]?.status).toBe(200);
  await page.waitForTimeout(400);
  await expect(question).toHaveCount(0);

  await fill('owner@example.com', 'Demo-1234');
  await remove.click();
  await question.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Confirmed', { exact: true })).toBeVisible();
});
