import { alarmState, arm, pressAlarm } from '../dashboard/helpers';
import { expect } from '../fixtures';
import { byId, field } from '../helpers';
import { addContact, fillDetails, fillPassword, newCustomer, scan } from '../steps';
import { road } from './road';

road('from the registration to the first burglary', 'ios', async (road) => {
  const { app, backend, page, at, send, tap } = road;
  await road.start({ as: null, backend: { exitTime: 1 } });
  await byId(page, 'SignUpButton').click();
  await fillDetails(page, app);
  await byId(page, 'NextStepButton').click();
  await fillPassword(page);
  await send(() => byId(page, 'SubmitButton').click());
  await byId(page, 'ContinueButton').click();
  await road.signInAs(newCustomer.email, newCustomer.password);

  await byId(page, 'WelcomeTileContinueButton').click();
  await road.installHome('Hut');
  await addContact(page, 'Ola', '40000013');
  await byId(page, 'NextButton').click();
  await byId(page, 'NewCodeWordField').fill('Heather');
  await byId(page, 'SubmitButton').click();
  await at('LocationHolderData');
  await tap('Save');
  await at('Dashboard');
  await expect(page.getByText('No alarm PIN has been created yet')).toBeVisible();
  const homeId = (await app.state()).homes.selectedRootId!;
  expect((await backend.state()).homes[homeId].arc).toMatchObject({ codeWord: 'Heather' });

  await byId(page, 'WelcomeTileContinueButton').click();
  await field(page, 'Your password').fill(newCustomer.password);
  await field(page, 'New alarm PIN').fill('2580');
  await field(page, 'Confirm alarm PIN').fill('2580');
  await send(() => tap('Create new alarm PIN'));
  await at('InstallationComplete');
  await tap('Dashboard', 'Add device', 'Develco Products', 'Door and Window Sensor.*');
  await scan(page, '|0015BC00AA000001|');
  await field(page, 'Device name').fill('Back door');
  await road.pick('Room', 'Kitchen');
  await send(() => tap('Next'));
  await page.getByRole('checkbox', { name: 'The device is activated' }).click();
  await tap('Next');
  await at('DeviceAdded');
  await tap('Dashboard');
  await expect(page.getByTestId(/^widgetDevice-/)).toContainText('Back door');

  await road.openTab('Settings');
  await tap('Installation guides', 'Develco Products', 'Door and Window Sensor.*');
  await expect(page.getByText('Open the casing of the sensor.')).toBeVisible();
  await tap('Close');
  await at('Settings');
  await tap('Alarm profiles', 'Night');
  const inProfile = page.getByRole('switch', { name: 'Back door' });
  for (const checked of [false, true]) {
    await send(() => inProfile.click());
    await expect
      .poll(async () => Object.values((await backend.state()).homes[homeId].devices))
      .toMatchObject([{ alarmProfileNight: checked }]);
    await expect(inProfile).toBeChecked({ checked });
  }
  await road.back();
  await at('AlarmProfiles');
  await road.back();

  await road.openTab('Dashboard');
  await send(() => arm(page, 'Night'));
  await expect(alarmState(page)).toHaveText('NIGHT on');
  await backend.burglary(homeId);
  await expect(alarmState(page)).toHaveText('Burglar alarm');
  const data = {
    type: 'ALARM_BURGLARY',
    rootLocationId: homeId,
    rootLocationName: 'Hut',
    deviceName: 'Back door',
    deviceManualName: 'TRUE',
  };
  await page.evaluate((message) => phone.deliverPush(message), { data, notification: {} });
  await expect(page.getByTestId('NotificationDialog')).toContainText('Back door');
  await at('Dashboard');
  await tap('Close');
  await send(() => pressAlarm(page, '2580'));
  await expect(alarmState(page)).toHaveText('Disarmed');

  await page.getByTestId('AlarmActivityButton').click();
  await expect(page.getByTestId('AlarmActivities')).toHaveText(/Disarmed.*Kari.*Back door.*Kitchen.*Night.*Kari/is);
  await at('AlarmDetails');
});
