import { afterEach, expect, test, vi } from 'vitest';
import { UserLocationRole } from '#/core/enums';
import { liveHomes } from '#/testing/liveHomes';

const { open: openHome, stub, hold, patchState } = liveHomes();
afterEach(() => void vi.restoreAllMocks());

async function open() {
  const app = await openHome();
  const actions = await import('./usersManagement');
  await app.send(actions.getLocationUsers());
  const slice = () => app.getState().usersManagement;
  const names = () => actions.selectLocationUsers(app.getState()).map(({ id }) => id);
  return { ...app, ...actions, slice, names };
}

const created = (userId: string, locationId = 'villa') => ['alarm-tag-created', { userId, locationId }] as const;
const invalid = ['alarm-tag-invalid', {}] as const;
const accepted = { status: 200, body: {} };

test.each([
  { name: 'the event after the response', response: accepted, events: [created('anna')], error: null },
  { name: 'the event before the response', early: true, response: accepted, events: [created('anna')], error: null },
  { name: 'a tag in use', response: accepted, events: [invalid], error: 9022 },
  { name: 'a tag in use, before the response', early: true, response: accepted, events: [invalid], error: 9022 },
  { name: "others' tags only", response: accepted, events: [created('user'), created('anna', 'cabin')], error: 9014 },
  { name: 'an error response', response: { status: 400, body: { code: 2070 } }, events: [], error: 2070 },
  { name: 'no response', response: { hang: true }, events: [], error: 9014 },
])('enrolment with $name, then a second try', async ({ early, response, events, error }) => {
  const { dispatch, dispatchRequest, event, slice, createAlarmTag } = await open();
  const { EditionConfig } = await import('#/core/config');
  const timeout = vi.spyOn(EditionConfig, 'gatewayResponseTimeout', 'get').mockReturnValue(error === 9014 ? 500 : 9000);
  const enrol = () => dispatchRequest(dispatch, createAlarmTag({ locationId: 'villa', userId: 'anna' }));

  const release = await hold('POST', '/alarm/tag', response);
  const first = enrol();
  if (!early) await release();
  if (!early && events.length) await vi.waitFor(() => expect(slice().loading).toBe(false));
  for (const [type, data] of events) await event(type, data);
  await release();
  expect(await first).toMatchObject({ done: error === null, error });
  expect(slice()).toMatchObject({ error, pending: false, loading: false });
  expect(Boolean(slice().users.find(({ id }) => id === 'anna')?.hasAlarmTag)).toBe(error === null);

  // Nothing waits any more, so this is somebody else's enrolment.
  await event(...invalid);
  expect(slice().error).toBe(error);

  timeout.mockReturnValue(9000);
  await stub('POST', '/alarm/tag', accepted);
  const second = enrol();
  await event(...created('anna'));
  expect(await second).toMatchObject({ done: true });
  expect(slice().error).toBeNull();
});

test('the lists show only for their own home', async () => {
  const { send, show, names, slice, getLocationUsers, usersManagementSlice } = await open();
  expect(names()).toContain('anna');
  const release = await hold('GET', '/locations/villa/users');
  const slow = send(getLocationUsers());
  const persisted = structuredClone(slice());
  await show('cabin');
  expect(names()).toEqual([]);
  await send(getLocationUsers());
  await release();
  await slow;
  expect(names()).toEqual(['owner']);

  expect(usersManagementSlice.resetTransientFlags?.(persisted)).toMatchObject({ locationId: 'villa', loading: false });
});

test('overlapping removals each have their own outcome', async () => {
  await patchState({ homes: { villa: { members: { new: { role: 'USER' } } } } });
  const { send, names, slice, deleteLocationUser } = await open();
  const release = await hold('DELETE', '/locations/villa/users/user');
  const removals = ['user', 'new', 'anna'].map((id) => send(deleteLocationUser('villa', id)));
  await Promise.all(removals.slice(1));
  await release();
  expect((await Promise.all(removals)).map(({ error }) => error)).toEqual([null, null, 2041]);
  expect(names().sort()).toEqual(['anna', 'owner']);
  expect(slice().blockingDevices).toEqual(['villa-grovantcode-1']);
});

test('who has accepted an invitation, or was removed or lost a tag through somebody else, is shown so after the refusal', async () => {
  await patchState({
    invitations: { late: { id: 'late', locationId: 'villa', email: 'new@example.com', role: 'USER' } },
  });
  const { send, names, slice, getLocationUsers, getPendingUsers, ...actions } = await open();
  const { deleteAlarmTag, deleteInvitation, deleteLocationUser } = actions;
  await send(getPendingUsers());
  expect(slice().pendingUsers).toHaveLength(1);

  await patchState({ invitations: { late: null }, homes: { villa: { members: { new: { role: 'USER' } } } } });
  expect(await send(deleteInvitation('late'))).toMatchObject({ error: 2406 });
  await vi.waitFor(() => expect([names().includes('new'), slice().pendingUsers]).toEqual([true, []]));

  await patchState({ homes: { villa: { members: { new: null } } } });
  expect(await send(deleteLocationUser('villa', 'new'))).toMatchObject({ error: 2005 });
  await vi.waitFor(() => expect(names()).not.toContain('new'));

  await patchState({ homes: { villa: { members: { anna: { tag: true } } } } });
  await send(getLocationUsers());
  await patchState({ homes: { villa: { members: { anna: { tag: false } } } } });
  expect(await send(deleteAlarmTag({ locationId: 'villa', userId: 'anna' }))).toMatchObject({ error: 2072 });
  await vi.waitFor(() => expect(slice().users.find(({ id }) => id === 'anna')?.hasAlarmTag).toBe(false));
});

test.each([
  { name: 'that arrived all the same is not sent again', arrives: true, sent: 1 },
  { name: 'that did not arrive is sent again, though the same person was invited before', arrives: false, sent: 2 },
])('an invitation without a response $name', async ({ arrives, sent }) => {
  const { send, slice, getPendingUsers, createEmailInvitation } = await open();
  const body = { locationId: 'villa', email: 'bob@example.com', role: UserLocationRole.User };
  if (!arrives) await send(createEmailInvitation(body));
  await send(getPendingUsers());
  const { fetch } = globalThis;
  const network = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (arrives) await fetch(url, init);
    throw new TypeError('Network request failed');
  });
  expect(await send(createEmailInvitation(body))).toMatchObject({ done: false });
  network.mockRestore();
  expect(await send(createEmailInvitation(body))).toMatchObject({ done: true });
  await send(getPendingUsers());
  expect(slice().pendingUsers).toHaveLength(sent);
});
