import type { Page } from '@playwright/test';
import { expect, holdRequests, test } from '../fixtures';
import { answer, errorResponse, field, lastBody, saved, snackbar } from '../helpers';
import { button, headerIcon } from './helpers';

const tick = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).click();
async function openTab(page: Page, name: string) {
  await page.getByTestId('Route-Automation').click();
  await page.getByRole('tab', { name }).click();
}

test('a group is created, given other members, switched and deleted', async ({ app, backend, page }) => {
  await app.start({ backend: { homes: { villa: { devices: { 'villa-dimmer-1': { online: false } } } } } });
  await openTab(page, 'Groups');
  await button(page, 'Add group').click();
  await tick(page, 'Coffee machine');
  await button(page, 'Save').click();
  await expect(page.getByText('Required')).toBeVisible();
  await field(page, 'Group name').fill('Kitchen');
  await expect(page.getByRole('checkbox', { name: /Ceiling light/ })).toBeDisabled();
  await button(page, 'Save').click();

  const row = page.getByTestId(/^Group-/).filter({ hasText: 'Kitchen' });
  await row.getByRole('button', { name: 'On: Kitchen' }).click();
  await row.getByRole('button', { name: 'On: Kitchen' }).click({ force: true });
  await expect.poll(() => lastBody(backend, 'POST')).toEqual({ feature: 'generic', action: 'onoff', value: true });
  await button(page, 'Options: Kitchen').click();
  await page.getByRole('menuitem', { name: 'Edit group' }).click();
  await tick(page, /^Christmas lights/);
  await button(page, 'Save').click();
  await answer(page, 'Confirm', 'Changing group scope');
  await expect(snackbar(page)).toHaveText(saved);
  await expect(button(page, 'Save')).toBeDisabled();
  expect(await lastBody(backend, 'PATCH')).toEqual({
    name: 'Kitchen',
    devices: ['villa-smartplug-1', 'villa-smartplug-2'],
  });

  await headerIcon(page).click();
  await button(page, 'Options: Kitchen').click();
  await page.getByRole('menuitem', { name: 'Delete group' }).click();
  await answer(page, 'Delete', 'Deleting group');
  await expect(row).toBeHidden();
});

test('a group is saved only after the devices that it could have were read', async ({ app, backend, page }) => {
  await app.start();
  await backend.stub('GET', '/locations/villa/group-devices', errorResponse(2067));
  const groups = await app.route();
  await app.navigate('GroupConfiguration', { id: 'villa-group-1' });
  await expect(snackbar(page)).toBeVisible();
  await field(page, 'Group name').fill('Lamps');
  await expect(button(page, 'Save')).toBeDisabled();
  await headerIcon(page).click();
  await expect.poll(app.route).toBe(groups);

  await app.navigate('GroupConfiguration', { id: 'villa-group-1' });
  await field(page, 'Group name').fill('Lamps');
  await expect(button(page, 'Save')).toBeEnabled();
  // Somebody else takes lamps out of the group.
  await backend.patchState({ homes: { villa: { groups: { 'villa-group-1': { devices: ['villa-bulb-1'] } } } } });
  await button(page, 'Save').click();
  await expect(snackbar(page)).toHaveText(saved);
  expect(await lastBody(backend, 'PATCH')).toEqual({ name: 'Lamps', devices: ['villa-bulb-1'] });
});

test('a refused level returns to the last accepted one', async ({ app, backend, page }) => {
  await app.start({ as: 'user' });
  await app.navigate('GroupSettings', { id: 'villa-group-1' });
  const slider = page.getByRole('slider', { name: 'Level' });
  await slider.fill('70');
  await app.settle();
  await backend.stub('POST', '/device-groups/villa-group-1/action', errorResponse(2067));
  await slider.fill('10');
  await expect(snackbar(page)).toBeVisible();
  await expect(slider).toHaveValue('70');
  await expect(page.getByText('70%').filter({ visible: true })).toBeVisible();
});

test('a scene is created, with a new group on the way', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await openTab(page, 'Scenes');
  await button(page, 'Add scene').click();
  await field(page, 'Scene name').fill('Breakfast');
  await button(page, 'Add group').click();
  await field(page, 'Group name').fill('Kitchen');
  await tick(page, 'Coffee machine');
  await button(page, 'Save').click();
  await page.getByRole('radio', { name: 'Kitchen' }).click();
  await button(page, 'Next').click();

  await page.getByRole('switch', { name: 'Global settings' }).click();
  await page.getByRole('radio', { name: 'OFF' }).click();
  await app.settle();
  await backend.stub('POST', '/device-groups/*', errorResponse(2067));
  await page.getByRole('radio', { name: 'ON', exact: true }).click();
  await expect(snackbar(page)).toBeVisible();
  await expect(page.getByRole('radio', { name: 'OFF' })).toBeChecked();
  await button(page, 'Save').click();
  await expect(button(page, 'Run Scene: Breakfast')).toBeVisible();
});

test('a scene is saved once the commands of its screen have succeeded', async ({ app, backend, page }) => {
  await app.start();
  await app.navigate('SceneDevicesSelection', { groupId: 'villa-group-1', sceneName: 'Dusk' });
  const bulb = page.getByTestId('SceneDevice-villa-bulb-1');
  const save = button(page, 'Save');
  async function saveDuringCommand() {
    const release = await holdRequests(page, '/devices/villa-bulb-1/action');
    await bulb.getByRole('radio', { name: 'ON: Reading lamp', exact: true }).click();
    await save.click();
    await expect(save).toBeDisabled();
    release();
  }
  await backend.stub('POST', '/devices/villa-bulb-1/action', errorResponse(2067));
  await saveDuringCommand();
  await expect(snackbar(page)).toBeVisible();
  await expect(save).toBeEnabled();

  // Another device is switched while Save waits for the first.
  const release = await backend.hold('POST', '/devices/villa-bulb-1/action');
  const releaseOther = await backend.hold('POST', '/devices/villa-dimmer-1/action');
  const saves = () => backend.requests('POST', '/device-groups/villa-group-1/scenes');
  await saveDuringCommand();
  await page.getByTestId('SceneDevice-villa-dimmer-1').getByRole('radio', { checked: false }).click();
  await expect.poll(() => backend.requests('POST', '/devices/villa-dimmer-1/action')).toHaveLength(1);
  await release();
  await page.waitForTimeout(500);
  expect(await saves()).toHaveLength(0);
  await releaseOther();
  await expect.poll(app.route).toBe('Rules');
  expect(await saves()).toHaveLength(1);
});

test('a scene is run before it is edited', async ({ app, backend, page }) => {
  await app.start({ os: 'android' });
  await openTab(page, 'Scenes');
  const dialog = page.getByRole('dialog', { name: 'Run scene to edit' });
  async function edit(choice: string) {
    await button(page, 'Options: Evening').click();
    await page.getByRole('menuitem', { name: 'Edit scene' }).click();
    await dialog.getByRole('button', { name: choice }).click();
    await expect(dialog).toBeHidden();
  }
  await edit('Cancel');
  await expect.poll(app.route).toBe('Scenes');

  await backend.stub('POST', '/device-groups/villa-group-1/scenes/villa-scene-1/trigger', errorResponse(2067));
  await edit('Run Scene');
  await expect(snackbar(page)).toBeVisible();
  await app.pressBack();
  await expect.poll(app.route).toBe('Scenes');

  await edit('Run Scene');
  const bulb = page.getByTestId('SceneDevice-villa-bulb-1');
  await bulb.getByRole('button', { name: /30%/ }).click();
  await page.locator('input[type=range]').fill('0');
  await button(page, 'Set Value').click();
  await expect(bulb.getByText('0%', { exact: true })).toBeVisible();
  await field(page, 'Scene name').fill('Dusk');
  await button(page, 'Save').click();
  await expect(button(page, 'Run Scene: Dusk')).toBeVisible();
});
