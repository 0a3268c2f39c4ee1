import { expect, holdRequests, switchHome, test } from '../fixtures';
import { bodies, errorResponse, failureText, saved, turnWheel } from '../helpers';
import { controlsOf } from './helpers';

const edition = 'ketorin';

test('enabling replaces the form with the details, where name and number change', async ({ app, backend, page }) => {
  const { button, checkbox, field, press, text, enter, back } = controlsOf(page);
  const path = '/locations/cabin/services/AUBREL/data';
  await app.start({ edition });
  await switchHome(page, 'Cabin');
  const before = await app.route();
  await app.navigate('AubrelEnableService');
  await field('User name').fill('Astrid');
  await field('Phone number').fill('40000009');
  await expect(button('Enable service')).toBeDisabled();
  await checkbox('I accept the service conditions').click();
  await backend.stub('PATCH', path, errorResponse(3300));
  await press('Enable service');
  await expect(text(failureText)).toBeVisible();
  await press('Enable service');
  await expect(text('+47 40000009')).toBeVisible();

  const release = await holdRequests(page, path);
  await enter('Name', 'Astrid Berg');
  await expect(button(/^Phone number/)).toBeDisabled();
  release();
  await enter('Phone number', '40000008');
  await expect(text('+47 40000008')).toBeVisible();
  expect((await bodies(backend, 'PATCH', path)).at(-1)).toEqual({
    data: { userName: 'Astrid Berg', countryCode: 'NO', phoneNumber: '40000008' },
  });
  await back();
  await expect.poll(app.route).toBe(before);
});

test('a movement rule is created, switched, edited and deleted', async ({ app, backend, page }) => {
  const { button, checkbox, field, press, text, toggle, back } = controlsOf(page);
  const path = '/aubrel/rules/movement';
  const devices = {
    'villa-motion-1': { name: 'Hall', manualName: true },
    'villa-motion-3': { name: 'Loft', manualName: true, online: false },
  };
  await app.start({ edition, backend: { homes: { villa: { devices } } } });
  await app.navigate('AubrelMovementOverview');
  await press('Add new alert');
  await field('Alert name').fill('Days');
  await checkbox('Wednesday').click();
  await checkbox('Monday').click();
  await press('Cancel');
  await press('No');
  await press('Next');
  await expect.poll(app.route).toBe('AubrelMovementTime');
  await press('Close');
  await press('No');
  await press('Next');
  await expect(checkbox('Loft')).toBeDisabled();
  await checkbox('Hall').click();
  await backend.stub('POST', path, errorResponse(3300));
  await press('Save');
  await expect(text(failureText)).toBeVisible();
  await press('Save');
  await expect(toggle('Days')).toBeChecked();
  const times = { bedTime: { hour: 22, minutes: 0 }, wakeupTime: { hour: 9, minutes: 0 }, noMovementInMinutes: 180 };
  const rule = { name: 'Days', daysOfWeek: [2, 0], ...times, devices: ['villa-motion-1'] };
  expect((await bodies(backend, 'POST', path)).at(-1)).toEqual({ ...rule, locationId: 'villa' });

  const rulePath = `${path}/villa-care-1`;
  await backend.stub('PATCH', rulePath, errorResponse(3300));
  await toggle('Up in the morning').click();
  await expect(text(failureText)).toBeVisible();
  await toggle('Up in the morning').click();
  await expect(toggle('Up in the morning')).not.toBeChecked();

  await press('Up in the morning');
  await expect(button('Save')).toBeDisabled();
  await checkbox('Loft').click();
  const changed = { noMovementInMinutes: 60 };
  await backend.patchState({ homes: { villa: { aubrelRules: { 'villa-care-1': changed } } } });
  await back();
  await press('No');
  await press('Save');
  await expect.poll(app.route).toBe('AubrelMovementOverview');
  expect(await bodies(backend, 'PATCH', rulePath)).toEqual([
    { enabled: false },
    { enabled: false },
    { devices: rule.devices },
  ]);
  // What somebody else has changed since the form was opened.
  expect((await backend.state()).homes.villa.aubrelRules['villa-care-1']).toMatchObject(changed);

  await press('Days');
  await press('Delete');
  await expect(text(/delete the rule: Days/)).toBeVisible();
  await press('Delete');
  await expect.poll(app.route).toBe('AubrelMovementOverview');
  await expect(toggle('Days')).toBeHidden();
});

test('a temperature limit that is off is left out of a creation and null in an edit', async ({
  app,
  backend,
  page,
}) => {
  const { checkbox, field, press, text, toggle, back } = controlsOf(page);
  const path = '/aubrel/rules/temperature';
  const devices = ['villa-humidity-1'];
  await app.start({
    edition,
    os: 'android',
    backend: { homes: { villa: { devices: { [devices[0]]: { name: 'Pantry', manualName: true } } } } },
  });
  const dashboard = await app.route();
  await app.navigate('AubrelTemperatureEditRule', { id: 'villa-care-2', goBackToDashboard: true });
  await back();
  await expect.poll(app.route).toBe(dashboard);

  await app.navigate('AubrelTemperatureSetup');
  await field('Alert name').fill('Frost');
  await toggle('Upper limit').click();
  await press('Next');
  await checkbox('Pantry').click();
  await press('Back');
  await press('No');
  await press('Save');
  await expect(text(/↓0\s+℃/)).toBeVisible();
  expect(await bodies(backend, 'POST', path)).toEqual([
    { name: 'Frost', minTemperature: 0, devices, locationId: 'villa' },
  ]);

  await press(/^Not too cold/);
  await toggle('Lower limit').click();
  await toggle('Upper limit').click();
  await press('Temperature value 17℃');
  await text('15℃').click();
  await app.settle();
  await press('Save');
  await expect(text(saved)).toBeVisible();
  expect(await app.route()).toBe('AubrelTemperatureOverview');
  expect(await bodies(backend, 'PATCH', `${path}/villa-care-2`)).toEqual([
    { minTemperature: null, maxTemperature: 15 },
  ]);
});

test('turning the lower limit past the upper one and back on the iOS wheel keeps both', async ({ app, page }) => {
  const { button, press } = controlsOf(page);
  await app.start({ edition, os: 'ios' });
  await app.navigate('AubrelTemperatureSetup');
  await press('Temperature value 0℃');
  await turnWheel(page, ['ArrowDown', '1℃'], ['ArrowDown', '2℃'], ['ArrowUp', '1℃'], ['ArrowUp', '0℃']);
  await expect(button('Temperature value 1℃')).toBeVisible();
});

test('a room-occupancy rule offers the sensors inside and outside its room', async ({ app, backend, page }) => {
  const { button, checkbox, enter, press, text, back } = controlsOf(page);
  const path = '/aubrel/rules/room-occupancy';
  const sensor = (name: string, locationId: string) => ({ name, manualName: true, online: true, locationId });
  const devices = {
    'villa-motion-1': sensor('Out', 'villa-floor-0-room-1'),
    'villa-motion-2': sensor('Roomless', 'villa'),
    'villa-motion-3': sensor('In', 'villa-floor-0-room-2'),
  };
  await app.start({ edition, backend: { homes: { villa: { devices } } } });
  await app.navigate('AubrelRoomOccupancySetup');
  await enter('Alert name', 'Cooking');
  await press('Room');
  await text('Kitchen').click();
  await press('OK');
  await expect(button('Room Kitchen')).toBeVisible();
  await press('Next');
  await checkbox('In').click();
  await expect(checkbox('Out')).toBeHidden();
  await press('Next');
  await checkbox('Roomless').click();
  await expect(checkbox('In')).toBeHidden();
  await press('Save');
  await expect.poll(app.route).toBe('AubrelRoomOccupancyOverview');
  const insideDevices = ['villa-motion-3'];
  expect(await bodies(backend, 'POST', path)).toEqual([
    {
      name: 'Cooking',
      roomOccupancyInMinutes: 120,
      insideDevices,
      outsideDevices: ['villa-motion-2'],
      locationId: 'villa',
    },
  ]);

  await press('Long in the bathroom');
  await press('Manage devices');
  await checkbox('Roomless').click();
  await press('Save');
  await expect.poll(app.route).toBe('AubrelRoomOccupancyEditRule');
  await backend.stub('PATCH', `${path}/villa-care-3`, errorResponse(3300));
  await press('Save');
  await expect(text(failureText)).toBeVisible();
  expect(await bodies(backend, 'PATCH', `${path}/villa-care-3`)).toEqual([
    { outsideDevices: ['villa-motion-1', 'villa-motion-2'] },
  ]);
  await back();
  await press('Yes');
  await expect.poll(app.route).toBe('AubrelRoomOccupancyOverview');

  await app.navigate('AubrelRoomOccupancyEditRule', { ruleId: 'gone' });
  await expect(button('Delete')).toBeDisabled();
});

test('an alarm goes from its event to its confirmation', async ({ app, backend, page }) => {
  const { button, field, press, text, back } = controlsOf(page);
  await app.start({ edition, os: 'android' });
  await app.navigate('AubrelServiceDetails');
  await press('Alert events 1');
  await app.settle();
  const alarm = {
    id: 'live',
    ruleName: 'Frost',
    type: 'TEMPERATURE',
    createdAt: new Date().toISOString(),
    userName: 'Arne',
    resolved: false,
  };
  await backend.emit('aubrel-alarm-triggered', alarm);
  await expect(text('Frost')).toBeVisible();
  expect(await backend.requests('GET', '/aubrel/alarms')).toHaveLength(1);

  // Someone else confirms the open alarm.
  await press('Confirm');
  await field('Comment').fill('Calling');
  await expect(button('Confirm')).toBeEnabled();
  await backend.emit('aubrel-alarm-state-changed', { id: 'live', resolved: true, resolvedBy: 'Ulf' });
  await expect(text('Unresolved')).toBeHidden();
  await expect(button('Confirm')).toBeDisabled();
  await back();
  await press('Yes');
  await expect.poll(app.route).toBe('AubrelActiveAlarms');

  await press('Confirm');
  await press('Call User');
  await expect.poll(() => page.evaluate(() => JSON.stringify(phone.links))).toContain('tel:+47 40000002');
  await text('Action').click();
  await text('All OK').last().click();
  await press('Confirm');
  await expect(text('No alarms available')).toBeVisible();
  expect(await bodies(backend, 'PATCH', '/aubrel/alarms/villa-care-alarm-1')).toEqual([{ action: 'ALL_OK' }]);
  await page.getByRole('tab', { name: 'Confirmed' }).click();
  await button('Details').first().click();
  await expect(text('Olga Moen')).toBeVisible();
  await expect(text('All Ok')).toBeVisible();
});

test('a failed fetch is shown, and does not claim an empty log', async ({ app, backend, page }) => {
  const { text } = controlsOf(page);
  await app.start({ edition });
  await backend.stub('GET', '/aubrel/activity-logs', errorResponse(3300));
  await app.navigate('AubrelActivityLog');
  await expect(text(failureText)).toBeVisible();
  await expect(text('No activity available')).toBeHidden();
});

test('without a sensor outside the room, the wizard says so and closes', async ({ app, backend, page }) => {
  const { press, text } = controlsOf(page);
  const roomId = 'villa-floor-0-room-1';
  const ids = Object.keys((await backend.state()).homes.villa.devices);
  const devices = Object.fromEntries(ids.map((id) => [id, { locationId: roomId }]));
  await app.start({ edition, backend: { homes: { villa: { devices } } } });
  await app.navigate('AubrelRoomOccupancyOutsideDevices', {
    name: 'Hall',
    roomId,
    roomOccupancyInMinutes: 60,
    insideDevices: [],
  });
  await expect(text('No outside devices found')).toBeVisible();
  await press('Cancel');
  await expect.poll(app.route).toBe('AubrelRoomOccupancyOverview');
});
