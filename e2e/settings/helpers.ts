// Locators by English text, which these tests run in.
import type { Page } from '@playwright/test';
import type { Backend } from '../fixtures';

export const saved = 'The changes have been saved.';
export const noResponse = /Could not communicate with your Gateway/;
export const rejection = (code: number) => ({ status: 400, body: { code } });

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name: typeof name === 'string' ? new RegExp(`^${name}`, 'i') : name });
export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
export const text = (page: Page, value: string | RegExp) => page.getByText(value).filter({ visible: true });
export const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).click();

/** Picks from Android's list. */
export async function pick(page: Page, row: string, choice: string) {
  await button(page, row).click();
  await page.getByRole('dialog').last().getByText(choice, { exact: true }).click();
}

export const bodies = async (backend: Backend, method: string, path: string) =>
  (await backend.requests(method, path)).map(({ body }) => body);
