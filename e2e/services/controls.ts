import type { Page } from '@playwright/test';

export const byId = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).last();
export const press = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${name}$`, 'i') })
    .or(page.getByRole('menuitem', { name }))
    .filter({ visible: true })
    .last()
    .click();
export const field = (page: Page, name: string | RegExp) =>
  page.getByRole('textbox', { name }).filter({ visible: true }).last();
export const snackbar = (page: Page) => page.getByRole('alert').filter({ visible: true });
