import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open, stub, hold, requestsTo } = liveHomes();

test('a response is stored in the home it was requested for, even after a switch of homes', async () => {
  const app = await open();
  const { home, homes, send, show } = app;
  await show('cabin');
  await show('villa');
  const of = { locationId: 'villa' };
  const late = { id: 'late', amsId: 'late', timestamp: '2026-01-01T00:00:00Z' };
  const lists = [
    { path: '/rule-engine/rules', request: app.fetchRules('villa') },
    { path: '/device-groups', request: app.fetchGroups('villa') },
    { path: '/device-groups/scenes', request: app.fetchScenes('villa') },
    { path: '/locations/villa/group-devices', request: app.fetchGroupDevices('villa') },
    { path: '/guest-users', request: app.fetchGuestUsers('villa') },
    { path: '/guest-users/history', request: app.fetchGuestUsersLogs('villa') },
    { path: '/ams/access-points', request: app.fetchAmsAccessPoints(of) },
    { path: '/ams/available-devices', request: app.fetchAmsDevices('villa') },
    { path: '/aubrel/rules', request: app.fetchAubrelRules('villa') },
    { path: '/aubrel/alarms', request: app.fetchAubrelAlarms('villa') },
    { path: '/aubrel/activity-logs', request: app.fetchAubrelActivityLog('villa') },
  ];
  const releases = [await hold('PATCH', '/aubrel/alarms/late', { status: 400, body: { code: 3303 } })];
  for (const { path } of lists) releases.push(await hold('GET', path, { status: 200, body: [late] }));

  const sent = lists.map(({ request }) => send(request));
  const failing = send(app.updateAubrelAlarm('late', 'owner', { action: 'ALL_OK' }));
  // Without a socket, the switch does not reload the cabin.
  app.wsDisconnect();
  const before = home('cabin');
  app.dispatch(app.setRootLocation('cabin'));
  for (const release of releases) await release();
  expect(await Promise.all(sent)).toEqual(sent.map(() => ({ done: true, error: null })));
  const { automation, guestAccess, ams, aubrelRules, aubrelAlarms, aubrelActivities } = home('villa');
  const { rules, groups, scenes, groupDevices } = automation;
  const { users, activityLogs } = guestAccess;
  const care = [aubrelRules, aubrelAlarms, aubrelActivities];
  for (const list of [rules, groups, scenes, groupDevices, users, activityLogs, ams.accessPoints, ams.devices, ...care])
    expect(list).toMatchObject([late]);
  expect(home('cabin')).toBe(before);
  expect(await failing).toEqual({ done: false, error: 3303 });
  expect(homes().aubrel).toEqual({ loading: false, error: null });
});

test('an error is stored also for a request about a home that is not selected', async () => {
  const { homes, send, dispatch, fetchGuestUsers, setRootLocation } = await open();
  dispatch(setRootLocation(null));
  await stub('GET', '/guest-users', { status: 400, body: { code: 1001 } });
  await send(fetchGuestUsers('villa'));
  expect(homes().guestUsers).toEqual({ loading: false, error: 1001 });
});

test.each(['/home/villa', '/alarm/state/villa'])(
  'a sign-out while %s is fetched leaves no data behind',
  async (path) => {
    const { logout } = await import('#/screens/login/state/auth');
    const app = await open();
    const before = (await requestsTo(path)).length;
    const release = await hold('GET', path, { times: 9 });
    const sent = [app.fetchRootLocations(), app.fetchHome('villa')].map(app.send);
    await vi.waitFor(async () => expect((await requestsTo(path)).length).toBeGreaterThan(before), 5000);
    await app.send(logout(false));
    const signedOut = app.homes();
    await release();
    await Promise.all(sent);
    await sleep(300);
    expect(app.homes()).toBe(signedOut);
    expect(signedOut).toMatchObject({ selectedRootId: null, rootLocations: [], locations: {} });
  },
);
