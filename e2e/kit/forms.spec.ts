import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../fixtures';
import { gallery } from './sample';

const android = '&os=android';
/** Clicks the target's position, so that an element covering it receives the click. */
async function tap(page: Page, target: Locator) {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.mouse.click(x + width / 2, y + height / 2);
}
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).first();

test('a text field takes keys at once, trims its value and does not steal focus back', async ({ page, open }) => {
  await open(gallery('TextField'));
  const nickname = page.getByLabel('Nickname');
  // No wait between tap and keys: the field takes them while its label is still moving.
  await tap(page, nickname);
  await page.keyboard.type('Kari N ');
  await expect(nickname).toHaveValue('Kari N ');
  await expect(page.getByText('Told: "Kari N"', { exact: true })).toBeVisible();

  // Move focus twice before the first field's label animation has finished.
  const secret = page.getByLabel('Password', { exact: true }).first();
  await secret.focus();
  await nickname.focus();
  await page.getByLabel('Comment').focus();
  await expect(nickname).toHaveValue('Kari N');
  await page.waitForTimeout(400);
  await expect(page.getByLabel('Comment')).toBeFocused();

  await expect(secret).toHaveAttribute('type', 'password');
  await page.getByRole('switch', { name: 'Password' }).first().click();
  await expect(secret).not.toHaveAttribute('type', 'password');
});

test('a select field is set on both phones, and emptied on the wheel', async ({ page, open }) => {
  const empty = page.getByRole('button', { name: /^Room/ }).nth(3);
  await open(gallery('SelectField'));
  await empty.click();
  const wheel = page.getByRole('spinbutton');
  await wheel.press('ArrowDown');
  await expect(empty).toHaveText(/Hall/);
  await wheel.press('ArrowUp');
  await expect(empty).not.toHaveText(/Hall/);

  await open(gallery('SelectField', android));
  await empty.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Bedroom' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(empty).toHaveText(/Bedroom/);
});

test("a menu row's wheel without a value starts blank, so that its first item can be chosen", async ({
  page,
  open,
}) => {
  await open(gallery('Menu'));
  const spare = row(page, 'Spare room');
  const wheel = page.getByRole('spinbutton');
  for (const [keys, text] of [
    [['ArrowDown', 'ArrowUp'], /^(?!.*Hall)/],
    [['ArrowDown'], /Hall/],
  ] as const) {
    await spare.click();
    for (const key of keys) await wheel.press(key);
    await page
      .getByRole('dialog')
      .getByRole('button')
      .click({ position: { x: 10, y: 10 } });
    await expect(wheel).toBeHidden();
    await expect(spare).toHaveText(text);
  }
});

test('a tap clears the code; it is reported at full length', async ({ page, open }) => {
  await open(gallery('CodeInput'));
  for (const [name, typed, told] of [
    ['Door code', '12x35', 'Fulfilled: 1235'],
    ['Door code with 4 to 6 digits', '123456', 'Fulfilled: 123456'],
  ] as const) {
    const code = page.getByLabel(name, { exact: true }).first();
    await tap(page, code);
    await page.keyboard.type(typed.slice(0, 3));
    await tap(page, code);
    await expect(code).toHaveValue('');
    await page.keyboard.type(typed.slice(0, -1));
    await expect(page.getByText(told, { exact: true })).toHaveCount(0);
    await page.keyboard.type(typed.slice(-1));
    await expect(page.getByText(told, { exact: true })).toBeVisible();
  }
});

for (const os of ['ios', 'android']) {
  test(`a day is chosen within its bounds, a time set and deleted (${os})`, async ({ page, open }) => {
    await open(gallery('Menu', `&os=${os}`));
    const day = row(page, 'Day');
    await day.click();
    await expect(page.getByRole('radio', { name: 'Wednesday 9 December 2026' })).toBeDisabled();
    await expect(page.getByRole('button', { name: 'Back' })).toBeDisabled();
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('radio', { name: 'Sunday 31 January 2027' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(day).toHaveText(/31 Jan 2027/);
    await expect(page.getByRole('dialog')).toBeHidden();

    const time = row(page, 'Time');
    await time.click();
    await page.getByRole('menuitem', { name: 'Delete' }).click();
    await expect(time).toHaveText(/None/);
    await time.click();
    const hours = page.getByRole('spinbutton', { name: 'hours' });
    const before = Number(await hours.getAttribute('aria-valuetext'));
    await hours.press(before > 12 ? 'ArrowUp' : 'ArrowDown');
    const after = String(before > 12 ? before - 1 : before + 1).padStart(2, '0');
    await expect(hours).toHaveAttribute('aria-valuetext', after);
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(time).toHaveText(new RegExp(`${after}:`));
  });
}

test('a duration above its bound is clamped visibly before it is accepted', async ({ page, open }) => {
  await open(gallery('Menu', android));
  const duration = row(page, 'Off after');
  await duration.click();
  const hours = page.getByRole('spinbutton', { name: 'hours' });
  for (const hour of ['02', '03', '04', '05']) {
    await hours.press('ArrowDown');
    await expect(hours).toHaveAttribute('aria-valuetext', hour);
  }
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(hours).toHaveAttribute('aria-valuetext', '04');
  await expect(page.getByRole('spinbutton', { name: 'min' })).toHaveAttribute('aria-valuetext', '15');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(duration).toHaveText(/4 hour 15 min/);
});

test('a phone number has to fit its country', async ({ page, open }) => {
  await open(gallery('Menu'));
  const phone = row(page, 'Phone');
  await phone.click();
  const dialog = page.getByRole('dialog', { name: 'Phone' });
  await expect(dialog.getByRole('textbox', { name: 'Phone' })).toBeFocused();
  await dialog.getByRole('button', { name: 'Country prefix' }).click();
  await page.getByPlaceholder('Search').fill('swe');
  await page.getByRole('button', { name: /Sweden/ }).click();
  await dialog.getByRole('textbox', { name: 'Phone' }).fill('0701');
  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect(dialog.getByText('Invalid phone number')).toBeVisible();
  await dialog.getByRole('textbox', { name: 'Phone' }).fill(' 0701234567 ');
  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect(dialog).toHaveCount(0);
  await expect(phone).toHaveText(/\+46 0701234567/);
});

test('a row keeps its text until a new one is accepted', async ({ page, open }) => {
  await open(gallery('Menu'));
  const name = row(page, 'First name');
  await name.click();
  const field = page.getByRole('textbox', { name: 'First name' });
  await field.fill('');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByTestId('TextFieldHelperText')).toHaveText('Required');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(name).toHaveText(/Anna/);
  await name.click();
  await expect(field).toHaveValue('Anna');
  await expect(page.getByTestId('TextFieldHelperText')).toHaveText('');
  await field.fill('Åse <3');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(name).toHaveText(/Åse <3/);
});
