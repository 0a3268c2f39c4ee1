import { expect, test, vi } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open, stub, hold, requests } = liveHomes();
type App = Awaited<ReturnType<typeof open>>;

const [one, two] = [
  { id: 'one', name: 'One' },
  { id: 'two', name: 'Two' },
];
const accepted = { status: 200, body: {} };
const careAlarm = { id: 'new', resolved: false } as never;

test.each<{
  change: string;
  path: string;
  stale?: object;
  fetch: (app: App) => Parameters<App['send']>[0];
  meanwhile: (app: App) => Promise<unknown>;
  list: (app: App) => unknown;
  expected: object[];
}>([
  {
    change: 'a deleted rule',
    path: '/rule-engine/rules',
    fetch: (app) => app.fetchRules('villa'),
    meanwhile: (app) => app.event('rule-deleted', { locationId: 'villa', id: 'one' }),
    list: (app) => app.home().automation.rules,
    expected: [two],
  },
  {
    change: "a rule's switch",
    path: '/rule-engine/rules/villa-rule-1',
    stale: { id: 'villa-rule-1', enabled: true },
    fetch: (app) => app.fetchRule('villa-rule-1'),
    async meanwhile(app) {
      await stub('PATCH', '/rule-engine/rules/villa-rule-1', accepted);
      await app.send(app.updateRule({ id: 'villa-rule-1', body: { enabled: false } }));
    },
    list: (app) => app.home().automation.rules.slice(0, 1),
    expected: [{ id: 'villa-rule-1', enabled: false }],
  },
  {
    change: "a group's new name",
    path: '/device-groups/villa-group-1',
    stale: { id: 'villa-group-1', name: 'Old' },
    fetch: (app) => app.fetchGroup('villa-group-1'),
    async meanwhile(app) {
      await stub('PATCH', '/device-groups/villa-group-1', accepted);
      await app.send(app.updateGroup({ id: 'villa-group-1', body: { name: 'New', devices: [] } }));
    },
    list: (app) => app.home().automation.groups.slice(0, 1),
    expected: [{ id: 'villa-group-1', name: 'New' }],
  },
  {
    change: 'a deleted group, in a home that was left',
    path: '/device-groups',
    fetch: (app) => app.fetchGroups('villa'),
    async meanwhile(app) {
      await stub('DELETE', '/device-groups/one', accepted);
      await app.send(app.deleteGroup('one'));
      app.dispatch(app.setRootLocation(null));
    },
    list: (app) => app.home().automation.groups,
    expected: [two],
  },
  {
    change: 'a renamed scene',
    path: '/device-groups/scenes',
    fetch: (app) => app.fetchScenes('villa'),
    async meanwhile(app) {
      await stub('PATCH', '/device-groups/g/scenes/one', accepted);
      await app.send(app.updateScene({ groupId: 'g', sceneId: 'one', name: 'Dawn' }));
    },
    list: (app) => app.home().automation.scenes,
    expected: [{ name: 'Dawn' }, two],
  },
  {
    change: 'a care alarm that was triggered and resolved',
    path: '/*',
    fetch: (app) => app.fetchAubrelAlarms('villa'),
    async meanwhile(app) {
      app.dispatch(app.handleAubrelAlarmTriggered(careAlarm));
      await app.event('aubrel-alarm-state-changed', { id: 'new', resolved: true });
    },
    list: (app) => app.home().aubrelAlarms,
    expected: [one, two, { id: 'new', resolved: true }],
  },
  {
    change: 'a care alarm that the response has too',
    path: '/*',
    stale: [careAlarm],
    fetch: (app) => app.fetchAubrelAlarms('villa'),
    meanwhile: (app) => app.event('aubrel-alarm-triggered', careAlarm),
    list: (app) => app.home().aubrelAlarms,
    expected: [careAlarm],
  },
  {
    change: "a guest's new tag",
    path: '/*',
    fetch: (app) => app.fetchGuestUsers('villa'),
    meanwhile: (app) => app.event('alarm-tag-created', { locationId: 'villa', userId: 'one' }),
    list: (app) => app.home().guestAccess.users,
    expected: [{ ...one, hasAlarmTag: true }, two],
  },
  {
    change: 'a gateway log entry that was marked as read',
    path: '/gateways/villa-gateway/history-log',
    fetch: (app) => app.fetchGatewayEvents(),
    async meanwhile(app) {
      await stub('PATCH', '/gateways/villa-gateway/history-log', accepted);
      await app.send(app.updateGatewayEvents('villa', { acknowledge: ['one'] }));
    },
    list: (app) => app.home().gateway?.events,
    expected: [{ ...one, status: 'acknowledged' }, two],
  },
  {
    change: 'a switch of the SIM',
    path: '/gateways/villa-gateway/mobile-connection',
    stale: { activeSim: 2, apn: 'fetched' },
    fetch: (app) => app.fetchGatewayMobileConnectionInfo('villa', 'villa-gateway'),
    meanwhile: (app) => app.send(app.updateGatewayMobileConnectionSettings('villa', 'villa-gateway', { activeSim: 1 })),
    list: (app) => [app.home().gateway?.mobileConnection],
    expected: [{ activeSim: 1, apn: 'fetched' }],
  },
])('a slow response does not undo $change', async ({ path, stale, fetch, meanwhile, list, expected }) => {
  const app = await open();
  await vi.waitFor(() => expect(app.homes().initialHomeLoading).toBe(false));
  const before = (await requests()).length;
  const release = await hold('GET', path, { status: 200, body: stale ?? [one, two] });
  const fetched = app.send(fetch(app));
  await vi.waitFor(async () => expect((await requests()).length).toBeGreaterThan(before));
  await meanwhile(app);
  await release();
  expect(await fetched).toEqual({ done: true, error: null });
  expect(list(app)).toMatchObject(expected);
});

test('a care alarm is not replayed into the home that was selected meanwhile', async () => {
  const app = await open('cabin');
  await app.show('villa');
  await vi.waitFor(() => expect(app.homes().arc.loading).toBe(false));
  const release = await hold('GET', '/*', { status: 200, body: [] });
  const fetched = app.send(app.fetchAubrelAlarms('villa'));
  app.dispatch(app.handleAubrelAlarmTriggered(careAlarm));
  app.dispatch(app.setRootLocation('cabin'));
  await release();
  await fetched;
  expect(app.home('cabin').aubrelAlarms).toEqual([]);
});
