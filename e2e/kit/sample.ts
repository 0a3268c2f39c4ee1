import type { Page } from '@playwright/test';

/** The query string that shows a single component in the gallery. */
export const gallery = (component: string, more = '') => `set=page:gallery&set=component:${component}${more}`;

/** One sample of the gallery, by its caption. */
export const sample = (page: Page, caption: string) =>
  page
    .getByRole('region')
    .locator('xpath=./div')
    .filter({ has: page.getByText(caption, { exact: true }) });
