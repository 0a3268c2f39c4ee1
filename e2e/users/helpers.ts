import type { Page } from '@playwright/test';
import { button } from '../helpers';

/** A row, by a part of its text. */
export const row = (page: Page, text: string) => page.getByRole('button', { name: text });
export const text = (page: Page, content: string) => page.getByText(content).filter({ visible: true }).first();

/** Presses buttons and entries of an action sheet, one after the other. */
export async function press(page: Page, ...names: string[]) {
  for (const name of names)
    await button(page, name)
      .or(page.getByRole('menuitem', { name, exact: true }))
      .click();
}

/** Picks an item of a select field, in Android's dialog. */
export async function choose(page: Page, label: string, item: string) {
  await page.getByRole('button', { name: new RegExp(`^${label}`) }).click();
  await page.getByRole('dialog').getByRole('button', { name: item }).first().click();
}
