import { expect, test, vi } from 'vitest';
import { simulatedBackend } from '#/testing/backend';

const load = async () => ({
  ...(await import('#/core/api/client')),
  ...(await import('./index')),
  ...(await import('./reports')),
});
let app: Awaited<ReturnType<typeof load>>;
const { hold, requestsTo } = simulatedBackend(async () => {
  app = await load();
});
const errorResponse = (data: unknown) => ({
  status: 400,
  data,
  headers: new Headers(),
  config: { url: '', method: 'GET' },
});

test.each([
  ['a code', 9014, 9014],
  ['the name of a code', 'GATEWAY_NO_RESPONSE', 9014],
  ['a number that is no code', 42, 9001],
  ['an exception', new TypeError('x'), 9001],
  ["the backend's code", errorResponse({ code: 2411 }), 2411],
  ['a code that the app does not know', errorResponse({ code: 4711 }), 4711],
  ['an upstream timeout, whatever its code', errorResponse({ status: 504, code: 2040 }), 9011],
  ['a code within the message', errorResponse({ message: '{"code":2040}' }), 2040],
  ['a message without a code', errorResponse({ message: '{}' }), 9001],
  ['a message in words', errorResponse({ message: 'no' }), 9001],
  ["a proxy's HTML page", errorResponse('<html>'), 9001],
  ['nothing', errorResponse(undefined), 9001],
])('%s becomes a code', (_, reason, code) => {
  expect(app.getErrorCode(reason)).toBe(code);
});

test('a report is sent in the background, with the state at the time of the error and without secrets', async () => {
  let userEmail: string | undefined = 'owner@example.com';
  app.onReport(() => ({ reportingEnabled: true, api: 'TEST', userEmail }));
  const release = await hold('POST', '/errors', { status: 401 });
  const body = { password: 'New-1234', oldPassword: 'Old-1234' };
  const reason = await app.request('POST', '/users/me/change-password', { body }).catch((reason: unknown) => reason);
  const reports = () => requestsTo('/errors');
  expect(await app.handleError(reason)).toBe(3003);
  expect((await reports()).filter(({ status }) => status)).toEqual([]);
  userEmail = undefined;
  await release();
  await vi.waitFor(async () => expect((await reports()).map(({ status }) => status)).toEqual([401, 200]), 10_000);
  expect((await requestsTo('/auth/local')).length).toBe(2);
  const [, { body: report } = { body: undefined }] = await reports();
  expect(report).toMatchObject({
    userEmail: 'owner@example.com',
    api: 'TEST',
    url: '/users/me/change-password',
    method: 'post',
  });
  expect(JSON.stringify(report)).not.toMatch(/New-1234|Old-1234/);
});
