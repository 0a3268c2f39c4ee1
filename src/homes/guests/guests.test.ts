import { expect, test, vi } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open, stub, requestsTo } = liveHomes();
const done = { done: true, error: null };
const userId = 'villa-guest-2';
const rootLocationId = 'villa';

test('a guest is created, edited and given access; gateway changes are stored once confirmed', async () => {
  const app = await open();
  const { home, send, dispatch } = app;
  const times = { validFrom: '2026-01-01T00:00:00Z', validTo: '2026-02-01T00:00:00Z' };
  const request = app.createGuestUser({ locationId: 'villa', name: 'Eva', email: 'eva@example.com', ...times });
  const { result, ...outcome } = await app.dispatchRequest(dispatch, request);
  expect(outcome).toEqual(done);
  const id = result!.id;
  const guest = () => home().guestAccess.users.find((one) => one.id === id);
  expect(guest()).toMatchObject({ name: 'Eva', email: 'eva@example.com', doorAccesses: [] });

  await send(app.editGuestUser(id, { name: 'Eva Lind' }, 'villa'));
  await send(app.editGuestUser(id, { email: null }, 'villa'));
  expect(guest()).toMatchObject({ name: 'Eva Lind', email: undefined, ...times });

  await send(app.fetchRootLocations());
  await stub('POST', '/alarm/pin', { quiet: true });
  await send(app.createGuestUserAlarmPin('villa', id, '5678'));
  expect(guest()?.hasAlarmPin).toBe(false);
  await app.event('alarm-pin-created', { locationId: 'villa', userId: id });
  const { createAlarmTagRequest } = await import('#/core/api/requests');
  await createAlarmTagRequest({ locationId: 'villa', userId: id });
  await vi.waitFor(() => expect(guest()).toMatchObject({ hasAlarmPin: true, hasAlarmTag: true }), 10_000);
  await send(app.deleteGuestUserAlarmTag('villa', id));
  expect(guest()?.hasAlarmTag).toBe(false);

  await send(app.deleteGuestUser('villa', id));
  expect(guest()).toBeUndefined();
  await send(app.fetchGuestUsersLogs('villa'));
  const log = home().guestAccess.activityLogs;
  expect(log.map(({ timestamp }) => timestamp)).toEqual(
    log
      .map(({ timestamp }) => timestamp)
      .sort()
      .reverse(),
  );
  expect(log[0]).toMatchObject({ actionType: 'DELETED', guestUserName: 'Eva Lind' });
});

test('a door code given at a lock is stored once, though both response and event report it', async () => {
  const app = await open();
  const { home, send } = app;
  const guest = () => home().guestAccess.users.find(({ id }) => id === userId);
  const door = { deviceId: 'villa-yaledoorman-1', userId, rootLocationId };
  await send(app.fetchGuestUsers('villa'));
  await send(app.createGuestUserDoorLockAccess({ ...door, type: 'pin', value: '987654' }));
  await vi.waitFor(() => expect(guest()).toMatchObject({ hasDoorlockAccess: true, hasDoorlockPin: true }));
  const pin = { deviceId: door.deviceId, type: 'pin', partOfAlarmSystem: false, locationId: 'villa' };
  // An earlier list request responds late.
  await send(app.fetchGuestUsers('villa'));
  expect(guest()?.doorAccesses).toEqual([pin]);
  expect(JSON.stringify(app.getState())).not.toContain('987654');

  await send(app.updateGuestUserDoorLockAccess({ ...door, partOfAlarmSystem: true }));
  await send(app.fetchGuestUserDoorAccesses('villa', userId));
  expect(guest()).toMatchObject({
    hasDoorlockAccessDisarmLocation: true,
    doorAccesses: [{ ...pin, partOfAlarmSystem: true }],
  });
  await send(app.deleteGuestUserDoorLockAccess({ ...door, type: 'pin' }));
  expect(guest()).toMatchObject({ hasDoorlockAccess: false, hasDoorlockPin: false, doorAccesses: [] });

  const nowhere = app.deleteGuestUserDoorLockAccess({ ...door, type: 'pin', rootLocationId: '' });
  expect(await send(nowhere)).toEqual({ done: false, error: 9025 });
  const sent = await requestsTo(`/devices/${door.deviceId}/access`);
  expect(sent.map(({ method, body }) => [method, body])).toEqual([
    ['POST', { userId, type: 'pin', value: '987654', sendEmailNotification: false }],
    ['PATCH', { userId, partOfAlarmSystem: true }],
    ['DELETE', { userId, type: 'pin' }],
  ]);
});

const a = { deviceId: 'A', userId, rootLocationId };
const b = { ...a, deviceId: 'B' };
test.each([
  {
    story: 'the same tag is reported twice, without and with its part in the alarm',
    given: [
      { ...a, type: 'tag' },
      { ...a, type: 'tag', partOfAlarmSystem: true },
    ],
    holds: ['A tag'],
    flags: { access: true, tag: true, disarms: true },
  },
  {
    story: 'a tag joins the code of a lock, and both disarm',
    given: [
      { ...a, type: 'pin', partOfAlarmSystem: false },
      { ...a, type: 'tag', partOfAlarmSystem: true },
    ],
    taken: [{ ...a, type: 'tag' }],
    holds: ['A pin'],
    flags: { access: true, pin: true, tag: false, disarms: true },
  },
  {
    story: 'a code goes at one lock and stays at another',
    given: [
      { ...a, type: 'pin', partOfAlarmSystem: true },
      { ...b, type: 'pin' },
    ],
    taken: [
      { ...a, type: 'pin' },
      { ...a, type: 'tag' },
    ],
    holds: ['B pin'],
    flags: { access: true, pin: true, disarms: false },
  },
  {
    story: 'the last access goes',
    given: [{ ...a, type: 'pin' }],
    taken: [{ ...a, type: 'pin' }],
    holds: [],
    flags: { access: false, pin: false, tag: false, disarms: false },
  },
])('$story', async ({ given, taken = [], holds, flags }) => {
  const { home, send, event, fetchGuestUsers } = await open();
  await send(fetchGuestUsers('villa'));
  for (const access of given) await event('doorlock-access-created', access);
  for (const access of taken) await event('doorlock-access-deleted', access);
  await vi.waitFor(() => {
    const guest = home().guestAccess.users.find(({ id }) => id === userId)!;
    expect(guest.doorAccesses.map(({ deviceId, type }) => `${deviceId} ${type}`)).toEqual(holds);
    const { hasDoorlockAccess: access, hasDoorlockPin: pin, hasDoorlockTag: tag } = guest;
    expect({ access, pin, tag, disarms: guest.hasDoorlockAccessDisarmLocation }).toMatchObject(flags);
  });
});

const kari = { userId: 'villa-guest-1', type: 'pin' } as const;
const [yale, idLock] = ['villa-yaledoorman-1', 'villa-idlock-1'];
type Requests = typeof import('#/core/api/requests');
test.each([
  {
    story: 'the only code is deleted',
    change: (api: Requests) => api.deleteDoorLockUserAccessRequest(yale, kari),
    flags: { hasDoorlockAccess: false, hasDoorlockPin: false, doorAccesses: [] },
  },
  {
    story: 'a code starts to disarm',
    change: (api: Requests) =>
      api.updateDoorLockUserAccessRequest(yale, { userId: kari.userId, partOfAlarmSystem: true }),
    flags: { hasDoorlockAccessDisarmLocation: true },
  },
  {
    story: 'a second code is created',
    change: (api: Requests) =>
      api.createDoorLockUserAccessRequest(idLock, { ...kari, value: '8642', sendEmailNotification: false }),
    flags: { hasDoorlockPin: true, doorAccesses: [{ deviceId: yale }, { deviceId: idLock }] },
  },
])('a guest whose accesses are unread follows a change made elsewhere: $story', async ({ change, flags }) => {
  const { home, send, fetchGuestUsers } = await open();
  await send(fetchGuestUsers('villa'));
  await change(await import('#/core/api/requests'));
  await vi.waitFor(
    () => expect(home().guestAccess.users.find(({ id }) => id === kari.userId)).toMatchObject(flags),
    10_000,
  );
});
