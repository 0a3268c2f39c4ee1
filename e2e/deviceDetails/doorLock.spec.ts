import { expect, holdRequests, test } from '../fixtures';
import { button, errorResponse, snackbar } from '../helpers';

const yale = { id: 'villa-yaledoorman-1', rootLocationId: 'villa' };
const fingerLock = { ...yale, id: 'villa-grovantfinger-1' };
const texts = 'screens.deviceDetails.doorLock.accessManagement';

test('unlocks with a door code, after a dismissal and a wrong code', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('DoorLock', { id: yale.id });
  const code = page.getByRole('dialog').locator('input');
  const unlock = page.getByRole('switch', { name: 'Unlocked' });
  await unlock.click();
  await code.fill('11');
  await button(page, 'Cancel').click();
  await expect(code).toBeHidden();

  await unlock.click();
  await expect(code).toHaveValue('');
  await code.fill('999999');
  await expect(snackbar(page)).toBeVisible();
  await expect(code).toBeHidden();

  await unlock.click();
  await code.fill('111111');
  await expect(unlock).toBeChecked();
  expect(await backend.requests('POST', `/devices/${yale.id}/lock`)).toHaveLength(2);
  // The events load once on opening, and again after the lock's report.
  await expect.poll(() => backend.requests('GET', `/devices/${yale.id}/event-history`)).toHaveLength(2);
  await page.evaluate(() => phone.background());
  await page.evaluate(() => phone.foreground());
  await expect.poll(() => backend.requests('GET', `/devices/${yale.id}/event-history`)).toHaveLength(3);
});

test('the password opens access management, where a door code is created', async ({ app, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('DoorLock', { id: yale.id });
  await button(page, 'Access management').click();
  await page.getByRole('dialog').locator('input').fill('Demo-1234');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /Anna Nordmann/ }).click();
  await button(page, await app.text(`${texts}.createDoorCode`)).click();

  async function save(code: string, confirmation: string) {
    await page.getByLabel(await app.text(`${texts}.doorCodeLabel`), { exact: true }).fill(code);
    await page.getByLabel(await app.text(`${texts}.confirmDoorCodeLabel`), { exact: true }).fill(confirmation);
    await button(page, 'Save').click();
  }
  await save('111111', '111112');
  await expect(page.getByText(await app.text('validations.doorCodesDontMatch'))).toBeVisible();
  await save('111111', '111111');
  await expect(snackbar(page)).toBeVisible();
  expect(await app.route()).toBe('CreateDoorCode');

  await save('123456', '123456');
  await expect(page.getByText(await app.text(`${texts}.doorCodeCreated`))).toBeVisible();
  expect(await app.route()).toBe('ManageUserAccess');
  await expect(button(page, await app.text(`${texts}.editDoorCode`))).toBeVisible();
});

test("an enrolment is done only by this user's new access, and gives up after 30 s", async ({ app, backend, page }) => {
  await page.clock.install();
  await app.start();
  await app.navigate('ManageUserAccess', { ...fingerLock, userId: 'anna' });
  const dialog = page.getByRole('dialog');
  await backend.stub('POST', `/devices/${fingerLock.id}/access/scan-tag`, { status: 200, body: {} });
  await button(page, await app.text(`${texts}.createKeyTag`)).click();
  await button(page, 'Continue').click();
  await backend.emit('doorlock-access-created', { deviceId: fingerLock.id, userId: 'user', type: 'tag' });
  await expect(dialog).toContainText('Scanning...');
  const release = await holdRequests(page, `/devices/${fingerLock.id}/access`);
  await page.clock.fastForward(30_000);
  await expect(snackbar(page)).toContainText('No key tag has been found.');
  release();

  await button(page, await app.text(`${texts}.createFingerprint`)).click();
  await button(page, 'Continue').click();
  await button(page, await app.text('ok')).click();
  await expect(button(page, await app.text(`${texts}.deleteFingerprint`))).toBeVisible();

  // The phone may sleep while its owner holds the tag to the lock, and so miss the event.
  await backend.stub('POST', `/devices/${fingerLock.id}/access/scan-tag`, { status: 200, body: {} });
  await button(page, await app.text(`${texts}.createKeyTag`)).click();
  await button(page, 'Continue').click();
  await expect(dialog).toContainText('Scanning...');
  const tag = { deviceId: fingerLock.id, userId: 'anna', type: 'tag', partOfAlarmSystem: false };
  await backend.patchState({ homes: { villa: { accesses: { tag } } } });
  await page.clock.fastForward(30_000);
  await button(page, await app.text('ok')).click();
  await expect(button(page, await app.text(`${texts}.deleteKeyTag`))).toBeVisible();
});

test('a master code stays, and an unconfirmed "access disarms" falls back', async ({ app, backend, page }) => {
  await app.start({ settings: { gatewayResponseTimeout: 1500 } });
  await app.navigate('ManageUserAccess', { ...yale, id: 'villa-idlock-1', userId: 'owner' });
  await button(page, await app.text(`${texts}.deleteDoorCode`)).click();
  await button(page, 'Delete').click();
  await expect(page.getByText(await app.text('cannotDeleteMasterCodeAlertTitle'), { exact: true })).toBeVisible();
  await button(page, 'OK').click();
  await expect(snackbar(page)).toBeHidden();

  await backend.stub('PATCH', '/devices/villa-idlock-1/access', { quiet: true });
  await page.getByRole('switch').click();
  await expect(snackbar(page)).toContainText(await app.text('errors.gatewayNoResponse'));
  await expect(page.getByRole('switch')).toBeChecked();
});

test('a refused setting falls back; the hinge direction is saved once confirmed', async ({ app, backend, page }) => {
  const id = 'villa-idlock-1';
  await app.start();
  await app.navigate('DoorLockSettings', ({ homes }) => ({
    id,
    modelId: homes.locations.villa!.devices.find((device) => device.id === id)!.modelId,
  }));
  await app.navigate('Advanced');
  await backend.stub('PATCH', `/devices/${id}/settings`, errorResponse(2018));
  const relock = page.getByRole('switch', {
    name: await app.text('screens.deviceDetails.doorLock.settings.relockOptionLabel'),
    exact: true,
  });
  await relock.click();
  await expect(snackbar(page)).toBeVisible();
  await expect(relock).toBeChecked();

  await page.getByRole('button', { name: /Hinge/i }).click();
  await page.getByRole('radio', { name: /Left/i }).click();
  await backend.stub('PATCH', `/devices/${id}/settings`, { quiet: true });
  await button(page, 'Save').click();
  await app.settle();
  const saved = page.getByText(await app.text('savedChangesMessage'));
  await expect(saved).toBeHidden();
  const report = (value: boolean) =>
    backend.emit('doorlock-settings-changed', { locationId: 'villa', deviceId: id, settingName: 'hingemode', value });
  await report(false);
  await app.settle();
  await expect(saved).toBeHidden();
  await report(true);
  await expect(saved).toBeVisible();
});

test('an invitation to an app user without an e-mail address says what is missing', async ({ app, backend, page }) => {
  await app.start({ backend: { users: { anna: { email: '' } } } });
  await app.navigate('CreateDoorCode', { ...yale, userId: 'anna' });
  for (const label of ['doorCodeLabel', 'confirmDoorCodeLabel'] as const)
    await page.getByLabel(await app.text(`${texts}.${label}`), { exact: true }).fill('123456');
  await page.getByRole('checkbox').click();
  await button(page, 'Save').click();
  await expect(page.getByText(await app.text('validations.guestUserInvitationEmailRequired'))).toBeVisible();
  await page.getByRole('checkbox').click();
  await button(page, 'Save').click();
  await expect.poll(() => backend.requests('POST', `/devices/${yale.id}/access`)).toHaveLength(1);
});

test("the guests' tab reads the accesses again, and calls no unread list empty", async ({ app, backend, page }) => {
  await app.start();
  await backend.stub('GET', `/devices/${yale.id}/access`, { ...errorResponse(2018), times: 2 });
  await app.navigate('DoorLockAccessManagementNavigator', yale);
  await expect(snackbar(page)).toBeVisible();
  await page.getByRole('tab', { name: /Guests/i }).click();
  await expect.poll(() => backend.requests('GET', `/devices/${yale.id}/access`)).toHaveLength(2);
  await app.settle();
  await expect(page.getByText(/No guest users added yet/)).toBeHidden();
  await page.getByRole('tab', { name: /Users/i }).first().click();
  await page.getByRole('tab', { name: /Guests/i }).click();
  await expect(page.getByRole('button', { name: /Kari/ })).toBeVisible();
});

test("a failure on the guests' tab shows above the add button", async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('DoorLockAccessManagementNavigator', yale);
  await expect(page.getByRole('button', { name: /Anna Nordmann/ })).toBeVisible();
  await backend.stub('GET', '/guest-users', { status: 500, body: {} });
  await page.getByRole('tab', { name: /Guests/i }).click();
  const message = (await snackbar(page).boundingBox())!;
  const add = button(page, await app.text('screens.settings.guestUserDetails.addUserHeaderTitle'));
  expect(message.y + message.height).toBeLessThan((await add.boundingBox())!.y);
});

test('a command that the phone has slept through is not sent, and its user is told', async ({ app, backend, page }) => {
  await page.clock.install();
  await app.start({ os: 'android' });
  // The screen's reads fail in the same moment, with the same code.
  await backend.expireTokens();
  await backend.stub('POST', '/oauth/v2/refresh-token', { hang: true });
  await app.navigate('DoorLock', { id: yale.id });
  const sent = () => backend.requests('POST', `/devices/${yale.id}/lock`);
  await page.getByRole('switch', { name: 'Locked', exact: true }).click();
  await expect.poll(sent).toHaveLength(1);
  await page.evaluate(() => phone.background());
  await page.clock.fastForward('05:00:00');
  await page.evaluate(() => phone.foreground());
  await expect(snackbar(page)).toContainText(await app.text('errors.noInternetConnection'));
  await app.settle();
  expect((await sent()).map(({ status }) => status)).toEqual([401]);
});

test('a double tap on a lock in the list opens its screen, but not the door', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('Devices');
  const row = page.getByRole('button', { name: 'Front door' }).first();
  await row.scrollIntoViewIfNeeded();
  // The second tap, at the moment the button appears under the finger.
  const secondTap = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const observer = new MutationObserver(() => {
          const unlock = document.querySelector('[role=switch][aria-label=Unlocked]')?.getBoundingClientRect();
          if (!unlock?.width) return;
          observer.disconnect();
          const touched = document.elementFromPoint(unlock.x + unlock.width / 2, unlock.y + unlock.height / 2);
          (touched as HTMLElement).click();
          resolve();
        });
        observer.observe(document.body, { childList: true, subtree: true, attributes: true });
      }),
  );
  await row.click();
  await secondTap;
  await app.settle();
  const path = '/devices/villa-danalock-1/lock';
  expect(await backend.requests('POST', path)).toEqual([]);
  await page.getByRole('switch', { name: 'Unlocked' }).click();
  await expect.poll(() => backend.requests('POST', path)).toHaveLength(1);
});
