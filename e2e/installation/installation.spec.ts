import type { Page } from '@playwright/test';
import { expect, holdRequests, signIn, test } from '../fixtures';
import { errorResponse, field, press, saved, snackbar } from '../helpers';
import { fillHolder, installHome, gatewayLabel as label, scan } from '../steps';

const address = { street: 'Storgata', number: '1', zipCode: '0155', city: 'Oslo', countryCode: 'NO' };

const button = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${name}$`, 'i') })
    .filter({ visible: true })
    .last();

async function drag(page: Page, by: number) {
  await page.mouse.move(150, 300);
  await page.mouse.down();
  await page.mouse.move(150, 300 + by, { steps: 2 });
  await page.mouse.up();
}

test('a technician installs a home; refused scans offer a retry', async ({ app, backend, page }) => {
  await app.start({ as: 'tech', settings: { arcEnabled: false } });
  await page.getByTestId('StartNewInstallationButton').click();
  await fillHolder(page);
  await press(page, 'Next');
  await expect(page.getByTestId('MapAddress')).toContainText('Oslo');
  await press(page, 'Next Step');
  await expect(button(page, 'Next')).toBeDisabled();
  await field(page, 'Location name').fill('Hut');
  await press(page, 'Next');
  await expect.poll(app.route).toBe('GatewayInstructions');
  await press(page, 'Next');
  for (const refused of ['no label', label.replace('AB12', '0000')]) {
    await scan(page, refused);
    await press(page, 'Retry');
  }
  await scan(page, label);
  await expect.poll(app.route).toBe('Dashboard');

  expect(await backend.requests('POST', '/gateways/validate')).toHaveLength(2);
  const { homes, invitations } = await backend.state();
  const id = (await app.state()).homes.selectedRootId ?? '';
  expect(homes[id]).toMatchObject({
    location: { name: 'Hut', address: { city: 'Oslo', latitude: '59.9127' } },
    gateway: { serialNumber: '7KQ2M9XT4LB0RV5H' },
  });
  expect(Object.values(invitations).at(-1)).toMatchObject({ locationId: id, firstName: 'Kari', phone: '40000001' });

  await app.start({ as: null });
  await signIn(page, { email: 'new@example.com' });
  await expect.poll(async () => (await app.state()).homes.rootLocations).toMatchObject([{ locationId: id }]);
  await page.getByTestId('WelcomeTileContinueButton').click();
  await page.getByLabel(await app.text('screens.settings.changePin.passwordLabel'), { exact: true }).fill('Demo-1234');
  await page.keyboard.press('Enter');
  await page.keyboard.type('2580');
  await expect(page.locator('input:focus')).toHaveValue('');
  await page.keyboard.type('2580');
  await press(page, await app.text('screens.settings.changePin.generate'));
  await expect.poll(app.route).toBe('InstallationComplete');
  await press(page, 'Dashboard');
  await expect.poll(app.route).toBe('Dashboard');
});

test('on a small phone a refused scan leaves the link to the typed entry free', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.start({ language: 'de', settings: { languages: ['en', 'de'] } });
  await app.navigate('ScanGatewayQRCode');
  await scan(page, label.replace('AB12', '0000'));
  await expect(snackbar(page)).toBeVisible();
  await page.getByText(await app.text('screens.installation.scanQR.link')).click();
  await expect.poll(app.route).toBe('GatewaySerialNumber');
});

test('an owner types the partner code and the gateway code', async ({ app, backend, page }) => {
  const patch = { partner: { hasMultiplePartners: true, arcServiceStatus: 'disabled' } } as const;
  await app.start({ os: 'android', backend: patch, phone: { positionFails: true } });
  await app.navigate('PartnerCode');
  await field(page, /3 first letters/).pressSequentially('abc');
  await expect(field(page, 'Enter partner code')).toBeFocused();
  await page.keyboard.type('0000');
  await press(page, 'Next');
  await expect(snackbar(page)).toBeVisible();
  await field(page, 'Enter partner code').click({ force: true });
  await page.keyboard.type('1234');
  await press(page, 'Next');

  await expect(page.getByText('Could not determine your location')).toBeVisible();
  await press(page, 'OK');
  await field(page, 'Location name').fill('Hut');
  await press(page, 'Next');
  await expect(page.getByText('Required')).toHaveCount(5);
  await app.navigate('AddressDetails', { address });
  await press(page, 'Next');
  await expect.poll(app.route).toBe('GatewayInstructions');
  await press(page, 'Next');
  await press(page, "Don't have a QR code or can't scan\\?");
  await field(page, /Serial number/).fill('7kq2 m9xt 4lb0 rv5h');
  await field(page, /Installation code/).fill('ab12');
  await press(page, 'Next');
  await expect.poll(app.route).toBe('Dashboard');
  expect(await backend.requests('POST', '/locations')).toMatchObject([{ body: { partnerCode: 'ABC1234' } }]);
  expect(await backend.requests('POST', '/gateways')).toMatchObject([{ body: { installationCode: 'AB12' } }]);
});

test('a resumed installation asks for the holder, and ends if the form is left', async ({ app, backend, page }) => {
  await app.start({
    as: 'tech',
    os: 'android',
    settings: { arcEnabled: false },
    backend: { homes: { villa: { gateway: null, members: { tech: { role: 'TECHNICIAN' } } } } },
  });
  await app.navigate('Dashboard');
  await app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: 'villa' });
  async function resume() {
    await page.getByTestId('WelcomeTileContinueButton').click();
    await press(page, 'Next');
    await scan(page, label);
    await expect(button(page, 'Save')).toBeDisabled();
  }
  await resume();
  await app.pressBack();
  await expect.poll(app.route).toBe('Dashboard');
  await expect(snackbar(page)).toHaveText('The installation has been canceled.');
  expect(await backend.requests('POST', '/gateways')).toEqual([]);

  await resume();
  await fillHolder(page, 'owner@example.com');
  await press(page, 'Save');
  await expect.poll(app.route).toBe('Dashboard');
  expect(await backend.requests('POST', '/gateways')).toMatchObject([{ body: { locationId: 'villa' } }]);
  expect(await backend.requests('POST', '/locations')).toEqual([]);
});

test('a refused gateway is told on the dashboard, and resumed after a reload', async ({ app, backend, page }) => {
  await app.start({ as: 'new', settings: { arcEnabled: false } });
  await app.navigate('AddressDetails', { address });
  await field(page, 'Location name').fill('Hut');
  await press(page, 'Next');
  await expect.poll(app.route).toBe('GatewayInstructions');
  await press(page, 'Next');
  await backend.stub('POST', '/gateways', errorResponse(2011));
  await scan(page, label);
  await expect.poll(app.route).toBe('Dashboard');
  await expect(snackbar(page)).toBeVisible();
  await expect.poll(async () => (await app.state()).installation.error).toBeNull();

  const offer = await app.text('screens.dashboard.widgets.welcomeTile.noGatewayDescription');
  await page.reload();
  await expect(page.getByText(offer)).toBeVisible();
  await page.getByTestId('WelcomeTileContinueButton').click();
  await press(page, 'Next');
  await scan(page, label);
  await expect.poll(app.route).toBe('Dashboard');
  expect(await backend.requests('POST', '/gateways')).toHaveLength(2);
  expect(await backend.requests('POST', '/locations')).toHaveLength(1);
});

test('the completion hands over to the alarm centre, whose Skip finishes it', async ({ app, backend, page }) => {
  await app.start();
  await page.getByTestId('Route-Settings').click();
  await page.getByTestId('addNewLocation').click();
  await installHome(page, app);
  await page.getByTestId('SkipButton').click();
  await expect.poll(app.route).toBe('Dashboard');
  await expect(page.getByTestId('appbarTitle')).toHaveText('Hut');
  expect(await backend.requests('POST', '/gateways')).toHaveLength(1);
});

test('a building: a refused number, a known organisation, then a new one', async ({ app, backend, page }) => {
  await app.start({ as: 'tech', edition: 'grovant', backend: { partner: { hasMultiplePartners: true } } });
  await page.getByTestId('StartNewInstallationButton').click();
  await press(page, 'Next');
  await expect(page.getByRole('radio', { name: 'Rental unit' })).toBeChecked();
  await page.getByRole('radio', { name: /^Other/ }).click();
  await expect(field(page, 'Location type')).toBeFocused();
  await page.keyboard.type('ab');
  await press(page, 'Next');
  await expect(page.getByText('Must be at least 3 characters long')).toBeVisible();
  await page.getByRole('radio', { name: 'Rental unit' }).click();
  await press(page, 'Next');

  const number = field(page, /organi[sz]ation number/i);
  await number.fill('12345678x');
  await expect(page.getByText('Invalid organization number')).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  await number.fill('999888777');
  await expect(field(page, /name/i)).toHaveValue('Harbour Housing');
  await expect(field(page, /name/i)).not.toBeEditable();

  await backend.stub('POST', '/organizations/check', { status: 404, body: { code: 2600 } });
  await number.fill('111222333');
  await expect(page.getByText('Organization not found')).toBeVisible();
  await field(page, /name/i).fill('Quay');
  // The known organisation's address must not go to the new one.
  await field(page, /e-?mail/i).fill('quay@example.com');
  await press(page, 'Next');
  await expect(page.getByRole('heading', { name: 'Add administrator user' })).toBeVisible();
  expect(await backend.requests('POST', '/organizations')).toMatchObject([
    { body: { organizationNumber: '111222333', name: 'Quay', email: 'quay@example.com', partnerCode: 1 } },
  ]);
  expect((await app.state()).installation).toMatchObject({ error: null, organization: { name: 'Quay' } });
});

test("a phone is added to a building's organisation", async ({ app, backend, page }) => {
  await app.start({ as: 'manager', backend: { organizations: { 'organization-demo': { phone: null } } } });
  await app.navigate('CommunityLocationDetails', { organizationId: 'organization-demo' });
  await page.getByRole('tab', { name: await app.text('screens.settings.locationDetails.ownerInfoTabTitle') }).click();
  await expect(button(page, 'Save')).toBeDisabled();
  await field(page, /phone/i).fill('40000009');
  await press(page, 'Save');
  await expect(snackbar(page)).toHaveText(saved);
  await expect(button(page, 'Save')).toBeHidden();
  expect((await backend.state()).organizations['organization-demo']).toMatchObject({ phone: '40000009' });
});

test('the address step asks or refuses, and a cancelled request leads nowhere', async ({ app, page }) => {
  await app.start();
  await app.navigate('AddressDetails', { address: { ...address, zipCode: '9990' } });
  await field(page, 'Location name').fill('Hut');
  await press(page, 'Next');
  await press(page, 'No');
  await press(page, 'Next');
  await press(page, 'Yes');
  await expect.poll(app.route).toBe('GatewayInstructions');
  await press(page, 'Back');

  await app.dispatch({ type: 'Installation/SET_ARC_SERVICE_STATUS', payload: 'enabled' });
  await press(page, 'Next');
  await expect(page.getByText(/support if you need help/)).toBeVisible();
  await press(page, 'OK');
  await field(page, 'Postal code').fill('1');
  await press(page, 'Next');
  await expect(page.getByText('Invalid postal code.')).toHaveCount(2);

  // The second has no alarm centre, which concerns nobody any more.
  for (const zipCode of ['0155', '9990']) {
    await app.navigate('AddressDetails', { address });
    const release = await holdRequests(page, `/arc/availability/NO/${zipCode}*`);
    await field(page, 'Location name').fill('Hut');
    await field(page, 'Postal code').fill(zipCode);
    await press(page, 'Next');
    await press(page, 'Close');
    await press(page, 'Yes');
    await expect.poll(app.route).toBe('Dashboard');
    release();
    await app.settle();
    expect([await app.route(), (await app.state()).installation.location]).toEqual(['Dashboard', {}]);
    await expect(snackbar(page)).toHaveCount(0);
  }
});

test('the map shows the newest look-up, and passes on the last good address', async ({ app, page }) => {
  await app.start();
  await app.navigate('LocationMap');
  const box = page.getByTestId('MapAddress');
  await expect(box).toContainText('Oslo');
  const home = await box.innerText();
  await page.evaluate(() => Object.assign(phone.facts, { lookUpDelay: 2000 }));
  await drag(page, 100);
  await page.evaluate(() => Object.assign(phone.facts, { lookUpDelay: 0 }));
  await press(page, 'My position');
  await expect(box).toHaveText(home);
  // Timers fire in order, so the slow look-up has ended after this one.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  await app.settle();
  await expect(box).toHaveText(home);

  await page.evaluate(() => Object.assign(phone.facts, { lookUpFails: true }));
  await drag(page, 100);
  await expect(box).toHaveText(/^59\.\d{6}, 10\.\d{6}$/);
  await press(page, 'Next Step');
  await expect(field(page, 'Street')).toHaveValue(home.split(' ')[0]);
});

test('outside production a technician chooses the mode', async ({ app, backend, page }) => {
  await app.start({ as: 'tech', edition: 'pelmora', backend: { partner: { arcServiceStatus: 'disabled' } } });
  await app.dispatch({ type: 'App/SET_API', payload: 'TEST' });
  await app.navigate('LocationHolderData');
  await fillHolder(page);
  await press(page, 'Next');
  await installHome(page, app);
  await page.getByRole('radio', { name: 'Certified mode' }).click();
  await press(page, 'Next');
  await press(page, 'OK');
  await expect.poll(app.route).toBe('Dashboard');
  expect(await backend.requests('POST', '/locations')).toMatchObject([{ body: { isCertifiedMode: true } }]);
});

test('a refused edit of an invitation keeps the values; a saved one goes back', async ({ app, backend, page }) => {
  const userId = 'harbour-invitation-1';
  await app.start({ as: 'fitter' });
  await app.navigate('Dashboard');
  await app.navigate('LocationHolderData', { userId, initialValues: {} });
  await fillHolder(page);
  await backend.stub('PATCH', `/invitations/${userId}`, errorResponse(2043));
  await press(page, 'Save');
  await expect(snackbar(page)).toBeVisible();
  await press(page, 'Save');
  await expect.poll(app.route).toBe('Dashboard');
  expect((await backend.state()).invitations[userId]).toMatchObject({ firstName: 'Kari' });
});
