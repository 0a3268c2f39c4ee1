import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures';
import { tapBeside } from '../helpers';
import { gallery, sample } from './sample';

test.describe('dialogs', () => {
  const ways: Record<string, (page: Page) => Promise<void>> = {
    Escape: (page) => page.keyboard.press('Escape'),
    'the back button': (page) => page.evaluate(() => phone.pressBack()),
    'a tap beside it': tapBeside,
  };

  test('trap focus and restore it on close', async ({ page, open }) => {
    await open(gallery('Dialog', '&os=android'));
    const opener = sample(page, 'question').getByRole('button', { name: 'Open' });
    const dialog = page.getByRole('dialog', { name: 'Delete the group' });
    for (const close of Object.values(ways)) {
      await opener.click();
      await expect(dialog).toBeFocused();
      for (const name of ['Cancel', 'Delete', 'Cancel']) {
        await page.keyboard.press('Tab');
        await expect(dialog.getByRole('button', { name })).toBeFocused();
      }
      await close(page);
      await expect(dialog).toBeHidden();
      await expect(opener).toBeFocused();
    }
    // A non-dismissable dialog ignores a tap on the backdrop.
    await sample(page, 'a tap beside it does nothing').getByRole('button').click();
    await tapBeside(page);
    await page.waitForTimeout(300);
    await expect(dialog).toBeVisible();
    await dialog.getByRole('button', { name: 'Cancel' }).click();
    await expect(dialog).toBeHidden();
  });

  test('the return key submits the password; closing clears it', async ({ page, open }) => {
    await open(gallery('Dialog'));
    const shown = sample(page, 'password');
    const field = page.getByRole('dialog', { name: 'Password' }).getByRole('textbox');
    await shown.getByRole('button').click();
    await expect(field).toBeFocused();
    await field.fill('secret');
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(field).toBeHidden();
    await shown.getByRole('button').click();
    await expect(field).toHaveValue('');
    await field.fill('12345');
    await field.press('Enter');
    await expect(shown.getByText('5 characters')).toBeVisible();
  });

  test('a door is unlocked only by the button that says so', async ({ page, open }) => {
    await open(gallery('Dialog'));
    const shown = sample(page, 'before a door is unlocked');
    const dialog = page.getByRole('dialog', { name: 'Unlock' });
    for (const [name, times] of [
      ['Cancel', 0],
      ['Unlock', 1],
    ] as const) {
      await shown.getByRole('button').click();
      await expect(dialog.getByText('Are you sure you want to unlock Front door?')).toBeVisible();
      await dialog.getByRole('button', { name }).click();
      await expect(dialog).toBeHidden();
      await expect(shown.getByText(`Unlocked ${times} times`)).toBeVisible();
    }
  });
});

test.describe('pickers', () => {
  test("Android's list opens at the chosen row, and a search finds words anywhere", async ({ page, open }) => {
    await open(gallery('DialogPicker', '&os=android'));
    const long = sample(page, 'long list');
    await long.getByRole('button').click();
    await expect(page.getByText('120 minutes')).toBeInViewport();
    await page.getByText('122 minutes').click();
    await expect(long.getByText('Chosen: 122')).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();

    const searchable = sample(page, 'searchable');
    await searchable.getByRole('button').click();
    await page.getByPlaceholder('Search').fill('MARK');
    await expect(page.getByText('Norge')).toBeHidden();
    await page.getByText('Danmark').click();
    await expect(searchable.getByText('Chosen: Danmark')).toBeVisible();
  });

  test("an iPhone's wheel reports each turn, or the last value when it closes", async ({ page, open }) => {
    await open(gallery('DialogPicker', '&os=ios'));
    const wheel = page.getByRole('spinbutton');
    for (const [caption, before, after] of [
      ['long list', '121', '121'],
      ['reports on closing', '3', '4'],
    ] as const) {
      const shown = sample(page, caption);
      await shown.getByRole('button').click();
      await wheel.press('ArrowDown');
      await expect(wheel).toHaveAttribute('aria-valuetext', `${after} minutes`);
      await expect(shown.getByText(`Chosen: ${before}`, { exact: true })).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(wheel).toBeHidden();
      await expect(shown.getByText(`Chosen: ${after}`, { exact: true })).toBeVisible();
    }
  });
});

test.describe('sheets', () => {
  test('report the button at once and the dismissal after the animation', async ({ page, open }) => {
    await open(gallery('Modal', '&os=ios'));
    const shown = sample(page, 'sheet of an iPhone');
    const opener = shown.getByRole('button');
    const dialog = page.getByRole('dialog');
    await opener.click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(shown.getByText('Told: submit, dismiss')).toBeVisible();
    await opener.click();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(shown.getByText('Told: submit, dismiss, cancel, dismiss')).toBeVisible();
    await opener.click();
    await expect(dialog).toBeFocused();
    await tapBeside(page);
    await expect(shown.getByText('Told: submit, dismiss, cancel, dismiss, dismiss')).toBeVisible();
    await expect(opener).toBeFocused();

    // After a cancel, the wheel reopens at the committed value.
    const delay = sample(page, 'wheel of an iPhone');
    const wheel = page.getByRole('spinbutton');
    await delay.getByRole('button').click();
    await wheel.press('ArrowDown');
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(wheel).toBeHidden();
    await delay.getByRole('button').click();
    await expect(wheel).toHaveAttribute('aria-valuetext', '5');
    await wheel.press('ArrowUp');
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(delay.getByText('Set to 4')).toBeVisible();
  });

  for (const os of ['ios', 'android']) {
    test(`run the chosen action on ${os}`, async ({ page, open }) => {
      await open(gallery('Modal', `&os=${os}`));
      const shown = sample(page, 'action sheet');
      await shown.getByRole('button').click();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('menuitem')).toHaveCount(0);
      await expect(shown.getByText('Chosen: nothing')).toBeVisible();
      await shown.getByRole('button').click();
      await page.getByRole('menuitem', { name: 'Delete' }).click();
      await expect(shown.getByText('Chosen: Delete')).toBeVisible();
      await expect(page.getByRole('menuitem')).toHaveCount(0);
    });
  }
});
