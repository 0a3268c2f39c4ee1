// The `app` fixture: starts the app with a session, and drives it through `testHandle`.
import type { Page, Request, WebSocket } from '@playwright/test';
import type { Language } from '#/core/config/looks';
import type { TextKey, TextOptions } from '#/core/i18n';
import type { RouteName, Routes } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import type { TestHandle } from '#/root/testHandle.web';
import type { FromState, Session } from '#/testing/tour';
import type { Backend } from '../simulator/client';
import { isLoadingDashboard, prepareSession } from './session';
import { fromState } from './tour/visit';

declare const testHandle: TestHandle;

export type StartOptions = Session & {
  os?: 'ios' | 'android';
  /** Of the phone and of the account; "en" by default. */
  language?: Language;
  /** Facts of the browser's phone: `{ cameraAllowed: false }`. */
  phone?: Record<string, unknown>;
};
type ParamsArgument<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: FromState<Routes[Name]>]
  : [params: FromState<Routes[Name]>];

/** An API request that takes longer, in milliseconds, is taken for a hanging stub and is not waited for. */
const HANGING = 4000;

/** Unloads the app, which persists its state on unload, then replaces the contents of localStorage. */
export async function resetStorage(page: Page, origin: string, secrets: Record<string, string> = {}) {
  await page.goto(`${origin}/_sim/blank`);
  await page.evaluate((entries) => {
    localStorage.clear();
    for (const [key, value] of entries) localStorage.setItem(`secret/${key}`, value);
  }, Object.entries(secrets));
}

function queryOf({ edition, os, language = 'en', settings, phone }: StartOptions) {
  const pairs = (name: string, values: object = {}) =>
    Object.entries(values).map(([key, value]) => [
      name,
      `${key}:${typeof value === 'string' ? value : JSON.stringify(value)}`,
    ]);
  return new URLSearchParams([
    ...Object.entries({ edition, os, locale: language }).filter(([, value]) => value !== undefined),
    ...pairs('set', { animatedSplashScreen: false, ...settings }),
    ...pairs('phone', phone),
  ] as string[][]);
}

/** Runs in the page. Resolves after some frames without a DOM change, or gives up on an endless animation. */
function domIsQuiet() {
  return new Promise<void>((resolve) => {
    let quietFrames = 0;
    let frames = 0;
    const animations = 'svg, [role=progressbar], [data-testid=DashboardHeader]';
    const observer = new MutationObserver((changes) => {
      if (changes.some(({ target }) => !target.parentElement?.closest(animations))) quietFrames = 0;
    });
    observer.observe(document.body, { subtree: true, childList: true, attributes: true, characterData: true });
    requestAnimationFrame(function onFrame() {
      if (++quietFrames < 5 && ++frames < 90) return void requestAnimationFrame(onFrame);
      observer.disconnect();
      resolve();
    });
  });
}

export function createApp(page: Page, backend: Backend, origin: string) {
  const errors: string[] = [];
  const pending = new Map<Request | WebSocket, number>();
  let requestCount = 0;

  page.on('pageerror', ({ message }) => errors.push(`page error: ${message}`));
  page.on('console', (message) => {
    // The browser itself logs every error response and refused socket.
    const fromBrowser = /^(Failed to load resource|WebSocket connection)/.test(message.text());
    if (message.type() === 'error' && !fromBrowser) errors.push(`console error: ${message.text().slice(0, 300)}`);
  });
  page.on('request', (request) => {
    if (request.url().includes('/socket.io/')) return;
    requestCount += 1;
    pending.set(request, request.resourceType() === 'fetch' ? Date.now() + HANGING : Number.POSITIVE_INFINITY);
  });
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  // A socket is pending until it has authenticated: an event that is emitted earlier reaches nobody.
  page.on('websocket', (socket) => {
    pending.set(socket, Date.now() + HANGING);
    socket.on('framereceived', ({ payload }) => payload.includes('"authenticated"') && pending.delete(socket));
    socket.on('socketerror', () => pending.delete(socket));
    socket.on('close', () => pending.delete(socket));
  });

  async function settle() {
    // Bounded, since a screen may poll.
    for (let round = 0; round < 20; round += 1) {
      while ([...pending.values()].some((deadline) => deadline > Date.now())) await page.waitForTimeout(10);
      const before = requestCount;
      await page.evaluate(domIsQuiet);
      if (requestCount === before) return;
    }
  }

  async function start(options: StartOptions = {}) {
    const { as = 'owner', language = 'en' } = options;
    await page.goto(`${origin}/_sim/blank`);
    await resetStorage(page, origin, await prepareSession(backend, options, language));
    pending.clear();
    await page.goto(`${origin}/?${queryOf(options)}`);
    await page.waitForFunction(
      (signedIn) => {
        const route =
          'testHandle' in globalThis && testHandle.navigator.isReady() && testHandle.navigator.getCurrentRoute();
        return route && !(signedIn && route.name === 'Login');
      },
      as !== null,
      { timeout: 30_000 },
    );
    const deadline = Date.now() + HANGING;
    do await settle();
    while (isLoadingDashboard(await route(), await state()) && Date.now() < deadline);
    await settle();
  }

  const route = (): Promise<string | undefined> => page.evaluate(() => testHandle.navigator.getCurrentRoute()?.name);
  const state = async (): Promise<RootState> =>
    JSON.parse(await page.evaluate(() => JSON.stringify(testHandle.store.getState())));

  async function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    const values = await fromState({ state }, params);
    // Functions cannot be sent to the page.
    const callbacks = Object.entries(values ?? {}).flatMap(([key, value]) => (typeof value === 'function' ? key : []));
    const data = values && { ...values, ...Object.fromEntries(callbacks.map((key) => [key, null])) };
    await page.evaluate(
      ([name, data, callbacks]) => {
        for (const key of callbacks) data[key] = () => {};
        testHandle.NavigationService.navigate(name, data as never);
      },
      [name, data, callbacks] as [never, Record<string, unknown>, string[]],
    );
  }

  return {
    /** Loads the app with a stored session, and resolves once it is idle on its first screen. */
    start,
    /** Opens a route, as `NavigationService.navigate` does. Callbacks among the params become no-ops. */
    navigate,
    /** The name of the focused screen: `await expect.poll(app.route).toBe('Dashboard')`. */
    route,
    state,
    dispatch: (action: object) => page.evaluate((sent) => void testHandle.store.dispatch(sent as never), action),
    /** A text in the app's current language. */
    text: (key: TextKey, options?: TextOptions) =>
      page.evaluate((args) => testHandle.formatMessage(...(args as [never])), [key, options] as unknown[]),
    /** Android's back button. */
    pressBack: () => page.evaluate(() => phone.pressBack()),
    /** Waits until requests and rendering have stopped: before asserting that something did not happen. */
    settle,
    /** Uncaught and logged errors. Any that are left at the end fail the test. */
    errors,
  };
}
export type App = ReturnType<typeof createApp>;
