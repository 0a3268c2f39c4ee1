import { alarmState, arm } from '../dashboard/helpers';
import { expect, holdRequests, switchHome } from '../fixtures';
import { field } from '../helpers';
import { road } from './road';

const ofVilla = /Coffee machine|Terrace door|Evening|Library heater|Kari the cleaner|Ulf|Anna/;

road('nothing of the former home, language or person shows', 'android', async (road) => {
  const { app, backend, page, at, send, tap } = road;
  /** Hidden screens count too: a tab that is returned to shows them at once. */
  async function expectNowhere(former: RegExp) {
    await app.settle();
    await expect(page.locator('body')).not.toContainText(former);
  }
  async function visitTabs(former?: RegExp) {
    for (const tab of ['Devices', 'Automation', 'Services', 'Settings', 'Dashboard']) {
      await road.openTab(tab);
      await (former ? expectNowhere(former) : app.settle());
    }
  }
  await road.start({ backend: { exitTime: 600, homes: { cabin: { gateway: { online: true } } } } });
  await visitTabs();
  await page.getByTestId('AlarmActivityButton').click();
  await expect(page.getByTestId('AlarmActivities')).toContainText('Ulf');
  await road.back();

  // The villa is still arming, and its users are still loading, when the home is switched.
  await arm(page);
  await expect(page.getByRole('timer')).toBeVisible();
  await road.openTab('Settings');
  const releaseUsers = await holdRequests(page, '/locations/villa/users*');
  await tap('User list');
  await at('UsersList');
  await road.back();
  await switchHome(page, 'Cabin');
  releaseUsers();
  await backend.burglary('villa');
  await visitTabs(ofVilla);
  await expect(alarmState(page)).toHaveText('Disarmed');
  await expect(page.getByRole('timer')).toHaveCount(0);
  await road.openTab('Settings');
  await tap('User list');
  await at('UsersList');
  await expectNowhere(ofVilla);
  await road.back();
  await tap('Guest user list');
  await field(page, 'Password').fill('Demo-1234');
  await tap('Continue');
  await at('GuestUsersList');
  await expectNowhere(ofVilla);
  await road.back();
  await switchHome(page, 'Villa');
  await road.openTab('Dashboard');
  await expect(alarmState(page)).toHaveText('Burglar alarm');

  await road.openTab('Settings');
  await tap('Profile settings');
  await road.pick('Language', 'Norsk Bokmål');
  await send(() => tap('Save'));
  await at('Settings');
  const english = /Floor level|Kitchen|Settings|Burglar alarm|Disarmed|Locked|Smoke Sensor|Today/;
  await visitTabs(english);
  await page.getByTestId('AlarmActivityButton').click();
  await expect(page.getByTestId('AlarmActivities')).toContainText('Terrace door');
  await expectNowhere(english);
  await road.back();

  await road.signOut();
  // The sign-in screen keeps the language, and an account takes the one that it signs in with.
  await page.getByTestId('SignInLanguageSelector').click();
  await road.choose('English', 'ArrowUp');
  await road.signInAs('manager@example.com');
  await expect(page.getByTestId('Route-Settings')).toHaveAccessibleName('Settings');
  await visitTabs(new RegExp(`${ofVilla.source}|Olga|Villa|Cabin|Innstillinger|Etasje`));
  expect(JSON.stringify(await app.state())).not.toMatch(/villa|cabin|Olga|owner@/);
});
