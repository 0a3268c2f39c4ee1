import { beforeEach, expect, test, vi } from 'vitest';
import { LocalErrorCode } from '#/core/errors/codes';
import * as requests from './index';

const fetch = vi.fn<(url: string, init: RequestInit) => Promise<Response>>();
vi.stubGlobal('fetch', fetch);
beforeEach(() => void fetch.mockReset().mockImplementation(async () => new Response('{}')));

const sent = () => {
  const [url, { method, body }] = fetch.mock.lastCall!;
  return [`${method} ${url.replace(/^https:\/\/[^/]+/, '')}`, body ? JSON.parse(String(body)) : undefined];
};

test.each<[string, () => Promise<unknown>, string, unknown?]>([
  [
    'user input stays one path segment',
    () => requests.getArcAvailabilityRequest({ countryCode: 'NO', postcode: '../../users/me?x=1#', companyId: 'c' }),
    'GET /arc/availability/NO/..%2F..%2Fusers%2Fme%3Fx%3D1%23?companyId=c',
  ],
  [
    'special characters in a query parameter are encoded',
    () => requests.deleteContactRequest({ locationId: 'L', contactId: 'C', password: 'a&b=c+d %' }),
    'DELETE /arc/contacts/L/C?password=a%26b%3Dc%2Bd%20%25',
  ],
  ['no password', () => requests.getArcRequest({ locationId: 'L', password: undefined }), 'GET /arc/membership/L'],
  ['the first page', () => requests.getAlarmActivitiesRequest({ locationId: 'L' }), 'GET /alarm/activities/L'],
  [
    'the next page',
    () => requests.getAlarmActivitiesRequest({ locationId: 'L', lastKey: '{"id":"a/b"}' }),
    'GET /alarm/activities/L/%7B%22id%22%3A%22a%2Fb%22%7D',
  ],
  ['one slash', () => requests.fetchAubrelRulesRequest({ locationId: 'L' }), 'GET /aubrel/rules?locationId=L'],
  [
    'a limit left out and one switched off',
    () => requests.updateAubrelTemperatureRuleRequest({ id: 'R' }, { minTemperature: undefined, maxTemperature: null }),
    'PATCH /aubrel/rules/temperature/R',
    { maxTemperature: null },
  ],
  [
    'a body on DELETE',
    () => requests.deleteAlarmPinRequest({ locationId: 'L', targetUserId: 'U' }),
    'DELETE /alarm/pin',
    { locationId: 'L', targetUserId: 'U' },
  ],
  [
    'the home in the query, not in the body',
    () => requests.checkAccessPointRequest({ locationId: 'L', externalId: 'E', amsOrganizationProfileId: 'P' }),
    'POST /ams/access-points/check?locationId=L',
    { externalId: 'E', amsOrganizationProfileId: 'P' },
  ],
  [
    'a body that repeats a name of the path',
    () => requests.updateArcRequest('L', { locationId: 'L', codeWord: 'w', doorCode: 'd' }),
    'PATCH /arc/membership/L',
    { locationId: 'L', codeWord: 'w', doorCode: 'd' },
  ],
  [
    'no body at all',
    () => requests.triggerSceneRequest({ groupId: 'G', sceneId: 'S' }),
    'POST /device-groups/G/scenes/S/trigger',
  ],
  [
    "the edition's company over the caller's",
    () => requests.createLocationRequest({ name: 'Loft', ...{ partnerId: 'other' } }),
    'POST /locations',
    { name: 'Loft', partnerId: '00000000-0000-4000-9000-000000000001' },
  ],
  [
    "a caller's choice over the default",
    () => requests.updateUserPreferencesRequest({ push: false, sms: false }),
    'PUT /notification/preferences',
    { email: true, sms: false, push: false },
  ],
])('%s', async (_, call, line, body) => {
  // Only the request is checked here; the stubbed body does not fit every row.
  await call().catch(() => {});
  expect(sent()).toEqual([line, body]);
});

test('a segment that would traverse the path is not sent', async () => {
  await expect(requests.getArcAvailabilityRequest({ countryCode: 'NO', postcode: '..' })).rejects.toBe(
    LocalErrorCode.UNKNOWN_ERROR,
  );
  expect(fetch).not.toHaveBeenCalled();
});

const page = '\n<!DOCTYPE html>';
const contact = { id: 'C' };
test.each<[string, () => Promise<unknown>, accepted: unknown[], rejected: unknown[]]>([
  ['a list', requests.getLocationsRequest, [[], [{ extra: 1 }]], [undefined, null, {}, 'OK']],
  ['a list that may be empty', () => requests.getLocationServices('L'), [undefined, null, []], [{}, 'OK']],
  ['a record', requests.getUserPreferencesRequest, [{}], [undefined, null, [], 'OK']],
  ['a record that may not exist', () => requests.fetchUserRequest('NO', '1'), [undefined, null, 'Not found', {}], []],
  ['a text', () => requests.getArcStatusRequest('L'), ['ACTIVE'], [undefined, null, {}, []]],
  ['a command', () => requests.deleteRuleRequest('R'), [undefined, null, 'OK', true, {}, []], []],
  [
    'the alarm centre',
    () => requests.getArcRequest({ locationId: 'L' }),
    [{ contacts: [contact] }, { contacts: null }, { codeWord: 'w' }],
    [{}, { error: 'x' }, { codeWord: 'w', contacts: {} }, [], undefined],
  ],
  ['a sign-in', requests.getUserInformationsRequest, [{ id: 'U' }], [{}, { id: 7 }, { id: '' }]],
  [
    'a PIN check',
    () => requests.validateAlarmPinRequest({ pin: '1', locationId: 'L' }),
    [{ isValid: false }],
    [{}, undefined, 'OK'],
  ],
  [
    'the creation of a room',
    () => requests.createLocationRequest({ name: 'Loft' }),
    [{ id: 'L' }],
    [{}, undefined, [], 'OK'],
  ],
])('the response to %s is checked', async (_, call, accepted, rejected) => {
  for (const body of [...accepted, ...rejected, page]) {
    fetch.mockImplementation(async () => new Response(typeof body === 'string' ? body : JSON.stringify(body)));
    const [{ status }] = await Promise.allSettled([call()]);
    expect([body, status]).toEqual([body, accepted.includes(body) ? 'fulfilled' : 'rejected']);
  }
});

test('a lookup whose response is no record has found nobody', async () => {
  fetch.mockImplementation(async () => new Response('Not found'));
  expect((await requests.fetchUserRequest('NO', '1')).data).toBeUndefined();
});
