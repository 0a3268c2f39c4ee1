import { expect, test, vi } from 'vitest';
import type { ArcStatus } from '#/core/enums';
import type { AlertOptions } from '#/platform/alert';
import { homeRecord } from '#/testing/homes';
import { liveHomes } from '#/testing/liveHomes';
import { type HomesState, initialState } from '../state';

const questions: { alert: AlertOptions; press: (index: number) => void }[] = [];
vi.mock('#/platform/alert', () => ({
  systemAlert: (alert: AlertOptions) => new Promise<number>((press) => questions.push({ alert, press })),
}));

const { open, modules, createStore, stub, hold, emit, patchState, sockets, requestsTo } = liveHomes();
const done = { done: true, error: null };
const loadsOf = async (id: string) => (await requestsTo(`/home/${id}`)).length;
const live = async () => (await emit('user-invited-to-location')).acknowledged === 1;

/** Starts the app from persisted state. */
async function start(stored: Partial<HomesState> = {}) {
  const app = modules();
  await app.login('owner@example.com', 'Demo-1234');
  const store = createStore({ homes: { ...initialState, ...stored } });
  return { ...app, ...store, homes: () => store.getState().homes };
}
const settled = ({ homes }: { homes: () => HomesState }) =>
  vi.waitFor(() => expect([homes().loading, homes().initialHomeLoading]).toEqual([false, false]));

test('the first home is loaded once, again after each gap in its events, and once when the app returns', async () => {
  const app = await start({ locations: { villa: homeRecord('villa') } });
  app.dispatch(app.fetchRootLocations());
  await settled(app);
  expect(await live()).toBe(true);
  expect(app.homes()).toMatchObject({ selectedRootId: 'villa', rootLocations: [{ name: 'Villa' }, { name: 'Cabin' }] });
  expect(await loadsOf('villa')).toBe(1);

  await sockets('drop');
  await vi.waitFor(async () => expect(await loadsOf('villa')).toBe(2));
  await settled(app);

  await emit('gateway-changed', { rootLocationId: 'villa', online: true });
  await vi.waitFor(async () => expect(await loadsOf('villa')).toBe(3));
  await settled(app);

  // As the dashboard does it.
  app.dispatch(app.fetchHome('villa'));
  app.wsConnect('villa');
  await vi.waitFor(async () => expect([await live(), app.homes().loading]).toEqual([true, false]));
  expect(await loadsOf('villa')).toBe(4);
});

const stored = { locations: { cabin: homeRecord('cabin') }, selectedRootId: 'cabin' };
test.each<{ what: string; lists?: object[]; status?: number; picks?: string; next: string | null }>([
  { what: 'stays when it can be read', next: 'cabin' },
  { what: 'gives way to the first when it cannot', status: 403, next: 'villa' },
  { what: 'stays when the server fails', status: 503, next: 'cabin' },
  { what: 'gives way to nothing when the user has no home left', lists: [], next: null },
  { what: 'gives way to what the user picks meanwhile', status: 403, picks: 'cabin', next: 'cabin' },
])('the persisted home $what', async ({ lists, status, picks, next }) => {
  const app = await start(stored);
  if (lists) await stub('GET', '/locations', { status: 200, body: lists });
  const release = status && (await hold('GET', '/home/cabin', { status, body: { code: 1001 } }));
  const listed = app.untilAccepted(app.dispatch, app.fetchRootLocations());
  if (release) {
    await vi.waitFor(async () => expect(await loadsOf('cabin')).toBe(1));
    if (picks) app.dispatch(app.setRootLocation(picks));
    await release();
  }
  expect(await listed).toEqual(done);
  expect(app.homes().selectedRootId).toBe(next);
  expect(Object.keys(app.homes().locations)).toEqual(lists ? [] : ['cabin']);
  // The socket also unsubscribes from a lost home.
  if (lists) await vi.waitFor(async () => expect(await live()).toBe(true));
});

test('revoked access switches to another home, or to none after the last one', async () => {
  const app = await open('cabin');
  // As during the home's first load.
  app.dispatch(app.setInitialHomeLoading(true));
  await emit('user-location-deleted', { locationId: 'cabin' });
  await settled(app);
  expect(app.homes()).toMatchObject({ selectedRootId: null, locations: {}, rootLocations: [] });
  app.dispatch(app.fetchRootLocations());
  await vi.waitFor(() => expect(app.homes().selectedRootId).toBe('villa'));
  await settled(app);
  app.dispatch(app.handleRootLocationAccessRevoked({ locationId: 'villa' }));
  await vi.waitFor(() => expect(Object.keys(app.homes().locations)).toEqual(['cabin']));
  expect(app.homes()).toMatchObject({ selectedRootId: 'cabin', rootLocations: [{ locationId: 'cabin' }] });
});

test('a load that ends after the access was revoked does not bring the home back', async () => {
  const app = await open('villa');
  const release = await hold('GET', '/home/villa');
  const load = app.send(app.fetchHome('villa'));
  await vi.waitFor(async () => expect(await loadsOf('villa')).toBeGreaterThan(1));
  app.dispatch(app.handleRootLocationAccessRevoked({ locationId: 'villa' }));
  await release();
  await load;
  expect(Object.keys(app.homes().locations)).not.toContain('villa');
});

test.each([1001, 2001])('a deleted home is reported as lost, also by a silent read (code %i)', async (code) => {
  const app = await open('cabin');
  for (const request of [app.fetchHome('cabin'), app.silently(app.fetchHome('cabin'))]) {
    app.dispatch(app.clearError());
    await stub('GET', '/home/cabin', { status: 404, body: { code } });
    await app.send(request);
    expect(app.homes().error).toBe(1001);
  }
});

test('a home that somebody else renames has one name', async () => {
  const app = await open('villa');
  await emit('user-location-changed', { locationId: 'villa', name: 'Hut' });
  expect(app.homes().rootLocations).toMatchObject([{ name: 'Hut' }]);
  expect(app.homes().locations.villa?.location.name).toBe('Hut');
});

test('losing another home keeps the selected one', async () => {
  const app = await open('villa');
  for (const locationId of ['hut', 'shed']) app.dispatch(app.putRootLocation({ locationId } as never));
  expect(app.homes().rootLocations).toContainEqual({ locationId: 'hut' });
  app.dispatch(app.setRootLocation('shed'));
  app.dispatch(app.handleRootLocationAccessRevoked({ locationId: 'hut' }));
  expect(app.homes().selectedRootId).toBe('shed');
  expect(app.homes().rootLocations).not.toContainEqual({ locationId: 'hut' });
});

test.each([{ cached: true }, { cached: false }])(
  'actions received during a fetch are not undone by its response (home cached: $cached)',
  async ({ cached }) => {
    const app = await start({ selectedRootId: 'villa', locations: cached ? { villa: homeRecord('villa') } : {} });
    const old = { state: 'ARMED_AWAY', timestamp: new Date(Date.now() - 60_000).toISOString() };
    const release = await hold('GET', '/alarm/state/villa', { status: 200, body: old, times: 2 });
    const loaded = app.untilAccepted(app.dispatch, app.fetchHome('villa'));
    // The first read of a cached home's alarm does not wait for the socket.
    const reads = cached ? 2 : 1;
    await vi.waitFor(async () => expect((await requestsTo('/alarm/state/villa')).length).toBeGreaterThanOrEqual(reads));
    await vi.waitFor(async () => expect(await live()).toBe(true));
    const timestamp = new Date().toISOString();
    const alarm = { state: 'BREACHED', timestamp };
    // Also in the data, as a socket that connects late causes another read.
    await patchState({ alarm: { villa: { state: 'BREACHED', timestamp } } });
    await emit('alarm-state-changed', alarm);
    const offline = { rootLocationId: 'villa', id: 'villa-smartplug-1', online: false };
    await emit('device-info-changed', offline);
    await emit('gateway-changed', { ...offline, timestamp, sequence: 1e9 });
    const rule = { id: 'villa-rule-1', body: { enabled: false } };
    expect(await app.untilAccepted(app.dispatch, app.updateRule(rule))).toEqual(done);
    await release();
    expect([await loaded, app.homes().automation.loading]).toEqual([done, false]);
    const villa = app.homes().locations.villa!;
    expect(villa.alarm).toMatchObject(alarm);
    expect(villa.gateway?.online).toBe(false);
    expect(villa.devices.find(({ id }) => id === offline.id)?.online).toBe(false);
    expect(villa.automation.rules.find(({ id }) => id === rule.id)?.enabled).toBe(false);
  },
);

test('a response that arrives after that of a later request is dropped', async () => {
  const app = await open();
  const releases = [
    await hold('GET', '/home/villa', { status: 200, body: { location: { id: 'villa', name: 'Old' } } }),
    await hold('GET', '/rule-engine/rules', { status: 200, body: [] }),
  ];
  const first = [app.fetchHome('villa'), app.fetchRules('villa')].map(app.send);
  await vi.waitFor(async () => expect(await requestsTo('/rule-engine/rules')).toHaveLength(1));
  await Promise.all([app.fetchHome('villa'), app.fetchRules('villa')].map(app.send));
  const { location, automation } = app.home();
  expect([location.name, automation.rules.length > 0]).toEqual(['Villa', true]);
  for (const release of releases) await release();
  expect(await Promise.all(first)).toEqual([done, done]);
  expect([app.home().location, app.home().automation.rules]).toEqual([location, automation.rules]);
});

test('a failed alarm state request gives the state UNKNOWN and an error', async () => {
  const app = await start();
  await stub('GET', '/alarm/state/villa', { status: 403, body: { code: 1011 }, times: 99 });
  app.dispatch(app.switchRootLocation('villa'));
  await settled(app);
  expect(app.homes().locations.villa?.alarm.state).toBe('UNKNOWN');
  expect(app.homes().alarm.error).toBe(1011);
});

test('a refetched home keeps newer values, and the references of unchanged data', async () => {
  const app = await open();
  const device = () => app.home().devices.find(({ id }) => id === 'villa-smartplug-1')!;
  const timestamp = new Date(Date.now() + 60_000).toISOString();
  const changes = [{ feature: 'smartplug', stateName: 'onoff', value: 'newer' }];
  app.dispatch(app.setDeviceState({ rootLocationId: 'villa', deviceId: device().id, changes, timestamp }));
  const before = app.home();
  const plug = device();
  await app.send(app.fetchHome('villa'));
  expect(device().features?.smartplug?.states.onoff?.value).toBe('newer');
  expect(device()).not.toBe(plug);
  const changed = app.home().devices.filter((one, at) => one !== before.devices[at]);
  expect(changed.map(({ id }) => id)).toEqual([plug.id]);
  for (const part of ['automation', 'widgets', 'location', 'services', 'alarm'] as const)
    expect(app.home()[part], part).toBe(before[part]);
});

test('a room is added once, whether the response or the event arrives first', async () => {
  const app = await open();
  const floors = () => app.home().location.children ?? [];
  const rooms = (floor: string) => floors().find(({ name }) => name === floor)?.children ?? [];

  expect(
    await app.send(app.createRoomWithFloor({ rootLocationId: 'villa', floorName: '7', roomName: 'Attic' })),
  ).toEqual(done);
  const attic = rooms('7')[0]!;
  expect([rooms('7').length, app.homes().lastCreatedRoomId]).toEqual([1, attic.id]);

  const floorId = floors().at(-1)!.id;
  await app.send(app.createLocation({ parentId: floorId, name: 'Loft' }));
  const loft = rooms('7')[1]!;
  expect([rooms('7').length, app.homes().lastCreatedRoomId]).toEqual([2, loft.id]);
  // Someone else renames the first one.
  await app.event('location-info-changed', { ...attic, name: 'Studio', parentId: floorId, rootId: 'villa' });
  expect(rooms('7')).toEqual([{ ...attic, name: 'Studio' }, loft]);
  expect(app.homes().lastCreatedRoomId).toBe(loft.id);

  await app.send(app.deleteRoomWithFloor({ roomId: attic.id, floorId }));
  expect(rooms('7')).toEqual([loft]);
  app.dispatch(app.setLocation(floorId));
  await app.send(app.deleteRoomWithFloor({ roomId: loft.id, floorId }));
  expect(floors().some(({ id }) => id === floorId)).toBe(false);
  expect(app.homes().selectedLocationId).toBeNull();
});

test('the home is refetched after a partly failed change', async () => {
  const app = await open();
  await stub('POST', '/locations', { times: 1 });
  await stub('POST', '/locations', { status: 400, body: { code: 2004 } });
  const floor = { rootLocationId: 'villa', floorName: '8', roomName: 'Attic' };
  expect(await app.send(app.createRoomWithFloor(floor))).toEqual({ done: false, error: 2004 });
  await vi.waitFor(() => expect(app.home().location.children?.at(-1)).toMatchObject({ name: '8', children: [] }));
});

test.each<{ service: ArcStatus; level: unknown; says?: 'yes' | 'no'; error: number | null }>([
  { service: 'optional', level: 'GUARD', error: null },
  { service: 'optional', level: 'NOT_AVAILABLE', says: 'yes', error: null },
  { service: 'optional', level: 'NOT_AVAILABLE', says: 'no', error: 9010 },
  { service: 'optional', level: { code: 2500 }, says: 'yes', error: null },
  { service: 'enabled', level: 'NOT_AVAILABLE', error: 9003 },
  { service: 'enabled', level: { code: 2500 }, error: 2500 },
  { service: 'disabled', level: 'NOT_AVAILABLE', error: null },
])('a new address, when the centre is $service and reports $level (the user: $says)', async (row) => {
  const { service, level, says, error } = row;
  const location = { id: 'villa', name: 'Villa', address: { zipCode: '0150', countryCode: 'NO', street: 'Old' } };
  const villa = homeRecord('villa', { location, arcServiceStatus: service });
  const app = await start({ selectedRootId: 'villa', locations: { villa } });
  await stub('GET', '/arc/availability/*', { status: typeof level === 'string' ? 200 : 400, body: level });
  questions.length = 0;
  const address = { ...location.address, zipCode: '9999' };
  const sent = app.untilAccepted(app.dispatch, app.updateRootLocation({ name: 'Villa', address }));
  if (says) {
    await vi.waitFor(() => expect(questions).toHaveLength(1));
    const [{ alert, press }] = questions as [(typeof questions)[number]];
    press(alert.buttons!.findIndex(({ text }) => text === says));
  }
  expect(await sent).toEqual({ done: error === null, error });
  expect(app.homes().locations.villa?.location.address?.zipCode).toBe(error === null ? '9999' : '0150');
});

test('a burst of new devices refetches the home once, a second after the last', async () => {
  const app = await open();
  const loads = () => app.seen.filter((action) => app.fetchHome.match(action) && !action.meta.silent).length;
  const before = loads();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  for (const rootLocationId of ['villa', 'cabin', 'villa']) {
    await vi.advanceTimersByTimeAsync(900);
    app.dispatch(app.handleDeviceCreated({ rootLocationId }));
  }
  await vi.advanceTimersByTimeAsync(999);
  expect(loads()).toBe(before);
  await vi.advanceTimersByTimeAsync(5000);
  expect(loads()).toBe(before + 1);
});
