import type { Page } from '@playwright/test';
import { type App, expect, test } from '../fixtures';
import { button, byId, errorResponse, field, press, saved, snackbar } from '../helpers';
import { addContact, gatewayLabel, installHome, scan } from '../steps';

async function finishSignUp(page: Page) {
  await byId(page, 'NextButton').click();
  await byId(page, 'NewCodeWordField').fill('Hea-ther');
  await byId(page, 'SubmitButton').click();
}
async function openFromList(app: App, page: Page) {
  await app.navigate('Services');
  await press(page, 'Alarm Centre Service.*');
}

for (const os of ['ios', 'android'] as const) {
  test(`${os}: the owner changes the membership behind the password`, async ({ app, backend, page }) => {
    await app.start({ os });
    for (const password of ['wrong', 'Demo-1234']) {
      await openFromList(app, page);
      await field(page, 'Password').fill(password);
      await press(page, 'Continue');
      if (password === 'wrong') await expect(snackbar(page)).toContainText('Wrong password.');
    }
    await addContact(page, 'Ola', '400 00 011');
    await expect(page.getByText('already exists at another')).toBeVisible();
    await backend.stub('POST', '/arc/contacts', errorResponse(2204));
    await byId(page, 'PhoneField').fill('40000013');
    await byId(page, 'SubmitButton').click();
    await expect(snackbar(page)).toContainText('Phone number already exists');

    // The read before the change fails, too. The failed refetch leaves the new contact without an id.
    await backend.stub('GET', '/arc/membership/villa', { ...errorResponse(2200), times: 2 });
    await byId(page, 'SubmitButton').click();
    await expect(page.getByText('You have no Alarm Centre')).toBeVisible();
    await byId(page, 'ARCEmergencyContact3Options').click();
    await press(page, 'Edit');
    await byId(page, 'DescriptionField').fill('Son');
    await byId(page, 'SubmitButton').click();
    await byId(page, 'ARCEmergencyContact1Options').click();
    await press(page, 'Delete');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
    await expect(page.getByTestId('ARCContact')).toHaveText([/^1Liv/, /^2Ola Berg \(Son\)\+47 40000013/]);

    await press(page, 'Emergency Door Code.*');
    await byId(page, 'NewDoorCodeField').fill('77#');
    await byId(page, 'SubmitButton').click();
    await expect.poll(app.route).toBe('ARC');
    await expect(snackbar(page)).toContainText(saved);
    expect((await backend.state()).homes.villa.arc).toMatchObject({ codeWord: 'Bluebell', doorCode: '77#' });

    // The password of this visit must not stand in for an empty one.
    await app.navigate('Dashboard');
    await openFromList(app, page);
    await field(page, 'Password').press('Enter');
    await expect(field(page, 'Password')).toBeHidden();
    await app.settle();
    expect(await app.route()).toBe('Services');
  });
}

test("android: a contact's actions open while another's are still closing", async ({ app, page }) => {
  await app.start({ os: 'android' });
  await app.dispatch({ type: 'ARC/FETCH_ARC', payload: 'Demo-1234' });
  await app.navigate('ARC');
  await byId(page, 'ARCEmergencyContact1Options').click();
  await page.getByRole('menuitem', { name: 'Edit' }).click({ trial: true });
  await byId(page, 'ARCEmergencyContact2Options').evaluate(async (button: HTMLElement) => {
    phone.pressBack();
    await new Promise(requestAnimationFrame);
    button.click();
  });
  await page.waitForTimeout(500);
  await press(page, 'Edit');
  await expect(byId(page, 'FirstNameField')).toHaveValue('Liv');
});

test('a sign-up from the list: the holder form left, then answered', async ({ app, backend, page }) => {
  await backend.stub('GET', '/arc/availability/*', { body: 'NOT_AVAILABLE' });
  await app.start({
    os: 'android',
    backend: { users: { owner: { phonePrefix: '' } }, homes: { cabin: { gateway: null } } },
  });
  await app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: 'cabin' });
  await app.settle();
  // The gateway of an installation that is abandoned here belongs to no existing home.
  await app.navigate('ScanGatewayQRCode');
  await scan(page, gatewayLabel);
  await expect.poll(app.route).toBe('ARC');
  await openFromList(app, page);
  await expect(page.getByText('Service not available')).toBeVisible();
  await press(page, 'OK');
  await openFromList(app, page);
  await expect(byId(page, 'NextButton')).toBeDisabled();
  await expect(page.getByTestId(/BackButton|SkipButton/)).toHaveCount(0);
  await addContact(page, 'Ola', '40000013');
  await finishSignUp(page);
  await expect(field(page, /first name/i)).not.toBeEmpty();
  await app.pressBack();
  await expect.poll(app.route).toBe('Dashboard');
  await expect(snackbar(page)).toContainText('The installation has been canceled.');

  await openFromList(app, page);
  await finishSignUp(page);
  await press(page, 'Save');
  await expect.poll(app.route).toBe('Dashboard');
  const { homes, users } = await backend.state();
  expect(homes.cabin.arc).toMatchObject({ codeWord: 'Heather', contacts: [{ firstName: 'Ola', phonePrefix: '0047' }] });
  expect(users.owner.phonePrefix).toBe('0047');
  expect(await backend.requests('POST', '/gateways')).toHaveLength(0);
});

test("a technician's installation ends in a refused sign-up, which the welcome tile resumes", async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'tech', backend: { partner: { arcServiceStatus: 'enabled' } } });
  await page.getByTestId('StartNewInstallationButton').click();
  const holder = { 'first name': 'Kari', 'last name': 'Berg', 'e-?mail': 'kari@example.com', phone: '40000001' };
  for (const [name, text] of Object.entries(holder)) await field(page, new RegExp(name, 'i')).fill(text);
  await press(page, 'Next');
  await installHome(page, app);
  await addContact(page, 'Ola', '40000013');
  await byId(page, 'BackButton').click();
  await expect.poll(app.route).toBe('ScanGatewayQRCode');
  await scan(page, gatewayLabel);
  await backend.stub('POST', '/arc/membership', errorResponse(2500));
  await finishSignUp(page);
  await expect(snackbar(page)).toContainText(await app.text('errors.invalidPostCode'));
  expect(await app.route()).toBe('Dashboard');

  await byId(page, 'WelcomeTileContinueButton').click();
  await finishSignUp(page);
  await expect.poll(app.route).toBe('Dashboard');
  expect(await backend.requests('POST', '/invitations')).toHaveLength(1);
  const id = (await app.state()).homes.selectedRootId ?? '';
  expect((await backend.state()).homes[id]).toMatchObject({ gateway: {}, arc: { contacts: [{ firstName: 'Ola' }] } });

  await openFromList(app, page);
  await expect(byId(page, 'ARCContact')).toContainText('Ola Berg');

  // The next visit must not write back what this one has read.
  await app.settle();
  await app.pressBack();
  await backend.stub('GET', `/arc/membership/${id}`, errorResponse(2500));
  await openFromList(app, page);
  await expect(snackbar(page)).toContainText(await app.text('errors.invalidPostCode'));
  await expect(button(page, /^Emergency Door Code/)).toBeDisabled();
  await expect(page.getByTestId(/ARCContact|AddEmergencyContactButton/)).toHaveCount(0);
});

test('a gateway whose registration failed is scanned again, without signing up', async ({ app, backend, page }) => {
  await app.start({ as: 'new' });
  await app.navigate('LocationMap');
  await installHome(page, app);
  await backend.stub('POST', '/gateways', errorResponse(2500));
  await byId(page, 'SkipButton').click();
  await byId(page, 'WelcomeTileContinueButton').click();
  await press(page, 'Next');
  await scan(page, gatewayLabel);
  await byId(page, 'SkipButton').click();
  await expect.poll(app.route).toBe('Dashboard');
  expect(await backend.requests('POST', '/gateways')).toHaveLength(2);
  expect(await backend.requests('POST', '/arc/membership')).toHaveLength(0);
});

for (const ending of ['Finish', 'Skip', 'Close'] as const) {
  test(`a first user's installation ends with ${ending}`, async ({ app, backend, page }) => {
    await app.start({ as: 'new' });
    await app.navigate('LocationMap');
    await installHome(page, app);
    await addContact(page, 'Ola', '40000013');
    await expect.poll(app.route).toBe('ARC');
    if (ending === 'Finish') await finishSignUp(page);
    else if (ending === 'Skip') await byId(page, 'SkipButton').click();
    else for (const name of ['Close', 'Yes']) await press(page, name);
    await expect.poll(app.route).toBe('Dashboard');
    expect(await backend.requests('POST', '/gateways')).toHaveLength(ending === 'Close' ? 0 : 1);
    const signedUp = [{ body: { email: 'new@example.com' } }];
    expect(await backend.requests('POST', '/arc/membership')).toMatchObject(ending === 'Finish' ? signedUp : []);
    expect((await app.state()).arc.installation.contacts).toEqual([]);
  });
}
