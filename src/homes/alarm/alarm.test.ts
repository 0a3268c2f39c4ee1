import { expect, test, vi } from 'vitest';
import { AlarmProfiles, AlarmStateValue } from '#/core/enums';
import { homeRecord } from '#/testing/homes';
import { liveHomes } from '#/testing/liveHomes';

const { open, modules, stub, hold, requests, requestsTo } = liveHomes();
const done = { done: true, error: null };
const refused = (code: number, details?: object) => ({ status: 400, body: { code, message: 'no', details } });
const villa = { locationId: 'villa', alarmProfile: AlarmProfiles.ARMED_AWAY, pin: '1234' };

test('the alarm state follows the gateway; wrong PINs are counted until PIN entry is suspended', async () => {
  const { home, homes, send, armAlarm, disarmAlarm, setRemainingPinAttempts, dispatch } = await open();
  dispatch(setRemainingPinAttempts(2));
  expect(await send(armAlarm(villa))).toEqual(done);
  expect(home().remainingPinAttempts).toBe(4);
  await vi.waitFor(() => expect(home().alarm.state).toBe('ARM_PENDING'), 5000);
  expect(homes().pending).toBe(false);
  await vi.waitFor(() => expect(home().alarm.state).toBe('ARMED_AWAY'), 15_000);

  const wrong = () => send(disarmAlarm({ locationId: 'villa', pin: '0000' }));
  for (const remainingPinAttempts of [3, 2, 1]) {
    expect(await wrong()).toEqual({ done: false, error: 2023 });
    expect([home().remainingPinAttempts, home().suspendedUntil, homes().pending]).toEqual([
      remainingPinAttempts,
      undefined,
      false,
    ]);
  }
  await wrong();
  expect(home().remainingPinAttempts).toBe(1);
  expect(Date.parse(home().suspendedUntil ?? '')).toBeGreaterThan(Date.now());
  expect(home().alarm.state).toBe('ARMED_AWAY');
});

test('arming blocked by sensors can be retried with them bypassed, for the same home', async () => {
  const { home, homes, send, armAlarm, show } = await open();
  const details = { devicesToBypass: ['villa-window-1'], hasDevicesWithSabotage: true, gatewayWithTroubleFault: false };
  await stub('POST', '/alarm/arm', refused(2083, details));
  expect(await send(armAlarm(villa))).toEqual({ done: false, error: 2083 });
  const { pin, ...requestData } = villa;
  expect(home().alarm.iasZoneError).toEqual({ code: 2083, details, requestData });

  await show('cabin');
  const sent = { ...villa, deviceIdsToBypass: details.devicesToBypass, allowArmingWhenFault: false };
  await stub('POST', '/alarm/arm', { status: 200 });
  const again = send(armAlarm(sent));
  // Another home's events are not delivered, so there is no confirmation to wait for.
  expect(homes().pending).toBe(false);
  expect(await again).toEqual(done);
  expect((await requestsTo('/alarm/arm')).at(-1)?.body).toEqual(sent);
  expect(home().alarm.iasZoneError).toBeNull();
});

test('after a switch of homes the error is stored, but its details reach no home', async () => {
  const { home, homes, send, armAlarm, setRootLocation, dispatch, show } = await open('cabin');
  await show('villa');
  const details = { remainingPinAttempts: 1, suspendedUntil: '2030-01-01T00:00:00Z', devicesToBypass: [] };
  const release = await hold('POST', '/alarm/arm', refused(2083, details));
  const sent = send(armAlarm(villa));
  dispatch(setRootLocation('cabin'));
  await release();
  expect(await sent).toEqual({ done: false, error: 2083 });
  expect(homes().alarm).toEqual({ loading: false, error: 2083 });
  for (const id of ['villa', 'cabin']) {
    expect(home(id)).not.toHaveProperty('suspendedUntil');
    expect(home(id).alarm.iasZoneError).toBeNull();
  }
});

test('a gateway in sabotage fails with its own code and sends no error report', async () => {
  const { home, homes, send, armAlarm, dispatch, setReportingEnabled } = await open();
  dispatch(setReportingEnabled(true));
  await stub('POST', '/alarm/arm', refused(2083, { gatewayWithSabotage: true }));
  expect(await send(armAlarm(villa))).toEqual({ done: false, error: 9024 });
  expect([homes().alarm.error, home().alarm.iasZoneError]).toEqual([9024, null]);
  await stub('POST', '/alarm/arm', refused(2094));
  await send(armAlarm(villa));
  await vi.waitFor(async () => expect(await requestsTo('/errors')).toHaveLength(1), 10_000);
  expect(JSON.stringify(await requestsTo('/errors'))).toContain('2094');
});

test('unread logs are acknowledged before the home is armed, if the user says so', async () => {
  const { homes, send, armAlarm, getState } = await open();
  const log = '/gateways/villa-gateway/history-log';
  // Nothing is armed any more after the gateway timeout was reported.
  await stub('PATCH', log, { hang: true });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const late = send(armAlarm(villa, true));
  await vi.waitFor(async () => expect(await requestsTo(log)).toHaveLength(1));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await late).toEqual({ done: false, error: 9014 });
  expect(homes()).toMatchObject({ pending: false, alarm: { loading: false, error: null } });
  expect(getState().doorLock.error).toBe(9014);
  expect(await requestsTo('/alarm/arm')).toEqual([]);

  vi.useRealTimers();
  expect(await send(armAlarm(villa, true))).toEqual(done);
  const sent = (await requests()).filter(({ method }) => method === 'PATCH' || method === 'POST').slice(-2);
  expect(sent.map(({ path, body }) => [path, body])).toEqual([
    [log, { acknowledgeAll: true }],
    ['/alarm/arm', villa],
  ]);
  await vi.waitFor(() => expect(homes().pending).toBe(false));
});

test('if the arm event is missed, a read confirms the command', async () => {
  const { home, homes, send, armAlarm, getState } = await open();
  await stub('POST', '/alarm/arm', { quiet: true });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  expect(await send(armAlarm(villa))).toEqual(done);
  expect([homes().pending, home().alarm.state]).toEqual([true, 'DISARMED']);
  await vi.advanceTimersByTimeAsync(4000);
  await vi.waitFor(() => expect(home().alarm.state).toMatch(/ARM_PENDING|ARMED_AWAY/), 5000);
  expect([homes().pending, getState().doorLock.error]).toEqual([false, null]);
});

test.each([AlarmStateValue.FIRETRIGGERED, AlarmStateValue.SABOTAGE_DISARMED])(
  'silencing in the state %s is done once that has ended; a missed event is made up by a read',
  async (state) => {
    const { home, homes, send, dispatch, disarmAlarm, updateAlarmState } = await open();
    dispatch(updateAlarmState({ state }));
    await stub('POST', '/alarm/disarm', { quiet: true });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    await send(disarmAlarm({ locationId: 'villa', pin: '1234' }));
    const reads = async () => (await requestsTo('/alarm/state/villa')).length;
    const before = await reads();
    await stub('GET', '/alarm/state/villa', { status: 200, body: { state } });
    await vi.advanceTimersByTimeAsync(4000);
    await vi.waitFor(async () => expect(await reads()).toBe(before + 1), 5000);
    expect([homes().pending, home().alarm.state]).toEqual([true, state]);
    await vi.advanceTimersByTimeAsync(4000);
    await vi.waitFor(() => expect(home().alarm.state).toBe('DISARMED'), 5000);
    expect(homes().pending).toBe(false);
  },
);

test('a failed check of the PIN counts as a failed arming', async () => {
  const { home, homes, dispatch, dispatchRequest, validateAlarmPin, clearAlarmError } = await open();
  const check = (pin: string) => dispatchRequest(dispatch, validateAlarmPin({ locationId: 'villa', pin }));
  await stub('POST', '/alarm/pin/validate', { status: 200, body: { isValid: false } });
  expect(await check('1234')).toEqual({ ...done, result: false });
  await vi.waitFor(() => expect(homes().alarm.error).toBe(2023));
  dispatch(clearAlarmError());
  expect(await check('0000')).toEqual({ ...done, result: false });
  await vi.waitFor(() => expect(homes().alarm).toEqual({ loading: false, error: 2023 }));
  expect(home().remainingPinAttempts).toBe(3);
  dispatch(clearAlarmError());

  // One that is typed again while the first check hangs decides alone.
  const path = '/alarm/pin/validate';
  const sent = (await requestsTo(path)).length;
  const release = await hold('POST', path, refused(2023));
  const first = check('0000');
  await vi.waitFor(async () => expect(await requestsTo(path)).toHaveLength(sent + 1));
  expect(await check('1234')).toEqual({ ...done, result: true });
  await release();
  expect(await first).toEqual({ done: false, error: null });
  expect([home().remainingPinAttempts, homes().alarm.error]).toEqual([4, null]);
});

const { DISARMED, ARM_PENDING, ARMED_AWAY, BREACHED } = AlarmStateValue;
test.each<[stored: AlarmStateValue, event: AlarmStateValue, seconds: number | null, taken: boolean]>([
  [ARMED_AWAY, DISARMED, -1, false],
  [ARMED_AWAY, DISARMED, 0, false],
  [ARMED_AWAY, DISARMED, 1, true],
  [ARMED_AWAY, BREACHED, null, true],
  [ARM_PENDING, ARMED_AWAY, -60, true],
  [ARM_PENDING, DISARMED, -60, false],
  [DISARMED, DISARMED, 60, false],
])('from %s to %s, %d s after the home was loaded: %s', (stored, state, seconds, taken) => {
  const { homeReducer, initialState, updateAlarmState } = modules();
  const loaded = Date.parse('2026-03-01T12:00:00Z');
  const villa = homeRecord('villa');
  const before = {
    ...initialState,
    lastUpdated: new Date(loaded).toISOString(),
    selectedRootId: 'villa',
    locations: { villa: { ...villa, alarm: { ...villa.alarm, state: stored } } },
  };
  const timestamp = seconds === null ? undefined : new Date(loaded + seconds * 1000).toISOString();
  const after = homeReducer(before, updateAlarmState({ state, timestamp }));
  if (taken) expect(after.locations.villa?.alarm).toMatchObject({ state, ...(timestamp && { timestamp }) });
  else expect(after.locations).toBe(before.locations);
});

test('the log is paginated without duplicate requests', async () => {
  const { home, send, silently, fetchAlarmActivities } = await open();
  const page = (from: number, count: number, more = true) => ({
    body: {
      data: Array.from({ length: count }, (_, at) => ({ id: from + at, createdAt: '2026-03-01T12:00:00Z' })),
      ...(more && { lastKey: { from: from + count } }),
    },
  });
  const ids = () => home().alarm.activities.map(({ id }) => id);
  const upTo = (count: number) => Array.from({ length: count }, (_, id) => id);
  const next = () => send(fetchAlarmActivities(false));
  const first = '/alarm/activities/villa';
  const paths = async () =>
    (await requests()).flatMap(({ path }) => decodeURIComponent(path).split(`${first}/`)[1] ?? []);

  // Short pages are read on until they fill a screen, or until the backend only repeats itself.
  await stub('GET', first, page(0, 2));
  await stub('GET', `${first}/*`, page(2, 0));
  await stub('GET', `${first}/*`, page(2, 18));
  await send(fetchAlarmActivities());
  expect([ids(), await paths()]).toEqual([upTo(20), ['{"from":2}', '{"from":2}']]);

  const releasePage = await hold('GET', `${first}/*`, page(20, 20));
  const both = [next(), next()];
  await releasePage();
  await Promise.all(both);
  expect([ids(), (await paths()).slice(2)]).toEqual([upTo(40), ['{"from":20}']]);

  // A silent reload keeps the length of the list, and so the user's place in it.
  await stub('GET', first, page(0, 20));
  await stub('GET', `${first}/*`, page(20, 20));
  await send(silently(fetchAlarmActivities()));
  expect([ids(), (await paths()).slice(3)]).toEqual([upTo(40), ['{"from":20}']]);

  // The list is refreshed while its next page is in flight.
  const releaseOutdated = await hold('GET', `${first}/*`, page(40, 20));
  const outdated = next();
  await vi.waitFor(async () => expect(await paths()).toHaveLength(5));
  await stub('GET', first, page(0, 2));
  await stub('GET', `${first}/*`, { ...page(0, 2), times: 99 });
  await send(fetchAlarmActivities());
  await releaseOutdated();
  await outdated;
  expect([ids(), (await paths()).slice(4)]).toEqual([upTo(2), ['{"from":40}', ...Array(20).fill('{"from":2}')]]);

  const sent = (await requests()).length;
  expect(await next()).toEqual(done);
  expect([ids(), (await requests()).length]).toEqual([upTo(2), sent]);
});
