import type { Locator } from '@playwright/test';
import { expect, test } from '../fixtures';
import { gallery, sample } from './sample';

test('a phone field shows only the digits that its form keeps', async ({ page, open }) => {
  await open(gallery('FormLayout'));
  const phone = page.getByRole('textbox', { name: 'Phone number' });
  for (const [typed, shown] of [
    ['+', ''],
    ['912 3', '9123'],
    ['x', '9123'],
  ] as const) {
    await phone.pressSequentially(typed);
    await expect(phone).toHaveValue(shown);
  }
  for (const pasted of ['+47 912 34 567', '0047 912 34 567']) {
    await phone.fill(pasted);
    await expect(phone).toHaveValue('91234567');
  }
});

test('a slider holds a released value while busy, and reverts when it is rejected', async ({ page, open }) => {
  await open(gallery('LevelSlider'));
  for (const [caption, final] of [
    ['rest', '41'],
    ['rejected', '40'],
  ] as const) {
    const shown = sample(page, caption);
    const slider = shown.getByRole('slider');
    await slider.press('ArrowRight');
    await expect(shown.getByText('41%')).toBeVisible();
    if (caption === 'rejected') await shown.getByRole('button', { name: 'Reject' }).click();
    await expect(slider).toBeEnabled();
    await expect(slider).toHaveValue(final);
    await expect(shown.getByText(`${final}%`)).toBeVisible();
  }
});

test('a wheel opens at its value and can be turned at once', async ({ page, open }) => {
  await open(gallery('DialogPicker', '&os=ios'));
  await sample(page, 'long list').getByRole('button').click();
  const wheel = page.getByRole('spinbutton');
  const offset = await wheel.getByText('120 minutes', { exact: true }).evaluate((item) => {
    const middle = ({ top, height }: DOMRect) => top + height / 2;
    return middle(item.getBoundingClientRect()) - middle(item.closest('[role=spinbutton]')!.getBoundingClientRect());
  });
  expect(Math.abs(offset)).toBeLessThan(3);
  await wheel.hover();
  await page.mouse.wheel(0, 86);
  await expect(wheel).toHaveAttribute('aria-valuetext', '122 minutes');

  // The finger rests for a moment, turns on, and closes the dialog while the wheel still rolls.
  const scroll = () =>
    wheel.evaluate((element) => {
      const list = [...element.querySelectorAll('*')].find(({ scrollTop }) => scrollTop > 0);
      list!.scrollTop += 86;
    });
  await wheel.dispatchEvent('pointerdown');
  for (const minutes of [124, 126]) {
    await scroll();
    await expect(wheel).toHaveAttribute('aria-valuetext', `${minutes} minutes`);
  }
  await scroll();
  await page.keyboard.press('Escape');
  await expect(sample(page, 'long list').getByText('Chosen: 128')).toBeVisible();
});

test('only a long pull from the top refreshes, and it presses no row', async ({ page, open }) => {
  await open(gallery('RefreshControl'));
  async function pull(row: Locator, distance: number) {
    await row.hover();
    const { x, y, width } = (await row.boundingBox())!;
    await page.mouse.down();
    await page.mouse.move(x + width / 2, y + 8 + distance, { steps: 5 });
    await page.mouse.up();
  }
  for (const caption of ['scroll view', 'timeline']) {
    const shown = sample(page, caption);
    const events = shown.getByText('Events:');
    await pull(shown.getByText('Row <0>'), 180);
    await expect(shown.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
    await expect(shown.getByRole('progressbar')).toBeHidden();
    await pull(shown.getByText('Row <0>'), 60);
    await shown.getByText('Row <11>').scrollIntoViewIfNeeded();
    await pull(shown.getByText('Row <8>'), 180);
    await expect(events).toHaveText('Events: refresh');
  }
});

test("the page's language follows the app's", async ({ page, open }) => {
  await open(gallery('Switch', '&locale=nb-NO'));
  await expect(page.locator('html')).toHaveAttribute('lang', 'nb');
  await page.getByRole('radio', { name: 'en', exact: true }).click();
  await expect(page.locator('html')).toHaveAttribute('lang', 'en');
});
