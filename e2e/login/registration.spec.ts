import type { Page } from '@playwright/test';
import { type App, expect, holdRequests, signIn, test } from '../fixtures';
import { fillDetails, fillPassword, newCustomer } from '../steps';

const { email, password } = newCustomer;
const REGISTER = '/users/register';
const CHECK = '/users/check-email';
const click = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).click();

async function openDetails(page: Page, app: App, options: Parameters<App['start']>[0] = {}) {
  await app.start({ as: null, ...options });
  await click(page, 'SignUpButton');
}

test('a new customer registers and signs in with the address filled in', async ({ page, app, backend }) => {
  await openDetails(page, app, { language: 'nb' });
  await fillDetails(page, app);
  await click(page, 'NextStepButton');
  await expect(page.getByTestId('SubmitButton')).toBeDisabled();
  await fillPassword(page);

  await page.getByTestId('PasswordField').press('Enter');
  await expect(page.getByTestId('ConfirmPasswordField')).toBeFocused();
  await page.getByTestId('ConfirmPasswordField').fill('Other-123');
  await click(page, 'SubmitButton');
  await expect(page.getByText(await app.text('validations.noMatch'))).toBeVisible();

  await page.getByTestId('ConfirmPasswordField').fill(password);
  await click(page, 'SubmitButton');
  await click(page, 'ContinueButton');
  expect((await backend.requests('POST', REGISTER)).map(({ body }) => body)).toEqual([
    {
      email,
      password,
      firstName: 'Kari',
      lastName: 'Hansen',
      phone: '91234567',
      phoneCountryCode: 'NO',
      phonePrefix: '0047',
      language: 'nb',
    },
  ]);
  await expect(page.getByTestId('SignInEmailInput')).toHaveValue(email);
  await signIn(page, { email, password });
  await expect.poll(app.route).toBe('Dashboard');
});

test('the e-mail check counts only for its own address, and a failed one does not block', async ({
  page,
  app,
  backend,
}) => {
  await openDetails(page, app);
  const taken = page.getByText(await app.text('screens.createCustomer.alreadyExists'));
  await fillDetails(page, app, 'owner@example.com');
  await expect(taken).toBeVisible();
  await click(page, 'NextStepButton');
  await app.settle();
  expect(await app.route()).toBe('CustomerAccount');

  await backend.stub('POST', CHECK, { status: 500 });
  const release = await holdRequests(page, CHECK);
  await page.getByTestId('EmailField').fill(email);
  await expect(page.getByText(await app.text('screens.createCustomer.checkingEmail'))).toBeVisible();
  await expect(page.getByTestId('NextStepButton')).toBeDisabled();
  release();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(taken).toBeHidden();
  await click(page, 'NextStepButton');
  await expect.poll(app.route).toBe('CustomerPassword');
});

test('Next never turns disabled under a press, and cannot overtake the e-mail check', async ({ page, app }) => {
  await openDetails(page, app);
  await fillDetails(page, app, '');
  await page.getByTestId('EmailField').fill(email);
  // Held for longer than the pause after which the check starts.
  await page.getByTestId('NextStepButton').click({ delay: 600 });
  await expect.poll(app.route).toBe('CustomerPassword');

  await click(page, 'BackButton');
  await page.getByTestId('EmailField').fill('owner@example.com');
  await click(page, 'NextStepButton');
  await app.settle();
  expect(await app.route()).toBe('CustomerAccount');
});

test('a consent links to its document, or says that it cannot', async ({ page, app }) => {
  await app.start({ as: null, settings: { privacyPolicyURL: '' } });
  await app.navigate('CustomerPassword');
  await page.getByRole('link', { name: 'GENERAL TERMS' }).click();
  await expect.poll(() => page.evaluate(() => phone.links)).toEqual(['https://varnik.example.com/terms']);
  await page.getByRole('link', { name: 'PRIVACY POLICY' }).click();
  await expect(page.getByRole('alert')).toHaveText('Something went wrong.');
});

type Case = {
  what: string;
  status?: number;
  meanwhile?: (page: Page, app: App) => Promise<unknown>;
  after: (page: Page, app: App) => Promise<unknown>;
};
const finishes: Case[] = [
  {
    what: 'goes on once, though another request of its area ends first; back leads to the sign-in screen',
    async meanwhile(page, app) {
      const response = page.waitForResponse(/check-email/);
      await app.dispatch({ type: 'Registration/CHECK_IF_EMAIL_EXISTS', payload: email });
      await response;
      await expect(page.getByTestId('SubmitButton')).toBeDisabled();
    },
    async after(_, app) {
      expect(await app.route()).toBe('AccountCreated');
      await app.pressBack();
      await expect.poll(app.route).toBe('Login');
    },
  },
  {
    what: 'that fails keeps the form and shows its error once; leaving drops the password',
    status: 400,
    async after(page, app) {
      await expect(page.getByTestId('PasswordField')).toHaveValue(password);
      await expect(page.getByText(await app.text('errors.userExists'))).toHaveCount(1);
      await click(page, 'BackButton');
      await app.settle();
      await expect(page.getByTestId('EmailField')).toHaveValue(email);
      await expect(page.getByRole('alert')).toHaveCount(0);
      await click(page, 'BackButton');
      await expect.poll(async () => JSON.stringify((await app.state()).customerAccount)).not.toMatch(/Secret|kari/);
    },
  },
  {
    what: 'leaves a screen alone that was opened above its own',
    meanwhile: (_, app) => app.navigate('ResetPassword'),
    after: async (_, app) => expect(await app.route()).toBe('ResetPassword'),
  },
  {
    what: 'leaves a screen alone that was opened after its own was closed',
    async meanwhile(_, app) {
      await app.navigate('Login');
      await app.navigate('CustomerAccount');
    },
    after: async (_, app) => expect(await app.route()).toBe('CustomerAccount'),
  },
  {
    what: 'cannot be left by going back',
    meanwhile: (_, app) => app.pressBack(),
    after: async (_, app) => expect(await app.route()).toBe('AccountCreated'),
  },
];
for (const { what, status = 200, meanwhile, after } of finishes) {
  test(`a finish tapped twice ${what}`, async ({ page, app, backend }) => {
    await openDetails(page, app, { os: 'android' });
    await fillDetails(page, app);
    await click(page, 'NextStepButton');
    await fillPassword(page);
    await backend.stub('POST', REGISTER, { status, body: { code: 2400 } });
    const release = await holdRequests(page, REGISTER);
    const sent = page.waitForRequest(`**${REGISTER}`);
    await page.getByTestId('SubmitButton').dblclick();
    await sent;
    await meanwhile?.(page, app);
    const response = page.waitForResponse(`**${REGISTER}`);
    release();
    await response;
    await app.settle();
    await after(page, app);
    expect(await backend.requests('POST', REGISTER)).toHaveLength(1);
  });
}
