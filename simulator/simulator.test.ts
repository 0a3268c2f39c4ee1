import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { io, type Socket } from 'socket.io-client';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { createSimulator } from './server';

const { server, close } = createSimulator('');
let origin = '';
let token = '';
const phones: Socket[] = [];

async function call(method: string, path: string, body?: object) {
  const headers = { authorization: `Bearer ${token}` };
  const response = await fetch(origin + path, { method, headers, body: body && JSON.stringify(body) });
  return { status: response.status, body: await response.json() };
}
const control = (path: string, body: object = {}) => call('POST', `/_sim/${path}`, body);
const signIn = async (name: string) => {
  const login = { grant_type: 'password', username: `${name}@example.com`, password: 'Demo-1234' };
  token = (await call('POST', '/oauth/v2/token', login)).body.access_token;
};

/** Connects a client for a home; returns the list of events it receives. */
function phone(locationId: string | null, confirms = true) {
  const socket = io(origin, { transports: ['websocket'], forceNew: true, reconnection: false });
  const received: unknown[] = [];
  phones.push(socket);
  socket.on('connect', () => void socket.emit('authentication', { token: `Bearer ${token}`, locationId }));
  for (const word of ['authenticated', 'unauthorized', 'disconnect', 'connect_error']) {
    socket.on(word, () => void received.push(word));
  }
  socket.on('message', ({ type, eventData }, confirm) => {
    received.push(eventData.state ?? type);
    if (confirms) confirm();
  });
  return received;
}
const expectReceived = (received: unknown[], ...words: string[]) =>
  vi.waitFor(() => expect(received).toEqual(words), 3000);

beforeAll(async () => {
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => void close());
beforeEach(async () => {
  await control('reset');
  await signIn('owner');
});
afterEach(() => {
  for (const socket of phones.splice(0)) socket.disconnect();
});

test('stubs apply to the next matching requests, oldest first, until they are used up', async () => {
  await control('replies', { method: 'GET', path: '/home/*', status: 400, body: { code: 1 }, times: 2 });
  await control('replies', { path: '/home/villa', status: 500 });
  await control('replies', { method: 'GET', path: '/alarm/state/villa', delay: 200 });
  const statuses = async (...paths: string[]) => {
    const responses = [];
    for (const path of paths) responses.push((await call('GET', path)).status);
    return responses;
  };
  expect(await statuses('/home/cabin', '/home/villa', '/home/villa', '/home/villa')).toEqual([400, 400, 500, 200]);
  const startedAt = Date.now();
  expect((await call('GET', '/alarm/state/villa')).body).toMatchObject({ state: 'DISARMED' });
  expect(Date.now() - startedAt).toBeGreaterThan(190);

  await control('replies', { path: '/locations', hold: 'one', times: 2 });
  const ended = vi.fn();
  const held = call('GET', '/locations').then(ended);
  await call('GET', '/home/villa');
  expect(ended).not.toHaveBeenCalled();
  await control('release', { hold: 'one' });
  await held;
  // A release also applies to later requests of the same hold.
  expect((await call('GET', '/locations')).status).toBe(200);

  await control('replies', { path: '/locations', hang: true });
  const hanging = new AbortController();
  const lost = fetch(`${origin}/locations?a=1&a=2`, { signal: hanging.signal }).catch(() => 'lost');
  await vi.waitFor(async () =>
    expect((await call('GET', '/_sim/requests')).body.at(-1)).toMatchObject({
      path: '/locations',
      query: { a: ['1', '2'] },
      status: null,
    }),
  );
  hanging.abort();
  expect(await lost).toBe('lost');
});

test('events reach the clients of their home after the response; a quiet stub suppresses them', async () => {
  const villa = phone('villa', false);
  const cabin = phone('cabin');
  await expectReceived(villa, 'authenticated');
  await expectReceived(cabin, 'authenticated');
  await call('PATCH', '/_sim/state', { exitTime: 0.2 });
  const arm = { locationId: 'villa', alarmProfile: 'ARMED_NIGHT' };
  const disarm = { locationId: 'villa', pin: '1234' };

  await call('POST', '/alarm/arm', arm);
  await expectReceived(villa, 'authenticated', 'ARM_NIGHT_PENDING', 'ARMED_NIGHT');
  await control('replies', { path: '/alarm/disarm', quiet: true });
  await call('POST', '/alarm/disarm', disarm);
  expect((await call('GET', '/alarm/state/villa')).body.state).toBe('DISARMED');

  // Disarming during the exit delay cancels the arming.
  villa.length = 0;
  await call('POST', '/alarm/arm', arm);
  await call('POST', '/alarm/disarm', disarm);
  await sleep(300);
  expect(villa).toEqual(['ARM_NIGHT_PENDING', 'DISARMED']);

  const burst = [1, 2].map((id) => ({ type: 'rule-deleted', eventData: { id } }));
  expect((await control('events', burst)).body).toEqual({ acknowledged: 2 });
  expect(cabin).toEqual(['authenticated', 'rule-deleted', 'rule-deleted']);
});

test('a burglary needs no body, is stored, logged and emitted, and needs a gateway that is online', async () => {
  const villa = phone('villa');
  await expectReceived(villa, 'authenticated');
  await call('POST', '/_sim/burglary');
  await expectReceived(villa, 'authenticated', 'device-state-changed', 'BREACHED');
  expect((await call('GET', '/alarm/state/villa')).body.state).toBe('BREACHED');
  expect((await call('GET', '/alarm/activities/villa')).body.data[0]).toMatchObject({
    burglaryAlarm: 'BREACHED',
    deviceInfo: { name: 'Terrace door' },
  });
  expect(await control('burglary', { homeId: 'cabin' })).toMatchObject({ status: 400, body: { code: 2007 } });
});

test.each([
  ['refuse', ['connect_error']],
  ['silent', []],
  ['unauthorized', ['unauthorized', 'disconnect']],
])('socket mode "%s" applies until "accept"', async (action, response) => {
  const before = phone('villa');
  await expectReceived(before, 'authenticated');
  await control('sockets', { action });
  await expectReceived(before, 'authenticated', 'disconnect');
  const during = phone('villa');
  await sleep(150);
  await expectReceived(during, ...response);
  await control('sockets', { action: 'accept' });
  await expectReceived(phone('villa'), 'authenticated');
});

test('expired tokens are rejected; patched state is served at once', async () => {
  await call('PATCH', '/_sim/state', {
    homes: { villa: { devices: { 'villa-bulb-1': { online: false }, 'villa-door-1': null } } },
  });
  const devices: { id: string; online: boolean }[] = (await call('GET', '/home/villa')).body.devices;
  expect(devices.find(({ id }) => id === 'villa-bulb-1')).toMatchObject({ online: false, name: expect.any(String) });
  expect(devices.some(({ id }) => id === 'villa-door-1')).toBe(false);
  await control('tokens', { action: 'expire' });
  expect(await call('GET', '/locations')).toMatchObject({ status: 401, body: { code: 3003 } });
  await expectReceived(phone('villa'), 'unauthorized', 'disconnect');
  await signIn('user');
  expect((await call('GET', '/locations')).body).toHaveLength(1);
});

test('a reset undoes every patch', async () => {
  const iomodule = async () => (await call('GET', '/_sim/state')).body.homes.villa.devices['villa-iomodule-1'].settings;
  const fresh = await iomodule();
  const patched = { 'villa-iomodule-1': { settings: { iomodule: { outputName1: 'Gate' } } } };
  await call('PATCH', '/_sim/state', { homes: { villa: { devices: patched } } });
  expect(await iomodule()).not.toEqual(fresh);
  await control('reset');
  expect(await iomodule()).toEqual(fresh);
});

test('an invited user joins at the next sign-in and receives events until removed', async () => {
  const invited = { locationId: 'villa', email: 'New@example.com', role: 'USER' };
  await call('POST', '/invitations', invited);
  await signIn('new');
  expect((await call('GET', '/locations')).body).toMatchObject([{ locationId: 'villa', role: 'USER' }]);
  const received = phone('villa');
  await expectReceived(received, 'authenticated');
  await signIn('owner');
  expect((await call('GET', '/invitations/sent/villa')).body).toEqual([]);

  // A scene switches the group's devices, so the group shows it too.
  const off = '/device-groups/villa-group-1/scenes/villa-scene-2/trigger';
  expect((await call('POST', off)).status).toBe(200);
  const group = (await call('GET', '/device-groups/villa-group-1')).body;
  expect(group.features.generic.states.onoff.value).toBe(false);
  await vi.waitFor(() => expect(received).toContain('device-state-changed'));

  await call('DELETE', '/locations/villa/users/new');
  await vi.waitFor(() => expect(received.at(-1)).toBe('user-location-deleted'));
  const before = received.length;
  await call('POST', off);
  await sleep(100);
  expect(received).toHaveLength(before);
});
