import type { Page } from '@playwright/test';
import { type App, type Backend, expect, holdRequests, switchHome, test } from '../fixtures';

const title = (page: Page) => page.getByTestId('appbarTitle');
const tab = (page: Page, name: string) => page.getByTestId(`Route-${name}`);
const tabNames = (page: Page) =>
  page
    .locator('[data-testid^=Route-]')
    .evaluateAll((tabs) => tabs.map((one) => one.dataset.testid?.slice(6)).join(' '));
const toggleBackLayer = (page: Page) => page.getByTestId('appbarLeftActionButton').click();
/** How far the front layer has slid below the app bar. */
const offset = (page: Page) => async () => (await page.getByTestId('FrontLayer').boundingBox())!.y - 56;
const kitchen = (page: Page) => page.getByTestId('room-villa-floor-0-room-2');

async function showRooms(page: Page) {
  await toggleBackLayer(page);
  await page.getByTestId('ExpandLocationButton').click();
}
async function chooseFromRoomMenu(page: Page, app: App, room: string, entry: 'edit' | 'delete') {
  await page.getByTestId(`room-${room}`).click({ delay: 700 });
  await page.getByRole('menuitem', { name: await app.text(entry) }).click();
}
const answer = async (page: Page, app: App, button: 'yes' | 'no' | 'ok') =>
  page
    .getByRole('alertdialog')
    .getByRole('button', { name: await app.text(button) })
    .click();

/** Adds a floor with one empty room to the Villa, and reloads the home. */
async function addEmptyFloor(app: App, backend: Backend) {
  const { children } = (await backend.state()).homes.villa.location;
  const floor = { id: 'floor-5', name: '5', children: [{ id: 'studio', name: 'Studio' }] };
  await backend.patchState({ homes: { villa: { location: { children: [...children, floor] } } } });
  await app.dispatch({ type: 'Home/Locations/FETCH_HOME', payload: 'villa' });
  await app.settle();
}

test.describe('back layer', () => {
  for (const { os, language, width } of [
    { os: 'ios', language: 'en', width: 390 },
    { os: 'android', language: 'de', width: 320 },
  ] as const) {
    test(`selects, shows and deletes rooms as ${os}`, async ({ page, app, backend }) => {
      await page.setViewportSize({ width, height: 844 });
      await app.start({ os, language });
      await addEmptyFloor(app, backend);
      await showRooms(page);
      await expect.poll(offset(page)).toBe(120 + 4 * 77);
      await page.getByRole('switch', { name: await app.text('backLayer.showEmptyRoomsLabel') }).click();
      await expect.poll(offset(page)).toBe(120 + 5 * 77);

      await page.getByTestId('room-studio').click();
      await expect.poll(offset(page)).toBe(0);
      await expect(title(page)).toHaveText(`Studio${await app.text('floorLevelNumber', { floorNumber: 5 })} | Villa`);

      // With a room selected, it opens on the rooms.
      await tab(page, 'Settings').click();
      await toggleBackLayer(page);
      await chooseFromRoomMenu(page, app, 'villa-floor-0-room-2', 'delete');
      await expect(page.getByRole('alertdialog')).toContainText(await app.text('backLayer.cantDeleteRoomMessage'));
      await answer(page, app, 'ok');
      await chooseFromRoomMenu(page, app, 'studio', 'delete');
      await answer(page, app, 'yes');
      await expect(page.getByTestId('room-studio')).toBeHidden();
      await expect.poll(app.route).toBe('Dashboard');
      const deleted = (await backend.requests('DELETE')).map(({ path }) => path);
      expect(deleted).toEqual(['/locations/studio', '/locations/floor-5']);

      await chooseFromRoomMenu(page, app, 'villa-floor-0-room-2', 'edit');
      await expect.poll(app.route).toBe('ConfigureRoom');
    });
  }

  test('a failed deletion shows once, on the tab in front', async ({ page, app, backend }) => {
    await app.start();
    await addEmptyFloor(app, backend);
    await tab(page, 'Settings').click();
    await showRooms(page);
    await page.getByRole('switch', { name: await app.text('backLayer.showEmptyRoomsLabel') }).click();
    await backend.stub('DELETE', '/locations/studio', { status: 500 });
    await chooseFromRoomMenu(page, app, 'studio', 'delete');
    await answer(page, app, 'yes');
    await expect(page.getByRole('alert')).toBeInViewport();
    await tab(page, 'Dashboard').click();
    await app.settle();
    await expect(page.getByRole('alert')).toHaveCount(0);
  });

  test('closes on a tap on the front layer, the back button, or a switch of home from elsewhere', async ({
    page,
    app,
  }) => {
    await app.start({ os: 'android' });
    const ways = [
      () => page.mouse.click(200, 500),
      app.pressBack,
      () => app.dispatch({ type: 'Home/Locations/SWITCH_ROOT_LOCATION', payload: 'cabin' }),
    ];
    for (const close of ways) {
      await toggleBackLayer(page);
      await expect.poll(offset(page)).toBe(2 * 44 + 8);
      await close();
      await expect.poll(offset(page)).toBe(0);
    }
    await expect(title(page)).toHaveText('Cabin');
  });

  test('searches the homes, and leads to the keychain', async ({ page, app }) => {
    await app.start({ edition: 'olsvane' });
    await tab(page, 'Devices').click();
    await toggleBackLayer(page);
    for (const [text, rows] of [
      ['VIL', ['Villa']],
      ['nothing', []],
      ['', ['Cabin', 'Villa', 'My keychain']],
      ['cab', ['Cabin']],
    ] as const) {
      await page.getByRole('searchbox').fill(text);
      await expect(page.getByRole('radio')).toContainText([...rows]);
      await expect.poll(offset(page)).toBe(48 + rows.length * 44 + 8);
    }
    await toggleBackLayer(page);

    // The search was cleared, and the hidden Devices tab gives way to the dashboard.
    await switchHome(page, 'My keychain');
    await expect.poll(app.route).toBe('Dashboard');
    expect(await tabNames(page)).toBe('Dashboard Settings');
  });
});

test.describe('tabs', () => {
  test('Devices and Automation close and open with the gateway', async ({ page, app, backend }) => {
    await app.start();
    await tab(page, 'Devices').click();
    // The list reloads the home, and the simulator's gateway is still online.
    await app.settle();
    await backend.emit('gateway-changed', { rootLocationId: 'villa', online: false, sequence: 1000 });
    await expect(tab(page, 'Automation')).toBeDisabled();
    await tab(page, 'Automation').click({ force: true });
    await app.settle();
    expect(await app.route()).toBe('Devices');

    await backend.emit('gateway-changed', { rootLocationId: 'villa', online: true, sequence: 1001 });
    await tab(page, 'Automation').click();
    await expect.poll(app.route).toBe('Rules');
  });

  for (const { when, session, tabs } of [
    {
      when: 'the edition has no automation',
      session: { edition: 'zibb' },
      tabs: 'Dashboard Devices Services Settings',
    },
    {
      when: 'the keychain has housing units',
      session: { edition: 'olsvane', as: 'resident' },
      tabs: 'Dashboard UserManagement Settings',
    },
    {
      when: 'the role is an apartment role',
      session: { as: 'user', backend: { homes: { villa: { members: { user: { role: 'APARTMENT_OWNER' } } } } } },
      tabs: 'Dashboard Settings',
    },
  ] as const) {
    test(`when ${when}`, async ({ page, app }) => {
      await app.start(session);
      await expect.poll(() => tabNames(page)).toBe(tabs);
    });
  }

  test("a device's event re-renders nothing outside the dashboard", async ({ page, app, backend }) => {
    // Through React DevTools' hook: counts the components that rendered, inside and outside the tab's scene.
    await page.addInitScript(() => {
      type Fiber = {
        flags: number;
        child?: Fiber;
        sibling?: Fiber;
        alternate?: Fiber;
        memoizedProps?: { route?: { name: string } };
      };
      const renders = { inside: 0, outside: 0 };
      function count(first: Fiber | undefined, within: boolean) {
        for (let fiber = first; fiber; fiber = fiber.sibling) {
          const inside = within || fiber.memoizedProps?.route?.name === 'Dashboard';
          if (fiber.flags & 1) renders[inside ? 'inside' : 'outside'] += 1;
          if (fiber.child !== fiber.alternate?.child) count(fiber.child, inside);
        }
      }
      const onCommitFiberRoot = (_: number, root: { current: Fiber }) => count(root.current, false);
      Object.assign(globalThis, {
        renders,
        __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
      });
    });
    await app.start();
    await showRooms(page);
    await expect.poll(offset(page)).toBe(120 + 4 * 77);
    await app.settle();

    await page.evaluate('renders.inside = renders.outside = 0');
    const change = { feature: 'smartplug', stateName: 'onoff', value: true, lastUpdated: new Date().toISOString() };
    await backend.emit('device-state-changed', {
      deviceId: 'villa-smartplug-1',
      rootLocationId: 'villa',
      changes: [change],
    });
    await expect.poll(() => page.evaluate('renders.inside')).toBeGreaterThan(0);
    expect(await page.evaluate('renders.outside')).toBe(0);
  });
});

test.describe('action button', () => {
  const button = (page: Page) => page.getByTestId('ActionButton');

  test('unfolds several actions, and shows only on the tab that offers them', async ({ page, app }) => {
    await app.start();
    await expect(button(page)).toBeHidden();
    await tab(page, 'Devices').click();
    await button(page).click();
    await page.getByRole('button', { name: 'Add device' }).click();
    await expect.poll(app.route).toBe('SelectVendor');
    await expect(button(page)).toBeHidden();

    await app.pressBack();
    await expect(button(page)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Add device' })).toBeHidden();
    await tab(page, 'Settings').click();
    await expect(button(page)).toBeHidden();
  });

  test('runs a single action directly', async ({ page, app }) => {
    await app.start({ edition: 'zibb', settings: { deviceInstructionsEnabled: false } });
    await tab(page, 'Devices').click();
    await button(page).click();
    await expect.poll(app.route).toBe('SelectDeviceType');
  });

  test('is for administrators only, as is the room menu', async ({ page, app }) => {
    await app.start({ as: 'user' });
    await tab(page, 'Devices').click();
    await app.settle();
    await expect(button(page)).toBeHidden();
    await showRooms(page);
    await kitchen(page).click({ delay: 700 });
    await app.settle();
    await expect(page.getByRole('menu')).toBeHidden();
  });
});

test('each quick action opens its screen', async ({ page, app }) => {
  await app.start();
  for (const [label, route] of [
    ['devices.manual', 'SelectVendor'],
    ['devices.qrCode', 'ScanDeviceQR'],
    ['devices.openScan', 'OpenScan'],
    ['rules.newRule', 'PredefinedRulesList'],
    ['users.newUser', 'InviteUser'],
    ['users.newGuestUser', 'AddGuestUser'],
  ] as const) {
    await app.navigate('QuickActions');
    await page.getByRole('button', { name: await app.text(`quickActions.${label}`) }).click();
    await expect.poll(app.route).toBe(route);
  }
});

test.describe('choice screens', () => {
  test('a technician starts an installation, comes back, and services the homes', async ({ page, app }) => {
    await app.start({ as: 'tech' });
    await page.getByTestId('StartNewInstallationButton').click();
    await expect.poll(app.route).not.toBe('TechnicianChoice');
    await app.pressBack();
    await expect.poll(app.route).toBe('TechnicianChoice');
    await page.getByTestId('ServiceButton').click();
    await expect.poll(app.route).toBe('Dashboard');
  });

  test('a new customer enables the keychain, after one failure', async ({ page, app, backend }) => {
    await app.start({ as: 'new', edition: 'olsvane' });
    const enable = page.getByTestId('keychainApartmentBuildingButton');
    await backend.stub('PATCH', '/users/me', { status: 500 });
    const release = await holdRequests(page, '/users/me');
    await enable.click();
    await expect(page.getByTestId('StartNewInstallationButton')).toBeDisabled();
    release();
    await expect(page.getByRole('alert')).toContainText(await app.text('errors.defaultMessage'));
    await enable.click();
    await expect(title(page)).toHaveText('My keychain');
  });

  test('a customer can leave and start an installation again while a request hangs', async ({ page, app, backend }) => {
    await app.start({ as: 'new', edition: 'olsvane' });
    await backend.stub('GET', '/users/me', { hang: true });
    await page.getByTestId('StartNewInstallationButton').click();
    await expect.poll(app.route).toBe('SelectLocationType');
    await app.pressBack();
    await expect(page.getByTestId('StartNewInstallationButton')).toBeEnabled();
    await page.getByTestId('StartNewInstallationButton').click();
    await expect.poll(app.route).toBe('SelectLocationType');
  });

  test('an invitation that was accepted meanwhile opens the home', async ({ page, app, backend }) => {
    const { user } = (await backend.state()).homes.villa!.members;
    const accept = () => backend.patchState({ homes: { villa: { members: { new: user } } } });
    await app.start({ as: 'new', edition: 'olsvane' });
    await page.evaluate(() => phone.background());
    await accept();
    await page.evaluate(() => phone.foreground());
    await expect(title(page)).toHaveText('Villa');

    await backend.reset();
    await app.start({ as: 'new', edition: 'olsvane' });
    await accept();
    await page.getByTestId('StartNewInstallationButton').click();
    await expect(title(page)).toHaveText('Villa');
  });
});
