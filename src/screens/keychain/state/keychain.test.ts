import { afterEach, expect, test, vi } from 'vitest';
import type { RequestAction } from '#/core/store/area/outcome';
import { liveHomes } from '#/testing/liveHomes';

const { modules, createStore, emit: emitEvent, sockets, stub, hold, requestsTo } = liveHomes();
const done = { done: true, error: null };
afterEach(() => void vi.restoreAllMocks());

/** Signs in as the resident, with no home selected, and loads the keychain. */
async function open() {
  const app = modules();
  const actions = await import('./index');
  await app.login('resident@example.com', 'Demo-1234');
  const store = createStore();
  const keychain = () => store.getState().keychain;
  const send = (request: RequestAction) => app.untilAccepted(store.dispatch, request);
  const loaded = send(actions.fetchKeychain());
  expect(keychain().initialKeychainLoading).toBe(true);
  await loaded;
  await app.wsFollow(null);
  await vi.waitFor(() => expect(keychain().devices.loading).toBe(false), 5000);
  return { ...actions, ...store, keychain, send, doors: () => keychain().devices.privateDoors };
}
const emit = (type: string, eventData: object) => emitEvent(type, { rootLocationId: 'apartment', ...eventData });

test('doors get their widgets, in the saved layout', async () => {
  const { keychain, doors, send, fetchKeychain, updateKeychainDashboardState } = await open();
  const [lock, ioModule] = doors();
  expect(lock?.location).toMatchObject({ id: 'apartment', userRole: 'APARTMENT_RESIDENT' });
  expect(lock?.location).not.toHaveProperty('devices');
  expect(keychain()).toMatchObject({ initialKeychainLoading: false, hasAvailableHousingUnits: true });
  expect(keychain().widgets.privateWidgets).toMatchObject([
    { id: lock?.id, type: 0 },
    { id: `output1-${ioModule?.id}`, type: 8 },
  ]);

  const hidden = { id: 'building-door-3', type: 12, page: 1, visible: false };
  await send(updateKeychainDashboardState('commonWidgets', [{ ...hidden, id: 'removed' }, hidden]));
  await send(fetchKeychain());
  expect(keychain().widgets.commonWidgets).toMatchObject([
    hidden,
    { id: 'building-door-1' },
    { id: 'building-door-2' },
  ]);
  expect(doors()[0]).toBe(lock);
});

test('a failed dashboard request fails the whole fetch and ends the loader', async () => {
  await stub('GET', '/dashboard', { status: 400, body: { code: 2007 }, times: 9 });
  const { keychain } = await open();
  expect(keychain()).toMatchObject({ initialKeychainLoading: false, devices: { error: 2007, commonDoors: [] } });
});

test('a response that arrives after a later one is dropped', async () => {
  const { doors, send, fetchKeychain } = await open();
  const release = await hold('GET', '/keychain', { body: { locations: [], commonDoors: [] } });
  const before = (await requestsTo('/keychain')).length;
  const older = send(fetchKeychain());
  await vi.waitFor(async () => expect(await requestsTo('/keychain')).toHaveLength(before + 1));
  await send(fetchKeychain());
  await release();
  await older;
  expect(doors()).toHaveLength(2);
});

test('an event received during a fetch is not undone by its response', async () => {
  const { doors, send, fetchKeychain } = await open();
  const release = await hold('GET', '/dashboard');
  const fetched = send(fetchKeychain());
  await emit('device-deleted', { id: doors()[0]?.id });
  await release();
  await fetched;
  expect(doors()).toHaveLength(1);
});

test('private doors follow socket events, and are read again once after a gap in them or a new right', async () => {
  const { keychain, doors } = await open();
  const [lock, ioModule] = doors();
  const id = lock?.id;
  const changes = [{ feature: 'lock', stateName: 'jammed', value: true }];
  await emit('device-state-changed', { deviceId: id, changes });
  await emit('device-info-changed', { id, online: false, features: {} });
  await emit('device-name-changed', { id, name: 'Back door', manualName: true });
  await emit('device-location-changed', { id, locationId: 'hall' });
  await emit('device-settings-changed', { id, currentSettings: { volume: 1 } });
  await emit('doorlock-settings-changed', { deviceId: id, settingName: 'autoLock', value: true });
  await emit('device-config-progress-percentage-changed', { id, configProgressPercentage: 101 });
  await vi.waitFor(() =>
    expect(doors()[0]).toMatchObject({
      online: false,
      name: 'Back door',
      locationId: 'hall',
      features: { lock: { states: { jammed: { value: true } } } },
      settings: { volume: 1, autoLock: true },
      configProgressPercentage: 101,
    }),
  );
  expect(doors()[1]).toBe(ioModule);

  await emit('device-deleted', { id });
  await vi.waitFor(() => expect(doors()).toEqual([ioModule]));
  await emit('user-location-deleted', { locationId: 'apartment' });
  await vi.waitFor(() => expect(doors()).toEqual([]));
  expect(keychain().widgets.privateWidgets).toHaveLength(1);

  const before = (await requestsTo('/keychain')).length;
  await sockets('drop');
  await vi.waitFor(() => expect(doors()).toHaveLength(2), 5000);
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(await requestsTo('/keychain')).toHaveLength(before + 1);

  await emit('gateway-changed', { online: true });
  await vi.waitFor(async () => expect(await requestsTo('/keychain')).toHaveLength(before + 2));
  await emit('user-location-changed', { locationId: 'apartment', role: 'APARTMENT_RESIDENT' });
  await vi.waitFor(async () => expect(await requestsTo('/keychain')).toHaveLength(before + 3));
});

test('a lock command reports its own outcome', async () => {
  const { keychain, send, requestDoorLockAction } = await open();
  const unlock = (accessPointId: string) =>
    send(requestDoorLockAction('building-lock-1', { lock: false, accessPointId }));
  expect(await unlock('building-point-1')).toEqual(done);
  expect(await unlock('other')).toEqual({ done: false, error: 2900 });
  expect(keychain()).toMatchObject({ commonDevice: { error: 2900 }, devices: { error: null } });
});

test('a silent door ends its command at the deadline, and a private one is read again', async () => {
  const { doors, dispatch, getState, send, requestDoorLockAction } = await open();
  const { requestLockAction, submitDoorCode } = await import('#/screens/deviceDetails/doorLock/state');
  const { EditionConfig } = await import('#/core/config');
  const timeout = vi.spyOn(EditionConfig, 'gatewayResponseTimeout', 'get').mockReturnValue(600);
  await stub('POST', '/devices/building-lock-1/keychain-lock', { hang: true });
  const unlock = requestDoorLockAction('building-lock-1', { lock: false, accessPointId: 'building-point-1' });
  expect(await send(unlock)).toEqual({ done: false, error: 9014 });

  // Longer than a response takes on a busy machine.
  timeout.mockReturnValue(3000);
  const id = doors()[0]!.id;
  const isLocked = () => doors()[0]?.features?.lock?.states.state?.value;
  await stub('POST', `/devices/${id}/lock`, { quiet: true });
  const unlocked = send(requestLockAction(id, false));
  dispatch(submitDoorCode({ id: getState().doorLock.doorCodeInput.id, pin: '5555' }));
  expect(await unlocked).toEqual(done);
  expect(isLocked()).toBe(true);
  await vi.waitFor(() => expect(isLocked()).toBe(false));
});

test('members of a housing unit are fetched, created, updated and deleted', async () => {
  const app = await open();
  const unit = () => app.keychain().usersManagement.housingUnits[0];
  await app.send(app.fetchHousingUnits(['SUPER_USER', 'OWNER']));
  await app.send(app.fetchHousingUnitAccessPoints('unit-304'));
  expect(unit()?.accessPoints).toHaveLength(3);

  const person = { firstName: 'Eva', lastName: 'Berg', email: 'eva@example.com', countryCode: 'NO', phoneNumber: '4' };
  await app.send(app.createHousingUnitUser('unit-304', { ...person, userRole: 'USER', accessPointIds: [] }));
  await vi.waitFor(() => expect(unit()?.users?.at(-1)).toMatchObject(person));

  const changes = { userRole: 'SUPER_USER' as const, accessPointIds: [] };
  await app.send(app.updateHousingUnitUser('unit-304', 'member-1', changes));
  expect(unit()?.users?.[1]).toMatchObject(changes);

  expect(await app.send(app.deleteHousingUnitUser('unit-304', 'resident'))).toEqual({ done: false, error: 2914 });
  expect(app.keychain().housingUnitUser.error).toBe(2914);

  // A slow list response still contains the deleted member.
  const release = await hold('GET', '/housing-units/unit-304/users', { body: unit()?.users });
  const fetched = app.send(app.fetchHousingUnitUsers('unit-304'));
  await app.send(app.deleteHousingUnitUser('unit-304', 'member-1'));
  await release();
  await fetched;
  expect(unit()?.users?.map(({ firstName }) => firstName)).toEqual(['Rita', 'Siri', 'Eva']);
});
