import { expect, test, vi } from 'vitest';
import { homeRecord } from '#/testing/homes';
import { liveHomes } from '#/testing/liveHomes';

const { open, modules, stub, requests, requestsTo } = liveHomes();
const done = { done: true, error: null };
const refused = { status: 400, body: { code: 2018 } };
const plug = 'villa-smartplug-1';
const onoff = (value: boolean) => ({ feature: 'smartplug', action: 'onoff', params: { value } });
const at = (minutes: number) => new Date(Date.parse('2026-03-01T12:00:00Z') + minutes * 60_000).toISOString();

test("a command is stored with the response's timestamp, and older events are ignored", async () => {
  const { home, send, event, makeDeviceAction } = await open();
  const device = () => home().devices.find(({ id }) => id === plug);
  const state = () => device()?.features?.smartplug?.states.onoff;
  // Later than the simulator's readings, which are a few minutes old.
  const [timestamp, later] = [1, 2].map((minutes) => new Date(Date.now() + minutes * 60_000).toISOString());
  await stub('POST', `/devices/${plug}/action`, { status: 200, body: { timestamp } });
  expect(await send(makeDeviceAction(plug, onoff(true)))).toEqual(done);
  expect(state()).toEqual({ value: true, lastUpdated: timestamp });

  const report = { rootLocationId: 'villa', deviceId: plug, timestamp: at(0) };
  await event('device-state-changed', {
    ...report,
    changes: [{ feature: 'smartplug', stateName: 'onoff', value: false }],
  });
  expect(state()?.value).toBe(true);

  const before = device();
  await stub('POST', `/devices/${plug}/action`, { status: 200, body: { timestamp: later } });
  await send(makeDeviceAction(plug, { feature: 'smartplug', action: 'consumptionsince', params: {} }, false));
  await stub('POST', `/devices/${plug}/action`, refused);
  expect(await send(makeDeviceAction(plug, onoff(false)))).toEqual({ done: false, error: 2018 });
  expect(device()).toBe(before);

  await stub('POST', `/devices/${plug}/action`, { status: 200, body: { timestamp: 'just now' } });
  expect(await send(makeDeviceAction(plug, onoff(false)))).toEqual(done);
  expect(state()).toEqual({ value: false, lastUpdated: expect.stringMatching(/Z$/) });
});

test('a command that is given again replaces the one that hangs', async () => {
  const { send, makeDeviceAction } = await open();
  const gate = () =>
    makeDeviceAction('villa-iomodule-1', { feature: 'output1', action: 'onoff', params: { value: true } });
  await stub('POST', '/devices/villa-iomodule-1/action', { hang: true });
  const first = send(gate());
  await vi.waitFor(async () => expect(await requestsTo('/devices/villa-iomodule-1/action')).toHaveLength(1));
  expect(await send(gate())).toEqual(done);
  expect(await first).toEqual({ done: false, error: null });
});

test('without a home, only the doors of the keychain and outputs take commands', async () => {
  const { homes, send, dispatch, setRootLocation, seen, ...app } = await open();
  dispatch(setRootLocation(null));
  const count = async () => (await requests()).length;
  const before = await count();
  const noHome = { done: false, error: 9025 };
  expect(await send(app.makeDeviceAction(plug, onoff(true)))).toEqual(noHome);
  expect(await send(app.makeInputActions(plug, null, { feature: 'input1', controloutput1: true }))).toEqual(noHome);
  expect([homes().device.error, await count()]).toEqual([9025, before]);

  const module = 'villa-iomodule-1';
  expect(await send(app.makeOutputActions(module, null, { feature: 'output1', confontime: 7 }))).toEqual(noHome);
  expect((await requests()).at(-1)).toMatchObject({
    path: `/devices/${module}/output-actions/output1`,
    body: { confontime: 7 },
  });

  seen.length = 0;
  expect(await send(app.makeDeviceAction(plug, { ...onoff(true), dashboardType: 'keychain' }))).toEqual(done);
  expect((await requests()).at(-1)?.body).toEqual(onoff(true));
  await stub('POST', `/devices/${plug}/action`, refused);
  await send(app.makeDeviceAction(plug, { ...onoff(true), dashboardType: 'keychain' }));
  expect(seen.filter(({ type }) => /^Keychain/.test(type))).toEqual([
    { type: 'Keychain/SET_DEVICE_STATE', payload: expect.objectContaining({ deviceId: plug }) },
    { type: 'Keychain/SET_PRIVATE_DEVICE_ERROR', payload: 2018 },
  ]);
});

test('settings of an IO module and the history of a meter become states', async () => {
  const { home, send, makeInputActions, fetchConsumptionValues } = await open();
  const features = (id: string) => home().devices.find((one) => one.id === id)?.features;
  const module = 'villa-iomodule-1';
  await send(makeInputActions(module, 'villa', { feature: 'input1', controloutput1: true, reversepolarity: false }));
  expect(features(module)?.input1?.states).toMatchObject({
    controloutput1: { value: true },
    reversepolarity: { value: false },
  });
  const day = { id: plug, dateFrom: at(0), dateTo: at(120), stepSize: 3600 };
  await send(fetchConsumptionValues(day));
  const { value } = features(plug)?.metering?.states.history ?? {};
  expect(value).toEqual([60, 120].map((minutes) => ({ timestamp: at(minutes), value: expect.any(Number) })));
});

test('an alarm profile change is pending until it is confirmed, times out or fails', async () => {
  const { home, homes, send, changeDeviceAlarmProfile, updateDeviceAlarmReaction } = await open();
  const [one, other] = ['villa-motion-1', 'villa-window-1'] as const;
  const device = (id: string) => home().devices.find((device) => device.id === id);
  const busy = () => [one, other].map((id) => device(id)?.alarmProfileChangePending);
  const night = { alarmProfileNight: !device(one)?.alarmProfileNight };
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await stub('PATCH', `/devices/${one}/alarm-profile`, { status: 200, quiet: true });
  const unheard = send(changeDeviceAlarmProfile(one, 'villa', night));
  await vi.waitFor(async () => expect(await requestsTo(`/devices/${one}/alarm-profile`)).toHaveLength(1));
  await stub('PATCH', `/devices/${other}/alarm-reaction`, refused);
  expect(await send(updateDeviceAlarmReaction(other, 'villa', { alarmReactionAway: 'NORMAL' }))).toMatchObject({
    error: 2018,
  });
  expect([busy(), homes().error, homes().loading]).toEqual([[true, false], 2018, false]);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await unheard).toEqual({ done: false, error: 9014 });
  expect([busy(), device(one)?.alarmProfileNight]).toEqual([[false, false], !night.alarmProfileNight]);

  vi.useRealTimers();
  expect(await send(changeDeviceAlarmProfile(one, 'villa', night))).toEqual(done);
  expect(device(one)).toMatchObject({ ...night, alarmProfileChangePending: false });
});

test('a reaction change is confirmed only by the values that it sent', async () => {
  const { homes, send, event, updateDeviceAlarmReaction } = await open();
  const id = 'villa-window-1';
  const change = () => send(updateDeviceAlarmReaction(id, 'villa', { alarmReactionAway: 'FOLLOWER' }));
  await stub('PATCH', `/devices/${id}/alarm-reaction`, refused);
  await change();
  await stub('PATCH', `/devices/${id}/alarm-reaction`, { status: 200, quiet: true });
  const ended = vi.fn();
  const outcome = change().finally(ended);
  expect(homes().error).toBeNull();
  await vi.waitFor(async () => expect(await requestsTo(`/devices/${id}/alarm-reaction`)).toHaveLength(2));
  await event('device-info-changed', { rootLocationId: 'villa', id, online: true });
  expect(ended).not.toHaveBeenCalled();
  await event('device-info-changed', { rootLocationId: 'villa', id, alarmReactionAway: 'FOLLOWER' });
  expect(await outcome).toEqual(done);
});

test('configuration progress of an unknown device refetches its home', async () => {
  const { home, event } = await open();
  const progress = (id: string, configProgressPercentage: number) =>
    event('device-config-progress-percentage-changed', { rootLocationId: 'villa', id, configProgressPercentage });
  const percentage = () => home().devices.find(({ id }) => id === plug)?.configProgressPercentage;
  const loads = async () => (await requestsTo('/home/villa')).length;
  await event('device-info-changed', { rootLocationId: 'villa', id: plug, configProgressPercentage: 0 });
  const before = await loads();
  for (const value of [60, 40]) await progress(plug, value);
  expect([percentage(), await loads()]).toEqual([60, before]);
  await progress('villa-new', 20);
  await vi.waitFor(async () => expect(await loads()).toBe(before + 1));
});

test('events are merged per state and leave other states untouched', () => {
  const { homeReducer, initialState, ...app } = modules();
  const lamp = {
    id: 'lamp',
    modelId: 'lamp',
    features: { light: { states: { on: { value: 0, lastUpdated: at(5) } } } },
  };
  const lock = { id: 'lock', modelId: 'lock', settings: { volume: 1 } };
  const before = { ...initialState, locations: { villa: homeRecord('villa', { devices: [lamp, lock] }) } };
  const devices = (action: Parameters<typeof homeReducer>[1], homes = before) =>
    homeReducer(homes, action).locations.villa?.devices;
  const change = (feature: string, stateName: string, value: unknown) => ({ feature, stateName, value });
  const report = { rootLocationId: 'villa', deviceId: 'lamp' };

  const changes = [change('light', 'on', 1), change('light', 'level', 2), change('light', 'level', 3)];
  const older = app.setDeviceState({ ...report, changes, timestamp: '2026-03-01T13:05:00+01:00' });
  const { states } = devices(older)?.[0]?.features?.light ?? {};
  expect(states).toEqual({ on: { value: 0, lastUpdated: at(5) }, level: { value: 2, lastUpdated: at(5) } });
  const undated = devices(
    app.setDeviceState({ ...report, changes: [change('light', 'on', 1), change('power', 'now', 9)] }),
  );
  expect(undated?.[0]?.features).toMatchObject({
    light: { states: { on: { value: 1 } } },
    power: { states: { now: { value: 9 } } },
  });
  expect(undated?.[1]).toBe(lock);

  const event = { rootLocationId: 'villa', id: 'lamp' };
  expect(devices(app.setDeviceInfo({ ...event, features: {}, online: false }))?.[0]).toEqual({
    ...lamp,
    online: false,
    alarmProfileChangePending: false,
  });
  const setting = { locationId: 'villa', settingName: 'volume', value: 3 };
  expect(devices(app.setDoorLockSetting({ ...setting, deviceId: 'lock' }))?.[1]?.settings).toEqual({ volume: 3 });
  for (const nothing of [
    app.setDoorLockSetting({ ...setting, deviceId: 'lamp' }),
    app.handleDeviceDeleted({ ...event, id: 'other' }),
    app.setDeviceName({ ...event, rootLocationId: 'cabin', name: 'Lamp' }),
  ])
    expect(homeReducer(before, nothing)).toBe(before);
  expect(devices(app.handleDeviceDeleted(event))).toEqual([lock]);
});

test("a command that waits for the device's report ends with that report, or fails at the gateway's timeout", async () => {
  const { home, homes, send, event, makeDeviceAction } = await open();
  const { EditionConfig } = await import('#/core/config');
  const reset = () =>
    send(makeDeviceAction(plug, { feature: 'smartplug', action: 'consumptionsince', params: {} }, false, true));
  const report = (stateName: string) =>
    event('device-state-changed', {
      rootLocationId: 'villa',
      deviceId: plug,
      changes: [{ feature: 'smartplug', stateName, value: 7 }],
    });
  const acceptSilently = () => stub('POST', `/devices/${plug}/action`, { status: 200, body: { timestamp: at(0) } });

  // The simulator reports before it responds.
  expect(await reset()).toEqual(done);

  await acceptSilently();
  const waiting = reset();
  await report('demand');
  expect(homes().device.loading).toBe(true);
  await report('consumptionsince');
  expect(await waiting).toEqual(done);
  expect(home().devices.find(({ id }) => id === plug)?.features?.smartplug?.states.consumptionsince?.value).toBe(7);

  const timeout = vi.spyOn(EditionConfig, 'gatewayResponseTimeout', 'get').mockReturnValue(50);
  await acceptSilently();
  expect(await reset()).toEqual({ done: false, error: 9014 });
  timeout.mockRestore();
});
