import type { Page } from '@playwright/test';
import { expect } from '../fixtures';

export const alarmState = (page: Page) => page.getByTestId('AlarmState');
export const tile = (page: Page, id: string) => page.getByTestId(`widgetDevice-${id}`);

export async function enterPin(page: Page, pin = '1234') {
  const dialog = page.getByRole('dialog', { name: 'Your alarm PIN' });
  await dialog.locator('input').fill(pin);
  await expect(dialog).toBeHidden();
}

/** Presses the alarm tile's button. `pin` is for disarming, and for arming a certified home. */
export async function pressAlarm(page: Page, pin?: string) {
  await page.getByTestId('AlarmActionButton').click();
  if (pin) await enterPin(page, pin);
}

export async function arm(page: Page, mode?: string) {
  await pressAlarm(page);
  if (mode) await page.getByRole('radio', { name: mode }).click();
  await page.getByTestId('ArmAlarmButton').click();
}

export const turnTo = (page: Page, index: number) =>
  page.getByTestId('DashboardPager').evaluate((pager, to) => pager.scroll(to * pager.clientWidth, 0), index);

/** A patch that sets one state of a device of the villa. */
export const villaState = (id: string, feature: string, state: string, value: unknown) => ({
  homes: { villa: { devices: { [id]: { features: { [feature]: { states: { [state]: { value } } } } } } } },
});
