import { expect, holdRequests, test } from '../fixtures';
import { bodies, snackbar } from '../helpers';
import { alarmState, tile, turnTo } from './helpers';

const refusal = { status: 500 };

test('a switch moves only when its command is accepted, and never opens the details', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  const plug = tile(page, 'villa-smartplug-1');
  const [off, on] = [plug.getByRole('radio', { name: /^Off:/ }), plug.getByRole('radio', { name: /^On:/ })];
  await off.click();
  await backend.stub('POST', '/devices/villa-smartplug-1/action', refusal);
  const release = await holdRequests(page, '/devices/villa-smartplug-1/action');
  await on.click();
  await expect(plug.getByRole('progressbar')).toBeVisible();
  await expect(off).toBeChecked();
  release();
  await expect(snackbar(page)).toBeVisible();
  await expect(plug.getByRole('progressbar')).toBeHidden();
  await expect(off).toBeChecked();
  await on.click();
  await expect(on).toBeChecked();
  expect(await bodies(backend, 'POST', '/devices/villa-smartplug-1/action')).toHaveLength(2);
  expect(await app.route()).toBe('Dashboard');
  await plug.getByText('Coffee machine').click();
  await expect.poll(app.route).toBe('SmartPlug');
});

for (const [name, index, method, path, testId, control] of [
  ['scene', 0, 'POST', '/device-groups/*', 'widgetScene-villa-scene-1', 'Evening'],
  ['group', 1, 'POST', '/device-groups/*', 'widgetGroup-villa-group-1', 'On: Lights in the living room'],
  ['heating rule', 1, 'PATCH', '/rule-engine/*', 'widgetTemperatureRule-villa-rule-6', null],
  ['care service', 4, 'PATCH', '/aubrel/rules', 'widgetAubrel', 'Deactivate'],
] as const) {
  test(`a refused command of a ${name} is reported and leaves the tile as it was`, async ({ app, backend, page }) => {
    await app.start({ edition: 'ketorin' });
    await backend.stub(method, path, refusal);
    await turnTo(page, index);
    const widget = page.getByTestId(testId);
    const before = await widget.textContent();
    await (control ? widget.getByRole('button', { name: control, exact: true }) : widget.getByRole('switch')).click();
    if (control === 'Deactivate') await page.locator('dialog').getByRole('button', { name: control }).click();
    await expect(snackbar(page)).toBeVisible();
    await expect(widget).toHaveText(before ?? '');
    expect(await app.route()).toBe('Dashboard');
  });
}

test('a tile that fails leaves its place empty until its data changes', async ({ app, backend, page }) => {
  await app.start();
  const rename = (name: unknown) =>
    app.dispatch({
      type: 'Home/Device/SET_DEVICE_NAME',
      payload: { rootLocationId: 'villa', id: 'villa-smartplug-1', manualName: true, name },
    });
  // React cannot render an object.
  await rename({});
  await expect(tile(page, 'villa-smartplug-1')).toHaveCount(0);
  await expect(alarmState(page)).toBeVisible();
  await expect.poll(() => backend.requests('POST', '/uierrors')).toHaveLength(1);
  expect(app.errors.splice(0)).not.toEqual([]);
  await rename('Kettle');
  await expect(tile(page, 'villa-smartplug-1')).toContainText('Kettle');
});

test('a lock follows its report, and a dismissed door code leaves its tile idle', async ({ app, page }) => {
  const locks = ['villa-danalock-1', 'villa-yaledoorman-1'];
  const villa = locks.map((id) => ({ id, type: 0, page: 0, visible: true }));
  await app.start({ os: 'android', backend: { users: { owner: { dashboard: { villa } } } } });
  await page.getByTestId(`DoorLockOffValue-${locks[1]}`).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await app.pressBack();
  const release = await holdRequests(page, `/devices/${locks[0]}/lock`);
  await page.getByTestId(`DoorLockOffValue-${locks[0]}`).click();
  await expect(tile(page, locks[0]).getByRole('progressbar')).toBeVisible();
  await expect(tile(page, locks[1]).getByRole('progressbar')).toBeHidden();
  release();
  await expect(page.getByTestId(`DoorLockStatus-${locks[0]}`)).toHaveText('Unlocked');
  await expect(tile(page, locks[0]).getByRole('progressbar')).toBeHidden();
});

test("the keychain's doors send their commands and report a refusal", async ({ app, backend, page }) => {
  await app.start({ as: 'resident', edition: 'olsvane' });
  await app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: null });
  await page.getByRole('button', { name: 'Unlock: Parcel box' }).dblclick();
  const sent = async () => (await backend.requests()).filter(({ path }) => path.includes('building-lock-2'));
  await expect.poll(sent).toMatchObject([{ body: { accessPointId: 'building-point-2', lock: false } }]);

  await backend.stub('POST', '/devices/*', refusal);
  await page.getByTestId('widgetIoModule-apartment-iomodule-1').getByRole('radio', { name: 'On' }).click();
  await expect(snackbar(page)).toBeVisible();
});
