// Locators by English text, which these tests run in.
import type { Page } from '@playwright/test';

export const noResponse = /Could not communicate with your Gateway/;

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name: typeof name === 'string' ? new RegExp(`^${name}`, 'i') : name });
export const text = (page: Page, value: string | RegExp) => page.getByText(value).filter({ visible: true });
