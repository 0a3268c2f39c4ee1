import type { Page } from '@playwright/test';
import { turnTo } from '../dashboard/helpers';
import { expect, holdRequests, test } from '../fixtures';
import { answer, bodies, errorResponse, field, lastBody, pick, snackbar, turnWheel } from '../helpers';
import { button, headerIcon } from './helpers';

const RULES = '/rule-engine/rules';
const pickDay = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();

test('an alarm rule is created after an error response, switched off, found in the calendar and deleted', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await page.getByTestId('Route-Automation').click();
  await button(page, 'Predefined rules').click();
  await button(page, 'Time control alarm on').click();
  await field(page, 'Rule name').fill('Weekend');
  await expect(button(page, 'Save')).toBeDisabled();
  await pickDay(page, 'Saturday');
  await pickDay(page, 'Monday');
  await page.getByRole('radio', { name: 'NIGHT' }).click();
  await headerIcon(page).click();
  await answer(page, 'No', 'Cancel Adding Rule');

  await backend.stub('POST', RULES, errorResponse(2067));
  await button(page, 'Save').click();
  await expect(snackbar(page)).toBeVisible();
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Rules');
  expect(await lastBody(backend, 'POST', RULES)).toMatchObject({
    name: 'Weekend',
    alarmMode: 'ARMED_NIGHT',
    rules: [{ conditions: [{ days: [5, 0] }], triggers: [{ hour: 18, minutes: 0 }] }],
  });

  await page.getByRole('switch', { name: 'Weekend' }).click();
  await expect(page.getByRole('switch', { name: 'Weekend' })).not.toBeChecked();
  await button(page, 'Calendar view').click();
  await button(page, /Weekend/).click();
  await field(page, 'Rule name').fill('Changed');
  await button(page, 'Delete').click();
  await answer(page, 'Delete', 'the Changed rule');
  await expect.poll(app.route).toBe('RulesCalendar');
  await app.settle();
  expect(await app.route()).toBe('RulesCalendar');
  await expect(button(page, /Weekend/)).toBeHidden();
});

test('the door-lock wizard keeps its values between steps, and an unlock rule turns auto-lock off', async ({
  app,
  backend,
  page,
}) => {
  await app.start({
    os: 'android',
    backend: { homes: { villa: { devices: { 'villa-grovantfinger-1': { name: 'Cellar', manualName: true } } } } },
  });
  await app.navigate('RulesDoorLockSelect');
  await answer(page, 'OK', 'Warning');
  await page.getByRole('radio', { name: 'Cellar' }).click();
  await button(page, 'Next').click();
  await pickDay(page, 'Friday');
  await pick(page, /^Action/, 'UNLOCK');
  await app.pressBack();
  await answer(page, 'No', await app.text('unsavedChangesAlert.title'));
  await button(page, 'Next').click();
  await expect(page.getByText('You have decided to UNLOCK "Cellar"')).toBeVisible();
  await app.pressBack();
  await expect(page.getByRole('checkbox', { name: 'Friday' })).toBeChecked();
  await button(page, 'Next').click();
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Rules');
  expect(await lastBody(backend, 'POST', RULES)).toMatchObject({
    name: 'Time control door lock',
    rules: [{ actions: [{ deviceId: 'villa-grovantfinger-1', value: false, doorlockSettings: { autolock: false } }] }],
  });
});

for (const [why, start] of [
  ['not in the edition', { settings: { automationEnabled: false } }],
  ['closed to a user without an alarm PIN', { as: 'anna' }],
] as const)
  test(`with the Automation tab ${why}, a rule begun in a lock's settings returns there`, async ({ app, page }) => {
    await app.start(start);
    await app.navigate('DoorLockSettings', ({ homes }) => {
      const { id, modelId } = homes.locations.villa!.devices.find((device) => device.id === 'villa-idlock-1')!;
      return { id, modelId };
    });
    await page.getByRole('tab', { name: 'Advanced' }).click();
    await button(page, 'Add door lock rule').click();
    await answer(page, 'OK', 'Warning');
    await field(page, 'Rule name').fill('Bedtime');
    await pickDay(page, 'Sunday');
    await button(page, 'Save').click();
    await expect(button(page, 'Bedtime')).toBeVisible();
  });

test('a device rule sets several outlets, and its changed form asks before it is left', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ os: 'android' });
  await app.navigate('RulesDeviceSelect');
  const outlet = (number: number, name: string) =>
    page
      .getByTestId(new RegExp(`^RuleDevice-.*-outlet${number}`))
      .first()
      .getByRole('radio', { name: new RegExp(`^${name}:`) });
  await outlet(1, 'ON').click();
  await outlet(1, 'ON').click();
  await expect(button(page, 'Next')).toBeDisabled();
  await outlet(5, 'OFF').click();
  await outlet(2, 'ON').click();
  await button(page, 'Next').click();
  await pickDay(page, 'Monday');
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Rules');
  expect(await lastBody(backend, 'POST', RULES)).toMatchObject({
    rules: [
      {
        actions: [
          { feature: 'outlet2', value: true },
          { feature: 'outlet5', value: false },
        ],
      },
    ],
  });

  await button(page, 'Time control ON and OFF devices').click();
  await expect(outlet(5, 'OFF')).toBeChecked();
  await field(page, 'Rule name').pressSequentially('New ');
  await expect(field(page, 'Rule name')).toHaveValue(/New /);
  await app.pressBack();
  await answer(page, 'Yes', await app.text('unsavedChangesAlert.title'));
  await expect.poll(app.route).toBe('Rules');
});

test('an IO-module rule gets a pulse, which an edit to unlock turns off', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await app.navigate('RulesIOModuleSelect');
  await answer(page, 'OK', 'Warning');
  await page.getByRole('radio').first().click();
  await button(page, 'Next').click();
  await field(page, 'Rule name').fill('Gate');
  await pickDay(page, 'Monday');
  await button(page, 'Next').click();
  await page.getByRole('switch', { name: 'Configure on pulse' }).click();
  await pick(page, /^Set ON Time/, '9 seconds');
  await button(page, 'Save').click();

  await button(page, 'Gate').click();
  await expect(page.getByRole('switch', { name: 'Configure on pulse' })).toBeChecked();
  await pick(page, /^IO Module action/, 'UNLOCK');
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Rules');
  expect(await lastBody(backend, 'PATCH')).toMatchObject({
    rules: [{ actions: [{ value: true, ioModuleSettings: { autolockOnTimeEnabled: false, autolockOnTimeValue: 9 } }] }],
  });
});

test('a temperature rule is created, and keeps its changes while its plug is exchanged', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ os: 'android' });
  await app.navigate('RulesTemperatureSelectSensor');
  await button(page, 'Next').click();
  await expect.poll(app.route).toBe('RulesTemperatureSelectController');
  await button(page, 'Next').click();
  await button(page, 'Save').click();

  await button(page, 'Control temperature in a room').click();
  await pick(page, /20℃/, '18℃');
  await button(page, /^Temperature sensor/).click();
  await headerIcon(page).click();
  await button(page, /^Controlling device/).click();
  await page.getByRole('radio', { name: /^Christmas lights/ }).click();
  await button(page, 'OK').click();
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Rules');
  const subRule = { conditions: [{ value: 18, alternativeValue: 17 }], actions: [{ deviceId: 'villa-smartplug-2' }] };
  expect(await lastBody(backend, 'PATCH')).toMatchObject({ rules: [subRule, subRule] });
});

test('turning the set point down and back on the iOS wheel leaves the rule unchanged', async ({ app, page }) => {
  await app.start({ os: 'ios' });
  await page.getByTestId('Route-Automation').click();
  await button(page, 'Warm library').click();
  await button(page, /21℃/).click();
  await turnWheel(page, ['ArrowUp', '20℃'], ['ArrowUp', '19℃'], ['ArrowDown', '20℃'], ['ArrowDown', '21℃']);
  await expect(button(page, /^Save energy temperature/)).toContainText('20℃');
  await expect(button(page, 'Save')).toBeDisabled();
});

test('a wheel that still rolls when its dialog is closed gives the value that it shows', async ({ app, page }) => {
  await app.start({ os: 'ios' });
  await page.getByTestId('Route-Automation').click();
  for (const [rule, value, closedBy, shown] of [
    ['Good night', '23', 'Confirm', /20:30/],
    ['Warm library', '21℃', null, /18℃/],
  ] as const) {
    await button(page, rule).click();
    await button(page, new RegExp(value)).click();
    const wheel = page.getByRole('spinbutton').first();
    await expect(wheel.getByText(value)).toBeVisible();
    await expect(page.getByTestId('DoubleTapGuard')).toHaveCount(0);
    // In the page, since the wheel rests after a tenth of a second.
    await wheel.evaluate(async (node, name) => {
      const nodes = (root: ParentNode, selector = '*') => [...root.querySelectorAll(selector)];
      const drum = nodes(node).find((one) => getComputedStyle(one).overflowY === 'auto')!;
      node.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
      for (let row = 0; row < 3; row += 1) {
        drum.scrollTop -= 43;
        // Scroll events are throttled to one a frame.
        for (let frame = 0; frame < 2; frame += 1) await new Promise(requestAnimationFrame);
      }
      const closer = nodes(document, '[role=button]').find(({ textContent }) => textContent === name);
      (closer ?? document.elementFromPoint(9, 9))?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    }, closedBy);
    await expect(wheel).toBeHidden();
    await expect(button(page, shown)).toBeVisible();
    await button(page, 'Save').click();
    await expect.poll(app.route).toBe('Rules');
  }
});

test('a second tap on a switch that is being saved does not open the rule', async ({ app, page }) => {
  await app.start();
  await page.getByTestId('Route-Automation').click();
  const release = await holdRequests(page, `${RULES}/*`);
  await page.getByRole('switch', { name: 'Lock up' }).dblclick();
  release();
  await app.settle();
  expect(await app.route()).toBe('Rules');
});

test('an edit keeps the switch that was still on its way when the rule was opened', async ({ app, backend, page }) => {
  await app.start();
  await page.getByTestId('Route-Automation').click();
  for (const name of ['Lock up', 'Coffee before everybody gets up']) {
    const release = await holdRequests(page, `${RULES}/*`);
    await page.getByRole('switch', { name }).click();
    await button(page, name).click();
    await field(page, 'Rule name').fill(`${name}!`);
    release();
    await button(page, 'Save').click();
    await expect.poll(app.route).toBe('Rules');
    expect(await lastBody(backend, 'PATCH')).toMatchObject({ name: `${name}!`, enabled: false });
  }
});

test('an edit shows and keeps what somebody else has changed since the list was loaded', async ({
  app,
  backend,
  page,
}) => {
  await app.start();
  await page.getByTestId('Route-Automation').click();
  await expect(button(page, 'Good night')).toBeVisible();
  await app.settle();
  const rules = [{ conditions: [{ days: [5] }], triggers: [{ hour: 21, minutes: 45 }], actions: [] }];
  await backend.patchState({ homes: { villa: { rules: { 'villa-rule-1': { rules } } } } });
  await button(page, 'Good night').click();
  await expect(button(page, /21:45/)).toBeVisible();
  await field(page, 'Rule name').fill('Late');
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Rules');
  expect(await lastBody(backend, 'PATCH')).toMatchObject({ name: 'Late', rules });
});

test("a second tap on a heating tile's switch is ignored, and an edit keeps what the first has set", async ({
  app,
  backend,
  page,
}) => {
  await app.start({ os: 'android' });
  await turnTo(page, 1);
  const tile = page.getByTestId('widgetTemperatureRule-villa-rule-6');
  const release = await holdRequests(page, `${RULES}/*`);
  await tile.getByRole('switch').dblclick();
  expect(await app.route()).toBe('Dashboard');
  await tile.getByRole('button').first().click();
  await field(page, 'Rule name').fill('Library');
  release();
  await button(page, 'Save').click();
  await expect.poll(app.route).toBe('Dashboard');
  const sent = await bodies(backend, 'PATCH', `${RULES}/villa-rule-6`);
  expect(sent).toMatchObject([{ temperatureMode: 'ALTERNATIVE' }, { name: 'Library', temperatureMode: 'ALTERNATIVE' }]);
});

test('a delete that is refused, one that is never confirmed, and one from another phone', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ settings: { gatewayResponseTimeout: 1500 } });
  await page.getByTestId('Route-Automation').click();
  await button(page, 'Good morning').click();
  async function deleteRule(stub: object) {
    await backend.stub('DELETE', `${RULES}/*`, stub);
    await button(page, 'Delete').click();
    await answer(page, 'Delete', 'Deleting rule');
  }
  await deleteRule(errorResponse(2067));
  await expect(snackbar(page)).toBeVisible();
  await deleteRule({ quiet: true });
  await expect(page.getByTestId('FrontLayerSnackbar')).toHaveCount(1);
  expect(await app.route()).toBe('Rules');

  await button(page, 'Good night').click();
  await field(page, 'Rule name').fill('Changed');
  await backend.emit('rule-deleted', { locationId: 'villa', id: 'villa-rule-1' });
  await expect.poll(app.route).toBe('Rules');
});

test('a plain user only reads rules', async ({ app, page }) => {
  await app.start({ as: 'user' });
  await page.getByTestId('Route-Automation').click();
  await button(page, 'Warm library').click();
  await expect(field(page, 'Rule name')).not.toBeEditable();
  await expect(page.getByRole('switch', { disabled: false })).toHaveCount(0);
  // Only the header's arrow.
  await expect(page.getByRole('button')).toHaveCount(1);
});

test('a technician is turned away from the alarm rules', async ({ app, page }) => {
  await app.start({ as: 'anna', backend: { homes: { villa: { members: { anna: { role: 'TECHNICIAN' } } } } } });
  await app.navigate('PredefinedRulesList');
  await button(page, 'Time control alarm off').click();
  await answer(page, 'OK', 'You are not allowed');
  await expect.poll(app.route).toBe('PredefinedRulesList');
});

test('a rule whose lock has left the home cannot be saved, and one of an unknown type only be switched', async ({
  app,
  page,
}) => {
  const rules = { other: { id: 'other', ruleType: 'SUNSET', name: 'Sunset', enabled: true } };
  await app.start({ backend: { homes: { villa: { rules, devices: { 'villa-yaledoorman-1': null } } } } });
  await page.getByTestId('Route-Automation').click();
  await page.getByRole('switch', { name: 'Sunset' }).click();
  await expect(page.getByRole('switch', { name: 'Sunset' })).not.toBeChecked();
  await expect(button(page, 'Sunset')).toHaveCount(0);

  await button(page, 'Lock up').click();
  await field(page, 'Rule name').fill('Changed');
  await expect(button(page, 'Save')).toBeDisabled();
  await expect(button(page, 'Delete')).toBeEnabled();
});
