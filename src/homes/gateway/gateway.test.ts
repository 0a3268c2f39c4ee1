import { expect, test, vi } from 'vitest';
import { homeRecord } from '#/testing/homes';
import { liveHomes } from '#/testing/liveHomes';

const { open, state, patchState, modules, stub, requests, requestsTo } = liveHomes();
const done = { done: true, error: null };
const at = (minutes: number) => new Date(Date.parse('2026-03-01T12:00:00Z') + minutes * 60_000).toISOString();
const lastRequest = async () => (await requests()).at(-1);

test.each([
  { stored: 5, sequence: 6, minutes: -10, applied: true },
  { stored: 5, sequence: 4, minutes: 10, applied: true },
  { stored: 5, sequence: 5, minutes: 0, applied: false },
  { stored: undefined, sequence: 1, minutes: -10, applied: true },
])(
  'offline event with sequence $sequence after $stored, $minutes min later: $applied',
  ({ stored, sequence, minutes, applied }) => {
    const { homeReducer, initialState, setGatewayInfo } = modules();
    const activity = { data: [], fetchedAll: false };
    const gateway = { id: 'g', online: true, onlineUpdateSequence: stored, lastUpdated: at(0), activity, events: [] };
    const homes = {
      ...initialState,
      locations: { villa: homeRecord('villa', { gateway }), cabin: homeRecord('cabin') },
    };
    const event = { online: false, timestamp: at(minutes), sequence };
    const after = homeReducer(homes, setGatewayInfo({ ...event, rootLocationId: 'villa' }));
    expect(after.locations.villa?.gateway).toEqual(
      applied ? { ...gateway, online: false, onlineUpdateSequence: sequence, lastUpdated: at(minutes) } : gateway,
    );
    expect(homeReducer(homes, setGatewayInfo({ ...event, rootLocationId: 'cabin' }))).toBe(homes);
  },
);

test('the gateway joins a network, and reports it itself', async () => {
  const { home, homes, send, ...app } = await open();
  const wlan = () => home().gateway?.features?.wlan?.states;
  const ssid = () => (wlan()?.configuration?.value as { ssid: string } | undefined)?.ssid;
  await send(app.fetchNetworkList('villa-gateway'));
  // The home's response has an empty list.
  await send(app.fetchHome('villa'));
  expect(wlan()?.list?.value).toContainEqual(expect.objectContaining({ ssid: 'Guests' }));
  expect(await send(app.connectToWifi({ ssid: 'Guests', encryption: 'None' }))).toEqual(done);
  expect((await lastRequest())?.body).toEqual({
    feature: 'wlan',
    action: 'set',
    params: { ssid: 'Guests', encryption: 'None' },
  });
  expect(ssid()).toBe('Villa');
  await vi.waitFor(() => expect(ssid()).toBe('Guests'), 5000);
  await send(app.resetWifiSettings());
  expect((await lastRequest())?.body).toEqual({ feature: 'wlan', action: 'set', params: {} });

  await stub('GET', '/gateways/villa-gateway/networks', { status: 400, body: { code: 2007 } });
  await send(app.fetchGatewayNetworks('villa', 'villa-gateway'));
  expect(homes().gateway).toMatchObject({ networkError: 2007, networkLoading: false, error: null });
});

test('a fetched Wi-Fi configuration is stored, unless an event has overtaken it', async () => {
  const { home, send, event, fetchGatewayNetworks } = await open();
  const path = '/gateways/villa-gateway/features/wlan/states/configuration';
  const stored = () => home().gateway?.features?.wlan?.states.configuration?.value;
  await stub('GET', path, { status: 200, body: { ssid: 'Fetched' } });
  await send(fetchGatewayNetworks('villa', 'villa-gateway'));
  expect(stored()).toEqual({ ssid: 'Fetched' });

  await stub('GET', path, { hang: true });
  const fetched = send(fetchGatewayNetworks('villa', 'villa-gateway'));
  await vi.waitFor(async () => expect(await requestsTo(path)).toHaveLength(2), 10_000);
  const changes = [{ feature: 'wlan', stateName: 'configuration', value: { ssid: 'Reported' } }];
  await event('gateway-state-changed', { rootLocationId: 'villa', changes });
  expect(await fetched).toEqual(done);
  expect(stored()).toEqual({ ssid: 'Reported' });
});

test('saved mobile connection settings are merged into the fetched ones', async () => {
  const { home, send, ...app } = await open();
  const change = (apn: string) => send(app.updateGatewayMobileConnectionSettings('villa', 'villa-gateway', { apn }));
  await change('first');
  expect((await lastRequest())?.body).toEqual({ apn: 'first' });
  const before = home().gateway?.mobileConnection;
  await send(app.fetchGatewayMobileConnectionInfo('villa', 'villa-gateway'));
  await change('second');
  expect([before, home().gateway?.mobileConnection]).toEqual([
    undefined,
    expect.objectContaining({ apn: 'second', activeSim: expect.any(Number) }),
  ]);
});

test('the activity is paginated by 50 until a short page, without duplicate requests', async () => {
  const { home, send, fetchGatewayActivity } = await open();
  const activity = () => home().gateway?.activity;
  const next = () => send(fetchGatewayActivity(false));
  await send(fetchGatewayActivity());
  expect([activity()?.data.length, activity()?.fetchedAll]).toEqual([50, false]);
  await Promise.all([next(), next()]);
  expect([activity()?.data.length, activity()?.fetchedAll]).toEqual([100, false]);
  await next();
  expect([activity()?.data.length, activity()?.fetchedAll]).toEqual([120, true]);
  await send(fetchGatewayActivity());
  expect([activity()?.data.length, activity()?.fetchedAll]).toEqual([50, false]);

  // A backend that sends one page over and over has no more.
  await stub('GET', '/devices/villa-gateway/features-history', { body: activity()?.data, times: 99 });
  await next();
  expect([activity()?.data.length, activity()?.fetchedAll]).toEqual([50, true]);
});

test.each([1, 60])(
  '%i entries that arrive between two pages neither repeat a row nor end the paging',
  async (count) => {
    const { home, send, fetchGatewayActivity, activityId } = await open();
    await send(fetchGatewayActivity());
    const old = (await state()).homes.villa.gateway!.activity;
    // Power that flickers: several values at one moment.
    const arrived = Array.from({ length: count }, (_, value) => ({ featureState: 'new', value, lastUpdated: at(0) }));
    await patchState({ homes: { villa: { gateway: { activity: [...arrived, ...old] } } } });
    for (let page = 0; page < 3; page += 1) await send(fetchGatewayActivity(false));
    const { data, fetchedAll } = home().gateway!.activity;
    expect(data.filter(({ featureState }) => featureState !== 'new')).toEqual(old);
    expect([new Set(data.map(activityId)).size, fetchedAll]).toEqual([data.length, true]);
    expect(data).toHaveLength(old.length + Math.max(0, count - 50));
  },
);

test('log entries are acknowledged individually, also when some of them fail', async () => {
  const { home, homes, send, fetchGatewayEvents, updateGatewayEvents } = await open();
  const entries = () =>
    Object.fromEntries(home().gateway!.events.map(({ id, status, error }) => [id, { status, error }]));
  await send(fetchGatewayEvents());
  const [first, second, third] = home().gateway!.events.map(({ id }) => id);
  await send(updateGatewayEvents('villa', { acknowledge: [first!] }));
  expect(entries()[first!]?.status).toBe('acknowledged');

  const error = { code: 2095 };
  const updateLogResults = [
    { id: second, success: true },
    { id: third, success: false, error },
  ];
  const errorBody = { code: 2097, details: { updateLogResults } };
  await stub('PATCH', '/gateways/villa-gateway/history-log', { status: 400, body: errorBody });
  expect(await send(updateGatewayEvents('villa', { acknowledgeAll: true }))).toEqual({ done: false, error: 2097 });
  expect([entries()[second!], entries()[third!]]).toEqual([
    { status: 'acknowledged', error: null },
    { status: expect.not.stringMatching('acknowledged'), error },
  ]);
  expect(homes().gateway.events).toEqual({ loading: false, error: 2097 });
  await send(updateGatewayEvents('villa', { acknowledgeAll: true }));
  expect(new Set(Object.values(entries()).map(({ status }) => status))).toEqual(new Set(['acknowledged']));
});
