import type { Page } from '@playwright/test';
import { expect } from '../fixtures';
import { field, saved } from '../helpers';
import { road } from './road';

const firstTiles = (page: Page) =>
  page
    .getByTestId(/^widget(Alarm|Gateway|Device-|Scene-|(Device)?Group-)/)
    .evaluateAll((tiles) => tiles.slice(0, 3).map((tile) => tile.textContent));

road('a new group and scene, arranged, are found in a second browser', 'ios', async (road) => {
  const { page, at, send, tap } = road;
  const second = await road.secondPhone();
  await second.start();
  await road.start();
  await road.openTab('Automation');
  await page.getByRole('tab', { name: 'Groups' }).click();
  await tap('Add group');
  await field(page, 'Group name').fill('Kitchen plugs');
  await page.getByRole('checkbox', { name: 'Coffee machine' }).click();
  await send(() => tap('Save'));
  await at('Groups');
  await page.getByRole('tab', { name: 'Scenes' }).click();
  await tap('Add scene');
  await field(page, 'Scene name').fill('Breakfast');
  await page.getByRole('radio', { name: 'Kitchen plugs' }).click();
  await tap('Next');
  await page.getByRole('radio', { name: 'ON: Coffee machine' }).click();
  await send(() => tap('Save'));
  await at('Scenes');

  await road.openTab('Dashboard');
  await tap('Edit widgets');
  const handles = page.getByTestId(/^WidgetsLibraryItem/).getByRole('slider');
  for (const name of ['Kitchen plugs', 'Breakfast']) {
    await expect(async () => {
      await page.getByRole('slider', { name }).press('ArrowUp');
      expect(await handles.first().getAttribute('aria-label')).toBe(name);
    }).toPass({ intervals: [0] });
  }
  await send(() => tap('Save'));
  await expect(page.getByText(saved)).toBeVisible();
  await road.back();
  await at('Dashboard');

  await second.page.reload();
  const arranged = ['Breakfast', 'Kitchen plugs', 'Disarmed'].map((text) => expect.stringContaining(text));
  for (const phone of [page, second.page]) await expect.poll(() => firstTiles(phone)).toEqual(arranged);
  await second.at('Dashboard');
});
