// Locators by English text, which these tests run in.
import type { Page } from '@playwright/test';

export const saved = 'The changes have been saved.';
export const noResponse = /Could not communicate with your Gateway/;

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name: typeof name === 'string' ? new RegExp(`^${name}`, 'i') : name });
export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
export const text = (page: Page, value: string | RegExp) => page.getByText(value).filter({ visible: true });

/** Picks from Android's list. */
export async function pick(page: Page, row: string, choice: string) {
  await button(page, row).click();
  await page.getByRole('dialog').last().getByText(choice, { exact: true }).click();
}
