// A road is one person's way across several features, by taps only.
import type { Page } from '@playwright/test';
import { createApp, type StartOptions } from '../app';
import { type App, type Backend, expect, signIn, test } from '../fixtures';
import { byId, field, press } from '../helpers';
import { gatewayLabel, scan } from '../steps';

type Os = NonNullable<StartOptions['os']>;
/** "slow" delays every response by two seconds. "lossy" loses the network during the first try of every `send`. */
type Network = 'fast' | 'slow' | 'lossy';
type Fixtures = { app: App; backend: Backend; page: Page };

const SLOW_MS = 2000;
let snapshots = 0;
const isApiRequest = (type: string) => type === 'fetch';

/** What the visible text fields hold. */
const typedValues = (page: Page) =>
  page
    .locator('input:not([type=checkbox]), textarea')
    .filter({ visible: true })
    .evaluateAll((inputs: HTMLInputElement[]) => inputs.map(({ value }) => value));

function createPhone({ app, backend, page }: Fixtures, os: Os, network: Network) {
  const setReachable = (reachable: boolean) => page.evaluate((value) => phone.setNetwork(value), reachable);

  /** Runs `submit`, loses the network while its request is under way, and restores it after the failure has shown. */
  async function loseNetworkDuring(submit: () => Promise<unknown>, keepsInput: boolean) {
    await app.settle();
    const [route, typed] = [await app.route(), await typedValues(page)];
    const failure = page.getByText(await app.text('errors.noInternetConnection')).filter({ visible: true });
    const connected = async () => (await backend.emit('ANY')).acknowledged;
    const connectedBefore = await connected();
    const aborted: Promise<void>[] = [];
    let outage: Promise<unknown> | undefined;
    let restored = false;
    // The handler stays installed: removing it would race the requests that it is still aborting.
    await page.route('**', (request) => {
      if (restored || !isApiRequest(request.request().resourceType())) return request.fallback();
      outage ??= backend.sockets('refuse').then(() => setReachable(false));
      aborted.push(outage.then(() => request.abort('internetdisconnected')));
      return aborted.at(-1);
    });
    await submit();
    await expect.poll(() => aborted.length).toBeGreaterThan(0);
    await Promise.all(aborted);
    await expect(failure).toHaveCount(1);
    await app.settle();
    expect(await failure.count()).toBeLessThan(2);
    expect(await app.route()).toBe(route);
    await snapshot('offline');

    restored = true;
    await Promise.all(aborted);
    await backend.sockets('accept');
    await setReachable(true);
    // A gateway's confirmation needs the socket.
    await expect.poll(connected, { timeout: 40_000 }).toBeGreaterThanOrEqual(connectedBefore);
    await app.settle();
    if (keepsInput) expect(await typedValues(page)).toEqual(typed);
  }

  async function snapshot(name: string) {
    if (!process.env.ROADS) return;
    await app.settle();
    snapshots += 1;
    await page.screenshot({ path: test.info().outputPath(`${String(snapshots).padStart(3, '0')}-${name}.png`) });
  }

  /**
   * A step that sends a request. On a lossy network it must fail once in words, stay on its screen, keep what was
   * typed before it, and succeed when repeated. `retry` is for a step whose second try differs, such as in a dialog.
   */
  async function send(submit: () => Promise<unknown>, retry?: () => Promise<unknown>) {
    if (network !== 'lossy') return void (await submit());
    await loseNetworkDuring(submit, !retry);
    await (retry ?? submit)();
  }

  async function at(route: string) {
    await expect.poll(app.route).toBe(route);
    await snapshot(route);
  }

  /** Chooses from the open picker: Android's list, or iOS's wheel, which `key` turns. */
  async function choose(item: string, key: 'ArrowDown' | 'ArrowUp' = 'ArrowDown') {
    const picker = page.getByRole('dialog');
    if (os === 'android') await picker.getByText(item, { exact: true }).click();
    else {
      const wheel = picker.getByRole('spinbutton');
      await expect(async () => {
        if ((await wheel.getAttribute('aria-valuetext')) !== item) await wheel.press(key);
        expect(await wheel.getAttribute('aria-valuetext')).toBe(item);
      }).toPass({ intervals: [0] });
      await picker.getByRole('button').click({ position: { x: 10, y: 10 } });
    }
    await expect(picker).toBeHidden();
  }

  return {
    app,
    backend,
    page,
    send,
    /** Waits for a screen. */
    at,
    start: (options: StartOptions = {}) => app.start({ os, ...options }),
    /** Presses buttons and menu entries, one after the other. Names are regular expressions. */
    async tap(...names: string[]) {
      for (const name of names) await press(page, name);
    },
    openTab: (name: string) => page.getByTestId(`Route-${name}`).click(),
    /** Leaves a screen as the platform's users do. */
    back: () => (os === 'android' ? app.pressBack() : page.getByRole('banner').getByRole('button').first().click()),
    choose,
    /** Opens a select field and chooses an item. */
    async pick(label: string, item: string) {
      await press(page, `${label}( .*)?`);
      await choose(item);
    },
    async signInAs(email: string, password = 'Demo-1234') {
      await page.getByTestId('SignInEmailInput').fill(email);
      await page.getByTestId('SignInPasswordInput').fill(password);
      await send(() => signIn(page, { email, password }));
      await at('Dashboard');
    },
    async signOut() {
      await page.getByTestId('Route-Settings').click();
      await byId(page, 'logout').click();
      await press(page, await app.text('yes'));
      await at('Login');
    },
    /** From the installation's map to the alarm centre's first step. */
    async installHome(name: string) {
      await expect(page.getByTestId('MapAddress')).toContainText('Oslo');
      await press(page, 'Next Step');
      await field(page, 'Location name').fill(name);
      await send(() => press(page, 'Next'));
      await at('GatewayInstructions');
      await press(page, 'Next');
      await send(
        () => scan(page, gatewayLabel),
        () => press(page, 'Retry').then(() => scan(page, gatewayLabel)),
      );
      await at('ARC');
    },
  };
}
type Phone = ReturnType<typeof createPhone>;
/** `secondPhone` opens another browser on the same backend. Its network is never lost. */
type Road = Phone & { secondPhone: () => Promise<Phone> };

/** Defines a road's test: on `os` with a lossy network, or with `ROADS=all` on both platforms and every network. */
export function road(title: string, os: Os, walk: (road: Road) => Promise<void>) {
  const all = process.env.ROADS === 'all';
  for (const platform of all ? (['ios', 'android'] as const) : [os]) {
    for (const network of all ? (['fast', 'slow', 'lossy'] as const) : (['lossy'] as const)) {
      test(`${title} (${platform}, ${network})`, async ({ app, backend, browser, page, simulator }) => {
        test.setTimeout(all ? 5 * 60_000 : 3 * 60_000);
        page.setDefaultTimeout(30_000);
        if (network === 'slow') await backend.stub(undefined, '*', { delay: SLOW_MS, times: 10_000 });
        const others: Fixtures[] = [];
        async function secondPhone() {
          const second = await browser.newPage();
          const fixtures = { app: createApp(second, backend, simulator), backend, page: second };
          others.push(fixtures);
          return createPhone(fixtures, platform, 'fast');
        }
        try {
          await walk({ ...createPhone({ app, backend, page }, platform, network), secondPhone });
          expect(others.flatMap((other) => other.app.errors)).toEqual([]);
        } finally {
          for (const other of others) await other.page.close();
        }
      });
    }
  }
}
