import { afterEach, describe, expect, test, vi } from 'vitest';
import type { RequestAction } from '#/core/store/area';
import { liveHomes } from '#/testing/liveHomes';

const backend = liveHomes();
afterEach(() => vi.restoreAllMocks());

const yale = 'villa-yaledoorman-1';
const idLock = 'villa-idlock-1';
const ulf = { userId: 'user', rootLocationId: 'villa' };

async function open(id = yale) {
  const app = await backend.open();
  const actions = await import('./state');
  const slice = () => app.getState().doorLock;
  /** Resolves with the request's final outcome, after the gateway's confirmation. */
  const run = <Result>(request: RequestAction<unknown, Result>) => app.dispatchRequest(app.dispatch, request);
  app.dispatch(actions.initializeState(id));
  await run(actions.fetchUsers());
  return { ...app, ...actions, slice, run, user: (userId: string) => slice().users.find((one) => one.id === userId) };
}
async function shortenTimeout() {
  const { EditionConfig } = await import('#/core/config');
  vi.spyOn(EditionConfig, 'gatewayResponseTimeout', 'get').mockReturnValue(600);
}

describe('writes', () => {
  test('only an event of the same lock, user and type confirms a deletion', async () => {
    const app = await open();
    await backend.stub('DELETE', `/devices/${yale}/access`, { quiet: true });
    const outcome = app.run(app.deleteUserAccess({ ...ulf, userId: 'owner', type: 'tag' }));
    const own = { rootLocationId: 'villa', deviceId: yale, userId: 'owner', type: 'tag' };
    for (const other of [
      { userId: 'anna' },
      { type: 'finger' },
      { deviceId: idLock },
      { deviceId: idLock, type: 'pin' },
    ])
      await app.event('doorlock-access-deleted', { ...own, ...other });
    expect(app.slice()).toMatchObject({ gatewayEvent: { pending: true }, message: null });
    expect(app.user('owner')?.accessTypes).toContain('pin');

    await app.event('doorlock-access-deleted', own);
    expect((await outcome).done).toBe(true);
    expect(app.slice()).toMatchObject({ gatewayEvent: { pending: false }, message: expect.stringMatching(/tag/i) });
    expect(app.user('owner')?.accessTypes).toEqual(['pin']);
  });

  test.each([
    ['a code in use', '111111', 2044],
    ['a silent gateway', '654321', 9014],
  ])('%s ends the wait, and a later event shows no success', async (_, value, error) => {
    const app = await open();
    await shortenTimeout();
    await backend.stub('PATCH', `/devices/${yale}/access`, { quiet: true });
    app.dispatch(app.setMessage('unshown'));
    expect(await app.run(app.updateUserAccess({ ...ulf, type: 'pin', value }))).toMatchObject({ error });
    expect(app.slice()).toMatchObject({ error, gatewayEvent: { pending: false } });
    await app.event('doorlock-access-updated', { userId: 'user', partOfAlarmSystem: true });
    expect(app.slice().message).toBeNull();
    expect(app.user('user')?.partOfAlarmSystem).toBe(true);
  });

  test('a lock that never confirms is told of, though the next one is open by then', async () => {
    const app = await open();
    await shortenTimeout();
    await backend.stub('DELETE', `/devices/${yale}/access`, { quiet: true });
    const first = app.run(app.deleteUserAccess({ ...ulf, type: 'pin' }));
    // The second command has the usual time.
    vi.restoreAllMocks();
    app.dispatch(app.initializeState(idLock));
    expect(await app.run(app.updateSettings({ volume: 'high' }))).toMatchObject({ done: true });
    expect(app.slice().gatewayEvent.pending).toBe(false);
    expect(await first).toMatchObject({ error: 9014 });
    expect(app.slice()).toMatchObject({ deviceId: idLock, error: 9014 });
  });

  test('a setting is pending until the response, and confirmed by its own event, even an early one', async () => {
    const app = await open(idLock);
    const release = await backend.hold('PATCH', `/devices/${idLock}/settings`, { quiet: true });
    const outcome = app.run(app.updateSettings({ volume: 'high' }));
    const own = { locationId: 'villa', deviceId: idLock, settingName: 'volume', value: 'high' };
    await app.event('doorlock-settings-changed', { ...own, deviceId: yale });
    await app.event('doorlock-settings-changed', { ...own, settingName: 'language', value: 'nb' });
    expect(app.slice()).toMatchObject({ gatewayEvent: { pending: true }, settingsPending: { volume: true } });
    await app.event('doorlock-settings-changed', own);
    await release();
    expect((await outcome).done).toBe(true);
    expect(app.slice().settingsPending).toEqual({ volume: false });
  });
});

test.each([
  ['while the phone slept is done once the socket is back', 'drop'],
  ['is also done where the network blocks the socket', 'refuse'],
] as const)('what a lock has confirmed %s', async (_, action) => {
  const app = await open();
  for (const method of ['POST', 'PATCH', 'DELETE'])
    await backend.stub(method, `/devices/${yale}/access`, { quiet: true });
  const code = { type: 'pin', value: '654321', sendEmailNotification: false } as const;
  const outcomes = [
    app.run(app.createUserAccess({ ...ulf, userId: 'anna', ...code })),
    app.run(app.deleteUserAccess({ ...ulf, type: 'pin' })),
    app.run(app.updateUserAccess({ ...ulf, userId: 'owner', partOfAlarmSystem: false })),
  ];
  const accepted = () => app.seen.filter(({ type }) => /_ACCESS_SUCCESS$/.test(String(type)));
  await vi.waitFor(() => expect(accepted()).toHaveLength(3));
  expect(app.slice().gatewayEvent.pending).toBe(true);
  await backend.sockets(action);
  for (const outcome of outcomes) expect(await outcome).toMatchObject({ done: true });
  expect(app.user('anna')?.accessTypes).toEqual(['pin']);
  // The people of another home have nothing to do with this lock.
  await backend.sockets('accept');
  await app.show('cabin');
  expect(await backend.requestsTo('/locations/cabin/users')).toEqual([]);
});

test("guests follow the home's fetch and keep their accesses", async () => {
  const app = await open();
  const validTo = '2040-01-01T00:00:00.000Z';
  await backend.patchState({ homes: { villa: { guests: { 'villa-guest-1': { validTo }, 'villa-guest-2': null } } } });
  await app.run(app.fetchGuestUsers('villa'));
  expect(app.slice().users.filter(app.isGuest)).toMatchObject([{ validTo, accessTypes: ['pin'] }]);
  expect(app.user('owner')).toMatchObject({ accessTypes: ['pin', 'tag'] });
});

test("a guest's access no longer disarms the home once the last one is deleted", async () => {
  const app = await open();
  const userId = 'villa-guest-1';
  await app.event('doorlock-access-updated', { userId, partOfAlarmSystem: true });
  await app.event('doorlock-access-deleted', { userId, type: 'tag' });
  expect(app.user(userId)).toMatchObject({ accessTypes: ['pin'], partOfAlarmSystem: true });
  await app.event('doorlock-access-deleted', { userId, type: 'pin' });
  expect(app.user(userId)).toMatchObject({ accessTypes: [], partOfAlarmSystem: false });
});

test("one lock's late users and events are not stored for the next", async () => {
  const app = await open();
  const release = await backend.hold('GET', `/devices/${yale}/*`, { times: 2 });
  const late = [app.run(app.fetchUsers()), app.run(app.fetchAccessActivity())];
  app.dispatch(app.initializeState(idLock));
  await release();
  await Promise.all(late);
  expect(app.slice()).toMatchObject({ loading: false, users: [], accessActivity: { loading: false, events: [] } });
});

test.each([
  [1, 50],
  [60, 50],
  [160, 200],
])('%i events that follow on the %i listed ones neither repeat, hide nor displace any', async (later, listed) => {
  const app = await open();
  const times = () => app.slice().accessActivity.events.map(({ timestamp }) => timestamp);
  const history = Array.from({ length: 300 + later }, (_, minutes) => ({
    featureState: 'reportautolock',
    value: true,
    lastUpdated: new Date(Date.now() - minutes * 60_000).toISOString(),
  }));
  const store = (events: typeof history) =>
    backend.patchState({ homes: { villa: { devices: { [yale]: { history: events } } } } });
  await store(history.slice(later));
  await app.run(app.fetchAccessActivity());
  while (times().length < listed) await app.run(app.fetchAccessActivity(false));
  await store(history);
  while (!app.slice().accessActivity.fetchedAll) await app.run(app.fetchAccessActivity(false));
  expect(times()).toEqual(history.slice(later).map(({ lastUpdated }) => lastUpdated));
});

test('the history loads one page at a time to its end, and a refresh wins over an older page', async () => {
  const app = await open();
  const history = () => [app.slice().accessActivity.events.length, app.slice().accessActivity.fetchedAll];
  await app.run(app.fetchAccessActivity());
  expect(history()).toEqual([50, false]);
  await Promise.all([app.run(app.fetchAccessActivity(false)), app.run(app.fetchAccessActivity(false))]);
  expect(history()).toEqual([70, true]);
  expect(await backend.requestsTo(`/devices/${yale}/event-history`)).toHaveLength(2);

  const release = await backend.hold('GET', `/devices/${yale}/event-history`);
  const older = app.run(app.fetchAccessActivity());
  await vi.waitFor(async () => expect(await backend.requestsTo(`/devices/${yale}/event-history`)).toHaveLength(3));
  await app.run(app.fetchLastEvents());
  await release();
  await older;
  expect(history()).toEqual([5, false]);
});

describe('the lock action', () => {
  test.each([
    ['a report of the same value', undefined, { result: { reported: true }, error: null }],
    ['a refusal', { status: 400, body: { code: 2018 } }, { error: 2018 }],
    ['silence', { status: 200, body: {} }, { result: { reported: false }, error: null }],
  ])('the spinner ends at %s', async (name, stub, expected) => {
    const app = await open();
    if (name === 'silence') await shortenTimeout();
    if (stub) await backend.stub('POST', `/devices/${idLock}/lock`, stub);
    const outcome = app.run(app.requestLockAction(idLock, true));
    expect(app.slice().lockActionPending).toBe(true);
    expect(await outcome).toMatchObject(expected);
    expect(app.slice()).toMatchObject({ lockActionPending: false, loading: false, error: expected.error });
  });

  test('of two commands, the last to end clears the spinner', async () => {
    const app = await open();
    await backend.stub('POST', '/devices/*', { status: 200, body: {}, times: 2 });
    const [first, second] = [yale, idLock].map((id) => app.run(app.requestLockAction(id, true)));
    await app.event('doorlock-failed-to-lock', { deviceId: yale });
    expect(await first).toMatchObject({ done: false, error: 9018 });
    expect(app.slice()).toMatchObject({ lockActionPending: true, error: 9018 });
    await app.event('doorlock-failed-to-lock', {});
    await second;
    expect(app.slice().lockActionPending).toBe(false);
  });

  test('a replaced or closed prompt ends as dismissed, and a code goes only to the lock that asked', async () => {
    const app = await open();
    const closed = app.run(app.requestLockAction(yale, false));
    app.dispatch(app.initializeState(yale));
    const replaced = app.run(app.requestLockAction('villa-yaledoorman-2', false));
    const stale = app.slice().doorCodeInput.id;
    const asking = app.run(app.requestLockAction(yale, false));
    for (const ended of [closed, replaced]) expect(await ended).toMatchObject({ error: null });
    expect(app.slice().lockActionPending).toBe(false);

    app.dispatch(app.submitDoorCode({ id: stale, pin: '999999' }));
    app.dispatch(app.submitDoorCode({ id: app.slice().doorCodeInput.id, pin: '111111' }));
    expect(await asking).toMatchObject({ result: { reported: true } });
    const sent = (await backend.requests('POST')).filter(({ path }) => path.endsWith('/lock'));
    expect(sent).toMatchObject([{ path: `/devices/${yale}/lock`, body: { lock: false, pin: '111111' } }]);
    expect(JSON.stringify(app.slice())).not.toContain('111111');
  });
});
