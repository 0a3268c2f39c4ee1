import type { Page } from '@playwright/test';

/** One sample of the gallery, by its caption. */
export const sample = (page: Page, caption: string) =>
  page
    .getByRole('region')
    .locator('xpath=./div')
    .filter({ has: page.getByText(caption, { exact: true }) });
