import type { Page } from '@playwright/test';
import type { Backend } from '../fixtures';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
export const textbox = (page: Page, name: string) => page.getByRole('textbox', { name });
export const snackbar = (page: Page) => page.getByTestId(/Snackbar$/).filter({ visible: true });
export const headerIcon = (page: Page) => page.getByRole('banner').getByRole('button').first();

/** Answers the system alert with this text in it. */
export const answer = (page: Page, text: string, choice: string) =>
  page.getByRole('alertdialog').filter({ hasText: text }).getByRole('button', { name: choice }).click();

export const lastBody = async (backend: Backend, method: string, path?: string) =>
  (await backend.requests(method, path)).at(-1)?.body;

export const refusal = { status: 400, body: { code: 2067 } };
