import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { RequestAction } from '#/core/store/area';
import { type Stub, simulatedBackend } from '#/testing/backend';

const { stub, hold, requestsTo, expireTokens } = simulatedBackend(async () => {
  // The first import is slow.
  await import('#/root/store');
});

const endings: (() => Promise<unknown>)[] = [];
/** Simulates an app start: modules are reloaded, storage is kept. */
async function start(pushToken: string | null = 'push-1') {
  vi.resetModules();
  const store = (await import('#/root/store')).createAppStore();
  const { untilAccepted } = await import('#/testing/untilAccepted');
  const { setDeviceToken } = await import('#/core/store/app');
  const { NavigationService } = await import('#/core/navigation');
  const auth = await import('./auth');
  const { removeTokens } = await import('#/core/api/tokens');
  endings.push(() => {
    store.dispatch(auth.logoutSuccess());
    return removeTokens();
  });
  const i18n = await import('#/core/i18n');
  await i18n.setLocale('en');
  if (pushToken) store.dispatch(setDeviceToken(pushToken));
  return {
    ...store,
    ...i18n,
    ...auth,
    ...(await import('#/core/store/user')),
    setDeviceToken,
    navigate: vi.spyOn(NavigationService, 'navigate').mockImplementation(() => {}),
    send: (request: RequestAction) => untilAccepted(store.dispatch, request),
  };
}
type App = Awaited<ReturnType<typeof start>>;

const done = { done: true, error: null };
const signIn = (app: App, name = 'owner') =>
  app.send(
    name === 'tech'
      ? app.technicianSignIn('tech@example.com', 'Tech-1234')
      : app.signIn(`${name}@example.com`, 'Demo-1234'),
  );
const secret = (key: string) => localStorage.getItem(`secret/${key}`);
const sessionKeys = [
  'access_token',
  'refresh_token',
  'is_cognito_session',
  'user_pool_refresh_token',
  'registered_push_token',
];
const storedKeys = () => sessionKeys.filter(secret);
const ADD = '/notification/device/add';
const DISCONNECT = '/notification/device/disconnect';
const registered = async () => (await requestsTo(ADD)).map(({ body }) => body?.deviceTokenId);
const settle = () => new Promise((resolve) => setTimeout(resolve, 200));

beforeEach(() => localStorage.clear());
afterEach(async () => {
  vi.restoreAllMocks();
  // Otherwise its next request is refused, which would end the next test's session: they share the storage.
  await Promise.all(endings.splice(0).map((end) => end()));
});

test.each([
  ['owner', true, 'SignedInStack'],
  ['resident', true, 'SignedInStack'],
  ['new', false, 'SignedInStack'],
  ['new', true, 'DashboardTypeChoiceStack'],
  ['tech', true, 'TechnicianStack'],
])('%s, keychain feature %s: starts in %s', async (name, keychainFeatureEnabled, stack) => {
  const app = await start();
  Object.assign((await import('#/core/config')).EditionConfig, { keychainFeatureEnabled });
  expect(await signIn(app, name)).toEqual(done);
  expect(app.navigate.mock.calls).toEqual([[stack]]);
});

test.each([
  [{ canPerformInstallation: true, hasMultiplePartners: false }, 'optional'],
  [{ canPerformInstallation: true, hasMultiplePartners: true }, 'enabled'],
  [{ canPerformInstallation: false, hasMultiplePartners: false }, 'enabled'],
])("the partner's ARC status is fetched only for one partner that installs: %j", async (body, arcServiceStatus) => {
  await stub('GET', '/neutral-clone-partner/*', { body });
  const app = await start();
  await signIn(app, 'new');
  expect(app.getState().installation).toMatchObject({ installationConfig: body, arcServiceStatus });
});

test("a customer with a home needs no partner's status, which is fetched again", async () => {
  const installationConfig = { canPerformInstallation: false, hasMultiplePartners: true };
  await stub('GET', '/neutral-clone-partner/*', { status: 500 });
  await stub('GET', '/neutral-clone-partner/*', { body: installationConfig });
  const app = await start();
  expect(await signIn(app)).toEqual(done);
  await vi.waitFor(() => expect(app.getState().installation).toMatchObject({ installationConfig }), 5000);
});

test('a start does not wait for a request that hangs', async () => {
  await signIn(await start());
  const app = await start();
  await stub('GET', '/users/me', { hang: true });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const restored = app.send(app.fetchUser());
  await vi.waitFor(async () => expect(await requestsTo('/users/me')).toHaveLength(2));
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  expect(await restored).toEqual({ done: false, error: 9023 });
});

test("a sign-in gives the account the app's language; a start takes the account's", async () => {
  const app = await start();
  await app.switchLanguage('nb');
  await signIn(app);
  await vi.waitFor(() => expect(app.getState().user.data.language).toBe('nb'));
  const next = await start();
  await next.send(next.fetchUser());
  expect(next.currentLanguage().language).toBe('nb');
});

describe('push registration', () => {
  test.each<[string, string | null, Stub | null, number]>([
    ['has no push token', null, null, 9005],
    ['cannot register', 'push-1', { status: 400, body: { code: 1001 } }, 1001],
  ])('a sign-in that %s fails; the next start signs in and registers', async (_, token, response, error) => {
    if (response) await stub('POST', ADD, response);
    const app = await start(token);
    expect(await signIn(app)).toEqual({ done: false, error });
    expect(app.getState().auth).toMatchObject({ isAuthenticated: false, error });
    expect([app.navigate.mock.calls, secret('email')]).toEqual([[], 'owner@example.com']);

    const next = await start();
    expect(await next.send(next.fetchUser())).toEqual(done);
    await vi.waitFor(() => expect(secret('registered_push_token')).toBe('push-1'));
  });

  test('only a new push token is registered again, also a late one; a failure is silent and retried', async () => {
    await signIn(await start());
    const second = await start();
    await second.send(second.fetchUser());
    await stub('POST', ADD, { status: 500 });
    second.dispatch(second.setDeviceToken('push-2'));
    await vi.waitFor(() => expect(secret('registered_push_token')).toBe('push-2'), 5000);
    expect(second.getState().auth).toMatchObject({ isAuthenticated: true, error: null });
    expect(await registered()).toEqual(['push-1', 'push-2', 'push-2']);
  });

  test.each<{ how: string; act: (app: App) => Promise<App> }>([
    {
      how: 'the response is lost',
      act: async (app) => {
        await stub('POST', DISCONNECT, { status: 500 });
        expect(await app.send(app.logout())).toMatchObject({ done: false });
        return app;
      },
    },
    {
      how: 'the app is killed before the response',
      act: async (app) => {
        await stub('POST', DISCONNECT, { hang: true });
        app.dispatch(app.logout());
        await vi.waitFor(async () => expect(await requestsTo(DISCONNECT)).toHaveLength(1));
        const next = await start();
        expect(await next.send(next.fetchUser())).toEqual(done);
        return next;
      },
    },
  ])('an interrupted sign-out leaves a registered phone: $how', async ({ act }) => {
    const first = await start();
    await signIn(first);
    const app = await act(first);
    await vi.waitFor(async () => expect(await registered()).toEqual(['push-1', 'push-1']));
    expect(app.getState().auth.isAuthenticated).toBe(true);
  });

  test('a push token that arrives during the sign-out is not registered', async () => {
    const app = await start();
    await signIn(app);
    const signedOut = app.send(app.logout());
    app.dispatch(app.setDeviceToken('push-2'));
    await signedOut;
    await settle();
    expect(await registered()).toEqual(['push-1']);
  });

  test('an emulator neither registers nor unregisters', async () => {
    const app = await start(null);
    phone.facts.emulator = true;
    expect([await signIn(app), await app.send(app.logout())]).toEqual([done, done]);
    expect([await requestsTo(ADD), await requestsTo(DISCONNECT)]).toEqual([[], []]);
  });
});

test("a customer who signs in after a technician's failed start inherits nothing", async () => {
  const first = await start();
  await signIn(first, 'tech');
  first.dispatch({ type: 'Home/Locations/SET_ROOT_LOCATION', payload: 'villa' });
  first.flush();

  const app = await start();
  await stub('GET', '/users/me', { status: 500 });
  await app.send(app.fetchUser());
  expect(app.getState().homes.selectedRootId).toBe('villa');
  expect(await signIn(app, 'new')).toEqual(done);
  expect(app.getState().homes.selectedRootId).toBeNull();
  expect(localStorage.getItem('state/homes')).not.toContain('villa');
  expect(storedKeys()).toEqual(['access_token', 'refresh_token', 'registered_push_token']);

  await expireTokens();
  await app.send(app.fetchUserDetails());
  expect(app.getState().user.data.email).toBe('new@example.com');
});

test.each([
  ['', 200],
  [', also if the installation config fails first', 500],
])('a technician without access to the partner keeps no tokens%s', async (_, status) => {
  const app = await start();
  const { COMPANY_ID } = (await import('#/core/config')).EditionConfig;
  const config = `/neutral-clone-partner/${COMPANY_ID}/installation-config`;
  await stub('GET', config, { status, body: {} });
  const release = await hold('GET', '/users/me', { status: 403, body: { code: 2033 } });
  const signedIn = signIn(app, 'tech');
  await vi.waitFor(async () => expect(await requestsTo(config)).toHaveLength(1));
  await release();
  await signedIn;
  expect(app.getState().auth).toMatchObject({ isAuthenticated: false, error: 2033, cognitoError: null });
  expect(storedKeys()).toEqual([]);
});

describe('sign-out', () => {
  test.each<[string, Stub, number | null]>([
    ['an unknown phone counts as unregistered', { status: 404, body: { code: 2301 } }, null],
    ['any other failure leaves the user signed in', { status: 400, body: { code: 1001 } }, 1001],
  ])('%s', async (_, response, error) => {
    const app = await start();
    await signIn(app);
    await stub('POST', DISCONNECT, response);
    expect(await app.send(app.logout())).toEqual({ done: !error, error });
    expect([app.getState().auth.isAuthenticated, storedKeys().length > 0]).toEqual([!!error, !!error]);
  });

  test.each([
    ['fails', () => Promise.reject({ code: 110001 })],
    ['hangs', () => new Promise<never>(() => {})],
  ])('a lost session leaves nothing behind, even if the camera service %s', async (_, cameraLogout) => {
    const app = await start();
    await signIn(app, 'tech');
    app.dispatch({ type: 'Home/Locations/SET_ROOT_LOCATION', payload: 'villa' });
    vi.spyOn((await import('#/platform/cameraService')).cameraService, 'logout').mockImplementation(cameraLogout);

    expect(await app.send(app.logout(false, 9013))).toEqual(done);
    expect(app.navigate).toHaveBeenLastCalledWith('Login', { error: 9013 });
    expect([app.getState().auth.isAuthenticated, app.getState().homes.selectedRootId]).toEqual([false, null]);
    expect([storedKeys(), await requestsTo(DISCONNECT)]).toEqual([[], []]);
  });

  test('a session that is lost while the user is still being fetched does not block the sign-in form', async () => {
    await signIn(await start());
    const app = await start();
    const release = await hold('GET', '/users/me');
    app.dispatch(app.fetchUser());
    expect(await app.send(app.logout(false, 2414))).toEqual(done);
    await release();
    expect(app.getState().auth.loading).toBe(false);
  });

  test('after an account deletion it completes and reports no expired session', async () => {
    const app = await start();
    await signIn(app, 'new');
    const release = await hold('POST', DISCONNECT);
    expect(await app.send(app.deleteAccount())).toEqual(done);
    // Another request meets the void tokens first.
    await app.send(app.fetchUserDetails());
    await release();
    await vi.waitFor(() => expect(app.getState().auth.isAuthenticated).toBe(false), 5000);
    expect(app.navigate.mock.calls.slice(1)).toEqual([['Login', { error: undefined }]]);
  });
});

test.each([
  { writable: true, error: undefined },
  { writable: false, error: 9001 },
])('a sign-out that cannot remove the tokens (can overwrite them: $writable)', async ({ writable, error }) => {
  const app = await start();
  await signIn(app);
  const { secrets } = await import('#/platform/secrets');
  const spies = [vi.spyOn(secrets, 'remove').mockRejectedValue(new Error('locked')), vi.spyOn(secrets, 'set')];
  if (!writable)
    spies[1]?.mockImplementation(() => {
      throw new Error('locked');
    });
  await app.send(app.logout(false));
  for (const spy of spies) spy.mockRestore();
  expect(app.getState().auth.isAuthenticated).toBe(false);
  expect(app.navigate).toHaveBeenLastCalledWith('Login', { error });
  expect(Boolean(secrets.get('access_token') || secrets.get('refresh_token'))).toBe(!writable);
});
