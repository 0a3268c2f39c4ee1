import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures';
import { bodies, errorResponse, input, pick, saved } from '../helpers';
import { button, noResponse, text } from './helpers';

const exitEntry = '/gateways/villa-gateway/exit-entry';

/** The focus moves on to the confirmation by itself. */
async function submitPin(page: Page, digits: string) {
  await input(page, 'New alarm PIN').focus();
  await page.keyboard.type(digits, { delay: 30 });
  await button(page, 'Create new alarm PIN').click();
}

test('a first PIN: mismatch, taken, then confirmed by the gateway', async ({ app, backend, page }) => {
  await app.start({ as: 'anna' });
  await app.navigate('ChangePin');
  await input(page, 'Your password').fill('Demo-1234');
  await submitPin(page, '43214322');
  await expect(text(page, "PINs don't match")).toBeVisible();

  await backend.stub('POST', '/alarm/pin', errorResponse(2024));
  await submitPin(page, '43214321');
  await expect(text(page, /PIN is currently taken/)).toBeVisible();
  await expect(input(page, 'Confirm alarm PIN')).toHaveValue('');
  await expect(input(page, 'Your password')).toHaveValue('Demo-1234');

  await submitPin(page, '98769876');
  await expect(text(page, 'Your alarm PIN has been changed.')).toBeVisible();
  await expect(input(page, 'Your password')).toHaveValue('');
  await expect(input(page, 'New alarm PIN')).toHaveValue('');
  expect((await backend.state()).homes.villa.members.anna.pin).toBe('9876');
  await button(page, 'Back').click();
  await page.getByTestId('Route-Devices').click();
  await expect.poll(app.route).toBe('Devices');
});

test('in an installation only the event leads on; a technician sends no password', async ({ app, backend, page }) => {
  const members = { tech: { role: 'TECHNICIAN', pin: null } } as const;
  await app.start({ as: 'tech', backend: { homes: { villa: { members } } } });
  await app.navigate('Dashboard');
  await app.settle();
  await app.navigate('ChangePin', { isInstallationFlow: true });
  await backend.stub('POST', '/alarm/pin', { quiet: true });
  await submitPin(page, '43214321');
  await expect.poll(() => bodies(backend, 'POST', '/alarm/pin')).toEqual([{ pin: '4321', locationId: 'villa' }]);
  await app.settle();
  expect(await app.route()).toBe('ChangePin');
  await backend.emit('alarm-pin-created', { locationId: 'villa', userId: 'tech' });
  await expect.poll(app.route).toBe('InstallationComplete');
});

test('times and sounds are saved with their own bodies', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  const save = button(page, 'Save');
  await app.navigate('AlarmTimeSettingsMode', { profile: 'ARMED_NIGHT' });
  await pick(page, 'Entry duration', '29 sec');
  await expect(text(page, 'Entry sound duration cannot be higher than Entry duration')).toBeVisible();
  await expect(save).toBeDisabled();
  await pick(page, 'Entry sound duration', '29 sec');
  await save.click();
  await expect(text(page, saved)).toBeVisible();
  await expect(save).toBeDisabled();
  await app.pressBack();

  await app.navigate('SystemSound');
  await button(page, 'Partly').click();
  await pick(page, 'Verification sound', 'Off');
  await save.click();
  await expect(text(page, saved)).toBeVisible();
  await app.pressBack();
  await expect(text(page, saved)).toBeHidden();
  for (const level of ['High', 'Very high']) {
    await pick(page, 'Sound level', level);
    await save.click();
    await expect(text(page, saved)).toBeVisible();
    await expect(save).toBeDisabled();
  }

  const night = { entryTime: 29, entrySoundTime: 29, exitTime: 5, exitSoundTime: 5, squawkLevel: 'LowLevelSound' };
  await expect
    .poll(() => bodies(backend, 'PATCH', exitEntry))
    .toEqual([
      { exitEntrySettings: { alarmProfileNight: night } },
      { exitEntrySettings: { alarmProfileStay: { squawkLevel: 'Off' } }, sirenLevelStayDelay: 'MediumLevelSound' },
      { sirenLevelAlarm: 'HighLevelSound' },
      { sirenLevelAlarm: 'VeryHighLevelSound' },
    ]);
});

test('an unconfirmed save keeps the choice, until somebody else saves', async ({ app, backend, page }) => {
  await app.start({ os: 'android', settings: { gatewayResponseTimeout: 400 } });
  await app.navigate('SoundProfile', { alarmProfile: 'ARMED_AWAY', sirenProfile: 'SIREN_ENTRY_EXIT' });
  await backend.stub('PATCH', exitEntry, { status: 200 });
  await pick(page, 'Verification sound', 'Off');
  await button(page, 'Save').click();
  await expect(text(page, noResponse)).toBeVisible();
  await app.settle();
  await expect(button(page, 'Save')).toBeEnabled();
  const settings = { alarmProfileAway: { squawkLevel: 'HighLevelSound' } };
  await backend.emit('exit-entry-settings-changed', { rootLocationId: 'villa', ...settings });
  await expect(button(page, 'Verification sound')).toContainText('High');
  await expect(text(page, saved)).toBeHidden();
});

test('a certified home has shorter times, and no burglar level to save', async ({ app, backend, page }) => {
  await app.start({ backend: { homes: { villa: { location: { isCertifiedMode: true } } } } });
  await app.navigate('AlarmTimeSettingsMode', { profile: 'ARMED_AWAY' });
  await expect(text(page, 'between 0 - 45 seconds')).toBeVisible();
  await app.navigate('SystemSound');
  await expect(button(page, 'Partly')).toBeVisible();
  await backend.emit('exit-entry-settings-changed', { rootLocationId: 'villa', sirenLevelAlarm: 'LowLevelSound' });
  await app.settle();
  await expect(button(page, 'Sound level')).toBeHidden();
  await expect(button(page, 'Save')).toBeDisabled();
});

test('an offline sensor leaves a profile; after an unconfirmed change, the switch shows what holds', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ settings: { gatewayResponseTimeout: 1500 } });
  await app.navigate('DevicesMode', { alarmProfile: 'ARMED_NIGHT' });
  const path = '/devices/villa-motion-2/alarm-profile';
  const sensor = page.getByTestId('ProfileSwitch-villa-motion-2');
  const before = await sensor.isChecked();
  await sensor.click();
  await expect(sensor).toBeChecked({ checked: !before });
  expect(await bodies(backend, 'PATCH', path)).toEqual([{ alarmProfileNight: !before }]);
  await backend.stub('PATCH', path, { quiet: true });
  await sensor.click();
  await expect(text(page, noResponse)).toBeVisible();
  await expect(sensor).toBeChecked({ checked: before });
});
