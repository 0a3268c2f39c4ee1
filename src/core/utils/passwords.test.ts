import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { LocalErrorCode } from '#/core/errors/codes';
import { simulatedBackend } from '#/testing/backend';
import type { RootState } from '../store/rootState';

const load = async () => ({
  ...(await import('./passwords')),
  ...(await import('../store/rootState')),
  ...(await import('#/core/api/client')),
});
let app: Awaited<ReturnType<typeof load>>;
const { stub } = simulatedBackend(async () => {
  app = await load();
});
beforeEach(() => app.login('owner@example.com', 'Demo-1234'));

const technician = ['TECHNICIAN'];
test.each([
  ['right', [], 'owner@example.com', 'Demo-1234', undefined],
  ['wrong', [], 'owner@example.com', 'Demo-1235', 'wrong password'],
  ["right, in the technicians' pool", technician, 'tech@example.com', 'Tech-1234', undefined],
  ["wrong, in the technicians' pool", technician, 'tech@example.com', 'Tech-1235', 'wrong password'],
  ['to be replaced first', technician, 'temp@example.com', 'Temp-1234', 'NEW_PASSWORD_REQUIRED'],
])('a password that is %s', async (_, roles, email, password, result) => {
  app.provideStore({ getState: () => ({ user: { data: { roles } } }) as unknown as RootState });
  const reason = await app.validateUserPassword(email, password).catch((reason) => reason);
  expect(app.isWrongPassword(reason) ? 'wrong password' : reason).toBe(result);
});

test('a server error is not a wrong password', async () => {
  app.provideStore({ getState: () => ({ user: { data: {} } }) as unknown as RootState });
  await stub('POST', '/oauth/v2/token', { status: 500, body: {} });
  const reason = await app.validateUserPassword('owner@example.com', 'Demo-1234').catch((reason) => reason);
  expect([typeof reason, app.isWrongPassword(reason)]).toEqual(['number', false]);
});

test.each([
  ['a customer', []],
  ['a technician', technician],
])('without network, %s learns that there is none', async (_, roles) => {
  app.provideStore({ getState: () => ({ user: { data: { roles } } }) as unknown as RootState });
  const offline = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  onTestFinished(() => offline.mockRestore());
  const check = app.validateUserPassword('tech@example.com', 'Tech-1234');
  await expect(check).rejects.toBe(LocalErrorCode.NO_INTERNET_CONNECTION);
});
