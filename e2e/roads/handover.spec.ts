import { alarmState } from '../dashboard/helpers';
import { expect } from '../fixtures';
import { byId, field, snackbar } from '../helpers';
import { fillHolder } from '../steps';
import { road } from './road';

road('a technician installs, the owner invites a user and removes them', 'android', async (road) => {
  const { app, page, at, send, tap } = road;
  await road.start({ as: null, backend: { homes: { villa: { members: { user: null } } } } });
  await page.getByTestId('Logo').click({ clickCount: 5 });
  await byId(page, 'TechnicianEmailField').fill('tech@example.com');
  await byId(page, 'TechnicianPasswordField').fill('Tech-1234');
  await send(() => byId(page, 'TechnicianLogInButton').click());
  await expect(page.getByRole('dialog', { name: 'Welcome to Varnik!' })).toBeVisible();
  await byId(page, 'StartNewInstallationButton').click();
  await fillHolder(page, 'new@example.com');
  await tap('Next');
  await road.installHome('Hut');
  await byId(page, 'SkipButton').click();
  await at('Dashboard');
  await expect(page.getByTestId('appbarTitle')).toHaveText('Hut');
  await road.signOut();

  await road.signInAs('new@example.com');
  await expect(page.getByTestId('appbarTitle')).toHaveText('Hut');
  await road.openTab('Settings');
  await tap('User list', 'Invite user');
  await field(page, 'Email').fill('user@example.com');
  await send(() => tap('Send invitation'));
  await tap('User list');
  await expect(page.getByRole('button', { name: 'user@example.com' })).toBeVisible();

  const second = await road.secondPhone();
  await second.start({ as: null });
  await second.signInAs('user@example.com');
  await expect(alarmState(second.page)).toHaveText('Disarmed');
  await second.openTab('Settings');
  for (const name of ['Guest user list', 'Alarm profiles'])
    await expect(second.page.getByRole('button', { name, exact: true })).toBeDisabled();
  await second.tap('User list');
  await expect(second.page.getByText('user@example.com')).toBeVisible();
  await expect(second.page.getByText('new@example.com')).toBeHidden();
  await expect(second.page.getByRole('button', { name: 'Invite user' })).toBeHidden();
  await second.at('UsersList');

  await road.back();
  await at('Settings');
  await tap('User list');
  await expect(page.getByRole('button', { name: 'Ulf Nordmann' })).toBeVisible();
  await send(() => tap('Options: Ulf Nordmann', 'Remove user', 'Yes'));
  await expect(page.getByText('Ulf Nordmann')).toBeHidden();
  await expect(snackbar(second.page)).toHaveText(await app.text('errors.noAccessToLocation'));
  await second.at('Dashboard');
  await expect(second.page.getByText('Hut', { exact: true })).toHaveCount(0);
  await expect(alarmState(second.page)).toHaveCount(0);
});
