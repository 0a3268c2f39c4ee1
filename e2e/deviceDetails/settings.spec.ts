import type { Page } from '@playwright/test';
import type { RouteName } from '#/core/navigation';
import { type App, expect, test } from '../fixtures';
import { bodies, errorResponse, pick, press, saved } from '../helpers';

const refused = errorResponse(2018);
const io = 'villa-iomodule-1';

async function openAdvanced(app: App, page: Page, route: RouteName, id: string) {
  await app.start({ os: 'android' });
  const { modelId } = (await app.state()).homes.locations.villa!.devices.find((device) => device.id === id)!;
  await app.navigate(route as 'PETMotionSensor', { id, modelId });
  await page.getByRole('tab', { name: 'Advanced' }).click();
}
const save = (page: Page) => page.getByTestId('SaveButton').last();

test('of a motion sensor save that partly fails, only the failed part is sent again', async ({
  app,
  page,
  backend,
}) => {
  const id = 'villa-motion-4';
  await openAdvanced(app, page, 'PETMotionSensor', id);
  await pick(page, await app.text('screens.deviceDetails.reactions.nightArm'), 'Follower');
  await page.getByRole('switch').first().click();
  await backend.stub('PATCH', `/devices/${id}/alarm-reaction`, refused);
  await save(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByText(saved)).toBeHidden();

  await save(page).click();
  await expect(page.getByText(saved)).toBeVisible();
  await expect(save(page)).toBeDisabled();
  expect(await backend.requests('POST', `/devices/${id}/action`)).toHaveLength(1);
  expect((await backend.requests('PATCH', `/devices/${id}/alarm-reaction`))[1].body).toEqual({
    alarmReactionAway: 'NORMAL',
    alarmReactionNight: 'FOLLOWER',
    alarmReactionStay: 'NORMAL',
  });
});

test('a refused command puts its control back', async ({ app, page, backend }) => {
  const plug = 'villa-smartplug-1';
  await openAdvanced(app, page, 'DovralSettings', 'villa-dovral-1');
  const row = page.getByRole('button', { name: await app.text('screens.dovralSettings.timerLabel') });
  await backend.stub('POST', '/devices/*', { ...refused, times: 3 });
  await row.click();
  await page.getByRole('button', { name: /^12/ }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(row).toContainText('6');

  const changes = [{ feature: 'smartplug', stateName: 'autooff', value: 90 }];
  const features = { smartplug: { states: { autooff: { value: 90 } } } };
  await backend.patchState({ homes: { villa: { devices: { [plug]: { features } } } } });
  await backend.emit('device-state-changed', { rootLocationId: 'villa', deviceId: plug, changes });
  for (const [route, id, checked] of [
    ['ElkoThermostatSettings', 'villa-thermostat-1', false],
    ['AutomationSettings', plug, true],
  ] as const) {
    await app.navigate('Dashboard');
    await app.navigate(route, { id, modelId: '' });
    await page.getByRole('tab', { name: 'Advanced' }).click();
    await page.getByRole('switch').first().click();
    await expect(page.getByRole('alert')).toBeVisible();
    await expect(page.getByRole('switch').first()).toBeChecked({ checked });
  }
  await expect(page.getByText('1h 30m')).toBeVisible();
});

test('an auto-off timer that the plug has not reported yet is cancelled', async ({ app, page, backend }) => {
  const plug = 'villa-smartplug-1';
  await openAdvanced(app, page, 'AutomationSettings', plug);
  await backend.stub('POST', `/devices/${plug}/action`, { quiet: true, times: 2 });
  const active = page.getByRole('switch').first();
  await active.click();
  await page.getByRole('button', { name: await app.text('deviceAutoOffTimer.setAutoOff') }).click();
  const hours = page.getByRole('spinbutton', { name: 'hours' });
  await hours.hover();
  await page.mouse.wheel(0, 43);
  await expect(hours).toHaveAttribute('aria-valuetext', '01');
  await press(page, 'Confirm');
  const sent = async () =>
    (await bodies(backend, 'POST', `/devices/${plug}/action`)).map((body) => (body as { params: object }).params);
  await expect.poll(sent).toEqual([{ value: 60 }]);
  await active.click();
  await expect.poll(sent).toEqual([{ value: 60 }, { value: 0 }]);
  await expect(active).not.toBeChecked();
});

test('an input keeps its edits when the name is refused, and never changes zone and polarity at once', async ({
  app,
  page,
  backend,
}) => {
  await openAdvanced(app, page, 'IOModuleSettings', io);
  await page.getByRole('button', { name: 'Input 4' }).click();
  await page.getByRole('textbox').fill('Gate');
  await pick(page, 'Alarm zone', await app.text('ioModule.alarmZone.fireSensor'));
  await expect(page.getByRole('switch')).toBeDisabled();
  await backend.stub('PATCH', `/devices/${io}`, refused);
  await save(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByText(saved)).toBeHidden();
  expect((await backend.requests('PATCH', `/devices/${io}/input-actions/input4`))[0].body).toEqual({
    controloutput1: false,
    controloutput2: false,
    iasactivation: 'FireSensor',
  });

  await save(page).click();
  await expect(page.getByText(saved)).toBeVisible();
  await app.pressBack();
  await expect(page.getByRole('button', { name: 'Input 4' })).toContainText('Gate');
  await expect(page.getByTestId('AlarmZoneBell')).toBeVisible();
});

test('an output saves the pulse length that was set meanwhile, with its other edits', async ({
  app,
  page,
  backend,
}) => {
  const texts = 'screens.ioModule.advancedSettings';
  await app.start({
    os: 'android',
    backend: { homes: { villa: { devices: { [io]: { settings: { iomodule: { inputName1: 'Gate' } } } } } } },
  });
  await app.navigate('OutputDefinition', { id: io, output: 2 });
  await page.getByRole('textbox').fill('Garage');
  await page.getByRole('switch').click();
  await page.getByRole('button', { name: await app.text(`${texts}.outputDefinition.setONTime`) }).click();
  const unit = await app.text(`${texts}.onTimeSettings.unitSelectFieldLabel`);
  const setThreeSeconds = async () => {
    await pick(page, unit, await app.text(`${texts}.onTimeSettings.seconds`));
    await pick(page, await app.text(`${texts}.onTimeSettings.amountSelectFieldLabel`), '3');
  };
  await setThreeSeconds();
  await save(page).click();
  await expect(page.getByText(saved)).toBeVisible();
  // Another unit empties the amount, which must not be saved as "no pulse".
  await pick(page, unit, await app.text(`${texts}.onTimeSettings.minutes`));
  await expect(save(page)).toBeDisabled();
  await setThreeSeconds();
  await app.pressBack();
  await expect.poll(app.route).toBe('OutputDefinition');

  await save(page).click();
  await expect
    .poll(async () => (await backend.state()).homes.villa.devices[io].settings.iomodule)
    .toMatchObject({ inputName1: 'Gate', outputName2: 'Garage', outputButtonType2: 'onoff', outputReversal2: false });
  await expect(save(page)).toBeDisabled();
  await expect
    .poll(async () => (await backend.requests('PATCH', `/devices/${io}/output-actions/output2`))[0]?.body)
    .toEqual({ confontime: 30 });
});
