import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { homeRecord } from '#/testing/homes';

// The first import is slow.
beforeAll(() => import('./index'), 60_000);

/** Simulates an app start: modules read the storage when they are imported. */
async function start() {
  vi.resetModules();
  const { createAppStore } = await import('./index');
  return {
    ...createAppStore(),
    ...(await import('#/screens/login/state/auth')),
    ...(await import('#/core/store/app')),
    ...(await import('#/core/api/client')),
  };
}
const stored = (slice: string) => JSON.parse(localStorage.getItem(`state/${slice}`) ?? 'null');
const persist = (slice: string, state: unknown) => localStorage.setItem(`state/${slice}`, JSON.stringify(state));

beforeEach(() => {
  localStorage.clear();
  localStorage.setItem('secret/build_number', '1');
});
afterEach(() => {
  vi.useRealTimers();
});

test('a start restores persisted data and resets transient flags', async () => {
  const device = { id: 'd', name: 'Lamp', alarmProfileChangePending: true };
  const scene = { id: 's', pending: true };
  const home = { devices: [device], automation: { rules: [], scenes: [scene] }, gateway: { error: 'kept' } };
  const busy = { loading: true, error: 9023 };
  persist('homes', {
    selectedRootId: 'villa',
    locations: { villa: home },
    pending: true,
    alarm: busy,
    automation: busy,
  });
  persist('arc', { ...busy, codeWord: 'w' });
  localStorage.setItem('state/usersManagement', '{broken');
  const { homes, arc, usersManagement } = (await start()).getState();
  const idle = { loading: false, error: null };
  expect(homes).toMatchObject({ selectedRootId: 'villa', pending: false, alarm: idle, automation: idle });
  expect(homes.locations.villa).toEqual({
    ...home,
    devices: [{ ...device, alarmProfileChangePending: false }],
    automation: { rules: [], scenes: [{ ...scene, pending: false }] },
  });
  expect([arc, usersManagement]).toMatchObject([{ ...idle, codeWord: 'w' }, idle]);
});

test.each([
  { build: 'the same', api: 'TEST', state: 'TEST', token: 't' },
  { build: 'another', api: 'TEST', state: 'PROD', token: null },
  { build: 'another', api: 'PROD', state: 'PROD', token: 't' },
])('state of $build build for $api', async ({ build, api, state, token }) => {
  if (build === 'another') localStorage.setItem('secret/build_number', '0');
  localStorage.setItem('secret/access_token', 't');
  persist('app', { api, deviceToken: 'push' });
  const { getState, signedIn } = await start();
  const { backend } = await import('#/core/boot');
  expect([getState().app.api, backend.api, signedIn()]).toEqual([state, state, token !== null]);
  expect(getState().app.deviceToken).toBe(build === 'another' ? undefined : 'push');
  expect(localStorage.getItem('secret/access_token')).toBe(token);
  // Discarded state stays discarded at the next start.
  expect((await start()).getState().app.api).toBe(state);
});

test('changes are written once a second, and at once when the app goes to the background or the user signs out', async () => {
  vi.useFakeTimers();
  const { dispatch, getState, setDeviceToken, setApi, logoutSuccess } = await start();
  const write = vi.spyOn(localStorage, 'setItem');
  for (const token of ['1', '2', '3']) {
    dispatch(setDeviceToken(token));
    vi.advanceTimersByTime(400);
  }
  expect(write.mock.calls.map(([key]) => key)).toEqual(['state/app']);
  expect(stored('app').deviceToken).toBe('3');

  dispatch(setApi('TEST'));
  phone.background();
  expect(stored('app')).toMatchObject({ api: 'TEST', reportingEnabled: true });

  dispatch({ type: 'Home/Locations/SET_ROOT_LOCATION', payload: 'villa' });
  vi.advanceTimersByTime(1000);
  const { app } = getState();
  dispatch(logoutSuccess());
  expect(getState().app).toBe(app);
  expect([getState().homes.selectedRootId, stored('homes').selectedRootId]).toEqual([null, null]);
});

test('device readings alone are written every half minute, and with any other change', async () => {
  vi.useFakeTimers();
  persist('homes', { locations: { villa: homeRecord('villa', { devices: [{ id: 'plug', modelId: '' }] }) } });
  const { dispatch, setDeviceToken } = await start();
  const { actionOf } = await import('#/homes/events');
  function report(value: number) {
    const changes = [{ feature: 'smartplug', stateName: 'demand', value }];
    dispatch(actionOf('device-state-changed', { rootLocationId: 'villa', deviceId: 'plug', changes })!);
  }
  function storedAfter(milliseconds: number) {
    vi.advanceTimersByTime(milliseconds);
    return stored('homes').locations.villa.devices[0].features?.smartplug.states.demand.value;
  }

  report(1);
  expect([storedAfter(29_000), storedAfter(1000)]).toEqual([undefined, 1]);
  report(2);
  dispatch(setDeviceToken('push'));
  expect(storedAfter(1000)).toBe(2);
});

test('state purged after a render error is not restored', async () => {
  persist('homes', { selectedRootId: 'villa' });
  const { dispatch, flush, setApi } = await start();
  const { purgePersistedSlices } = await import('#/core/store/persistence');
  purgePersistedSlices();
  dispatch({ type: 'Home/Locations/SET_ROOT_LOCATION', payload: 'cabin' });
  dispatch(setApi('TEST'));
  flush();
  const { app, homes } = (await start()).getState();
  expect([app.api, homes.selectedRootId]).toEqual(['TEST', null]);
});

test('a slice that cannot be restored is dropped, and the others stay', async () => {
  persist('homes', { selectedRootId: 'villa', locations: { villa: { devices: [null] } } });
  persist('app', { deviceToken: 'push' });
  const { homes, app } = (await start()).getState();
  expect([homes.locations, app.deviceToken, stored('homes')]).toEqual([{}, 'push', null]);
});

test('a storage that throws at every call stops neither the start, a write nor a purge', async () => {
  const spies = (['getItem', 'setItem', 'removeItem'] as const).map((method) =>
    vi.spyOn(localStorage, method).mockImplementation(() => {
      throw new Error('broken');
    }),
  );
  onTestFinished(() => {
    for (const spy of spies) spy.mockRestore();
  });
  const { dispatch, flush, getState, setDeviceToken } = await start();
  dispatch(setDeviceToken('push'));
  flush();
  (await import('#/core/store/persistence')).purgePersistedSlices();
  expect(getState().app.deviceToken).toBe('push');
});
