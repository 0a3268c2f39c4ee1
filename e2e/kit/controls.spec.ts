import { expect, test } from '../fixtures';
import { gallery, sample } from './sample';

test('the keyboard cannot activate controls in a disabled area', async ({ page, open }) => {
  await open(gallery('DisableableView'));
  for (const [caption, pressed] of [
    ['busy', 'inside 1, area 0'],
    ['disabled', 'inside 0, area 0'],
    ['disabled, with onPress', 'inside 0, area 1'],
  ] as const) {
    const area = sample(page, caption);
    await area.getByRole('button').press('Enter');
    await expect(area.getByText(pressed)).toBeVisible();
  }
});

test('each radio button is one tab stop', async ({ page, open }) => {
  await open(gallery('RadioButton'));
  const choice = (name: string) => sample(page, 'rest').getByRole('radio', { name });
  await choice('Norwegian').focus();
  await page.keyboard.press('Tab');
  await expect(choice('Swedish')).toBeFocused();
  await page.keyboard.press('Space');
  await expect(choice('Swedish')).toBeChecked();
});
