// Locators and steps for the tests of every feature. Names are the English texts.
import type { Page } from '@playwright/test';
import { type Backend, expect } from './fixtures';

type Name = string | RegExp;

export const byId = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).last();
export const button = (page: Page, name: Name) => page.getByRole('button', { name, exact: true });
export const field = (page: Page, name: Name) => page.getByRole('textbox', { name }).filter({ visible: true }).last();
/** By its exact label; unlike `field`, it also finds a password or PIN input. */
export const input = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).and(page.locator('input')).filter({ visible: true });
export const snackbar = (page: Page) => page.getByTestId(/Snackbar$/).filter({ visible: true });

/** Presses the topmost button or action sheet entry with this name. */
export const press = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${name}$`, 'i') })
    .or(page.getByRole('menuitem', { name }))
    .filter({ visible: true })
    .last()
    .click();

/** Answers the system alert; `hasText` says which one is expected. */
export const answer = (page: Page, name: string, hasText?: string) =>
  page.getByRole('alertdialog').filter({ hasText }).getByRole('button', { name }).click();

/** Opens a menu row's picker and picks from Android's list. */
export async function pick(page: Page, row: Name, choice: string) {
  const option = page.getByRole('dialog').getByRole('button', { name: choice, exact: true });
  await page.getByRole('button', { name: row }).last().click();
  await option.click();
  // The row may lie in a dialog of its own, which stays open.
  await expect(option).toBeHidden();
}

/** Turns the open iOS wheel by arrow keys, each to the item that it must show, and closes it. */
export async function turnWheel(page: Page, ...steps: [key: 'ArrowUp' | 'ArrowDown', shown: string][]) {
  const wheel = page.getByRole('spinbutton');
  for (const [key, shown] of steps) {
    await wheel.press(key);
    await expect(wheel).toHaveAttribute('aria-valuetext', shown);
  }
  await page.keyboard.press('Escape');
  await expect(wheel).toBeHidden();
}

export const bodies = async (backend: Backend, method: string, path?: string) =>
  (await backend.requests(method, path)).map(({ body }) => body);
export const lastBody = async (backend: Backend, method: string, path?: string) =>
  (await bodies(backend, method, path)).at(-1);

/** A stub that fails a request with one of the backend's error codes. */
export const errorResponse = (code: number) => ({ status: 400, body: { code } });

export const saved = 'The changes have been saved.';
export const failureText = /^Something went wrong/;

/** Taps beside the open dialog, once it takes taps. */
export async function tapBeside(page: Page) {
  await expect(page.getByTestId('DoubleTapGuard')).toHaveCount(0);
  await page.mouse.click(5, 5);
}
