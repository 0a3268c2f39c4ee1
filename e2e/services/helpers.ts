import type { Page } from '@playwright/test';
import { expect } from '../fixtures';

type Name = string | RegExp;

/** Controls of the focused screen, by role and exact English name. */
export function controlsOf(page: Page) {
  const byRole = (role: Parameters<Page['getByRole']>[0]) => (name: Name) =>
    page.getByRole(role, { name, exact: true }).filter({ visible: true });
  const button = byRole('button');
  const field = byRole('textbox');
  const text = (content: Name) => page.getByText(content, { exact: true }).filter({ visible: true });
  /** Of several buttons with one name the last: a dialog's or the footer's. */
  const press = (name: Name) => button(name).last().click();
  return {
    button,
    field,
    text,
    press,
    checkbox: byRole('checkbox'),
    toggle: byRole('switch'),
    /** The header's arrow. */
    back: () => button('Back').first().click(),
    /** Edits a menu row's text in its dialog. */
    async enter(label: string, value: string) {
      await press(new RegExp(`^${label}`));
      await field(label).fill(value);
      await press('Submit');
      await expect(field(label)).toBeHidden();
    },
  };
}
