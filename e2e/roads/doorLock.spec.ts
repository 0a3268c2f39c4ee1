import { expect } from '../fixtures';
import { field, snackbar } from '../helpers';
import { road } from './road';

road("a lock's life: added, a guest's code, a rule, unlocked, removed", 'android', async (road) => {
  const { page, at, send, tap } = road;
  await road.start({
    backend: { homes: { villa: { members: { owner: null } }, cabin: { gateway: { online: true } } } },
  });
  await road.openTab('Devices');
  await tap('Options', 'Add device', 'Yale', 'Yale Doorman V2N.*', 'Next');
  await expect(page.getByText('The gateway has found')).toBeVisible();
  await at('OpenScan');
  await tap('Finish', 'Dashboard');

  const tile = page.getByTestId(/^widgetDevice-/).filter({ hasText: 'Yale Doorman V2N' });
  const openLock = () => tile.getByRole('button', { name: 'Yale Doorman V2N' }).click();
  await openLock();
  await tap('Access management');
  await page.getByRole('dialog').locator('input').fill('Demo-1234');
  await page.keyboard.press('Enter');
  await page.getByRole('tab', { name: 'Guests' }).click();
  await tap('Add guest user');
  await field(page, 'Name').fill('Eva');
  await send(() => tap('Save'));
  await tap('Add door access');
  await expect(page.getByRole('button', { name: 'Door lock Yale Doorman V2N' })).toBeVisible();
  await tap('Create door code');
  await field(page, /^Door code/).fill('246810');
  await field(page, 'Confirm door code').fill('246810');
  await send(() => tap('Save'));
  for (const route of ['GuestUserDoorAccess', 'EditGuestUser', 'DoorLockGuestUsers']) {
    await at(route);
    await road.back();
  }

  await tap('Device settings');
  await page.getByRole('tab', { name: 'Advanced' }).click();
  await tap('Add door lock rule', 'OK');
  await field(page, 'Rule name').fill('Bedtime');
  await page.getByRole('checkbox', { name: 'Sunday' }).click();
  await tap('Next');
  await send(() => tap('Save'));
  await at('Rules');
  await expect(page.getByRole('button', { name: 'Bedtime' }).first()).toBeVisible();

  await road.openTab('Dashboard');
  await send(async () => {
    await tile.getByRole('radio', { name: 'Unlocked' }).click();
    await page.getByRole('dialog').locator('input').fill('246810');
  });
  await expect(tile.getByRole('radio', { name: 'Unlocked' })).toBeChecked();
  await openLock();
  await tap('Show more');
  await at('AccessActivity');
  for (const text of ['Unlocked', 'Olga'])
    await expect(page.getByText(text, { exact: true }).filter({ visible: true }).last()).toBeVisible();
  await road.back();

  await tap('Device settings', 'Delete device', 'Confirm');
  await expect(snackbar(page)).toContainText(/rule/);
  await at('General');
  await page.getByRole('tab', { name: 'Advanced' }).click();
  await tap('Bedtime');
  await send(() => tap('Delete.*', 'Delete'));
  await page.getByRole('tab', { name: 'General' }).click();
  await send(() => tap('Delete device', 'Confirm'));
  await at('Dashboard');
  await expect(tile).toHaveCount(0);
});
