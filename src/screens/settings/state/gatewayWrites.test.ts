import { describe, expect, test, vi } from 'vitest';
import type { Stub } from '#/testing/backend';
import { liveHomes } from '#/testing/liveHomes';

const backend = liveHomes();
const TIMEOUT = 9014;

const writes = [
  {
    slice: 'pin',
    method: 'POST',
    path: '/alarm/pin',
    request: async () => (await import('./pin')).changePIN({ pin: '4321', password: 'Demo-1234' }),
    confirmation: ['alarm-pin-updated', { locationId: 'villa', userId: 'owner' }],
    others: [
      ['alarm-pin-deleted', { locationId: 'villa', userId: 'owner' }],
      ['alarm-pin-updated', { locationId: 'villa', userId: 'anna' }],
      ['alarm-pin-updated', { locationId: 'cabin', userId: 'owner' }],
    ],
  },
  {
    slice: 'exitEntrySettings',
    method: 'PATCH',
    path: '/gateways/villa-gateway/exit-entry',
    request: async () => (await import('./exitEntrySettings')).changeExitEntrySettings({ sirenLevelAlarm: 'Off' }),
    confirmation: ['exit-entry-settings-changed', { rootLocationId: 'villa' }],
    others: [['exit-entry-settings-changed', { rootLocationId: 'cabin' }]],
  },
] as const;

describe.each(writes)('$slice', ({ slice, method, path, request, confirmation, others }) => {
  async function send(stub: Stub, { gatewayResponseTimeout = 20_000, held = false } = {}) {
    const app = await backend.open();
    Object.assign((await import('#/core/config')).EditionConfig, { gatewayResponseTimeout });
    app.dispatch((await import('#/core/store/user')).setUserDetails({ id: 'owner' }));
    const release = await backend.hold(method, path, stub);
    if (!held) await release();
    return {
      release,
      outcome: app.dispatchRequest(app.dispatch, await request()),
      state: () => app.getState()[slice],
      confirm: () => app.event(confirmation[0], confirmation[1]),
    };
  }

  test('stays pending after the response, until the event about this very write', async () => {
    const { outcome, state, confirm } = await send({ quiet: true });
    await vi.waitFor(() => expect(state().loading).toBe(false));
    for (const [type, data] of others) await backend.emit(type, data);
    expect(state().pending).toBe(true);
    await confirm();
    expect(await outcome).toMatchObject({ done: true });
    expect(state()).toEqual({ loading: false, pending: false, error: null });
  });

  test('an event that overtakes the response confirms it', async () => {
    const { outcome, confirm, release } = await send({ quiet: true }, { held: true });
    await confirm();
    await release();
    expect(await outcome).toMatchObject({ done: true });
  });

  test.each<[string, Stub, number]>([
    ['an error response', { status: 400, body: { code: 2024 } }, 2024],
    ['no response', { hang: true }, TIMEOUT],
    ['no event', { quiet: true }, TIMEOUT],
  ])('%s ends the wait, and a late event changes nothing', async (_, stub, error) => {
    const { outcome, state, confirm } = await send(stub, error === TIMEOUT ? { gatewayResponseTimeout: 300 } : {});
    expect(await outcome).toEqual({ done: false, error });
    expect(state()).toEqual({ loading: false, pending: false, error });
    await confirm();
    expect(state()).toEqual({ loading: false, pending: false, error });
  });
});
