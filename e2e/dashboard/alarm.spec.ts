import { errorMessages } from '#/core/errors/messages';
import { expect, holdRequests, switchHome, test } from '../fixtures';
import { bodies, errorResponse, failureText, snackbar } from '../helpers';
import { alarmState, arm, enterPin, pressAlarm, villaState } from './helpers';

const openWindow = villaState('villa-window-1', 'alarm', 'alarm', true);

test('arms in the chosen mode without a PIN, counts down, and disarms only with the right PIN', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ backend: { exitTime: 2 } });
  await arm(page, 'Night');
  await expect(page.getByRole('timer')).toHaveText(/^[1-5]sec$/);
  await expect(alarmState(page)).toHaveText('NIGHT on');
  expect(await bodies(backend, 'POST', '/alarm/arm')).toEqual([{ locationId: 'villa', alarmProfile: 'ARMED_NIGHT' }]);

  // Also in the data, as a read may still follow on the command.
  await backend.patchState({ alarm: { villa: { state: 'BREACHED' } } });
  await backend.emit('alarm-state-changed', { state: 'BREACHED' });
  await expect(alarmState(page)).toHaveText('Burglar alarm');
  await pressAlarm(page, '0000');
  await expect(snackbar(page)).toHaveText('Invalid alarm PIN.');
  await pressAlarm(page, '1234');
  await expect(alarmState(page)).toHaveText('Disarmed');

  await backend.patchState({ alarm: { villa: { state: 'FIRETRIGGERED' } } });
  await backend.emit('alarm-state-changed', { state: 'FIRETRIGGERED' });
  await expect(alarmState(page)).toHaveText('Smoke alarm');
  await pressAlarm(page, '1234');
  await expect.poll(() => bodies(backend, 'POST', '/alarm/disarm')).toHaveLength(3);
});

test('a certified home takes the PIN first, and keeps it through a bypass and unread logs', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ scenario: 'certified', backend: openWindow, os: 'android' });
  await pressAlarm(page, '0000');
  await expect(snackbar(page)).toHaveText('Invalid alarm PIN.');
  await pressAlarm(page);
  await expect(page.getByText('Remaining pin attempts: 3')).toBeVisible();
  await enterPin(page);
  await expect(page.getByRole('radio', { name: 'Maintenance' })).toBeVisible();
  await page.getByRole('radio', { name: 'Partly' }).click();
  await page.getByTestId('ArmAlarmButton').click();

  const bypass = page.getByRole('button', { name: 'Bypass and arm' });
  await expect(page.getByRole('dialog', { name: 'Arm failed' })).toContainText('Terrace door');
  await bypass.click();
  await expect(page.getByTestId('ArmAlarmButton')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await page.getByTestId('ArmAlarmButton').click();
  await bypass.click();
  await expect(alarmState(page)).toHaveText(/Arming|PARTLY on/);
  expect((await bodies(backend, 'POST', '/alarm/arm')).at(-1)).toMatchObject({
    pin: '1234',
    alarmProfile: 'ARMED_STAY',
    deviceIdsToBypass: ['villa-window-1'],
  });
  expect(JSON.stringify(await app.state())).not.toContain('"1234"');
});

for (const [name, stub, code] of [
  ['a refusal that names no cause', { status: 400, body: { code: 2083, details: {} } }, 2083],
  ['a silent gateway', { quiet: true, status: 200 }, 9014],
] as const) {
  test(`${name} is reported, and the home does not look armed`, async ({ app, backend, page }) => {
    await app.start({ settings: { gatewayResponseTimeout: 1500 } });
    await backend.stub('POST', '/alarm/arm', stub);
    await arm(page);
    await expect(snackbar(page)).toHaveText(await app.text(`errors.${errorMessages[code]!}`));
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(alarmState(page)).toHaveText('Disarmed');
  });
}

for (const [name, event] of [
  ['the gateway is silent', false],
  ['an event ends the wait without arming', true],
] as const) {
  test(`a failed arming is reported on another tab: ${name}`, async ({ app, backend, page }) => {
    await app.start({ settings: { gatewayResponseTimeout: 5000 } });
    await backend.stub('POST', '/alarm/arm', { quiet: true, status: 200 });
    await arm(page);
    await page.getByTestId('Route-Settings').click();
    if (event) await backend.emit('alarm-state-changed', { state: 'DISARMED' });
    await expect(page.getByText(await app.text('errors.gatewayNoResponse'))).toBeVisible();
    // Cleared, so the dashboard does not show it again.
    await expect.poll(async () => (await app.state()).doorLock.error).toBeNull();
  });
}

test('an arming whose refusal would open a dialog is reported on another tab', async ({ app, backend, page }) => {
  await app.start({ backend: openWindow });
  await arm(page);
  await expect(page.getByRole('dialog', { name: 'Arm failed' })).toBeVisible();
  await backend.stub('POST', '/alarm/arm', errorResponse(2094));
  const release = await holdRequests(page, '/alarm/arm');
  await page.getByRole('button', { name: 'Bypass and arm' }).click();
  await page.getByTestId('Route-Settings').click();
  release();
  const warning = await app.text('screens.dashboard.widgets.alarm.armingDialog.warning.unacknowledgedGatewayLogs');
  await expect(snackbar(page)).toHaveText(warning);
  await page.getByTestId('Route-Dashboard').click();
  await app.settle();
  await expect(page.getByText(warning)).toHaveCount(0);
});

// A screen in a frame, and the two without one.
for (const [route, text] of [
  ['GatewayInstructions', 'screens.settings.gatewayInstructions.title'],
  ['LocationMap', 'nextStep'],
  ['EmailConfirmation', 'screens.settings.emailConfirmation.usersList'],
] as const) {
  test(`a failed arming is reported on a screen that sends nothing: ${route}`, async ({ app, backend, page }) => {
    await app.start();
    await backend.stub('POST', '/alarm/arm', { status: 500, body: {} });
    const release = await holdRequests(page, '/alarm/arm');
    await arm(page);
    await app.navigate(route);
    await expect(page.getByText(await app.text(text))).toBeVisible();
    release();
    await expect(snackbar(page)).toHaveText(failureText);
    // Cleared, so the dashboard does not show it again.
    await expect.poll(async () => (await app.state()).homes.alarm.error).toBeNull();
    expect(await app.route()).toBe(route);
  });
}

test('a disarming that hangs can be repeated, also after a breach', async ({ app, backend, page }) => {
  await app.start({ backend: { alarm: { villa: { state: 'ARMED_AWAY' } } } });
  await backend.stub('POST', '/alarm/disarm', { hang: true });
  await pressAlarm(page, '1234');
  await backend.burglary();
  await expect(alarmState(page)).toHaveText('Burglar alarm');
  // Within a second the press would count as a double tap.
  await page.waitForTimeout(1000);
  await pressAlarm(page, '1234');
  await expect(alarmState(page)).toHaveText('Disarmed');
  await expect(page.getByTestId('AlarmActionButton')).toHaveAttribute('aria-busy', 'false');
  await expect(snackbar(page)).toHaveCount(0);
});

for (const os of ['ios', 'android'] as const) {
  const cancel = os === 'ios' ? '"Cancel"' : 'the back button';
  test(`an arming that hangs is not sent after ${cancel}`, async ({ app, backend, page }) => {
    await app.start({ os });
    const release = await holdRequests(page, '/alarm/arm');
    await arm(page);
    const dialog = page.getByRole('dialog');
    await expect(page.getByTestId('ArmAlarmButton')).toBeDisabled();
    await page.mouse.click(5, 5);
    await expect(dialog).toBeVisible();
    if (os === 'ios') await dialog.getByRole('button', { name: 'Cancel' }).click();
    else await app.pressBack();
    await expect(dialog).toHaveCount(0);
    await expect(page.getByTestId('AlarmActionButton')).toHaveAttribute('aria-busy', 'false');
    release();
    await app.settle();
    expect(await backend.requests('POST', '/alarm/arm')).toEqual([]);
  });
}

test('a bypass that hangs can be cancelled, too', async ({ app, backend, page }) => {
  await app.start({ backend: openWindow });
  await arm(page);
  const bypass = page.getByRole('button', { name: 'Bypass and arm' });
  await expect(bypass).toBeVisible();
  const release = await holdRequests(page, '/alarm/arm');
  await bypass.click();
  await pressAlarm(page);
  await expect(page.getByTestId('ArmAlarmButton')).toBeDisabled();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByTestId('AlarmActionButton')).toHaveAttribute('aria-busy', 'false');
  release();
  await app.settle();
  expect(await backend.requests('POST', '/alarm/arm')).toHaveLength(1);
});

test('a short gap of the gateway does not end a disarming', async ({ app, backend, page }) => {
  await app.start({ backend: { alarm: { villa: { state: 'ARMED_AWAY' } } } });
  await pressAlarm(page);
  for (const online of [false, true]) {
    await backend.emit('gateway-changed', { rootLocationId: 'villa', online, timestamp: new Date().toISOString() });
    await app.settle();
  }
  await enterPin(page);
  await expect(alarmState(page)).toHaveText('Disarmed');
});

test('an arming that was left open ends when the home is armed otherwise', async ({ app, backend, page }) => {
  await app.start({ scenario: 'certified' });
  const dialog = page.getByRole('dialog');
  await pressAlarm(page);
  await expect(dialog).toBeVisible();
  await backend.burglary();
  await expect(dialog).toHaveCount(0);
  await pressAlarm(page, '1234');
  await expect(alarmState(page)).toHaveText('Disarmed');

  await pressAlarm(page, '1234');
  await expect(page.getByTestId('ArmAlarmButton')).toBeVisible();
  await backend.burglary();
  await expect(dialog).toHaveCount(0);
  await expect(page.getByTestId('AlarmActionButton')).toHaveText('Disarm');
});

test('arming again while the gateway is silent waits for the first command', async ({ app, backend, page }) => {
  await app.start();
  await backend.stub('POST', '/alarm/arm', { quiet: true, status: 200 });
  await arm(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByTestId('AlarmActionButton')).toHaveAttribute('aria-busy', 'true');
  await arm(page);
  await expect(page.getByTestId('ArmAlarmButton')).toBeDisabled();
  await backend.emit('alarm-state-changed', { state: 'ARMED_AWAY' });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await bodies(backend, 'POST', '/alarm/arm')).toHaveLength(1);
});

test('a short phone shows the zones to bypass and the way past unread logs', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.start({ scenario: 'certified', backend: openWindow, edition: 'brostal', language: 'de' });
  await pressAlarm(page);
  await page.getByRole('dialog').locator('input').fill('1234');
  await page.getByTestId('ArmAlarmButton').click();
  await expect(page.getByRole('dialog').getByText('Terrace door')).toBeInViewport();
  await page.getByRole('button', { name: 'Trotzdem scharf' }).click();
  await expect(page.getByRole('checkbox')).toBeInViewport();
});

test('responses that come after a switch of homes open no dialog', async ({ app, backend, page }) => {
  await app.start({ scenario: 'certified', backend: { homes: { cabin: { gateway: { online: true } } } } });
  const releaseCheck = await holdRequests(page, '/alarm/pin/validate');
  await pressAlarm(page, '1234');
  await switchHome(page, 'Cabin');
  releaseCheck();
  await app.settle();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await backend.stub('POST', '/alarm/arm', errorResponse(2094));
  const releaseArming = await holdRequests(page, '/alarm/arm');
  await arm(page);
  await app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: 'villa' });
  releaseArming();
  await expect(snackbar(page)).toHaveText(
    await app.text('screens.dashboard.widgets.alarm.armingDialog.warning.unacknowledgedGatewayLogs'),
  );
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the history loads to its last page', async ({ app, backend, page }) => {
  await app.start();
  await page.getByTestId('AlarmActivityButton').click();
  await expect(async () => {
    await page.getByTestId('AlarmActivities').evaluate((list) => list.scroll(0, list.scrollHeight));
    expect((await app.state()).homes.locations.villa?.alarm.activities).toHaveLength(45);
  }).toPass({ intervals: [100] });
  await app.settle();
  expect((await backend.requests()).filter(({ path }) => path.startsWith('/alarm/activities'))).toHaveLength(3);
});

for (const { name, reply, notes } of [
  { name: 'an empty history says so', reply: { status: 200, body: { data: [] } }, notes: 1 },
  { name: 'a history that failed to load is not called empty', reply: { status: 400, body: { code: 2503 } }, notes: 0 },
]) {
  test(name, async ({ app, backend, page }) => {
    await app.start();
    await backend.stub('GET', '/alarm/activities/*', reply);
    await page.getByTestId('AlarmActivityButton').click();
    await expect(page.getByText('Event history')).toBeVisible();
    await app.settle();
    await expect(page.getByText('No activity available')).toHaveCount(notes);
  });
}

test('"Review Logs" closes the dialog, and the last wrong PIN suspends the entry', async ({ app, backend, page }) => {
  await app.start({ scenario: 'certified' });
  await pressAlarm(page, '1234');
  await page.getByTestId('ArmAlarmButton').click();
  await page.getByRole('button', { name: 'Review Logs' }).click();
  await expect.poll(app.route).toBe('EventLog');
  await app.navigate('Dashboard');
  await app.settle();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await backend.patchState({ homes: { villa: { members: { owner: { remainingPinAttempts: 1 } } } } });
  await pressAlarm(page, '0000');
  await expect(snackbar(page)).toHaveText('Invalid alarm PIN.');
  await pressAlarm(page);
  await expect(page.getByRole('dialog')).toContainText('Suspended');
});

test('a window that is closed while the refusal shows is not left out of the alarm', async ({ app, backend, page }) => {
  await app.start();
  await backend.patchState(openWindow);
  await arm(page);
  const refusal = page.getByRole('dialog', { name: 'Arm failed' });
  const id = 'villa-window-1';
  // The refusal arrives before the report that the window is open.
  for (const value of [true, false]) {
    await expect(refusal).toContainText('Terrace door');
    await backend.patchState(villaState(id, 'alarm', 'alarm', value));
    const changes = [{ feature: 'alarm', stateName: 'alarm', value }];
    await backend.emit('device-state-changed', { rootLocationId: 'villa', deviceId: id, changes });
    await app.settle();
  }
  await expect(refusal).not.toContainText('Terrace door');
  await refusal.getByRole('button', { name: 'Arm', exact: true }).click();
  await expect(alarmState(page)).toHaveText(/Arming/);
  expect((await bodies(backend, 'POST', '/alarm/arm')).at(-1)).toMatchObject({ deviceIdsToBypass: [] });
});

test('a window that is opened before the bypass is bypassed along with the first', async ({ app, backend, page }) => {
  await app.start({ backend: openWindow });
  await arm(page);
  const refusal = page.getByRole('dialog', { name: 'Arm failed' });
  await expect(refusal).toContainText('Terrace door');
  await backend.patchState(villaState('villa-windowFrient-1', 'alarm', 'alarm', true));
  const bypass = page.getByRole('button', { name: 'Bypass and arm' });
  await bypass.click();
  await expect(refusal).toContainText('Entry Sensor');
  await bypass.click();
  await expect(alarmState(page)).toHaveText(/Arming/);
});
