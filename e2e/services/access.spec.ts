import type { Page } from '@playwright/test';
import { type App, expect, holdRequests, test } from '../fixtures';
import { answer, errorResponse, lastBody } from '../helpers';

const POINTS = '/ams/access-points';
const refusal = errorResponse(2018);
const notFound = /No organization profile found/;

function controls(page: Page, app: App) {
  const button = (name: string) =>
    page
      .getByRole('button', { name: new RegExp(`^${name}`, 'i') })
      .filter({ visible: true })
      .last();
  const text = (content: string | RegExp) => page.getByText(content).filter({ visible: true }).last();
  const field = (name: string | RegExp) => page.getByRole('textbox', { name }).last();
  const press = (name: string) => button(name).click();
  const at = (route: string) => expect.poll(app.route).toBe(route);
  async function submitDialog(value: string) {
    await page.getByRole('dialog').getByRole('textbox').fill(value);
    await press('Submit');
  }
  return {
    button,
    text,
    field,
    press,
    at,
    submitDialog,
    answer: (name: string) => answer(page, name),
    async enterId(externalId: string) {
      await press('External ID');
      await submitDialog(externalId);
    },
    async chooseLock(row: string, home = 'villa') {
      await press(row);
      await page.getByTestId(`AmsDevice-${home}-grovantcode-1`).click();
    },
    async openCabinPartners() {
      await app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: 'cabin' });
      await expect.poll(async () => (await app.state()).homes.locations.cabin?.location?.id).toBe('cabin');
      await app.settle();
      await app.navigate('AMSPartnerSelection');
    },
  };
}

test('two codes find the profile, which the first access point is created in', async ({ app, backend, page }) => {
  const { button, text, field, press, at, chooseLock, openCabinPartners } = controls(page, app);
  await app.start({ edition: 'grovant' });
  await backend.stub('GET', '/organizations/*', refusal);
  await openCabinPartners();
  await expect(page.getByTestId('FullScreenSnackbar')).toBeVisible();
  await expect(field(/3 first letters/)).toBeFocused();
  await page.keyboard.type('dem');
  await expect(button('Confirm')).toBeDisabled();
  await expect(field(/4 digit/)).toBeFocused();
  await page.keyboard.type('9999');
  await press('Confirm');
  await expect(text(notFound)).toBeVisible();
  // The cells cover the input and take the tap.
  await field(/4 digit/).click({ force: true });
  await page.keyboard.type('1234');
  await press('Confirm');
  await at('ConfirmPartner');
  await press('Cancel');
  await at('ChoosePartner');
  await press('Confirm');
  await press('OK');
  await at('AMSOverview');
  await expect(text('Demo Keys')).toBeVisible();

  await chooseLock('Add new access point', 'cabin');
  await press('Save');
  await expect(text('Required')).toBeInViewport();
  await field('Access point description').fill('Under the porch');
  await press('Address');
  await field('Street number').fill('14');
  await press('Submit');
  await press('GPS coordinates');
  await page.getByTestId('UserPositionButton').click();
  await press('Submit');
  await backend.stub('POST', POINTS, refusal);
  await press('Save');
  await expect(page.getByTestId('FullScreenSnackbar').filter({ visible: true })).toBeVisible();
  await press('Save');
  await at('AMSOverview');
  expect(await lastBody(backend, 'POST', POINTS)).toMatchObject({
    amsId: 'ems-profile-organization-cabin',
    emsName: 'Demo Keys',
    commonDoor: false,
    description: 'Under the porch',
    address: { number: '14', latitude: '59.9127', longitude: '10.7461' },
  });
  await expect(text('No floor | No room')).toBeVisible();
});

test("a small organisation's profile is created, but never for a code or after leaving", async ({
  app,
  backend,
  page,
}) => {
  const { button, text, field, press, at, openCabinPartners } = controls(page, app);
  const profiles = '/ams/organization/profile';
  const chooseSmall = () => page.getByRole('radio', { name: /No transfer/ }).click();
  await app.start({ edition: 'olsvane', os: 'android' });
  await openCabinPartners();
  await field(/Enter code/).fill('XYZ');
  await press('Confirm');
  await expect(text(notFound)).toBeVisible();
  expect(await backend.requests('POST', profiles)).toEqual([]);

  await chooseSmall();
  await backend.stub('POST', profiles, { status: 200, body: {} });
  await press('Confirm');
  await expect(text(/Something went wrong/)).toBeVisible();
  await press('Confirm');
  await at('ConfirmPartner');
  await expect(text('Mountain Cabins')).toBeVisible();
  await press('Cancel');

  await backend.stub('GET', '/ams/organization', errorResponse(2901));
  const release = await holdRequests(page, profiles);
  const sent = page.waitForRequest(`**${profiles}`);
  await press('Confirm');
  await sent;
  await expect(button('Confirm')).toBeDisabled();
  await press('Back');
  await expect(button('Confirm')).toBeHidden();
  const response = page.waitForResponse(`**${profiles}`);
  release();
  await response;
  await app.settle();
  expect(await app.route()).not.toMatch(/Partner/);
});

test('every outcome of the external id check keeps what was typed', async ({ app, backend, page }) => {
  const { button, text, field, press, at, answer, enterId, submitDialog, chooseLock } = controls(page, app);
  const description = field('Access point description');
  // The bound access point belongs to another profile, so the home's list lacks it.
  const accessPoints = { 'villa-point-3': { amsOrganizationProfileId: 'other' } };
  await app.start({ edition: 'olsvane', backend: { homes: { villa: { accessPoints } } } });
  await app.navigate('AMSOverview');
  await chooseLock('Add new access point');
  await description.fill('Typed');

  await backend.stub('POST', `${POINTS}/check`, refusal);
  await enterId('E-1');
  await expect(page.getByTestId('FullScreenSnackbar').filter({ visible: true })).toBeVisible();

  await enterId('E-1003');
  await press('View device');
  await expect(text('Device details - AMS')).toBeVisible();
  await description.fill('Edited');
  await press('Back');
  await answer('Yes');
  await expect(text('Invalid value.')).toBeVisible();
  await expect(button('Save')).toBeDisabled();

  await enterId('E-1001');
  await press('Change External ID');
  await expect(page.getByTestId('ExternalIdInput')).toHaveValue('');
  await submitDialog('E-1001');
  await press('Add device$');
  await expect(description).toHaveValue('From the street');
  await enterId('unknown');
  await expect(description).toHaveValue('Typed');

  await enterId('E-1002');
  await press('Add device$');
  await press('Save');
  await at('AMSOverview');
  await expect(button('Gate to the garden')).toBeVisible();
  expect(await backend.requests('POST', POINTS)).toEqual([]);
});

test('an access point is edited, loses its device and gets another', async ({ app, backend, page }) => {
  const { button, text, press, at, answer, submitDialog, chooseLock } = controls(page, app);
  const replace = 'Add device to existing';
  const accessPoints = { 'villa-point-1': null, 'villa-point-2': null };
  await app.start({ edition: 'olsvane', os: 'android', backend: { homes: { villa: { accessPoints } } } });
  await app.navigate('AMSOverview');
  await expect(button('Workshop')).toBeVisible();
  await backend.stub('GET', POINTS, refusal);
  await press(replace);
  await expect(page.getByTestId('FullScreenSnackbar')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await press(replace);
  await expect(text('No available Access Points')).toBeVisible();
  await press('OK');

  await press('Workshop');
  await page.getByRole('switch', { name: 'Common door' }).click();
  await answer('Cancel');
  await expect(button('Save')).toBeDisabled();
  await press('Device name');
  await submitDialog('Shed 🔑');
  await expect(text(await app.text('validations.invalidSymbol'))).toBeVisible();
  await submitDialog('Shed');
  await press('Floor');
  await page.getByRole('dialog').getByText('No floor').click();
  await press('Save');
  await at('AMSOverview');
  expect(await lastBody(backend, 'PUT', `${POINTS}/villa-point-3`)).toMatchObject({
    name: 'Shed',
    address: { floor: '' },
  });

  await press('Shed');
  await press('Remove device');
  await answer('Remove');
  await at('AMSOverview');
  await expect(button('Shed')).toBeHidden();
  await chooseLock(replace);
  await press('Shed');
  await press('Save');
  await at('AMSOverview');
  await expect(button('Shed')).toBeVisible();
});

for (const [os, positionAllowed, coordinates, result] of [
  ['android', true, { latitude: 60, longitude: 5 }, '60, 5'],
  ['android', true, {}, '59.9127, 10.7461'],
  ['android', false, {}, ''],
  ['ios', false, {}, ''],
] as const)
  test(`the map on ${os}, permission ${positionAllowed}, hands back "${result}"`, async ({ app, page }) => {
    const { button, press, chooseLock } = controls(page, app);
    const address = { latitude: '', longitude: '', ...coordinates };
    const backend = { homes: { villa: { location: { address } } } };
    await app.start({ edition: 'grovant', os, phone: { positionAllowed }, backend });
    await app.navigate('AMSOverview');
    await chooseLock('Add new access point');
    await press('GPS coordinates');
    await expect(page.getByTestId('MapLayerButton')).toBeVisible();
    await expect(page.getByTestId('map')).toBeVisible({ visible: positionAllowed });
    await expect(page.getByText('(9034)')).toBeVisible({ visible: os === 'ios' });
    await press('Submit');
    await expect(button('GPS coordinates')).toContainText(result);
    if (!result) await expect(button('GPS coordinates')).not.toContainText(/\d/);
  });
