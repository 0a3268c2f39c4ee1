import { expect, test } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open, stub } = liveHomes();

test.each([
  { plan: undefined, status: 'ACTIVE', error: null },
  { plan: { status: 400, body: { code: 2200 } }, status: 'NOT_REGISTERED', error: 2200 },
])("the alarm centre's status, or its error: $status", async ({ plan, status, error }) => {
  if (plan) await stub('GET', '/arc/membership/villa/status', { ...plan, times: 9 });
  const { home, homes, send, fetchArcStatus } = await open();
  await send(fetchArcStatus('villa'));
  expect([home().arcMembershipStatus, homes().arc.error]).toEqual([status, error]);
});
