import { setTimeout as sleep } from 'node:timers/promises';
import { afterEach, describe, expect, test, vi } from 'vitest';
import type { RequestAction } from '#/core/store/area/outcome';
import { liveHomes } from '#/testing/liveHomes';

/** Only a test about hanging requests shortens this: on a busy machine, any request may take long. */
const pauses = vi.hoisted(() => ({ ifHanging: 600_000 }));
vi.mock('#/core/utils/backoff', () => ({
  // 0.1, 0.2, 0.4 s and so on.
  backoff: (retry: number) => 100 * 2 ** Math.min(retry, 3),
  hangTimeout: () => pauses.ifHanging,
}));

const { open, stub, hold, emit, sockets, patchState, expireTokens, requestsTo, state } = liveHomes();
type App = Awaited<ReturnType<typeof open>>;
afterEach(() => {
  pauses.ifHanging = 600_000;
  vi.restoreAllMocks();
  phone.foreground();
});

const alarmPath = '/alarm/state/villa';
const reads = async () => (await requestsTo(alarmPath)).length;
const eventually = (assertion: () => unknown) => vi.waitFor(assertion, 30_000);
const shows = (app: App, expected: string) => eventually(() => expect(app.home().alarm.state).toBe(expected));
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
/** Changes the alarm state without an event. */
const setAlarm = (state: 'DISARMED' | 'BREACHED' | 'ARMED_AWAY', timestamp = inSeconds(0)) =>
  patchState({ alarm: { villa: { state, timestamp } } });
const alarmEvent = (state: string, seconds: number) =>
  emit('alarm-state-changed', { state, timestamp: inSeconds(seconds) });
/** Timers that start later only run while a test waits for them, however slow the machine is. */
const stopTime = () => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
const passDeadline = async () =>
  vi.advanceTimersByTimeAsync((await import('#/core/config')).EditionConfig.gatewayResponseTimeout);
/** Lets every timer of a read run out, and gives a repeated one the time to arrive. */
const passRepeats = async () => {
  await vi.advanceTimersByTimeAsync(pauses.ifHanging);
  await sleep(300);
};
const count = ({ seen }: App, pattern: RegExp) => seen.filter(({ type }) => pattern.test(type)).length;
const errorsShown = (app: App) => count(app, /THROW_ERROR|FETCH_HOME_FAILURE/);

describe('a failed read', () => {
  test.each([
    { path: alarmPath, status: 503, body: {} },
    { path: alarmPath, status: 403, body: { code: 1011 } },
    { path: alarmPath, status: 200, body: '<html>' },
    { path: alarmPath, status: 200, body: null },
    { path: alarmPath, status: 200, body: {} },
    { path: '/home/villa', status: 503, body: {} },
  ])('is shown once and repeated: $path responds $status $body', async ({ path, ...response }) => {
    const app = await open();
    await setAlarm('BREACHED');
    await patchState({ homes: { villa: { location: { name: 'Renamed' } } } });
    await stub('GET', path, { ...response, times: 3 });
    await sockets('drop');
    await shows(app, 'BREACHED');
    await eventually(() => expect(app.home().location.name).toBe('Renamed'));
    expect(errorsShown(app)).toBe(1);
    // A repeat that was due during the successful read adds one more.
    await sleep(500);
    const before = await reads();
    await sleep(1000);
    expect(await reads()).toBe(before);
  });

  test("after a gateway's return is repeated, but neither shown nor waited for", async () => {
    const app = await open();
    await setAlarm('BREACHED');
    await stub('GET', alarmPath, { status: 503, body: {}, times: 2 });
    const release = await hold('GET', '/home/villa', { status: 503, body: {} });
    await emit('gateway-changed', { rootLocationId: 'villa', online: true });
    await eventually(async () => expect(await requestsTo('/home/villa')).toHaveLength(2));
    // It would cover "Services".
    expect(app.homes().loading).toBe(false);
    await release();
    await shows(app, 'BREACHED');
    expect(errorsShown(app)).toBe(0);
  });

  test('of the rest of the home still takes the alarm state, and nothing else', async () => {
    const app = await open();
    await setAlarm('BREACHED');
    await patchState({ homes: { villa: { location: { name: 'Renamed' } } } });
    await stub('GET', '/dashboard', { status: 503, body: {}, times: 99 });
    app.dispatch(app.fetchHome('villa'));
    await shows(app, 'BREACHED');
    expect(app.home().location.name).not.toBe('Renamed');
  });

  test('that hangs while its repetition is refused does not leave a new home loading', async () => {
    const app = await open();
    pauses.ifHanging = 400;
    const release = await hold('GET', '/home/cabin', { status: 503, body: {} });
    await stub('GET', '/home/cabin', { status: 403, body: {}, times: 99 });
    app.dispatch(app.switchRootLocation('cabin'));
    await eventually(async () => expect((await requestsTo('/home/cabin')).length).toBeGreaterThan(1));
    await release();
    await eventually(() => expect(app.homes().initialHomeLoading).toBe(false));
  });

  test.each<{ end: string; status?: number; act?: (app: App) => unknown }>([
    { end: 'a success', status: 200 },
    { end: 'a 4xx response', status: 403 },
    { end: 'a switch of homes', act: (app) => app.show('cabin') },
    { end: 'a sign-out', act: (app) => app.dispatch(app.logoutSuccess()) },
  ])('is no longer repeated after $end', async ({ status = 503, act }) => {
    const app = await open();
    await stub('GET', alarmPath, { status, body: { state: 'DISARMED' }, times: 99 });
    stopTime();
    await app.send(app.fetchHome('villa'));
    await act?.(app);
    const before = await reads();
    await passRepeats();
    expect(await reads()).toBe(before);
  });
});

describe('while the socket is down', () => {
  test('the alarm state is polled, and a failure is silent', async () => {
    const app = await open();
    await setAlarm('BREACHED');
    await stub('GET', alarmPath, { status: 503, body: {} });
    pauses.ifHanging = 200;
    await sockets('refuse');
    await shows(app, 'BREACHED');
    expect(errorsShown(app)).toBe(0);
  });

  test('nothing is read in the background', async () => {
    const app = await open();
    const before = await reads();
    phone.background();
    pauses.ifHanging = 200;
    await sockets('refuse');
    await eventually(() => expect(count(app, /SOCKET_DOWN/)).toBe(1));
    await sleep(1000);
    expect(await reads()).toBe(before);
  });
});

test('a start that ends on the sign-in screen reads the alarm state only once', async () => {
  const app = await open();
  app.wsDisconnect();
  const before = await reads();
  const answered = count(app, /FETCH_ALARM_STATE_SUCCESS/);
  stopTime();
  app.dispatch(app.silently(app.fetchAlarmState()));
  await eventually(() => expect(count(app, /FETCH_ALARM_STATE_SUCCESS/)).toBe(answered + 1));
  await passRepeats();
  expect(await reads()).toBe(before + 1);
});

const lock = 'villa-danalock-1';
const turnKey = () => {
  const state = { value: false, lastUpdated: inSeconds(0) };
  return patchState({ homes: { villa: { devices: { [lock]: { features: { lock: { states: { state } } } } } } } });
};
const setOnline = (online: boolean) => patchState({ homes: { villa: { gateway: { online } } } });

/** What the app shows, before and after it has noticed that it missed something. */
const shown = ({ home }: App) => ({
  alarm: home().alarm.state,
  locked: home().devices.find(({ id }) => id === lock)?.features?.lock?.states.state?.value,
  online: home().gateway?.online,
});
describe('every doubt ends in a read', () => {
  test.each<{ doubt: string; miss: (app: App) => unknown; truth: object }>([
    {
      doubt: 'the report of an unlocking is lost',
      async miss(app) {
        const { requestLockAction } = await import('#/screens/deviceDetails/doorLock/state');
        await stub('POST', `/devices/${lock}/lock`, { quiet: true });
        stopTime();
        const sent = app.send(requestLockAction(lock, false));
        await eventually(async () =>
          expect((await state()).homes.villa?.devices[lock]?.features?.lock?.states.state?.value).toBe(false),
        );
        await passDeadline();
        expect(await sent).toEqual({ done: true, error: null });
      },
      truth: { locked: false },
    },
    {
      doubt: 'a door is opened and the gateway goes offline while the socket is down',
      async miss() {
        pauses.ifHanging = 200;
        await sockets('refuse');
        await turnKey();
        await setOnline(false);
      },
      truth: { locked: false, online: false },
    },
    {
      doubt: 'an exit delay ends without its event',
      async miss(app) {
        await patchState({
          homes: { villa: { gateway: { exitEntrySettings: { alarmProfileAway: { exitTime: 1 } } } } },
        });
        await app.send(app.fetchHome('villa'));
        await setAlarm('ARMED_AWAY');
        await alarmEvent('ARM_PENDING', 0);
      },
      truth: { alarm: 'ARMED_AWAY' },
    },
    {
      doubt: 'two alarm events come in reverse order',
      async miss() {
        await setAlarm('DISARMED', inSeconds(9));
        await alarmEvent('DISARMED', 9);
        await alarmEvent('ARMED_AWAY', 5);
      },
      truth: { alarm: 'DISARMED' },
    },
    {
      doubt: 'a breach is missed, and the rest of the home hangs',
      async miss() {
        await setAlarm('BREACHED');
        await stub('GET', '/dashboard', { hang: true, times: 99 });
        await sockets('drop');
      },
      truth: { alarm: 'BREACHED' },
    },
  ])('$doubt', async ({ miss, truth }) => {
    const app = await open();
    expect(shown(app)).toEqual({ alarm: 'DISARMED', locked: true, online: true });
    await miss(app);
    await eventually(() => expect(shown(app)).toMatchObject(truth));
    expect(errorsShown(app)).toBe(0);
  });
});

/** Holds the next request to this path on the phone. Unless it is aborted, it is sent on release. */
function stall(path: string) {
  const send = globalThis.fetch;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  let stalled = false;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (!stalled && String(url).endsWith(path)) {
      stalled = true;
      await released;
    }
    return send(url, init);
  });
  return release;
}
describe('a stalled command', () => {
  const disarm = (app: App) => app.send(app.disarmAlarm({ locationId: 'villa', pin: '1234' }));
  const settled = { done: true, error: null };
  const silent = { done: false, error: null };

  test.each<{ next: string; act?: (app: App) => unknown; outcome: object; alarm: string }>([
    { next: 'fails at its deadline', outcome: { done: false, error: 9014 }, alarm: 'ARMED_AWAY' },
    {
      next: 'is done if the home was disarmed otherwise, and does not undo the next arming',
      async act() {
        await alarmEvent('DISARMED', 1);
        await alarmEvent('ARMED_AWAY', 2);
      },
      outcome: settled,
      alarm: 'ARMED_AWAY',
    },
    {
      next: 'is replaced by the next one, although a breach came in between',
      async act(app) {
        await alarmEvent('BREACHED', 1);
        expect(await disarm(app)).toEqual(settled);
      },
      outcome: silent,
      alarm: 'DISARMED',
    },
  ])('$next', async ({ act, outcome, alarm }) => {
    const app = await open();
    await setAlarm('ARMED_AWAY');
    await app.send(app.fetchHome('villa'));
    await shows(app, 'ARMED_AWAY');
    const release = stall('/alarm/disarm');
    stopTime();
    const sent = app.dispatchRequest(app.dispatch, app.disarmAlarm({ locationId: 'villa', pin: '1234' }));
    await act?.(app);
    await passDeadline();
    expect(await sent).toMatchObject(outcome);
    release();
    await sleep(300);
    expect((await state()).alarm.villa?.state).toBe(alarm);
    expect(app.homes().pending).toBe(false);
  });

  test('does not open a door that was locked after it', async () => {
    const app = await open();
    const { requestLockAction } = await import('#/screens/deviceDetails/doorLock/state');
    const release = stall(`/devices/${lock}/lock`);
    const unlocking = app.send(requestLockAction(lock, false));
    expect(await app.send(requestLockAction(lock, true))).toEqual(settled);
    expect(await unlocking).toEqual(silent);
    release();
    await sleep(300);
    expect((await requestsTo(`/devices/${lock}/lock`)).map(({ body }) => body)).toEqual([{ lock: true }]);
  });
});

describe('an alarm event', () => {
  test('that is dropped as too old triggers a read, which a hanging one does not hold up', async () => {
    const app = await open();
    const before = await reads();
    await stub('GET', alarmPath, { hang: true });
    app.dispatch(app.fetchAlarmState());
    await eventually(async () => expect(await reads()).toBeGreaterThan(before));
    await setAlarm('ARMED_AWAY');
    await alarmEvent('ARMED_AWAY', -300);
    await shows(app, 'ARMED_AWAY');
  });

  test('that is delivered twice does not hide a breach', async () => {
    const app = await open();
    await setAlarm('BREACHED', inSeconds(9));
    for (const [state, seconds] of [
      ['ARMED_AWAY', 5],
      ['BREACHED', 9],
      ['ARMED_AWAY', 5],
    ] as const)
      await alarmEvent(state, seconds);
    await shows(app, 'BREACHED');
  });

  test('that comes during a read wins over its response', async () => {
    const app = await open();
    const outdated = { state: 'ARMED_AWAY', timestamp: inSeconds(-9) };
    const release = await hold('GET', alarmPath, { status: 200, body: outdated });
    const before = count(app, /FETCH_ALARM_STATE_SUCCESS/);
    app.dispatch(app.silently(app.fetchAlarmState()));
    await alarmEvent('BREACHED', 1);
    await release();
    await eventually(() => expect(count(app, /FETCH_ALARM_STATE_SUCCESS/)).toBeGreaterThan(before));
    expect(app.home().alarm.state).toBe('BREACHED');
  });

  test('of an arming that is given during a read confirms it, and the read shows no error', async () => {
    const app = await open();
    const before = await reads();
    const release = await hold('GET', alarmPath);
    app.dispatch(app.fetchAlarmState());
    await eventually(async () => expect(await reads()).toBeGreaterThan(before));
    expect(await arm(app)).toEqual({ done: true, error: null });
    await release();
    expect(errorsShown(app)).toBe(0);
  });

  test('right after a load is taken although the phone is slightly ahead', async () => {
    // A contradicting measurement makes the app forget the offset that earlier tests established.
    (await import('#/core/api/serverClock')).readServerClock(new Date(0).toUTCString(), Date.now(), Date.now());
    const now = Date.now;
    vi.spyOn(Date, 'now').mockImplementation(() => now() + 300);
    const app = await open();
    await app.send(app.fetchHome('villa'));
    const timestamp = new Date(now()).toISOString();
    app.dispatch(app.updateAlarmState({ state: 'BREACHED', timestamp }));
    expect(app.home().alarm.state).toBe('BREACHED');
  });

  const arm = (app: App) => app.send(app.armAlarm({ locationId: 'villa', alarmProfile: 'ARMED_AWAY' }));
  test.each<{ next: string; act?: (app: App) => unknown; armed?: true; refused?: true; timeouts: number }>([
    { next: 'nothing', timeouts: 1 },
    { next: 'a read that finds the home armed', armed: true, timeouts: 0 },
    { next: 'an error response', refused: true, timeouts: 0 },
    { next: '"arm-failed"', act: () => emit('arm-failed', { eventTime: inSeconds(0) }), timeouts: 0 },
    { next: 'a switch of homes', act: (app) => app.dispatch(app.switchRootLocation('cabin')), timeouts: 0 },
  ])('that does not show the arming leaves its wait open, then $next', async ({ act, armed, refused, timeouts }) => {
    const app = await open();
    if (armed) await setAlarm('ARMED_AWAY');
    stopTime();
    const release = await hold('POST', '/alarm/arm', { status: refused ? 400 : 200, body: { code: 2023 } });
    const sent = arm(app);
    app.dispatch(app.updateAlarmState({ state: 'DISARMED', timestamp: inSeconds(0) }));
    expect(app.homes().pending).toBe(true);
    await act?.(app);
    await release();
    // Whatever ends the wait does so without the passing of time.
    if (timeouts === 0) await sent;
    await passDeadline();
    await sent;
    expect(count(app, /DoorLock\/THROW_ERROR/)).toBe(timeouts);
  });
});

describe('the session and the selection', () => {
  test.each<{ how: string; act: (app: App) => void; selected: string }>([
    {
      how: 'A, B, A in one tick',
      act: (app) => ['villa', 'cabin', 'villa'].map((id) => app.dispatch(app.switchRootLocation(id))),
      selected: 'villa',
    },
    { how: 'a selection without a load', act: (app) => app.dispatch(app.setRootLocation('cabin')), selected: 'cabin' },
  ])('the socket follows the selected home after $how', async ({ act, selected }) => {
    const app = await open();
    app.seen.length = 0;
    act(app);
    await eventually(() => expect(app.seen).toContainEqual(app.eventsMissed(selected)));
    await sleep(300);
    expect(count(app, /EVENTS_MISSED/)).toBe(1);
  });

  test.each([{}, '<html>', null])('a token refresh that responds %j keeps the tokens', async (body) => {
    const app = await open();
    await expireTokens();
    await stub('POST', '/oauth/v2/refresh-token', { status: 200, body });
    expect(await app.send(app.fetchRules('villa'))).toEqual({ done: false, error: 9001 });
    expect(await app.send(app.fetchRules('villa'))).toEqual({ done: true, error: null });
  });

  test('a device without features does not fail the next load', async () => {
    const app = await open();
    const { location, devices } = app.home();
    const body = { location, devices: devices.map((device) => ({ ...device, features: null })) };
    await stub('GET', '/home/villa', { status: 200, body });
    for (const _ of [1, 2]) expect(await app.send(app.fetchHome('villa'))).toEqual({ done: true, error: null });
    expect(app.home().devices).toEqual(devices);
  });

  test('a lost home is left although the clock was set back', async () => {
    const app = await open('cabin');
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() - 3_600_000 });
    await stub('GET', '/locations', { status: 200, body: [{ locationId: 'villa' }] });
    await app.send(app.fetchRootLocations());
    expect(app.homes().selectedRootId).toBe('villa');
  });
});

test('malformed events are acknowledged, logged and dropped', async () => {
  const app = await open();
  await eventually(() => expect(app.homes().initialHomeLoading).toBe(false));
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const device = { rootLocationId: 'villa', id: 'villa-bulb-1' };
  const group = { locationId: 'villa', id: Object.keys((await state()).homes.villa!.groups)[0], value: 1 };
  const malformed: [string, object][] = [
    ['device-name-changed', { ...device, name: { text: 'Lamp' } }],
    ['device-info-changed', { ...device, name: {} }],
    ['device-info-changed', { ...device, ...JSON.parse('{"__proto__":{"online":false}}') }],
    ['device-state-changed', { ...device, deviceId: device.id, changes: [null] }],
    ['device-deleted', { ...device, rootLocationId: 'constructor' }],
    ['alarm-state-changed', {}],
    ['user-location-changed', {}],
    ['device-group-state-changed', { ...group, feature: 'generic', state: '__proto__' }],
  ];
  const before = app.homes();
  for (const [type, data] of malformed) expect(await emit(type, data)).toEqual({ acknowledged: 1 });
  expect(app.homes()).toBe(before);
  expect(logged).toHaveBeenCalledTimes(malformed.length);

  const bulb = () => app.home().devices.find(({ id }) => id === device.id);
  for (const manualName of [null, true, 'Lamp']) {
    await emit('device-name-changed', { ...device, name: `Lamp ${manualName}`, manualName, unknown: [] });
    expect(bulb()?.name).toBe(`Lamp ${manualName}`);
  }
  for (const networkLinkDeviceId of ['villa-smartplug-1', null]) {
    await emit('device-info-changed', { ...device, networkLinkDeviceId });
    expect(bulb()?.networkLinkDeviceId).toBe(networkLinkDeviceId ?? undefined);
  }
  for (const [state, timestamp] of [
    ['NEW_STATE', null],
    ['BREACHED', 'soon'],
  ]) {
    await emit('alarm-state-changed', { state, timestamp });
    expect(app.home().alarm.state).toBe(state);
  }
});

const locationId = 'villa';
const period = { validFrom: inSeconds(0), validTo: inSeconds(3600) };
test.each<[path: string, create: (app: App) => RequestAction]>([
  ['/rule-engine/rules', (app) => app.createRule({ locationId, ruleType: 'AUTO_ARM', name: 'Night', enabled: true })],
  ['/device-groups', (app) => app.createGroup({ locationId, name: 'Lamps', devices: ['villa-smartplug-1'] })],
  ['/guest-users', (app) => app.createGuestUser({ locationId, name: 'Eva', ...period })],
  ['/locations', (app) => app.createLocation({ parentId: 'villa-floor-0', name: 'Pantry' })],
  [
    '/aubrel/rules/temperature',
    (app) =>
      app.createAubrelTemperatureRule({ locationId, name: 'Frost', minTemperature: 5, devices: ['villa-humidity-1'] }),
  ],
])('POST %s whose response is lost is not sent again if it has succeeded', async (path, create) => {
  const app = await open();
  const [request, again] = [create(app), create(app)];
  const { fetch } = globalThis;
  const network = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const response = await fetch(url, init);
    if (init?.method === 'POST') throw new TypeError('Network request failed');
    return response;
  });
  expect(await app.send(request)).toMatchObject({ done: false });
  network.mockRestore();
  expect(await app.send(again)).toMatchObject({ done: true });
  expect((await requestsTo(path)).filter(({ method }) => method === 'POST')).toHaveLength(1);
});
