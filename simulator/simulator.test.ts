import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { io, type Socket } from 'socket.io-client';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { createSimulator } from './server';

const { server, close } = createSimulator('');
let at = '';
let token = '';
const phones: Socket[] = [];

async function call(method: string, path: string, body?: object) {
  const headers = { authorization: `Bearer ${token}` };
  const answer = await fetch(at + path, { method, headers, body: body && JSON.stringify(body) });
  return { status: answer.status, body: await answer.json() };
}
const order = (path: string, body: object = {}) => call('POST', `/_sim/${path}`, body);
const signIn = async (name: string) => {
  const login = { grant_type: 'password', username: `${name}@example.com`, password: 'Demo-1234' };
  token = (await call('POST', '/oauth/v2/token', login)).body.access_token;
};

/** A phone that shows a home, and what it heard. */
function phone(locationId: string | null, confirms = true) {
  const socket = io(at, { transports: ['websocket'], forceNew: true, reconnection: false });
  const heard: unknown[] = [];
  phones.push(socket);
  socket.on('connect', () => void socket.emit('authentication', { token: `Bearer ${token}`, locationId }));
  for (const word of ['authenticated', 'unauthorized', 'disconnect', 'connect_error']) {
    socket.on(word, () => void heard.push(word));
  }
  socket.on('message', ({ type, eventData }, confirm) => {
    heard.push(eventData.state ?? type);
    if (confirms) confirm();
  });
  return heard;
}
const heardBy = (heard: unknown[], ...words: string[]) => vi.waitFor(() => expect(heard).toEqual(words), 3000);

beforeAll(async () => {
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  at = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => void close());
beforeEach(async () => {
  await order('reset');
  await signIn('owner');
});
afterEach(() => {
  for (const socket of phones.splice(0)) socket.disconnect();
});

test('ordered answers go to the next requests that fit, the oldest first; then the real ones come again', async () => {
  await order('replies', { method: 'GET', path: '/home/*', status: 400, body: { code: 1 }, times: 2 });
  await order('replies', { path: '/home/villa', status: 500 });
  await order('replies', { method: 'GET', path: '/alarm/state/villa', delay: 200 });
  const statuses = async (...paths: string[]) => {
    const answers = [];
    for (const path of paths) answers.push((await call('GET', path)).status);
    return answers;
  };
  expect(await statuses('/home/cabin', '/home/villa', '/home/villa', '/home/villa')).toEqual([400, 400, 500, 200]);
  const asked = Date.now();
  expect((await call('GET', '/alarm/state/villa')).body).toMatchObject({ state: 'DISARMED' });
  expect(Date.now() - asked).toBeGreaterThan(190);

  await order('replies', { path: '/locations', hang: true });
  const hanging = new AbortController();
  const lost = fetch(`${at}/locations?a=1&a=2`, { signal: hanging.signal }).catch(() => 'lost');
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

test('events reach the phones that show the home, after the answer; a quiet order keeps them back', async () => {
  const villa = phone('villa', false);
  const cabin = phone('cabin');
  await heardBy(villa, 'authenticated');
  await heardBy(cabin, 'authenticated');
  await call('PATCH', '/_sim/state', { exitTime: 0.2 });
  const arm = { locationId: 'villa', alarmProfile: 'ARMED_NIGHT' };
  const disarm = { locationId: 'villa', pin: '1234' };

  await call('POST', '/alarm/arm', arm);
  await heardBy(villa, 'authenticated', 'ARM_NIGHT_PENDING', 'ARMED_NIGHT');
  await order('replies', { path: '/alarm/disarm', quiet: true });
  await call('POST', '/alarm/disarm', disarm);
  expect((await call('GET', '/alarm/state/villa')).body.state).toBe('DISARMED');

  // Whoever comes back in time stays disarmed.
  villa.length = 0;
  await call('POST', '/alarm/arm', arm);
  await call('POST', '/alarm/disarm', disarm);
  await sleep(300);
  expect(villa).toEqual(['ARM_NIGHT_PENDING', 'DISARMED']);

  const burst = [1, 2].map((id) => ({ type: 'rule-deleted', eventData: { id } }));
  expect((await order('events', burst)).body).toEqual({ acknowledged: 2 });
  expect(cabin).toEqual(['authenticated', 'rule-deleted', 'rule-deleted']);
});

test.each([
  ['refuse', ['connect_error']],
  ['silent', []],
  ['unauthorized', ['unauthorized', 'disconnect']],
])('the live channel with "%s", and as usual after "accept"', async (action, answer) => {
  const before = phone('villa');
  await heardBy(before, 'authenticated');
  await order('sockets', { action });
  await heardBy(before, 'authenticated', 'disconnect');
  const during = phone('villa');
  await sleep(150);
  await heardBy(during, ...answer);
  await order('sockets', { action: 'accept' });
  await heardBy(phone('villa'), 'authenticated');
});

test('expired tokens open nothing; a changed record answers at once', async () => {
  await call('PATCH', '/_sim/state', {
    homes: { villa: { devices: { 'villa-bulb-1': { online: false }, 'villa-door-1': null } } },
  });
  const devices: { id: string; online: boolean }[] = (await call('GET', '/home/villa')).body.devices;
  expect(devices.find(({ id }) => id === 'villa-bulb-1')).toMatchObject({ online: false, name: expect.any(String) });
  expect(devices.some(({ id }) => id === 'villa-door-1')).toBe(false);
  await order('tokens', { action: 'expire' });
  expect(await call('GET', '/locations')).toMatchObject({ status: 401, body: { code: 3003 } });
  await heardBy(phone('villa'), 'unauthorized', 'disconnect');
  await signIn('user');
  expect((await call('GET', '/locations')).body).toHaveLength(1);
});

test('who is invited joins at the next sign-in, and hears the home until removed', async () => {
  const invited = { locationId: 'villa', email: 'New@example.com', role: 'USER' };
  await call('POST', '/invitations', invited);
  await signIn('new');
  expect((await call('GET', '/locations')).body).toMatchObject([{ locationId: 'villa', role: 'USER' }]);
  const heard = phone('villa');
  await heardBy(heard, 'authenticated');
  await signIn('owner');
  expect((await call('GET', '/invitations/sent/villa')).body).toEqual([]);

  // A scene switches the group's devices, so the group shows it too.
  const off = '/device-groups/villa-group-1/scenes/villa-scene-2/trigger';
  expect((await call('POST', off)).status).toBe(200);
  const group = (await call('GET', '/device-groups/villa-group-1')).body;
  expect(group.features.generic.states.onoff.value).toBe(false);
  await vi.waitFor(() => expect(heard).toContain('device-state-changed'));

  await call('DELETE', '/locations/villa/users/new');
  await vi.waitFor(() => expect(heard.at(-1)).toBe('user-location-deleted'));
  const before = heard.length;
  await call('POST', off);
  await sleep(100);
  expect(heard).toHaveLength(before);
});
