import type { Page } from '@playwright/test';
import { expect, holdRequests, test } from '../fixtures';
import { answer, button, press } from '../helpers';
import { installHome } from '../steps';

const deliver = (page: Page, data: Record<string, string>) =>
  page.evaluate((message) => phone.deliverPush(message), { data, notification: {} });
const notification = (page: Page) => page.getByTestId('NotificationDialog');
const yale = 'villa-yaledoorman-1';
const twoHomes = { homes: { cabin: { members: { user: { role: 'USER' } } } } } as const;

for (const os of ['ios', 'android'] as const) {
  test.describe(os, () => {
    test('a question about leaving a home never reaches another home', async ({ app, backend, page }) => {
      await app.start({ as: 'user', os, backend: twoHomes });
      await app.navigate('UsersList');
      const release = await holdRequests(page, '/locations/villa/users/user');
      await press(page, '.*Ulf Nordmann.*');
      await press(page, 'Leave');
      await answer(page, 'Yes');
      await press(page, '.*Ulf Nordmann.*');
      await press(page, 'Leave');
      release();
      await expect(page.getByTestId('appbarTitle')).toHaveText('Cabin');
      await answer(page, 'Yes');
      await app.settle();
      expect((await backend.requests('DELETE')).map(({ path }) => path)).toEqual(['/locations/villa/users/user']);
    });

    test('a switch of home closes the door-code prompt', async ({ app, backend, page }) => {
      await app.start({ os });
      await app.navigate('DoorLock', { id: yale });
      await page.getByRole('switch', { name: 'Unlocked' }).click();
      const code = page.getByRole('dialog').locator('input');
      await expect(code).toBeVisible();
      await deliver(page, { type: 'ALARM_FIRE', rootLocationId: 'cabin' });
      await notification(page)
        .getByRole('button', { name: await app.text('alerts.goToLocation') })
        .click();
      await expect(page.getByTestId('appbarTitle')).toHaveText('Cabin');
      await app.settle();
      await expect(code).toBeHidden();
      expect(await backend.requests('POST', `/devices/${yale}/lock`)).toHaveLength(0);
    });

    test('a sign-out closes an action sheet', async ({ app, page }) => {
      await app.start({ os });
      await app.navigate('UsersList');
      await press(page, '.*Anna Nordmann.*');
      await expect(page.getByRole('menuitem').first()).toBeVisible();
      await app.dispatch({ type: 'Auth/LOGOUT', payload: { disconnectDevice: false } });
      await expect.poll(app.route).toBe('Login');
      await app.settle();
      await expect(page.getByRole('menuitem')).toHaveCount(0);
    });

    test('an installation is not completed while its cancel question is open', async ({ app, backend, page }) => {
      await app.start({ as: 'new', os, settings: { arcEnabled: false } });
      await app.navigate('LocationMap');
      const release = await holdRequests(page, '/gateways/validate');
      await installHome(page, app);
      await button(page, 'Close').last().click();
      release();
      await app.settle();
      await answer(page, 'Yes');
      await app.settle();
      expect(await backend.requests('POST', '/locations')).toHaveLength(0);
    });

    test('a notification lies above a dialog that opens later', async ({ app, backend, page }) => {
      await app.start({ os, scenario: 'certified' });
      const release = await holdRequests(page, '/alarm/pin/validate*');
      await page.getByTestId('AlarmActionButton').click();
      await page.getByRole('dialog').locator('input').fill('1234');
      await deliver(page, { type: 'ALARM_FIRE' });
      await expect(notification(page)).toBeVisible();
      release();
      await app.settle();
      await notification(page).getByRole('button', { name: 'Close' }).click({ timeout: 3000 });
      await expect(notification(page)).toBeHidden();
      await expect(page.getByTestId('ArmAlarmButton')).toBeVisible();
      expect(backend).toBeTruthy();
    });
  });
}
