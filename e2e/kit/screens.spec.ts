import type { Page } from '@playwright/test';
import { expect, holdRequests, test } from '../fixtures';
import { answer, button, errorResponse, field, saved, snackbar } from '../helpers';

const workbench = 'os=android&set=page:screens&set=email:owner@example.com&set=password:Demo-1234';
const serverError = { status: 500, body: {} };
const somethingWentWrong = /Something went wrong/;

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const pressBack = (page: Page) => page.evaluate(() => phone.pressBack());
const arrow = (page: Page) => page.getByRole('banner').getByRole('button').click();
/** Long enough for a message or a request that must not come. */
const settle = (page: Page) => page.waitForTimeout(400);

test('a form validates on submit, chains its fields and refills only untouched ones', async ({
  page,
  open,
  backend,
}) => {
  await open(workbench);
  await button(page, 'Form').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await field(page, 'First name').fill('Typed');
  await button(page, 'Change in the store').click();
  await expect(field(page, 'Last name')).toHaveValue('Change');
  await expect(field(page, 'First name')).toHaveValue('Typed');

  await field(page, 'Last name').fill('');
  await field(page, 'First name').press('Enter');
  await expect(field(page, 'Last name')).toBeFocused();
  await expect(page.getByText('Required')).toBeHidden();
  await button(page, 'Save').click();
  await expect(page.getByText('Required')).toBeVisible();
  expect(await backend.requests('PATCH', '/users/me')).toEqual([]);
});

test('a refused save shows once and keeps the values; a success is the new starting point', async ({
  page,
  open,
  backend,
}) => {
  await open(workbench);
  await button(page, 'Form').click();
  await field(page, 'First name').fill('Typed');
  await backend.stub('PATCH', '/users/me', errorResponse(2500));
  await button(page, 'Save').click();
  await expect(page.getByText('Invalid postal code.')).toBeVisible();
  await settle(page);
  await expect(snackbar(page)).toHaveCount(0);

  await backend.stub('PATCH', '/users/me', serverError);
  await button(page, 'Save').click();
  await expect(snackbar(page)).toHaveText(somethingWentWrong);
  await expect(field(page, 'First name')).toHaveValue('Typed');

  const release = await holdRequests(page, '/users/me');
  await button(page, 'Save').click();
  await pressBack(page);
  release();
  await expect(snackbar(page)).toHaveText(saved);
  await expect(button(page, 'Save')).toBeDisabled();
  expect((await backend.requests('PATCH', '/users/me')).at(-1)?.body).toMatchObject({ firstName: 'Typed' });
  await arrow(page);
  await expect(heading(page, 'Start')).toBeVisible();
  await settle(page);
  await expect(snackbar(page)).toHaveCount(0);
});

test('a repeated failure shows for its whole duration', async ({ page, open, backend }) => {
  await page.clock.install();
  await open(workbench);
  await button(page, 'Form').click();
  await backend.stub('PATCH', '/users/me', { ...serverError, times: 2 });
  await field(page, 'First name').fill('Typed');
  async function failThenWait(milliseconds: number) {
    await Promise.all([page.waitForResponse('**/users/me'), button(page, 'Save').click()]);
    await expect(button(page, 'Save')).toBeEnabled();
    await expect(snackbar(page)).toHaveText(somethingWentWrong);
    await page.clock.fastForward(milliseconds);
  }
  await failThenWait(6000);
  await failThenWait(1000);
  await settle(page);
  await expect(snackbar(page)).toHaveText(somethingWentWrong);
});

test('a form that closes after its save asks nothing, and the screen beneath says "saved"', async ({ page, open }) => {
  await open(workbench);
  await button(page, 'Form').click();
  await page.getByRole('switch', { name: 'Close when saved' }).click();
  await button(page, 'Save').click();
  await expect(heading(page, 'Start')).toBeVisible();
  await expect(snackbar(page)).toHaveText(saved);
});

test('a save that fails after its form was left is reported on the focused screen', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('UserProfile');
  await field(page, 'First name').fill('Typed');
  await backend.stub('PATCH', '/users/me', serverError);
  const release = await holdRequests(page, '/users/me');
  await Promise.all([page.waitForRequest('**/users/me'), button(page, 'Save').click()]);
  await arrow(page);
  await answer(page, 'Yes');
  await expect(button(page, 'Save')).toHaveCount(0);
  release();
  await expect(snackbar(page)).toHaveText(somethingWentWrong);
});

test('arrow and back button ask before changes are lost; a sign-out does not', async ({ page, open }) => {
  await open(workbench);
  for (const leave of [arrow, pressBack]) {
    await button(page, 'Form').click();
    await field(page, 'First name').fill('Typed');
    await leave(page);
    await answer(page, 'No');
    await expect(field(page, 'First name')).toHaveValue('Typed');
    await leave(page);
    await answer(page, 'Yes');
    await expect(heading(page, 'Start')).toBeVisible();
  }
  await button(page, 'Form').click();
  await field(page, 'First name').fill('Typed');
  await button(page, 'Sign out').click();
  await expect(page.getByText('Signed out')).toBeVisible();
});

test('a wizard goes back step by step, and asks only before it closes', async ({ page, open }) => {
  await open(workbench);
  async function toStep2() {
    await button(page, 'Wizard').click();
    await page.getByLabel('PIN', { exact: true }).focus();
    await page.keyboard.type('12345678', { delay: 20 });
    await button(page, 'Next').click();
    await expect(heading(page, 'Step 2')).toBeVisible();
  }
  await toStep2();
  await pressBack(page);
  await expect(page.getByLabel('Repeat', { exact: true })).toHaveValue('5678');
  await button(page, 'Reset').click();
  await expect(page.getByLabel('Repeat', { exact: true })).toHaveValue('');
  await pressBack(page);
  await answer(page, 'No');
  await pressBack(page);
  await answer(page, 'Yes');

  await toStep2();
  await arrow(page);
  await answer(page, 'Yes');

  await toStep2();
  await page.getByRole('checkbox', { name: 'Accept' }).click();
  await button(page, 'Finish').click();
  await expect(heading(page, 'Start')).toBeVisible();
});

test('a load runs once per focus and shows its failure; a covered screen leaves the back button alone', async ({
  page,
  open,
  backend,
}) => {
  await backend.stub('GET', '/info/backend-version', serverError);
  await open(workbench);
  await expect(page.getByText('failed')).toBeVisible();
  await expect(snackbar(page)).toHaveText(somethingWentWrong);

  await button(page, 'Back button').click();
  await button(page, 'Cover').click();
  await expect(heading(page, 'Form')).toBeVisible();
  await pressBack(page);
  await expect(heading(page, 'Back button')).toBeVisible();
  await pressBack(page);
  await expect(page.getByText('Back button taken over')).toBeVisible();
  await arrow(page);
  await expect(page.getByText('done', { exact: true })).toBeVisible();
  expect(await backend.requests('GET', '/info/backend-version')).toHaveLength(2);
});

test('a dialog that saves shows a refusal itself, and closes on success', async ({ page, open, backend }) => {
  await open(workbench);
  const dialog = page.getByRole('dialog', { name: 'Name' });
  await page.getByRole('button', { name: 'Name' }).click();
  await field(page, 'Name').fill('Typed');
  await backend.stub('PATCH', '/users/me', serverError);
  await button(page, 'Submit').click();
  await expect(dialog.getByRole('alert')).toHaveText(somethingWentWrong);
  await expect(field(page, 'Name')).toHaveValue('Typed');
  await button(page, 'Submit').click();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('Typed')).toBeVisible();
  await expect(snackbar(page)).toHaveCount(0);

  // Once the dialog is cancelled, the snackbar is the only place left.
  await page.getByRole('button', { name: 'Name' }).click();
  await backend.stub('PATCH', '/users/me', serverError);
  const release = await holdRequests(page, '/users/me');
  await button(page, 'Submit').click();
  await button(page, 'Cancel').click();
  release();
  await expect(snackbar(page)).toHaveText(somethingWentWrong);
});

test('the password gate tells a wrong password from a missing network', async ({ page, open }) => {
  await open(workbench);
  async function enter(password: string) {
    await button(page, 'Password gate').click();
    await page.getByRole('dialog').locator('input').fill(password);
    await button(page, 'Continue').click();
  }
  await enter('wrong');
  await expect(snackbar(page)).toHaveText(/Invalid password/);
  await page.route('**/oauth/**', (route) => route.abort(), { times: 1 });
  await enter('Demo-1234');
  await expect(snackbar(page)).toHaveText(/internet/i);
  await enter('Demo-1234');
  await expect(heading(page, 'Form')).toBeVisible();
});
