import { expect, test } from '../fixtures';
import { gallery, sample } from './sample';

test('a loading screen blocks its content but not its header', async ({ page, open }) => {
  await open(gallery('FullScreen'));
  const screen = sample(page, 'short content');
  const load = screen.getByRole('button', { name: 'Load' });
  const settings = screen.getByRole('button', { name: 'Settings' });
  const overlay = screen.getByRole('dialog', { name: 'Loading...' });
  await load.click();
  await expect(overlay).toBeFocused();
  // Shift+Tab skips the covered footer buttons and reaches the header.
  await page.keyboard.press('Shift+Tab');
  await expect(settings).toBeFocused();
  // A forced click lands on whatever lies over the button.
  await screen.getByRole('button', { name: 'Save' }).click({ force: true });
  await settings.click();
  await expect(screen.getByTestId('FullScreenSnackbar')).toHaveText('Settings');
  await expect(overlay).toBeVisible();
  await screen.getByRole('button', { name: 'Back' }).click();
  await expect(screen.getByTestId('FullScreenSnackbar')).toHaveText('Going back');
  await expect(overlay).toBeHidden();
  await screen.getByRole('button', { name: 'Save' }).click();
  await expect(screen.getByRole('dialog', { name: 'Sending to Gateway...' })).toBeVisible();
});

test('a tab change, the arrow and the back button ask before changes are lost', async ({ page, open }) => {
  await open(gallery('Tabs', '&os=android'));
  const screen = sample(page, 'as a navigator that asks before changes are lost');
  const tab = (name: string) => screen.getByRole('tab', { name });
  const change = screen.getByRole('button', { name: 'Change something' });
  const question = page.getByRole('alertdialog', { name: 'Unsaved changes' });
  const start = screen.getByRole('button', { name: 'Open the tabs' });
  await start.click();
  await change.click();
  await tab('Offline').click();
  await question.getByRole('button', { name: 'No' }).click();
  await expect(screen.getByText('First')).toBeVisible();
  await tab('Offline').click();
  await question.getByRole('button', { name: 'Yes' }).click();
  await expect(screen.getByText('Second')).toBeVisible();
  // Discarding the changes clears `dirty`.
  await tab('Online').click();
  await tab('Offline').click();
  await expect(screen.getByText('Second')).toBeVisible();

  await change.click();
  await screen.getByRole('button', { name: 'Back' }).last().click();
  await question.getByRole('button', { name: 'Yes' }).click();
  await expect(tab('Offline')).toBeHidden();
  await start.click();
  await change.click();
  await page.evaluate(() => phone.pressBack());
  await question.getByRole('button', { name: 'Yes' }).click();
  await expect(tab('Offline')).toBeHidden();
});

test('rows and their nested controls handle presses separately', async ({ page, open }) => {
  await open(gallery('List'));
  const rows = sample(page, 'rows');
  await rows.getByText('Front door').click();
  await rows.getByRole('button', { name: 'Stehlampe' }).last().click();
  await rows.getByRole('button', { name: 'Stehlampe' }).first().press('Enter');
  await rows.getByText('Disabled').click({ force: true });
  await rows.getByText('Network A<3').click({ delay: 700 });
  await expect(rows.getByText('Pressed:')).toHaveText('Pressed: row door, options lamp, row lamp, long user');
});

test('rows are reordered by drag or keyboard, and revert when the order is rejected', async ({ page, open }) => {
  await open(gallery('List'));
  const list = sample(page, 'in any order');
  const handle = (row: number) => list.getByLabel(`Row ${row}`, { exact: true });
  const order = async () => {
    const tops = await Promise.all(
      [1, 2, 3].map(async (row) => ({ row, top: (await handle(row).boundingBox())?.y ?? 0 })),
    );
    return tops.sort((a, b) => a.top - b.top).map(({ row }) => row);
  };
  async function drag(row: number, by: number) {
    await handle(row).scrollIntoViewIfNeeded();
    const box = await handle(row).boundingBox();
    if (!box) throw new Error('no handle');
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.waitForTimeout(400);
    await page.mouse.move(x, y + by, { steps: 8 });
    await page.waitForTimeout(200);
    await page.mouse.up();
  }
  // The list loads on demand, and ignores drags until it has measured and positioned its rows.
  await list.locator('[style*="position: absolute"]', { hasText: 'Row 2' }).first().waitFor();
  await drag(2, 55);
  await expect.poll(order).toEqual([1, 3, 2]);
  await drag(3, -60);
  await expect.poll(order).toEqual([1, 3, 2]);
  await handle(2).press('ArrowUp');
  await expect.poll(order).toEqual([1, 2, 3]);
});

test('a row that is dropped just as it changes places stays there', async ({ page, open }) => {
  await open(gallery('List'));
  const list = sample(page, 'in any order');
  await list.locator('[style*="position: absolute"]', { hasText: 'Row 2' }).first().waitFor();
  const handle = list.getByLabel('Row 2', { exact: true });
  const icon = handle.locator('div');
  await icon.hover();
  const { x, y } = (await icon.boundingBox())!;
  await page.mouse.down();
  await page.waitForTimeout(400);
  await page.mouse.move(x + 16, y + 31, { steps: 4 });
  await icon.evaluate(
    async (element, finger) => {
      const send = (type: string) => element.dispatchEvent(new PointerEvent(type, finger));
      send('pointermove');
      // The rows change places in the second frame.
      for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
      send('pointerup');
    },
    { bubbles: true, pointerId: 1, clientX: x + 16, clientY: y + 46 },
  );
  await expect(handle).toHaveAttribute('aria-valuenow', '3');
});

test('footer buttons that wrap end at the same edge', async ({ page, open }) => {
  await open(gallery('BottomButtonsContainer'));
  const buttons = sample(page, 'long text').getByRole('button');
  const upper = (await buttons.first().boundingBox())!;
  const lower = (await buttons.last().boundingBox())!;
  expect(upper.y).toBeLessThan(lower.y);
  expect(upper.x + upper.width).toBeCloseTo(lower.x + lower.width, 0);
});
