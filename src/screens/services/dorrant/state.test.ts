/*
 * Checks what happens when an info response that was requested before some edits arrives after
 * them. The info request is held back, two updates complete in the meantime, and only then is the
 * old response let through.
 */
import { expect, test, vi } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open, stub, hold, requestsTo } = liveHomes();

test('a slow info response undoes no change, and leaves running requests and the door list alone', async () => {
  const { send, getState } = await open();
  const actions = await import('./state');
  const slice = () => getState().dorrant;
  const body = {
    customName: 'Post',
    description: 'Mat',
    type: 'IN_BOX' as const,
    address: {},
    dorrantAccessPointsIds: ['a'],
  };
  await send(actions.createDorrantServiceAccess(body));
  await send(actions.fetchDorrantAccessPoints());
  await send(actions.fetchDorrant());
  const serviceAccesses = slice().serviceAccesses.data!;

  // The held body has no enabled doors and the access as it was before the edit, so storing it
  // unaltered would fail the expectations below.
  const release = await hold('GET', '/dorrant/info', { status: 200, body: { accessPoints: [], serviceAccesses } });
  await stub('POST', '/dorrant/profile', { hang: true });
  // Not awaited, as the stubbed request hangs; the profile area must still be loading at the end.
  send(actions.createDorrantProfile({ firstName: 'A', lastName: 'B' }));
  const fetched = send(actions.fetchDorrant());
  // The first fetch above counts as one, so the second request marks the held one as under way.
  // Without this wait the updates could run before it.
  await vi.waitFor(async () => expect(await requestsTo('/dorrant/info')).toHaveLength(2));
  const edit = { ...body, customName: 'Parcels', active: false };
  await send(actions.updateDorrantServiceAccess(serviceAccesses[0].dorrantServiceAccessId, edit));
  await send(
    actions.updateDorrantAccessPoints({
      commonDoors: [
        { amsAccessPointId: 'a', enabled: true },
        { amsAccessPointId: 'b', enabled: false },
      ],
    }),
  );
  await release();
  await fetched;

  expect(slice()).toMatchObject({
    dorrantProfile: { loading: true },
    accessPoints: { available: [], enabled: [{ amsAccessPointId: 'a' }] },
    serviceAccesses: { data: [{ customName: 'Parcels', active: false, accessPointIdList: ['a'] }] },
  });
});
